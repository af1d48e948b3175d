/*
 * Checks stages, the monsters and rooms they use, and the maps they form. CheckStages first tests
 * references row by row, then calls CheckMaps for the order of stages, their cells and their
 * chests. Last, it calls CheckWaves for each row of monsters, once for each type of level among
 * its rooms. Helpers look rows up with GetValueOrDefault where an earlier rule has already
 * reported a missing one, so that a single mistake neither ends the run nor shows up twice.
 */
using System.Xml.Linq;
using Client;
using Data;

namespace Content;

internal sealed partial class TableChecks
{
    /// <summary>The layout of the map. It has a fixed number of cells for the stages of a chapter.</summary>
    public const string MapLayout = "src/Client/Windows/Progression/Stages/StageMapWnd.xml";

    private void CheckStages()
    {
        // Together with the rule for LevelGenId below, this keeps stages and rows of monsters in
        // pairs: neither may exist without the other.
        RequireEach<LevelStageConfig>("Id", row => book.Has<LevelGenConfig>(row.Id), "has no row of monsters, so its button would do nothing");
        RequireEach<LevelStageConfig>("Id", row => BattleMode.Of(row.Id) is not null || StageIds.MiniGames.Contains(row.Id),
            "belongs to no row of BattleMode.All");
        RequireEach<LevelSetupConfig>("LevelType", row => !IsPlayed(row) || LevelKinds.Exists((ELevelType)row.LevelType), "has no class with this LevelKind");
        // An empty ClockWindow is taken as the sign that LevelTraits knows nothing of the type.
        RequireEach<LevelSetupConfig>("LevelType", row => !IsPlayed(row) || LevelTraits.Of((ELevelType)row.LevelType).ClockWindow != "",
            "has no row in LevelTraits");
        RequireEach<LevelGenConfig>("LevelGenId", row => book.Has<LevelStageConfig>(row.LevelGenId), "has no stage");
        RequireEach<LevelGenConfig>("RoomLevelIds", row => row.RoomLevelIds.Count > 0 && row.RoomLevelIds.All(id => book.Has<LevelSetupConfig>(id)),
            "names no place");
        RequireEach<LevelStageConfig>("ChapterId", row => row.ChapterId == 0 || book.Has<ChapterConfig>(row.ChapterId), "is no chapter");
        RequireEach<LevelStageConfig>("HookRewardId", row => row.HookRewardId == 0 || book.Has<HookRewardConfig>(row.HookRewardId),
            "is no row of idle rewards");
        RequireEach<LevelStageConfig>("PreStageId", row => IsStageOrNone(row.PreStageId), "is no stage");
        // One rule covers both lists. Fault puts the column before the text, which gives
        // "FriendBuffs or EnemyBuffs names no buff"; other messages that begin with "or" work the
        // same way.
        RequireEach<LevelStageConfig>("FriendBuffs", row => row.FriendBuffs.Concat(row.EnemyBuffs).All(IsBuff), "or EnemyBuffs names no buff");
        RequireEach<LevelStageConfig>("WinDrops", row => DropsOf(row).All(IsDropGroup), "or another list of drops names no group");
        // Reports a stage only if three things meet: it has boss drops, its mode has a SweepType
        // above 0, and none of its units has the grade of a boss.
        RequireEach<LevelStageConfig>("BossDrops", row => row.BossDrops.Count == 0 || BattleMode.Of(row.Id) is not { SweepType: > 0 } || !LacksBoss(row.Id),
            "would come from a sweep alone: there is no boss");
        RequireEach<LevelChallengeConfig>("BuffId", row => IsBuff(row.BuffId), "is no buff");

        CheckMaps();
        // Distinct keeps a unit that stands in several lists of a row from being reported more
        // than once for that row.
        foreach (var (key, row) in book.Rows<LevelGenConfig>())
            foreach (var unit in row.Units.Where(unit => !book.Has<UnitConfig>(unit)).Distinct())
                Fault(typeof(LevelGenConfig), key, "MonsterList", $"or another list names the unit {unit}, which does not exist");
        // Rooms of the same type are checked once, so three rooms of two types lead to two calls.
        // A room without a LevelSetupConfig row is passed on as type 0, after the rule for
        // RoomLevelIds has reported it.
        foreach (var row in All<LevelGenConfig>())
            foreach (var type in row.RoomLevelIds.Select(id => book.Rows<LevelSetupConfig>().GetValueOrDefault(id)?.LevelType).Distinct())
                CheckWaves(row, (ELevelType)(type ?? 0));
    }

    /// <summary>
    /// Compares the numbers of the enum, so the order of ELevelType matters: types below
    /// PveSurvival are exempt from the rules for classes and traits.
    /// </summary>
    private static bool IsPlayed(LevelSetupConfig room) => room.LevelType >= (int)ELevelType.PveSurvival;

    /// <summary>
    /// Returns false if the stage has no row of monsters, which is reported elsewhere, but true if
    /// the row exists and names no units.
    /// </summary>
    private bool LacksBoss(int stage) =>
        book.Rows<LevelGenConfig>().GetValueOrDefault(stage) is { } monsters && monsters.Units.All(unit => Monsters.GradeOf(unit) != UnitConfig.Boss);

    /// <summary>
    /// FindOnMap and two rules of CheckStages rely on this list. A new column of drops must be
    /// added here, or its groups go unchecked and its items count as not on the map.
    /// </summary>
    private static IEnumerable<int> DropsOf(LevelStageConfig row) =>
        [.. row.NormalDrops, .. row.EliteDrops, .. row.BossDrops, .. row.DropIds, .. row.WinDrops, .. row.LoseDrops];

    /// <summary>Checks that each map starts with one stage and goes on without a gap, and that its stars and chests are complete.</summary>
    private void CheckMaps()
    {
        var chapters = book.Rows<ChapterConfig>();
        // Stages with ChapterId 0 lie on no map. Chapters of the same Kind form one map, and
        // GroupBy keeps the stages in table order, on which the comparison of neighbours below
        // depends.
        foreach (var map in All<LevelStageConfig>().Where(row => row.ChapterId > 0).GroupBy(row => chapters.GetValueOrDefault(row.ChapterId)?.Kind))
        {
            Require<LevelStageConfig>(map.Count(row => row.PreStageId == 0) == 1, $"Not exactly one stage of map {map.Key} can be played first");
            // Stages 1, 2, 3 give the pairs (1, 2) and (2, 3), so a PreStageId of 1 at stage 3 is
            // reported. The first row is in no pair as the later one; the count above covers it.
            foreach (var (before, next) in map.Zip(map.Skip(1)))
                if (next.PreStageId != before.Id) Fault(typeof(LevelStageConfig), next.Id, "PreStageId", "is not the stage before");
        }
        // Counting the cells in the layout itself keeps the limit right when somebody adds or
        // removes one.
        var cells = XDocument.Load(Project.FullPath(MapLayout)).Descendants("Use").Count(cell => (string?)cell.Attribute("name") == "StageItems");
        foreach (var chapter in Groups<LevelStageConfig>(row => row.ChapterId).Where(chapter => chapter.Key > 0))
            Require<ChapterConfig>(chapter.Count() <= cells,
                $"Chapter {chapter.Key} has {chapter.Count()} stages, and its map places for {cells}: the others could never be played");
        foreach (var stage in Groups<ChapterChestConfig>(row => row.StageId))
        {
            // The count is needed as well, because IsInOrder is content with 1, 2 or with no rows.
            Require<ChapterChestConfig>(IsInOrder(stage.Select(row => row.ChestIndex), 1) && stage.Count() == 3,
                $"Stage {stage.Key} does not have stars 1 to 3");
            Require<ChapterChestConfig>(stage.Count(row => row.Rewards.Count > 0) <= 1, $"Stage {stage.Key} has more than one chest");
        }
        // These are constants because the pattern in the next rule accepts nothing else.
        const int survive = (int)TaskConditionType.TCT_Total_LevelTime, win = (int)TaskConditionType.TCT_Total_LevelClear;
        RequireEach<ChapterChestConfig>("TaskType", row => row.TaskType is survive or win, "never makes progress");
        // The target must be below the limit, not equal to it: with a TimeLimit of 90, 89 passes
        // and 90 is reported.
        RequireEach<ChapterChestConfig>("Target", row => row.TaskType != survive || row.Target < book.Rows<LevelStageConfig>()[row.StageId].TimeLimit,
            "lasts longer than the stage");
    }

    private void CheckWaves(LevelGenConfig row, ELevelType type)
    {
        void Check(string column, bool holds, string text)
        {
            if (!holds) Fault(typeof(LevelGenConfig), row.LevelGenId, column, text);
        }

        var waves = row.MonsterList.Select(entry => entry.Wave).Distinct().Order();
        // A wave may contain entries of weight 0 as long as the sum is above 0. An empty
        // MonsterList passes, so the cases below test for that where it matters.
        Check("MonsterList", row.MonsterList.GroupBy(entry => entry.Wave).All(wave => wave.Sum(entry => entry.Weight) > 0),
            "has a wave without weight");
        switch (type)
        {
            case ELevelType.PveSurvival:
                // With three entries in WaveSeconds, the waves must be exactly 1, 2 and 3. A
                // missing wave 2 and a surplus wave 4 are both reported.
                Check("MonsterList", row.WaveSeconds.Count > 0 && waves.SequenceEqual(Enumerable.Range(1, row.WaveSeconds.Count)),
                    "has not one mix for each wave");
                Check("FinalWaveMonsters", row.FinalWaveMonsters.Count == 2, "is not a usual and a rare unit");
                Check("EliteList", row.EliteList.Count > 0 && row.BossList.Count > 0 && row.MonsterGroups.Count > 0 && row.EventDelays.Count > 0,
                    "or another list of a survival level is empty");
                break;
            case ELevelType.PveChallenge or ELevelType.PveEndless or ELevelType.PveGuard:
                Check("MonsterList", row.MonsterList.Count > 0, "is empty, and the battle would never begin");
                Check("WaveSeconds", row.WaveSeconds.Count > 0 && row.EliteList.Count > 0 && row.BossList.Count > 0,
                    "or the times of elites and bosses are missing");
                break;
            // The condition applies to both types. Without a quota there is no last monster to
            // compare with, and the row skips this case.
            case ELevelType.PveTower or ELevelType.PveIdleBattle when row.QuotaList.Count > 0:
                // No more units come once the number of monsters in the quota has appeared. At first 2.15 × SpawnRate of them come per second.
                var quotaSeconds = row.QuotaList[0].Value / (2.15f * row.SpawnRate);
                // A quota of 129 at a SpawnRate of 1.5 is used up after 129 / 3.225, about 40
                // seconds. An elite at 30 passes, and one at 45 is reported.
                Check("BossList", row.EliteList.Concat(row.BossList).All(spawn => spawn.Time < quotaSeconds),
                    "or an elite comes after the last monster, which is never");
                break;
            case ELevelType.PveSoloBoss or ELevelType.PveWorldBoss:
                Check("BossList", row.BossList.Count == 1, "needs one boss: the level ends with the first");
                break;
            case ELevelType.PveBoss:
                Check("EliteList", row.EliteList.Count == row.BossList.Count && row.EliteList.All(spawn => Monsters.GradeOf(spawn.UnitId) == UnitConfig.Boss),
                    "needs a boss for every time of the other list");
                break;
        }
        // This stands after the switch because it concerns types that have no case there, too.
        var hasRoomBoss = row.Units.Any(unit => unit == UnitIds.Geode);
        Check("BossList", !hasRoomBoss || type is ELevelType.PveSurvival or ELevelType.PveChallenge,
            "has a boss that stops the clock, which only survival and challenge levels start again");
    }
}
