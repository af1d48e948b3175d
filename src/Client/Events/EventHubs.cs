/*
 * Lists the pages that each event offers, in the order in which its entrance receives them.
 * EventHubWnd shows them as buttons and EventTabsWnd is the base for the others.
 */
using static Client.EventPage;

namespace Client;

// Each event has an entrance of its own, by which the hub opens it.

public sealed class ChristmasWnd() : EventHubWnd(GameEvents.Christmas, Bounty, Crystals, Sign, Draw, PackShop, Skin);

public sealed class HalloweenWnd() : EventHubWnd(GameEvents.Halloween, Bosses, Endless, Sign, Draw, PackShop, Skin);

/// <summary>
/// Five pages are an odd number, so SoloBoss, being first, gets the button that fills a row. As
/// five exceeds MaxGates, the other four use the small buttons.
/// </summary>
public sealed class SpringFestivalWnd() : EventHubWnd(GameEvents.SpringFestival, SoloBoss, Sign, Cards, PackShop, Skin);

public sealed class AnniversaryWnd() : EventHubWnd(GameEvents.Anniversary, CakeGame, BladeGame, Draw, Shop);

public sealed class ValentinesDayWnd() : EventHubWnd(GameEvents.ValentinesDay, LoveGame, Vote, Draw, RebateShop);

public sealed class SummerJubileeWnd() : EventTabsWnd(GameEvents.SummerJubilee, first: 1, Sign, Challenge, Draw, PackShop);

public sealed class NewYearWnd() : EventTabsWnd(GameEvents.NewYear, first: 0, Game, Shop, Sign);

public sealed class SpringDayWnd() : EventTabsWnd(GameEvents.SpringDay, first: 0, Game, Shop, Sign);

public sealed class MoonFestivalWnd() : EventTabsWnd(GameEvents.MoonFestival, first: 0, Shop, Sign);
