namespace Client;

/// <summary>Raises a hall of the temple, whose level opens skills.</summary>
public sealed class TampleBuildUpgradeWnd : TampleUpgradeWnd
{
    public TampleHallItem Hall = null!;
    public LevelStep LevelStep = null!;

    protected override void Show(TampleConfig row, bool hasNext)
    {
        Hall.Node = row.Id;
        LevelStep.Show(row.Level, hasNext);
    }
}
