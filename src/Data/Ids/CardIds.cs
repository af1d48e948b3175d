namespace Data;

/// <summary>Battle cards. The buff of a card has the same id.</summary>
public static class CardIds
{
    public const int CausticSmoke = 4022, WarmHands = 4023, Heat = 4070, Sparks = 6100, PowderKeg = 6110, FallingEmber = 6120;
    public const int Brittle = 4001, ColdBones = 4014, GiantHunter = 5000, ColdShoulder = 6200, FrozenSteps = 6210, CoatOfIce = 6220;
    public const int KeenEye = 4170, QuickWit = 4172, Thunderstroke = 7130, SkyCall = 6300, SteadyCurrent = 6310, FreshBattery = 6320;
    public const int Venom = 4074, SaltInTheWound = 4141, FirstBite = 5100, StickyFingers = 6400, BitterTaste = 6410, LastLaugh = 6420;
    public const int Tailwind = 2260, SavedByTheWind = 7140, LightFeet = 6500, NeverStill = 6510, SmallFriend = 6520, SecondWind = 6530;

    /// <summary>Cards that skills, stars and talents give.</summary>
    public const int StrongerShots = 6600, StrongerSkills = 6610, SharperEdge = 6620, CardChests = 6630, MoreHealth = 6640, FinishingBlows = 6650;

    public const int IdleStrength = 6660;

    /// <summary>Offered when there are not enough other cards to choose from.</summary>
    public const int Breather = 1330;
}
