namespace Client;

/// <summary>Shows videos for which the player gets a reward. The game is paused meanwhile, and the reward is given when it goes on.</summary>
public sealed class AdManager : SingletonMono<AdManager>
{
    /// <summary>Seconds before the first reward, and between two rewards.</summary>
    private const float Delay = 0.3f, Interval = 0.4f;

    private readonly Queue<Action> rewards = new();
    private Action? pendingReward;
    private float nextRewardTime;

    public bool IsShowingAd { get; private set; }

    /// <summary>Whether the player has asked for a video and does not have its reward yet.</summary>
    public bool IsRewardPending => IsShowingAd || rewards.Count > 0;

    /// <summary>Whether the player has the month card that gives him rewards without videos. It expires after 30 days.</summary>
    public static bool IsAdFree => PlayerManager.Instance.PlayerData.RechargeRecords.IsHighMonthCardActive;

    /// <summary>Runs the action after the player has seen a video to its end, or at once if <see cref="IsAdFree"/> is set.</summary>
    public void ShowRewardedAd(Action? onRewarded)
    {
        if (IsAdFree)
        {
            onRewarded?.Invoke();
            return;
        }
        if (IsShowingAd) return;
        // Pause first: once IsShowingAd is set, SetPaused does nothing.
        MainScript.Instance?.SetPaused(true);
        pendingReward = onRewarded;
        IsShowingAd = true;
        SDKManager.Instance.ShowRewardedVideo();
    }

    /// <summary>Forgets the last player: he gets no reward any more, even if his video is still running.</summary>
    public void Clear()
    {
        pendingReward = null;
        rewards.Clear();
    }

    public void OnRewardArrived()
    {
        if (pendingReward is null) return;
        if (rewards.Count == 0) nextRewardTime = MathF.Max(nextRewardTime, Clock.Unscaled + Delay);
        rewards.Enqueue(pendingReward);
        pendingReward = null;
        // The window that offered the video is still open. Touches are blocked, so that nobody starts a second video or declines the reward.
        UIHelper.BlockTouches(Interval);
    }

    public void OnAdClosed()
    {
        IsShowingAd = false;
        // A player who has minimised the game during the video is still away.
        MainScript.Instance?.SetPaused(Device.IsMinimised);
    }

    public void OnVideoError()
    {
        pendingReward = null;
        OnAdClosed();
    }

    /// <summary>Gives the rewards one after the other, in real time.</summary>
    protected override void WhenFrame(float delta)
    {
        if (rewards.Count == 0 || Clock.Unscaled < nextRewardTime) return;
        nextRewardTime = Clock.Unscaled + Interval;
        rewards.Dequeue()();
    }
}
