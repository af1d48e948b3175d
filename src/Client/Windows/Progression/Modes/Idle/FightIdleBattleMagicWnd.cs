namespace Client;

/// <summary>A day of the march brings a card for all battles to come.</summary>
public sealed class FightIdleBattleMagicWnd : CardChoiceWnd
{
    public UIElement ButtonClose = null!;

    protected override IReadOnlyList<int> Picks => March.MagicIds;

    private static IdleBattleData March => ActivityDataManager.Instance.IdleBattle;

    public override void Init()
    {
        base.Init();
        TextRound.Key = "idle.card.question";
        // Nothing else can be done on this day.
        ButtonClose.SetActive(false);
        // Who knows them all learns nothing new, but the march goes on.
        if (!Offer()) Take(Picks[^1]);
    }

    protected override void Choose(MagicConfig card) => Take(card.Id);

    private void Take(int card) => Ask(EOpCode.RequestIdleBattleMagicCmd, new IdleBattleMagicRequest(card), _ =>
    {
        Follow(IdleBattleRules.DoPickCard(March, card));
        OnClickButtonClose();
    });
}
