/*
 * Lists icons as pairs of an address and a text that describes the drawing. The text holds one or
 * more pieces parted by spaces; each piece is a symbol and a colour, and may end in @ with the x
 * and y of its centre and its size. Most pairs are written out by hand, while Heaps computes those
 * for piles of gems and gold. Its results are spread into the end of the list when the static
 * field is initialised, so later readers get a finished array.
 */
namespace Content;

/// <summary>Icons that many windows share.</summary>
internal static class SharedIcons
{
    public static readonly (string Address, string Icon)[] All =
    [
        // Elements by their number, as in EElementType.
        ("icon/element/1", "flame:fire"),
        ("icon/element/2", "snowflake-1:ice"),
        ("icon/element/3", "power-lightning:lightning"),
        ("icon/element/4", "poison-gas:poison"),
        ("icon/element/5", "whirlwind:wind"),

        ("icon/attr/FireDamage", "flame:fire"),
        ("icon/attr/IceDamage", "snowflake-1:ice"),
        ("icon/attr/LightningDamage", "power-lightning:lightning"),
        ("icon/attr/PoisonDamage", "poison-gas:poison"),
        ("icon/attr/WindDamage", "whirlwind:wind"),
        ("icon/attr/FireProficient", "flame:fire round-star:gold@72,72,56"),
        ("icon/attr/IceProficient", "snowflake-1:ice round-star:gold@72,72,56"),
        ("icon/attr/LightningProficient", "power-lightning:lightning round-star:gold@72,72,56"),
        ("icon/attr/PoisonProficient", "poison-gas:poison round-star:gold@72,72,56"),
        ("icon/attr/WindProficient", "whirlwind:wind round-star:gold@72,72,56"),
        ("icon/attr/FireResistance", "round-shield:steel flame:fire@50,50,66"),
        ("icon/attr/IceResistance", "round-shield:steel snowflake-1:ice@50,50,66"),
        ("icon/attr/LightningResistance", "round-shield:steel power-lightning:lightning@50,50,66"),
        ("icon/attr/PoisonResistance", "round-shield:steel poison-gas:poison@50,50,66"),
        ("icon/attr/WindResistance", "round-shield:steel whirlwind:wind@50,50,66"),
        ("icon/attr/ElementShield", "bordered-shield:ice"),
        ("icon/attr/RevertHealthCoefficient", "healing:green"),
        ("icon/attr/RevertExpCoefficient", "open-book:gold"),
        ("icon/attr/KnockBackCoefficient", "punch-blast:fire"),
        ("icon/attr/PickupRange", "magnet:red"),

        // A row has room for five stars. From the sixth on, stars have the next colour.
        ("icon/star/none", "round-star:steel"),
        ("icon/star/1", "round-star:gold"),
        ("icon/star/2", "round-star:epic"),
        ("icon/star/3", "round-star:red"),
        ("icon/star/4", "round-star:divine"),

        ("icon/medal/1", "achievement:gold"),
        ("icon/medal/2", "achievement:steel"),
        ("icon/medal/3", "achievement:leather"),

        ("icon/league/0", "shield:steel"),
        ("icon/league/1", "shield:leather round-star:leather@50,42,50"),
        ("icon/league/2", "shield:steel round-star:snow@50,42,50"),
        ("icon/league/3", "winged-shield:gold round-star:gold@50,48,44"),
        ("icon/league/4", "winged-shield:ice cut-diamond:ice@50,48,44"),
        ("icon/league/5", "winged-shield:divine queen-crown:gold@50,46,48"),

        // For killing several heroes in a row.
        ("icon/streak/1", "plain-circle:steel plain-dagger:snow@50,50,66"),
        ("icon/streak/2", "plain-circle:blue crossed-swords:snow@50,50,74"),
        ("icon/streak/3", "plain-circle:green winged-sword:snow@50,50,74"),
        ("icon/streak/4", "plain-circle:epic death-skull:snow@50,50,64"),
        ("icon/streak/5", "plain-circle:gold burning-skull:snow@50,50,70"),
        ("icon/streak/6", "plain-circle:red crowned-skull:gold@50,46,76"),

        // Attributes of heroes and equipment.
        ("icon/attr/Health", "hearts:red"),
        ("icon/attr/Damage", "crossed-swords:steel"),
        ("icon/attr/Defense", "shield:blue"),
        ("icon/attr/Hit", "on-target:green"),
        ("icon/attr/Dodge", "dodge:wind"),
        ("icon/attr/CriticalProbability", "archery-target:red"),
        ("icon/attr/CriticalDamage", "striking-arrows:fire"),
        ("icon/attr/CriticalResistanceProbability", "shield-impact:steel"),
        ("icon/attr/Tenacity", "rock:leather"),
        ("icon/attr/ReductionCoefficient", "shield-bounces:ice"),
        ("icon/attr/ReductionBreakCoefficient", "broken-shield:red"),
        ("icon/attr/AbsorbCoefficient", "fangs:snow"),
        ("icon/attr/CoolDownCoefficient", "stopwatch:ice"),
        ("icon/attr/MoveSpeed", "run:green"),
        ("icon/attr/AttackSpeed", "sword-brandish:lightning"),

        ("icon/team/1", "flying-flag:blue"),
        ("icon/team/2", "flying-flag:red"),

        // Arrows must point up: the game turns them towards units outside the screen.
        ("icon/arrow/red", "up:red"),
        ("icon/arrow/blue", "up:blue"),
        ("icon/arrow/boss", "upgrade:red"),
        ("icon/arrow/prize", "upgrade:gold"),

        .. Heaps("gems", "cut-diamond:epic"),
        .. Heaps("gold", "two-coins:gold"),
    ];

    /// <summary>Heaps of one to four rows of the same symbol. Each row has one symbol more than the row above it.</summary>
    private static IEnumerable<(string Address, string Icon)> Heaps(string name, string icon)
    {
        // Both steps are below 1, so neighbours overlap. Keep stepY no larger than stepX: the size
        // below is worked out from the width alone, and the height fits only because its step is
        // the smaller one.
        const float stepX = 0.64f, stepY = 0.6f; // from one symbol to the next, as shares of its size
        // The number of rows is also the end of the address. The heaps have 1, 3, 6 and 10
        // symbols.
        for (var rows = 1; rows <= 4; rows++)
        {
            // A row of n symbols is size * (1 + stepX * (n - 1)) wide, and this is solved for a
            // width of 100. That gives about 61, 44 and 34 for two, three and four rows; a single
            // symbol would get 100 and is held at 80.
            var size = MathF.Min(80, 100 / (1 + stepX * (rows - 1))); // so that the lowest row fits
            // Rows run from the top down, and each is centred on x = 50, the whole heap on y = 50.
            // The divisions by 2f keep the halves that whole numbers would lose. Two rows give
            // "50,32,61", then "30,68,61" and "70,68,61".
            var pieces = from row in Enumerable.Range(0, rows)
                         from column in Enumerable.Range(0, row + 1)
                         let x = 50 + (column - row / 2f) * stepX * size
                         let y = 50 + (row - (rows - 1) / 2f) * stepY * size
                         select $"{icon}@{x:0},{y:0},{size:0}";
            // The query runs only here, inside Join. It must be read before the loop goes on,
            // because it uses the loop's own variable rows, which the next round changes.
            yield return ($"icon/heap/{name}/{rows}", string.Join(' ', pieces));
        }
    }
}
