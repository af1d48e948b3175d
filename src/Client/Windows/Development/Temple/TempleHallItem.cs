namespace Client;

/// <summary>The statue or a hall in the picture of the temple. Every level makes it larger and brighter.</summary>
public sealed class TempleHallItem : TapCell
{
    private const float MinSize = 0.82f, GrowthPerLevel = 0.03f, MinGlow = 0.6f, GlowPerLevel = 0.12f, GrowTime = 0.6f;

    public UIImage ImageHall = null!;
    public UIElement Glow = null!, Plate = null!, ImageNofify = null!;
    public UIText TextLevel = null!, TextName = null!;

    /// <summary>Tones of the halls, in the order of <see cref="NodeIds.Halls"/>.</summary>
    private static readonly string[] Tones = ["fire", "lightning", "ice", "poison", "wind"];

    private int shownLevel = -1;

    /// <summary>Id of the node that the cell shows.</summary>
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

    /// <summary>Whether name and level are shown below the building.</summary>
    public bool HasPlate
    {
        set => Plate.SetActive(value);
    }

    public bool Nofify
    {
        set => ImageNofify.SetActive(value);
    }

    /// <summary>Returns the tone of the statue, a hall or a skill.</summary>
    public static string ToneOf(int node)
    {
        // The ids of a hall's skills are its own id plus 1 to 4.
        var hall = Array.IndexOf(NodeIds.Halls, node - node % 10);
        return hall < 0 ? "gold" : Tones[hall];
    }

    /// <summary>Shows the level that the player has reached.</summary>
    private void ShowLevel()
    {
        var level = PlayerManager.Instance.PlayerData.DevelopmentData.TampleData.GetLevel(Node);
        TextLevel.Text = $"{level}";
        TextLevel.Tone = level > 0 ? this.Tone : "steel";
        ImageHall.Material = level == 0 ? UIMaterials.GreyMaterial : null;
        ImageHall.Colour = level == 0 ? UIMaterials.LockedColour : Colours.White;
        Glow.SetActive(level > 0);
        Glow.LocalScale = new Vector3(MinGlow + GlowPerLevel * level);
        var size = MinSize + GrowthPerLevel * level;
        var hasGrown = shownLevel >= 0 && level > shownLevel;
        if (hasGrown) Tweens.Scale(ImageHall.Transform, size, GrowTime).From(size * 1.25f).Ease(Ease.OutBack).On(TweenClock.Unscaled);
        else if (level != shownLevel) ImageHall.Transform.LocalScale = new Vector3(size);
        shownLevel = level;
    }
}
