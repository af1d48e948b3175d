namespace Client;

/// <summary>The land of a chapter, with a place for each of its stages along the road.</summary>
public sealed class UIStageItem : UIView
{
    /// <summary>In the middle and at the end of a chapter bosses can be seen from afar.</summary>
    private const int BossPause = 5;

    public UIImage ImageBackground = null!;
    public StageItem[] StageItems = null!;

    /// <summary>Shows a chapter. Places that it does not need are empty.</summary>
    public void Bind(ChapterConfig chapter, IReadOnlyList<LevelStageConfig> stages)
    {
        ImageBackground.Load(chapter.Icon);
        for (var i = 0; i < StageItems.Length; i++)
        {
            if (i < stages.Count) StageItems[i].Bind(stages[i], $"{chapter.Index}-{i + 1}", showsBoss: (i + 1) % BossPause == 0);
            else StageItems[i].SetActive(false);
        }
    }
}
