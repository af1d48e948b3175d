namespace Client;

/// <summary>Pauses the battle as long as any window asks the player for a decision.</summary>
public static class BattlePause
{
    private static readonly List<WindowComponent> Asking = [];

    public static bool IsHeld => Asking.Exists(window => !window.IsDestroyed);

    public static void Hold(WindowComponent window)
    {
        if (!Asking.Contains(window)) Asking.Add(window);
        GameLevel.Instance?.SetPaused(true);
        Window<FightWarningWnd>.Instance?.HideCanvasGroup();
    }

    /// <summary>Lets the battle go on when no other window holds it, unless it is over.</summary>
    public static void Release(WindowComponent window)
    {
        Asking.RemoveAll(asking => asking == window || asking.IsDestroyed);
        if (IsHeld) return;
        if (GameLevel.Instance is { State: ELevelState.Gameing } level) level.Resume();
        Window<FightWarningWnd>.Instance?.ShowCanvasGroup();
    }
}
