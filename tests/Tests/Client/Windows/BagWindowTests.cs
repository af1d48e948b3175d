/*
 * Plays through the bag: putting on and upgrading equipment, opening chests and eggs, and
 * decomposing equipment and materials. A test first gives items to the client's and the server's
 * player alike through ChangeBoth, then opens a window, clicks as a player would and reads the
 * windows and the client's bag. AssertAgreement then compares both sides, so a rule that only one
 * of them applies is noticed. A test that wants a refusal changes the server's player alone.
 * Starting data must be set before the window opens, or the windows must be refreshed.
 */
using Client;
using Data;
using Engine;
using Xunit;

namespace Tests;

/// <summary>The bag and the windows for its items, with the game's own server. Client and server must agree on every change.</summary>
public sealed class BagWindowTests : HubTestBase
{
    private const int WhiteHat = 3000, GreenHat = 3001, BlueHat = 3002, WhiteBoots = 5000, Sword = 16004, Stone = ItemIds.StrengtheningStone, Iron = ItemIds.Iron;
    private const int SupplyChest = ItemIds.SupplyChest, PetEgg = ItemIds.PetEgg, Rune = 11000;

    /// <summary>
    /// Computed by a method, so it cannot be one of the constants above.
    /// </summary>
    private static readonly int Fragment = ItemIds.Fragment(HeroIds.Ember);

    /// <summary>
    /// The client's bag, looked up anew on each use. For the server's bag, go through the player
    /// that ChangeBoth passes.
    /// </summary>
    private static PackageData Bag => Player.DevelopmentData.PackageData;

    [Fact]
    public void The_bag_puts_on_the_best_equipment_and_upgrades_it()
    {
        Give(WhiteHat, BlueHat, GreenHat, WhiteBoots);
        // The worst hat is worn and the feet are bare, so the button has one piece to replace and
        // one empty place to fill.
        ChangeBoth(player => Find(player, WhiteHat).EquipExt.EquipState = 1);
        var bag = Game.Open<PackageWnd>();
        Assert.True(bag.ButtonAutoEquip.Object.Active && bag.ItemShoes.Item is null);
        var power = bag.PowerItem.Power;

        Game.Click<PackageWnd>("ButtonAutoEquip");
        Assert.Equal((BlueHat, WhiteBoots, false), (bag.ItemHat.Item?.ConfigId, bag.ItemShoes.Item?.ConfigId, bag.ButtonAutoEquip.Object.Active));
        Assert.True(bag.PowerItem.Power > power && bag.PowerItem.RectPowerUp.Object.Active);
        Assert.False(Bag.GetItemByConfigId(WhiteHat)!.EquipExt.IsNew);
        AssertAgreement();

        ChangeBoth(player => player.UserAttributes.Gold = 1000);
        // The gold was written straight into the data, so the open windows must be told to show
        // it.
        WindowManager.RefreshAll();
        // The button that closes the details lies over the upgrade button. A double click on it must not buy anything.
        Game.Click<PackageWnd>("ButtonInfo");
        Game.Touch(Window<AttribDetailWnd>.Instance!.Object.GetAll<UIButton>().Find(button => button.Object.Name == "Button")!);
        Game.Touch(bag.ButtonAutoUpgrade);
        Assert.Equal((false, 1000), (Window<AttribDetailWnd>.Exist, Player.UserAttributes.Gold));
        // Read before the click, which spends the gold and changes the price. The text must match
        // what was really paid.
        var price = bag.PriceAuto.ShownCells().First().TextPrice.Text;
        Game.Click<PackageWnd>("ButtonAutoUpgrade");
        // One click buys as many levels as the gold allows, after which the button disappears.
        Assert.True(bag.ItemHat.Item!.EquipExt.Level > 1 && !bag.ButtonAutoUpgrade.Object.Active);
        Assert.Equal($"{1000 - Player.UserAttributes.Gold}", price);
        AssertAgreement();
    }

    [Fact]
    public void Items_are_in_sections_and_each_kind_opens_its_own_window()
    {
        Give(GreenHat, Iron, Fragment, SupplyChest, PetEgg);
        var bag = Game.Open<PackageWnd>();
        var sections = bag.BagList.Object.GetAll<BagSection>().Where(section => section.Object.Active).ToList();
        Assert.Equal(["Gear", "Materials", "Fragments"], sections.Select(section => section.TextTitle.Text));
        Assert.Contains(sections[2].Cells, cell => cell.Item!.ConfigId == Fragment);
        // A chest that can be opened carries a mark, plain iron does not.
        Assert.Equal((true, false), (Cell(bag.BagList, SupplyChest).Nofify, Cell(bag.BagList, Iron).Nofify));

        Tap(bag.BagList, Iron);
        Assert.True(Window<ItemTipWnd>.Exist);
        Tap(bag.BagList, GreenHat);
        // Looking at a new piece removes its mark, and the server must learn of that too.
        Assert.False(Bag.GetItemByConfigId(GreenHat)!.EquipExt.IsNew);
        AssertAgreement();
        Tap(bag.BagList, PetEgg);
        var choice = Window<FreeItemWnd>.Instance!;
        // Nothing can be claimed before a pet has been chosen.
        Assert.False(choice.ButtonFree.Interactable);
        // Child 0 is the template of the cells, so child 2 is the second offer, here Grumble.
        GameScreen.Tap(choice.RewardItem.Transform.Parent!.Child(2).Object);
        Game.Click<FreeItemWnd>("ButtonFree");
        Assert.Equal((1, null, false), (Bag.GetItemCount(PetIds.Grumble), Bag.GetItemByConfigId(PetEgg), Window<FreeItemWnd>.Exist));
        AssertAgreement();
    }

    [Fact]
    public void An_egg_offers_fragments_in_place_of_a_pet_that_the_player_has()
    {
        // The player already owns the pet of the second offer, so that cell must hold its
        // fragments instead.
        Give(PetIds.Grumble, PetEgg);
        var choice = Game.Open<FreeItemWnd>(opened => opened.Bind(Bag.GetItemByConfigId(PetEgg)!));
        var offered = choice.RewardItem.ShownCells().ElementAt(1);
        // Kept before the claim, to compare the number offered with the number received.
        var fragments = offered.Reward!.Number;
        GameScreen.Tap(offered.Object);
        Game.Click<FreeItemWnd>("ButtonFree");
        Assert.Equal(ItemIds.Fragment(PetIds.Grumble), offered.Reward.SubType);
        Assert.Equal(fragments, Bag.GetItemCount(ItemIds.Fragment(PetIds.Grumble)));
    }

    /// <summary>
    /// The windows are known only by name here, because Window needs a type that is fixed in the
    /// code.
    /// </summary>
    [Theory]
    [InlineData("ButtonChangeHero", "HeroWnd")]
    [InlineData("ButtonPet", "PetWnd")]
    [InlineData("ButtonEquipDevelop", "EquipDevelopWnd")]
    [InlineData("ButtonItemDevelop", "ItemDevelopWnd")]
    public void The_bag_is_hidden_while_a_window_is_open_in_its_place(string button, string window)
    {
        var bag = Game.Open<PackageWnd>();
        Game.Click<PackageWnd>(button);
        Assert.Equal((true, 0f), (NamedWindow.IsOpen(window), bag.Get<UIGroup>()!.Alpha));
        NamedWindow.Close(window);
        Assert.Equal(1, bag.Get<UIGroup>()!.Alpha);
    }

    [Fact]
    public void The_player_chooses_how_many_chests_to_open()
    {
        ChangeBoth(player => ResourceRules.AddItem(player, SupplyChest, 5));
        var window = Game.Open<OpenItemWnd>(opened => opened.Bind(Bag.GetItemByConfigId(SupplyChest)!));
        // Halves go to the even number, so 3.5 gives 4 but 2.5 gives 2, and 0 is raised to 1. The
        // last count is the one used below: 5 - 2 = 3 chests remain.
        foreach (var (value, count) in new[] { (0f, 1), (3.5f, 4), (2.5f, 2) })
        {
            window.CountSlider.SliderCount.Value = value;
            Assert.Equal(count, window.CountSlider.Count);
        }
        var gold = Player.UserAttributes.Gold;
        Game.Click<OpenItemWnd>("ButtonOpen");
        Assert.Equal((3, false, true), (Bag.GetItemCount(SupplyChest), Window<OpenItemWnd>.Exist, Window<RewardWnd>.Exist));
        Assert.True(Player.UserAttributes.Gold >= gold + 10_000);
        AssertAgreement();

        // The server has fewer chests than the client shows.
        window = Game.Open<OpenItemWnd>(opened => opened.Bind(Bag.GetItemByConfigId(SupplyChest)!));
        window.CountSlider.SliderCount.Value = 3;
        // Leaves the server with one chest, so it refuses to open three. The client must then keep
        // its chests and its window.
        ResourceRules.ConsumeItem(ServerPlayer, SupplyChest, 2);
        Game.Click<OpenItemWnd>("ButtonOpen");
        Assert.Equal((3, true, true), (Bag.GetItemCount(SupplyChest), Window<OpenItemWnd>.Exist, Window<ErrorWnd>.Exist));
    }

    [Fact]
    public void Decomposed_equipment_returns_its_costs()
    {
        Give(WhiteHat, WhiteBoots, GreenHat, BlueHat, Sword);
        // The locked hat and the worn sword must not be offered. The green hat gets levels and
        // runes, so that there are costs to return.
        ChangeBoth(player =>
        {
            Find(player, BlueHat).EquipExt.Locked = true;
            Find(player, Sword).EquipExt.EquipState = 1;
            var hat = Find(player, GreenHat).EquipExt;
            hat.Level = 5;
            hat.Runes.AddRange([Rune, Rune]);
        });
        // The switch runs while the host opens, and the window for decomposing is opened along
        // with it.
        Game.Open<EquipDevelopWnd>(host => host.OnClickToggleDecompose());
        var window = Window<EquipDecomposeWnd>.Instance!;
        Assert.DoesNotContain(window.BagList.Cells, cell => cell.Item!.ConfigId is BlueHat or Sword);
        // What is better than the worn pieces is marked.
        Assert.Equal([WhiteBoots, GreenHat], window.BagList.Cells.Where(cell => cell.CanUpgrade).Select(cell => cell.Item!.ConfigId));
        // With nothing selected, a hint takes the place of the button.
        Assert.Equal((false, true), (window.ButtonDecompose.Object.Active, window.DecomposeInfo.Object.Active));

        // Each text holds main type, sub type and number of a reward.
        Tap(window.BagList, GreenHat);
        // The price of four levels, the materials of the hat itself, and its runes.
        Assert.Equal(["1, 1, 970", $"3, {Stone}, 14", $"3, {Rune}, 2"], Yield(window));
        var white = window.BagList.Object.GetAll<BagSection>().First(section => section.Object.Active && section.TextTitle.Text == "Common");
        // Selects the whole section, both white pieces. The tap on the boots then takes them out
        // again, while the green hat stays selected from before.
        GameScreen.Tap(white.ToggleAll.Object);
        Tap(window.BagList, WhiteBoots);
        Assert.Equal([WhiteHat, GreenHat], window.BagList.Cells.Where(cell => cell.Selected).Select(cell => cell.Item!.ConfigId).Order());

        Game.Click<EquipDecomposeWnd>("ButtonDecompose");
        Assert.Equal((0, 1, 2), (Bag.GetItemCount(GreenHat), Bag.GetItemCount(WhiteBoots), Bag.GetItemCount(Rune)));
        // The selection is empty again after the reward, so the hint is back.
        Assert.True(Window<RewardWnd>.Exist && window.DecomposeInfo.Object.Active);
        AssertAgreement();
        // Closing the host must take the inner window with it.
        Game.Click<EquipDevelopWnd>("ButtonClose");
        Assert.False(Window<EquipDecomposeWnd>.Exist);
    }

    [Fact]
    public void The_player_chooses_how_many_materials_to_decompose()
    {
        // Changes the stack the player already has, so the hub's player must own some of this
        // item.
        ChangeBoth(player => Find(player, Stone).Count = 12);
        Game.Open<ItemDevelopWnd>(host => host.OnClickToggleDecompose());
        var window = Window<ItemDecomposeWnd>.Instance!;
        Assert.DoesNotContain(window.BagList.Cells, cell => cell.Item!.ConfigId == Iron);
        Tap(window.BagList, Stone);
        // A tapped stack starts with its full count.
        Assert.Equal((12, "12/12"), (window.CountSlider.Count, window.CountSlider.TextCount.Text));
        window.CountSlider.SliderCount.Value = 4.5f;
        // The value is set from code, so the test itself reports the end of the drag. 4.5 becomes
        // 4, and four stones bring 200 gold.
        window.CountSlider.SliderCount.End.Raise(window.Object);
        Assert.Equal(200, window.RewardDecompose.Transform.Parent!.Child(1).Get<RewardItem>()!.Reward!.Number);
        var gold = Player.UserAttributes.Gold;
        Game.Click<ItemDecomposeWnd>("ButtonDecompose");
        Assert.Equal((8, gold + 200, false), (Bag.GetItemCount(Stone), Player.UserAttributes.Gold, window.RootDecompose.Object.Active));
        AssertAgreement();
    }

    /// <summary>
    /// Works on the player it is given, the client's or the server's. The item must be in the bag,
    /// as null is not handled.
    /// </summary>
    private static PackageItemData Find(PlayerData player, int item) => player.DevelopmentData.PackageData.GetItemByConfigId(item)!;

    /// <summary>
    /// Takes the first cell with this item and throws if there is none.
    /// </summary>
    private static PackageMainItem Cell(BagList list, int item) => list.Cells.First(cell => cell.Item!.ConfigId == item);

    /// <summary>
    /// Skips the template at the front and cells that are switched off, so only the rewards on show
    /// are left, in their order.
    /// </summary>
    private static IEnumerable<string> Yield(EquipDecomposeWnd window) =>
        window.RewardDecompose.Transform.Parent!.Children.Skip(1).Where(cell => cell.Object.Active).Select(cell => $"{cell.Get<RewardItem>()!.Reward}");

    /// <summary>
    /// Adds one of each item, in the given order, to both players.
    /// </summary>
    private void Give(params int[] items) => ChangeBoth(player =>
    {
        foreach (var item in items) ResourceRules.AddItem(player, item, 1);
    });

    /// <summary>Clicks the content of an item's cell, which does not exist before the cell has been in view.</summary>
    private void Tap(BagList list, int item)
    {
        GameScreen.Tap(Cell(list, item).SubItem!.Object);
        // Gives the window that the tap asks for time to open, as callers read it right
        // afterwards.
        Game.Run(0.1f);
    }
}
