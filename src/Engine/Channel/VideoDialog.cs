namespace Engine;

/// <summary>Shows a picture in place of an advertising video. It runs on real time, because the game is paused meanwhile.</summary>
public sealed class VideoDialog : ChannelDialog
{
    /// <summary>Length of the video in seconds.</summary>
    public const float Length = 3;

    public float SecondsLeft { get; private set; } = Length;

    /// <summary>Skips the video. The player gets no reward then.</summary>
    public override void Dismiss()
    {
        if (!IsOpen) return;
        Close();
        ChannelSdk.QueueCallback(listener => listener.OnVideoSkipped());
        ChannelSdk.QueueCallback(listener => listener.OnAdClosed());
    }

    protected internal override void Update()
    {
        SecondsLeft = Math.Max(0, SecondsLeft - Clock.UnscaledDelta);
        if (SecondsLeft > 0) return;
        Close();
        ChannelSdk.QueueCallback(listener => listener.OnRewardArrived());
        ChannelSdk.QueueCallback(listener => listener.OnAdClosed());
    }
}
