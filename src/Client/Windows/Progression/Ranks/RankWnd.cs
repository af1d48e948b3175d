namespace Client;

/// <summary>A ranking: the three best on their stands, everybody in a list, and the player's own place.</summary>
/// <param name="ranking">Which one.</param>
/// <param name="title">Its name.</param>
/// <param name="showScore">What counts in it.</param>
public abstract class RankWnd(RankType ranking, string title, Action<RankItem, RankEntry> showScore) : RankingWnd
{
    public UIText TextTitle = null!;
    public RankPodiumItem RankIItem = null!, RankIIItem = null!, RankIIIItem = null!;
    public RankItem RankItem = null!, OwnerRankItem = null!;
    public UIScroll ScrollRect = null!;

    public override void Init()
    {
        base.Init();
        TextTitle.Key = title;
    }

    /// <summary>Opens a ranking in the place of a mode's page, in the league of the player.</summary>
    public static void OpenFrom<T>(WindowComponent page) where T : RankWnd, new() => Ask(EOpCode.RequestRankSeasonDataCmd, new RankSeasonDataRequest(), reply =>
    {
        if (!page.IsDestroyed && reply.Get<RankLevelInfo>() is { } league) page.OpenInPlace<T>(ranking => ranking.InitRank(league.RankLevel));
    });

    public void InitRank(RankLevelType level) => Ask(EOpCode.RequestRankDataCmd, new RankDataRequest(ranking, level), reply =>
    {
        if (IsDestroyed || reply.Get<RankDataReply>() is not { } places) return;
        ShowBest(places.Entries);
        ShowOwn(places, level);
        ShowAll(places.Entries, level);
        StartCountdown();
    });

    private void ShowBest(List<RankEntry> entries)
    {
        foreach (var (index, cell) in new[] { RankIItem, RankIIItem, RankIIIItem }.Index())
        {
            cell.SetActive(index < entries.Count);
            if (index >= entries.Count) continue;
            cell.Bind(entries[index]);
            cell.UpdateInfo();
        }
    }

    private void ShowOwn(RankDataReply places, RankLevelType level)
    {
        var own = PlayerManager.Instance.GetUserAttributes();
        (OwnerRankItem.Name, OwnerRankItem.Avatar, OwnerRankItem.AvatarFrame) = (own.Name, own.AvatarId, own.AvatarFrameId);
        ShowPlace(OwnerRankItem, places.Self is null ? RankItem.NotRanked : places.Position, places.Self ?? new RankEntry(), level);
        OwnerRankItem.UpdateInfo();
        OwnerRankItem.SetActive(true);
    }

    private void ShowAll(List<RankEntry> entries, RankLevelType level)
    {
        RankItem.Fill(entries.Index(), (row, one) =>
        {
            ShowPlace(row, one.Index + 1, one.Item, level);
            row.Bind(one.Item);
        });
        // Rows look whether they can be seen, once they have their places.
        TaskManager.RunNextFrame(() =>
        {
            if (IsDestroyed) return;
            ScrollRect.NormalizedPosition = new Vector2(0, 1);
            ScrollRect.ValueChanged?.Invoke(ScrollRect.NormalizedPosition);
        });
    }

    private void ShowPlace(RankItem row, int place, RankEntry entry, RankLevelType level)
    {
        (row.Rank, row.RankType, row.RankLevelType) = (place, ranking, level);
        showScore(row, entry);
    }
}
