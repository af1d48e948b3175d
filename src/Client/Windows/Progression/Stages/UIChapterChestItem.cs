namespace Client;

/// <summary>The chest for a star of a stage, in the row of all chests.</summary>
public sealed class UIChapterChestItem : ChestLadderItem
{
    public ChapterChestConfig ChapterChestConfig { get; private set; } = null!;

    /// <summary>The player's record of the chest; null before the stage was played.</summary>
    public ChapterChestData? ChapterChestItem { get; private set; }

    public override AchievementState State => ChapterChestItem?.State ?? AchievementState.Init;

    public override List<GoodsEntry> Rewards => ChapterChestConfig.Rewards;

    public override string Description => $"{TextName.Text}: {TextDesc.Text}";

    public void Bind(ChapterChestConfig row)
    {
        ChapterChestConfig = row;
        ChapterChestItem = StageStars.Find(row.StageId, row.ChestIndex);
        TextName.Key = LevelStageConfigTable.Instance.Get(row.StageId)?.Name;
        TextDesc.Text = StageStars.Describe(row);
        ShowState();
        this.SetActive(true);
    }
}
