namespace Client;

/// <summary>The map of a chapter, with its stages along the road.</summary>
public sealed class UIStageItem : UIView
{
    /// <summary>The boss of every fifth stage is shown on the map.</summary>
    private const int BossInterval = 5;

    public UIImage ImageBackground = null!;
    public StageItem[] StageItems = null!;

    /// <summary>Shows a chapter, and hides the stages that it does not need.</summary>
    public void Bind(ChapterConfig chapter, IReadOnlyList<LevelStageConfig> stages)
    {
        ImageBackground.Load(chapter.Icon);
        for (var i = 0; i < StageItems.Length; i++)
        {
            if (i < stages.Count) StageItems[i].Bind(stages[i], $"{chapter.Index}-{i + 1}", showsBoss: (i + 1) % BossInterval == 0);
            else StageItems[i].SetActive(false);
        }
    }
}
