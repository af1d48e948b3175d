namespace Client;

/// <summary>The chests for the stars of a map, in a row.</summary>
public sealed class ChapterChestWnd : ChestLadderWnd
{
    public UIFlow Grid = null!;
    public UIChapterChestItem UIChapterChestItem = null!;

    private readonly List<UIChapterChestItem> chests = [];
    private ChestLadderItem? current;

    public override void Init()
    {
        base.Init();
        var shownMap = PromptFlags.GetStageMapMode();
        foreach (var row in ChapterChestConfigTable.Instance.GetAll())
        {
            if (row.Kind != shownMap || row.Rewards.Count == 0) continue;
            var chest = UIExtensions.InstantiateLocal(UIChapterChestItem, Grid).Get<UIChapterChestItem>()!;
            chest.Bind(row);
            chests.Add(chest);
        }
        current = ShowNext(chests);
    }

    /// <summary>Shows the chests anew: after a lost connection the player's records of them have been replaced.</summary>
    public override void OnRefresh()
    {
        if (chests.Count == 0) return;
        foreach (var chest in chests) chest.Bind(chest.ChapterChestConfig);
        current = ShowNext(chests);
    }

    private void OnClickButtonReward()
    {
        if (current is not UIChapterChestItem { ChapterChestConfig: var row }) return;
        SendRequest(EOpCode.RequestRewardChapterChest, new RewardChapterChestRequest(row.StageId, row.ChestIndex), _ =>
        {
            UIHelper.ShowRewards(row.Rewards);
            ReloadIfRefused(TaskRules.DoOpenStar(Player, row.StageId, row.ChestIndex));
        });
    }
}
