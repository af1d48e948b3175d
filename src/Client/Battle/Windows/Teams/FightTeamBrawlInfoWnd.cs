namespace Client;

/// <summary>Shows the best heroes of a brawl, and the player's own rank.</summary>
public sealed class FightTeamBrawlInfoWnd : FightTeamInfoWnd
{
    protected override string Note => LanguageManager.Instance.GetValue(LevelContext.StageConfig?.Name);

    /// <summary>Shows the ranking. The player has an extra row as long as he is not among the best.</summary>
    protected override void Show(GameTeamLevel level)
    {
        var ranking = level.Ranking;
        for (var i = 0; i < UITeamRankItemArray.Length && i < ranking.Count; i++) ShowRow(UITeamRankItemArray[i], i);
        for (var i = 0; i < ranking.Count; i++)
        {
            if (!ranking[i].IsOwn) continue;
            if (i < UITeamRankItemArray.Length) UITeamRankItemLocal.SetActive(false);
            else ShowRow(UITeamRankItemLocal, i);
        }

        void ShowRow(UITeamRankItem row, int index)
        {
            row.SetActive(true);
            row.Bind(rank: index + 1, ranking[index]);
        }
    }
}
