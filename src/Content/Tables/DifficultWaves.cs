using Data;
using static Data.UnitIds;

namespace Content;

/// <summary>The battles of the difficulty map, against clockwork monsters. The first half introduces each kind, the second half combines them.</summary>
internal static class DifficultWaves
{
    private const float RewardScale = 3;

    public static readonly MapBattle[] All =
    [
        // Imps spit fire, and tickers shoot from behind them.
        Make(level: 40, [(Imp, 1)], [(Imp, 3), (Ticker, 1)], [(Imp, 2), (Ticker, 1)]) with { Seconds = 90, Elites = [(30, Bellow)], Bosses = [Tock] },

        // Whizzes charge like boars. The boss comes in the middle of the battle.
        Make(level: 53, [(Imp, 1)], [(Whizz, 1), (Imp, 2)], [(Whizz, 1), (Ticker, 1)]) with
        {
            Seconds = 90, Elites = [(20, Brute)], Bosses = [Silka], BossSeconds = [45], Groups = [(5, Whizz)],
        },

        // Poppets hide behind the monsters that they summon, and two elites come at the same time.
        Make(level: 62, [(Imp, 5), (Poppet, 1)], [(Ticker, 4), (Poppet, 1)], [(Imp, 4), (Poppet, 1)]) with
        {
            Seconds = 100, Elites = [(35, Brute), (36, Bellow)], Bosses = [Tock], EnemyBuffs = [BuffIds.Sturdy],
        },

        // Steamers come in groups and blow themselves up, which hurts everybody around.
        Make(level: 104, [(Imp, 4), (Steamer, 1)], [(Ticker, 3), (Steamer, 1)], [(Imp, 3), (Steamer, 1)]) with
        {
            Surprises = [15, 35, 55], Groups = [(5, Steamer)], Elites = [(45, Brute)], Bosses = [Silka], IsAtDusk = true,
        },

        // Three elites and no boss.
        Make(level: 117, [(Ticker, 1)], [(Imp, 1)], [(Ticker, 1)]) with
        {
            Seconds = 80, MaxMonsters = [12, 16, 20], Elites = [(15, Bellow), (35, Brute)], Bosses = [Blubbard], EnemyBuffs = [BuffIds.Hasty],
        },

        // Two bosses at the same time.
        Make(level: 106, [(Imp, 2), (Ticker, 1)], [(Whizz, 1), (Imp, 2)], [(Imp, 1)]) with { Elites = [(30, Bellow)], Bosses = [Tock, Silka] },

        // The boss comes after only 20 seconds.
        Make(level: 125, [(Imp, 1)], [(Ticker, 1), (Imp, 1)], [(Whizz, 1), (Ticker, 1)]) with
        {
            Elites = [(60, Brute)], Bosses = [Tempest], BossSeconds = [20],
        },

        // Masses of imps in a short battle.
        Make(level: 165, [(Imp, 1)], [(Imp, 1)], [(Imp, 1)]) with
        {
            Seconds = 70, SpawnRate = 3, Elites = [(30, Bellow)], Bosses = [Silka], Swarm = [Imp, Imp],
        },

        // All monsters fight from a distance, so the hero has to walk up to them. A long battle.
        Make(level: 185, [(Ticker, 1)], [(Ticker, 2), (Poppet, 1)], [(Ticker, 1), (Imp, 1)]) with
        {
            Seconds = 130, Elites = [(45, Blubbard)], Bosses = [Tock], Groups = [(6, Ticker)],
        },

        // All kinds of clockwork monsters, and the same boss twice.
        Make(level: 165, [(Whizz, 1), (Imp, 2)], [(Steamer, 1), (Ticker, 3)], [(Poppet, 1), (Whizz, 1), (Imp, 2)]) with
        {
            Seconds = 120, Elites = [(25, Brute)], Bosses = [Tock, Tock], BossSeconds = [45, 95],
        },

        // Only whizzes: they charge from all sides, so that no place is safe for long.
        Make(level: 155, [(Whizz, 1)], [(Whizz, 1)], [(Whizz, 1)]) with { Seconds = 80, Elites = [(40, Bellow)], Bosses = [Silka], Swarm = [Whizz, Whizz] },

        // Four elites and no boss.
        Make(level: 265, [(Imp, 1)], [(Ticker, 1)], [(Imp, 1)]) with
        {
            MaxMonsters = [12, 16, 20], Elites = [(15, Brute), (35, Bellow), (60, Brute)], Bosses = [Blubbard],
        },

        // Steamers in every wave: the player has to get away from them before they blow up.
        Make(level: 260, [(Imp, 3), (Steamer, 1)], [(Steamer, 1), (Ticker, 2)], [(Steamer, 1), (Imp, 1)]) with
        {
            Seconds = 120, Elites = [(45, Brute)], Bosses = [Tock],
        },

        // Two bosses, one after the other.
        Make(level: 240, [(Ticker, 2), (Imp, 1)], [(Poppet, 1), (Imp, 2)], [(Ticker, 1), (Poppet, 1)]) with
        {
            Elites = [(20, Brute)], Bosses = [Silka, Tock], BossSeconds = [40, 85],
        },

        // The boss comes three seconds before the end, when the battle seems to be over.
        Make(level: 255, [(Imp, 1)], [(Imp, 2), (Whizz, 1)], [(Whizz, 1), (Ticker, 1)]) with
        {
            Seconds = 100, Elites = [(50, Bellow)], Bosses = [Tock], BossSeconds = [97],
        },

        // Only tickers, which shoot from all sides from the first second on.
        Make(level: 315, [(Ticker, 1)], [(Ticker, 1)], [(Ticker, 1)]) with
        {
            Seconds = 80, SpawnRate = 3.5f, Elites = [(40, Brute)], Bosses = [Silka], Swarm = [Ticker, Ticker],
        },

        // A surprise every 15 seconds.
        Make(level: 300, [(Poppet, 1), (Imp, 2)], [(Steamer, 1), (Imp, 2)], [(Whizz, 1), (Imp, 2)]) with
        {
            Surprises = [10, 25, 40, 55, 70], Groups = [(8, Ticker), (5, Whizz), (4, Steamer)], Elites = [(45, Bellow)], Bosses = [Tock],
        },

        // All elites, two of them at the same time.
        Make(level: 400, [(Imp, 1)], [(Imp, 1)], [(Poppet, 1)]) with
        {
            MaxMonsters = [10, 14, 18], Elites = [(20, Brute), (21, Bellow), (60, Blubbard)], Bosses = [Brute],
        },

        // Three bosses, about half a minute apart.
        Make(level: 300, [(Ticker, 1), (Whizz, 1)], [(Steamer, 1), (Ticker, 1)], [(Poppet, 1), (Whizz, 1)]) with
        {
            Seconds = 130, Elites = [(15, Bellow)], Bosses = [Tempest, Silka, Tock], BossSeconds = [30, 65, 104],
        },

        // All kinds of monsters and two bosses. They have less health but strike harder, since the fight against the giants would take too long otherwise.
        Make(level: 395, [(Ticker, 1), (Whizz, 1), (Imp, 1)], [(Steamer, 1), (Poppet, 1), (Imp, 1)], [(Whizz, 1), (Steamer, 1), (Ticker, 1)]) with
        {
            Seconds = 140, Surprises = [20, 55, 90], Elites = [(35, Bellow), (70, Blubbard)], Bosses = [Tock, Silka],
            EnemyBuffs = [BuffIds.Rusty, BuffIds.Angry],
        },
    ];

    public static IEnumerable<LevelGenConfig> Rows => All.Select((battle, i) => battle.Write(StageIds.DifficultMap[i], RewardScale, Places.OfDifficultMap[i]));

    private static MapBattle Make(int level, params (int Unit, int Weight)[][] waves) =>
        new(level, waves) { SpawnRate = 1.5f, MaxMonsters = [20, 26, 30], Swarm = [Imp, Whizz], Groups = [(5, Imp), (3, Ticker)] };
}
