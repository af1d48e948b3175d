/*
 * Supplies the icons of the temple, of hero skills and of cards as pairs of an address and an icon
 * text, which Icons.Pack hands to the output along with the item icons and shared icons. The
 * private tables hold only ids and symbols; the public property at the end turns the ids into
 * addresses and builds the texts of the temple from its symbols and tones. An icon text can have
 * several parts separated by spaces, each with a tone of its own, so a white symbol can carry a
 * coloured one. Nothing here checks a symbol or tone, so a misspelt name passes through unchanged.
 */
using Data;
using static Data.CardIds;

namespace Content;

/// <summary>Icons of the temple, and of skills and cards: these are white, since they stand on a medal in the colour of their element.</summary>
internal static class BattleIcons
{
    /// <summary>Each hero's attack and main skill.</summary>
    private static readonly (int Hero, string Attack, string Main)[] HeroSkills =
    [
        (HeroIds.Ember, "small-fire:fire@46,46,92 broadsword:snow@54,54,92", "fire-ring:snow"),
        (HeroIds.Frost, "ice-spear:snow", "icicles-fence:snow"),
        (HeroIds.Volt, "thunder-blade:snow", "crossed-swords:snow power-lightning:lightning@50,46,60"),
        (HeroIds.Thistle, "bubbles:snow", "cauldron:snow"),
        (HeroIds.Zephyr, "handheld-fan:snow", "spinning-ribbons:snow"),
        (HeroIds.Blaze, "burning-round-shot:snow", "crossed-pistols:snow"),
        (HeroIds.Rime, "fizzing-flask:snow", "snow-bottle:snow"),
        (HeroIds.Coil, "laser-precision:snow", "tesla-coil:snow"),
        (HeroIds.Briar, "carnivorous-plant:snow", "thorny-vine:snow"),
        (HeroIds.Gale, "pocket-bow:snow", "arrow-wings:snow"),
        (HeroIds.Cinder, "flaming-sheet:snow", "burning-book:snow"),
        (HeroIds.Floe, "djembe:snow", "snowing:snow"),
        (HeroIds.Arc, "drum:snow", "gong:snow"),
        (HeroIds.Basil, "ladle:snow", "shield:snow frog:poison@50,46,58"),
        (HeroIds.Kite, "crescent-blade:snow", "spinning-blades:snow"),
        (HeroIds.Pepper, "flame:fire@36,34,64 wok:snow@54,62,92", "chili-pepper:snow"),
        (HeroIds.Boreal, "cannon:snow", "frozen-orb:snow"),
        (HeroIds.Bolt, "thor-hammer:snow", "lightning-shield:snow"),
        (HeroIds.Morel, "flail:snow", "super-mushroom:snow"),
    ];

    /// <summary>
    /// The key is a number from CardIds, and the address is made from that number, so a card listed
    /// twice would yield the same address twice. Blank lines only group the rows. Parts that share
    /// the picture usually get a place: the powder keg has its fire at 50,26 with size 62 and its
    /// barrel lower down, at 50,62 with size 76.
    /// </summary>
    private static readonly (int Card, string Icon)[] Cards =
    [
        (CausticSmoke, "smoke-bomb:snow"),
        (WarmHands, "fire-spell-cast:snow"),
        (Heat, "heat-haze:snow"),
        (Sparks, "match-head:snow"),
        (PowderKeg, "small-fire:fire@50,26,62 barrel:snow@50,62,76"),
        (FallingEmber, "burning-meteor:snow"),

        (Brittle, "shatter:snow"),
        (ColdBones, "crossed-bones:snow"),
        (GiantHunter, "spiked-dragon-head:snow"),
        (ColdShoulder, "frozen-block:snow"),
        (FrozenSteps, "ice-skate:snow"),
        (CoatOfIce, "ice-shield:snow"),

        (KeenEye, "bolt-eye:snow"),
        (QuickWit, "light-bulb:snow"),
        (Thunderstroke, "heavy-lightning:snow"),
        (SkyCall, "lightning-storm:snow"),
        (SteadyCurrent, "plug:snow"),
        (FreshBattery, "battery-pack:snow"),

        (Venom, "snake:snow"),
        (SaltInTheWound, "salt-shaker:snow"),
        (FirstBite, "fangs:snow"),
        (StickyFingers, "hand:snow dripping-honey:poison"),
        (BitterTaste, "tongue:snow"),
        (LastLaugh, "happy-skull:snow"),

        (Tailwind, "windsock:snow"),
        (SavedByTheWind, "umbrella:snow"),
        (LightFeet, "wingfoot:snow"),
        (NeverStill, "run:snow"),
        (SmallFriend, "candle-flame:snow"),
        (SecondWind, "lungs:snow"),

        (Breather, "coffee-cup:snow"),
        (StrongerShots, "target-dummy:snow"),
        (StrongerSkills, "black-belt:snow"),
        (SharperEdge, "broadsword:snow"),
        (CardChests, "card-random:snow"),
        (MoreHealth, "biceps:snow"),
        (FinishingBlows, "skull-crack:snow"),
        (IdleStrength, "campfire:snow"),
    ];

    /// <summary>For each element the symbol of its hall, and those of the four skills.</summary>
    private static readonly (int Hall, string Tone, string Sign, string[] Skills)[] Temple =
    [
        (NodeIds.FireHall, "fire", "flame", ["small-fire", "flame-spin", "fire-zone", "fire-dash"]),
        (NodeIds.LightningHall, "lightning", "power-lightning", ["electric", "lightning-helix", "thunderball", "lightning-dome"]),
        (NodeIds.IceHall, "ice", "snowflake-1", ["snowflake-2", "ice-cube", "frozen-ring", "crystal-growth"]),
        (NodeIds.PoisonHall, "poison", "poison-gas", ["vile-fluid", "acid-blob", "mushroom-gills", "poison-bottle"]),
        (NodeIds.WindHall, "wind", "whirlwind", ["feather", "fluffy-swirl", "paper-windmill", "tornado"]),
    ];

    /// <summary>
    /// Builds the whole list anew at each access. A hall's skills take the four numbers after the
    /// hall's own: in the fire hall, index 2 is "fire-zone:fire" under the id FireHall + 3. Hall
    /// ids must therefore lie at least five apart, or addresses collide. Each hall needs four skill
    /// symbols, since a shorter array throws here and a fifth symbol would be ignored. The hall
    /// itself shows its sign in white on a temple in its tone, as in "greek-temple:fire
    /// flame:snow@50,60,50".
    /// </summary>
    public static IEnumerable<(string Address, string Icon)> All =>
    [
        .. HeroSkills.Select(hero => ($"icon/skill/{Skills.AttackOf(hero.Hero)}", hero.Attack)),
        .. HeroSkills.Select(hero => ($"icon/skill/{Skills.MainOf(hero.Hero)}", hero.Main)),
        .. Cards.Select(card => ($"icon/card/{card.Card}", card.Icon)),
        ($"icon/temple/{NodeIds.Statue}", "star-altar:gold"),
        .. Temple.Select(hall => ($"icon/temple/{hall.Hall}", $"greek-temple:{hall.Tone} {hall.Sign}:snow@50,60,50")),
        .. from hall in Temple from skill in Enumerable.Range(0, 4) select ($"icon/temple/{hall.Hall + 1 + skill}", $"{hall.Skills[skill]}:{hall.Tone}"),
    ];
}
