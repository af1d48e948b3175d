namespace Client;

/// <summary>A ranking of an event.</summary>
/// <param name="Type">Which one.</param>
/// <param name="Show">What counts in it.</param>
public sealed record EventRanking(RankType Type, Action<RankItem, long> Show);

/// <summary>The rankings of an event, in the order of their tabs. They are settled every midnight.</summary>
public abstract class EventRankWnd(GameEvent one, params EventRanking[] rankings) : RankListWnd
{
    public EventHead EventHead = null!;
    public UIElement RootTabs = null!;
    public UIToggle[] Tabs = null!;

    private EventRanking shown = rankings[0];
    private RankLevelType league;

    public override void Init()
    {
        EventHead.Bind(one);
        base.Init();
        RootTabs.SetActive(rankings.Length > 1);
        foreach (var (tab, ranking) in Tabs.Zip(rankings)) tab.Get<UIText>()!.Key = RankNames.Of(ranking.Type);
    }

    public void InitRank(RankType type, RankLevelType level)
    {
        (shown, league) = (rankings.First(ranking => ranking.Type == type), level);
        Request(type, level);
    }

    protected override void Show(RankDataReply places, RankType ranking, RankLevelType level)
    {
        ShowTab();
        base.Show(places, ranking, level);
    }

    protected override void ShowScore(RankItem row, RankEntry entry) => shown.Show(row, entry.Score);

    private void OnClickTab(int index)
    {
        if (rankings[index] != shown) InitRank(rankings[index].Type, league);
        else ShowTab();
    }

    private void ShowTab()
    {
        foreach (var (tab, ranking) in Tabs.Zip(rankings)) tab.IsOn = ranking == shown;
    }
}
