using static Client.EventPage;
using static Data.GameEvents;
using static Data.RankType;

namespace Client;

/// <summary>A battle or a mini-game that belongs to an event.</summary>
/// <param name="Event">The event.</param>
/// <param name="Page">Page of the event from which the game is started.</param>
/// <param name="Stage">Number of the game's stage.</param>
/// <param name="ReadResult">Returns the best or the total result of the player so far: a language key, and the number for it.</param>
public sealed record EventGame(GameEvent Event, EventPage Page, int Stage, Func<EventActivityData, (string Text, long Value)> ReadResult)
{
    public static readonly EventGame
        Bounty = new(Christmas, EventPage.Bounty, StageIds.Bounty, record => ("event.points", record.TotalScore)) { Ranking = ChristmasTotalFraction },
        CrystalRush = new(Christmas, Crystals, StageIds.CrystalRush, ReadEndless) { Ranking = ChristmasKillerCount },
        BossRush = new(Halloween, Bosses, StageIds.BossRush, ReadDamage) { Ranking = HalloweenTotalDamage },
        Haunted = new(Halloween, Endless, StageIds.HauntedEndless, ReadEndless) { Ranking = HalloweenKillerCount },
        SoloBoss = new(SpringFestival, EventPage.SoloBoss, StageIds.SoloBoss, ReadDamage) { Ranking = SpringFestivalTotalDamage },
        Guard = new(SummerJubilee, Challenge, StageIds.Guard, record => ("event.waves", record.EndlessWave)) { Ranking = SummerJubileeStageLayer },
        CakeTower = MiniGame(Anniversary, CakeGame, StageIds.CakeTower) with { Ranking = AnniversaryBestFraction, HostHero = HeroIds.Basil },
        BladeToss = MiniGame(Anniversary, BladeGame, StageIds.BladeToss) with { Ranking = AnniversaryBestDamage, HostHero = HeroIds.Basil },
        Runner = MiniGame(ValentinesDay, LoveGame, StageIds.Runner) with { HostHero = HeroIds.Cinder },
        BlossomBounce = MiniGame(SpringDay, Game, StageIds.BlossomBounce),
        FireworkLines = MiniGame(NewYear, Game, StageIds.FireworkLines);

    public static readonly EventGame[] All =
        [Bounty, CrystalRush, BossRush, Haunted, SoloBoss, Guard, CakeTower, BladeToss, Runner, BlossomBounce, FireworkLines];

    public RankType? Ranking { get; private init; }

    /// <summary>The hero who is shown on the game's page; 0 for the player's own.</summary>
    public int HostHero { get; private init; }

    /// <summary>The player's record in the event.</summary>
    public EventActivityData Record => ActivityDataManager.Instance.RecordOf(Event)!;

    /// <summary>The player's best score in a mini-game.</summary>
    public int BestScore => EventRules.GetBestScore(Record, Stage);

    /// <summary>Group of the event's tasks that belong to this game.</summary>
    public int Part => Event.PartOf(Stage);

    public bool IsBattle => BattleMode.Of(Stage) is not null;

    public static EventGame? Of(int stage) => Array.Find(All, game => game.Stage == stage);

    private IEnumerable<EventTaskConfig> Tasks => Event.TasksOf(Part);

    public bool HasGift => Tasks.Any(row => EventRules.CheckClaim(Event, Record, EventClaim.Task, row.Id) == Refusal.None);

    /// <summary>The first task whose reward the player has not claimed, or else the last one.</summary>
    public EventTaskConfig? NextTask => Tasks.FirstOrDefault(row => !IsReceived(row)) ?? Tasks.LastOrDefault();

    /// <summary>Opens the event's entrance, and from there the page of the game.</summary>
    public void Open() => NamedWindow.Open(Event.Window, window => ((EventBaseWnd)window).Enter(Page));

    /// <summary>
    /// Returns to the town after a battle, and opens the page of the game there. If the event has ended meanwhile, this is the last chance to claim what the
    /// battle has earned.
    /// </summary>
    public void ComeBack() => MenuWnd.Enter(MenuWnd.Town, Open);

    private static EventGame MiniGame(GameEvent gameEvent, EventPage page, int stage) =>
        new(gameEvent, page, stage, record => ("event.best", EventRules.GetBestScore(record, stage)));

    private bool IsReceived(EventTaskConfig row) => Record.Tasks.Exists(task => task.Id == row.Id && task.State == AchievementState.Received);

    private static (string Text, long Value) ReadEndless(EventActivityData record) => ("event.best", record.EndlessBest);

    private static (string Text, long Value) ReadDamage(EventActivityData record) => ("event.damage", record.TotalDamage);
}
