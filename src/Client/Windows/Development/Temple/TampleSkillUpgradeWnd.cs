/*
 * Presents one temple skill from its reached row, with a list of levels and the cost in points,
 * while FindObstacle turns the need reported by DevelopmentRules into a text.
 */
namespace Client;

/// <summary>Shows all levels of a temple skill, and the points that the next one costs.</summary>
public sealed class TampleSkillUpgradeWnd : TempleUpgradeWnd
{
    public UITampleElementsItem SkillItem = null!;
    public UIText TextUnLock = null!, TextUpgrade = null!, AttribItem = null!;

    protected override void Show(TampleConfig row, TampleConfig? next)
    {
        SkillItem.TalentConfig = row;
        SkillItem.Tone = TempleHallItem.ToneOf(row.Id);
        SkillItem.Icon = row.Icon;
        SkillItem.Level = row.Level;
        SkillItem.Locked = false;
        SkillItem.Nofify = false;
        var levels = TampleConfigTable.Instance.GetGroup(row.Id)[1..]; // without level 0
        AttribItem.Fill(levels.ToArray(), (line, step) =>
        {
            // At level 2 the lines for levels 1 and 2 get a check, and those from 3 on a padlock.
            var isReached = row.Level >= step.Level;
            line.Picture = isReached ? "check:green" : "plain-padlock:steel";
            line.Key = step.Desc;
            line.Style = isReached ? "card body left" : "card body quiet left";
        });
        // The row of the level reached holds the price of the next one.
        TextUnLock.Text = TextUpgrade.Text = $"{row.PointCost}";
    }

    protected override string FindObstacle(TampleConfig row)
    {
        var texts = LanguageManager.Instance;
        // A need without a case here gives an empty text, which means that nothing is in the way.
        return DevelopmentRules.GetTempleNeed(Player, row) switch
        {
            ETempleNeed.Building => texts.LanguageFormat("temple.need.hall", row.NeededHallLevel),
            ETempleNeed.Group => texts.LanguageFormat("temple.need.group", row.NeededPoints),
            ETempleNeed.Points => texts.LanguageFormat("temple.need.points", row.PointCost),
            _ => "",
        };
    }
}
