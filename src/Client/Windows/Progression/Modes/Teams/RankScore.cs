namespace Client;

/// <summary>Shows the player's score in a ranking, in the text on the same object. Its request has a misleading name, see <see cref="EOpCode"/>.</summary>
public sealed class RankScore : Component
{
    public RankType Ranking;

    protected override void WhenStarted()
    {
        Load();
        // The activity states are also loaded again when the week of the rankings ends, which resets the score.
        ActivityDataManager.Instance.ActivityStatesChanged += Load;
    }

    protected override void WhenDestroyed() => ActivityDataManager.Instance.ActivityStatesChanged -= Load;

    private void Load() => WindowComponent.Request(EOpCode.RequestCancelShopNPC, new CancelShopNPCRequest(Ranking), (_, reply) =>
    {
        if (!IsDestroyed && reply.Get<RankEntry>() is { } own) Get<UIText>()!.Text = UIHelper.FormatNumber(own.Score);
    });
}
