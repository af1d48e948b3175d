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
            window.BindKiller(new ContinuousKillerData("Ann", "Bob", victory, IsOver: false, IsOwn: true));
            game.Run(1);
            Assert.Equal((victory, 1f), (victory, window.Badge.Get<UIGroup>()!.Alpha));
            game.Run(2);
            Assert.Equal((victory, 0f), (victory, window.Badge.Get<UIGroup>()!.Alpha));
        }
    }
}
