namespace Client;

/// <summary>The land of a chapter, with a place for each of its stages along the road.</summary>
public sealed class UIStageItem : UIView
{
    public UIImage ImageBackground = null!;
    public StageItem[] StageItems = null!;

    /// <summary>Shows a chapter. Places that it does not need are empty.</summary>
    public void Bind(ChapterConfig chapter, IReadOnlyList<LevelStageConfig> stages)
    {
        ImageBackground.Load(chapter.Icon);
        for (var i = 0; i < StageItems.Length; i++)
        {
            if (i < stages.Count) StageItems[i].Bind(stages[i], i + 1);
            else StageItems[i].SetActive(false);
        }
    }
}
