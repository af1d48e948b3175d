namespace Client;

/// <summary>Shows the player's score in a ranking, in the text on the same object. Its request has a misleading name, see <see cref="EOpCode"/>.</summary>
public sealed class RankScore : Component
{
    public RankType Ranking;

    protected override void WhenStarted() => WindowComponent.Request(EOpCode.RequestCancelShopNPC, new CancelShopNPCRequest(Ranking), (_, reply) =>
    {
        if (!IsDestroyed && reply.Get<RankEntry>() is { } own) Get<UIText>()!.Text = UIHelper.FormatNumber(own.Score);
    });
}
