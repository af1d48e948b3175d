namespace Data;

/// <summary>An event of the year. Signing in, tasks, draws and their chests work alike in all events; what an event does not have is empty.</summary>
public sealed class GameEvent
{
    public required ActivityType Id { get; init; }

    /// <summary>Used in the addresses of its pictures and the keys of its texts, and to open it out of season: see <see cref="Opened"/>.</summary>
    public required string Name { get; init; }

    /// <summary>The colour tone of its windows.</summary>
    public required string Tone { get; init; }

    /// <summary>Its icon and the colour tone of the icon, as "icon:tone".</summary>
    public required string Symbol { get; init; }

    /// <summary>Returns the days of a year that belong to it. It is open in the weeks of these days.</summary>
    public required Func<int, DateTime[]> Days { get; init; }

    /// <summary>The item that its games give and that its shop takes as money.</summary>
    public required int Token { get; init; }

    /// <summary>Number of the shop's section with its goods; 0 for none. No other event and none of the <see cref="ShopTypes"/> may have it.</summary>
    public required int ShopType { get; init; }

    /// <summary>The stages of its battles and mini-games. Their order gives the numbers of the parts to which tasks belong.</summary>
    public int[] Games { get; init; } = [];

    /// <summary>Number of packs that the event can sell: a featured pack and the gift packs.</summary>
    public const int PackCount = 4;

    /// <summary>Id of its featured pack, which is its first offer for money. The ids of the gift packs follow.</summary>
    public int FirstOffer => 1000 + 10 * (int)Id;

    /// <summary>Id of the first outfit that it sells. The id of the second one follows.</summary>
    public int FirstOutfitOffer => FirstOffer + 8;

    /// <summary>The featured pack first, then the gift packs.</summary>
    public IEnumerable<RechargeConfig> Packs => OffersFrom(FirstOffer, PackCount);

    public IEnumerable<RechargeConfig> Outfits => OffersFrom(FirstOutfitOffer, count: 2);

    /// <summary>Returns the player's record of the event. Null for an event that has only sign-in gifts: its state is kept with the daily offers.</summary>
    public Func<EventRecords, EventActivityData>? RecordOf { get; init; }

    /// <summary>The request for the player's record.</summary>
    public EOpCode DataCode { get; init; }

    public Dictionary<EventClaim, EOpCode> Claims { get; init; } = [];

    public EOpCode DrawCode { get; init; }

    public Func<IReadOnlyList<SignConfig>> Signs { get; init; } = () => [];

    public Func<IReadOnlyList<SignConfig>> SignChests { get; init; } = () => [];

    public Func<IReadOnlyList<EventTaskConfig>> Tasks { get; init; } = () => [];

    /// <summary>Returns how far the player has come with a task. In an event with two parts, the task's group says which of them counts.</summary>
    public Func<EventRecords, EventTaskConfig, long> ProgressOf { get; init; } = (_, _) => 0;

    public Func<IReadOnlyList<PrizeConfig>> Prizes { get; init; } = () => [];

    public Func<IReadOnlyList<DrawChestConfig>> DrawChests { get; init; } = () => [];

    /// <summary>Whether the draw turns reels. It then gives the prize of each reel, multiplied by the number of draws that were paid together.</summary>
    public bool HasReels { get; init; }

    public Func<GoodsEntry?> DrawCost { get; init; } = () => GameConstants.LuckySpinCost;

    public RankingRule[] Rankings { get; init; } = [];

    /// <summary>Sets what the player gets anew every day, besides the next day of signing in.</summary>
    public Action<EventRecords> StartDay { get; init; } = _ => { };

    /// <summary>Text key of its name.</summary>
    public string Title => $"event.{Name}";

    /// <summary>Text key of the sentence below its name.</summary>
    public string Subtitle => $"{Title}.words";

    /// <summary>Text key of a name that is short enough for the button in the hub.</summary>
    public string ShortTitle => $"act.{(int)Id}";

    public string Picture => $"bg/event/{Name}";

    /// <summary>Name of the window that the button in the hub opens.</summary>
    public string Window => $"{Id}Wnd";

    /// <summary>Name of the window behind the figures on its pages.</summary>
    public string Backdrop => $"{Id}BackgroundWnd";

    /// <summary>Its row in the table, with its current or next week.</summary>
    public ActivityConfig? Row => ActivityConfigTable.Instance.Get((int)Id);

    public bool IsOpen => Row?.IsOpenAt(TimeHelper.ServerDateTime) == true;

    /// <summary>The tasks of one of its parts. A task without a part belongs to all of them.</summary>
    public IEnumerable<EventTaskConfig> TasksOf(int part) => Tasks().Where(row => row.Group == 0 || row.Group == part);

    /// <summary>The part whose tasks count what is done in a stage, from 1.</summary>
    public int PartOf(int stage) => Array.IndexOf(Games, stage) + 1;

    private static IEnumerable<RechargeConfig> OffersFrom(int first, int count) =>
        Enumerable.Range(first, count).Select(id => RechargeConfigTable.Instance.Get(id)).OfType<RechargeConfig>();
}
