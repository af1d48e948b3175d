namespace Client;

/// <summary>A page of an event, which is opened with a button or tab of the event's entrance.</summary>
/// <param name="Name">Middle part of the name of its window, between the event's name and "Wnd".</param>
/// <param name="Caption">Language key of its title.</param>
/// <param name="Symbol">Symbol on its button.</param>
/// <param name="HasBadge">Whether there is something to do or to claim on the page.</param>
public sealed record EventPage(string Name, string Caption, string Symbol, Func<GameEvent, EventActivityData, bool> HasBadge)
{
    /// <summary>Parts of an event to which tasks belong, see <see cref="GameEvent.PartOf"/>. In events with one game, tasks need no part.</summary>
    private const int FirstGame = 1, SecondGame = 2;

    public static readonly EventPage
        Sign = new("Sign", "event.page.sign", "calendar:red", (gameEvent, record) =>
            EventRules.CanClaimAny(gameEvent, record, EventClaim.Sign) || EventRules.CanClaimAny(gameEvent, record, EventClaim.SignChest)),
        Challenge = new("Challenge", "event.page.challenge", "crossed-swords:gold", (gameEvent, record) => HasTask(gameEvent, record, SecondGame)),
        Bounty = Challenge with { Caption = "stage.bounty", Symbol = "wanted-reward:gold" },
        Bosses = Challenge with { Caption = "stage.bosses", Symbol = "daemon-skull:red" },
        // A dragon, though its text key speaks of a lion.
        SoloBoss = Challenge with
        {
            Caption = "stage.lion",
            Symbol = "spiked-dragon-head:gold",
            HasBadge = (gameEvent, record) => record is SpringFestivalActivityData { ChallengeTimesLeft: > 0 } || HasTask(gameEvent, record, FirstGame),
        },
        Endless = new("Endless", "stage.haunted", "spectre:snow", (gameEvent, record) => HasTask(gameEvent, record, FirstGame)) { Backdrop = "endless" },
        Crystals = Endless with { Caption = "stage.crystals", Symbol = "crystal-growth:ice" },
        Draw = new("LuckySpin", "event.page.draw", "perspective-dice-six-faces-random:divine", (gameEvent, record) =>
            record.AdDrawsLeft > 0 || EventRules.CanClaimAny(gameEvent, record, EventClaim.DrawChest)),
        Cards = Draw with { Caption = "event.page.cards", Symbol = "card-random:red", HasBadge = (_, record) => CanFlip(record) },
        Skin = new("Skin", "event.page.skin", "clothes:blue", (_, _) => false) { Backdrop = "skin" },
        Vote = new("Vote", "event.page.vote", "love-letter:divine", (_, record) => record is ValentinesDayActivityData { VotesLeft: > 0 }),
        Game = new("MiniGame", "event.page.game", "joystick:green", (gameEvent, record) => HasTask(gameEvent, record, FirstGame)),
        LoveGame = Game with { Caption = $"stage.{StageIds.Runner}" },
        CakeGame = new("MiniGameStackTumble", "event.page.cake", "cake-slice:divine", (gameEvent, record) => HasTask(gameEvent, record, FirstGame)),
        BladeGame = new("MiniGameBladeToss", "event.page.blades", "thrown-daggers:steel", (gameEvent, record) => HasTask(gameEvent, record, SecondGame)),
        Shop = new("Shop", "menu.shop", "shopping-bag:green", (_, _) => false),

        // Also sells packs, for which it gets a red badge once a day.
        PackShop = Shop with { HasBadge = (gameEvent, _) => PromptFlags.IsShopNewToday(gameEvent) },

        // Also gives rebates to players who buy.
        RebateShop = Shop with { HasBadge = (gameEvent, record) => HasTask(gameEvent, record, ValentinesDayShopWnd.RebatePart) };

    /// <summary>Name of the page's background among the pictures of the event.</summary>
    private string Backdrop { get; init; } = "stage";

    /// <summary>Address of the picture behind the figure.</summary>
    public string BackdropOf(GameEvent gameEvent) => $"{gameEvent.Picture}/{Backdrop}";

    /// <summary>Name of the page's window class. It stands in the file of the event or, if it has a layout of its own, in a file beside that.</summary>
    public string WindowOf(GameEvent gameEvent) => $"{gameEvent.Id}{Name}Wnd";

    /// <summary>Whether the page gets a red badge. For an event without a record this is one of the flags of the player's account.</summary>
    public bool HasBadgeIn(GameEvent gameEvent) => ActivityDataManager.Instance.RecordOf(gameEvent) is { } record
        ? HasBadge(gameEvent, record)
        : this == Sign && RedPointManager.Instance.Flags.FestivalEventNotify;

    /// <summary>Whether a task of this part of the event is done and not claimed yet.</summary>
    /// <param name="gameEvent">The event.</param>
    /// <param name="record">The player's record in the event.</param>
    /// <param name="part">Number of the part, see <see cref="GameEvent.PartOf"/>.</param>
    private static bool HasTask(GameEvent gameEvent, EventActivityData record, int part) =>
        gameEvent.TasksOf(part).Any(row => EventRules.CheckClaim(gameEvent, record, EventClaim.Task, row.Id) == Refusal.None);

    /// <summary>Whether the player can pay for the next card. The table has a price for each number of cards that are open already.</summary>
    private static bool CanFlip(EventActivityData record) => record is SpringFestivalActivityData { FlippedCards: var flipped }
        && SpringFestivalLuckySpinConfigTable.Instance.Get(flipped.Count) is { Cost: { } cost }
        && ResourceRules.CheckAfford(PlayerManager.Instance.PlayerData, [cost]) == Refusal.None;
}
