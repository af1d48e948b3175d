namespace Client;

/// <summary>The chest of a stage in the row of all chests.</summary>
public sealed class UIChapterChestItem : UIView
{
    /// <summary>Of all chests but the one that the window is about. Their texts would be too small to read.</summary>
    private const float Small = 0.5f;

    public UIText TextName = null!, TextDesc = null!;
    public UIElement Root = null!, ImageFinished = null!, ImageReceived = null!;

    public ChapterChestConfig ChapterChestConfig { get; private set; } = null!;

    /// <summary>None before the stage was played.</summary>
    public ChapterChestData? ChapterChestItem { get; private set; }

    public AchievementState State => ChapterChestItem?.State ?? AchievementState.Init;

    public bool IsCurrent
    {
        set
        {
            Root.LocalScale = new Vector3(value ? 1 : Small);
            TextName.SetActive(value);
            TextDesc.SetActive(value);
        }
    }

    public void Bind(ChapterChestConfig row)
    {
        (ChapterChestConfig, ChapterChestItem) = (row, StageStars.Find(row.StageId, row.ChestIndex));
        TextName.Text = LanguageManager.Instance.GetValue(LevelStageConfigTable.Instance.Get(row.StageId)?.Name);
        TextDesc.Text = StageStars.Describe(row);
        ImageFinished.SetActive(State == AchievementState.Finished);
        ImageReceived.SetActive(State == AchievementState.Received);
        this.SetActive(true);
    }
}
