namespace Client;

/// <summary>Lets a battle go faster, and the next ones too.</summary>
public sealed class SpeedToggle : UIView
{
    public UIToggle ToggleSpeed = null!;

    protected override void WhenCreated() => Apply();

    private void Apply()
    {
        GameLevel.Instance?.SetSpeedUp(PromptFlags.IsSpeedUpOn);
        ToggleSpeed.IsOn = PromptFlags.IsSpeedUpOn;
    }

    private void OnClickToggleSpeed()
    {
        PromptFlags.SetSpeedUp(!PromptFlags.IsSpeedUpOn);
        Apply();
    }
}
