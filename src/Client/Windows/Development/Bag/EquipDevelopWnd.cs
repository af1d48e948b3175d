namespace Client;

/// <summary>The forge: takes equipment apart and makes better things of it.</summary>
public sealed class EquipDevelopWnd() : DevelopWnd(nameof(EquipDecomposeWnd), nameof(EquipBreakWnd), nameof(EquipMergeWnd), nameof(RuneMergeWnd))
{
    public void OnClickToggleDecompose() => Select(0);

    public void OnClickToggleBreak() => Select(1);

    public void OnClickToggleMerge() => Select(2);

    public void OnClickToggleRuneMeger() => Select(3);
}
