/*
 * Checks rules of the hub that need no server: which offer comes next, which badges are lit, where
 * the arrows of the town point, and how windows behave that are opened quickly or have nothing to
 * sell. GameScreen supplies the windows and the player, and the tests change this player directly.
 * Purchases are made up by Bought from positions in a list of packs.
 */
using Client;
using Data;
using Xunit;

namespace Tests;

public sealed class HubRuleTests : IDisposable
{
    private const int Hat = 3000, GreenHat = 3001;

    private readonly GameScreen game = new();

    public void Dispose() => game.Dispose();

    [Theory]
    [InlineData(3, "EquipPackageIWnd", 3, 4)]
    [InlineData(0, "EquipPackageIIIWnd", 0, 1)]
    [InlineData(4, null, 0, 1, 2, 3, 4)]
    public void The_next_pack_that_was_not_bought_is_offered_and_after_the_last_comes_the_first(int start, string? window, params int[] bought) =>
        Assert.Equal(window, HubOffers.FindRound(HubOffers.Equipment, start, Bought(HubOffers.Equipment, bought))?.Window);

    [Theory]
    [InlineData(2, "CharacterLegendPackageIIWnd", 2, 3, 4, 5)]
    [InlineData(2, "CharacterLegendPackageVWnd", 2, 3)]
    [InlineData(5, null, 0, 1, 2, 3, 4, 5)]
    public void The_banner_shows_the_next_legendary_pack_that_was_not_bought_or_else_an_earlier_one(int start, string? window, params int[] bought) =>
        Assert.Equal(window, HubOffers.FindThereAndBack(HubOffers.BannerLegends, start, Bought(HubOffers.BannerLegends, bought))?.Window);

    [Fact]
    public void When_two_pages_are_chosen_quickly_only_the_last_one_opens()
    {
        var pages = new PageSet(game.Open<MenuGroupWnd>(), "LanguageWnd", "LevelUpWnd");
        // Both pages are chosen before a frame has run, so the first is still loading when the
        // second replaces it.
        pages.Select(0);
        pages.Select(1);
        game.Run(0.2f);
        Assert.Equal((false, true), (Window<LanguageWnd>.Exist, Window<LevelUpWnd>.Exist));

        // The tabs are closed while their page is still loading.
        pages.Select(0);
        Window<MenuGroupWnd>.Close();
        game.Run(0.2f);
        Assert.False(Window<LanguageWnd>.Exist);
    }

    [Fact]
    public void The_bag_has_a_badge_when_it_contains_better_equipment()
    {
        var player = GameScreen.Player;
        Assert.False(MenuBadges.OfBag(player));
        ResourceRules.AddItem(player, Hat, 1);
        Assert.True(MenuBadges.OfBag(player));
        // Wears the hat. Until now it counted as better because nothing was worn in its place.
        player.DevelopmentData.PackageData.GetItemByConfigId(Hat)!.EquipExt.EquipState = 1;
        Assert.False(MenuBadges.OfBag(player));
        // A second hat of the same kind is no improvement over the worn one, but the green one
        // below is.
        ResourceRules.AddItem(player, Hat, 1);
        Assert.False(MenuBadges.OfBag(player));
        ResourceRules.AddItem(player, GreenHat, 1);
        Assert.True(MenuBadges.OfBag(player));
    }

    [Fact]
    public void Modes_have_a_badge_only_when_they_are_unlocked()
    {
        var player = GameScreen.Player;
        // The flags alone are not enough: as long as no stage is won, the modes that they belong
        // to are locked.
        Assert.False(MenuBadges.OfModes(player, new RedPointFlags { TeamPeakArenaNotify = true, GoldModeNotify = true }));
        player.PveRecords.MarkWon(StageIds.SecondStage);
        Assert.True(MenuBadges.OfModes(player, new RedPointFlags { GoldModeNotify = true }));
    }

    [Theory]
    [InlineData(1720, 640, 1, 648, 640, -90)]
    [InlineData(-1000, 640, 1, 72, 640, 90)]
    [InlineData(360, 3000, 1, 360, 1208, 0)]
    [InlineData(1720, 640, -1, 72, 640, 90)]
    public void Arrows_at_the_edge_of_the_screen_point_to_buildings_outside_it(float x, float y, float z, float pointX, float pointY, float angle)
    {
        // The arrow stays a tenth of the width, 72 pixels, away from the edges: x lies between 72
        // and 648, and y reaches at most 1280 - 72 = 1208. A negative z mirrors the point about
        // the middle of the screen, so x = 1720 becomes 720 - 1720 = -1000 and gives the same
        // result as the second row.
        var (point, rotation) = TownPointer.Project(new Vector3(x, y, z), new Vector2(720, 1280));
        Assert.Equal((pointX, pointY, angle), (MathF.Round(point.X), MathF.Round(point.Y), MathF.Round(rotation * 180 / MathF.PI)));
    }

    [Fact]
    public void Attempts_can_be_bought_as_long_as_the_table_has_a_price()
    {
        game.Open<TimeCostWnd>(window => window.BindTimeCostType(AttemptTypes.Endless, new ActivityStateData { BuyCount = 1 }));
        Assert.True(Window<TimeCostWnd>.Instance!.ButtonBuy.Object.Active);
        // The table has no price for so many purchases, so the window must not stay open without
        // anything to buy.
        game.Open<TimeCostWnd>(window => window.BindTimeCostType(AttemptTypes.Endless, new ActivityStateData { BuyCount = 1000 }));
        Assert.False(Window<TimeCostWnd>.Exist);
    }

    /// <summary>
    /// The numbers are positions in the given packs, not ids of offers or products.
    /// </summary>
    private static RechargeRecords Bought(HubOffers.Pack[] packs, int[] bought) => new()
    {
        Records = [.. bought.Select(pack => new RechargeRecord { ProductId = OfferIds.ProductOf(packs[pack].Offer) })],
    };
}
