using Data;
using static Data.UnitIds;

namespace Content;

/// <summary>The difficulty map: the clockwork has taken over. Its first half teaches what it can do, its second half uses it.</summary>
internal static class DifficultWaves
{
    private const float Scale = 3;

    public static readonly MapBattle[] All =
    [
        // Imps spit fire, and behind them somebody shoots.
        Make(40, [(Imp, 1)], [(Imp, 3), (Ticker, 1)], [(Imp, 2), (Ticker, 1)]) with { Seconds = 90, Elites = [(30, Bellow)], Bosses = [Tock] },

        // Whizzes run like boars, only quicker. Their ruler comes in the middle of it.
        Make(53, [(Imp, 1)], [(Whizz, 1), (Imp, 2)], [(Whizz, 1), (Ticker, 1)]) with
        {
            Seconds = 90, Elites = [(20, Brute)], Bosses = [Silka], BossSeconds = [45], Groups = [(5, Whizz)],
        },

        // Poppets hide behind what they call, and two guards stand before them.
        Make(62, [(Imp, 5), (Poppet, 1)], [(Ticker, 4), (Poppet, 1)], [(Imp, 4), (Poppet, 1)]) with
        {
            Seconds = 100, Elites = [(35, Brute), (36, Bellow)], Bosses = [Tock], EnemyBuffs = [BuffIds.Sturdy],
        },

        // Steamers burst among friends and foes, and come in groups.
        Make(104, [(Imp, 4), (Steamer, 1)], [(Ticker, 3), (Steamer, 1)], [(Imp, 3), (Steamer, 1)]) with
        {
            Surprises = [15, 35, 55], Groups = [(5, Steamer)], Elites = [(45, Brute)], Bosses = [Silka], IsAtDusk = true,
        },

        // Three guards and no ruler.
        Make(117, [(Ticker, 1)], [(Imp, 1)], [(Ticker, 1)]) with
        {
            Seconds = 80, Crowd = [12, 16, 20], Elites = [(15, Bellow), (35, Brute)], Bosses = [Blubbard], EnemyBuffs = [BuffIds.Hasty],
        },

        // Two rulers: no breath between them.
        Make(106, [(Imp, 2), (Ticker, 1)], [(Whizz, 1), (Imp, 2)], [(Imp, 1)]) with { Elites = [(30, Bellow)], Bosses = [Tock, Silka] },

        // The ruler does not wait for the others.
        Make(125, [(Imp, 1)], [(Ticker, 1), (Imp, 1)], [(Whizz, 1), (Ticker, 1)]) with { Elites = [(60, Brute)], Bosses = [Tempest], BossSeconds = [20] },

        // A flood of imps, and it is soon over.
        Make(165, [(Imp, 1)], [(Imp, 1)], [(Imp, 1)]) with { Seconds = 70, Rate = 3, Elites = [(30, Bellow)], Bosses = [Silka], Flood = [Imp, Imp] },

        // Nobody comes near: the hero has to, for a long time.
        Make(180, [(Ticker, 1)], [(Ticker, 2), (Poppet, 1)], [(Ticker, 1), (Imp, 1)]) with
        {
            Seconds = 130, Elites = [(45, Blubbard)], Bosses = [Tock], Groups = [(6, Ticker)],
        },

        // The whole workshop, and whoever winds it up comes twice.
        Make(160, [(Whizz, 1), (Imp, 2)], [(Steamer, 1), (Ticker, 3)], [(Poppet, 1), (Whizz, 1), (Imp, 2)]) with
        {
            Seconds = 120, Elites = [(25, Brute)], Bosses = [Tock, Tock], BossSeconds = [45, 95],
        },

        // Whizzes alone: they come from all sides, and no line is safe.
        Make(160, [(Whizz, 1)], [(Whizz, 1)], [(Whizz, 1)]) with { Seconds = 80, Elites = [(40, Bellow)], Bosses = [Silka], Flood = [Whizz, Whizz] },

        // Four guards and no ruler.
        Make(265, [(Imp, 1)], [(Ticker, 1)], [(Imp, 1)]) with { Crowd = [12, 16, 20], Elites = [(15, Brute), (35, Bellow), (60, Brute)], Bosses = [Blubbard] },

        // Steam: leave the line before it hisses.
        Make(270, [(Imp, 3), (Steamer, 1)], [(Steamer, 1), (Ticker, 2)], [(Steamer, 1), (Imp, 1)]) with { Seconds = 120, Elites = [(45, Brute)], Bosses = [Tock] },

        // One ruler, and when he lies there, the next.
        Make(260, [(Ticker, 2), (Imp, 1)], [(Poppet, 1), (Imp, 2)], [(Ticker, 1), (Poppet, 1)]) with { Elites = [(20, Brute)], Bosses = [Silka, Tock], BossSeconds = [40, 85] },

        // It seems over, and then the clock strikes.
        Make(310, [(Imp, 1)], [(Imp, 2), (Whizz, 1)], [(Whizz, 1), (Ticker, 1)]) with { Seconds = 100, Elites = [(50, Bellow)], Bosses = [Tock], BossSeconds = [97] },

        // Shots from everywhere, from the first second on.
        Make(370, [(Ticker, 1)], [(Ticker, 1)], [(Ticker, 1)]) with { Seconds = 80, Rate = 3.5f, Elites = [(40, Brute)], Bosses = [Silka], Flood = [Ticker, Ticker] },

        // Something unforeseen every quarter of a minute.
        Make(420, [(Poppet, 1), (Imp, 2)], [(Steamer, 1), (Imp, 2)], [(Whizz, 1), (Imp, 2)]) with
        {
            Surprises = [10, 25, 40, 55, 70], Groups = [(8, Ticker), (5, Whizz), (4, Steamer)], Elites = [(45, Bellow)], Bosses = [Tock],
        },

        // The whole guard at once.
        Make(605, [(Imp, 1)], [(Imp, 1)], [(Poppet, 1)]) with { Crowd = [10, 14, 18], Elites = [(20, Brute), (21, Bellow), (60, Blubbard)], Bosses = [Brute] },

        // Three rulers, each with his own minute.
        Make(480, [(Ticker, 1), (Whizz, 1)], [(Steamer, 1), (Ticker, 1)], [(Poppet, 1), (Whizz, 1)]) with
        {
            Seconds = 130, Elites = [(15, Bellow)], Bosses = [Tempest, Silka, Tock], BossSeconds = [30, 65, 104],
        },

        // All that ticks, and those who wound it up. Rust makes it short and sharp: their giants would go on for ever.
        Make(685, [(Ticker, 1), (Whizz, 1), (Imp, 1)], [(Steamer, 1), (Poppet, 1), (Imp, 1)], [(Whizz, 1), (Steamer, 1), (Ticker, 1)]) with
        {
            Seconds = 140, Surprises = [20, 55, 90], Elites = [(35, Bellow), (70, Blubbard)], Bosses = [Tock, Silka],
            EnemyBuffs = [BuffIds.Rusty, BuffIds.Angry],
        },
    ];

    public static IEnumerable<LevelGenConfig> Rows => All.Select((battle, i) => battle.Write(StageIds.DifficultMap[i], Scale, Places.OfDifficultMap[i]));

    private static MapBattle Make(int level, params (int Unit, int Weight)[][] waves) =>
        new(level, waves) { Rate = 1.5f, Crowd = [20, 26, 30], Flood = [Imp, Whizz], Groups = [(5, Imp), (3, Ticker)] };
}
