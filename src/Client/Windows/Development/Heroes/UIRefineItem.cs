namespace Client;

/// <summary>A star in a list, and what it gives.</summary>
public sealed class UIRefineItem : UIView
{
    public UIText TextStar = null!, TextDesc = null!;

    /// <summary>Total number of stars. Shown as the number within its colour, as in <see cref="StarRow"/>.</summary>
    public int Star
    {
        set
        {
            var (count, picture) = StarRow.Read(value);
            TextStar.Picture = picture;
            TextStar.Text = $"{count}";
        }
    }

    public bool Locked
    {
        set => TextDesc.Colour = value ? QualityColors.TextLocked : QualityColors.DefaultWhite;
    }

    public string Desc
    {
        set => TextDesc.Text = value;
    }
}
