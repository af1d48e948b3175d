namespace Client;

/// <summary>Shows stars in a row of five. The sixth starts the row again in another colour.</summary>
public sealed class StarRow : UIView
{
    /// <summary>Number of stars in one colour.</summary>
    public const int StarsPerRow = 5;

    private const int ColourCount = 4;

    public UIImage[] ImagesStar = null!;

    /// <summary>Whether empty stars are shown, too.</summary>
    public bool ShowsEmpty;

    public int Star
    {
        set
        {
            var (count, picture) = Read(value);
            for (var i = 0; i < StarsPerRow; i++)
            {
                var isFilled = i < count;
                ImagesStar[i].Picture = isFilled ? picture : "icon/star/none";
                ImagesStar[i].SetActive(isFilled || ShowsEmpty);
            }
        }
    }

    /// <summary>Returns how many stars of the row are filled, and the picture in their colour.</summary>
    public static (int Count, string Picture) Read(int star)
    {
        var colour = Math.Clamp((star - 1) / StarsPerRow, 0, ColourCount - 1);
        return (star - StarsPerRow * colour, $"icon/star/{colour + 1}");
    }
}
