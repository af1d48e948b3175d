namespace Data;

/// <summary>Buffs that the code refers to. 1 to 5 belong to the elements. For the buffs of cards see <see cref="CardIds"/>.</summary>
public static class BuffIds
{
    public const int Slow = 10, Burning = 11, Poisoned = 12, Blind = 13, Weak = 14, Steady = 15, Invulnerable = 16, Dizzy = 17, Frozen = 18;
    public const int Shield = 20, ElementShield = 21, Healing = 22, Swift = 23, Strong = 24, Lightning = 25, SwitchSooner = 26, DashSooner = 27;
    public const int FinishingBlow = 28, CardChest = 29, Attraction = 30, Healthy = 37, ThinShield = 38;
    public const int Fog = 80, Snow = 90, Bomb = 100, Magnet = 130, HealingHeart = 150, FlaskOfFury = 160;

    /// <summary>Hits a unit with the damage of the unit that gives it the buff. The five buffs after it do the same with the damage of each element.</summary>
    public const int HitBack = 31;

    /// <summary>The second buff of the card <see cref="CardIds.SharperEdge"/>, for battles among heroes.</summary>
    public const int EdgeAmongHeroes = 39;

    /// <summary>Buffs that heroes or monsters have for a whole battle: from their stage, or as a condition of the tower.</summary>
    public const int Encouraged = 300, Sturdy = 301, Hasty = 302, QuickHands = 303, SharpEyes = 304, Angry = 305, ThickSkin = 306, LightShoes = 307;
    public const int Shielded = 308, Tough = 309, Giant = 310, Rusty = 311;

    public const int ReviveRing = 1008, BossStrength = 1011, Untouchable = 1016, Blizzard = 1019, ReviveSpeed = 1027, EventStrength = 9050;
}
