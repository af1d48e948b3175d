namespace Client;

/// <summary>The backdrop of a chest that is being opened. Variant A is for chests with equipment, B for heroes, C for pets and D for runes.</summary>
public sealed class BackgroundChestWnd : BackdropWnd
{
    public UIElement RootChestAWnd = null!, RootChestBWnd = null!, RootChestCWnd = null!, RootChestDWnd = null!, Light = null!;

    public void SetChestAWnd() => Show(RootChestAWnd);

    public void SetChestBWnd() => Show(RootChestBWnd);

    public void SetChestCWnd() => Show(RootChestCWnd);

    public void SetChestDWnd() => Show(RootChestDWnd);

    /// <summary>Lets a beam of light rise out of the chest, in the colour of a quality.</summary>
    public void Shine(EItemQuality quality)
    {
        Light.Tone = QualityColors.GetTone(quality);
        Light.SetActive(true);
        Light.RestartTweens();
    }

    public void Dim() => Light.SetActive(false);
}
