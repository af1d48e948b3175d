using Client;
using Data;
using Engine;
using Xunit;

namespace Tests;

/// <summary>Events of the year in the game's own hub and with its own server.</summary>
public sealed class EventWindowTests : ServedHub
{
    public override void Dispose()
    {
        Opened.Names = [];
        base.Dispose();
    }

    [Fact]
    public void Every_event_has_an_entrance_and_a_shop_that_takes_its_token()
    {
        foreach (var one in GameEvents.All)
        {
            Open(one);
            NamedWindow.Open(one.Window);
            Game.Run(0.4f);
            Assert.True(NamedWindow.IsOpen(one.Window), one.Name);
            if (one.ShopType == 0) continue;

            foreach (var player in new[] { Player, Kept }) ResourceRules.AddItem(player, one.Token, 100);
            if (!NamedWindow.IsOpen($"{one.Id}ShopWnd")) NamedWindow.Open($"{one.Id}ShopWnd");
            Game.Run(0.4f);
            var shop = WindowManager.OpenWindows.OfType<EventShopWnd>().Single();
            var cell = shop.UITeamModeShopItem.Transform.Parent!.Child(1).Get<UITeamModeShopItem>()!;
            cell.ButtonBuy.Press();
            Game.Run(0.3f);
            Game.Click<BuyItemWnd>("ButtonBuy");
            Game.Run(0.4f);
            Assert.Equal((one, "4/5"), (one, cell.TextCount.Text));
            NamedWindow.Close(one.Window);
            NamedWindow.Close($"{one.Id}ShopWnd");
            Game.Run(0.2f);
        }
        Assert.Equal(GameRun.StateOf(Kept), GameRun.StateOf(Player));
    }

    [Fact]
    public void The_wheel_stops_at_what_the_server_has_drawn_and_cannot_be_left_before()
    {
        Account[ActivityType.LuckySpin].BuyCount = 1;
        var (window, gems) = (Game.Open<LuckySpinWnd>(), Player.UserAttributes.Gem);
        Game.Run(0.3f);
        window.ButtonReward.Press();
        Game.Run(1);
        Game.Click<LuckySpinWnd>("ButtonClose");
        Assert.False(window.IsDestroyed);
        Game.Run(8);

        var won = Player.UserAttributes.Gem - gems;
        var sector = Array.FindIndex(LuckyWheel.Sectors, one => one.Gems == won);
        var turned = (360 - window.WheelCircle.LocalEulerAngles.Z) % 360;
        Assert.True(MathF.Abs(Num.AngleBetween(turned, 45 * sector)) < 17, $"{won} gems at {turned} degrees");
        Assert.Equal(GameRun.StateOf(Kept), GameRun.StateOf(Player));
    }

    private static void Open(GameEvent one)
    {
        Opened.Names = [one.Name];
        ActivityDataManager.Instance.RefreshOpenFlags();
    }
}
