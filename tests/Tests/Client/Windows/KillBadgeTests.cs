/*
 * Opens fight windows on a GameScreen and measures what they show after given spans of game time.
 * xUnit builds a new instance of the class for each test, so each gets its own screen, which
 * Dispose releases.
 */
using Client;
using Engine;
using Xunit;

namespace Tests;

public sealed class KillBadgeTests : IDisposable
{
    private readonly GameScreen game = new();

    public void Dispose() => game.Dispose();

    [Fact]
    public void Every_victory_over_a_hero_shows_a_badge_that_fades()
    {
        var window = game.Open<FightKillerInfoWnd>();
        for (var victory = 1; victory <= 2; victory++)
        {
            // The second round binds the window after its badge has faded to 0, so binding again
            // must bring it back to 1.
            window.BindKiller(new ContinuousKillerData("Ann", "Bob", victory, IsOver: false, IsOwn: true));
            game.Run(1);
            Assert.Equal((victory, 1f), (victory, window.Badge.Get<UIGroup>()!.Alpha));
            game.Run(2);
            Assert.Equal((victory, 0f), (victory, window.Badge.Get<UIGroup>()!.Alpha));
        }
    }

    /// <summary>A hero often falls to somebody who has defeated several in a row. Both is said at the same time.</summary>
    [Fact]
    public void The_news_of_a_streak_leaves_room_for_the_name_of_the_winner()
    {
        var news = game.Open<FightContinuousKillerWnd>();
        var revival = game.Open<FightReviveWnd>();
        news.BindContinuousKiller(new ContinuousKillerData("Ann", "Bob", 3, IsOver: false, IsOwn: false));
        game.Run(1);
        var (line, winner) = (UIHelper.GetLocalRect(news.Line, WindowManager.RootUI2), UIHelper.GetLocalRect(revival.TextWinner.Element, WindowManager.RootUI2));
        // Both rectangles are in the coordinates of RootUI2, where y grows upwards, so touching
        // edges still pass.
        Assert.True(line.Bottom >= winner.Top, $"{line.Bottom} is below {winner.Top}.");
    }
}
