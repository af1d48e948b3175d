/*
 * Plays through the workshop windows by clicks and taps, and checks both what they show and what
 * the player's data holds afterwards. The constructor gives client and server the same town,
 * materials and recipe progress, then refreshes the windows, so a test starts with two hats
 * already counted towards the better one. Tests open ShopMakeWnd's recipe list, find cells through
 * Recipe and running orders through Jobs, and tap them. AssertAgreement then compares client and
 * server.
 */
using Client;
using Data;
using Engine;
using Xunit;

namespace Tests;

/// <summary>The workshop, which makes equipment from materials, with the game's own server.</summary>
public sealed class WorkshopTests : HubTestBase
{
    private static readonly int Hat = RecipeIds.Of(EItemEquipSub.Hat, EItemQuality.WHITE), BetterHat = RecipeIds.Of(EItemEquipSub.Hat, EItemQuality.GREEN),
        Gloves = RecipeIds.Of(EItemEquipSub.Gloves, EItemQuality.WHITE);

    public WorkshopTests()
    {
        // The change must reach both copies of the player, otherwise AssertAgreement would find
        // differences that no tap has caused.
        ChangeBoth(player =>
        {
            player.TownData.BuildTable.Items[1] = new ShopBuildData { Id = 1, ConfigId = BuildingIds.TownHall, Level = 1 };
            player.TownData.BindRows();
            // A hat and a pair of gloves together cost 40 iron, so 50 pays for both orders and
            // leaves 10.
            foreach (var material in new[] { ItemIds.Iron, ItemIds.Fabric, ItemIds.Leather }) ResourceRules.AddItem(player, material, 50);
            // Two of the three hats that must be made before the better one.
            player.TownData.MakeTable.CollectedCounts[Hat] = 2;
        });
        // The data was changed behind the windows' backs, so they are refreshed before a test
        // reads them.
        WindowManager.RefreshAll();
        Game.Run(0.2f);
    }

    private static int Hats => Player.DevelopmentData.PackageData.GetItemCount(ShopGenConfigTable.Instance.Get(Hat)!.ResultItemId);

    private static string ShownMessage => Window<MessageTipWnd>.Instance!.TextTip.Text;

    [Fact]
    public void Equipment_can_be_ordered_speeded_up_and_collected()
    {
        Game.Click<ShopMakeWnd>("ButtonMake");
        var better = Recipe(BetterHat);
        Assert.Equal(("2/3", false), (better.Text_Progress.Text, better.Prices.Object.Active));
        Tap(better);
        Assert.Equal(better.TextLock.Text, ShownMessage);
        Tap(Recipe(Hat));
        Tap(Recipe(Gloves));
        // Both slots for orders are in use.
        Assert.Equal((false, "0", 10), (Window<ShopGenWnd>.Exist, Window<ShopMakeWnd>.Instance!.TextCount.Text, Player.DevelopmentData.PackageData.GetItemCount(ItemIds.Iron)));
        // With no slot free, the same button must not open the recipe list again.
        Game.Click<ShopMakeWnd>("ButtonMake");
        Assert.False(Window<ShopGenWnd>.Exist);
        AssertAgreement();

        Tap(Jobs[0]);
        Game.Click<ShopMakeSpeedUpWnd>("ButtonConfirm");
        WatchVideo();
        Assert.False(Window<ShopMakeSpeedUpWnd>.Exist);
        // With two hats in this order there are more than the better one requires.
        ChangeBoth(player => player.TownData.MakeTable.Items[Jobs[0].ItemShop!.Id].Count = 2);
        // Counted before collecting, so that the check measures only what this order adds.
        var hats = Hats;
        // The order is finished now, so the same tap that opened the speed-up window before
        // collects it. The two hats raise the count from 2 to 4, past the required 3, and the
        // blueprint window appears.
        Tap(Jobs[0]);
        Assert.Equal((1, hats + 2), (Jobs.Count, Hats));
        Assert.NotNull(Window<ShopGetBlueprintWnd>.Instance);
        AssertAgreement();
    }

    [Fact]
    public void An_order_without_enough_material_shows_what_is_missing()
    {
        Game.Click<ShopMakeWnd>("ButtonMake");
        var hat = Recipe(Hat);
        // The number is held between 1 and 30: 31 becomes 30, -5 becomes 1, and 3 stays. The last
        // case also sets the start for the buttons, which go to 4 and back to 3.
        foreach (var (wanted, expected) in new[] { (31, 30), (-5, 1), (3, 3) })
        {
            hat.Num = wanted;
            Assert.Equal(expected, hat.Num);
        }
        hat.Root_Num.SetActive(true);
        foreach (var (button, expected) in new[] { ("ButtonRight", 4), ("ButtonLeft", 3) })
        {
            Tap(hat.Object.GetAll<UILongPress>().Find(press => press.Object.Name == button)!);
            Assert.Equal(expected, hat.Num);
        }
        // The order is for three hats, more than 50 of each material can pay for. The tap opens
        // ItemAccessWnd instead, and no order is made.
        Tap(hat);
        Assert.Equal((true, 0), (Window<ItemAccessWnd>.Exist, Player.TownData.MakeTable.Items.Count));
    }

    [Fact]
    public void Prices_on_a_hidden_tab_are_up_to_date_when_it_is_shown_again()
    {
        // Leaves enough iron for one piece.
        ChangeBoth(player => ResourceRules.ConsumeItem(player, ItemIds.Iron, 25));
        Game.Click<ShopMakeWnd>("ButtonMake");
        var tabs = Window<ShopGenWnd>.Instance!.ToggleType;
        Tap(tabs[(int)EItemEquipSub.Hat]);
        // The order spends iron while the gloves are on a tab that is not shown, so their price
        // must have turned dear by the time the first tab returns.
        Tap(Recipe(Hat));
        Tap(tabs[0]);
        Assert.Contains(Recipe(Gloves).Prices.Object.GetAll<PriceItem>(), price => price.TextPrice.Style == "label dear");
    }

    [Theory]
    [InlineData(-1000, 0)]
    [InlineData(-300, 1500)]
    [InlineData(900, 2000)]
    public void The_list_of_recipes_can_be_dragged_to_another_height(float distance, int height)
    {
        var sheet = Game.Open<ShopGenWnd>();
        Game.Run(1);
        var handle = sheet.Object.GetAll<ShopGenWndDrag>()[0].Object;
        // The distance is in the sheet's own units, while the pointer moves in those of the
        // screen. On a screen half as high as the sheet, -300 becomes -150.
        var delta = new Vector2(0, distance * Device.ScreenSize.Y / ((UIElement)sheet.Transform).Size.Y);
        foreach (var kind in new[] { PointerKind.DragBegin, PointerKind.Drag, PointerKind.DragEnd })
            UI.Send(handle, kind, default(PointerEvent) with { Delta = delta });
        // Gives the sheet time to reach its resting height after it is let go.
        Game.Run(0.3f);
        // A closed window counts as height 0, which is what the longest drag down must lead to.
        Assert.Equal(height, Window<ShopGenWnd>.Exist ? sheet.Root.SizeDelta.Y : 0, 1f);
    }

    /// <summary>
    /// Read from the window at each use, so Jobs[0] is another order once the first has been
    /// collected. Cells without an order are left out.
    /// </summary>
    private static List<UIItemGenCooldown> Jobs => Window<ShopMakeWnd>.Instance!.Object.GetAll<UIItemGenCooldown>().FindAll(cell => cell.ItemShop is not null);

    private static UIItemGen Recipe(int id) => Window<ShopGenWnd>.Instance!.Object.GetAll<UIItemGen>().Find(cell => cell.ShopGenConfig?.Id == id)!;

    /// <summary>Orders begin at slightly different times on client and server, which are not compared.</summary>
    private protected override void AssertAgreement()
    {
        foreach (var (id, job) in Player.TownData.MakeTable.Items) job.StartTime = ServerPlayer.TownData.MakeTable.Items[id].StartTime;
        base.AssertAgreement();
    }
}
