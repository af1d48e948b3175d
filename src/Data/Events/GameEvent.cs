namespace Data;

/// <summary>An event of the year. Signing in, tasks, draws and their chests work alike in all of them; what an event has not is empty.</summary>
public sealed class GameEvent
{
    public required ActivityType Id { get; init; }

    /// <summary>In addresses of pictures and texts, and for those who open it out of its time.</summary>
    public required string Name { get; init; }

    /// <summary>Colours its windows.</summary>
    public required string Tone { get; init; }

    /// <summary>Its sign, with a tone of its own.</summary>
    public required string Symbol { get; init; }

    /// <summary>Days of a year that belong to it: it is open in their weeks.</summary>
    public required Func<int, DateTime[]> Days { get; init; }

    /// <summary>What its games give, and its shop takes.</summary>
    public required int Token { get; init; }

    public required int ShopType { get; init; }

    /// <summary>The stages of its battles and small games, in the order of the parts that its tasks have.</summary>
    public int[] Games { get; init; } = [];

    /// <summary>Its offers for money: a featured pack, gift packs and, from the ninth on, outfits.</summary>
    public int FirstOffer => 1000 + 10 * (int)Id;

    /// <summary>The featured one first.</summary>
    public IEnumerable<RechargeConfig> Packs => OffersFrom(0, 4);

    public IEnumerable<RechargeConfig> Outfits => OffersFrom(8, 2);

    /// <summary>None for an event that is only a list of days: it lies with the daily offers.</summary>
    public Func<EventRecords, EventActivityData>? RecordOf { get; init; }

    /// <summary>Puts another record in the place of the last one.</summary>
    public Action<EventRecords, EventActivityData> Store { get; init; } = (_, _) => { };

    /// <summary>Tells the player's record.</summary>
    public EOpCode DataCode { get; init; }

    public Dictionary<EventClaim, EOpCode> Claims { get; init; } = [];

    public EOpCode DrawCode { get; init; }

    public Func<IReadOnlyList<SignConfig>> Signs { get; init; } = () => [];

    public Func<IReadOnlyList<SignConfig>> SignChests { get; init; } = () => [];

    public Func<IReadOnlyList<EventTaskConfig>> Tasks { get; init; } = () => [];

    /// <summary>What a task counts.</summary>
    public Func<EventRecords, EventTaskConfig, long> ProgressOf { get; init; } = (_, _) => 0;

    public Func<IReadOnlyList<PrizeConfig>> Prizes { get; init; } = () => [];

    public Func<IReadOnlyList<DrawChestConfig>> DrawChests { get; init; } = () => [];

    /// <summary>Draws one prize for each reel, whatever their number, instead of one for each draw.</summary>
    public bool HasReels { get; init; }

    public Func<GoodsEntry?> DrawCost { get; init; } = () => GameConstants.LuckySpinCost;

    public RankingRule[] Rankings { get; init; } = [];

    /// <summary>What the player gets every day, besides the next day of signing in.</summary>
    public Action<EventRecords> StartDay { get; init; } = _ => { };

    /// <summary>A language key.</summary>
    public string Title => $"event.{Name}";

    /// <summary>What its figures say.</summary>
    public string Words => $"{Title}.words";

    /// <summary>The title, short enough for the hub's door.</summary>
    public string ShortTitle => $"act.{(int)Id}";

    public string Picture => $"bg/event/{Name}";

    /// <summary>Where the hub's door leads.</summary>
    public string Window => $"{Id}Wnd";

    /// <summary>The window behind the figures on its pages.</summary>
    public string Backdrop => $"{Id}BackgroundWnd";

    /// <summary>With its present or next week.</summary>
    public ActivityConfig? Row => ActivityConfigTable.Instance.Get((int)Id);

    public bool IsOpen => Row?.IsOpenAt(TimeHelper.ServerDateTime) == true;

    /// <summary>The tasks of one of its parts. An event with one part has all tasks there.</summary>
    public IEnumerable<EventTaskConfig> TasksOf(int part) => Tasks().Where(row => row.Group == 0 || row.Group == part);

    /// <summary>The part whose tasks count what is done there.</summary>
    public int PartOf(int stage) => Array.IndexOf(Games, stage) + 1;

    private IEnumerable<RechargeConfig> OffersFrom(int first, int count) =>
        Enumerable.Range(FirstOffer + first, count).Select(id => RechargeConfigTable.Instance.Get(id)).OfType<RechargeConfig>();
}
