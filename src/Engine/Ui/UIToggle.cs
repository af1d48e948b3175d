namespace Engine;

/// <summary>On or off: tabs, switches, ticks. Children called "On" and "Off" show themselves by its value.</summary>
public sealed class UIToggle : UIControl
{
    [Copied]
    private bool isOn;

    [Copied]
    private UIEvent click = new();

    public UIToggle() => Sound = "tab";

    /// <summary>What it sounds like when it is switched off; the same where nothing is said.</summary>
    [Copied]
    public string SoundOff = "";

    /// <summary>Raised by taps only, also while it cannot be used: what is locked answers with a tip.</summary>
    public UIEvent Click => click;

    /// <summary>Setting it tells nobody.</summary>
    [Authored("on")]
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
