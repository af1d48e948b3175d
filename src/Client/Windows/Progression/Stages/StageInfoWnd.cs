namespace Client;

/// <summary>Shows a stage before the battle: its foes, the conditions for its stars, and its rewards. The battle starts from here.</summary>
public sealed class StageInfoWnd : WindowComponent
{
    private const int MaxFoes = 5;

    /// <summary><see cref="ItemConfig.SubType"/> of materials that are not shown before the battle.</summary>
    private const int HiddenMaterial = 2;

    public StageTargetItem[] InstanceTargetArray = null!;
    public UIText TextName = null!, TextLock = null!;

    /// <summary>The buttons for a battle and for a sweep.</summary>
    public UIElement Answers = null!;

    public UIImage ImagePlace = null!;
    public RewardItem RewardItem = null!;
    public StageFoeItem StageFoeItem = null!;
    public UIButton ButtonSweep = null!;
    public PriceItem PriceChallenge = null!, PriceSweep = null!;

    private LevelStageConfig? stage;

    public void BindStageIndex(int stageId)
    {
        stage = LevelStageConfigTable.Instance.Get(stageId);
        if (stage is null) return;
        TextName.Key = stage.Name;
        ImagePlace.Load(ChapterConfigTable.Instance.Get(stage.ChapterId)?.Icon ?? "");
        TextLock.Text = StageStars.LockedText(stage);
        TextLock.SetActive(TextLock.Text != "");
        Answers.SetActive(TextLock.Text == "");
        ButtonSweep.Interactable = StageStars.IsCleared(stageId);
        PriceChallenge.Show(stage.Cost is { } cost ? [cost] : []);
        PriceSweep.Show(BattleRules.PriceOfSweep(stage));
        for (var i = 0; i < InstanceTargetArray.Length; i++)
        {
            if (ChapterChestConfigTable.Instance.Get(stageId, i + 1) is { } star) InstanceTargetArray[i].Bind(star);
        }
        ShowFoes(stageId);
        // Without numbers, which depend on the battle.
        RewardItem.Fill(DropsOf(stage), static (cell, reward) => cell.ShowKind(reward));
    }

    /// <summary>Shows the foes in a row, the strongest in the middle.</summary>
    private void ShowFoes(int stageId)
    {
        var row = new LinkedList<UnitConfig>();
        foreach (var foe in StageFoeItem.FoesOf(stageId).Take(MaxFoes))
        {
            if (row.Count % 2 == 0) row.AddLast(foe);
            else row.AddFirst(foe);
        }
        StageFoeItem.Fill(row, static (cell, foe) => cell.Bind(foe));
    }

    /// <summary>Returns everything that the stage can give, except materials that are not shown beforehand.</summary>
    private static List<Reward> DropsOf(LevelStageConfig stage)
    {
        var drops = DropRoller.CollectLevelDrops(stage.Id) ?? [];
        DropRoller.AddFixedDrops(drops, stage.WinDrops);
        DropRoller.AddFixedDrops(drops, stage.LoseDrops);
        if (!StageStars.IsCleared(stage.Id)) DropRoller.AddFixedDrops(drops, stage.DropIds);
        return DropRoller.SortRewards(DropRoller.BuildRewardList(drops).FindAll(reward => !IsHidden(reward)));
    }

    private static bool IsHidden(Reward reward) => reward.MainType == (int)ERewardMainType.Item
        && ItemConfigTable.Instance.Get(reward.SubType) is null or { MainType: (int)EItemMain.MATERIAL, SubType: HiddenMaterial };

    private void OnClickButtonChallenge()
    {
        if (stage is not { } wanted || !BattleEntry.CheckCost(wanted.Cost)) return;
        QueryServer(EOpCode.RequestIntoPveLevelCmd, new IntoPveLevelRequest(wanted.Id), _ =>
        {
            // If the player has closed the window in the meantime, he does not want to fight any more.
            if (!IsDestroyed) BattleEntry.Start(wanted.Id);
        });
    }

    private void OnClickButtonSweep()
    {
        if (stage is { } wanted) BattleEntry.Sweep(wanted.Id, attempts: null);
    }
}
