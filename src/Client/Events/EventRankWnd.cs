namespace Client;

/// <summary>The rankings of an event, with a tab for each. The player is rewarded for his places every midnight.</summary>
/// <param name="gameEvent">The event, whose row lists the rankings.</param>
/// <param name="showScores">For each ranking, writes the score of an entry into its row.</param>
public abstract class EventRankWnd(GameEvent gameEvent, params Action<RankItem, long>[] showScores) : RankListWnd
{
    public EventHead EventHead = null!;
    public UIElement RootTabs = null!;

    /// <summary>Time left until the next rewards. Hidden when the event is over, as there are none any more.</summary>
    public UIElement Countdown = null!;
    public UIToggle[] Tabs = null!;

    private int shownTab;
    private RankLevelType league;

    public override void Init()
    {
        EventHead.Bind(gameEvent);
        base.Init();
        RootTabs.SetActive(gameEvent.Rankings.Length > 1);
        foreach (var (tab, ranking) in Tabs.Zip(gameEvent.Rankings)) tab.Get<UIText>()!.Key = RankNames.Of(ranking.Type);
    }

    public void InitRank(RankType type, RankLevelType level)
    {
        league = level;
        Request(type, level);
    }

    protected override void Show(RankDataReply reply, RankType ranking, RankLevelType level)
    {
        shownTab = Array.FindIndex(gameEvent.Rankings, row => row.Type == ranking);
        ShowTab();
        Countdown.SetActive(gameEvent.IsOpen);
        base.Show(reply, ranking, level);
    }

    protected override void ShowScore(RankItem row, RankEntry entry) => showScores[shownTab](row, entry.Score);

    /// <summary>Requests another ranking. The old one stays, with its tab marked, until the new one has arrived.</summary>
    private void OnClickTab(int index)
    {
        ShowTab();
        if (index != shownTab) InitRank(gameEvent.Rankings[index].Type, league);
    }

    private void ShowTab()
    {
        foreach (var (index, tab) in Tabs.Index()) tab.IsOn = index == shownTab;
    }
}
