/*
 * Derives most cases from the table of events, so that a new event is tried without a new line
 * here. A case made by Case first fills the server's record, then opens the event's window at a
 * page and presses a button found by its name. Opened.Names is static state: the constructor sets
 * it before each test, and Dispose empties it.
 */
using Client;
using Data;
using Engine;
using Xunit;
using static Data.EOpCode;

namespace Tests;

/// <summary>Gifts and lucky draws of all events of the year, and the wheel of fortune.</summary>
public sealed class EventChangeTests : ChangeTests, IDisposable
{
    /// <summary>
    /// A code of 0 means that the event has no such request, and it is left out. For the data
    /// requests, opening the window is itself the press, so nothing is prepared. Case adds no
    /// variant, so two events that shared a code would get the same name, and NamesOf would throw.
    /// </summary>
    private static readonly ChangeCase[] Cases =
    [
        .. from gameEvent in GameEvents.All
           where gameEvent.DataCode != 0
           select new ChangeCase(gameEvent.DataCode, static _ => { }, _ => NamedWindow.Open(gameEvent.Window)),
        .. from gameEvent in GameEvents.All
           from claim in gameEvent.Claims
           let place = PlaceOf(gameEvent, claim.Key)
           select Case(claim.Value, gameEvent, place.Page, place.Button),
        .. from gameEvent in GameEvents.All
           where gameEvent.DrawCode != 0
           select Case(gameEvent.DrawCode, gameEvent, EventPage.Draw, "ButtonSpin"),
        Case(RequestRewardSpringFestivalLuckySpinCmd, GameEvents.SpringFestival, EventPage.Cards, "ButtonTurn"),
        Case(RequestRefreshSpringFestivalLuckySpinCmd, GameEvents.SpringFestival, EventPage.Cards, "ButtonRefresh"),
        Case(RequestExpressLoveCmd, GameEvents.ValentinesDay, EventPage.Vote, nameof(ValentinesDayVoteWnd.VoteItemHero)),
        new(RequestRewardActivityCmd, static _ => Window<LuckySpinWnd>.OpenAsync(), static game => game.Click("ButtonReward"), "wheel of fortune"),
    ];

    /// <summary>Opens all events, whatever day it is.</summary>
    public EventChangeTests() => Opened.Names = [.. GameEvents.All.Select(static gameEvent => gameEvent.Name)];

    /// <summary>
    /// Read before the constructor has run, so building the cases must not depend on Opened.Names;
    /// their actions run only later, in Check.
    /// </summary>
    public static TheoryData<string> Names => NamesOf(Cases);

    public void Dispose() => Opened.Names = [];

    [Theory]
    [MemberData(nameof(Names))]
    public void A_change_counts_once_and_is_shown(string change) => Check(Cases, change);

    /// <summary>
    /// An event with a claim for tasks needs an entry in EventGame.All, which gives the page;
    /// without it, building the cases fails. Claims other than signs and tasks are looked for on
    /// the draw page.
    /// </summary>
    private static (EventPage Page, string Button) PlaceOf(GameEvent gameEvent, EventClaim claim) => claim switch
    {
        EventClaim.Sign => (EventPage.Sign, nameof(EventSignWnd.SevenSignItems)),
        EventClaim.SignChest => (EventPage.Sign, nameof(EventSignWnd.UIDailyChestItem)),
        EventClaim.Task => (Array.Find(EventGame.All, game => game.Event == gameEvent)!.Page, "ButtonReward"),
        _ => (EventPage.Draw, "ButtonRewardChest"),
    };

    private static ChangeCase Case(EOpCode code, GameEvent gameEvent, EventPage page, string button) => new(code, game =>
    {
        // Comes before the window opens, so that it is built from the filled record.
        Reach(gameEvent);
        NamedWindow.Open(gameEvent.Window, window => ((EventBaseWnd)window).Enter(page));
    }, game => game.Press(WindowManager.FindWindow(page.WindowOf(gameEvent))!.Object.GetAll<UIElement>()
        .First(part => part.Object.Name == button && part.Object.ActiveInTree)));

    /// <summary>Lets the player reach all gifts of the event, and gives him the means to draw and to turn over cards.</summary>
    private static void Reach(GameEvent gameEvent)
    {
        GameRun.ChangeBoth(player =>
        {
            ResourceRules.AddItem(player, ItemIds.EventTicket, 2);
            ResourceRules.AddItem(player, gameEvent.Token, 100);
        });
        // Changed on the server's account alone, unlike the items above, which both sides get.
        var record = gameEvent.RecordOf!(GameRun.Account.Events);
        record.SignDay = gameEvent.Signs().Count;
        record.Tasks = [.. gameEvent.Tasks().Select(static row => new EventTaskData { Id = row.Id, State = AchievementState.Finished })];
        // Exactly enough draws for the first chest: if it asks for 10, the count is 10. Events
        // without chests get 0.
        record.DrawCount = gameEvent.DrawChests().FirstOrDefault()?.Draws ?? 0;
        // Cards can only be dealt anew when one of them, here the last one, lies face up.
        if (record is SpringFestivalActivityData cards) cards.FlippedCards[8] = new Reward((int)ERewardMainType.Money, (int)EMoneySubType.Gold, 1);
    }
}
