/*
 * Builds pages that each open one window for a player prepared in advance. Of wraps the action of
 * a page: it first sets the hero, energy, won stages and star chests in the shared player data and
 * only then runs the action, so that the window finds complete data. An action may change this
 * data further before it opens its window, as the one for map-last does.
 */
using Client;
using Data;

namespace Desktop;

/// <summary>Screenshots of the windows between the hub and a battle, for a player who has won a few stages.</summary>
internal static class AdventureGallery
{
    private static readonly int[] Won = StageIds.Map[..4];

    public static IEnumerable<Screenshot> Pages =>
    [
        .. Of("map", () => Window<StageWnd>.OpenAsync()),
        .. Of("map-next", () => Window<StageWnd>.OpenAsync(window => window.ButtonArrowRight.Press())),
        .. Of("map-last", () =>
        {
            // Runs after the stages in Won were marked, and replaces any record that these nine
            // stages already have.
            foreach (var stage in StageIds.Map[..9]) PlayerManager.Instance.PlayerData.PveRecords.Stages[stage] = new StageRecord { StageId = stage };
            Window<StageWnd>.OpenAsync();
        }),
        // Shows the chests of the map that was open last.
        .. Of("star-chest", () => Window<ChapterChestWnd>.OpenAsync()),
        .. Of("map-hard", () => Window<StageDifficultyWnd>.OpenAsync()),
        .. Of("stage-first", () => Window<StageInfoWnd>.OpenAsync(window => window.BindStageIndex(StageIds.FirstStage))),
        .. Of("stage", () => Window<StageInfoWnd>.OpenAsync(window => window.BindStageIndex(StageIds.OnMap(1, 4)))),
        .. Of("stage-locked", () => Window<StageInfoWnd>.OpenAsync(window => window.BindStageIndex(StageIds.OnMap(1, 10)))),
        .. Of("item-tip", () => Window<ItemTipWnd>.OpenAsync(tip => tip.Bind(Goods.Item(ItemIds.PhoenixFeather, 1)))),
        .. Of("item-access", () => Window<ItemAccessWnd>.OpenAsync(window => window.Bind(Goods.Gold(500_000)))),
    ];

    private static IEnumerable<Screenshot> Of(string name, Action open) => WindowGallery.Of(name, () =>
    {
        var player = PlayerManager.Instance.PlayerData;
        player.UserAttributes.HeroId = HeroIds.Ember;
        player.UserAttributes.Energy = 45;
        foreach (var stage in Won)
        {
            player.PveRecords.MarkWon(stage);
            // The last won stage gets two chests and the others three, so 3 + 3 + 3 + 2 = 11 are
            // added. Those of the first stage count as received, the rest as finished.
            foreach (var star in Enumerable.Range(1, stage == Won[^1] ? 2 : 3))
                player.PveRecords.ChapterChests.Add(new ChapterChestData
                {
                    StageId = stage, ChestIndex = star, State = stage == Won[0] ? AchievementState.Received : AchievementState.Finished,
                });
        }
        open();
    });
}
