namespace Client;

/// <summary>Shows how long some work in the town still takes, and offers to finish it at once for a video.</summary>
/// <param name="kind">Beginning of the language keys of the window's texts.</param>
public abstract class SpeedUpWnd(string kind) : WindowComponent
{
    /// <summary>Seconds between two updates of the remaining time.</summary>
    private const float UpdateInterval = 0.1f;

    public UIText TextTitle = null!, TextDesc = null!, TextTime = null!;
    public UISlider SliderTime = null!;

    private float lastUpdate;

    /// <summary>Time at which the work was started, and its duration, both in milliseconds. Null before the window is bound.</summary>
    protected abstract (long Start, long Duration)? Work { get; }

    public override void Init()
    {
        base.Init();
        TextTitle.Key = $"{kind}.title";
        TextDesc.Key = $"{kind}.d";
    }

    protected abstract void OnClickButtonConfirm();

    protected override void WhenFrame(float delta)
    {
        if (Clock.Unscaled - lastUpdate > UpdateInterval) UpdateInfo();
    }

    /// <summary>Shows the time that is left. Closes the window as soon as the work is done.</summary>
    protected void UpdateInfo()
    {
        lastUpdate = Clock.Unscaled;
        if (Work is not { } work) return;
        var elapsed = TimeHelper.ServerTime - work.Start;
        if (elapsed >= work.Duration)
        {
            OnClickButtonClose();
            return;
        }
        SliderTime.Value = (float)((double)elapsed / work.Duration);
        TextTime.Text = TimeHelper.ConvertSecondsToDHMS((int)Math.Ceiling((work.Duration - elapsed) * 0.001));
    }

    /// <summary>Finishes the work if the player watches a video.</summary>
    /// <param name="code">Code of the request that finishes the work.</param>
    /// <param name="request">The request itself.</param>
    /// <param name="rule">Makes the same change to the player here.</param>
    protected void Finish(EOpCode code, RequestMessage request, Func<PlayerData, string> rule) =>
        AdManager.Instance.ShowRewardedAd(() => ChangePlayer(code, request, rule, OnClickButtonClose));
}
