namespace Client;

/// <summary>An element with the points that the player has in it, and the stars that they are worth.</summary>
public sealed class UIFormationItem : UIView
{
    public UIText TextValue = null!;
    public UIElement[] Stars = null!;

    public string Value
    {
        set => TextValue.Text = value;
    }

    public int Star
    {
        set
        {
            for (var i = 0; i < Stars.Length; i++) Stars[i].SetActive(i < value);
        }
    }

    /// <summary>Fills the cells of the five elements.</summary>
    /// <param name="items">Fire first, wind last.</param>
    /// <param name="cards">All that the hero owns.</param>
    public static void Show(UIFormationItem[] items, IEnumerable<MagicConfig> cards)
    {
        var points = MagicPointHelper.Count(cards);
        for (var i = 0; i < items.Length; i++)
            (items[i].Value, items[i].Star) = (MagicPointHelper.GetMagicProgressText(points[i + 1]), MagicPointHelper.GetMagicStars(points[i + 1]));
    }
}
