namespace Client;

/// <summary>Materials that several windows use. Where one is missing, images are drawn without it.</summary>
public static class UIMaterials
{
    /// <summary>Colour for images with <see cref="GreyMaterial"/>: locked features and items appear in shades of night blue instead of grey.</summary>
    public static readonly Vector4 LockedColour = Colours.Hex("#8C9BFF");

    /// <summary>Darkens the whole screen except for a hole. The guide makes its own copies of it.</summary>
    public static Material? GuideMaskShader { get; private set; }

    public static Material? RedQualityMaterial { get; private set; }

    public static Material? PhantomQualityMaterial { get; private set; }

    /// <summary>Shades of grey, for what is locked, dead or over.</summary>
    public static Material? GreyMaterial { get; private set; }

    /// <summary>Lets the cover of a card crumble away. Each user makes its own copy.</summary>
    public static Material? FadeMaterial { get; private set; }

    /// <summary>Loads all materials. Called once, when the program starts.</summary>
    public static void Init()
    {
        GuideMaskShader = Load("hole");
        RedQualityMaterial = Load("red");
        PhantomQualityMaterial = Load("phantom");
        GreyMaterial = Load("grey");
        FadeMaterial = Load("fade");
    }

    private static Material? Load(string name) => AssetLoader.Instance.LoadAssetSync<Material>($"material/{name}").Result;
}
