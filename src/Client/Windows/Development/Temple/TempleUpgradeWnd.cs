namespace Client;

/// <summary>Base class of the dialogs that upgrade a hall of the temple or a skill.</summary>
public abstract class TempleUpgradeWnd : UpgradeWnd
{
    public UIText TextName = null!;
    public UIButton ButtonUnLock = null!;

    private TampleConfig? row;

    /// <param name="ident">Id of the node.</param>
    public void Bind(int ident)
    {
        var table = TampleConfigTable.Instance;
        var level = Player.DevelopmentData.TampleData.GetLevel(ident);
        row = table.Get(ident, level)!;
        var next = table.Get(ident, level + 1);
        TextName.Key = row.Name;
        Show(row, next);
        var obstacle = FindObstacle(row);
        if (obstacle == "" && next is null) obstacle = LanguageManager.Instance.GetValue("build.highest");
        ShowOffer(ButtonUnLock, level, obstacle, row.UpgradeCost);
    }

    public override void OnRefresh()
    {
        if (row is not null) Bind(row.Id);
    }

    protected abstract void Show(TampleConfig row, TampleConfig? next);

    /// <summary>Returns a text that says what has to be done before the next level; an empty one if nothing has.</summary>
    protected virtual string FindObstacle(TampleConfig row) => "";

    private void OnClickButtonUpgrade() => Upgrade(row!);
}
