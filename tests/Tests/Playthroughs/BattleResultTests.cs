/*
 * Plays the first stage from login to the hub and forces its end by calling Win or Lose. The
 * battle is started directly, not through the map. While the result is on screen the test compares
 * the client's player with the server's, then ButtonContinue leads back to the hub.
 */
using Client;
using Data;
using Engine;
using Xunit;

namespace Tests;

public sealed class BattleResultTests
{
    private const int Stage = StageIds.FirstStage;

    private static PlayerData Player => PlayerManager.Instance.PlayerData;

    /// <summary>Battles are fought without a connection. At the end the game must reconnect, report the battle and show the rewards by itself.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void After_a_battle_the_game_reports_it_and_returns_to_the_hub(bool isWon)
    {
        using var game = new GameRun();
        game.LogIn("Ann", isNew: true);
        BattleWindows.Init();
        BattleEntry.Start(Stage);
        game.RunUntil(() => GameLevel.Instance is { State: ELevelState.Gameing }, "the battle");
        game.RunUntil(() => Window<FightMainWnd>.Exist && Window<MagicSelectWnd>.Exist, "the windows of the battle");
        // Held in an array because the same three layers are checked twice: hidden behind the
        // result, and visible again in the hub.
        UIElement[] layers = [WindowManager.RootHUD, WindowManager.RootDamagePopup, WindowManager.RootNavigation];
        if (isWon) GameLevel.Instance!.Win();
        else GameLevel.Instance!.Lose();

        game.AwaitResult(isWon);
        Assert.All(layers, layer => Assert.False(layer.Object.Active));
        // A lost stage must leave no record, not even an empty one.
        Assert.Equal(isWon, Player.PveRecords.Stages.ContainsKey(Stage));
        Assert.Equal(isWon, StageStars.IsWon(Stage, 3));
        // The count is 1 for a defeat too.
        Assert.Equal(1, GameRun.Account.Today[TaskConditionType.TCT_Total_ChallengeLevel]);
        Assert.Equal((GameRun.ServerPlayer.UserAttributes.Gold, GameRun.ServerPlayer.UserAttributes.Gem, GameRun.ServerPlayer.UserAttributes.Exp),
            (Player.UserAttributes.Gold, Player.UserAttributes.Gem, Player.UserAttributes.Exp));

        game.Click("ButtonContinue");
        game.RunUntil(() => GameLevel.Instance is null && !Window<LoadingSingleWnd>.Exist, "the hub");
        Assert.All(layers, layer => Assert.True(layer.Object.Active));
    }
}
