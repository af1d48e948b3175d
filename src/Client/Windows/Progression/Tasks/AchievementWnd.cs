namespace Client;

/// <summary>The achievements, in five kinds, and the chests for their points.</summary>
public sealed class AchievementWnd : WindowComponent
{
    /// <summary>The list of the kinds, and the list of the achievements of one kind. Only one of them is shown.</summary>
    public UIElement RootType = null!, RootDesc = null!;

    public UIElement Root = null!, ChestClose = null!, ChestOpen = null!;
    public UIScroll ScrollRect = null!;
    public UISlider SliderAchievement = null!;
    public UIText TextAchievement = null!, TextChest = null!;
    public UIButton ButtonChest = null!;
    public UIDailyTaskItem UIAchievementItem = null!;

    /// <summary>A button for each kind of achievements, in their order.</summary>
    public UIAchievementChestItem[] Kinds = null!;

    /// <summary>Stands for the list of all kinds. The kinds themselves count from 1.</summary>
    private const int AllKinds = 0;

    private AchievementData? data;

    /// <summary>Number of the kind whose achievements are listed, or <see cref="AllKinds"/>.</summary>
    private int kind;

    private static List<AchievementConfig> Rows => AchievementConfigTable.Instance.GetAll();

    private AchievementChestConfig? NextChest => TaskRules.NextChest(data!);

    public override void Init()
    {
        base.Init();
        LoadData<AchievementData>(Root, EOpCode.RequestAchievementCmd, new AchievementRequest(), answer =>
        {
            data = answer;
            ShowKind(kind);
        });
    }

    public override void OnRefresh()
    {
        if (data is null) return;
        SliderAchievement.Max = Rows.Sum(row => row.Points);
        SliderAchievement.Value = data.Points;
        TextAchievement.Text = $"{data.Points}/{SliderAchievement.Max}";
        var next = NextChest;
        ButtonChest.SetActive(next is not null);
        TextChest.Text = $"{next?.PointsNeeded}";
        ChestClose.SetActive(next is not null && data.Points < next.PointsNeeded);
        ChestOpen.SetActive(next is not null && data.Points >= next.PointsNeeded);
        foreach (var (index, cell) in Kinds.Index())
        {
            var rows = Rows.FindAll(row => row.Kind == index + 1);
            cell.Bind(
                rows.Where(row => StateOf(row.Id).State == AchievementState.Received).Sum(row => row.Points), rows.Sum(row => row.Points),
                rows.Exists(row => TaskRules.CheckClaim(data, row.Id) == Refusal.None));
        }
    }

    private AchievementTaskState StateOf(int id) => data!.Achievements.Find(task => task.Id == id) ?? new AchievementTaskState { Id = id };

    /// <summary>Whether an achievement is listed. An achievement that follows another one appears when the other was claimed.</summary>
    private bool IsListed(AchievementConfig row) => row.Kind == kind && (row.PreId < 1 || StateOf(row.PreId).State == AchievementState.Received);

    /// <summary>The state as a cell of the list shows it. Both enums have the same values.</summary>
    private DailyTaskState CellStateOf(AchievementConfig row) => (DailyTaskState)StateOf(row.Id).State;

    private void ShowKind(int chosen)
    {
        kind = chosen;
        OnRefresh();
        RootType.SetActive(kind == AllKinds);
        RootDesc.SetActive(kind != AllKinds);
        UIAchievementItem.Fill(Rows.Where(IsListed).OrderBy(row => UIDailyTaskItem.OrderOf(CellStateOf(row))), (cell, row) =>
            cell.Bind(new TaskRow(row), CellStateOf(row), StateOf(row.Id).Progress));
        ScrollRect.NormalizedPosition = Vector2.One;
    }

    private void OnClickButtonType(int chosen) => ShowKind(chosen);

    private void OnClickButtonReward(UIDailyTaskItem pressed)
    {
        var (list, task) = (data!, pressed.Task);
        ChangePlayer(EOpCode.RequestRewardAchievementCmd, new RewardAchievementRequest(task.Id), _ => TaskRules.DoClaim(list, task.Id), () =>
        {
            if (IsDestroyed) return;
            CoinsPoolManager.Instance.SpawnScroll(pressed.AchievementStateFinished.Position, SliderAchievement.Transform.Position, task.Points);
            ShowKind(kind);
        });
    }

    private void OnClickButtonChest()
    {
        if (data is not { } list || NextChest is not { } chest) return;
        if (list.Points < chest.PointsNeeded)
        {
            var rewards = chest.Rewards.ConvertAll(goods => new Reward(goods));
            Window<ItemToolTipWnd>.OpenAsync(tip => tip.BindReward(rewards, ButtonChest.Object, ItemToolTipWnd.Left));
            return;
        }
        ChangePlayer(EOpCode.RequestRewardAchievementChestCmd, new RewardAchievementChestRequest(chest.Id),
            player => TaskRules.DoOpen(player, list), rewards: chest.Rewards);
    }

    /// <summary>Returns from the achievements of a kind to the list of kinds, and closes the window from there.</summary>
    protected override void OnClickButtonClose()
    {
        if (kind != AllKinds)
        {
            ShowKind(AllKinds);
            return;
        }
        RedPointManager.Instance.Request();
        Window<AchievementWnd>.Close();
    }
}
