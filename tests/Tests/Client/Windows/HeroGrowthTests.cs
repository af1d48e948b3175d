/*
 * Walks through the windows of heroes and pets as a player does, from the lists to the pages and
 * the windows opened from there, and checks texts, buttons and the player's data. Windows that lie
 * below another one are hidden by an alpha of 0 and must be back at 1 when the upper one closes,
 * which several tests follow step by step. Give stocks client and server alike and refreshes the
 * open windows. Where a test sets a value on Player directly, just the client knows of it.
 */
using Client;
using Data;
using Engine;
using Xunit;

namespace Tests;

/// <summary>The windows in which heroes and pets are unlocked, upgraded and dressed, with the game's own server.</summary>
public sealed class HeroGrowthTests : HubTestBase
{
    private const int Ember = HeroIds.Ember, Frost = HeroIds.Frost, Floe = HeroIds.Floe, Pet = PetIds.Sleet;

    /// <summary>
    /// Runs before each test, since xUnit makes a new instance for each one. The pages show their
    /// hero or pet through a preview, so the camera managers have to be ready before a window
    /// opens.
    /// </summary>
    public HeroGrowthTests()
    {
        CameraManager.Instance.Init();
        CameraPreviewManager.Instance.Init();
    }

    [Fact]
    public void The_page_of_a_hero_opens_from_the_list_and_leads_round_all_of_them()
    {
        Give(Frost, 1);
        var list = Game.Open<HeroWnd>();
        Assert.Equal(0, Window<MenuWnd>.Instance!.Get<UIGroup>()!.Alpha);
        // The entries of the list are named after the id of their hero, which is how the tap finds
        // the right one.
        GameScreen.Tap(list.HeroItem.Transform.Parent!.Find($"{Frost}")!.Object);
        Game.Run(0.2f);
        var page = Window<HeroSelectWnd>.Instance!;
        Assert.Equal(("Frost", 0f), (page.TextName.Text, list.Get<UIGroup>()!.Alpha));
        // Frost was given to the player, so the page offers to choose and upgrade him, not to buy
        // him.
        Assert.Equal((true, true, false), (page.ButtonSelect.Object.Active, page.ButtonUpgrade.Object.Active, page.RootBuy.Object.Active));

        // Ember is the last hero of the list, which then begins again. Morel only appears in stories, and can be neither unlocked nor upgraded.
        Game.Click<HeroSelectWnd>("ButtonArrowRight");
        Assert.Equal("Ember", page.TextName.Text);
        // The loop starts on Ember, so it has to move once before it compares. It also stops when
        // it is back at Ember: a list without Morel then fails at the next check instead of going
        // round for ever.
        do Game.Click<HeroSelectWnd>("ButtonArrowRight");
        while (page.TextName.Text is not ("Morel" or "Ember"));
        Assert.Equal((false, false, false), (page.ButtonSelect.Object.Active, page.ButtonUpgrade.Object.Active, page.RootBuy.Object.Active));
        Game.Click<HeroSelectWnd>("ButtonArrowLeft");
        Assert.NotEqual("Morel", page.TextName.Text);

        Game.Click<HeroSelectWnd>("ButtonClose");
        // Each window that closes gives back the one below: first the list, then the menu.
        Assert.Equal(1, list.Get<UIGroup>()!.Alpha);
        Game.Click<HeroWnd>("ButtonClose");
        Assert.Equal(1, Window<MenuWnd>.Instance!.Get<UIGroup>()!.Alpha);
    }

    /// <summary>The window blocks the player's taps for a limited time only. He may be looking at another hero when a slow answer arrives.</summary>
    [Fact]
    public void The_chosen_hero_fights_though_the_player_looks_at_another_one_when_the_answer_comes()
    {
        Give(Frost, 1);
        Give(Floe, 1);
        Game.Open<HeroSelectWnd>(window => window.Bind(Frost));
        ((MemoryTransport)Transport.Current).Delay = 9;
        Game.Click<HeroSelectWnd>("ButtonSelect");
        Game.Run(16);
        // The page turns to Floe while the answer for Frost is still on its way. Had the answer
        // been applied to the hero on display, the client would end up with Floe and the server
        // with Frost.
        Window<HeroSelectWnd>.Instance!.Bind(Floe);
        Game.Run(4);
        Assert.Equal((Frost, Frost), (ServerPlayer.UserAttributes.HeroId, Player.UserAttributes.HeroId));
    }

    [Fact]
    public void A_hint_after_a_defeat_leads_to_the_page_of_the_hero_and_home_again()
    {
        Player.UserAttributes.Level = 30;
        Give(ItemIds.HeroStone, 20);
        // Go has to open the whole way to the hero, the list as well as the page, because both are
        // closed one after the other further down.
        GrowthHint.Find(Player).Find(hint => hint.Name == "hero")!.Go();
        Game.Run(1);
        Assert.Equal("Ember", Window<HeroSelectWnd>.Instance!.TextName.Text);
        Game.Click<HeroSelectWnd>("ButtonUpgrade");
        Game.Click<HeroUpgradeWnd>("ButtonAuto");
        Game.Click<HeroUpgradeWnd>("ButtonClose");
        Game.Click<HeroSelectWnd>("ButtonClose");
        Game.Click<HeroWnd>("ButtonClose");
        Assert.Equal((1f, 1f), (Window<PackageWnd>.Instance!.Get<UIGroup>()!.Alpha, Window<MenuWnd>.Instance!.Get<UIGroup>()!.Alpha));
        // The upgrade has spent what the hint was based on, so the same search finds it no more.
        Assert.DoesNotContain(GrowthHint.Find(Player), hint => hint.Name == "hero");
    }

    /// <summary>Time artifacts cost only leaves. Levels of the tree of life also cost gold.</summary>
    [Fact]
    public void After_a_defeat_a_player_without_gold_is_reminded_of_his_time_artifacts()
    {
        (Player.UserAttributes.Level, Player.UserAttributes.Gold) = (30, 0);
        Give(ItemIds.LeafOfLife, 100);
        Assert.Contains(GrowthHint.Find(Player), hint => hint is { Name: "talent", Gain: > 0 });
    }

    [Fact]
    public void A_hero_is_recruited_with_fragments_and_chosen_for_battle()
    {
        var page = Game.Open<HeroSelectWnd>(window => window.Bind(Floe));
        // Without fragments the button opens the window of sources and recruits nobody.
        Game.Click<HeroSelectWnd>("ButtonBuy");
        Assert.True(Window<ItemAccessWnd>.Exist);
        Window<ItemAccessWnd>.Close();

        // The Merge entry of a hero's item row names his fragments. Give refreshes the open page,
        // which is why the mark on the button shows at once.
        Give(ItemConfigTable.Instance.Get(Floe)!.Merge!.ItemId, 30);
        Assert.True(page.Nofify_Buy.Object.Active);
        Game.Click<HeroSelectWnd>("ButtonBuy");
        Game.Run(0.2f);
        Assert.Equal("Floe", Window<RewardHeroWnd>.Instance!.TextName.Text);
        Window<RewardHeroWnd>.Close();
        Game.Run(0.1f);
        // The page was hidden behind the new hero's window. It has to come back and now offer Floe
        // for battle.
        Assert.Equal((1f, true), (page.Get<UIGroup>()!.Alpha, page.ButtonSelect.Object.Active));

        Game.Click<HeroSelectWnd>("ButtonSelect");
        Assert.Equal((Floe, true, false), (Player.UserAttributes.HeroId, page.ButtonSelected.Object.Active, page.ButtonSelect.Object.Active));
        AssertAgreement();
    }

    [Fact]
    public void Levels_are_bought_one_by_one_or_as_many_as_there_is_money_for()
    {
        // The first three prices are 100, 240 and 420, and the remaining 399 are too little for
        // the fourth. One level leaves 1059 of the 1159 gold, and the automatic purchase of two
        // more leaves 399 at level 4.
        ChangeBoth(player => player.UserAttributes.Gold = 100 + 240 + 420 + 399);
        Give(ItemIds.HeroStone, 100);
        var hero = Player.DevelopmentData.PackageData.GetItemByConfigId(Ember)!;
        Game.Open<HeroSelectWnd>(window => window.Bind(Ember));
        Game.Click<HeroSelectWnd>("ButtonUpgrade");
        var sheet = Window<HeroUpgradeWnd>.Instance!;
        Assert.Equal("Level 1/60", sheet.TextLevel.Text);
        // Kept as text now, because the sheet shows the new value in the same place later.
        var before = sheet.TextHealth.TextValue.Text;
        Game.Click<HeroUpgradeWnd>("ButtonUpgrade");
        Assert.Equal((2, 1059), (hero.EquipExt.Level, Player.UserAttributes.Gold));
        Game.Click<HeroUpgradeWnd>("ButtonAuto");
        Assert.Equal((4, 399), (hero.EquipExt.Level, Player.UserAttributes.Gold));
        Game.Run(1);
        // Three levels of 100 health each lead from 2,100 to 2,400. The run before this gives the
        // number time to reach its final value.
        Assert.Equal(("2,100 <color=#B6F06A>+100</color>", "2,400 <color=#B6F06A>+100</color>"), (before, sheet.TextHealth.TextValue.Text));

        Game.Click<HeroUpgradeWnd>("ButtonAuto");
        Assert.True(Window<ItemAccessWnd>.Exist);
        Assert.Equal(4, hero.EquipExt.Level);
        AssertAgreement();

        // This is set on the client alone, after the last AssertAgreement, and the window is bound
        // again to take it up.
        hero.EquipExt.Level = 60;
        Game.Open<HeroUpgradeWnd>(window => window.Bind(hero));
        Game.Click<HeroUpgradeWnd>("ButtonUpgrade");
        Assert.Equal("This is the highest level", Window<MessageTipWnd>.Instance!.TextTip.Text);
    }

    [Fact]
    public void New_stars_of_a_hero_unlock_cards()
    {
        // These materials pay for one star but not for a second, so the second click further down
        // opens the window of sources.
        Give(ItemConfigTable.Instance.Get(Ember)!.Merge!.ItemId, 10);
        Give(ItemIds.StarStone, 18);
        var hero = Player.DevelopmentData.PackageData.GetItemByConfigId(Ember)!;
        var sheet = Game.Open<HeroRefineWnd>(window => window.Bind(hero));
        Assert.Equal(
            ("10% <color=#B6F06A>+5%</color>", "0% <color=#B6F06A>+1%</color>"),
            (sheet.TextProficient.TextValue.Text, sheet.TextResistance.TextValue.Text));
        // The first child is the template of the cards and is skipped. The list holds the cards
        // themselves, so they can be read again after the upgrade.
        var cards = sheet.UIRefineItem.Transform.Parent!.Children.Skip(1).Select(card => card.Get<UIRefineItem>()!).ToList();
        Assert.Equal([("1", true), ("3", true), ("5", true)], cards.Select(Read));
        // Each of these stars brings another card at its first level, here as in a battle.
        Assert.Equal("Health +10%.", cards[^1].TextDesc.Text);
        Game.Click<HeroRefineWnd>("ButtonUpgrade");
        Assert.Equal([("1", false), ("3", true), ("5", true)], cards.Select(Read));
        AssertAgreement();
        Game.Click<HeroRefineWnd>("ButtonUpgrade");
        Assert.Equal((1, true), (hero.EquipExt.Star, Window<ItemAccessWnd>.Exist));

        // Whether a card is locked can be seen from the colour of its text.
        static (string Star, bool IsLocked) Read(UIRefineItem card) => (card.TextStar.Text, card.TextDesc.Colour == QualityColors.TextLocked);
    }

    [Fact]
    public void An_outfit_is_new_until_it_was_looked_at_and_then_worn()
    {
        Give(Frost, 1);
        Give(HeroIds.SkinOf(Frost), 1);
        var page = Game.Open<HeroSelectWnd>(window => window.Bind(Frost));
        Assert.True(page.Nofify_Skin.Object.Active);
        Game.Click<HeroSelectWnd>("ButtonSkin");
        Game.Run(0.2f);
        // Opening the window is enough to clear the mark. The outfit has not been put on yet.
        Assert.False(page.Nofify_Skin.Object.Active);
        Game.Click<HeroSkinWnd>("ButtonActivate");
        AssertAgreement();
        Game.Click<HeroSkinWnd>("ButtonClose");
        // The preview carries the id of the outfit instead of the hero's once it is worn.
        Assert.Equal(HeroIds.SkinOf(Frost), page.PreviewCtrl.ConfigIdent);

        // If the player lacks the outfit, the window says where it is found.
        var missing = Game.Open<HeroSkinWnd>(window => window.Bind(Ember));
        Assert.Equal((true, false, false), (missing.TextDesc.Object.Active, missing.ButtonActivate.Object.Active, missing.ButtonActivated.Object.Active));
    }

    [Fact]
    public void Pets_are_recruited_and_fed_and_up_to_three_follow_the_hero()
    {
        // Ten fragments unlock the pet, and one more goes into each of two levels.
        Give(ItemConfigTable.Instance.Get(Pet)!.Merge!.ItemId, 10 + 1 + 1);
        Give(ItemIds.PetFood, 100);
        var window = Game.Open<PetWnd>();
        Assert.Equal((Pet, true), (window.PreviewCtrl.ConfigIdent, window.ButtonUnlock.Object.Active));
        Game.Click<PetWnd>("ButtonUnlock");
        // One meal raises the pet by all levels that the player can pay for, and the page shows their whole gain and price.
        Assert.Equal(("40 <color=#B6F06A>+80</color>", "100/12"),
            (window.AttribCard.ShownCells().First().TextValue.Text, window.RewardItemStrengthen.ShownCells().Last().TextPrice.Text));
        // The gain of 80 shown before is two levels of 40, so one click leads from level 1 to 3
        // and from 40 to 120. The fragments are then used up, and the next click finds nothing to
        // pay with.
        Game.Click<PetWnd>("ButtonUpgrade");
        var pet = Player.DevelopmentData.PackageData.GetItemByConfigId(Pet)!;
        Assert.Equal((3, "120 <color=#B6F06A>+40</color>"), (pet.EquipExt.Level, window.AttribCard.Transform.Parent!.Child(1).Get<AttribCard>()!.TextValue.Text));
        Game.Click<PetWnd>("ButtonUpgrade");
        Assert.Equal((3, true), (pet.EquipExt.Level, Window<ItemAccessWnd>.Exist));

        var others = new[] { PetIds.Grumble, PetIds.Frog, PetIds.Hoo };
        foreach (var other in others) Give(other, 1);
        // Takes the places away from the pets that follow now and fills all three with the others,
        // so that the page's own pet is refused until one of them steps back.
        ChangeBoth(player =>
        {
            foreach (var pet in player.DevelopmentData.PackageData.GetEquippedPets()) pet.EquipExt.EquipState = 0;
            foreach (var other in others) player.DevelopmentData.PackageData.GetItemByConfigId(other)!.EquipExt.EquipState = 1;
        });
        Game.Click<PetWnd>("ButtonEquiped");
        Assert.Equal("Three pets come along already", Window<MessageTipWnd>.Instance!.TextTip.Text);
        GameScreen.Tap(window.UIPetItem.Transform.Parent!.Find($"{PetIds.Grumble}")!.Object);
        Game.Click<PetWnd>("ButtonUnEquiped");
        GameScreen.Tap(window.UIPetItem.Transform.Parent!.Find($"{Pet}")!.Object);
        Game.Click<PetWnd>("ButtonEquiped");
        // Sorted by id, because the order in which the pets were chosen does not matter here.
        Assert.Equal([PetIds.Frog, PetIds.Hoo, Pet], Player.DevelopmentData.PackageData.GetEquippedPets().Select(pet => pet.ConfigId).Order());
        AssertAgreement();
    }

    /// <summary>
    /// Five stars fill a row, and the next one starts again in another colour: 5 is still five of
    /// colour 1, 6 is one of colour 2, and 17 is three full rows and two of colour 4. No star at
    /// all gives a count of 0 in colour 1.
    /// </summary>
    [Theory]
    [InlineData(0, 0, 1)]
    [InlineData(5, 5, 1)]
    [InlineData(6, 1, 2)]
    [InlineData(15, 5, 3)]
    [InlineData(17, 2, 4)]
    public void After_every_five_stars_the_colour_changes(int star, int count, int colour) =>
        Assert.Equal((count, $"icon/star/{colour}"), StarRow.Read(star));

    /// <summary>
    /// Adds the item on both sides, then refreshes the open windows, which would otherwise go on
    /// showing the old stock.
    /// </summary>
    private void Give(int item, int count)
    {
        ChangeBoth(player => ResourceRules.AddItem(player, item, count));
        WindowManager.RefreshAll();
    }
}
