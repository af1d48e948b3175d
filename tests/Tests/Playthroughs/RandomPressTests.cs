/*
 * Plays the client against a local server by pressing random controls, first in the hub and then
 * in a battle. Begin has to come first: it replaces the unseeded random numbers with seeded ones
 * and stores the account that the client then reloads. GoHome leads back to the hub from wherever
 * the presses ended, so that the stage can be opened from a known place. A battle that is still
 * running after the last press is won and its result closed.
 */
using Client;
using Data;
using Engine;
using Server;
using Xunit;

namespace Tests;

/// <summary>Presses random controls. Any exception that is logged meanwhile fails the test.</summary>
public sealed class RandomPressTests : IDisposable
{
    private const int PressesInHub = 70, PressesInBattle = 30;

    private readonly TestTime time = new(new DateTime(2024, 5, 1, 12, 0, 0));
    private readonly BattleRun game = new();
    private Random random = new();

    public void Dispose()
    {
        game.Dispose();
        time.Dispose();
    }

    [Theory]
    [InlineData(0, 1)]
    [InlineData(20, 2)]
    public void After_twenty_seconds_of_random_presses_client_and_server_have_the_same_player(int wins, int seed)
    {
        Begin(wins, seed);
        Press(PressesInHub);
        GoHome();

        game.OpenStage(wins == 0 ? BattleRun.Stage : StageIds.Map[^1]);
        game.Click("ButtonChallenge");
        game.RunUntil(() => GameLevel.Instance is { State: ELevelState.Gameing }, "the battle");
        Press(PressesInBattle);
        ChannelSdk.Dialog?.Dismiss();
        game.Run(0.5f);
        // The presses may have left or ended the battle, and then there is nothing to win.
        if (GameLevel.Instance is not { IsGameOver: false } battle)
        {
            GoHome();
            return;
        }
        battle.Win();
        game.Finish(ELevelResult.Win);
    }

    private void GoHome()
    {
        ChannelSdk.Dialog?.Dismiss();
        var isLoggedOut = SDKManager.Instance.GetUid() == "";
        LoadingHelper.LoadLevel(isLoggedOut ? ELevelID.LOGIN : ELevelID.MAIN);
        // The presses may also have logged the player out, and the hub can then be reached only
        // through a new login.
        if (isLoggedOut) game.LogIn("Ann", isNew: false);
        game.ExpectHome();
        // The limit of ten keeps a window that stays open from holding the test forever.
        for (var i = 0; i < 10 && GameRun.Controls.LastOrDefault(control => control.Object.Name == "ButtonClose") is { } close; i++)
        {
            game.Press(close);
            game.Run(0.5f);
        }
    }

    /// <summary>Makes the same player for every run, so that only the seed decides what happens.</summary>
    private void Begin(int wins, int seed)
    {
        random = new Random(seed);
        Rand.Seed(seed);
        var server = LocalServer.Running!;
        server.Random = new Rand(seed);
        var account = PlayerFactory.Make(BattleRun.Player.UserId, "Ann", isAdvanced: wins > 0, server.Random);
        // With 0 wins the first stage is still marked as won, with 20 the first twenty.
        account.Player.PveRecords.MarkWon(StageIds.Map.Take(Math.Max(1, wins)));
        server.Accounts.Save(account);
        ClientNetworkManager.Instance.ReloadPlayer();
    }

    /// <summary>Presses random controls, the topmost ones most often.</summary>
    private void Press(int times)
    {
        for (var i = 0; i < times; i++)
        {
            var controls = GameRun.Controls;
            // The product of two random numbers is more often small, which favours the end of the
            // list. With 10 controls, 0.5 and 0.5 give 2.5, cut to 2, so the third from the end is
            // pressed. The product stays below 1, so the index never leaves the list.
            var control = controls.Count > 0 ? controls[^(1 + (int)(random.NextDouble() * random.NextDouble() * controls.Count))] : null;
            if (control is not null) game.Press(control);
            // The 70 and 30 presses at 0.2 seconds each make up the twenty seconds.
            time.Now = time.Now.AddSeconds(0.2);
        }
    }
}
