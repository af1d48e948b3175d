namespace Client;

/// <summary>A ranking as a list, with the player's own place below it.</summary>
public abstract class RankListWnd : RankingWnd
{
    public RankItem RankItem = null!, OwnerRankItem = null!;
    public UIScroll ScrollRect = null!;

    /// <summary>Writes the score of an entry into its row.</summary>
    protected abstract void ShowScore(RankItem row, RankEntry entry);

    protected void Request(RankType ranking, RankLevelType level) => LoadData<RankDataReply>(
        ScrollRect.Element, EOpCode.RequestRankDataCmd, new RankDataRequest(ranking, level), reply => Show(reply, ranking, level));

    protected virtual void Show(RankDataReply reply, RankType ranking, RankLevelType level)
    {
        var own = PlayerManager.Instance.GetUserAttributes();
        OwnerRankItem.Name = own.Name;
        OwnerRankItem.Avatar = own.AvatarId;
        OwnerRankItem.AvatarFrame = own.AvatarFrameId;
        BindRow(OwnerRankItem, reply.Self is null ? RankItem.NotRanked : reply.Position, reply.Self ?? new RankEntry());
        OwnerRankItem.UpdateInfo();
        OwnerRankItem.SetActive(true);
        RankItem.Fill(reply.Entries.Index(), (row, entry) =>
        {
            BindRow(row, entry.Index + 1, entry.Item);
            row.Bind(entry.Item);
        });
        // The rows get their positions in the next frame. Only then can they find out whether they are in view.
        TaskManager.RunNextFrame(() =>
        {
            if (IsDestroyed) return;
            ScrollRect.NormalizedPosition = new Vector2(0, 1);
            ScrollRect.ValueChanged?.Invoke(ScrollRect.NormalizedPosition);
        });

        void BindRow(RankItem row, int rank, RankEntry entry)
        {
            row.Rank = rank;
            row.RankType = ranking;
            row.RankLevelType = level;
            ShowScore(row, entry);
        }
    }
}
