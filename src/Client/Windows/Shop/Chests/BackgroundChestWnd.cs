namespace Client;

/// <summary>The ground behind a chest that is opened, in the light of its kind.</summary>
public sealed class BackgroundChestWnd : BackdropWnd
{
    public UIElement RootChestAWnd = null!, RootChestBWnd = null!, RootChestCWnd = null!, RootChestDWnd = null!;

    public void SetChestAWnd() => Show(RootChestAWnd);

    public void SetChestBWnd() => Show(RootChestBWnd);

    public void SetChestCWnd() => Show(RootChestCWnd);

    public void SetChestDWnd() => Show(RootChestDWnd);
}
