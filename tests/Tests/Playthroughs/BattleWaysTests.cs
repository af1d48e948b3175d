/*
 * Takes the second stage from the map into battle and ends it in different ways: falling twice,
 * refusing the video, giving up, winning, and winning after choosing cards. BattleRun does the
 * steps and Finish or ExpectHome closes each test, so each one ends in the hub with a comparison
 * of client and server. Prices are checked as differences from values read during the battle.
 */
using Client;
using Data;
using Engine;
using Server;
using Xunit;

namespace Tests;

/// <summary>Every way through a battle leads home, with what the server holds.</summary>
public sealed class BattleWaysTests : IDisposable
{
    /// <summary>
    /// xUnit creates a new instance of the class for each test case, so each begins with a fresh
    /// login, 2 feathers and the first stage won.
    /// </summary>
    private readonly BattleRun game = new();

    private static GoodsEntry Cost => LevelStageConfigTable.Instance.Get(BattleRun.Stage)!.Cost!;

    public void Dispose() => game.Dispose();

    /// <summary>He can get up once, for a feather or for a video. The feather is paid at the end, with the way in.</summary>
    [Theory]
    [InlineData("ButtonItem", 1)]
    [InlineData("ButtonAd", 0)]
    public void A_fallen_hero_gets_up_once(string help, int feathers)
    {
        game.Enter();
        game.Fall();
        game.Click(help);
        game.RunUntil(() => !BattleRun.Hero.IsDead, "the hero");
        game.RunUntil(() => GameLevel.Instance is { IsPaused: false, IsGameOver: false }, "the battle");
        // The second fall must end the battle without another offer, so no button is clicked
        // before the result is awaited.
        game.Fall();
        Assert.False(Window<ReviveOfferWnd>.Exist);
        game.Finish(ELevelResult.Lose);
        // With ButtonItem 2 - 1 = 1 feather is left, with ButtonAd 2 - 0 = 2.
        Assert.Equal(BattleRun.Feathers - feathers, BattleRun.FeathersLeft);
        Assert.False(StageStars.IsCleared(BattleRun.Stage));
    }

    [Fact]
    public void A_video_that_is_skipped_helps_nobody_up()
    {
        game.Enter();
        game.Fall();
        game.Click("ButtonAd");
        ChannelSdk.Dialog!.Dismiss();
        game.Run(1);
        // The battle stays paused with the hero dead, so the offer still has to be declined
        // through ButtonCancle before a result can come.
        Assert.True(BattleRun.Hero.IsDead && GameLevel.Instance!.IsPaused);
        game.Click("ButtonCancle");
        game.Finish(ELevelResult.Lose);
    }

    [Fact]
    public void Whoever_gives_up_pays_nothing()
    {
        game.Enter();
        var before = GameRun.StateOf(GameRun.Kept);
        game.Click("ButtonPause");
        game.Run(0.5f);
        Assert.True(GameLevel.Instance!.IsPaused);
        game.Click("ButtonExit");
        game.Click("ButtonConfirm");
        game.ExpectHome();
        Assert.Equal(before, GameRun.StateOf(GameRun.Kept));
    }

    [Fact]
    public void A_battle_that_is_won_gives_what_it_shows_and_opens_the_next_stage()
    {
        game.Enter();
        // Read after entering, so the difference below shows that the energy is paid when the
        // battle ends.
        var (gold, energy) = (BattleRun.Player.UserAttributes.Gold, BattleRun.Player.UserAttributes.Energy);
        // Puts 30 gold into what the hero has collected; the check of gold + 30 below relies on
        // it.
        BattleRun.Hero.KillRecord!.Stats[1] = 30;
        GameLevel.Instance!.Win();
        // A second word on the same battle changes nothing.
        GameLevel.Instance.Lose();
        game.RunUntil(() => Window<PveWinResultWnd>.Instance?.Buttons.Object.Active == true, "the result", 60);
        var shown = Window<PveWinResultWnd>.Instance!.RewardItem.Transform.Parent!.Children.Select(cell => cell.Get<RewardItem>()!.Reward).OfType<Reward>().ToList();
        // Gold may come in several cells, so their sum is compared with the gain. This has to
        // happen before Finish, which leaves the window.
        Assert.Equal(shown.Where(one => one is { MainType: 1, SubType: 1 }).Sum(one => one.Number), BattleRun.Player.UserAttributes.Gold - gold);
        Assert.True(BattleRun.Player.UserAttributes.Gold >= gold + 30);
        Assert.Equal(energy - Cost.Number, BattleRun.Player.UserAttributes.Energy);
        game.Finish(ELevelResult.Win);
        Assert.True(StageStars.IsCleared(BattleRun.Stage));
        Assert.True(StageStars.IsWon(BattleRun.Stage, 3));
    }

    [Fact]
    public void Cards_and_chests_hold_the_battle_until_the_player_has_chosen()
    {
        game.Enter();
        var cards = BattleRun.Hero.BattleCards!;
        for (var i = 0; i < 2; i++) BattleRun.Hero.SetLevel(BattleRun.Hero.Level + 1);
        game.RunUntil(() => Window<MagicSelectWnd>.Instance!.IsShow, "the cards");
        Assert.True(GameLevel.Instance!.IsPaused);
        // Two levels gave two choices: after the first pick 1 is pending and the battle stays
        // paused, after the second 0 are pending and it goes on.
        foreach (var left in new[] { 1, 0 })
        {
            game.Run(0.5f);
            game.Press(Window<MagicSelectWnd>.Instance!.MagicItems[1]);
            Assert.Equal(left, cards.PendingPicks);
            game.Run(0.5f);
            Assert.Equal(left > 0, GameLevel.Instance.IsPaused);
        }
        cards.AddChest();
        game.Click("ButtonOpen");
        game.Click("ButtonClose");
        game.RunUntil(() => !GameLevel.Instance.IsPaused, "the battle");
        // Two picks and one chest make 3 levels. Levels are added up because a card taken twice
        // would still be one entry.
        Assert.Equal(3, cards.Cards.Cards.Values.Sum(card => card.Level));
        GameLevel.Instance.Win();
        game.Finish(ELevelResult.Win);
    }
}
