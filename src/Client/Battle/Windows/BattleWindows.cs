namespace Client;

/// <summary>Opens the windows that battles request through <see cref="BattleUI"/>.</summary>
public static class BattleWindows
{
    /// <summary>Called once, at the start of the program.</summary>
    public static void Init()
    {
        BattleUI.Open = Open;
        BattleUI.ShowWarning = static warning => Window<FightWarningWnd>.OpenAsync(window => window.Bind((int)warning));
        BattleUI.ShowMessage = UIHelper.ShowFightTip;
        BattleUI.ShowHint = GuideManager.Instance.ShowHint;
        BattleUI.OfferRevive = OfferRevive;
        BattleUI.ShowStartCountdown = static () => Window<FightTeamStartWnd>.OpenAsync();
        BattleUI.ShowReviveCountdown = static () => Window<FightReviveWnd>.OpenAsync();
        BattleUI.ShowKillStreak = ShowKillStreak;
        BattleUI.ShowNewCards = static (cards, whenSeen) =>
        {
            Window<FightNewMagicWnd>.OnClose = () =>
            {
                whenSeen();
                Window<MagicSelectWnd>.Instance?.CheckMagicPoint();
            };
            Window<FightNewMagicWnd>.OpenAsync(window => window.Bind(cards));
        };
        BattleUI.ChooseCards = ChooseCards;
        BattleUI.ShowExperience = static (level, exp, needed) => Window<FightMainWnd>.Instance?.Bind(level, exp, needed);
        BattleUI.ShowSwitchedHero = ShowSwitchedHero;
        BattleUI.ShowResult = ShowResult;
        BattleUI.MustStayPaused = static () => BattlePause.IsHeld;
        BattleUI.OfferPause = OfferPause;
    }

    /// <summary>Opens the pause window because the game was minimised or lost the focus, but not if a video for an item was the reason.</summary>
    private static void OfferPause()
    {
        if (Window<FightMainWnd>.Instance is not { IsAding: true }) Window<FightPauseWnd>.OpenAsync();
    }

    /// <summary>Offers to revive the hero. If the player has paused the battle, the offer waits until he goes on.</summary>
    private static void OfferRevive(Action goOn, Action giveUp)
    {
        if (Window<FightPauseWnd>.Exist) Window<FightPauseWnd>.OnClose = () => OfferRevive(goOn, giveUp);
        else Window<ReviveOfferWnd>.OpenAsync(offer =>
        {
            offer.ActionConfirm = goOn;
            offer.ActionCancle = giveUp;
            // The pause window may have been opened meanwhile and still be loading.
            Window<FightPauseWnd>.Close();
        });
    }

    private static void Open()
    {
        LoadLaterWindows(LevelTraits.Now);
        if (LevelTraits.Now.ClockWindow is not "" and var clock) NamedWindow.Open(clock);
        if (!LevelTraits.Now.IsSteered) return;
        Window<FightControlWnd>.OpenAsync();
        Window<FightMainWnd>.OpenAsync();
        Window<MagicSelectWnd>.OpenAsync();
        if (!LevelTraits.Now.IsTeam)
        {
            Window<BossHudWnd>.OpenAsync();
            return;
        }
        Window<FightContinuousKillerWnd>.OpenAsync();
        Window<FightKillerInfoWnd>.OpenAsync();
    }

    /// <summary>
    /// Loads the windows that must open at once when the player pauses, the hero falls or the battle ends. On a slow disk the fight would go on without them.
    /// </summary>
    private static void LoadLaterWindows(LevelTraits traits)
    {
        var revive = traits.IsTeam ? nameof(FightReviveWnd) : nameof(ReviveOfferWnd);
        foreach (var window in (ReadOnlySpan<string>)[nameof(FightPauseWnd), revive, traits.WinWindow, traits.LoseWindow, nameof(ReconnectionWnd)])
            BattlePreloader.Instance.Load(window);
    }

    private static void ShowKillStreak(ContinuousKillerData news)
    {
        Window<FightContinuousKillerWnd>.Instance?.BindContinuousKiller(news);
        Window<FightKillerInfoWnd>.Instance?.BindKiller(news);
    }

    /// <summary>Opens chests before cards are offered, because the cards in them influence the offers.</summary>
    private static void ChooseCards()
    {
        var hasChests = LocalPlayerManager.Instance.LocalPlayer?.BattleCards is { PendingChests: > 0 };
        if (hasChests && GameLevel.Instance is { IsGameOver: false } && !Window<ChestMagicWnd>.Exist) Window<ChestMagicWnd>.OpenAsync();
        Window<MagicSelectWnd>.Instance?.CheckMagicPoint();
    }

    private static void ShowSwitchedHero()
    {
        Window<FightControlWnd>.Instance?.InitHero();
        // The id is read before the window is loaded: on a slow disk, the called hero has left again when it opens.
        if (LocalPlayerManager.Instance.LocalPlayer?.HeroSwitch is not { CurrentHeroId: var hero }) return;
        Window<FightShowHeroWnd>.OpenAsync(window => window.Bind(hero));
    }

    private static void ShowResult()
    {
        var report = LevelContext.Result == ELevelResult.Win ? LevelTraits.Now.WinWindow : LevelTraits.Now.LoseWindow;
        if (report == "") return;
        WindowManager.CloseAll(WindowManager.LeaveHub);
        NamedWindow.Open(report);
    }
}
