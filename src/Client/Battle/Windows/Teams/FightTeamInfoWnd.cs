namespace Client;

/// <summary>The score of a battle between heroes: the best of all and the player, or what each side has.</summary>
public sealed class FightTeamInfoWnd : FightClockWnd
{
    public UIElement Sides = null!;
    public UIText TextBlueFraction = null!, TextRedFraction = null!;
    public UITeamRankItem UITeamRankItemLocal = null!;
    public UITeamRankItem[] UITeamRankItemArray = null!;

    protected override bool CountsDown => true;

    /// <summary>Where there are sides, their scores stand there.</summary>
    protected override string Note => LevelTraits.Now.HasSides ? "" : LanguageManager.Instance.GetValue(LevelContext.StageConfig?.Name);

    protected override void OnSecond()
    {
        base.OnSecond();
        if (GameTeamLevel.Instance is not { } level) return;
        var hasSides = level.Traits.HasSides;
        Sides.SetActive(hasSides);
        if (hasSides) ShowSides(level);
        else ShowBest(level.Ranking);
    }

    private void ShowSides(GameTeamLevel level)
    {
        TextBlueFraction.Text = $"{level.SumOf(ETeam.Blue)}";
        TextRedFraction.Text = $"{level.SumOf(ETeam.Red)}";
    }

    /// <summary>The player has a row of his own as long as he is not among them.</summary>
    private void ShowBest(IReadOnlyList<RankInfo> ranking)
    {
        for (var i = 0; i < UITeamRankItemArray.Length && i < ranking.Count; i++) Show(UITeamRankItemArray[i], i);
        for (var i = 0; i < ranking.Count; i++)
        {
            if (!ranking[i].IsOwn) continue;
            if (i < UITeamRankItemArray.Length) UITeamRankItemLocal.SetActive(false);
            else Show(UITeamRankItemLocal, i);
        }

        void Show(UITeamRankItem row, int place)
        {
            row.SetActive(true);
            row.Bind(place + 1, ranking[place]);
        }
    }
}
