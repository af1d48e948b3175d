using Client;
using Engine;
using Xunit;

namespace Tests;

/// <summary>News, badges and other signs that lie over a battle and often appear at the same time.</summary>
public sealed class BattleSignTests : IDisposable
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

    /// <summary>A hero often falls just after a victory of his own, and to somebody who has defeated several in a row. All of that is said at the same time.</summary>
    [Fact]
    public void Signs_that_appear_together_do_not_cover_each_other()
    {
        var revival = game.Open<FightReviveWnd>();
        var band = game.Open<FightWarningWnd>().TextWarning.Transform.Parent!;
        var condition = game.Open<FightPveTowerWnd>().UIEndlessChallengesItem;
        condition.SetActive(true);
        game.Run(1);
        AssertApart(band, game.Open<FightContinuousKillerWnd>().Line, revival.TextWinner.Transform, revival.TextTime.Transform.Parent!,
            revival.Transform.Find("TextDesc")!, game.Open<FightKillerInfoWnd>().Badge);
        AssertApart(band, condition.Transform);
    }

    private static void AssertApart(params Transform[] signs)
    {
        var rects = signs.Select(sign => UIHelper.GetLocalRect((UIElement)sign, WindowManager.RootUI2)).ToArray();
        for (var i = 1; i < signs.Length; i++)
            Assert.True(rects[i - 1].Bottom >= rects[i].Top, $"{signs[i].Object.Name} begins at {rects[i].Top}, above {rects[i - 1].Bottom}.");
    }
}
