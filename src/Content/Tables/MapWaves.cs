using Data;
using static Data.UnitIds;

namespace Content;

/// <summary>
/// The battles of the first two chapters. Each teaches the player something that he needs in later ones. Most follow the same plan: three waves, an elite in
/// the middle, the boss shortly before they are over, and then a swarm until the time is up.
/// </summary>
internal static class MapWaves
{
    public static readonly MapBattle[] All =
    [
        // The sunken garden. The hints in its first five battles speak of these monsters: change them together.
        // The player learns to walk: mushrooms (Sporelings) are slow, and the hero attacks on his own.
        new(Level: 1, [(Sporeling, 3), (Flit, 2)], [(Sporeling, 4), (Flit, 3), (Imp, 1)], [(Sporeling, 4), (Flit, 3), (Imp, 1)])
        {
            SpawnRate = 2.6f, MaxMonsters = [20, 25, 28], Elites = [(45, Brute)], Bosses = [Drake],
        },

        // The player has to keep moving: bats (Flits) dive at heroes who stand still, and are gone again.
        new(Level: 2, [(Flit, 3), (Sporeling, 2), (Imp, 1)], [(Flit, 4), (Imp, 1)], [(Flit, 3), (Sporeling, 3), (Imp, 1)])
        {
            SpawnRate = 2.4f, MaxMonsters = [18, 26, 30], Elites = [(45, Brute)], Bosses = [Silka], Swarm = [Flit, Sporeling], Groups = [(8, Flit)],
        },

        // The player has to step aside: boars (Tuskers) charge straight ahead.
        new(Level: 4, [(Sporeling, 3), (Flit, 2), (Tusker, 1)], [(Sporeling, 2), (Imp, 1), (Tusker, 1)], [(Sporeling, 2), (Flit, 2), (Imp, 1), (Tusker, 1)])
        {
            MaxMonsters = [18, 24, 29], Elites = [(45, Bellow)], Bosses = [Drake], Groups = [(4, Tusker)],
        },

        // The player has to attack the priests (Waxwells) first: as long as one is alive, it summons candles without end.
        new(Level: 5, [(Sporeling, 8), (Waxwell, 1)], [(Sporeling, 4), (Flit, 3), (Waxwell, 1)], [(Sporeling, 6), (Tusker, 2), (Waxwell, 1)])
        {
            Elites = [(45, Brute)], Bosses = [Tempest], Swarm = [Sporeling, Flit], Groups = [(3, Waxwell)], IsAtDusk = true,
        },

        // The player can lure moles (Fizzles) into the other monsters: their bombs hurt everybody.
        new(Level: 5, [(Sporeling, 5), (Fizzle, 1)], [(Sporeling, 3), (Imp, 2), (Tusker, 1), (Fizzle, 1)], [(Tusker, 2), (Sporeling, 4), (Fizzle, 1)])
        {
            MaxMonsters = [16, 22, 32], Elites = [(45, Bellow)], Bosses = [Silka], Groups = [(4, Fizzle)],
        },

        // The player has to get to the archers (Twangs), who stand behind a wall of mushrooms.
        new(Level: 9, [(Sporeling, 3), (Twang, 1)], [(Sporeling, 2), (Twang, 1)], [(Tusker, 1), (Sporeling, 1), (Twang, 1)])
        {
            Seconds = 90, Elites = [(45, Brute)], Bosses = [Drake], Groups = [(4, Twang)], FriendBuffs = [BuffIds.Encouraged],
        },

        // Elites one after the other, and few other monsters. The last elite takes the place of a boss.
        new(Level: 12, [(Sporeling, 1)], [(Flit, 1)], [(Sporeling, 1)])
        {
            MaxMonsters = [10, 14, 18], Elites = [(12, Brute), (32, Bellow), (52, Blubbard), (70, Brute)], Seconds = 100, Bosses = [Bellow],
            EnemyBuffs = [BuffIds.Sturdy],
        },

        // The player has to keep an eye on free ground: imps spit fire that goes on burning.
        new(Level: 20, [(Sporeling, 3), (Imp, 1)], [(Flit, 2), (Imp, 1)], [(Sporeling, 1), (Imp, 1)])
        {
            Seconds = 130, Elites = [(45, Bellow)], Bosses = [Silka], Swarm = [Flit, Imp], Groups = [(4, Imp)],
        },

        // A surprise every 15 seconds, and two bosses one after the other.
        new(Level: 30, [(Sporeling, 2), (Twang, 1)], [(Tusker, 1), (Twang, 1)], [(Fizzle, 1), (Flit, 3)])
        {
            Surprises = [10, 25, 40, 55, 70], Elites = [(45, Blubbard)], Bosses = [Tempest, Silka], BossSeconds = [50, 90],
            Groups = [(10, Flit), (5, Tusker), (4, Fizzle)],
        },

        // All monsters of the garden, and two bosses at the same time.
        new(Level: 34, [(Sporeling, 2), (Flit, 1), (Twang, 1)], [(Tusker, 1), (Imp, 1), (Sporeling, 2)], [(Waxwell, 1), (Fizzle, 1), (Flit, 2)])
        {
            Seconds = 120, Elites = [(35, Brute), (55, Bellow)], Bosses = [Silka, Drake], Groups = [(4, Waxwell), (6, Tusker)],
        },

        // The ice cave.
        // Huffles blow ice that slows the hero down, so the player has to leave their line of fire.
        // The boss comes three seconds before the end, when the battle seems to be over.
        new(Level: 42, [(Flit, 3), (Huffle, 1)], [(Sporeling, 2), (Huffle, 1)], [(Flit, 1), (Huffle, 1)])
        {
            Elites = [(45, Blubbard)], Seconds = 100, Bosses = [Geode], BossSeconds = [97], Swarm = [Flit, Huffle], Groups = [(5, Huffle)],
        },

        // Only rambles, which charge in herds: the player has to run across their path, not ahead of them.
        new(Level: 47, [(Ramble, 1)], [(Ramble, 1)], [(Ramble, 1)])
        {
            MaxMonsters = [10, 14, 18], Surprises = [15, 35, 50, 70], Elites = [(45, Brute)], Bosses = [Tempest], Swarm = [Ramble, Ramble], Seconds = 90,
            Groups = [(8, Ramble)],
        },

        // The player has to kill prickles from a distance, since spikes fly out of them when they die. The boss comes early, while they are still there.
        new(Level: 50, [(Flit, 4), (Prickle, 1)], [(Sporeling, 3), (Prickle, 1)], [(Huffle, 1), (Prickle, 1), (Flit, 2)])
        {
            Seconds = 100, Elites = [(60, Blubbard)], Bosses = [Silka], BossSeconds = [25], Swarm = [Prickle, Flit], Groups = [(5, Prickle)],
        },

        // The player has to attack the drummers (Tomtoms) first: they make all other monsters fast and strong.
        new(Level: 76, [(Sporeling, 5), (Tomtom, 1)], [(Flit, 5), (Tomtom, 1)], [(Ramble, 4), (Tomtom, 1)])
        {
            Elites = [(25, Bellow), (50, Brute)], Bosses = [Blubbard], Swarm = [Sporeling, Tomtom], Groups = [(3, Tomtom)],
        },

        // Monsters shoot from all sides and do not come near, so the hero has to walk up to them.
        new(Level: 150, [(Huffle, 1)], [(Huffle, 2), (Twang, 1)], [(Huffle, 1), (Imp, 1)])
        {
            MaxMonsters = [10, 15, 18], Seconds = 130, Elites = [(45, Brute)], Bosses = [Drake], Swarm = [Huffle, Flit], Groups = [(6, Twang)],
        },

        // Masses of weak monsters from the first second on. The only way out is through them.
        new(Level: 160, [(Flit, 1), (Sporeling, 2)], [(Flit, 1), (Sporeling, 1)], [(Flit, 1), (Sporeling, 1), (Ramble, 1)])
        {
            SpawnRate = 4, MaxMonsters = [34, 42, 50], Elites = [(45, Blubbard)], Seconds = 80, Bosses = [Silka], BossSeconds = [77], Swarm = [Flit, Ramble],
            Groups = [(15, Flit)],
        },

        // Four admirals (Blubbards), each of whom is revived once.
        new(Level: 175, [(Sporeling, 1)], [(Flit, 1)], [(Huffle, 1)])
        {
            MaxMonsters = [10, 14, 18], Elites = [(10, Blubbard), (30, Blubbard), (50, Blubbard), (65, Blubbard)], Bosses = [Geode],
        },

        // Bombs, spikes and fire, so that no place is safe for long.
        new(Level: 185, [(Fizzle, 1), (Sporeling, 3)], [(Prickle, 1), (Imp, 1), (Flit, 2)], [(Fizzle, 1), (Prickle, 1), (Ramble, 2)])
        {
            Elites = [(45, Bellow)], Bosses = [Tempest, Drake], BossSeconds = [45, 90], Swarm = [Fizzle, Prickle], Groups = [(6, Fizzle)],
        },

        // Drummers stand behind chargers and shooters, and the player has to find a way to them.
        new(Level: 180, [(Huffle, 2), (Ramble, 2), (Tomtom, 1)], [(Waxwell, 1), (Ramble, 3), (Tomtom, 1)], [(Huffle, 2), (Waxwell, 1), (Ramble, 2)])
        {
            Surprises = [20, 55], Elites = [(35, Brute), (55, Blubbard)], Bosses = [Drake], Swarm = [Ramble, Huffle],
        },

        // The last battle of the chapter: most kinds of its monsters, and the bosses of storm and rock.
        new(Level: 210, [(Flit, 2), (Huffle, 1), (Prickle, 1)], [(Ramble, 2), (Tomtom, 1), (Huffle, 1)], [(Prickle, 1), (Waxwell, 1), (Flit, 3)])
        {
            Surprises = [20, 55], Elites = [(35, Bellow), (55, Blubbard)], Seconds = 140, Bosses = [Tempest, Geode], Swarm = [Prickle, Ramble],
            Groups = [(10, Flit), (6, Ramble)],
        },
    ];

    public static IEnumerable<LevelGenConfig> Rows => All.Select((battle, i) => battle.Write(StageIds.Map[i], rewardScale: 1 + 0.1f * i, Places.OfMap[i]));
}
