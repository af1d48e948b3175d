/*
 * Lists the cards and turns them into rows of the card table, one for each level. Buffs reads the
 * same list and makes a buff under the card's id for each value, so the number of values sets the
 * levels in both tables. AddTo writes the listed cards and then a filler card, both through Row,
 * which also has the text of each level made by the table book. TableChecks later compares the
 * rows with the buffs.
 */
using Data;
using static Data.CardIds;
using static Data.MagicConfig;

namespace Content;

/// <summary>The cards that players choose in battle, and those that skills, stars and talents add.</summary>
internal static class Cards
{
    /// <summary>A card has one value for each level, which its text shows and its rules use. It is in per cent, unless the text says otherwise.</summary>
    public sealed record Card(int Id, EElementType Element, int Kind, params int[] Values)
    {
        /// <summary>
        /// An empty list means that the card is not tied to certain heroes, as 0 in the next two
        /// properties means no stage and no element count. TableChecks wants at least ten offered
        /// cards without these three conditions.
        /// </summary>
        public List<int> HeroIds { get; init; } = [];
        public int UnlockStage { get; init; }
        public int RequiredElementCount { get; init; }
    }

    /// <summary>
    /// A card whose rules need no number still has the single value 0, because a card without
    /// values would get no row and no buff. Each further level of an offered card also raises the
    /// level that the buff of its element must reach, and Buffs makes those only up to level 20.
    /// </summary>
    public static readonly Card[] All =
    [
        new(CausticSmoke, EElementType.FIRE, Offered, 0),
        new(WarmHands, EElementType.FIRE, Offered, 0),
        new(Heat, EElementType.FIRE, Offered, 15, 25, 35),
        new(Sparks, EElementType.FIRE, Offered, 25, 45, 65),
        new(PowderKeg, EElementType.FIRE, Offered, 40, 70, 100) { HeroIds = [Data.HeroIds.Ember, Data.HeroIds.Volt] },
        new(FallingEmber, EElementType.FIRE, Offered, 100, 150, 200) { RequiredElementCount = 2 },

        new(Brittle, EElementType.ICE, Offered, 50, 100, 150),
        new(ColdBones, EElementType.ICE, Offered, 0),
        new(GiantHunter, EElementType.ICE, Offered, 20, 40, 60),
        new(ColdShoulder, EElementType.ICE, Offered, 30, 40, 50),
        new(FrozenSteps, EElementType.ICE, Offered, 50, 75, 100),
        new(CoatOfIce, EElementType.ICE, Offered, 0) { RequiredElementCount = 2 },

        new(KeenEye, EElementType.LIGHTNING, Offered, 15, 25, 35),
        new(QuickWit, EElementType.LIGHTNING, Offered, 15, 25, 35),
        new(Thunderstroke, EElementType.LIGHTNING, Offered, 8, 12, 16),
        new(SkyCall, EElementType.LIGHTNING, Offered, 40, 70, 100) { UnlockStage = StageIds.OnMap(1, 2) },
        new(SteadyCurrent, EElementType.LIGHTNING, Offered, 5, 4, 3) { RequiredElementCount = 2 },
        new(FreshBattery, EElementType.LIGHTNING, Offered, 0),

        new(Venom, EElementType.POISON, Offered, 15, 25, 35),
        new(SaltInTheWound, EElementType.POISON, Offered, 60, 100, 140),
        new(FirstBite, EElementType.POISON, Offered, 20, 40, 60),
        new(StickyFingers, EElementType.POISON, Offered, 25, 45, 70),
        new(BitterTaste, EElementType.POISON, Offered, 40, 70, 100),
        new(LastLaugh, EElementType.POISON, Offered, 0) { RequiredElementCount = 2 },

        new(Tailwind, EElementType.WIND, Offered, 0),
        new(SavedByTheWind, EElementType.WIND, Offered, 0),
        new(LightFeet, EElementType.WIND, Offered, 8, 12, 16),
        new(NeverStill, EElementType.WIND, Offered, 15) { UnlockStage = StageIds.OnMap(1, 3) },
        new(SmallFriend, EElementType.WIND, Offered, 0) { RequiredElementCount = 2 },
        new(SecondWind, EElementType.WIND, Offered, 50, 60, 70),

        new(StrongerShots, EElementType.NONE, Passive, Steps(5)),
        // This card has many levels: each affix of each piece of equipment can add one.
        new(StrongerSkills, EElementType.NONE, Passive, Steps(10, levels: 90)),
        new(SharperEdge, EElementType.NONE, Passive, Steps(20)),
        new(CardChests, EElementType.NONE, Passive, Steps(0)),
        new(MoreHealth, EElementType.NONE, Passive, Steps(10)),
        new(FinishingBlows, EElementType.NONE, Passive, Steps(5)),
        new(IdleStrength, EElementType.FIRE, OfIdleBattle, Steps(5)),
    ];

    public static void AddTo(TableBook book)
    {
        // Levels count from 1, so the values 15, 25 and 35 of Heat become levels 1, 2 and 3. Buffs
        // numbers them the same way, and the two must agree because a card refers to buffs of its
        // own level.
        foreach (var card in All)
            book.Add(MagicConfigTable.Instance, card.Values.Select((value, i) => Row(book, card, i + 1, value)));

        // The filler is not in All, so Buffs makes its buff separately, also for levels 1 to 20.
        // Change both ranges together. The value 10 is for the text and matches the 100 per mille
        // of health that the buff restores at every level.
        var filler = new Card(Breather, EElementType.NONE, Passive);
        book.Add(MagicConfigTable.Instance, Enumerable.Range(1, 20).Select(level => Row(book, filler, level, value: 10)));
    }

    /// <summary>
    /// Steps(5) gives 5, 10, 15 and so on up to 50; Steps(10, levels: 90) ends at 900. Keep the
    /// levels below 100, because rows are found by id × 100 + level.
    /// </summary>
    private static int[] Steps(int value, int levels = 10) => [.. Enumerable.Range(1, levels).Select(level => value * level)];

    /// <summary>
    /// All levels share one name, but each has a description key of its own, since the value in the
    /// text differs. The quality follows the level and stops at PHANTOM, so that cards with many
    /// levels do not run past it. Cards that are not offered get weight 0.
    /// </summary>
    private static MagicConfig Row(TableBook book, Card card, int level, int value) => new()
    {
        Id = card.Id,
        Level = level,
        Kind = card.Kind,
        Name = $"card.{card.Id}",
        Desc = book.Texts.Make($"card.{card.Id}.{level}", $"card.{card.Id}", value),
        Icon = $"icon/card/{card.Id}",
        Weight = card.Kind == Offered ? 100 : 0,
        HeroIds = card.HeroIds,
        UnlockStage = card.UnlockStage,
        RequiredElementCount = card.RequiredElementCount,
        Quality = Math.Min(level, (int)EItemQuality.PHANTOM),
        Element = (int)card.Element,
        // Ember's bullets against heroes have other ids than those against monsters, and need a buff of their own.
        BuffIds = card.Id == SharperEdge ? [card.Id, Data.BuffIds.EdgeAmongHeroes] : [card.Id],
    };
}
