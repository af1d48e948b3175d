/*
 * Builds a chest for each rewarded star of the map opened last. Init creates the cells; OnRefresh
 * updates their states and picks the current chest, which the reward button then claims.
 */
namespace Client;

/// <summary>The chests for the stars of a map, in a row.</summary>
public sealed class ChapterChestWnd : ChestLadderWnd
{
    public UIFlow Grid = null!;
    public UIChapterChestItem UIChapterChestItem = null!;

    private readonly List<UIChapterChestItem> chests = [];
    private UIChapterChestItem? current;

    public override void Init()
    {
        var shownMap = PromptFlags.GetStageMapMode();
        foreach (var row in ChapterChestConfigTable.Instance.GetAll())
        {
            // Kind is 0 or 1 like the modes of StageMapWnd, whereas ChapterConfig.Kind starts at
            // 1.
            if (row.Kind != shownMap || row.Rewards.Count == 0) continue;
            var chest = UIExtensions.InstantiateLocal(UIChapterChestItem, Grid).Get<UIChapterChestItem>()!;
            chest.Bind(row);
            chests.Add(chest);
        }
        base.Init();
    }

    public override void OnRefresh()
    {
        // Looks up the player's records again, since ShowNext chooses by State.
        foreach (var chest in chests) chest.Bind(chest.ChapterChestConfig);
        current = ShowNext(chests);
    }

    private void OnClickButtonReward()
    {
        // Without chests, ShowNext returned null.
        if (current is not { ChapterChestConfig: var row }) return;
        ChangePlayer(EOpCode.RequestRewardChapterChest, new RewardChapterChestRequest(row.StageId, row.ChestIndex),
            player => TaskRules.DoOpenStar(player, row.StageId, row.ChestIndex), rewards: row.Rewards);
    }
}
