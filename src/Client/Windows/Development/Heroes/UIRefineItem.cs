namespace Client;

/// <summary>A star that brings a card, and what the card does.</summary>
public sealed class UIRefineItem : UIView
{
    public UIText TextStar = null!, TextDesc = null!;

    /// <summary>Counted anew in each colour, as the hero's own stars are.</summary>
    public int Star
    {
        set
        {
            var (count, picture) = StarRow.Read(value);
            (TextStar.Picture, TextStar.Text) = (picture, $"{count}");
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
