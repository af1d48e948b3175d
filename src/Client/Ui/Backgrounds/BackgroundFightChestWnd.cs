namespace Client;

/// <summary>Dims the battle behind a chest that was found in it.</summary>
public sealed class BackgroundFightChestWnd : BackdropWnd;
