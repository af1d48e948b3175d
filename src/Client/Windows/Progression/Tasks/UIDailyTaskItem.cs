using static Data.TaskConditionType;

namespace Client;

/// <summary>A task: how far the player is, and what he gets for it.</summary>
public sealed class UIDailyTaskItem : UIView
{
    private static readonly Dictionary<TaskConditionType, string> Icons = new()
    {
        [TCT_Total_LevelClear] = "conqueror:gold",
        [TCT_Total_Login] = "calendar:red",
        [TCT_Total_Shop] = "shopping-cart:green",
        [TCT_Total_ChallengeLevel] = "crossed-swords:gold",
        [TCT_Total_UpgradeEquip] = "anvil:steel",
        [TCT_Total_UpgradeHero] = "biceps:fire",
        [TCT_Total_KillerMonster] = "death-skull:snow",
        [TCT_Total_KillerElite] = "death-skull:red",
        [TCT_Total_KillerBoss] = "crowned-skull:gold",
        [TCT_Total_CostGold] = "two-coins:gold",
        [TCT_Total_MakeEquip] = "gear-hammer:gold",
        [TCT_Total_DecomposeEquip] = "recycle:green",
        [TCT_Total_QuickHookReward] = "campfire:fire",
        [TCT_Total_GetEquipItemByQuality] = "swords-emblem:epic",
        [TCT_Total_GetHeroByQuality] = "person:blue",
    };

    public UIImage ImageIcon = null!;
    public UIText TextDesc = null!, TextSlider = null!, TextExp = null!;
    public UISlider SliderValue = null!;
    public UIElement AchievementStateInit = null!, AchievementStateFinished = null!, AchievementStateReceived = null!;
    public RewardItem RewardItem = null!;

    /// <summary>The player claims what it gives.</summary>
    public UIEvent PointerClick = new();

    [NotCopied] public TaskRow Task { get; private set; } = null!;

    public void Bind(TaskRow task, DailyTaskState state, int progress)
    {
        Task = task;
        ImageIcon.Picture = Icons.GetValueOrDefault(task.Condition, "scroll-unfurled:gold");
        (TextDesc.Text, TextSlider.Text, TextExp.Text) = (task.Description, task.Write(progress), $"+{task.Points}");
        TextExp.SetActive(task.Points > 0);
        SliderValue.Value = task.ShareOf(progress);
        RewardItem.Fill(task.Rewards, static (cell, goods) => cell.Reward = new Reward(goods));
        AchievementStateInit.SetActive(state == DailyTaskState.Init);
        AchievementStateFinished.SetActive(state == DailyTaskState.Finished);
        AchievementStateReceived.SetActive(state == DailyTaskState.Received);
    }

    /// <summary>What can be claimed comes first, what is done with last.</summary>
    public static int OrderOf(DailyTaskState state) => state switch { DailyTaskState.Finished => 0, DailyTaskState.Init => 1, _ => 2 };

    private void OnClickButtonClaim() => PointerClick.Raise(Object);
}
