namespace Client;

/// <summary>The statue or a hall of the temple where it stands. Every level makes it larger and brighter.</summary>
public sealed class TempleHallItem : TapCell
{
    private const float SmallestSize = 0.82f, GrowthOfLevel = 0.03f, SmallestGlow = 0.6f, GlowOfLevel = 0.12f, GrowTime = 0.6f;

    public UIImage ImageHall = null!;
    public UIElement Glow = null!, Plate = null!, ImageNofify = null!;
    public UIText TextLevel = null!, TextName = null!;

    /// <summary>In the order of the halls.</summary>
    private static readonly string[] Tones = ["fire", "lightning", "ice", "poison", "wind"];

    private int shownLevel = -1;

    /// <summary>Its node.</summary>
    [NotCopied]
    public int Node
    {
        get;
        set
        {
            field = value;
            this.Tone = ToneOf(value);
            ImageHall.Picture = $"bg/temple/{value}";
            if (ImageHall.Sprite is { } picture) ImageHall.Element.SizeDelta = picture.Size;
            TextName.Key = TampleConfigTable.Instance.Get(value, 0)?.Name;
            ShowLevel();
        }
    }

    /// <summary>Its name and level below it.</summary>
    public bool HasPlate
    {
        set => Plate.SetActive(value);
    }

    public bool Nofify
    {
        set => ImageNofify.SetActive(value);
    }

    /// <summary>Of the statue, a hall or one of its skills.</summary>
    public static string ToneOf(int node)
    {
        var hall = Array.IndexOf(AnimHashes.TampleElementIds, node - node % 10);
        return hall < 0 ? "gold" : Tones[hall];
    }

    /// <summary>As the player has raised it.</summary>
    private void ShowLevel()
    {
        var level = PlayerManager.Instance.PlayerData.DevelopmentData.TampleData.GetLevel(Node);
        TextLevel.Text = $"{level}";
        TextLevel.Tone = level > 0 ? this.Tone : "steel";
        ImageHall.Material = level == 0 ? UIMaterials.GreyMaterial : null;
        ImageHall.Colour = level == 0 ? UIMaterials.LockedColour : Colours.White;
        Glow.SetActive(level > 0);
        Glow.LocalScale = new Vector3(SmallestGlow + GlowOfLevel * level);
        var size = SmallestSize + GrowthOfLevel * level;
        if (shownLevel >= 0 && level > shownLevel) Tweens.Scale(ImageHall.Transform, size, GrowTime).From(size * 1.25f).Ease(Ease.OutBack).On(TweenClock.Unscaled);
        else if (level != shownLevel) ImageHall.Transform.LocalScale = new Vector3(size);
        shownLevel = level;
    }
}
