namespace Client;

/// <summary>The chests that the stars of a map have earned, one after the other.</summary>
public sealed class ChapterChestWnd : WindowComponent
{
    public UIScroll ScrollRect = null!;
    public UIFlow Grid = null!;
    public UIChapterChestItem UIChapterChestItem = null!;
    public RewardItem RewardItem = null!;
    public UIText StateInit = null!, StateReceived = null!;
    public UIElement Root = null!, StateFinished = null!;

    private readonly List<UIChapterChestItem> chests = [];
    private UIChapterChestItem? current;

    public override void Init()
    {
        base.Init();
        var mode = PromptFlags.GetStageMapMode();
        foreach (var row in ChapterChestConfigTable.Instance.GetAll())
        {
            if (row.Kind != mode || row.Rewards.Count == 0) continue;
            var chest = UIExtensions.InstantiateLocal(UIChapterChestItem, Grid).Get<UIChapterChestItem>()!;
            chest.Bind(row);
            chests.Add(chest);
        }
        ShowNext();
    }

    /// <summary>After a lost connection the player has other records of them.</summary>
    public override void OnRefresh()
    {
        if (chests.Count == 0) return;
        foreach (var chest in chests) chest.Bind(chest.ChapterChestConfig);
        ShowNext();
    }

    /// <summary>The first one that can be opened, else the first one still to be earned, else the last one.</summary>
    private void ShowNext()
    {
        current = chests.Find(chest => chest.State == AchievementState.Finished)
            ?? chests.Find(chest => chest.State == AchievementState.Init)
            ?? chests.LastOrDefault();
        Root.SetActive(current is not null);
        if (current is null) return;
        foreach (var chest in chests) chest.IsCurrent = chest == current;
        UIHelper.ScrollToItem(ScrollRect, (UIElement)current.Transform, horizontal: true, vertical: true);
        RewardItem.Fill(current.ChapterChestConfig.Rewards, static (cell, goods) => cell.Reward = new Reward(goods));
        StateInit.Text = StageStars.Describe(current.ChapterChestConfig);
        StateInit.SetActive(current.State == AchievementState.Init);
        StateFinished.SetActive(current.State == AchievementState.Finished);
        StateReceived.SetActive(current.State == AchievementState.Received);
    }

    private void OnClickButtonReward()
    {
        if (current is not { } item) return;
        var row = item.ChapterChestConfig;
        Ask(EOpCode.RequestRewardChapterChest, new RewardChapterChestRequest(row.StageId, row.ChestIndex), _ =>
        {
            Follow(TaskRules.DoOpenStar(Player, row.StageId, row.ChestIndex));
            UIHelper.ShowRewards(row.Rewards);
        });
    }
}
