namespace Client;

/// <summary>Shows the rules of a mode, a draw or an event. Call one of the Bind methods to choose the page.</summary>
public sealed class RuleWnd : WindowComponent
{
    public UIElement RootRule = null!, RootMagic = null!, RootTeamPeakArena = null!;
    public UIText TextTitle = null!, TextContent = null!;
    public UIMagicItem UIMagicItem = null!;
    public UIFlow GridFire = null!, GridIce = null!, GridLightning = null!, GridPoison = null!, GridWind = null!;

    public override EWindowOrder OrderLayer => EWindowOrder.Message;

    /// <param name="key">Language key of the text, in which "\n" starts a new line.</param>
    public void BindRule(string key)
    {
        RootRule.SetActive(true);
        TextTitle.Key = "ui.rules";
        if (LanguageManager.Instance.GetValue(key) is { Length: > 0 } text) TextContent.Text = UI.Unescape(text);
    }

    public void BindMessage(string title, string content)
    {
        RootRule.SetActive(true);
        TextTitle.Text = title;
        TextContent.Text = content;
    }

    /// <summary>Shows the cards that are offered only to players who already have others of the same element.</summary>
    public void BindMagic()
    {
        RootMagic.SetActive(true);
        foreach (var card in MagicConfigTable.Instance.GetAll())
        {
            if (card is not { IsOffered: true, Level: 1, RequiredElementCount: > 0 } || GridOf(card.Element) is not { } grid) continue;
            var cell = UIExtensions.InstantiateLocal(UIMagicItem, grid).Get<UIMagicItem>()!;
            cell.Config = card;
            cell.TextInfo.SetActive(false);
            cell.SetActive(true);
            grid.Transform.Parent.SetActive(true);
        }
    }

    public void BindTeamPeakArena() => RootTeamPeakArena.SetActive(true);

    private UIFlow? GridOf(int element) => (EElementType)element switch
    {
        EElementType.FIRE => GridFire,
        EElementType.ICE => GridIce,
        EElementType.LIGHTNING => GridLightning,
        EElementType.POISON => GridPoison,
        EElementType.WIND => GridWind,
        _ => null,
    };
}
