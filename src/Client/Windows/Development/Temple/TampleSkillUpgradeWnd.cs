namespace Client;

/// <summary>A skill of the temple, level by level, and what another level asks for.</summary>
public sealed class TampleSkillUpgradeWnd : RaiseWnd
{
    public UITampleElementsItem SkillItem = null!;
    public UIText TextName = null!, TextUnLock = null!, TextUpgrade = null!, AttribItem = null!;
    public UIButton ButtonUnLock = null!;

    private TampleConfig? row;

    /// <param name="ident">The skill's node.</param>
    public void Bind(int ident) => Show(ident);

    public override void OnRefresh()
    {
        if (row is not null) Show(row.Id);
    }

    private void Show(int node)
    {
        var (texts, table, level) = (LanguageManager.Instance, TampleConfigTable.Instance, Player.DevelopmentData.TampleData.GetLevel(node));
        row = table.Get(node, level)!;
        TextName.Text = texts.GetValue(row.Name);
        SkillItem.TalentConfig = row;
        ((UIElement)SkillItem.Transform).Tone = TampleHallItem.ToneOf(node);
        (SkillItem.Icon, SkillItem.Level, SkillItem.Locked, SkillItem.Nofify) = (row.Icon, level, false, false);
        AttribItem.Fill(table.GetGroup(node)[1..].ToArray(), (line, step) =>
        {
            var isReached = level >= step.Level;
            line.Picture = isReached ? "check:green" : "plain-padlock:steel";
            line.Text = texts.GetValue(step.Desc);
            ((UIElement)line.Transform).Style = isReached ? "card body left" : "card body quiet left";
        });
        TextUnLock.Text = $"{row.PointCost}";
        TextUpgrade.Text = $"{row.PointCost}";
        ShowOffer(ButtonUnLock, level, FindObstacle(row, table.Get(node, level + 1)), row.UpgradeCost);
    }

    private static string FindObstacle(TampleConfig row, TampleConfig? next)
    {
        var texts = LanguageManager.Instance;
        return DevelopmentRules.GetTempleNeed(Player, row) switch
        {
            ETempleNeed.Building => texts.LanguageFormat("temple.need.hall", row.Prerequisite[1]),
            ETempleNeed.Group => texts.LanguageFormat("temple.need.group", row.Prerequisite[2]),
            ETempleNeed.Points => texts.LanguageFormat("temple.need.points", row.PointCost),
            _ => next is null ? texts.GetValue("build.highest") : "",
        };
    }

    private void OnClickButtonUpgrade() => Raise(row!);

    private void OnClickButtonClose() => Window<TampleSkillUpgradeWnd>.Close(true);
}
