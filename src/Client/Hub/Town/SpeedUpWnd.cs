namespace Client;

/// <summary>Work that is going on: how long it still takes, and the way to have it now.</summary>
/// <param name="kind">Begins the keys of its texts.</param>
public abstract class SpeedUpWnd(string kind) : WindowComponent
{
    private const float UpdateInterval = 0.1f;

    public UIText TextTitle = null!, TextDesc = null!, TextTime = null!;
    public UISlider SliderTime = null!;

    private float lastUpdate;

    /// <summary>Since when, and how many milliseconds it takes. None before something is bound.</summary>
    protected abstract (long Start, long Duration)? Work { get; }

    public override void Init()
    {
        base.Init();
        (TextTitle.Key, TextDesc.Key) = ($"{kind}.title", $"{kind}.d");
    }

    protected abstract void OnClickButtonConfirm();

    protected override void WhenFrame(float delta)
    {
        if (Clock.Unscaled - lastUpdate > UpdateInterval) UpdateInfo();
    }

    /// <summary>Closes by itself as soon as there is nothing left to wait for.</summary>
    protected void UpdateInfo()
    {
        lastUpdate = Clock.Unscaled;
        if (Work is not { } work) return;
        var elapsed = TimeHelper.ServerTime - work.Start;
        if (work.Start < 1 || elapsed >= work.Duration)
        {
            OnClickButtonClose();
            return;
        }
        SliderTime.Value = (float)((double)elapsed / work.Duration);
        TextTime.Text = TimeHelper.ConvertSecondsToDHMS((int)Math.Ceiling((work.Duration - elapsed) * 0.001));
    }

    /// <summary>Ends the work for a video.</summary>
    /// <param name="code">What is asked of the server then.</param>
    /// <param name="request">With what.</param>
    /// <param name="follow">Does the same to the player here.</param>
    protected void Finish(EOpCode code, RequestMessage request, Action<PlayerData> follow) =>
        AdManager.Instance.ShowRewardedAd(() => Ask(code, request, _ =>
        {
            follow(Player);
            OnClickButtonClose();
        }));
}
