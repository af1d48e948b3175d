namespace Client;

/// <summary>Lets the player choose the cards that help him on every floor of the tower. The old ones stay until all new ones are chosen.</summary>
public sealed class ChallengeMagicWnd : CardChoiceWnd
{
    private readonly List<int> picks = [];
    private Action<List<int>> whenChosen = null!;

    protected override IReadOnlyList<int> Picks => picks;

    /// <param name="whenChosen">Called once, with the ids of the cards in the order in which they were chosen.</param>
    public void Bind(Action<List<int>> whenChosen)
    {
        this.whenChosen = whenChosen;
        OfferNext();
    }

    protected override void Choose(MagicConfig card)
    {
        if (picks.Count == TowerRules.CardsPerChoice) return;
        picks.Add(card.Id);
        OfferNext();
    }

    /// <summary>Asks before closing, because the cards chosen so far are lost. The old ones stay, and no gems are spent.</summary>
    protected override void OnClickButtonClose() => Confirm("tower.cards.leave", base.OnClickButtonClose);

    private void OfferNext()
    {
        var round = Math.Min(picks.Count + 1, TowerRules.CardsPerChoice);
        TextRound.Text = LanguageManager.Instance.LanguageFormat("tower.cards.round", round, TowerRules.CardsPerChoice);
        if (picks.Count < TowerRules.CardsPerChoice && Offer()) return;
        Window<ChallengeMagicWnd>.Close();
        if (picks.Count > 0) whenChosen(picks);
    }
}
