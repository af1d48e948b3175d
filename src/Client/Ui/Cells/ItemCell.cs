namespace Client;

/// <summary>A square that holds one thing: its icon in a frame of its quality, and a number. It comes in all sizes.</summary>
public abstract class ItemCell : TapCell
{
    /// <summary>From this size on the number is larger too.</summary>
    private const float Large = 220;

    public UIImage ImageIcon = null!;
    public UIText TextCount = null!;
    public UIElement ImageSpecialQualitySR = null!, ImageSpecialQualitySSR = null!;

    /// <summary>The address of its picture.</summary>
    public virtual string Icon
    {
        set => ImageIcon.Load(value);
    }

    /// <summary>Within the highest quality: 1 and 2 carry a badge.</summary>
    public int SpecialQuality
    {
        set
        {
            ImageSpecialQualitySR.SetActive(value == 1);
            ImageSpecialQualitySSR.SetActive(value == 2);
        }
    }

    protected UIElement Element => (UIElement)Transform;

    /// <summary>An empty cell again.</summary>
    public virtual void OnReset()
    {
        ImageIcon.Load("");
        ImageIcon.Material = null;
        TextCount.Text = "";
        SpecialQuality = 0;
        Element.Tone = null;
    }

    /// <summary>Its frame; what is no quality changes nothing.</summary>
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

    protected override void WhenSizeChanged() => TextCount.Style = Element.Size.X > Large ? "number" : "tiny";
}
