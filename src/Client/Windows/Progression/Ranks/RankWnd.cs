namespace Client;

/// <summary>A ranking with a podium for its three best players.</summary>
/// <param name="ranking">The ranking to show.</param>
/// <param name="showScore">Writes the score of an entry into its row.</param>
public abstract class RankWnd(RankType ranking, Action<RankItem, RankEntry> showScore) : RankListWnd
{
    public UIText TextTitle = null!;
    public RankPodiumItem RankIItem = null!, RankIIItem = null!, RankIIIItem = null!;

    private RankPodiumItem[] Podium => [RankIItem, RankIIItem, RankIIIItem];

    public override void Init()
    {
        base.Init();
        TextTitle.Key = RankNames.Of(ranking);
    }

    /// <summary>Opens the ranking of the player's league in place of a mode's page.</summary>
    public static void OpenFrom<T>(WindowComponent page) where T : RankWnd, new() =>
        QueryServer(EOpCode.RequestRankSeasonDataCmd, new RankSeasonDataRequest(), reply =>
        {
            if (!page.IsDestroyed && reply.Get<RankLevelInfo>() is { } league) page.OpenInPlace<T>(ranking => ranking.InitRank(league.RankLevel));
        });

    public void InitRank(RankLevelType level) => Request(ranking, level);

    protected override void ShowScore(RankItem row, RankEntry entry)
    {
        showScore(row, entry);
        if (row.Rank is >= 1 and <= 3) Podium[row.Rank - 1].TextScore.Text = row.Score;
    }

    protected override void Show(RankDataReply reply, RankType type, RankLevelType level)
    {
        foreach (var (index, cell) in Podium.Index()) cell.Show(reply.Entries.ElementAtOrDefault(index));
        // The week may have ended since the ranking was opened, and the player is in another league now.
        base.Show(reply, type, reply.Entries.FirstOrDefault()?.RankLevelType ?? level);
    }
}
