namespace Client;

/// <summary>Shows in its text what the player has in a ranking.</summary>
public sealed class RankScore : Component
{
    public RankType Ranking;

    protected override void WhenStarted() => WindowComponent.Request(EOpCode.RequestCancelShopNPC, new CancelShopNPCRequest(Ranking), (error, reply) =>
    {
        if (IsDestroyed) return;
        // Asked again now, it goes out as soon as the connection is back.
        if (error == ClientNetworkManager.Lost) WhenStarted();
        else if (reply.Get<RankEntry>() is { } own) Get<UIText>()!.Text = UIHelper.FormatNumber(own.Score);
    });
}
