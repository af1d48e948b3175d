namespace Client;

/// <summary>A list of magic cards that the player can only look at.</summary>
public abstract class CardListWnd : WindowComponent
{
    public UIMagicItem UIMagicItem = null!;

    /// <summary>Shown if there are no cards.</summary>
    public UIElement? Empty;

    protected void ShowCards(IReadOnlyCollection<MagicConfig> cards)
    {
        UIMagicItem.Fill(cards, static (cell, card) => cell.Config = card);
        Empty?.SetActive(cards.Count == 0);
    }
}
