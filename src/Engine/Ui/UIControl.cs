namespace Engine;

/// <summary>Base class of buttons and other controls. A control that is not interactable uses the variants of its styles that end in "-off".</summary>
public abstract class UIControl : Component
{
    [Copied]
    private bool interactable = true;

    /// <summary>Name of the sound that a tap makes.</summary>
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

    /// <summary>Whether the control and all groups around it are interactable.</summary>
    protected bool IsUsable
    {
        get
        {
            for (UIElement? element = Element; element is not null; element = element.ParentElement)
            {
                if (element.Group is { Interactable: false }) return false;
            }
            return interactable;
        }
    }

    /// <summary>Plays a sound. A control that cannot be used at the moment sounds "locked" instead.</summary>
    protected void PlaySound(string sound) => UI.PlaySound?.Invoke(IsUsable ? sound : "locked");

    protected virtual void ShowState() => Element.State = interactable ? "" : "off";
}
