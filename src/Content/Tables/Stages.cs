/*
 * Builds the rows for stages, their chapters, the stars of the map stages and the tower's
 * conditions, and hands them to the table book. Stages of the two maps take their battle from the
 * wave lists through BattleOf, and the stars read their times from the same battle, so both follow
 * the waves. Stages of other modes come from a few templates that differ in who drops loot and
 * whether a loss pays. Stage ids, map arrays and wave lists are matched by position, so they must
 * be changed together.
 */
using Data;
using static Content.Goods;
using static Data.TaskConditionType;

namespace Content;

/// <summary>What the stages of all modes ask for and give.</summary>
internal static class Stages
{
    /// <summary>Seconds of most battles against monsters, of brawl and arena, and of the team battles at Christmas.</summary>
    private const int BattleSeconds = 90, TeamSeconds = 180, ChristmasSeconds = 120;

    /// <summary>Number of stages in which monsters give little experience, so that new players get their cards slowly.</summary>
    private const int StagesOfBeginners = 6;

    /// <summary>Power that the five stages of a mode require. A new hero has about 700.</summary>
    private static readonly int[] RequiredPowers = [0, 2500, 4500, 8000, 15000];

    /// <summary>
    /// The map stages are handed these same list objects, so a change made through one row would
    /// show in the others. The beginners' list differs from the normal one only in its experience.
    /// </summary>
    private static readonly List<int>
        NormalDrops = [Drops.SomeExperience, Drops.SomePickup, Drops.SomeMaterial],
        DropsOfBeginners = [Drops.LittleExperience, Drops.SomePickup, Drops.SomeMaterial],
        EliteDrops = [Drops.EliteExperience, Drops.EliteGold, Drops.EliteShard],
        BossDrops = [Drops.BossExperience, Drops.BossKey];

    /// <summary>
    /// The queries below run while book.Add reads them, so the texts they make exist before the
    /// language rows are collected at the end of Tables.AddAll.
    /// </summary>
    public static void AddTo(TableBook book)
    {
        var stages = LevelStageConfigTable.Instance;
        book.Add(stages, StageIds.Map.Select((id, i) => OfMap(book, id, i)));
        // The offset of 20 lets rewards go on growing where the normal map ended: stage 13000 gets
        // i = 20, not 0.
        book.Add(stages, StageIds.DifficultMap.Select((id, i) => OfMap(book, id, i + StageIds.Map.Length)));
        // Tower ids are consecutive, so the floor before is id - 1, and the first floor has none.
        // Floors 5 and 10 (i = 4 and 9) add a key to the first win.
        book.Add(stages, StageIds.Tower.Select((id, i) => Plain(
            book.Texts.Make($"stage.{id}", "floor", i + 1), id, BattleSeconds, wins: [Drops.Tower],
            first: i % 5 == 4 ? [Drops.NewFloor, Drops.TowerKey] : [Drops.NewFloor],
            conditions: 1, previous: i > 0 ? id - 1 : 0)));
        // RequiredPowers is read by position here and in the next two modes. A sixth stage in any
        // of them needs a sixth power, or the index runs out of range.
        book.Add(stages, StageIds.Endless.Select((id, i) =>
            Plain(NameInMode(book, id, i), id, BattleSeconds, [Drops.Endless(i)], power: RequiredPowers[i], drops: [Drops.ManyMaterials])));
        // Built without Plain, which would add experience to the drops. Here monsters leave only
        // gold and gems.
        book.Add(stages, StageIds.GoldMode.Select((id, i) => new LevelStageConfig
        {
            Id = id,
            Name = NameInMode(book, id, i),
            RequiredPower = RequiredPowers[i],
            TimeLimit = 60,
            PartySize = 1,
            NormalDrops = [Drops.SomeGold, Drops.GemsOfThieves(i)],
            WinDrops = [Drops.GoldMode(i)],
        }));
        book.Add(stages, StageIds.WorldBoss.Select((id, i) =>
            BossOnly(NameInMode(book, id, i), id, BattleSeconds, [Drops.WorldBoss, Drops.WorldBossGems(i)], power: RequiredPowers[i], party: 3)));
        // Where wins and losses name the same drops, as in the brawl, taking part pays the same
        // either way. The guard, haunted and camp stages have no win drops at all.
        book.Add(stages,
            Plain("stage.brawl", StageIds.Brawl, TeamSeconds, [Drops.Team], loses: [Drops.Team]),
            NoMonsters("stage.arena", StageIds.PeakArena, TeamSeconds, Drops.Arena),
            Plain("stage.guard", StageIds.Guard, seconds: 1200, wins: [], party: 2),
            BossOnly("stage.bosses", StageIds.BossRush, seconds: 45, [Drops.Halloween], hasLoss: true),
            // The best of all runs counts, so all have the same time.
            Plain("stage.haunted", StageIds.HauntedEndless, seconds: 300, wins: []),
            NoMonsters("stage.bounty", StageIds.Bounty, ChristmasSeconds, Drops.Christmas),
            NoMonsters("stage.crystals", StageIds.CrystalRush, ChristmasSeconds, Drops.Christmas),
            BossOnly("stage.lion", StageIds.SoloBoss, seconds: 60, [Drops.SpringFestival], hasLoss: true, hoard: Drops.Hoard),
            Plain("stage.camp", StageIds.IdleCamp, seconds: 0, wins: []));
        // These rows set no time, drops or previous stage. Each name holds the id, such as
        // stage.14000, so a new mini game needs a text of its own.
        book.Add(stages, StageIds.MiniGames.Select(id => new LevelStageConfig { Id = id, Name = $"stage.{id}", PartySize = 1 }));
        book.Add(stages, StageIds.IdleStages.Select(id => Plain("stage.camp", id, seconds: 0, wins: [])));

        // Numbers start again at 1 for each map, so a chapter's number is unique only together
        // with its kind.
        book.Add(ChapterConfigTable.Instance,
            Chapter(ChapterIds.SunkenGarden, number: 1, ChapterConfig.NormalMap), Chapter(ChapterIds.IceCave, number: 2, ChapterConfig.NormalMap),
            Chapter(ChapterIds.ClockworkRuin, number: 1, ChapterConfig.DifficultMap),
            Chapter(ChapterIds.RuinAgain, number: 2, ChapterConfig.DifficultMap, shownAs: ChapterIds.ClockworkRuin));
        // Gives three rows for each of the 40 map stages, 120 in all. Other modes have no stars.
        book.Add(ChapterChestConfigTable.Instance, StageIds.Map.Concat(StageIds.DifficultMap).SelectMany(Stars));
        book.Add(LevelChallengeConfigTable.Instance, Conditions());
    }

    /// <summary>Makes a stage of either map. Those of the difficulty map are counted on after the last one of the normal map.</summary>
    private static LevelStageConfig OfMap(TableBook book, int id, int i)
    {
        var battle = BattleOf(id);
        var isDifficult = id >= StageIds.FirstDifficult;
        // From here i counts on over both maps, while number counts within one. Stage 13050 has i
        // = 25 and number 5, so its campfire reward is 1 + 25 / 4 = 7, but its fragments are those
        // of number 5.
        var (map, number) = isDifficult ? (StageIds.DifficultMap, i - StageIds.Map.Length) : (StageIds.Map, i);
        // Both results count from 0: chapter picks the entry in the list of chapter ids, and the
        // name shows each plus one.
        var (chapter, index) = Math.DivRem(number, StageIds.StagesPerChapter);
        // The first stage of either map has 0 as its previous stage, so the difficult map is not
        // chained to the normal one here. Only the very first stage costs no energy. The
        // beginners' drops reach i = 5, which is stage 7050.
        return new LevelStageConfig
        {
            Id = id,
            ChapterId = (isDifficult ? ChapterIds.OfDifficultMap : ChapterIds.OfMap)[chapter],
            Name = book.Texts.Make($"stage.{id}", isDifficult ? "stage.hard" : "stage", chapter + 1, index + 1),
            HookRewardId = 1 + i / 4, // every four stages, the rewards at the campfire collect faster
            PostProcessVariant = battle.IsAtDusk ? 1 : 0,
            PreStageId = number > 0 ? map[number - 1] : 0,
            Cost = id == StageIds.FirstStage ? null : Energy(5),
            TimeLimit = battle.Seconds,
            PartySize = 1,
            FriendBuffs = [.. battle.FriendBuffs],
            EnemyBuffs = [.. battle.EnemyBuffs],
            NormalDrops = i < StagesOfBeginners ? DropsOfBeginners : NormalDrops,
            EliteDrops = EliteDrops,
            BossDrops = battle.HasBoss ? BossDrops : [],
            DropIds = isDifficult ? [Drops.FirstWinManyGems] : [Drops.FirstWinGems, Drops.FirstWinStones],
            WinDrops = [Drops.WinExperience(i), Drops.WinGold(i), .. isDifficult ? [Drops.Fragments(number)] : Array.Empty<int>()],
            LoseDrops = [Drops.Loss],
        };
    }

    private static string NameInMode(TableBook book, int id, int i) => book.Texts.Make($"stage.{id}", "cell", i + 1);

    /// <summary>
    /// Makes a stage with normal, elite and boss monsters, all of which drop experience. The extra
    /// drops go to normal monsters only. One number of conditions serves both pools, and lists left
    /// out become empty.
    /// </summary>
    private static LevelStageConfig Plain(
        string name, int id, int seconds, List<int> wins, List<int>? loses = null, List<int>? first = null,
        int power = 0, int party = 1, int conditions = 0, int previous = 0, params List<int> drops) => new()
        {
            Id = id,
            Name = name,
            PreStageId = previous,
            RequiredPower = power,
            TimeLimit = seconds,
            PartySize = party,
            Pool1Count = conditions,
            Pool2Count = conditions,
            NormalDrops = [Drops.SomeExperience, .. drops],
            EliteDrops = [Drops.EliteExperience],
            BossDrops = [Drops.BossExperience],
            DropIds = first ?? [],
            WinDrops = wins,
            LoseDrops = loses ?? [],
        };

    /// <summary>
    /// Makes a stage whose normal and elite drops stay unset and whose enemies are giants. Despite
    /// its name, drops is what a win gives, and a loss too if hasLoss is set, while hoard is added
    /// to what the boss itself drops.
    /// </summary>
    private static LevelStageConfig BossOnly(
        string name, int id, int seconds, List<int> drops, int power = 0, int party = 1, bool hasLoss = false, params List<int> hoard) => new()
        {
            Id = id,
            Name = name,
            EnemyBuffs = [BuffIds.Giant],
            RequiredPower = power,
            TimeLimit = seconds,
            PartySize = party,
            BossDrops = [Drops.BossExperience, .. hoard],
            WinDrops = drops,
            LoseDrops = hasLoss ? drops : [],
        };

    /// <summary>
    /// Takes a single drop id and gives it for a win and a loss alike.
    /// </summary>
    private static LevelStageConfig NoMonsters(string name, int id, int seconds, int drops) =>
        new() { Id = id, Name = name, TimeLimit = seconds, PartySize = 1, WinDrops = [drops], LoseDrops = [drops] };

    /// <param name="shownAs">The chapter whose name and picture it shows; 0 for its own.</param>
    private static ChapterConfig Chapter(int id, int number, int kind, int shownAs = 0) => new()
    {
        Id = id, Index = number, Kind = kind, Name = $"chapter.{(shownAs > 0 ? shownAs : id)}", Icon = $"bg/chapter/{(shownAs > 0 ? shownAs : id)}"
    };

    /// <summary>
    /// Works only for ids of the two maps. Stage 7030 is at position 3 and takes the fourth battle,
    /// but 14000 would count as difficult, be found nowhere and give the index -1. The wave lists
    /// must therefore have one battle per stage, in the order of the ids.
    /// </summary>
    private static MapBattle BattleOf(int stage) => stage >= StageIds.FirstDifficult
        ? DifficultWaves.All[Array.IndexOf(StageIds.DifficultMap, stage)]
        : MapWaves.All[Array.IndexOf(StageIds.Map, stage)];

    /// <summary>
    /// Makes the three stars of a stage: survive the first wave, survive the second, win. The game counts no other conditions than surviving and winning.
    /// </summary>
    private static IEnumerable<ChapterChestConfig> Stars(int stage)
    {
        var kind = stage >= StageIds.FirstDifficult ? ChapterChestConfig.DifficultMap : ChapterChestConfig.NormalMap;
        // The battle needs at least two wave ends. The first two stars have those times as targets
        // and carry no rewards, so only the win pays gems and a key.
        var ends = BattleOf(stage).WaveEnds;
        yield return Star(number: 1, TCT_Total_LevelTime, ends[0]);
        yield return Star(number: 2, TCT_Total_LevelTime, ends[1]);
        yield return Star(number: 3, TCT_Total_LevelClear, target: 1, Gems(20), Item(ItemIds.OakKey));

        ChapterChestConfig Star(int number, TaskConditionType condition, int target, params List<GoodsEntry> rewards) => new()
        {
            StageId = stage,
            Kind = kind,
            ChestIndex = number,
            Name = condition == TCT_Total_LevelClear ? "star.win" : "star.survive",
            TaskType = (int)condition,
            Target = target,
            Rewards = rewards,
        };
    }

    /// <summary>Makes the conditions for the tower, which draws one from each pool. Some help the hero, others his enemies.</summary>
    private static IEnumerable<LevelChallengeConfig> Conditions()
    {
        const int friends = LevelChallengeConfig.Friends, enemies = LevelChallengeConfig.Enemies;
        (int Buff, int Pool, int Side)[] all =
        [
            (BuffIds.QuickHands, 1, friends), (BuffIds.SharpEyes, 1, friends), (BuffIds.Angry, 1, enemies), (BuffIds.ThickSkin, 1, enemies),
            (BuffIds.LightShoes, 2, friends), (BuffIds.Shielded, 2, enemies), (BuffIds.Tough, 2, enemies),
        ];
        // Ids follow the position in the list, so a condition put in the middle renumbers those
        // after it. All weights are equal, so none is favoured within its pool of four or three.
        // Each buff used here needs two texts, for name and description.
        return all.Select((condition, i) => new LevelChallengeConfig
        {
            Id = i + 1,
            Pool = condition.Pool,
            Side = condition.Side,
            Name = $"condition.{condition.Buff}",
            Desc = $"condition.{condition.Buff}.d",
            Weight = 100,
            BuffId = condition.Buff,
        });
    }
}
