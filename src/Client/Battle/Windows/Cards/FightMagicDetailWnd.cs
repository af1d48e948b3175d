namespace Client;

/// <summary>The cards that the hero has collected in this battle.</summary>
public sealed class FightMagicDetailWnd : CardListWnd
{
    private const int Offered = 1;

    public override void Init()
    {
        base.Init();
        if (LocalPlayerManager.Instance.LocalPlayer is { IsAlive: true, BattleCards: { } own })
            ShowCards(own.Cards.Cards.Values.Select(card => card.Config).OfType<MagicConfig>().Where(card => card.Kind == Offered));
    }
}
