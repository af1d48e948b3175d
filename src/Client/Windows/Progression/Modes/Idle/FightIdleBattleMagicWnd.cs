namespace Client;

/// <summary>On some days of the idle battle the player chooses a card, which helps in all later battles of this mode.</summary>
public sealed class FightIdleBattleMagicWnd : CardChoiceWnd
{
    public UIElement ButtonClose = null!;

    protected override IReadOnlyList<int> Picks => IdleBattle.MagicIds;

    private static IdleBattleData IdleBattle => ActivityDataManager.Instance.IdleBattle;

    public override void Init()
    {
        base.Init();
        TextRound.Key = "idle.card.question";
        // The player has to choose a card before the next day.
        ButtonClose.SetActive(false);
        // If no card is left that would make the heroes stronger, the last one is chosen again, so that the next day can begin.
        if (!Offer()) Take(Picks[^1]);
    }

    protected override void Choose(MagicConfig card) => Take(card.Id);

    private void Take(int card)
    {
        var march = IdleBattle;
        ChangePlayer(
            EOpCode.RequestIdleBattleMagicCmd, new IdleBattleMagicRequest(card), _ => IdleBattleRules.DoPickCard(march, card), OnClickButtonClose);
    }
}
