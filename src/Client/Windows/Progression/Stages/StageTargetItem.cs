namespace Client;

/// <summary>A star of a stage and its condition.</summary>
public sealed class StageTargetItem : UIView
{
    public UIElement ImageWon = null!;
    public UIText TextDesc = null!;

    public void Bind(ChapterChestConfig star)
    {
        ImageWon.SetActive(StageStars.IsWon(star.StageId, star.ChestIndex));
        TextDesc.Text = StageStars.Describe(star);
    }
}
