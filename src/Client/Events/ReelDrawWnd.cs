namespace Client;

/// <summary>A lucky draw with reels, each of which stops at a prize. More tickets at once make all prizes larger.</summary>
public abstract class ReelDrawWnd(GameEvent gameEvent) : EventDrawWnd(gameEvent)
{
    private const float PullTime = 0.18f;

    public ScollToDraw[] ScollToDraw = null!;
    public UIToggle ToggleTenTimes = null!;
    public UIText TextTenTimes = null!, TextReceived = null!;
    public UIElement Lever = null!, Triple = null!;

    private int turningReels;
    private bool isTenTimes;

    public override bool HasHalfScreen => true;

    protected override bool IsBusy => turningReels > 0;

    protected override int Count => isTenTimes ? MaxCount : 1;

    public override void Init()
    {
        base.Init();
        // The controls need the space of the text about the event.
        EventHead.TextWords.SetActive(false);
        foreach (var reel in ScollToDraw) reel.Bind(Event.Prizes());
    }

    public override void OnRefresh()
    {
        base.OnRefresh();
        TextTenTimes.Text = LanguageManager.Instance.LanguageFormat("draw.multiply", MaxCount);
        TextReceived.SetActive(IsChestClaimed);
    }

    /// <summary>Starts one reel for each result. Any further reels stay as they are.</summary>
    protected override void Play(List<int> prizeIds, List<Reward> rewards)
    {
        var isTriple = prizeIds.Distinct().Count() == 1;
        turningReels = Math.Min(prizeIds.Count, ScollToDraw.Length);
        for (var i = 0; i < turningReels; i++) ScollToDraw[i].DrawFun(prizeIds[i], () => WhenStopped(isTriple, rewards));
        Triple.SetActive(false);
        Tweens.Rotate(Lever, new Vector3(-140, 0, 0), PullTime).On(TweenClock.Unscaled).Id(this)
            .OnDone(() => Tweens.Rotate(Lever, Vector3.Zero, 2 * PullTime).Ease(Ease.OutBack).On(TweenClock.Unscaled).Id(this));
    }

    protected override void OnClickButtonClose()
    {
        if (!IsBusy) base.OnClickButtonClose();
    }

    private void WhenStopped(bool isTriple, List<Reward> rewards)
    {
        turningReels--;
        // Each reel sounds higher than the one before.
        AudioPoolManager.Instance.PlaySound($"snd/note-{(ScollToDraw.Length - turningReels) * 2}");
        if (IsBusy) return;
        Triple.SetActive(isTriple);
        if (isTriple) AudioPoolManager.Instance.PlaySound("snd/cheer");
        UIHelper.ShowRewards(rewards);
    }

    private void OnClickButtonTenTimes()
    {
        if (!IsBusy) isTenTimes = !isTenTimes;
        ToggleTenTimes.IsOn = isTenTimes;
        OnRefresh();
    }

    private void OnClickButtonInfo()
    {
        if (!IsBusy) Window<RuleWnd>.OpenAsync(window => window.BindRule("draw.rules.reels"));
    }
}
