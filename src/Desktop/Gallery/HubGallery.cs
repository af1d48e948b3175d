using Client;
using Data;
using Engine;

namespace Desktop;

/// <summary>Screenshots of the hub and its own windows, for a player who has played for a while.</summary>
internal static class HubGallery
{
    /// <summary>Seconds until everything in the hub has its place.</summary>
    private const float SettleTime = 7f;

    /// <summary>Seconds after which the menu and the town are loaded for sure.</summary>
    private const float MenuTime = 1, TownTime = 2;

    private static int players;

    public static IEnumerable<Screenshot> Pages =>
    [
        new("home", LogIn),
        .. Of("town", () => { }),
        .. Of("town-west", () => Tweens.Call(TownTime, () => Window<ShopBuildWnd>.Instance!.ScrollRect.NormalizedPosition = new Vector2(0, 1))),
        .. Of("town-east", () => Tweens.Call(TownTime, () => Window<ShopBuildWnd>.Instance!.ScrollRect.NormalizedPosition = Vector2.One)),
        .. Of("guide-town", () => ShowGuideStep(step: 1)),
        .. Of("guide-map", () => ShowGuideStep(step: 2)),
        .. Of("guide-stage", () => ShowGuideStep(step: 3)),
        .. Of("guide-workshop", ShowGuideToWorkshop),
        .. Of("guide-recipe", ShowGuideToRecipe),
        .. Of("settings", () => Window<SettingWnd>.OpenAsync()),
        .. Of("language", () => Window<LanguageWnd>.OpenAsync()),
        .. Of("more", () => Window<MenuGroupWnd>.OpenAsync()),
        .. Of("profile", () => Window<UserInfoWnd>.OpenAsync()),
        .. Of("name", () => Window<ChangeNameWnd>.OpenAsync()),
        .. Of("level-up", () => Window<LevelUpWnd>.OpenAsync(window => window.Bind(15))),
        .. OverMenu("pack-hero", () => Window<CharacterLegendPackageIIWnd>.OpenAsync()),
        .. OverMenu("pack-gear", () => Window<EquipPackageIVWnd>.OpenAsync()),
        .. Of("mystic-box", () => Window<MysticBoxWnd>.OpenAsync()),
        .. Of("gift-code", () => Window<GiftCodeWnd>.OpenAsync()),
        .. OverMenu("hall", () => Window<ShopBuildInfoWnd>.OpenAsync(window => window.Bind(ShopBuildConfigTable.Instance.Get(BuildingIds.TownHall, 2)!))),
        .. OverMenu("mine", () => Window<ShopBuildInfoWnd>.OpenAsync(window => window.Bind(ShopBuildConfigTable.Instance.Get(BuildingIds.Mine, 1)!))),
        .. Of("raised", () => Window<ShopBuildLevelUpWnd>.OpenAsync(window => window.Bind(ShopBuildConfigTable.Instance.Get(BuildingIds.Mine, 2)!))),
        .. Of("raising", () => Window<ShopBuildSpeedUpWnd>.OpenAsync(window =>
            window.Bind(PlayerManager.Instance.PlayerData.TownData.BuildTable.Find(BuildingIds.Mill)!))),
        .. Of("workshop", OpenWorkshop),
        .. Of("order", () => Window<ShopMakeSpeedUpWnd>.OpenAsync(window => window.Bind(PlayerManager.Instance.PlayerData.TownData.MakeTable.Get(2)!))),
        .. Of("recipe", () => Window<ShopGetBlueprintWnd>.OpenAsync(window =>
            window.Bind(ShopGenConfigTable.Instance.Get(RecipeIds.Of(EItemEquipSub.Hat, EItemQuality.GREEN))!))),
        .. Of("attempt", () => Window<TimeCostWnd>.OpenAsync(window => window.BindTimeCostType(AttemptTypes.Endless, new ActivityStateData { BuyCount = 1 }))),
    ];

    /// <summary>Logs in from the title page, on the game's own server. Each call creates a new player with a name of his own.</summary>
    internal static IEnumerator<WaitFor?> LogIn()
    {
        if (MainScript.Instance is null)
        {
            // The game creates its own windows. Those of earlier screenshots have to go.
            WindowManager.UIRoot?.Destroy();
            MainScript.Run();
        }
        else LoadingHelper.LoadLevel(ELevelID.LOGIN);
        yield return WaitFor.Until(() => Window<NoticeWnd>.Exist && LoginLevel.Instance is { State: ELevelState.Gameing });
        Window<NoticeWnd>.Close();
        ChannelSdk.LogIn();
        yield return WaitFor.Until(() => ChannelSdk.Dialog is ProfileChooser { IsWaiting: false });
        ((ProfileChooser)ChannelSdk.Dialog!).Create(players++ == 0 ? "Mirelle" : $"Mira {players}", isAdvanced: true);
        yield return WaitFor.Until(() => MainLevel.Instance is { State: ELevelState.Gameing } && Window<MainWnd>.Exist);
        yield return WaitFor.Seconds(SettleTime);
    }

    private static IEnumerable<Screenshot> Of(string name, Action open) => WindowGallery.Of(name, open, SettleTime, OpenHub);

    /// <summary>Returns the screenshots of a window that hides the menu. It opens late, as the menu would cover it if it came after the window.</summary>
    private static IEnumerable<Screenshot> OverMenu(string name, Action open) => Of(name, () => Tweens.Call(MenuTime, open));

    /// <summary>Shows a step of the guide that leads a player who has won one stage to the next.</summary>
    private static void ShowGuideStep(int step)
    {
        PlayerManager.Instance.PlayerData.GuideProgress.Flags = 0;
        PlayerManager.Instance.GetPveRecords().MarkWon(StageIds.FirstStage);
        if (step == 1) return;
        GuideManager.Instance.CurrentGuide = GuideConfigTable.Instance.Get(GuideIds.NextStage, step);
        if (step == 2) Window<StageWnd>.OpenAsync();
        else Window<StageInfoWnd>.OpenAsync(window => window.BindStageIndex(StageIds.SecondStage));
    }

    /// <summary>Shows the guide to the workshop, which appears only to players who have never made anything there.</summary>
    private static void ShowGuideToWorkshop()
    {
        var player = PlayerManager.Instance.PlayerData;
        player.GuideProgress.Flags = ~(1 << GuideIds.Workshop);
        player.TownData.MakeTable.MadeCounts.Clear();
    }

    private static void ShowGuideToRecipe()
    {
        GuideManager.Instance.CurrentGuide = GuideConfigTable.Instance.Get(GuideIds.Workshop, 2);
        Tweens.Call(MenuTime, () => Window<ShopGenWnd>.OpenAsync());
    }

    /// <summary>Opens the workshop with an order for several pieces, which only players with a month card can place.</summary>
    private static void OpenWorkshop()
    {
        var card = new RechargeRecord { ProductId = RechargeConfigTable.Instance.Get(OfferIds.MonthCard)!.ProductId };
        PlayerManager.Instance.PlayerData.RechargeRecords.Records.Add(card);
        Tweens.Call(MenuTime, () => Window<ShopGenWnd>.OpenAsync(window =>
            window.Object.GetAll<UIItemGen>().Find(cell => cell.ShopGenConfig?.Id == RecipeIds.Of(EItemEquipSub.Bag, EItemQuality.WHITE))!.Num = 30));
    }

    /// <summary>Opens the hub for a made-up player, without the server.</summary>
    internal static void OpenHub()
    {
        WindowGallery.Begin();
        // The server does not know this player.
        NetworkFacade.SetOfflineMode(true);
        GameConstants.Load();
        GameSettings.Load();
        EventCalendar.Update();
        GuideManager.Instance.Reset();
        // Screenshots of battles have switched the guides off.
        MainScript.Instance?.OpenGuide = true;
        PlayerManager.Instance.SetPlayerData(SomePlayer());
        // Today's offers count as seen, so that they do not open.
        PromptFlags.SetFirstPayPromptShown(true);
        PromptFlags.SetLegendPackagePromptShown(true);
        PromptFlags.SetEquipPackagePromptShown(true);
        SceneObject.CreateWith<MainLevel>("Hub").StartGame();
    }

    private static PlayerData SomePlayer()
    {
        var player = new PlayerData
        {
            UserId = 48291003,
            UserAttributes = new UserAttributes
            {
                Name = "Mirelle", Level = 12, Exp = 800, HeroId = HeroIds.Frost, AvatarId = 1, AvatarFrameId = 4, Energy = 45, Gold = 128_000, Gem = 2350,
            },
        };
        // All guides are done.
        player.GuideProgress.Flags = ~0;
        player.PveRecords.MarkWon(StageIds.Map.Take(7));
        ResourceRules.AddItem(player, HeroIds.Frost, 1);
        foreach (var material in new[] { ItemIds.Iron, ItemIds.Fabric, ItemIds.Leather }) ResourceRules.AddItem(player, material, 100);
        foreach (var (building, level, seconds) in new[] { (BuildingIds.TownHall, 2, 0), (BuildingIds.Mine, 1, 4000), (BuildingIds.Mill, 1, 0) })
        {
            var built = player.TownData.BuildTable;
            built.Items[++built.NextId] = new ShopBuildData
            {
                Id = built.NextId, ConfigId = building, Level = level, CollectTime = TimeHelper.ServerTime - seconds * 1000,
                StartTime = building == BuildingIds.Mill ? TimeHelper.ServerTime - 20_000 : 0,
            };
        }
        // The workshop has one finished order and one in progress, and has already made two hats.
        var hat = RecipeIds.Of(EItemEquipSub.Hat, EItemQuality.WHITE);
        var gloves = RecipeIds.Of(EItemEquipSub.Gloves, EItemQuality.WHITE);
        TownRules.AddJob(player, gloves, ShopGenConfigTable.Instance.Get(gloves)!.ResultItemId, startTime: TownRules.SpedUp, count: 1);
        TownRules.AddJob(player, hat, ShopGenConfigTable.Instance.Get(hat)!.ResultItemId, startTime: TimeHelper.ServerTime - 20_000, count: 3);
        player.TownData.MakeTable.CollectedCounts[hat] = 2;
        player.TownData.BindRows();
        return player;
    }
}
