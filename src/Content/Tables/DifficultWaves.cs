using Data;
using static Content.Monsters;
using static Content.Waves;

namespace Content;

/// <summary>The difficulty map: the clockwork has taken over. Its first half teaches what it can do, its second half uses it.</summary>
internal static class DifficultWaves
{
    private const int SecondsOfFirstHalf = 90;

    private const float Scale = 3;

    private static readonly int[] OfClockwork = [Whizz, Poppet, Steamer], Guards = [Bellow, Brute], Rulers = [Tock, Silka];

    private static readonly MapBattle[] SecondHalf =
    [
        // Whizzes alone: the air is never empty.
        Make(10, [(Whizz, 1)], [(Whizz, 1)], [(Whizz, 1)]) with { Seconds = 80, Elites = [(40, Bellow)], Bosses = [Silka], Flood = [Whizz, Whizz] },

        // Four guards and no ruler.
        Make(11, [(Imp, 1)], [(Ticker, 1)], [(Imp, 1)]) with { Crowd = [12, 16, 20], Elites = [(15, Brute), (35, Bellow), (60, Brute)], Bosses = [Blubbard] },

        // Steam: leave the line before it hisses.
        Make(12, [(Imp, 3), (Steamer, 1)], [(Steamer, 1), (Ticker, 2)], [(Steamer, 1), (Imp, 1)]) with { Seconds = 120, Elites = [(45, Brute)], Bosses = [Tock] },

        // One ruler, and when he lies there, the next.
        Make(13, [(Ticker, 2), (Imp, 1)], [(Poppet, 1), (Imp, 2)], [(Ticker, 1), (Poppet, 1)]) with { Elites = [(20, Brute)], Bosses = [Silka, Tock], BossSeconds = [40, 85] },

        // It seems over, and then the clock strikes.
        Make(14, [(Imp, 1)], [(Imp, 2), (Whizz, 1)], [(Whizz, 1), (Ticker, 1)]) with { Seconds = 100, Elites = [(50, Bellow)], Bosses = [Tock], BossSeconds = [97] },

        // Tickers run at you from the first second on.
        Make(15, [(Ticker, 1)], [(Ticker, 1)], [(Ticker, 1)]) with { Seconds = 80, Rate = 3.5f, Elites = [(40, Brute)], Bosses = [Silka], Flood = [Ticker, Ticker] },

        // Something unforeseen every quarter of a minute.
        Make(16, [(Poppet, 1), (Imp, 2)], [(Steamer, 1), (Imp, 2)], [(Whizz, 1), (Imp, 2)]) with
        {
            Surprises = [10, 25, 40, 55, 70], Groups = [(8, Ticker), (5, Whizz), (4, Steamer)], Elites = [(45, Bellow)], Bosses = [Tock],
        },

        // The whole guard at once.
        Make(17, [(Imp, 1)], [(Imp, 1)], [(Poppet, 1)]) with { Crowd = [10, 14, 18], Elites = [(20, Brute), (21, Bellow), (60, Blubbard)], Bosses = [Brute] },

        // Three rulers, each with his own minute.
        Make(18, [(Ticker, 1), (Whizz, 1)], [(Steamer, 1), (Ticker, 1)], [(Poppet, 1), (Whizz, 1)]) with
        {
            Seconds = 130, Elites = [(15, Bellow)], Bosses = [Tempest, Silka, Tock], BossSeconds = [30, 65, 104],
        },

        // All that ticks, and those who wound it up.
        Make(19, [(Ticker, 1), (Whizz, 1), (Imp, 1)], [(Steamer, 1), (Poppet, 1), (Imp, 1)], [(Whizz, 1), (Steamer, 1), (Ticker, 1)]) with
        {
            Seconds = 140, Surprises = [20, 55, 90], Elites = [(35, Bellow), (70, Blubbard)], Bosses = [Tock, Silka],
        },
    ];

    private static int FirstHalf => StageIds.DifficultMap.Length - SecondHalf.Length;

    public static IEnumerable<LevelGenConfig> Rows => StageIds.DifficultMap.Select((id, i) =>
        i < FirstHalf ? OfFirstHalf(id, i) : SecondHalf[i - FirstHalf].Write(id, Scale, StageIds.FirstDifficult));

    public static int SecondsOf(int number) => number < FirstHalf ? SecondsOfFirstHalf : SecondHalf[number - FirstHalf].Seconds;

    /// <summary>The second half is for heroes who have grown for weeks.</summary>
    private static int LevelOf(int number)
    {
        var late = Math.Max(0, number - 9);
        return 36 + 10 * number + number * number * 3 / 5 + 5 * late * late;
    }

    private static MapBattle Make(int number, params (int Unit, int Weight)[][] waves) =>
        new(LevelOf(number), waves) { Rate = 1.5f, Crowd = [20, 26, 30], Flood = [Imp, Whizz], Groups = [(5, Imp), (3, Ticker)] };

    /// <summary>Two waves, an elite, a boss and a swarm at the end.</summary>
    private static LevelGenConfig OfFirstHalf(int id, int i) => new()
    {
        LevelGenId = id,
        Layer = 1,
        MonsterLevel = LevelOf(i),
        Growth = 1,
        SpawnRate = 1,
        LevelScale = Scale,
        WaveSeconds = [30, 60],
        EventDelays = [15],
        MonsterGroups = [new() { Count = 5, UnitId = Imp }, new() { Count = 3, UnitId = Ticker }],
        FinalWaveMonsters = [Imp, Whizz],
        QuotaList = [Quota(0, 20), Quota(40, 30)],
        MonsterList = [Mix(1, 70, Imp), Mix(1, 30, Ticker), Mix(2, 50, Imp), Mix(2, 30, Ticker), Mix(2, 20, OfClockwork[i % 3])],
        EliteList = [Spawn(20, Guards[i % 2])],
        BossList = [Spawn(45, Rulers[i % 2])],
        RoomLevelIds = [StageIds.FirstDifficult],
    };
}
