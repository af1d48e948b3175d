namespace Client;

/// <summary>Shows the player's points for each of the five elements, and the stars that they give.</summary>
public sealed class ElementsPanel : UIView
{
    /// <summary>One for each element: fire first, wind last.</summary>
    public UIFormationItem[] UIFormationItems = null!;

    private Action<RuleWnd> rules = static rules => rules.BindMagic();

    /// <summary>Counts the heroes of a team instead of cards: they bring points and stars for their elements as well.</summary>
    public void BindTeam(IReadOnlyCollection<int> heroes)
    {
        rules = static rules => rules.BindTeamPeakArena();
        ShowTeam(UIFormationItems, heroes);
    }

    public static void ShowTeam(UIFormationItem[] items, IReadOnlyCollection<int> heroes)
    {
        foreach (var (i, item) in items.Index())
        {
            var count = heroes.Count(hero => UnitConfigTable.Instance.Get(hero)?.Element == i + 1);
            item.Value = MagicPointHelper.GetFormationProgressText(count);
            item.Star = MagicPointHelper.GetFormationStars(count);
        }
    }

    public void Bind(IEnumerable<MagicConfig> cards)
    {
        var points = MagicPointHelper.Count(cards);
        foreach (var (i, item) in UIFormationItems.Index())
        {
            item.Value = MagicPointHelper.GetMagicProgressText(points[i + 1]);
            item.Star = MagicPointHelper.GetMagicStars(points[i + 1]);
        }
    }

    private void OnClickButtonInfo() => Window<RuleWnd>.OpenAsync(rules);
}
