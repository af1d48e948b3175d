namespace Client;

/// <summary>
/// Offers three cards for each choice that the hero has earned. The window is open for the whole battle, and becomes visible when there is
/// something to choose and the player is not busy.
/// </summary>
public sealed class MagicSelectWnd : WindowComponent
{
    private const int AutoSeconds = 5;
    private const float FirstDelay = 1, NextDelay = 0.2f;

    // The two buttons below the cards. The first use of each is free; later uses require a video.
    private static readonly FreeUse
        TakeAll = new(() => PromptFlags.HasFreeAllRequired, PromptFlags.MarkFreeAllRequiredUsed),
        OfferOthers = new(() => PromptFlags.HasFreeReselect, PromptFlags.MarkFreeReselectUsed);

    private readonly object showTimer = new(), choiceTimer = new();
    private List<MagicConfig> offers = [];

    /// <summary>Whether the next offer leaves out the cards of the last one, because the player wanted others.</summary>
    private bool avoidsOffers;

    public UIElement Root = null!, ImageAllRequiredAd = null!, ImageReselectAd = null!;
    public UIMagicItem[] MagicItems = null!;
    public ElementsPanel ElementsPanel = null!;
    public UIText TextAllRequiredCount = null!, TextReselectCount = null!, TextAutoMagicSkill = null!;
    public UIButton ButtonAllRequired = null!, ButtonReselect = null!;
    public UIToggle ToggleAutoMagicSkill = null!;

    public bool IsShow { get; private set; }

    /// <summary>Whether the player is choosing, or can choose as soon as he is not busy.</summary>
    public bool HasChoice => IsShow || HasPicks;

    private static PlayerUnit? Hero => LocalPlayerManager.Instance.LocalPlayer is { IsAlive: true } hero ? hero : null;

    /// <summary>Whether there is something to choose. Nothing is offered while the hero is dead or the battle is ending.</summary>
    private static bool HasPicks => Hero?.BattleCards is { PendingPicks: > 0 } && GameLevel.Instance is not { IsGameOver: true };

    /// <summary>False while the player aims, reads a hint, watches a boss or looks at new cards.</summary>
    private static bool IsPlayerFree =>
        !BattleInputState.Instance.IsAiming && GuideManager.Instance.CurrentGuide is null && CameraManager.Instance.CameraType != ECameraType.LookBoss
        && !Window<FightNewMagicWnd>.Exist;

    public override void Init()
    {
        base.Init();
        Window<MagicSelectWnd>.Hide();
        CheckMagicPoint();
    }

    public override void UnInit()
    {
        Tweens.Kill(showTimer);
        Tweens.Kill(choiceTimer);
        BattlePause.Release(this);
        base.UnInit();
    }

    /// <summary>Keeps the window in front of warnings and banners that open later, and the countdown at its beginning while the player reads the rules.</summary>
    protected override void WhenFrame(float delta)
    {
        if (!IsShow) return;
        if (Transform.SiblingIndex < Transform.Parent!.ChildCount - 1) Transform.SetAsLastSibling();
        if (Window<RuleWnd>.Exist) Countdown();
    }

    /// <summary>Shows the window soon if the hero has earned a choice.</summary>
    public void CheckMagicPoint()
    {
        if (IsShow || Hero is null) return;
        if (HasPicks) ShowLater(FirstDelay);
        else Window<MagicSelectWnd>.Hide();
    }

    public override void OnShow()
    {
        IsShow = true;
        Transform.LocalScale = Vector3.One;
        Root.RestartTweens();
        BattlePause.Hold(this);
        // The buttons of this window are where the sticks were: a tap that was meant for a stick must not choose a card.
        UIHelper.BlockTouches(UIHelper.TouchBlockTime);
        ShowOffers();
        ShowHelp(ButtonAllRequired, TextAllRequiredCount, ImageAllRequiredAd, LevelContext.AllRequiredLeft, TakeAll);
        ShowHelp(ButtonReselect, TextReselectCount, ImageReselectAd, LevelContext.ReselectLeft, OfferOthers);
        ElementsPanel.Bind(Hero?.BattleCards?.Cards.Cards.Values.Select(card => card.Config).OfType<MagicConfig>() ?? []);
        Countdown();
    }

    public override void OnHide()
    {
        IsShow = false;
        Tweens.Kill(choiceTimer);
        BattlePause.Release(this);
    }

    private static void ShowHelp(UIButton button, UIText count, UIElement video, int left, FreeUse use)
    {
        button.SetActive(left > 0);
        count.Text = LanguageManager.Instance.LanguageFormat("cards.left", left);
        video.SetActive(!use.IsLeft());
    }

    private void ShowLater(float seconds)
    {
        Tweens.Kill(showTimer);
        Tweens.Call(seconds, () =>
        {
            var isOtherOpen = WindowManager.IsOpening || Window<FightPauseWnd>.Exist || Window<ChestMagicWnd>.Exist;
            if (isOtherOpen || GuideManager.Instance.IsTryingHint) ShowLater(NextDelay);
            else if (HasPicks && IsPlayerFree) Window<MagicSelectWnd>.Show();
            else Window<MagicSelectWnd>.Hide();
        }).On(TweenClock.Unscaled).Id(showTimer);
    }

    private void ShowOffers()
    {
        if (Hero?.BattleCards is not { } own) return;
        offers = own.PickCardOffers(MagicItems.Length, avoidsOffers ? offers : null);
        avoidsOffers = false;
        for (var i = 0; i < MagicItems.Length; i++) MagicItems[i].Config = i < offers.Count ? offers[i] : null;
    }

    private void Take(params ReadOnlySpan<UIMagicItem> chosen)
    {
        if (Hero?.BattleCards is not { } own) return;
        foreach (var item in chosen)
        {
            if (item.Config is { } card) own.ApplyCard(card.Id, fromPick: true);
        }
        AudioPoolManager.Instance.PlaySound("snd/card");
        own.ConsumePick();
        Next();
    }

    /// <summary>Offers the next choice, or the same one with other cards, while the battle stays paused. Hides the window if no choice is left.</summary>
    private void Next()
    {
        Tweens.Kill(choiceTimer);
        if (!HasPicks)
        {
            Window<MagicSelectWnd>.Hide();
            return;
        }
        // Makes the window invisible but does not hide it, which would let the battle go on.
        Transform.LocalScale = Vector3.Zero;
        ShowLater(NextDelay);
    }

    /// <summary>Starts the countdown to a random choice, for players who have switched that on.</summary>
    private void Countdown()
    {
        Tweens.Kill(choiceTimer);
        if (!IsShow) return;
        ToggleAutoMagicSkill.IsOn = PromptFlags.IsAutoMagicSelectOn;
        TextAutoMagicSkill.Key = "cards.auto";
        if (!ToggleAutoMagicSkill.IsOn) return;
        Tweens.Value(AutoSeconds, 0, AutoSeconds, left => TextAutoMagicSkill.Text = LanguageManager.Instance.LanguageFormat("cards.auto.in", left))
            .On(TweenClock.Unscaled).Id(choiceTimer).OnDone(ChooseAny);
    }

    /// <summary>Picks a card at random. While the player waits for a video or a window that he has asked for, the countdown starts again instead.</summary>
    private void ChooseAny()
    {
        if (AdManager.Instance.IsRewardPending || WindowManager.IsOpening) Countdown();
        else Take(RandomUtil.PickAny(MagicItems));
    }

    private void OnClickButtonMagic(UIMagicItem item)
    {
        if (item.Config is not null) Take(item);
    }

    private void OnClickButtonAllRequired() => TakeAll.Use(() =>
    {
        LevelContext.AllRequiredLeft--;
        Take(MagicItems);
    });

    private void OnClickButtonReselect() => OfferOthers.Use(() =>
    {
        LevelContext.ReselectLeft--;
        avoidsOffers = true;
        Next();
    });

    private void OnClickToggleAutoMagicSkill()
    {
        PromptFlags.SetAutoMagicSelect(!PromptFlags.IsAutoMagicSelectOn);
        Countdown();
    }
}
