namespace Client;

/// <summary>Base class of square cells for one item: its icon in a frame of its quality, and a number.</summary>
public abstract class ItemCell : TapCell
{
    /// <summary>Cells that are wider than this show the number in a larger font.</summary>
    private const float MinLargeWidth = 220;

    public UIImage ImageIcon = null!;
    public UIText TextCount = null!;
    public UIElement ImageSpecialQualitySR = null!, ImageSpecialQualitySSR = null!;

    /// <summary>Address of the picture.</summary>
    public virtual string Icon
    {
        set => ImageIcon.Load(value);
    }

    /// <summary>Rank within the highest quality: 1 and 2 have a badge.</summary>
    public int SpecialQuality
    {
        set
        {
            ImageSpecialQualitySR.SetActive(value == 1);
            ImageSpecialQualitySSR.SetActive(value == 2);
        }
    }

    protected UIElement Element => (UIElement)Transform;

    /// <summary>Empties the cell.</summary>
    public virtual void OnReset()
    {
        ImageIcon.Load("");
        ImageIcon.Material = null;
        TextCount.Text = "";
        SpecialQuality = 0;
        Element.Tone = null;
    }

    /// <summary>Gives the cell the frame of a quality. Values outside the enumeration are ignored.</summary>
    protected void ShowQuality(EItemQuality quality)
    {
        if (quality is < EItemQuality.WHITE or > EItemQuality.PHANTOM) return;
        Element.Tone = QualityColors.GetTone(quality);
        ImageIcon.Material = quality switch
        {
            EItemQuality.RED => UIMaterials.RedQualityMaterial,
            EItemQuality.PHANTOM => UIMaterials.PhantomQualityMaterial,
            _ => null,
        };
    }

    protected override void WhenSizeChanged() => TextCount.Style = Element.Size.X > MinLargeWidth ? "number" : "tiny";
}
