namespace Content;

/// <summary>Skills and cards, white on the medal of their element, and the nodes of the temple.</summary>
internal static class BattleIcons
{
    /// <summary>Each hero's attack and main skill.</summary>
    private static readonly (int Hero, string Attack, string Main)[] Skills =
    [
        (1000, "small-fire:fire@46,46,92 broadsword:snow@54,54,92", "fire-ring:snow"),
        (1010, "ice-spear:snow", "icicles-fence:snow"),
        (1020, "thunder-blade:snow", "crossed-swords:snow power-lightning:lightning@50,46,60"),
        (1030, "bubbles:snow", "cauldron:snow"),
        (1040, "handheld-fan:snow", "spinning-ribbons:snow"),
        (1050, "burning-round-shot:snow", "crossed-pistols:snow"),
        (1060, "fizzing-flask:snow", "snow-bottle:snow"),
        (1070, "laser-precision:snow", "tesla-coil:snow"),
        (1080, "carnivorous-plant:snow", "thorny-vine:snow"),
        (1090, "pocket-bow:snow", "arrow-wings:snow"),
        (1100, "flaming-sheet:snow", "burning-book:snow"),
        (1110, "djembe:snow", "snowing:snow"),
        (1120, "drum:snow", "gong:snow"),
        (1130, "ladle:snow", "shield:snow frog:poison@50,46,58"),
        (1140, "crescent-blade:snow", "spinning-blades:snow"),
        (1150, "flame:fire@36,34,64 wok:snow@54,62,92", "chili-pepper:snow"),
        (1160, "cannon:snow", "frozen-orb:snow"),
        (1170, "thor-hammer:snow", "lightning-shield:snow"),
        (1180, "flail:snow", "super-mushroom:snow"),
    ];

    private static readonly (int Card, string Icon)[] Cards =
    [
        (4022, "smoke-bomb:snow"),
        (4023, "fire-spell-cast:snow"),
        (4070, "heat-haze:snow"),
        (6100, "match-head:snow"),
        (6110, "small-fire:fire@50,26,62 barrel:snow@50,62,76"),
        (6120, "burning-meteor:snow"),

        (4001, "shatter:snow"),
        (4014, "crossed-bones:snow"),
        (5000, "spiked-dragon-head:snow"),
        (6200, "frozen-block:snow"),
        (6210, "ice-skate:snow"),
        (6220, "ice-shield:snow"),

        (4170, "bolt-eye:snow"),
        (4172, "light-bulb:snow"),
        (7130, "heavy-lightning:snow"),
        (6300, "lightning-storm:snow"),
        (6310, "plug:snow"),
        (6320, "battery-pack:snow"),

        (4074, "snake:snow"),
        (4141, "salt-shaker:snow"),
        (5100, "fangs:snow"),
        (6400, "hand:snow dripping-honey:poison"),
        (6410, "tongue:snow"),
        (6420, "happy-skull:snow"),

        (2260, "windsock:snow"),
        (7140, "umbrella:snow"),
        (6500, "wingfoot:snow"),
        (6510, "run:snow"),
        (6520, "candle-flame:snow"),
        (6530, "lungs:snow"),

        (1330, "coffee-cup:snow"),
        (6600, "target-dummy:snow"),
        (6610, "black-belt:snow"),
        (6620, "broadsword:snow"),
        (6630, "card-random:snow"),
        (6640, "biceps:snow"),
        (6650, "skull-crack:snow"),
        (6660, "campfire:snow"),
    ];

    /// <summary>For each element the sign of its hall, and its four skills.</summary>
    private static readonly (int Hall, string Tone, string Sign, string[] Skills)[] Temple =
    [
        (5000, "fire", "flame", ["small-fire", "flame-spin", "fire-zone", "fire-dash"]),
        (5010, "lightning", "power-lightning", ["electric", "lightning-helix", "thunderball", "lightning-dome"]),
        (5020, "ice", "snowflake-1", ["snowflake-2", "ice-cube", "frozen-ring", "crystal-growth"]),
        (5030, "poison", "poison-gas", ["vile-fluid", "acid-blob", "mushroom-gills", "poison-bottle"]),
        (5040, "wind", "whirlwind", ["feather", "fluffy-swirl", "paper-windmill", "tornado"]),
    ];

    public static IEnumerable<(string Address, string Icon)> All =>
    [
        .. Skills.Select(hero => ($"icon/skill/{hero.Hero * 10}", hero.Attack)),
        .. Skills.Select(hero => ($"icon/skill/{hero.Hero * 10 + 3}", hero.Main)),
        .. Cards.Select(card => ($"icon/card/{card.Card}", card.Icon)),
        ("icon/temple/6000", "star-altar:gold"),
        .. Temple.Select(hall => ($"icon/temple/{hall.Hall}", $"greek-temple:{hall.Tone} {hall.Sign}:snow@50,60,50")),
        .. from hall in Temple from skill in Enumerable.Range(0, 4) select ($"icon/temple/{hall.Hall + 1 + skill}", $"{hall.Skills[skill]}:{hall.Tone}"),
    ];
}
