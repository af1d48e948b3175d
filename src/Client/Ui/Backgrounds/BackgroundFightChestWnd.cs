namespace Client;

/// <summary>The battle, dimmed, behind a chest that was found in it.</summary>
public sealed class BackgroundFightChestWnd : BackdropWnd;
