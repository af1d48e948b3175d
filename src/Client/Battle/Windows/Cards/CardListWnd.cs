namespace Client;

/// <summary>Magic cards to look at.</summary>
public abstract class CardListWnd : WindowComponent
{
    public UIMagicItem UIMagicItem = null!;

    /// <summary>Stands there when there are none.</summary>
    public UIElement? Empty;

    protected void ShowCards(IReadOnlyCollection<MagicConfig> cards)
    {
        UIMagicItem.Fill(cards, static (cell, card) => cell.Config = card);
        Empty?.SetActive(cards.Count == 0);
    }
}
