using Client;
using Data;
using Engine;
using Xunit;

namespace Tests;

/// <summary>
/// Plays both maps from the first stage to the last: wins every battle and presses what a player would press next, whatever window opens on the way.
/// </summary>
public sealed class AdventureTests : IDisposable
{
    /// <summary>Maximum number of steps from one victory to the next battle. Guides and offers take some of them.</summary>
    private const int MaxSteps = 60;

    /// <summary>Windows that are always open, at the edges of the screen or invisible.</summary>
    private static readonly string[] Bars =
        [nameof(MenuWnd), nameof(ResourcesWnd), nameof(MainWnd), nameof(ShopMakeWnd), nameof(RequestWnd), nameof(LoadWnd), nameof(GuideWnd), nameof(MessageTipWnd),
            nameof(BackgroundWnd)];

    private readonly GameRun game = new();

    public void Dispose() => game.Dispose();

    private static PveRecords Records => PlayerManager.Instance.GetPveRecords();

    [Fact]
    public void Both_maps_can_be_played_from_the_first_to_the_last_stage()
    {
        game.Begin("Ann");
        game.Click("ButtonSkip");
        foreach (var stage in StageIds.Map.Concat(StageIds.DifficultMap))
        {
            for (var i = 0; !Records.Stages.ContainsKey(stage); i++)
            {
                Assert.True(i < MaxSteps, $"No way to stage {stage}. Open: {string.Join(", ", WindowManager.OpenWindows.Select(window => window.Object.Name))}");
                GoOn(stage);
            }
            Assert.Equal(stage, LevelContext.StageId);
            game.AwaitResult(isWon: true);
            game.Click("ButtonContinue");
            game.RunUntil(() => GameRun.IsHome && Window<MainWnd>.Exist, "the hub", 40);
            GameRun.AssertAgreement();
            GameRun.ChangeBoth(player => player.UserAttributes.Energy = 100);
        }
        Assert.True(FunctionOpenConfigTable.Instance.GetAll().TrueForAll(row => row.UnlockStage == 0 || FeatureUnlock.IsOpen(row.Id, PlayerManager.Instance.PlayerData)));
    }

    /// <summary>Answers the topmost window, or wins the battle that is running.</summary>
    private void GoOn(int stage)
    {
        game.Run(0.7f);
        if (Window<GuideWnd>.Instance is { } guide && guide.Get<UIGroup>() is not { BlocksHits: false }) Follow(guide);
        else if (GameLevel.Instance is { State: ELevelState.Gameing, IsGameOver: false } battle) battle.Win();
        else if (GameRun.IsHome && Window<MenuWnd>.Exist) GoOnAtHome(stage);
    }

    private void GoOnAtHome(int stage)
    {
        switch (WindowManager.OpenWindows.Where(window => !Bars.Contains(window.Object.Name)).MaxBy(window => (window.OrderLayer, window.Transform.SiblingIndex)))
        {
            case StageInfoWnd: game.Click("ButtonChallenge"); break;
            case StageWnd when stage >= StageIds.FirstDifficult: game.Click("ButtonDifficulty"); break;
            case StageMapWnd: game.Click("ButtonBattle"); break;
            case ShopBuildWnd town: game.Press(town.UIItemBuild.First(building => building.Object.Name == $"{BuildingIds.Adventure}")); break;
            case PackageWnd or ShopWnd: game.Press(Window<MenuWnd>.Instance!.MenuItems[MenuWnd.Town]); break;
            default: game.Click("ButtonClose"); break;
        }
    }

    /// <summary>Follows a guide. The first press completes its text, the second one goes where the hand points.</summary>
    private void Follow(GuideWnd guide)
    {
        game.Press(guide.GuideMask);
        if (!guide.IsDestroyed) game.Press(guide.GuideHand);
    }
}
