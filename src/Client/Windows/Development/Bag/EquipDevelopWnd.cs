namespace Client;

/// <summary>The forge: pages that take equipment apart, improve it, and merge materials and runes.</summary>
public sealed class EquipDevelopWnd() : DevelopWnd(nameof(EquipDecomposeWnd), nameof(EquipBreakWnd), nameof(EquipMergeWnd), nameof(RuneMergeWnd))
{
    public void OnClickToggleDecompose() => Select(0);

    public void OnClickToggleBreak() => Select(1);

    public void OnClickToggleMerge() => Select(2);

    public void OnClickToggleRuneMeger() => Select(3);
}
