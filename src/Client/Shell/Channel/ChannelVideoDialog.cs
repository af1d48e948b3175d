namespace Client;

/// <summary>Shows a picture in place of a video, and how long it still takes.</summary>
public sealed class ChannelVideoDialog : UIView
{
    public UISlider SliderTime = null!;

    private static VideoDialog? Dialog => ChannelSdk.Dialog as VideoDialog;

    protected override void WhenFrame(float delta)
    {
        if (Dialog is { } video) SliderTime.Value = 1 - video.SecondsLeft / VideoDialog.Length;
    }

    private void OnClickButtonSkip() => Dialog?.Dismiss();
}
