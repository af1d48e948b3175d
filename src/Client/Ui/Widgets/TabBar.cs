namespace Client;

/// <summary>Keeps exactly one of the toggles below it on: tabs, filters, pages of a menu.</summary>
public sealed class TabBar : Component
{
    private UIToggle[] tabs = [];

    /// <summary>Raised when the player chooses another tab.</summary>
    public UIEvent Change = new();

    /// <summary>Index of the chosen tab. Setting it does not raise <see cref="Change"/>.</summary>
    [NotCopied]
    public int Selected
    {
        get;
        set
        {
            field = value;
            ShowSelected();
        }
    }

    private UIToggle[] Tabs => tabs is [] ? tabs = [.. Transform.Children.Select(child => child.Get<UIToggle>()).OfType<UIToggle>()] : tabs;

    protected override void WhenCreated()
    {
        ShowSelected();
        foreach (var (index, tab) in Tabs.Index()) tab.Click.Add(() => Choose(index));
    }

    /// <summary>Chooses a tab. Locked tabs are ignored here: their own click handlers show the player what is missing.</summary>
    private void Choose(int index)
    {
        if (!tabs[index].Interactable || index == Selected)
        {
            // The tap has switched the toggle, so it is switched back.
            ShowSelected();
            return;
        }
        Selected = index;
        Change.Raise(Object);
    }

    private void ShowSelected()
    {
        for (var i = 0; i < Tabs.Length; i++) tabs[i].IsOn = i == Selected;
    }
}
