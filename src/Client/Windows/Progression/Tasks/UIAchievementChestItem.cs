namespace Client;

/// <summary>A kind of achievements, and how much of it is done.</summary>
public sealed class UIAchievementChestItem : TapCell
{
    public UISlider SliderValue = null!;
    public UIText TextSlider = null!;
    public UIElement Nofify = null!;

    /// <param name="points">Points of the achievements that were claimed.</param>
    /// <param name="most">Points of all achievements of this kind.</param>
    /// <param name="hasNews">Whether something can be claimed.</param>
    public void Bind(int points, int most, bool hasNews)
    {
        SliderValue.Value = most < 1 ? 1 : (float)points / most;
        TextSlider.Text = $"{points}/{most}";
        Nofify.SetActive(hasNews);
    }
}
