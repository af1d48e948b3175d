namespace Client;

/// <summary>Shows in its text what the player has in a ranking.</summary>
public sealed class RankScore : Component
{
    public RankType Ranking;

    protected override void WhenStarted() => WindowComponent.Request(EOpCode.RequestCancelShopNPC, new CancelShopNPCRequest(Ranking), (_, reply) =>
    {
        if (!IsDestroyed && reply.Get<RankEntry>() is { } own) Get<UIText>()!.Text = UIHelper.FormatNumber(own.Score);
    });
}
