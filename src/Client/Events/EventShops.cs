namespace Client;

// Each event has a shop of its own, by which its hub opens it.

public sealed class ChristmasShopWnd() : EventPackShopWnd(GameEvents.Christmas);

public sealed class HalloweenShopWnd() : EventPackShopWnd(GameEvents.Halloween);

public sealed class SpringFestivalShopWnd() : EventPackShopWnd(GameEvents.SpringFestival);

public sealed class SummerJubileeShopWnd() : EventPackShopWnd(GameEvents.SummerJubilee);

public sealed class AnniversaryShopWnd() : EventPackShopWnd(GameEvents.Anniversary);

public sealed class NewYearShopWnd() : EventShopWnd(GameEvents.NewYear);

public sealed class SpringDayShopWnd() : EventShopWnd(GameEvents.SpringDay);

public sealed class MoonFestivalShopWnd() : EventShopWnd(GameEvents.MoonFestival);
