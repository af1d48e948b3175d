namespace Client;

/// <summary>Lets a battle go faster, and the next ones too.</summary>
public sealed class SpeedToggle : UIView
{
    public UIToggle ToggleSpeed = null!;

    protected override void WhenCreated() => Apply();

    private void Apply()
    {
        // Somebody else on this machine may have earned it.
        ToggleSpeed.IsOn = PromptFlags.IsSpeedUpOn && FeatureUnlock.IsOpen(FeatureIds.SpeedUp, PlayerManager.Instance.PlayerData);
        GameLevel.Instance?.SetSpeedUp(ToggleSpeed.IsOn);
    }

    private void OnClickToggleSpeed()
    {
        PromptFlags.SetSpeedUp(!PromptFlags.IsSpeedUpOn);
        Apply();
    }
}
