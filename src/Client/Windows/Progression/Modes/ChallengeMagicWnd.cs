namespace Client;

/// <summary>The player chooses the cards that help him on every floor of the tower. Those that he has stay until the new ones are complete.</summary>
public sealed class ChallengeMagicWnd : CardChoiceWnd
{
    private readonly List<int> picks = [];
    private Action<List<int>> whenChosen = null!;

    protected override IReadOnlyList<int> Picks => picks;

    /// <param name="whenChosen">Gets them once, in the order of the picks.</param>
    public void Bind(Action<List<int>> whenChosen)
    {
        this.whenChosen = whenChosen;
        OfferNext();
    }

    protected override void Choose(MagicConfig card)
    {
        if (picks.Count == TowerRules.Picks) return;
        picks.Add(card.Id);
        OfferNext();
    }

    /// <summary>Nothing has changed yet, and no gems were spent.</summary>
    protected override void OnClickButtonClose() => Confirm("tower.cards.leave", base.OnClickButtonClose);

    private void OfferNext()
    {
        TextRound.Text = LanguageManager.Instance.LanguageFormat("tower.cards.round", Math.Min(picks.Count + 1, TowerRules.Picks), TowerRules.Picks);
        if (picks.Count < TowerRules.Picks && Offer()) return;
        Window<ChallengeMagicWnd>.Close(true);
        if (picks.Count > 0) whenChosen(picks);
    }
}
