using static Data.TaskConditionType;

namespace Client;

/// <summary>A task with its progress and its rewards.</summary>
public sealed class UIDailyTaskItem : UIView
{
    /// <summary>For each kind of task its icon, and the action that leads to where it can be done.</summary>
    private static readonly Dictionary<TaskConditionType, (string Icon, Action? Go)> Kinds = new()
    {
        [TCT_Total_LevelClear] = ("conqueror:gold", UIHelper.GoToAdventure),
        [TCT_Total_Login] = ("calendar:red", null),
        [TCT_Total_Shop] = ("shopping-cart:green", UIHelper.GoToChests),
        [TCT_Total_ChallengeLevel] = ("crossed-swords:gold", UIHelper.GoToAdventure),
        [TCT_Total_UpgradeEquip] = ("anvil:steel", UIHelper.GoToBag),
        [TCT_Total_UpgradeHero] = ("biceps:fire", UIHelper.GoToBag),
        [TCT_Total_KillerMonster] = ("death-skull:snow", UIHelper.GoToAdventure),
        [TCT_Total_KillerElite] = ("death-skull:red", UIHelper.GoToAdventure),
        [TCT_Total_KillerBoss] = ("crowned-skull:gold", UIHelper.GoToAdventure),
        [TCT_Total_CostGold] = ("two-coins:gold", UIHelper.GoToBag),
        [TCT_Total_MakeEquip] = ("gear-hammer:gold", UIHelper.GoToWorkshop),
        [TCT_Total_DecomposeEquip] = ("recycle:green", UIHelper.GoToBag),
        [TCT_Total_QuickHookReward] = ("campfire:fire", UIHelper.GoToCamp),
        [TCT_Total_GetEquipItemByQuality] = ("swords-emblem:epic", UIHelper.GoToChests),
        [TCT_Total_GetHeroByQuality] = ("person:blue", static () => UIHelper.GoTo(AccessTypes.HeroShop)),
    };

    /// <summary>Width of the description without rewards, and the width that each reward beside it takes.</summary>
    private const float DescWidth = 800, RewardWidth = 156;

    private Action? go;

    public UIImage ImageIcon = null!;
    public UIText TextDesc = null!, TextSlider = null!, TextExp = null!;
    public UISlider SliderValue = null!;
    public UIElement AchievementStateInit = null!, AchievementStateFinished = null!, AchievementStateReceived = null!, ImageWait = null!;
    public UIButton ButtonGo = null!;
    public RewardItem RewardItem = null!;

    /// <summary>Raised when the player claims the rewards.</summary>
    public UIEvent PointerClick = new();

    [NotCopied] public TaskRow Task { get; private set; } = null!;

    public void Bind(TaskRow task, DailyTaskState state, int progress)
    {
        Task = task;
        (ImageIcon.Picture, go) = Kinds.GetValueOrDefault(task.Condition, ("scroll-unfurled:gold", null));
        // No button for packs of an event: they are sold in the same window.
        if (task is { Condition: TCT_Total_Shop, Param: 0 }) go = null;
        // No chest contains gear of the highest quality: it is made in the forge, which the bag leads to.
        if (task is { Condition: TCT_Total_GetEquipItemByQuality, Target: (int)EItemQuality.PHANTOM }) go = UIHelper.GoToBag;
        ButtonGo.SetActive(go is not null);
        ImageWait.SetActive(go is null);
        TextDesc.Text = task.Description;
        TextSlider.Text = task.Write(progress);
        TextExp.Text = $"+{task.Points}";
        TextExp.SetActive(task.Points > 0);
        TextDesc.Element.SizeDelta = TextDesc.Element.SizeDelta with { X = DescWidth - RewardWidth * task.Rewards.Count };
        SliderValue.Value = task.ShareOf(progress);
        RewardItem.Fill(task.Rewards);
        AchievementStateInit.SetActive(state == DailyTaskState.Init);
        AchievementStateFinished.SetActive(state == DailyTaskState.Finished);
        AchievementStateReceived.SetActive(state == DailyTaskState.Received);
    }

    /// <summary>Order in the list: tasks that can be claimed come first, those already claimed last.</summary>
    public static int OrderOf(DailyTaskState state) => state switch { DailyTaskState.Finished => 0, DailyTaskState.Init => 1, _ => 2 };

    private void OnClickButtonClaim() => PointerClick.Raise(Object);

    private void OnClickButtonGo() => go?.Invoke();
}
