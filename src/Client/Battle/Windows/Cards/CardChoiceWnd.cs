namespace Client;

/// <summary>Offers three cards, of which the player takes one. Below them are his points for each element.</summary>
public abstract class CardChoiceWnd : WindowComponent
{
    public UIElement Root = null!;
    public UIText TextTitle = null!, TextRound = null!;
    public UIMagicItem[] MagicItems = null!;
    public ElementsPanel ElementsPanel = null!;

    /// <summary>Ids of all cards picked so far, in that order. A card that was picked several times is listed as often.</summary>
    protected abstract IReadOnlyList<int> Picks { get; }

    /// <summary>Shows new cards. Returns false when there is no card left that would make the hero stronger.</summary>
    protected bool Offer()
    {
        var owned = HeroAttributeCalc.CombinePicks(Picks);
        var offers = HeroAttributeCalc.PickChallengeMagics(owned, MagicItems.Length);
        Root.RestartTweens();
        for (var i = 0; i < MagicItems.Length; i++) MagicItems[i].Config = i < offers.Count ? offers[i] : null;
        ElementsPanel.Bind(owned);
        return offers.Count > 0;
    }

    protected abstract void Choose(MagicConfig card);

    private void OnClickButtonMagic(UIMagicItem item)
    {
        if (item.Config is not { } card) return;
        AudioPoolManager.Instance.PlaySound("snd/card");
        Choose(card);
    }

    private void OnClickButtonAttrib() => Window<InGameMagicDetailWnd>.OpenAsync(window => window.InitMagicItem([.. Picks]));
}
