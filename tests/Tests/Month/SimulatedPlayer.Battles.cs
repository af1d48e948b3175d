using System.Reflection;
using Client;
using Core;
using Data;
using Engine;
using Xunit;

namespace Tests;

// Battles in all modes, and the mini-games.
internal sealed partial class SimulatedPlayer
{
    /// <summary>Minutes between two battles, and for a battle that is swept.</summary>
    private const float BreakTime = 0.5f, SweepTime = 0.2f;

    /// <summary>Seconds after which he gives up a battle that nobody wins.</summary>
    private const float MaxBattleTime = 1300;

    /// <summary>Energy that a battle of the map costs, and number of reports that he keeps of each victory.</summary>
    private const int EnergyPrice = 5, ReportsPerVictory = 8;

    /// <summary>Days until he tries a lost stage again, and how many times stronger he must be to try it sooner.</summary>
    private const float RetryDays = 1.5f, RetryPower = 1.1f;

    /// <summary>Reports of the mini-games with the average result of a player who knows them.</summary>
    private static readonly Dictionary<int, Func<int, RequestMessage>> MiniGameReports = new()
    {
        [StageIds.Runner] = stage => new FinishValentinesDayLevelRequest(stage, 300, Protocol.ClientStamp),
        [StageIds.BlossomBounce] = stage => new FinishSpringDayLevelRequest(stage, 300, Protocol.ClientStamp),
        [StageIds.CakeTower] = stage => new FinishAnniversaryLevelRequest(stage, 100, 0, Protocol.ClientStamp),
        [StageIds.BladeToss] = stage => new FinishAnniversaryLevelRequest(stage, 0, 45, Protocol.ClientStamp),
        [StageIds.FireworkLines] = stage => new FinishNewYearLevelRequest(stage, 500, Protocol.ClientStamp),
    };

    private readonly Dictionary<int, (RequestMessage[] Reports, float Minutes, int Power)> wonStages = [];
    private readonly Dictionary<int, (int Power, DateTime Time)> lostStages = [];
    private readonly HashSet<BattleMode> played = [];
    private int fights, losses;
    private bool isBeaten;

    private static bool IsWon(int stage) => ServerPlayer.PveRecords.Stages.ContainsKey(stage);

    /// <summary>
    /// Plays the next stage of a map, unless he has lost it lately and is hardly stronger since. Of two maps he takes the stage that he has not lost, or lost
    /// longest ago. After one defeat he tries no further stage until his next visit.
    /// </summary>
    private bool TakeNextStage()
    {
        if (isBeaten) return false;
        if (habits.IsKeen && ServerPlayer.UserAttributes is { Energy: < EnergyPrice, Gem: > 300 }) Do(new BuyItemRequest(ShopIds.EnergyForGems, ShopRules.InMoney, 1));
        if (ServerPlayer.UserAttributes.Energy < EnergyPrice) return false;
        var next = LevelStageConfigTable.Instance.GetAll().Where(stage =>
            stage.ChapterId > 0 && !IsWon(stage.Id) && (stage.PreStageId == 0 || IsWon(stage.PreStageId))
            && (!StageIds.IsIn(stage.Id, StageIds.OfDifficultMap) || FeatureUnlock.IsOpen(FeatureIds.DifficultMap, ServerPlayer))
            && (IsWorthATry(stage.Id) || time.Now > lostStages[stage.Id].Time.AddDays(RetryDays))).MinBy(stage => lostStages.GetValueOrDefault(stage.Id).Time);
        if (next is null) return false;
        Fight(next.Id, () =>
        {
            if (StageIds.IsIn(next.Id, StageIds.OfMap)) Window<StageWnd>.OpenAsync();
            else Window<StageDifficultyWnd>.OpenAsync();
            Click("ButtonBattle");
            Click("ButtonChallenge");
        });
        isBeaten = !IsWon(next.Id);
        return true;
    }

    private bool IsWorthATry(int stage) => HeroPower.Of(ServerPlayer) > RetryPower * lostStages.GetValueOrDefault(stage).Power;

    /// <summary>Repeats the best stage that he wins for sure. If he has the stones for another star, he takes one that drops fragments of his hero.</summary>
    private bool Farm()
    {
        var safe = wonStages.Keys.Where(IsMap).OrderDescending().ToArray();
        if (ServerPlayer.UserAttributes.Energy < EnergyPrice || safe.Length == 0) return false;
        var power = HeroPower.Of(ServerPlayer);
        var best = safe.FirstOrDefault(id => wonStages[id].Power * 1.05f < power, safe[^1]);
        if (RefineAttribConfigTable.Instance.Get(Hero.ConfigId, Hero.EquipExt.Star)?.UpgradeCost is [var fragments, var stones]
            && Bag.GetItemCount(stones.SubType) >= stones.Number)
            best = safe.FirstOrDefault(id => wonStages[id].Power < power && CanDrop(id, fragments.SubType), best);
        Repeat(best, BattleMode.Map.SweepType);
        return true;
    }

    private static bool CanDrop(int stage, int item) => LevelStageConfigTable.Instance.Get(stage)!.WinDrops.Exists(drop =>
        RandomDropGroupConfigTable.Instance.GetFirst(drop)?.Candidates.Contains(item) == true);

    /// <summary>Plays the other modes: each new one once if onlyNew, else gold first and then the others in an order that changes every day.</summary>
    private void PlayModes(bool onlyNew)
    {
        var today = time.Now.DayOfYear;
        var doors = ModeDoor.All.Where(door => door.RefusalFor(ServerPlayer) == "").Index()
            .OrderBy(door => door.Item == ModeDoor.Gold ? -1 : (door.Index + today) % ModeDoor.All.Length).Select(door => door.Item);
        foreach (var door in doors.ToArray())
        {
            if (onlyNew && door.Mode is { } mode && played.Contains(mode)) continue;
            while (minutesLeft > 0 && NextOf(door.Mode) is > 0 and var stage && Play(door, stage) && !onlyNew) Grow();
        }
        if (!onlyNew) PlayEvents();
    }

    private bool Play(ModeDoor door, int stage)
    {
        MarkAsPlayed(door.Mode!);
        // When he is half as strong again as at his last victory, its report is out of date, so he fights anew.
        if (!wonStages.TryGetValue(stage, out var before) || before.Power * 1.5f < HeroPower.Of(ServerPlayer))
            Fight(stage, () => EnterFrom(door.Window, () => NamedWindow.Open(door.Window), "ButtonChallenge", stage));
        else if ((habits.HasCard && door.Mode!.SweepType > 0) || Do(PriceOf(door.Mode!))) Repeat(stage, door.Mode!.SweepType);
        else return false;
        return true;
    }

    /// <summary>Returns the stage that he plays next in a mode, or 0 for none.</summary>
    private int NextOf(BattleMode? mode)
    {
        if (mode == BattleMode.Tower) return TowerRules.NextFloor(Account.Tower) is { } floor && IsWorthATry(floor.Id) ? floor.Id : 0;
        if (mode == BattleMode.Arena) return Account.Arena.ChallengesLeft > 0 && IsWorthATry(StageIds.PeakArena) ? StageIds.PeakArena : 0;
        if (mode is null || mode.AttemptActivity == ActivityType.None || Account[mode.AttemptActivity].Value < 1) return 0;
        return LevelStageConfigTable.Instance.GetAll().Last(stage => StageIds.IsIn(stage.Id, mode.Stages) && stage.RequiredPower < HeroPower.Of(ServerPlayer)).Id;
    }

    private void MarkAsPlayed(BattleMode mode)
    {
        if (played.Add(mode)) milestones.Add($"mode {mode.Stages.First}");
    }

    private static RequestMessage PriceOf(BattleMode mode) => mode == BattleMode.Arena
        ? new IntoTeamPeakArenaLevelRequest(StageIds.PeakArena, Account.Arena.HeroIds)
        : new RewardActivityRequest(mode.AttemptActivity, 1, []);

    private void EnterFrom(string window, Action open, string button, int stage = 0)
    {
        open();
        RunUntil(() => NamedWindow.IsOpen(window), window);
        Run(0.5f);
        if (Visible<UIGoldModeItem>().FirstOrDefault(row => row.StageIdent == stage) is { } row) Press(row.ButtonChallenge);
        else Click(button);
    }

    private void PlayEvents()
    {
        foreach (var game in EventGame.All.Where(game => game.Event.IsOpen && minutesLeft > 0))
        {
            if (BattleMode.Of(game.Stage) is { } mode) MarkAsPlayed(mode);
            if (wonStages.TryGetValue(game.Stage, out var first))
            {
                if (MiniGameReports.TryGetValue(game.Stage, out var report))
                    wonStages[game.Stage] = first with { Reports = [.. Enumerable.Repeat(report(game.Stage), ReportsPerVictory)] };
                Repeat(game.Stage, 0);
            }
            else Fight(game.Stage, () => EnterFrom(game.Page.WindowOf(game.Event), game.Open, "ButtonStart"));
            if (!game.IsBattle) TakeGifts(game);
        }
    }

    /// <summary>Collects the rewards that the page of a mini-game has for its points.</summary>
    private void TakeGifts(EventGame game)
    {
        PlayerManager.Instance.SetPlayerData(SerializeHelper.DeepCopy(ServerPlayer));
        var before = ResourceLedger.Count(ServerPlayer);
        var page = game.Page.WindowOf(game.Event);
        for (var isOver = false; !isOver; CloseDialogs())
        {
            game.Open();
            RunUntil(() => NamedWindow.IsOpen(page), page);
            Run(0.5f);
            isOver = !game.HasGift;
            if (isOver) continue;
            Click("ButtonReward");
            Run(0.5f);
            gifts++;
        }
        Ledger.Record(before, ResourceLedger.Count(ServerPlayer), "mini-games");
        AssertAgreement();
    }

    /// <summary>
    /// Plays a battle in the running game, from the window that starts it until he is back in the hub. The hero is steered like a beginner's.
    /// </summary>
    private void Fight(int stage, Action enter)
    {
        // The client does not yet know what the server has given him since the last battle.
        PlayerManager.Instance.SetPlayerData(SerializeHelper.DeepCopy(ServerPlayer));
        var before = ResourceLedger.Count(ServerPlayer);
        var power = HeroPower.Of(ServerPlayer);
        CloseDialogs();
        enter();
        RunUntil(() => GameLevel.Instance is { State: ELevelState.Gameing }, $"stage {stage}");
        BattleUI.ChooseCards = null;
        BattleUI.ShowNewCards = null;
        var player = new Beginner();
        var seconds = 0f;
        for (; Result is null; seconds += BattleFixture.Step)
        {
            Host.Step(BattleFixture.Step);
            if (GameLevel.Instance is MiniGameLevel) ClumsyPlayer.Play(this);
            else player.Play(seconds);
            if (Window<ReviveOfferWnd>.Instance is { } offer && !AdManager.Instance.IsRewardPending) Click(AnswerTo(offer, stage));
            if (seconds < MaxBattleTime || LocalPlayerManager.Instance.LocalPlayer is not { IsDead: false } hero) continue;
            // A battle without an end: he gives up, and the day's report mentions it.
            milestones.Add($"no end of {stage}");
            CombatRules.KillUnit(hero.ServerIdent);
        }
        var reports = ReadResult();
        var isWon = reports[0].GetType().GetProperty(nameof(FinishPveLevelRequest.IsWin))?.GetValue(reports[0]) is not false;
        if (isWon)
        {
            wonStages[stage] = (reports, seconds / 60, power);
            milestones.Add($"stage {stage}");
        }
        else
        {
            losses++;
            lostStages[stage] = (power, time.Now);
        }
        Ledger.Record(before, ResourceLedger.Count(ServerPlayer), "battles");
        SpendTime(seconds / 60);
    }

    /// <summary>Revives his hero with a phoenix feather. Without one he watches a video, but only on a stage that he has lost before.</summary>
    private string AnswerTo(ReviveOfferWnd offer, int stage) =>
        offer.ButtonItem.Object.Active && Bag.GetItemCount(ItemIds.PhoenixFeather) > LevelContext.ItemReviveCount ? "ButtonItem"
        : lostStages.ContainsKey(stage) ? "ButtonAd" : "ButtonCancle";

    private static BattleResultWnd? Result => WindowManager.OpenWindows.OfType<BattleResultWnd>().FirstOrDefault();

    /// <summary>Returns several reports of this victory, each with other drops. They are sent when he repeats the battle.</summary>
    private RequestMessage[] ReadResult()
    {
        RunUntil(() =>
        {
            Window<LevelUpWnd>.Close();
            return Window<ErrorWnd>.Exist || Result!.Buttons.Object.Active;
        }, "the result", 60);
        Assert.Equal("", Window<ErrorWnd>.Instance?.TextContent.Text ?? "");
        LevelContext.ItemReviveCount = 0;
        var make = typeof(BattleResultWnd).GetMethod("MakeReport", BindingFlags.NonPublic | BindingFlags.Instance)!;
        RequestMessage[] reports = [.. Enumerable.Range(0, ReportsPerVictory).Select(_ => (RequestMessage)make.Invoke(Result, null)!)];
        LoadingHelper.LoadLevel(ELevelID.MAIN);
        RunUntil(() => IsHome, "the hub", 40);
        Run(0.5f);
        AssertAgreement();
        return reports;
    }

    /// <summary>Repeats a victory without fighting: by a sweep if he has the card, else by sending one of its reports again.</summary>
    private void Repeat(int stage, int sweep)
    {
        if (habits.HasCard && sweep > 0 && Do(new SweepRequest(stage, sweep)))
        {
            SpendTime(SweepTime - BreakTime);
            return;
        }
        Reconnect();
        Do(wonStages[stage].Reports[RandomUtil.Range(0, ReportsPerVictory)]);
        SpendTime(wonStages[stage].Minutes);
    }

    /// <summary>Drops the connection, because the server accepts only one battle report on each.</summary>
    private void Reconnect()
    {
        BattleRun.Net.Drop();
        Run(0.1f);
    }

    private void SpendTime(float minutes)
    {
        fights++;
        minutesLeft -= minutes + BreakTime;
        time.Now = time.Now.AddMinutes(minutes + BreakTime);
    }

    /// <summary>Closes the windows that the hub has opened by itself.</summary>
    private void CloseDialogs()
    {
        while (Visible<UIButton>().LastOrDefault(button => button.Object.Name == "ButtonClose") is { } close)
        {
            Press(close);
            Run(0.3f);
        }
    }
}
