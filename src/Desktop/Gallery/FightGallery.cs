using Client;
using Data;
using Engine;

namespace Desktop;

/// <summary>Screenshots of battles that a logged in player starts as in the real game: the display, all windows that open over it, and the results.</summary>
internal static class FightGallery
{
    /// <summary>Time scale until a battle has something to show.</summary>
    private const float FastForward = 6;

    /// <summary>Seconds after which a battle has something to show: usually, and in the tower.</summary>
    private const float BattleSeconds = 12, TowerSeconds = 7;

    private static PlayerData? loggedIn;

    private static PlayerUnit Hero => LocalPlayerManager.Instance.LocalPlayer!;

    public static IEnumerable<Screenshot> Pages =>
    [
        .. Of("hud"),
        .. Of("hint", () =>
        {
            MainScript.Instance!.OpenGuide = true;
            GuideManager.Instance.ShowHint(HintIds.Heroes);
        }, seconds: 4),
        .. Of("boss", SpawnBoss, seconds: 2),
        .. Stages,
        .. FallenGiants,
        .. Of("call", () => Hero.HeroSwitch!.TrySwitchHero(Hero.HeroSwitch.ActiveHeroes[0].ConfigId), seconds: 0.4f),
        .. Of("warning", () => BattleUI.ShowWarning!(EFightWarning.Boss)),
        .. Of("pause", () => Window<FightPauseWnd>.OpenAsync()),
        .. Of("revive", () => CombatRules.KillUnit(Hero.ServerIdent), seconds: 4),
        .. Of("magic", () => Choose(() => Hero.SetLevel(Hero.Level + 1)), seconds: 3),
        .. Of("magic-chest", () => Choose(() => Hero.BattleCards!.AddChest()), seconds: 3),
        .. Of("magic-own", () => Window<FightMagicDetailWnd>.OpenAsync()),
        .. Of("magic-new", () => Window<FightNewMagicWnd>.OpenAsync(window =>
            window.Bind(Some(CardIds.FallingEmber, CardIds.FrozenSteps, CardIds.SteadyCurrent)))),
        .. Of("magic-list", () => Window<InGameMagicDetailWnd>.OpenAsync(window => window.InitMagicItem(
            [CardIds.FallingEmber, CardIds.FrozenSteps, CardIds.FrozenSteps, CardIds.SteadyCurrent, CardIds.BitterTaste, CardIds.LightFeet]))),
        .. Of("win", Win, seconds: 1, IsReported<PveWinResultWnd>),
        .. Of("lose", () => End(GameLevel.Instance!.Lose), seconds: 1, IsReported<PveLoseResultWnd>),
        .. Of("gold", stage: StageIds.FirstGold),
        .. Of("gold-win", Win, seconds: 1, IsReported<PveWinResultWnd>, StageIds.FirstGold),
        .. Of("hunt", stage: StageIds.FirstHunt),
        .. Of("hunt-win", Win, seconds: 1, IsReported<PveWinResultWnd>, StageIds.FirstHunt),
        .. Of("endless", stage: StageIds.FirstEndless),
        .. Of("endless-win", Win, seconds: 1, IsReported<PveWinResultWnd>, StageIds.FirstEndless),
        .. Of("guard", stage: StageIds.Guard),
        .. Of("guard-over", () => GameLevel.Instance!.Win(), seconds: 1, IsReported<FightSummerJubileeResultWnd>, StageIds.Guard),
        .. Of("brawl-start", () => Window<FightTeamStartWnd>.OpenAsync(), seconds: 1.1f, stage: StageIds.Brawl),
        .. Of("brawl", stage: StageIds.Brawl),
        .. Of(
            "brawl-streak", () => BattleUI.ShowKillStreak!(new ContinuousKillerData("Mirelle", "Tomrik", 4, IsOver: false, IsOwn: true)),
            seconds: 0.5f, stage: StageIds.Brawl),
        .. Of("brawl-fallen", () => CombatRules.KillUnit(Hero.ServerIdent), stage: StageIds.Brawl),
        .. Of("brawl-over", () => End(GameLevel.Instance!.Win), seconds: 1, IsReported<TeamResultWnd>, StageIds.Brawl),
        .. Of("brawl-total", () => End(GameLevel.Instance!.Win), seconds: 2, ShowTotal<TeamResultWnd>, StageIds.Brawl),
        .. Of("bounty", stage: StageIds.Bounty),
        .. Of("bounty-over", () => End(GameLevel.Instance!.Win), seconds: 1, IsReported<FightChristmasChallengeResultWnd>, StageIds.Bounty),
        .. Of("crystals", stage: StageIds.CrystalRush),
        .. Of("crystals-over", () => End(GameLevel.Instance!.Lose), seconds: 1, IsReported<FightChristmasEndlessResultWnd>, StageIds.CrystalRush),
        .. Of("arena", stage: StageIds.PeakArena),
        .. Of("arena-over", () => GameLevel.Instance!.Win(), seconds: 0, IsReported<FightTeamPeakArenaResultWnd>, StageIds.PeakArena),
        .. Of("giant", stage: StageIds.FirstWorldBoss),
        .. Of("giant-win", () => GameLevel.Instance!.Win(), seconds: 2, IsReported<FightPveWorldBossResultWnd>, StageIds.FirstWorldBoss),
        .. Of("giant-lose", () => GameLevel.Instance!.Lose(), seconds: 2, IsReported<FightPveWorldBossResultWnd>, StageIds.FirstWorldBoss),
        .. Of("bosses", stage: StageIds.BossRush),
        .. Of("bosses-over", () => GameLevel.Instance!.Win(), seconds: 1, IsReported<FightHalloweenResultWnd>, StageIds.BossRush),
        .. Of("solo", stage: StageIds.SoloBoss),
        .. Of("solo-over", () => GameLevel.Instance!.Win(), seconds: 1, IsReported<FightSpringFestivalResultWnd>, StageIds.SoloBoss),
        .. Of("haunted", stage: StageIds.HauntedEndless),
        .. Of("haunted-over", () => GameLevel.Instance!.Win(), seconds: 1, IsReported<FightHalloweenResultWnd>, StageIds.HauntedEndless),
        .. Of("tower", stage: StageIds.FirstFloor),
        new Screenshot("fight-tower-last-card", () => Play(
            EnLanguageType.EN, StageIds.FirstFloor, () => Choose(() => Hero.SetLevel(Hero.Level + 1)), seconds: 3, isReady: null, HaveAllMonstersCome)),
        .. Of("tower-win", () => GameLevel.Instance!.Win(), seconds: 1, IsReported<FightPveTowerWinWnd>, StageIds.FirstFloor),
        .. Of("tower-lose", () => GameLevel.Instance!.Lose(), seconds: 1, IsReported<FightPveTowerLoseWnd>, StageIds.FirstFloor),
    ];

    /// <summary>A screenshot of every stage of the map, and a film of its boss, beginning a second before it comes.</summary>
    private static IEnumerable<Screenshot> Stages => StageIds.Map.SelectMany(IEnumerable<Screenshot> (stage, i) =>
    [
        new Screenshot($"fight-stage-{i + 1:00}", () => Play(EnLanguageType.EN, stage, act: null, seconds: 0, isReady: null)),
        new Screenshot($"film-arrival-{i + 1:00}", () => Play(EnLanguageType.EN, stage, act: null, seconds: 0, isReady: null,
            level => level.ElapsedSeconds >= LevelContext.GenConfig!.BossList[0].Time - 1)) { Pictures = 40 },
    ]);

    /// <summary>Films of a giant that falls from the sky: in a stage of the map, and where heroes fight each other.</summary>
    private static IEnumerable<Screenshot> FallenGiants => new[] { StageIds.SecondStage, StageIds.Bounty }.Select(stage =>
        new Screenshot($"film-fallen-giant-{stage}", () => Play(EnLanguageType.EN, stage, DropGiant, seconds: 0, isReady: null)) { Pictures = 100 });

    private static IEnumerable<MagicConfig> Some(params int[] cards) => cards.Select(card => MagicConfigTable.Instance.GetFirst(card)).OfType<MagicConfig>();

    /// <param name="name">Last part of the screenshot's name.</param>
    /// <param name="act">What happens in the running battle before the screenshot.</param>
    /// <param name="seconds">Seconds from then until the screenshot.</param>
    /// <param name="isReady">Whether these seconds can begin.</param>
    /// <param name="stage">The stage that is played.</param>
    private static IEnumerable<Screenshot> Of(
        string name, Action? act = null, float seconds = 1, Func<bool>? isReady = null, int stage = StageIds.SecondStage) =>
        WindowGallery.Languages.Select(language =>
            new Screenshot($"fight-{name}-{language}".ToLowerInvariant(), () => Play(language, stage, act, seconds, isReady)));

    private static IEnumerator<WaitFor?> Play(EnLanguageType language, int stage, Action? act, float seconds, Func<bool>? isReady,
        Func<GameLevel, bool>? isReached = null)
    {
        for (var steps = LetIn(stage); steps.MoveNext();) yield return steps.Current;
        MainScript.Instance!.OpenGuide = false;
        // Removes the town, which other screenshots show behind their windows.
        WindowGallery.RemoveTown();
        LanguageManager.Instance.ChangeLanguage(language);
        PromptFlags.MarkNewMagicShown(stage);
        BattleWindows.Init();
        LevelContext.ArenaAllies = LevelContext.ArenaOpponents = stage == StageIds.PeakArena ? ArenaTeam.Of(loggedIn!, ArenaTeam.Draw(loggedIn!)) : null;
        BattleUI.ShowHint = null;
        BattleUI.ChooseCards = null;
        BattleEntry.Start(stage);
        yield return WaitFor.Until(() => LoadingHelper.IsLoading);
        isReached ??= level => level.ElapsedSeconds >= (stage == StageIds.FirstFloor ? TowerSeconds : BattleSeconds);
        while (LoadingHelper.IsLoading || GameLevel.Instance is not { } level || !isReached(level))
        {
            Clock.TimeScale = FastForward;
            Help();
            yield return null;
        }
        LocalPlayerManager.Instance.LocalPlayer?.Motor?.InputDirection = default;
        GameLevel.Instance.SetSpeedUp(false); // ends the fast forward
        yield return WaitFor.Seconds(0.5f);
        act?.Invoke();
        if (isReady is not null) yield return WaitFor.Until(isReady);
        yield return WaitFor.Seconds(seconds);
        loggedIn = PlayerManager.Instance.PlayerData;
    }

    /// <summary>Logs in a player who may still fight there today. A player who has used up his attempts would win nothing, so another one is created.</summary>
    private static IEnumerator<WaitFor?> LetIn(int stage)
    {
        var attempts = BattleMode.Of(stage)?.AttemptActivity ?? ActivityType.None;
        while (true)
        {
            if (!PlayerManager.Instance.HasPlayer || PlayerManager.Instance.PlayerData != loggedIn)
            {
                for (var steps = HubGallery.LogIn(); steps.MoveNext();) yield return steps.Current;
                loggedIn = PlayerManager.Instance.PlayerData;
            }
            else if (NetworkFacade.IsOfflineMode())
            {
                // The last screenshot was taken in a battle that is still running offline. The server is needed to start another one.
                ClientNetworkManager.LeaveRoom();
                yield return WaitFor.Until(static () => NetworkFacade.IsConnectedAndReady() && !Window<ReconnectionWnd>.Exist);
            }
            if (attempts == ActivityType.None) yield break;
            string? refusal = null;
            WindowComponent.Request(EOpCode.RequestRewardActivityCmd, new RewardActivityRequest(attempts, stage, []), (error, _) => refusal = error);
            yield return WaitFor.Until(() => refusal is not null);
            if (refusal == Refusal.None) yield break;
            loggedIn = null;
        }
    }

    /// <summary>Keeps the hero alive and near the middle, and takes the first card of each choice before a window asks for it.</summary>
    private static void Help()
    {
        if (LocalPlayerManager.Instance.LocalPlayer is not { IsAlive: true } hero) return;
        hero.SetCurrentHealth(hero.GetAttribute(EPA.Health));
        StageGallery.StayNear(hero);
        while (hero.BattleCards is { PendingPicks: > 0 } cards)
        {
            cards.ApplyCard(cards.PickCardOffers(1)[0].Id, fromPick: true);
            cards.ConsumePick();
        }
    }

    /// <summary>Switches on the windows for choosing a card, which other screenshots do without, and then earns a card.</summary>
    private static void Choose(Action earn)
    {
        BattleWindows.Init();
        earn();
    }

    private static void DropGiant() => GameLevel.Instance!.DropGiant();

    private static void SpawnBoss()
    {
        var position = NavMeshUtil.SamplePosition(Hero.Transform.Position + new Vector3(0, 0, 4));
        CombatRules.SpawnUnit(UnitIds.Drake, parentIdent: 0, position, yaw: 180, ETeam.Red, index: 1);
    }

    private static void Win() => End(GameLevel.Instance!.Win);

    private static bool IsReported<T>() where T : BattleResultWnd, new() => Window<T>.Instance?.Buttons.Object.Active == true;

    /// <summary>Goes on from the ranking to the total as soon as the result is reported. Returns whether it has done so.</summary>
    private static bool ShowTotal<T>() where T : TeamBattleResultWnd, new()
    {
        if (!IsReported<T>()) return false;
        Window<T>.Instance!.ButtonContinue.Get<UIButton>()!.Click.Raise(Window<T>.Instance.ButtonContinue.Object);
        return true;
    }

    private static bool HaveAllMonstersCome(GameLevel level) =>
        level is GamePveTowerLevel { Quota: var quota } tower && tower.KillCount + tower.AliveMonsters >= quota;

    /// <summary>Ends the battle after the hero has found some of everything that drops there.</summary>
    private static void End(Action end)
    {
        var pickedUp = Hero.KillRecord!.Stats;
        var drops = DropRoller.CollectLevelDrops(LevelContext.StageId) ?? [];
        foreach (var item in drops.Keys.Select(item => ItemConfigTable.Instance.Get(item)).OfType<ItemConfig>())
        {
            if (item.PickupBuff.Count == 0) pickedUp[item.Id] = pickedUp.GetValueOrDefault(item.Id) + 3;
        }
        end();
    }
}
