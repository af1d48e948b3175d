/*
 * Plays through the hub as a new player, from changing pages to guides, badges, names and
 * settings. HubTestBase logs the player in and runs the server in the same process, so there are
 * two copies of the player: Player is the client's and ServerPlayer the server's. Tests whose
 * requests depend on a change use ChangeBoth, while those that only look at windows change the
 * client's copy alone. Clicks take effect over several frames, so a test has to call Game.Run
 * before it looks at the result.
 */
using Client;
using Data;
using Engine;
using Xunit;

namespace Tests;

/// <summary>A new player in the hub, with the game's own server.</summary>
public sealed class HubTests : HubTestBase
{
    [Fact]
    public void The_hub_opens_in_the_town_and_a_missing_window_only_shows_a_message()
    {
        // The town is the third of the five tabs.
        Assert.Equal([false, false, true, false, false], Window<MenuWnd>.Instance!.MenuItems.Select(item => item.Toggle.IsOn));
        Assert.True(Window<ShopBuildWnd>.Exist && Window<MainWnd>.Exist && Window<ResourcesWnd>.Exist);
        Assert.Equal(("5K", false), (Window<ResourcesWnd>.Instance!.TextGold.Text, Window<ResourcesWnd>.Instance.ButtonAddGold.Object.Active));

        NamedWindow.Open("UnbuiltWnd");
        Game.Run(0.1f);
        // The name belongs to no window. Opening it must neither throw nor close the page that is
        // open.
        Assert.Equal("This feature is not open yet", Window<MessageTipWnd>.Instance!.TextTip.Text);
        Assert.True(Window<ShopBuildWnd>.Exist);
    }

    [Fact]
    public void When_pages_are_changed_quickly_only_the_last_one_is_open()
    {
        // Only the client's copy gets the town hall, which is enough because this test never
        // compares it with the server.
        Player.TownData.BuildTable.Items[1] = new ShopBuildData { Id = 1, ConfigId = BuildingIds.TownHall, Level = 1 };
        var menu = Window<MenuWnd>.Instance!;
        menu.OnClickButtonMenu(MenuWnd.Shop);
        Game.Run(1);
        // The three clicks come without a frame between them, and the last one returns to the page
        // that is already open. The town and the bag must be dropped while they load, together
        // with the background.
        foreach (var page in new[] { MenuWnd.Town, MenuWnd.Bag, MenuWnd.Shop }) menu.OnClickButtonMenu(page);
        Game.Run(1);
        Assert.True(Window<ShopWnd>.Exist);
        Assert.False(Window<ShopBuildWnd>.Exist || Window<MainWnd>.Exist || Window<ShopMakeWnd>.Exist);
        Assert.False(Window<PackageWnd>.Exist || Window<BackgroundWnd>.Exist);
    }

    /// <summary>On a slow disk the player can tap something in the top bar while the page that he has chosen is still loading.</summary>
    [Fact]
    public void The_menu_marks_the_open_page_even_if_another_one_was_loading()
    {
        var menu = Window<MenuWnd>.Instance!;
        menu.OnClickButtonMenu(MenuWnd.Shop);
        Game.Run(1);
        menu.OnClickButtonMenu(MenuWnd.Bag);
        // The bag is still loading when this leads back to the shop. The tab of the bag was marked
        // by the click, so the mark has to move back to the first tab.
        UIHelper.GoToShopGold();
        Game.Run(1);
        Assert.Equal((true, false), (Window<ShopWnd>.Exist, Window<PackageWnd>.Exist));
        Assert.Equal([true, false, false, false, false], menu.MenuItems.Select(item => item.Toggle.IsOn));
    }

    [Fact]
    public void A_page_and_its_background_appear_in_the_same_frame()
    {
        // The callback looks at the background at the very moment the page opens; a look after
        // Game.Run would miss a gap of a few frames. The value also stays false if the callback is
        // never called.
        var hasBackground = false;
        Window<MenuWnd>.Instance!.OpenPage(MenuWnd.Bag, () => hasBackground = Window<BackgroundWnd>.Exist);
        Game.Run(0.5f);
        Assert.True(hasBackground);
    }

    /// <summary>Players may stay in the hub for hours. Only the way to another level frees everything.</summary>
    [Fact]
    public void Memory_does_not_grow_from_page_to_page()
    {
        // With blue gear for every slot the bag has cells to build and to release on each visit.
        ChangeBoth(static player =>
        {
            foreach (var slot in ItemIds.GearSlots) ResourceRules.AddItem(player, ItemIds.Gear(slot, EItemQuality.BLUE), 1);
        });
        var memory = new List<long>();
        for (var round = 0; round < 3; round++)
        {
            for (var i = 0; i < 10; i++)
            {
                foreach (var page in new[] { MenuWnd.Bag, MenuWnd.Shop, MenuWnd.Town })
                {
                    Window<MenuWnd>.Instance!.OnClickButtonMenu(page);
                    Game.Run(0.2f);
                }
            }
            // Each value is taken after 30 changes of page and a full collection, so it counts
            // only what is still referenced.
            memory.Add(GC.GetTotalMemory(forceFullCollection: true));
        }
        // The first round is the basis because it also fills caches that are meant to stay. From
        // 40 MB, for example, the memory may grow to just under 42 MB in the two rounds after it.
        Assert.True(memory[^1] < memory[0] * 1.05f, $"MB after each round: {string.Join(", ", memory.Select(bytes => bytes / 1e6f))}");
    }

    /// <summary>After a lost connection the offers can come so late that the banner has already changed.</summary>
    [Fact]
    public void The_banner_shows_the_picture_of_its_offer_however_late_the_offers_come()
    {
        ChangeBoth(static player => player.PveRecords.MarkWon(StageIds.Map));
        // Clearing comes before the window opens and the request only after the banner has been
        // moved on. So the answer arrives at a banner that no longer shows its first offer.
        RedPointManager.Instance.Clear();
        var hub = Game.Open<MainWnd>();
        Game.Click<MainWnd>("ButtonArrowRight");
        Game.Run(0.5f);
        RedPointManager.Instance.Request();
        Game.Run(0.2f);
        var material = hub.ImageBannderCur.Material!;
        // Both wipe values have to be back at their default, so no change of picture is left half
        // done.
        Assert.Equal((default, default), (material.Values[RenderValues.WipeA], material.Values[RenderValues.WipeB]));
    }

    [Fact]
    public void Badges_follow_the_server_and_what_the_player_can_pay()
    {
        // Logging in already finishes one of the first day's tasks.
        Player.PveRecords.MarkWon(StageIds.FirstStage);
        WindowManager.RefreshAll();
        Game.Run(0.1f);
        Assert.True(RedPointManager.Instance.Flags.DailyTaskNotify && Window<MainWnd>.Instance!.TaskRedPoint.Object.Active);
        Assert.True(RedPointManager.Instance.Flags.SevenTaskOpen && Window<MainWnd>.Instance.ButtonSevenTask.Object.Active);

        var hall = Window<ShopBuildWnd>.Instance!.UIItemBuild[0];
        // The hall is still locked, so the mark means that the player can pay for building it.
        Assert.True(hall.Locked && hall.ImageUpgrade.Object.Active);
        // Spends all the gold. No refresh is called after it, so the mark has to follow the money
        // by itself.
        ResourceRules.ConsumeMoney(Player, (int)EMoneySubType.Gold, Player.UserAttributes.Gold);
        Game.Run(0.1f);
        Assert.False(hall.ImageUpgrade.Object.Active);
    }

    /// <summary>The player has skipped the first guide and done these things by himself. Only the guide to the shop is still of use to him.</summary>
    [Fact]
    public void No_guide_explains_what_the_player_has_already_done()
    {
        // The changes run once for each copy of the player, and so do the assertions among them.
        // Later requests from the pages then find the same state on both sides.
        ChangeBoth(player =>
        {
            player.PveRecords.MarkWon(StageIds.Map.Take(2));
            // Sets the flags to this one guide, so the others do not count as completed. They may
            // stay away only because of what the player has done.
            player.GuideProgress.Flags = 1 << GuideIds.NextStage;
            ResourceRules.AddItem(player, ItemIds.StrengtheningStone, 100);
            var raised = player.DevelopmentData.PackageData.GetEquippedEquipment()[0];
            Assert.Equal(Refusal.None, DevelopmentRules.Upgrade(player, [raised.Id], isAuto: false));
            // The guide has to be over even if all equipment that he wears now is at its first level.
            Assert.Equal(Refusal.None, DevelopmentRules.Wear(player, [raised.Id], isWorn: false));
            // Unlocking comes first because the next line expects the building to be in the table.
            TownRules.Unlock(player, BuildingIds.TownHall);
            player.TownData.BuildTable.Find(BuildingIds.TownHall)!.Level = 1;
            foreach (var material in new[] { ItemIds.Iron, ItemIds.Fabric, ItemIds.Leather }) ResourceRules.AddItem(player, material, 100);
            Assert.Equal(Refusal.None, TownRules.Order(player, RecipeIds.Of(EItemEquipSub.Hat, EItemQuality.WHITE), 1));
        });
        var menu = Window<MenuWnd>.Instance!;
        // A guide could start right away or when a page opens, so the test tries it directly and
        // then visits the bag and the town.
        Assert.False(GuideManager.Instance.TryStartGuide(menu.Transform));
        menu.OnClickButtonMenu(MenuWnd.Bag);
        Game.Run(1);
        menu.OnClickButtonMenu(MenuWnd.Town);
        Game.Run(1);
        Assert.Null(GuideManager.Instance.CurrentGuide);
        menu.OnClickButtonMenu(MenuWnd.Shop);
        Game.Run(1);
        Assert.Equal(GuideIds.Shop, GuideManager.Instance.CurrentGuide?.GuideId);
    }

    /// <summary>The result of a lost battle can lead the player to his gear before the guide does.</summary>
    [Fact]
    public void A_guide_does_not_point_at_the_tab_of_the_open_page()
    {
        var menu = Window<MenuWnd>.Instance!;
        menu.OnClickButtonMenu(MenuWnd.Bag);
        Game.Run(0.5f);
        // Starts the guide at its first step although the bag is already open. ShowGuide has to
        // move on to a step inside PackageWnd instead of pointing at the tab.
        GuideManager.Instance.CurrentGuide = GuideConfigTable.Instance.GetFirst(GuideIds.Equipment);
        GuideManager.Instance.ShowGuide(menu.Transform);
        Game.Run(1);
        Assert.Equal(nameof(PackageWnd), GuideManager.Instance.CurrentGuide!.WindowName);
        Assert.NotEqual("", Window<GuideWnd>.Instance!.TextGuide.Get<UIText>()!.Text);
    }

    /// <summary>A new player should not have to learn all features at once.</summary>
    [Fact]
    public void Each_stage_unlocks_only_a_few_features_of_the_hub()
    {
        var mainWindow = Window<MainWnd>.Instance!.Object;
        // The query is evaluated anew at each count, so it sees which cells are locked at that
        // time.
        var buildings = Window<ShopBuildWnd>.Instance!.UIItemBuild.Where(cell => cell.ItemBuild is null);
        var open = CountOpen();
        // Some buttons must be hidden at first and none after seven stages. Without this check the
        // test would also pass if everything were open from the start.
        Assert.Contains(Window<MainWnd>.Instance.Buttons.Object.GetAll<UIButton>(), button => !button.Object.Active);
        foreach (var stage in StageIds.Map.Take(7))
        {
            Player.PveRecords.MarkWon(stage);
            WindowManager.RefreshAll();
            Game.Run(0.1f);
            // A stage may open up to three features and must not take any away.
            Assert.InRange(CountOpen() - open, 0, 3);
            open = CountOpen();
        }
        Assert.DoesNotContain(Window<MainWnd>.Instance.Buttons.Object.GetAll<UIButton>(), button => !button.Object.Active);

        int CountOpen() => mainWindow.GetAll<UIButton>().Count(button => button.Object.ActiveInTree) + buildings.Count(cell => !cell.Locked);
    }

    /// <summary>The hero gets stronger in dialogs, so his gain must be visible there.</summary>
    [Fact]
    public void A_dialog_dims_the_top_bar_but_not_the_power_that_the_hero_gains()
    {
        var bar = Window<ResourcesWnd>.Instance!;
        Game.Open<SettingWnd>();
        Assert.True(bar.Bar.Alpha < 1 && bar.Power.Alpha < 1);
        // Raises only the client's heroes, which is enough to make the displayed power grow.
        Player.DevelopmentData.PackageData.GetHeroes().ForEach(hero => hero.EquipExt.Level++);
        WindowManager.RefreshAll();
        Game.Run(0.1f);
        Assert.True(bar.Bar.Alpha < 1 && bar.Power.Alpha == 1);
        // A page that opens from the dialog makes the bar bright and usable again.
        Game.Open<EquipMergeWnd>();
        Assert.True(bar.Bar is { Alpha: 1, Interactable: true });
    }

    /// <summary>Earlier gains that were too small to change the power are not added.</summary>
    [Fact]
    public void The_gain_beside_the_power_shows_only_the_last_step()
    {
        var power = Window<ResourcesWnd>.Instance!.PowerItem;
        // The second step raises the damage from 100 to 140 but not the power, so it shows no
        // gain. The third compares 142 with 140 and not with 100, which gives +2 and not +42.
        foreach (var (more, damage) in new[] { (10, 100), (0, 140), (10, 142) }) power.Show(power.Power + more, damage);
        Assert.Equal("Damage +2", power.RectPowerUp.Text);
    }

    /// <summary>A bar that went on growing would promise another level.</summary>
    [Fact]
    public void On_the_highest_level_the_experience_is_shown_as_full()
    {
        var result = ContentStore.Instantiate(nameof(ExperienceBar), WindowManager.RootUI1)!.Get<ExperienceBar>()!;
        (Player.UserAttributes.Level, Player.UserAttributes.Exp) = (PlayerLevelConfigTable.Instance.GetAll().Max(row => row.Level), 100);
        WindowManager.RefreshAll();
        result.Bind();
        Game.Run(0.1f);
        Assert.Equal((1, 1, "Highest level"), (Window<ResourcesWnd>.Instance!.SliderExp.Value, result.SliderExp.Value, result.TextExp.Text));
    }

    [Fact]
    public void Windows_refresh_after_every_answer_and_a_disagreement_reloads_the_player()
    {
        var bar = Window<ResourcesWnd>.Instance!;
        // The callback changes the client's player and refreshes nothing itself. The bar can only
        // show Bob because windows are refreshed after the answer.
        UIHelper.QueryServer(EOpCode.RequestPassDataCmd, new PassDataRequest(), _ => (Player.UserAttributes.Name, Player.UserAttributes.AvatarId) = ("Bob", 2));
        Game.Run(0.1f);
        Assert.Equal(("Bob", AvatarConfigTable.Instance.Get(2)!.Icon), (bar.TextName.Text, bar.ImageAvatar.Picture));

        // The server does not know this name. Once the client refuses what the server has allowed, it fetches the player again.
        var sink = Log.Sink;
        // The disagreement is intended, so what is logged about it is kept out of the output until
        // the sink is restored.
        Log.Sink = (_, _) => { };
        UIHelper.ChangePlayer(EOpCode.RequestCompletedGuideCmd, new CompletedGuideRequest(1), static _ => Refusal.Limit);
        Game.Run(0.3f);
        Log.Sink = sink;
        // Ann is the name with which HubTestBase logs in. Its return shows that the whole player
        // was replaced by the server's copy.
        Assert.Equal("Ann", bar.TextName.Text);
        AssertAgreement();
    }

    [Fact]
    public void The_first_name_is_free_and_the_next_one_costs_gems()
    {
        var gems = Player.UserAttributes.Gem;
        Game.Click<ResourcesWnd>("ButtonUser");
        Game.Click<UserInfoWnd>("ButtonChangeName");
        // HubTestBase blocks the word "rogue", so the capital letter must not get it through. The
        // refusal empties the field and leaves the dialog open.
        Type("Rogue");
        Assert.Equal("", Window<ChangeNameWnd>.Instance!.InputFieldName.Text);
        // The first confirmation only shortens the name in the field and keeps the dialog open.
        // The player sees what is left of it and confirms it a second time.
        Type("Mirelle the Wise");
        Type(Window<ChangeNameWnd>.Instance.InputFieldName.Text);
        Assert.Equal(("Mirelle", gems), (Player.UserAttributes.Name, Player.UserAttributes.Gem));
        Assert.False(Window<ChangeNameWnd>.Exist);
        Assert.Equal("Mirelle", Window<UserInfoWnd>.Instance!.TextName.Text);
        Assert.Equal("Mirelle", Window<ResourcesWnd>.Instance!.TextName.Text);

        Game.Click<UserInfoWnd>("ButtonChangeName");
        Assert.True(Window<ChangeNameWnd>.Instance!.PriceItem.Object.Active);
        // The space at the end is removed, and this time the name costs 100 gems.
        Type("Mira ");
        Assert.Equal(("Mira", gems - 100), (Player.UserAttributes.Name, Player.UserAttributes.Gem));
    }

    [Fact]
    public void A_new_avatar_is_used_after_the_server_has_accepted_it()
    {
        Game.Click<ResourcesWnd>("ButtonUser");
        var profile = Window<UserInfoWnd>.Instance!;
        // The avatars are siblings of UIFlagItemAvatar. Child 3 is locked and shows only how to
        // unlock it, while child 2 can be chosen and has the id 2.
        GameScreen.Tap(profile.UIFlagItemAvatar.Transform.Parent!.Child(3).Object);
        Assert.True(profile.TextUnLock.Object.Active);
        GameScreen.Tap(profile.UIFlagItemAvatar.Transform.Parent!.Child(2).Object);
        Game.Click<UserInfoWnd>("ButtonSwitch");
        Assert.Equal((2, true), (Player.UserAttributes.AvatarId, profile.TextSelected.Object.Active));
    }

    [Fact]
    public void Settings_are_kept_and_all_texts_follow_the_language()
    {
        GameSettings.Load();
        Game.Open<SettingWnd>();
        GameScreen.Tap(Window<SettingWnd>.Instance!.Switches[2].Object);
        GameScreen.Tap(Window<SettingWnd>.Instance.ToggleQuality[2].Object);
        Window<SettingWnd>.Instance.SliderMusic.Value = 0.25f;
        Assert.Equal([false, false, true], Window<SettingWnd>.Instance.ToggleQuality.Select(level => level.IsOn));

        Game.Click<SettingWnd>("ButtonLanguage");
        GameScreen.Tap(Window<LanguageWnd>.Instance!.Toggles[1].Object);
        Game.Run(0.1f);
        Assert.Equal("城镇", Window<MenuWnd>.Instance!.MenuItems[MenuWnd.Town].TextName.Text);

        // Loading again replaces the values in memory by the stored ones, so the assertion proves
        // that the changes were saved. The third quality button is stored as 3, because the levels
        // count from 1.
        GameSettings.Load();
        Assert.Equal(
            (false, 3, 0.25f, EnLanguageType.ZH),
            (GameSettings.CameraShake, GameSettings.Quality, GameSettings.MusicVolume, GameSettings.Language));
    }

    [Fact]
    public void New_levels_open_a_window_with_all_their_rewards()
    {
        // One sum for each level from 1 to 4, 800 points in all, takes the player to level 5 in a
        // single step. So one window has to show the rewards of four levels together.
        ResourceRules.AddExp(Player, 60 + 140 + 240 + 360);
        Game.Run(0.1f);
        var shown = Window<LevelUpWnd>.Instance!;
        Assert.Equal("5", shown.TextLevel.Text);
        Assert.Equal(["1, 2, 80", $"3, {ItemIds.OakKey}, 1"], shown.RewardItem.ShownCells().Select(cell => $"{cell.Reward}"));
        Game.Click<LevelUpWnd>("ButtonClose");
        Assert.False(Window<LevelUpWnd>.Exist);
    }

    /// <summary>Types a name and confirms it.</summary>
    private void Type(string name)
    {
        Window<ChangeNameWnd>.Instance!.InputFieldName.Text = name;
        // The dialog offers a different button once the player has changed his name, so the count
        // decides which one confirms.
        Game.Click<ChangeNameWnd>(Player.UserAttributes.RenameCount == 0 ? "ButtonFree" : "ButtonBuy");
        Game.Run(0.1f);
    }
}
