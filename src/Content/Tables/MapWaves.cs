using Data;
using static Data.UnitIds;

namespace Content;

/// <summary>
/// The battles of the first two chapters. Each asks something else of the player: what he learns in one he needs in the next. Most follow one
/// clock: three waves, an elite in the middle, the boss when they are over, and then a swarm until the time is up.
/// </summary>
internal static class MapWaves
{
    public static readonly MapBattle[] All =
    [
        // The sunken garden. What players are told in its first five battles speaks of these foes.
        // Walk: mushrooms are slow, and the hero fights by himself.
        new(1, [(Sporeling, 3), (Flit, 2)], [(Sporeling, 4), (Flit, 3), (Imp, 1)], [(Sporeling, 4), (Flit, 3), (Imp, 1)])
        {
            Rate = 2.6f, Crowd = [20, 25, 28], Elites = [(45, Brute)], Bosses = [Drake],
        },

        // Keep moving: bats dive at whoever stands, and are gone again.
        new(2, [(Flit, 3), (Sporeling, 2), (Imp, 1)], [(Flit, 4), (Imp, 1)], [(Flit, 3), (Sporeling, 3), (Imp, 1)])
        {
            Rate = 2.4f, Crowd = [18, 26, 30], Elites = [(45, Brute)], Bosses = [Silka], Flood = [Flit, Sporeling], Groups = [(8, Flit)],
        },

        // Step aside: boars run straight ahead.
        new(4, [(Sporeling, 3), (Flit, 2), (Tusker, 1)], [(Sporeling, 2), (Imp, 1), (Tusker, 1)], [(Sporeling, 2), (Flit, 2), (Imp, 1), (Tusker, 1)])
        {
            Crowd = [18, 24, 29], Elites = [(45, Bellow)], Bosses = [Drake], Groups = [(4, Tusker)],
        },

        // First the priests: as long as one stands, candles come without end.
        new(5, [(Sporeling, 8), (Waxwell, 1)], [(Sporeling, 4), (Flit, 3), (Waxwell, 1)], [(Sporeling, 6), (Tusker, 2), (Waxwell, 1)])
        {
            Elites = [(45, Brute)], Bosses = [Tempest], Flood = [Sporeling, Flit], Groups = [(3, Waxwell)], IsAtDusk = true,
        },

        // Let the moles run into the others: their bombs hurt everybody.
        new(5, [(Sporeling, 5), (Fizzle, 1)], [(Sporeling, 3), (Imp, 2), (Tusker, 1), (Fizzle, 1)], [(Tusker, 2), (Sporeling, 4), (Fizzle, 1)])
        {
            Crowd = [16, 22, 32], Elites = [(45, Bellow)], Bosses = [Silka], Groups = [(4, Fizzle)],
        },

        // Go for the archers behind the wall of mushrooms.
        new(9, [(Sporeling, 3), (Twang, 1)], [(Sporeling, 2), (Twang, 1)], [(Tusker, 1), (Sporeling, 1), (Twang, 1)])
        {
            Seconds = 90, Elites = [(45, Brute)], Bosses = [Drake], Groups = [(4, Twang)], FriendBuffs = [BuffIds.Encouraged],
        },

        // Giants one after the other, and hardly anybody else. The last of them is no boss, but nobody lets you rest before him.
        new(12, [(Sporeling, 1)], [(Flit, 1)], [(Sporeling, 1)])
        {
            Crowd = [10, 14, 18], Elites = [(12, Brute), (32, Bellow), (52, Blubbard), (70, Brute)], Seconds = 100, Bosses = [Bellow],
            EnemyBuffs = [BuffIds.Sturdy],
        },

        // Where is there still room to stand? Imps spit fire that stays.
        new(20, [(Sporeling, 3), (Imp, 1)], [(Flit, 2), (Imp, 1)], [(Sporeling, 1), (Imp, 1)])
        {
            Seconds = 130, Elites = [(45, Bellow)], Bosses = [Silka], Flood = [Flit, Imp], Groups = [(4, Imp)],
        },

        // Nothing goes as planned: a surprise every quarter of a minute, and two bosses one after the other.
        new(30, [(Sporeling, 2), (Twang, 1)], [(Tusker, 1), (Twang, 1)], [(Fizzle, 1), (Flit, 3)])
        {
            Surprises = [10, 25, 40, 55, 70], Elites = [(45, Blubbard)], Bosses = [Tempest, Silka], BossSeconds = [50, 90], Groups = [(10, Flit), (5, Tusker), (4, Fizzle)],
        },

        // Everybody who lives in the garden, and two who claim to rule it.
        new(34, [(Sporeling, 2), (Flit, 1), (Twang, 1)], [(Tusker, 1), (Imp, 1), (Sporeling, 2)], [(Waxwell, 1), (Fizzle, 1), (Flit, 2)])
        {
            Seconds = 120, Elites = [(35, Brute), (55, Bellow)], Bosses = [Silka, Drake], Groups = [(4, Waxwell), (6, Tusker)],
        },

        // The ice cave.
        // Breath that slows: leave the line of fire before it hits. The boss comes when everybody believes that it is over.
        new(42, [(Flit, 3), (Huffle, 1)], [(Sporeling, 2), (Huffle, 1)], [(Flit, 1), (Huffle, 1)])
        {
            Elites = [(45, Blubbard)], Seconds = 100, Bosses = [Geode], BossSeconds = [97], Flood = [Flit, Huffle], Groups = [(5, Huffle)],
        },

        // A stampede every few seconds: cross it, never run ahead of it. Nobody else is here.
        new(47, [(Ramble, 1)], [(Ramble, 1)], [(Ramble, 1)])
        {
            Crowd = [10, 14, 18], Surprises = [15, 35, 50, 70], Elites = [(45, Brute)], Bosses = [Tempest], Flood = [Ramble, Ramble], Seconds = 90,
            Groups = [(8, Ramble)],
        },

        // Burst them from afar: whoever stands beside a prickle gets the spikes. The queen does not wait until they are gone.
        new(50, [(Flit, 4), (Prickle, 1)], [(Sporeling, 3), (Prickle, 1)], [(Huffle, 1), (Prickle, 1), (Flit, 2)])
        {
            Seconds = 100, Elites = [(60, Blubbard)], Bosses = [Silka], BossSeconds = [25], Flood = [Prickle, Flit], Groups = [(5, Prickle)],
        },

        // Silence the drums: they make everybody else fast and strong.
        new(76, [(Sporeling, 5), (Tomtom, 1)], [(Flit, 5), (Tomtom, 1)], [(Ramble, 4), (Tomtom, 1)])
        {
            Elites = [(25, Bellow), (50, Brute)], Bosses = [Blubbard], Flood = [Sporeling, Tomtom], Groups = [(3, Tomtom)],
        },

        // Shots from all sides, and nobody comes near: the hero has to.
        new(145, [(Huffle, 1)], [(Huffle, 2), (Twang, 1)], [(Huffle, 1), (Imp, 1)])
        {
            Crowd = [10, 15, 18], Seconds = 130, Elites = [(45, Brute)], Bosses = [Drake], Flood = [Huffle, Flit], Groups = [(6, Twang)],
        },

        // A flood from the first second on: nobody is strong, but there is no way out except through them.
        new(180, [(Flit, 1), (Sporeling, 2)], [(Flit, 1), (Sporeling, 1)], [(Flit, 1), (Sporeling, 1), (Ramble, 1)])
        {
            Rate = 4, Crowd = [34, 42, 50], Elites = [(45, Blubbard)], Seconds = 80, Bosses = [Silka], BossSeconds = [77], Flood = [Flit, Ramble], Groups = [(15, Flit)],
        },

        // The admirals: each gets up once more.
        new(180, [(Sporeling, 1)], [(Flit, 1)], [(Huffle, 1)])
        {
            Crowd = [10, 14, 18], Elites = [(10, Blubbard), (30, Blubbard), (50, Blubbard), (65, Blubbard)], Bosses = [Geode],
        },

        // Bombs, spikes and fire: the ground is never safe for long.
        new(195, [(Fizzle, 1), (Sporeling, 3)], [(Prickle, 1), (Imp, 1), (Flit, 2)], [(Fizzle, 1), (Prickle, 1), (Ramble, 2)])
        {
            Elites = [(45, Bellow)], Bosses = [Tempest, Drake], BossSeconds = [45, 90], Flood = [Fizzle, Prickle], Groups = [(6, Fizzle)],
        },

        // Drums behind horns behind darts: find the way through to the back.
        new(205, [(Huffle, 2), (Ramble, 2), (Tomtom, 1)], [(Waxwell, 1), (Ramble, 3), (Tomtom, 1)], [(Huffle, 2), (Waxwell, 1), (Ramble, 2)])
        {
            Surprises = [20, 55], Elites = [(35, Brute), (55, Blubbard)], Bosses = [Drake], Flood = [Ramble, Huffle],
        },

        // The mountain wakes up, and it has brought the weather.
        new(260, [(Flit, 2), (Huffle, 1), (Prickle, 1)], [(Ramble, 2), (Tomtom, 1), (Huffle, 1)], [(Prickle, 1), (Waxwell, 1), (Flit, 3)])
        {
            Surprises = [20, 55], Elites = [(35, Bellow), (55, Blubbard)], Seconds = 140, Bosses = [Tempest, Geode], Flood = [Prickle, Ramble],
            Groups = [(10, Flit), (6, Ramble)],
        },
    ];

    public static IEnumerable<LevelGenConfig> Rows => All.Select((battle, i) => battle.Write(StageIds.Map[i], 1 + 0.1f * i, Places.OfMap[i]));
}
