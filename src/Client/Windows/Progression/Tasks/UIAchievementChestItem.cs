namespace Client;

/// <summary>A kind of achievements, and how much of it is done.</summary>
public sealed class UIAchievementChestItem : TapCell
{
    public UISlider SliderValue = null!;
    public UIText TextSlider = null!;
    public UIElement Nofify = null!;

    /// <param name="points">Points of the achievements that were claimed.</param>
    /// <param name="max">Points of all achievements of this kind.</param>
    /// <param name="canClaim">Whether something can be claimed.</param>
    public void Bind(int points, int max, bool canClaim)
    {
        SliderValue.Value = max < 1 ? 1 : (float)points / max;
        TextSlider.Text = $"{points}/{max}";
        Nofify.SetActive(canClaim);
    }
}
