namespace Engine;

/// <summary>A control that is on or off: a tab, a switch or a tick. Children named "On" and "Off" are shown according to its value.</summary>
public sealed class UIToggle : UIControl
{
    [Copied]
    private bool isOn;

    [Copied]
    private UIEvent click = new();

    public UIToggle() => Sound = "tab";

    /// <summary>Name of the sound for switching off; empty for the same sound as for switching on.</summary>
    [Copied]
    public string SoundOff = "";

    /// <summary>Raised by taps only, even if the toggle cannot be used: a locked one then explains why.</summary>
    public UIEvent Click => click;

    /// <summary>Setting this raises no event.</summary>
    [TemplateName("on")]
    public bool IsOn
    {
        get => isOn;
        set
        {
            isOn = value;
            ShowState();
        }
    }

    protected internal override void WhenRead(TemplateReader reader) => ShowState();

    protected internal override void WhenClicked(PointerEvent press)
    {
        PlaySound(isOn && SoundOff != "" ? SoundOff : Sound);
        if (IsUsable) IsOn = !isOn;
        click.Raise(Object);
    }

    protected override void ShowState()
    {
        Element.State = (isOn, Interactable) switch
        {
            (true, true) => "on",
            (true, false) => "on off",
            (false, true) => "",
            _ => "off",
        };
        if (Transform.Find("On") is { } on) on.Object.Active = isOn;
        if (Transform.Find("Off") is { } off) off.Object.Active = !isOn;
    }
}
