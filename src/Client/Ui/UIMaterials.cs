namespace Client;

/// <summary>Materials that windows share. Without one of them, images are drawn as usual.</summary>
public static class UIMaterials
{
    /// <summary>With the grey material: what is locked keeps its light and dark in night blue.</summary>
    public static readonly Vector4 LockedColour = Colours.Of("#8C9BFF");

    /// <summary>Everything dark but a hole: the guide makes its own copies.</summary>
    public static Material? GuideMaskShader { get; private set; }

    public static Material? RedQualityMaterial { get; private set; }

    public static Material? PhantomQualityMaterial { get; private set; }

    /// <summary>For what is locked, dead or over.</summary>
    public static Material? GreyMaterial { get; private set; }

    /// <summary>Each user makes its own copy.</summary>
    public static Material? FadeMaterial { get; private set; }

    /// <summary>Once at the start of the program.</summary>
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
