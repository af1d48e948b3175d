namespace Client;

/// <summary>Switches the higher speed of battles on and off. The choice is kept for later battles.</summary>
public sealed class SpeedToggle : UIView
{
    public UIToggle ToggleSpeed = null!;

    protected override void WhenCreated() => Apply();

    private void Apply()
    {
        // The switch is kept for the whole device, but this player may not have unlocked the speed yet.
        ToggleSpeed.IsOn = PromptFlags.IsSpeedUpOn && FeatureUnlock.IsOpen(FeatureIds.SpeedUp, PlayerManager.Instance.PlayerData);
        GameLevel.Instance?.SetSpeedUp(ToggleSpeed.IsOn);
    }

    private void OnClickToggleSpeed()
    {
        PromptFlags.SetSpeedUp(!PromptFlags.IsSpeedUpOn);
        Apply();
    }
}
