namespace Client;

/// <summary>The forge: pages that take equipment apart, improve it, and merge materials and runes.</summary>
public sealed class EquipDevelopWnd() : DevelopWnd(nameof(EquipDecomposeWnd), nameof(EquipBreakWnd), nameof(EquipMergeWnd), nameof(RuneMergeWnd))
{
    public void OnClickToggleDecompose() => Select(nameof(EquipDecomposeWnd));

    public void OnClickToggleBreak() => Select(nameof(EquipBreakWnd));

    public void OnClickToggleMerge() => Select(nameof(EquipMergeWnd));

    public void OnClickToggleRuneMeger() => Select(nameof(RuneMergeWnd));
}
