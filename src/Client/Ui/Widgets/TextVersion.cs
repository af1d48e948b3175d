namespace Client;

/// <summary>Says which version of the game this is, in the player's language.</summary>
public sealed class TextVersion : Component
{
    /// <summary>Of the words round it.</summary>
    public string Key = "set.version";

    protected override void WhenEnabled()
    {
        Show();
        WindowManager.Refreshed += Show;
    }

    protected override void WhenDisabled() => WindowManager.Refreshed -= Show;

    private void Show() => Get<UIText>()!.Text = LanguageManager.Instance.LanguageFormat(Key, Device.Version);
}
