namespace Client;

/// <summary>Says which version of the game this is.</summary>
public sealed class TextVersion : Component
{
    protected override void WhenStarted() => Get<UIText>()!.Text = "v" + Device.Version;
}
