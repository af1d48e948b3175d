namespace Client;

/// <summary>The five elements, and how much stronger the cards of each make the hero.</summary>
public sealed class ElementsPanel : UIView
{
    /// <summary>Fire first, wind last.</summary>
    public UIFormationItem[] UIFormationItems = null!;

    public void Bind(IEnumerable<MagicConfig> cards)
    {
        var points = MagicPointHelper.Count(cards);
        foreach (var (i, item) in UIFormationItems.Index())
            (item.Value, item.Star) = (MagicPointHelper.GetMagicProgressText(points[i + 1]), MagicPointHelper.GetMagicStars(points[i + 1]));
    }

    private void OnClickButtonInfo() => Window<RuleWnd>.OpenAsync(static rules => rules.BindMagic());
}
