namespace Client;

/// <summary>Shows videos for a reward. The game stands still meanwhile; the reward follows when it goes on.</summary>
public sealed class AdManager : SingletonMono<AdManager>
{
    private const float Delay = 0.3f, Interval = 0.4f;

    private readonly Queue<Action> rewards = new();
    private Action? pendingReward;
    private float due;

    public bool IsShowingAd { get; private set; }

    /// <summary>The player has asked for a video and does not have yet what it brings.</summary>
    public bool IsAwaited => IsShowingAd || rewards.Count > 0;

    /// <summary>Has bought the card with which rewards come without a video.</summary>
    public static bool IsSpared => PlayerManager.Instance.PlayerData.RechargeRecords.IsHighMonthCardActive;

    /// <summary>Who never sees videos gets the reward at once.</summary>
    public void ShowRewardedAd(Action? onRewarded)
    {
        if (IsSpared)
        {
            onRewarded?.Invoke();
            return;
        }
        if (IsShowingAd) return;
        // Pause first: once IsShowingAd is set, SetPaused does nothing.
        MainScript.Instance?.SetPaused(true);
        (pendingReward, IsShowingAd) = (onRewarded, true);
        SDKManager.Instance.ShowRewardedVideo();
    }

    public void OnRewardArrived()
    {
        if (pendingReward is null) return;
        if (rewards.Count == 0) due = MathF.Max(due, Clock.Unscaled + Delay);
        rewards.Enqueue(pendingReward);
        pendingReward = null;
        // The window that offered the video is still open. Touches are blocked, so that nobody starts a second video or declines the reward.
        UIHelper.StopTouches(Interval);
    }

    public void OnAdClosed()
    {
        IsShowingAd = false;
        // Whoever has minimised the game meanwhile is still away.
        MainScript.Instance?.SetPaused(Device.IsMinimised);
    }

    public void OnVideoError()
    {
        pendingReward = null;
        OnAdClosed();
    }

    /// <summary>One reward after the other, in real time.</summary>
    protected override void WhenFrame(float delta)
    {
        if (rewards.Count == 0 || Clock.Unscaled < due) return;
        due = Clock.Unscaled + Interval;
        rewards.Dequeue()();
    }
}
