namespace Client;

/// <summary>Opens a chest that was found in the battle: it holds one card, or three for a video. The hero gets the cards as soon as the chest opens.</summary>
public sealed class ChestMagicWnd : DecisionWnd
{
    private const int AutoSeconds = 5, CardsForVideo = 3;

    /// <summary>Seconds: until the chest has arrived, for which each card is shown, and until the window closes by itself.</summary>
    private const float ArrivalTime = 0.9f, RevealTime = 0.6f, CloseDelay = 1.2f;

    private const float ModelScale = 2.6f;

    /// <summary>Degrees by which the chest is turned, so that the player also sees one of its sides.</summary>
    private const float Yaw = 206;

    /// <summary>Animations of the chest's model.</summary>
    private const string Shaking = "Idle", Opening = "RepeatOpen", Opened = "Opened";

    public PreviewCtrl PreviewCtrl = null!;
    public UIElement RootButton = null!, RootChest = null!, RootReward = null!;
    public UIFlow Grid = null!;
    public UIMagicItem RewardItem = null!, RewardChest = null!;
    public UIToggle ToggleAutoMagicSkill = null!;
    public UIText TextAutoMagicSkill = null!;

    private bool isOpening;

    public override EWindowOrder OrderLayer => EWindowOrder.Message;

    public override bool HasFullScreen => true;

    private static BattleCardComponent? Cards => LocalPlayerManager.Instance.LocalPlayer is { IsAlive: true } hero ? hero.BattleCards : null;

    public override void Init()
    {
        base.Init();
        Window<BackgroundFightChestWnd>.OpenAsync();
        PreviewCtrl.ModelScale = ModelScale;
        PreviewCtrl.Root.LocalEulerAngles = new Vector3(0, Yaw, 0);
        PreviewCtrl.SpawnSceneObject("model/chest/battle");
        PreviewCtrl.OnUpdatePos();
        Tweens.Call(ArrivalTime, () =>
        {
            RootButton.SetActive(true);
            PreviewCtrl.PlayAnimator(Shaking);
            Countdown();
        }).On(TweenClock.Unscaled).Id(this);
    }

    public override void UnInit()
    {
        Window<BackgroundFightChestWnd>.Close();
        base.UnInit();
    }

    private void Open(int count)
    {
        if (isOpening) return;
        isOpening = true;
        Tweens.Kill(this);
        Start(Reveal(count));
    }

    private IEnumerator<WaitFor?> Reveal(int count)
    {
        RootButton.SetActive(false);
        RootChest.SetActive(true);
        var offers = Cards?.PickCardOffers(count) ?? [];
        foreach (var card in offers)
        {
            var cell = UIExtensions.InstantiateLocal(RewardItem, Grid).Get<UIMagicItem>()!;
            cell.Config = card;
            cell.SetActive(true);
            Cards?.ApplyCard(card.Id, fromPick: true);
        }
        foreach (var card in offers)
        {
            AudioPoolManager.Instance.PlaySound("snd/chest-open");
            PreviewCtrl.PlayAnimator(Opening);
            RewardChest.Config = card;
            RewardChest.SetActive(true);
            RewardChest.RestartTweens();
            yield return WaitFor.RealSeconds(RevealTime);
        }
        PreviewCtrl.PlayAnimator(Opened);
        RootChest.SetActive(false);
        RootReward.SetActive(true);
        AudioPoolManager.Instance.PlaySound("snd/chest-reward");
        if (!PromptFlags.IsAutoChestMagicOn) yield break;
        yield return WaitFor.RealSeconds(CloseDelay);
        OnClickButtonClose();
    }

    /// <summary>Starts the countdown after which the chest opens by itself, for players who have switched that on.</summary>
    private void Countdown()
    {
        Tweens.Kill(this);
        ToggleAutoMagicSkill.IsOn = PromptFlags.IsAutoChestMagicOn;
        TextAutoMagicSkill.Key = "chest.auto";
        if (!ToggleAutoMagicSkill.IsOn) return;
        Tweens.Value(AutoSeconds, 0, AutoSeconds, left => TextAutoMagicSkill.Text = LanguageManager.Instance.LanguageFormat("chest.auto.in", left))
            .On(TweenClock.Unscaled).Id(this).OnDone(OpenByItself);
    }

    /// <summary>Opens the chest, with all three cards for players who need no videos. While the player watches the video, the countdown starts again.</summary>
    private void OpenByItself()
    {
        if (AdManager.Instance.IsRewardPending) Countdown();
        else Open(AdManager.IsAdFree ? CardsForVideo : 1);
    }

    private void OnClickButtonOpen() => Open(1);

    private void OnClickButtonAd() => AdManager.Instance.ShowRewardedAd(() => Open(CardsForVideo));

    private void OnClickToggleAutoMagicSkill()
    {
        PromptFlags.SetAutoChestMagic(!PromptFlags.IsAutoChestMagicOn);
        Countdown();
    }

    protected override void OnClickButtonClose()
    {
        Window<ChestMagicWnd>.Close();
        Cards?.ConsumeChest();
    }
}
