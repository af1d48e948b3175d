namespace Client;

/// <summary>Toggles of which always one is on: tabs, filters, pages of a menu.</summary>
public sealed class TabBar : Component
{
    private UIToggle[] tabs = [];

    /// <summary>The player chose another one.</summary>
    public UIEvent Change = new();

    /// <summary>The open one, counted from 0. Setting it tells nobody.</summary>
    [NotCopied]
    public int Selected
    {
        get;
        set
        {
            field = value;
            for (var i = 0; i < Tabs.Length; i++) tabs[i].IsOn = i == value;
        }
    }

    private UIToggle[] Tabs => tabs is [] ? tabs = [.. Transform.Children.Select(child => child.Get<UIToggle>()).OfType<UIToggle>()] : tabs;

    protected override void WhenCreated()
    {
        Selected = Selected;
        foreach (var (index, tab) in Tabs.Index()) tab.Click.Add(() => Choose(index));
    }

    /// <summary>A locked one answers by itself, with what is missing.</summary>
    private void Choose(int index)
    {
        var isNew = tabs[index].Interactable && index != Selected;
        Selected = isNew ? index : Selected;
        if (isNew) Change.Raise(Object);
    }
}
