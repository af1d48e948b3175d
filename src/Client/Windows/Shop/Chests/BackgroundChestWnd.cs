namespace Client;

/// <summary>The ground behind a chest that is opened, in the light of its kind.</summary>
public sealed class BackgroundChestWnd : BackdropWnd
{
    public UIElement RootChestAWnd = null!, RootChestBWnd = null!, RootChestCWnd = null!, RootChestDWnd = null!, Light = null!;

    public void SetChestAWnd() => Show(RootChestAWnd);

    public void SetChestBWnd() => Show(RootChestBWnd);

    public void SetChestCWnd() => Show(RootChestCWnd);

    public void SetChestDWnd() => Show(RootChestDWnd);

    /// <summary>A beam rises out of the chest in the tone of what comes up in it.</summary>
    public void Shine(EItemQuality quality)
    {
        Light.Tone = QualityColors.GetTone(quality);
        Light.SetActive(true);
        Light.RestartTweens();
    }

    public void Dim() => Light.SetActive(false);
}
