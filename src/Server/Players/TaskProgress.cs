using static Data.TaskConditionType;

namespace Server;

/// <summary>Updates the progress of the player's tasks. A finished task stays finished and keeps its progress, whatever the player loses later.</summary>
internal static class TaskProgress
{
    /// <summary>Updates the tasks of a day or a week, and adds those that are new.</summary>
    private static TaskListData Update<TRow>(Account account, TaskListData list, TaskCounts counts, List<TRow> rows) where TRow : TaskConfig
    {
        foreach (var row in rows)
        {
            var task = list.Tasks.Find(task => task.Id == row.Id);
            if (task is null) list.Tasks.Add(task = new TaskState { Id = row.Id });
            // These tasks come again and again. When everything is at its highest level they count as done, as they could not be finished any more.
            var (progress, isReached) =
                IsAtTop(account, row.TaskType) ? (row.Goal, true) : Measure(account, counts, row.TaskType, row.Goal, param: 0);
            if (isReached || task.State == DailyTaskState.Init) task.Progress = progress;
            if (isReached && task.State == DailyTaskState.Init) task.State = DailyTaskState.Finished;
        }
        return list;
    }

    public static TaskListData UpdateDaily(Account account) =>
        Update(account, account.DailyTasks, account.Today, DailyTaskConfigTable.Instance.GetAll());

    public static TaskListData UpdateWeekly(Account account) =>
        Update(account, account.WeekTasks, account.ThisWeek, WeekTaskConfigTable.Instance.GetAll());

    /// <summary>The tasks of the first days count everything since the first login, and end after a month.</summary>
    public static SevenTaskData UpdateSeven(Account account)
    {
        var data = account.SevenTasks;
        foreach (var row in AreSevenTasksRunning(data) ? SevenTaskConfigTable.Instance.GetAll() : [])
        {
            var task = data.Tasks.Find(task => task.Day == row.Day && task.Index == row.TaskIndex);
            if (task is null) data.Tasks.Add(task = new SevenTaskState { Day = row.Day, Index = row.TaskIndex });
            var (progress, isReached) = Measure(account, account.AllTime, row.TaskType, row.Target, row.TaskParam);
            if (isReached || task.State == DailyTaskState.Init) task.Progress = progress;
            if (isReached && task.State == DailyTaskState.Init) task.State = DailyTaskState.Finished;
        }
        return data;
    }

    public static AchievementData UpdateAchievements(Account account)
    {
        var data = account.Achievements;
        foreach (var row in AchievementConfigTable.Instance.GetAll())
        {
            var task = data.Achievements.Find(task => task.Id == row.Id);
            if (task is null) data.Achievements.Add(task = new AchievementTaskState { Id = row.Id });
            var (progress, isReached) = Measure(account, account.AllTime, row.TaskType, row.Target, row.TaskParam);
            if (isReached || task.State == AchievementState.Init) task.Progress = progress;
            if (isReached && task.State == AchievementState.Init) task.State = AchievementState.Finished;
        }
        return data;
    }

    public static bool AreSevenTasksRunning(SevenTaskData data) =>
        TimeHelper.LocalSecond < data.StartTime + SevenTaskData.Lifetime * TimeSpan.SecondsPerDay;

    private static bool IsQuality(int type) =>
        (TaskConditionType)type is TCT_Total_GetEquipItemByQuality or TCT_Total_GetHeroByQuality or TCT_Total_GetPetItemByQuality;

    /// <summary>Returns the progress of a task. Some conditions are counted, others depend on what the player owns.</summary>
    private static (int Progress, bool IsReached) Measure(Account account, TaskCounts counts, int type, int target, int param)
    {
        if ((TaskConditionType)type == TCT_Total_LevelClear)
        {
            var isCleared = account.Player.PveRecords.Stages.ContainsKey(target);
            return (isCleared ? 1 : 0, isCleared);
        }
        var bag = account.Player.DevelopmentData.PackageData;
        var progress = (TaskConditionType)type switch
        {
            TCT_Total_Shop when param > 0 => counts.ShopRows.GetValueOrDefault(param),
            TCT_Total_GetEquipItemByQuality => Best(bag.GetEquipment(), item => item.Config!.Quality),
            TCT_Total_GetHeroByQuality => Best(bag.GetHeroes(), item => item.Config!.Quality),
            TCT_Total_GetPetItemByQuality => Best(bag.GetPets(), item => item.Config!.Quality),
            TCT_Anyone_UpgradeHeroByLevel or TCT_Anyone_HeroLevel => Best(bag.GetHeroes(), item => item.EquipExt.Level),
            TCT_Anyone_PetLevel => Best(bag.GetPets(), item => item.EquipExt.Level),
            TCT_Total_HeroCount => bag.GetHeroes().Count,
            TCT_Total_PetCount => bag.GetPets().Count,
            TCT_Total_HeroLevel => bag.GetHeroes().Sum(item => item.EquipExt.Level),
            TCT_Total_HeroRefineLevel => bag.GetHeroes().Sum(item => item.EquipExt.Star),
            TCT_Total_PetLevel => bag.GetPets().Sum(item => item.EquipExt.Level),
            TCT_Total_TalentTreeLevel => account.Player.DevelopmentData.TalentData.Items.Values.Sum(node => node.Level),
            TCT_Total_FoxLevel => AnimalFoxConfigTable.Instance.Get(account.Player.UserAttributes.FoxId)?.Level ?? 0,
            _ => counts[(TaskConditionType)type],
        };
        // A quality is either reached or not, so that the progress is 1 or 0.
        if (IsQuality(type)) return (progress >= target ? 1 : 0, progress >= target);
        return ((int)Math.Min(progress, int.MaxValue), progress >= target);
    }

    /// <summary>Whether the task asks to upgrade something that has no higher level any more.</summary>
    private static bool IsAtTop(Account account, int type)
    {
        var bag = account.Player.DevelopmentData.PackageData;
        List<PackageItemData> items = (TaskConditionType)type switch
        {
            TCT_Total_UpgradeHero => bag.GetHeroes(),
            TCT_Total_UpgradeEquip => bag.GetEquippedEquipment(),
            _ => [],
        };
        return items.Count > 0 && items.TrueForAll(DevelopmentRules.IsAtMaxLevel);
    }

    private static int Best(List<PackageItemData> items, Func<PackageItemData, int> value) => items.Count == 0 ? 0 : items.Max(value);
}
