/*
 * Goes through the town, the purchase of energy, the mail box and gift codes as a player would,
 * and checks what the windows show and what was paid. The tests of the town expect ShopBuildWnd to
 * be open already and reach a building by its index through the local Tap. Where a purchase or a
 * reward has to match on both sides, the data is changed with ChangeBoth or on the server's
 * account and compared afterwards; tests that only look at a text may set the client's data alone.
 */
using Client;
using Data;
using Engine;
using Server;
using Xunit;

namespace Tests;

/// <summary>The windows of buildings, energy, mail and gift codes, with the game's own server.</summary>
public sealed class TownWindowTests : HubTestBase
{
    /// <summary>
    /// The same tap on building 0 opens three different windows, depending on its state: the info
    /// while it is not built, the speed-up while work goes on, and the level once it stands.
    /// </summary>
    [Fact]
    public void A_building_is_built_and_reaches_its_first_level()
    {
        Tap(0);
        Assert.Equal("Town Hall", Window<ShopBuildInfoWnd>.Instance!.TextName.Text);
        Game.Click<ShopBuildInfoWnd>("ButtonUnLock");
        Assert.False(Window<ShopBuildInfoWnd>.Exist);

        Tap(0);
        // The work has only just begun, so less than half of the bar may be filled.
        Assert.InRange(Window<ShopBuildSpeedUpWnd>.Instance!.SliderTime.Value, 0, 0.5f);
        Game.Click<ShopBuildSpeedUpWnd>("ButtonConfirm");
        WatchVideo();
        Assert.False(Window<ShopBuildSpeedUpWnd>.Exist);

        // While the building is out of view, a pointer at the edge leads to it.
        var town = Window<ShopBuildWnd>.Instance!;
        // At the right end of the town the building is out of view and needs the pointer; in the
        // middle it can be seen and the pointer must vanish.
        foreach (var (x, isFar) in new[] { (1f, true), (0.5f, false) })
        {
            town.ScrollRect.NormalizedPosition = new Vector2(x, 1);
            Game.Run(0.5f);
            Assert.Equal(isFar, town.HUDNavigations[0].Object.Active);
        }

        Tap(0);
        Assert.Equal("Level 1", Window<ShopBuildLevelUpWnd>.Instance!.TextLevel.Text);
        // Compares the server's gold with the client's, so the cost of building must have been
        // taken on both sides.
        Assert.Equal((1, Player.UserAttributes.Gold), (ServerPlayer.TownData.GetMainBuildingLevel(), ServerPlayer.UserAttributes.Gold));
        Window<ShopBuildLevelUpWnd>.Close();

        // This building stays locked until a stage is won.
        var info = Game.Open<ShopBuildInfoWnd>(window => window.Bind(ShopBuildConfigTable.Instance.Get(BuildingIds.Tannery, 0)!));
        Assert.Equal((false, true), (info.ButtonUnLock.Object.Active, info.TextLock.Object.Active));
    }

    [Fact]
    public void Scrolling_to_a_building_ends_when_the_player_drags_the_town()
    {
        var town = Window<ShopBuildWnd>.Instance!;
        ChangeBoth(static player => player.UserAttributes.Gold = 10_000);
        WindowManager.RefreshAll();
        // Moves to the far right, so that the pointer to the first building appears and can be
        // tapped. The tap starts the scrolling that is to be interrupted.
        town.ScrollRect.NormalizedPosition = Vector2.One;
        Game.Run(0.1f);
        Tap(town.HUDNavigations[0]);
        // The mouse button goes down and is not released, so the town is held for the rest of the
        // test.
        Device.ReportPointer(Pointer.Mouse, new Vector2(10, 700), true);
        Game.Run(0.1f);
        var position = town.ScrollRect.NormalizedPosition.X;
        Game.Run(0.5f);

        // Lying between the two ends, the position shows that the scrolling had begun and was not
        // yet over. The exact comparison after it proves that the town then stood still.
        Assert.InRange(position, 0.51f, 0.99f);
        Assert.Equal(position, town.ScrollRect.NormalizedPosition.X);
    }

    /// <summary>Recipes for better pieces are only learnt after some of the simpler ones have been made.</summary>
    [Theory]
    [InlineData(1, "The workshop learns new recipes, such as Plain Hat")]
    [InlineData(2, "The workshop can now learn new recipes, such as Ornate Hat")]
    public void The_town_hall_shows_the_recipes_that_its_level_unlocks(int level, string recipe)
    {
        // Only the client is changed, which is enough for a text that the window takes from its
        // data. The key in Items equals the Id of the building.
        Player.TownData.BuildTable.Items[1] = new ShopBuildData { Id = 1, ConfigId = BuildingIds.TownHall, Level = level };
        Player.TownData.BindRows();
        var hall = ShopBuildConfigTable.Instance.Get(BuildingIds.TownHall, level)!;
        Assert.Equal(recipe, Game.Open<ShopBuildLevelUpWnd>(window => window.Bind(hall)).TextRecipe.Text);
    }

    [Theory]
    [InlineData(60_000, "60/h")]
    [InlineData(7_200_000, "0.5/h")]
    public void A_building_shows_its_production_per_hour(int interval, string rate)
    {
        // A configuration made by hand keeps the test independent of the real mine. The interval
        // is in milliseconds: 3,600,000 / 60,000 gives 60 pieces an hour, and 3,600,000 /
        // 7,200,000 gives 0.5.
        var mine = new ShopBuildConfig { Id = BuildingIds.Mine, ProduceItemId = ItemIds.Iron, ProduceInterval = interval };
        var window = Game.Open<ShopBuildInfoWnd>(opened => opened.Bind(mine));
        Assert.Equal(rate, window.UIItemUpgradeResourcesPrevious.TextPrevious.Text);
    }

    [Fact]
    public void The_hint_for_missing_iron_leads_to_the_mine()
    {
        ChangeBoth(player =>
        {
            player.TownData.BuildTable.Items[1] = new ShopBuildData { Id = 1, ConfigId = BuildingIds.TownHall, Level = 1 };
            player.TownData.BindRows();
            // Plenty of gold, so that iron is what the upgrade lacks.
            player.UserAttributes.Gold = 100_000;
        });
        WindowManager.RefreshAll();
        Tap(0);
        Game.Click<ShopBuildInfoWnd>("ButtonUpgrade");
        // The mine is the last of the sources listed. Its button must close the hint and the
        // building's window, or they would cover the town.
        Press(Window<ItemAccessWnd>.Instance!.Object.GetAll<AccessItem>()[^1], "ButtonGo");
        Assert.False(Window<ItemAccessWnd>.Exist || Window<ShopBuildInfoWnd>.Exist);
        var town = Window<ShopBuildWnd>.Instance!;
        // The rectangle is converted to the coordinates of the viewport, so it can be compared
        // with the visible width directly.
        var mine = UIHelper.GetLocalRect(town.UIItemBuild[1].Element, town.ScrollRect.Viewport);
        Assert.InRange(mine.Centre.X, town.ScrollRect.Viewport.Rect.Left, town.ScrollRect.Viewport.Rect.Right);
    }

    [Fact]
    public void The_hint_for_missing_star_stones_leads_to_the_campfire()
    {
        var source = Game.Open<ItemAccessWnd>(window => window.Bind(RewardOf.Item(ItemIds.StarStone, 5))).Object.GetAll<AccessItem>()[1];
        Assert.Equal("Town: campfire", source.TextName.Text);
        Press(source, "ButtonGo");
        var town = Window<ShopBuildWnd>.Instance!;
        // Finds the campfire by the name of its object, which is the building's id, so its place
        // in the array does not matter.
        var fire = Array.Find(town.UIItemBuild, building => building.Object.Name == $"{BuildingIds.CampFire}")!;
        var view = town.ScrollRect.Viewport;
        // The town must stop with the left edge of the campfire at the left edge of the view, give
        // or take one unit.
        Assert.Equal(view.Rect.Left, UIHelper.GetLocalRect(fire.Target, view).Left, 1f);
    }

    [Fact]
    public void Energy_is_bought_as_often_as_the_day_allows()
    {
        ChangeBoth(player => player.UserAttributes.Gem = 1000);
        var window = Game.Open<StrengthWnd>();
        for (var i = 0; i < 5; i++) Game.Click<StrengthWnd>("ButtonItem");
        // Five purchases at 50 gems each take 1,000 down to 750 and use up the day. Videos are
        // counted apart from them, so one can still be watched below.
        Assert.Equal((750, "0 of 5 left", false), (Player.UserAttributes.Gem, window.TextCountItem.Text, window.ButtonItem.Interactable));
        AssertAgreement();
        Game.Click<StrengthWnd>("ButtonAd");
        WatchVideo();
        Assert.Equal("1 of 2 left", window.TextCountAd.Text);
    }

    [Fact]
    public void Letters_are_opened_one_by_one_or_all_at_once()
    {
        var account = Server.Accounts.Get(Player.UserId)!;
        // Other letters would shift the positions and counts below.
        account.Mail.Mails.Clear();
        // Three different amounts show which letter was opened: 10 more gems after the first, 60
        // after all of them.
        foreach (var gems in new[] { 10, 20, 30 })
        {
            // Pieces of equipment get ids in the order in which they come, so client and server must open the letters in the same order.
            List<GoodsEntry> goods = [new() { MainType = 1, SubType = 2, Number = gems }, Piece(EItemEquipSub.Hat), Piece(EItemEquipSub.Shoes)];
            // Sent before the box is opened, so the letters arrive with its first loading. The
            // last argument ends up as the place in the text, "Place 7!".
            PostOffice.Send(account, RankNames.Of(RankType.Power), "mail.rank.d", goods, "7");
        }
        var before = Player.UserAttributes.Gem;
        var box = Game.Open<MailBoxWnd>();
        Game.Run(0.2f);
        GameScreen.Tap(box.MailBoxItem.Transform.Parent!.Child(1).Object);
        Game.Run(0.2f);
        Assert.Equal("Place 7! Here is your reward.", Window<MailBoxInfoWnd>.Instance!.TextBody.Text);
        Game.Click<MailBoxInfoWnd>("ButtonPick");
        Assert.Equal((before + 10, 2, false), (Player.UserAttributes.Gem, box.MailBox.Mails.Count, Window<MailBoxInfoWnd>.Exist));
        Game.Click<MailBoxWnd>("ButtonAutoClaim");
        // Claiming the rest adds 20 and 30, and the empty box has to say so.
        Assert.Equal((before + 60, true), (Player.UserAttributes.Gem, box.RootNull.Object.Active));
        AssertAgreement();

        static GoodsEntry Piece(EItemEquipSub slot) =>
            new() { MainType = (int)ERewardMainType.Item, SubType = ItemIds.Gear(slot, EItemQuality.WHITE), Number = 1 };
    }

    [Fact]
    public void An_unknown_gift_code_only_shows_a_short_message()
    {
        Game.Open<GiftCodeWnd>().InputFieldName.Text = "nonsense";
        Game.Click<GiftCodeWnd>("ButtonConfirm");
        // A wrong code is an ordinary answer: the player sees a tip and the input closes, without
        // the window for errors.
        Assert.Equal(("This code does not exist", false, false), (Window<MessageTipWnd>.Instance!.TextTip.Text, Window<GiftCodeWnd>.Exist, Window<ErrorWnd>.Exist));
    }

    /// <summary>
    /// Takes the index in UIItemBuild and not a building id. The short run afterwards lets the
    /// window open that the callers read next.
    /// </summary>
    private void Tap(int building)
    {
        GameScreen.Tap(Window<ShopBuildWnd>.Instance!.UIItemBuild[building].Object);
        Game.Run(0.3f);
    }
}
