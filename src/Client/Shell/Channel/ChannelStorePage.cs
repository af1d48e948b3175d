namespace Client;

/// <summary>The game's page in the store of the channel.</summary>
public sealed class ChannelStorePage : UIView
{
    private void OnClickButtonClose() => ChannelSdk.Dialog?.Dismiss();
}
