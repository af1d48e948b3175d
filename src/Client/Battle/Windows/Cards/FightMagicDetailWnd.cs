namespace Client;

/// <summary>Shows the cards that the hero has collected in this battle, and his points for each element.</summary>
public sealed class FightMagicDetailWnd : CardListWnd
{
    public ElementsPanel ElementsPanel = null!;

    public override void Init()
    {
        base.Init();
        if (LocalPlayerManager.Instance.LocalPlayer is not { IsAlive: true, BattleCards: { } own }) return;
        var cards = own.Cards.Cards.Values.Select(card => card.Config).OfType<MagicConfig>().ToList();
        ElementsPanel.Bind(cards);
        ShowCards(cards.FindAll(card => card.IsOffered));
    }
}
