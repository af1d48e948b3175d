namespace Client;

/// <summary>Shows the version of the game.</summary>
public sealed class TextVersion : Component
{
    /// <summary>Language key of the text into which the version is inserted.</summary>
    public string Key = "set.version";

    protected override void WhenEnabled()
    {
        Show();
        WindowManager.Refreshed += Show;
    }

    protected override void WhenDisabled() => WindowManager.Refreshed -= Show;

    private void Show() => Get<UIText>()!.Text = LanguageManager.Instance.LanguageFormat(Key, Device.Version);
}
