namespace Engine;

/// <summary>Something that can be used. What cannot be used now takes the styles for "off".</summary>
public abstract class UIControl : Component
{
    [Copied]
    private bool interactable = true;

    /// <summary>What a tap sounds like.</summary>
    [Copied]
    public string Sound = "tap";

    public bool Interactable
    {
        get => interactable;
        set
        {
            if (interactable == value) return;
            interactable = value;
            ShowState();
        }
    }

    protected UIElement Element => (UIElement)Transform;

    /// <summary>Also all groups round it can be used.</summary>
    protected bool IsUsable
    {
        get
        {
            for (UIElement? place = Element; place is not null; place = place.Above)
            {
                if (place.Group is { Interactable: false }) return false;
            }
            return interactable;
        }
    }

    /// <summary>What cannot be used has a sound of its own.</summary>
    protected void PlaySound(string sound) => UI.PlaySound?.Invoke(IsUsable ? sound : "locked");

    protected virtual void ShowState() => Element.State = interactable ? "" : "off";
}
