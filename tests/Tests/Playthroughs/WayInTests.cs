/*
 * Registers a player, changes his settings and guide, closes the game and starts another on the
 * same folder, which must show the same player and volume.
 */
using Client;
using Data;
using Engine;
using Server;
using Xunit;

namespace Tests;

public sealed class WayInTests : IDisposable
{
    private readonly string folder = Directory.CreateTempSubdirectory("fivefold").FullName;

    public void Dispose() => Directory.Delete(folder, true);

    private static PlayerData Player => PlayerManager.Instance.PlayerData;

    [Fact]
    public void A_new_player_comes_to_the_hub_and_finds_everything_as_he_left_it()
    {
        string before;
        using (var game = new GameRun(folder))
        {
            game.LogIn("Ann", isNew: true);
            Assert.Equal((1, 5000), (Player.UserId, Player.UserAttributes.Gold));
            GameSettings.SetMusicVolume(0.5f);
            GuideManager.Instance.CompleteGuide(5);
            // Closing the game before the server has confirmed the guide could lose it.
            game.RunUntil(() => GuideManager.Instance.IsGuideDone(5), "the server's word on the guide");
            // Kept as text, so it can be compared after the first game is gone.
            before = GameRun.StateOf(Player);
        }
        using (var game = new GameRun(folder))
        {
            game.LogIn("Ann", isNew: false);
            Assert.Equal(before, GameRun.StateOf(Player));
            Assert.Equal(0.5f, GameSettings.MusicVolume);
        }
    }
}
