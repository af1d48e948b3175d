namespace Client;

/// <summary>Raises a hall of the temple, whose level opens skills.</summary>
public sealed class TampleBuildUpgradeWnd : RaiseWnd
{
    public TampleHallItem Hall = null!;
    public UIText TextName = null!;
    public LevelStep LevelStep = null!;
    public UIButton ButtonUnLock = null!;

    private TampleConfig? row;

    /// <param name="ident">The hall's node.</param>
    public void Bind(int ident) => Show(ident);

    public override void OnRefresh()
    {
        if (row is not null) Show(row.Id);
    }

    private void Show(int node)
    {
        var level = Player.DevelopmentData.TampleData.GetLevel(node);
        row = TampleConfigTable.Instance.Get(node, level)!;
        var hasNext = TampleConfigTable.Instance.Get(node, level + 1) is not null;
        Hall.Node = node;
        TextName.Text = LanguageManager.Instance.GetValue(row.Name);
        LevelStep.Show(level, hasNext);
        ShowOffer(ButtonUnLock, level, hasNext ? "" : LanguageManager.Instance.GetValue("build.highest"), row.UpgradeCost);
    }

    private void OnClickButtonUpgrade() => Raise(row!);

    private void OnClickButtonClose() => Window<TampleBuildUpgradeWnd>.Close(true);
}
