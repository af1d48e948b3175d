namespace Client;

/// <summary>Pauses the battle as long as any window holds it, for example to ask the player for a decision. Warnings are hidden meanwhile.</summary>
public static class BattlePause
{
    private static readonly List<WindowComponent> Holders = [];

    public static bool IsHeld => Holders.Exists(window => !window.IsDestroyed);

    public static void Hold(WindowComponent window)
    {
        if (!Holders.Contains(window)) Holders.Add(window);
        GameLevel.Instance?.SetPaused(true);
        Window<FightWarningWnd>.Instance?.HideCanvasGroup();
    }

    /// <summary>Lets the battle go on when no other window holds it, unless it is over.</summary>
    public static void Release(WindowComponent window)
    {
        Holders.RemoveAll(holder => holder == window || holder.IsDestroyed);
        if (IsHeld) return;
        if (GameLevel.Instance is { State: ELevelState.Gameing } level) level.Resume();
        Window<FightWarningWnd>.Instance?.ShowCanvasGroup();
    }
}
