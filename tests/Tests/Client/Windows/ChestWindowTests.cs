/*
 * Plays the chest window inside the running test game and checks both what it shows and what the
 * player owns. Each test binds the window with rewards to reveal, a shop row to buy from, or both,
 * then advances game time so that the reveal can play. Rewards come out over time, so the 2.5
 * second runs are needed before the end state can be checked. The shop row decides which of the
 * three buttons is offered, depending on the player's keys and gems.
 */
using Client;
using Data;
using Engine;
using Xunit;

namespace Tests;

public sealed class ChestWindowTests : HubTestBase
{
    private static ShopConfig Row => ShopConfigTable.Instance.Get(ShopIds.HeroChest)!;

    [Fact]
    public void Keys_open_thirty_chests_at_once_with_the_same_result_on_client_and_server()
    {
        // The server keeps its own copy of the player. Both copies get the same keys, or the
        // comparison of states below would fail before any chest was opened.
        var serverPlayer = Server.Accounts.Get(Player.UserId)!.Player;
        // The player already has one key from his first day.
        foreach (var player in new[] { Player, serverPlayer }) ResourceRules.AddItem(player, Row.PropCost!.SubType, 44);
        var window = Game.Open<ChestWnd>(opened => opened.BindRewards([RewardOf.Gold(100)], Row));
        Assert.Equal((true, false, false), (window.ButtonItem.Object.Active, window.ButtonBuy.Object.Active, window.ButtonBuyMore.Object.Active));
        Game.Run(2.5f);
        Assert.True(window.RootReward.Object.Active);

        Game.Click<ChestWnd>("ButtonItem");
        // 1 key from the first day plus 44 makes 45, and thirty chests cost 30, so 15 remain.
        Assert.Equal(15, Player.DevelopmentData.PackageData.GetItemCount(Row.PropCost!.SubType));
        Assert.Equal(GameRun.StateOf(serverPlayer), GameRun.StateOf(Player));
        Assert.True(window.RootChest.Object.Active);
        Game.Run(0.5f);
        // Escape skips the rewards that are still to come out.
        Assert.True(WindowManager.CloseUppermost());
        Assert.True(window.RootReward.Object.Active);
    }

    /// <summary>After a lost answer the player may have had to log in again.</summary>
    [Fact]
    public void What_was_in_a_chest_is_shown_even_if_its_window_has_closed()
    {
        var window = Game.Open<ChestWnd>(opened => opened.BindRewards(null, Row));
        window.ButtonItem.Press();
        Window<ChestWnd>.Close();
        // The press has already sent the request, so the answer arrives with no chest window left
        // and the reward window must take over.
        Game.Run(0.3f);
        Assert.True(Window<RewardWnd>.Exist);
    }

    [Fact]
    public void A_chest_hides_its_rewards_until_they_appear_also_when_the_window_is_reused()
    {
        Reward[] rewards = [RewardOf.Gold(100), RewardOf.Item(ItemIds.HeroKey)];
        var window = Game.Open<ChestWnd>(opened => opened.BindRewards(rewards, null));
        // Child 0 is the template cell, so the cell of the last reward has the index
        // rewards.Length, here 2.
        var last = window.ProgressItem.Transform.Parent!.Child(rewards.Length).Get<RewardItem>()!;
        Assert.Null(last.Reward);
        Game.Run(2.5f);
        Assert.Equal(rewards[1], last.Reward);
        // Binding again reuses the same cells. The old reward and its tone must be gone at once,
        // without any time passing.
        window.BindRewards(rewards, null);
        Assert.Equal((null, null), (last.Reward, ((UIElement)last.Transform).Tone));
    }

    [Fact]
    public void Every_rare_item_comes_out_with_a_flash()
    {
        var hero = RewardOf.Item(HeroIds.Morel);
        var window = Game.Open<ChestWnd>(opened => opened.BindRewards([hero, hero, hero], null));
        var flashes = 0;
        for (var wasBright = false; !window.RootReward.Object.Active;)
        {
            Game.Run(0.05f);
            var isBright = window.Flash.Object.Active && window.Flash.Get<UIGroup>() is { Alpha: > 0.5f };
            // Counts only the change from dark to bright, since one flash stays bright over
            // several steps of 0.05 s.
            if (isBright && !wasBright) flashes++;
            wasBright = isBright;
        }
        // The first item is announced by the opening of the chest.
        Assert.Equal(2, flashes);
    }

    [Theory]
    [InlineData(0, false, false)]
    [InlineData(500, true, false)]
    [InlineData(5000, true, true)]
    public void Without_keys_only_what_the_player_can_pay_is_offered(int gems, bool canBuyOne, bool canBuyTen)
    {
        // Takes the key of the first day away, so that the gems alone decide which buttons appear.
        ResourceRules.ConsumeItem(Player, Row.PropCost!.SubType, 1);
        Player.UserAttributes.Gem = gems;
        var window = Game.Open<ChestWnd>(chest => chest.BindRewards(null, Row));
        Assert.Equal((canBuyOne, canBuyTen, false), (window.ButtonBuy.Object.Active, window.ButtonBuyMore.Object.Active, window.ButtonItem.Object.Active));
    }
}
