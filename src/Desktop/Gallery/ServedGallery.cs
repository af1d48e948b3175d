using Client;
using Data;
using Engine;

namespace Desktop;

/// <summary>Screenshots of windows that show answers of the game's own server, for a player who has logged in there.</summary>
internal static class ServedGallery
{
    /// <summary>Seconds without a change after which a page counts as complete, and seconds between two looks at it.</summary>
    private const float CalmTime = 2, CheckInterval = 0.1f;

    /// <summary>Id of a computer-controlled rival.</summary>
    private const int Rival = 1003;

    /// <summary>Pages that events can have. Not every event has all of them.</summary>
    private static readonly string[] EventPages = ["Shop", "Sign", "Chest", "Rank", "LuckySpin", "Skin", "Vote"];

    public static IEnumerable<Screenshot> Pages =>
    [
        .. Of("shop", () => OpenShop(_ => { })),
        .. Of("shop-chests", () => OpenShop(shop => shop.FocusHero())),
        .. Of("shop-cards", () => OpenShop(shop => Tweens.Call(1, () => UIHelper.ScrollToRow(shop.ScrollRect, shop.UIHeroPassContent)))),
        .. Of("market", () => Window<ShopSellWnd>.OpenAsync()),
        .. Of("mode-shop", () => Window<ChallengeModeShopWnd>.OpenAsync()),
        .. Of("buy-tokens", () => Window<BuyItemWnd>.OpenAsync(window =>
            window.Bind(new ShopItemListData(), ShopConfigTable.Instance.GetAll().Find(row => row.ShopType == ShopTypes.Team)!))),
        .. Of("energy", () => Window<StrengthWnd>.OpenAsync()),
        .. Of("first-purchase", () => Window<FirstPayWnd>.OpenAsync()),
        .. Of("card", () => Window<VIPCardWnd>.OpenAsync()),
        .. Of("mystic-pack", () => Window<MysticPackIWnd>.OpenAsync()),
        .. Of("tasks", () => Window<TaskWnd>.OpenAsync()),
        .. Of("first-week", () => Window<SevenTaskWnd>.OpenAsync()),
        .. Of("deeds", () => Window<AchievementWnd>.OpenAsync()),
        .. Of("guide-book", () => Window<StrategyGuideWnd>.OpenAsync()),
        .. Of("gifts", () => Window<DailyPurchaseGiftWnd>.OpenAsync()),
        .. Of("chapter-fund", () => Window<ChapterInvestWnd>.OpenAsync()),
        .. Of("cards", () => Window<PrivilegeWnd>.OpenAsync(window => window.OnClickButtonMonthCard())),
        .. Of("pass", () => Window<PrivilegeWnd>.OpenAsync(window => Tap(window, "TogglePass"))),
        .. Of("growth", () => Window<PrivilegeWnd>.OpenAsync(window => Tap(window, "ToggleLevelInvest"))),
        .. Of("camp", () => OpenCamp()),
        .. Of("fox", () => OpenCamp(() => Tap(Window<HookMenuWnd>.Instance!, "ToggleFox"))),
        .. Of("cat", () => OpenCamp(() =>
        {
            PlayerManager.Instance.GetUserAttributes().CatExp = 300;
            Tap(Window<HookMenuWnd>.Instance!, "ToggleCat");
        })),
        .. Of("camp-quick", () => OpenCamp(() => Window<QuickHookRewardWnd>.OpenAsync())),
        .. Of("mail", () => Window<MailBoxWnd>.OpenAsync()),
        .. Of("letter", () =>
        {
            Window<MailBoxWnd>.OpenAsync();
            OpenLetter();
        }),
        .. Of("nobility", () => Window<ActivityWnd>.OpenAsync()),
        .. Of("nobility-sign", () =>
        {
            Window<ActivityWnd>.OpenAsync();
            Tweens.Call(1, () => Window<NobilitySignWnd>.OpenAsync());
        }),
        .. Of("daily", () => OpenDaily("ToggleDailySign")),
        .. Of("seven-days", () => OpenDaily("ToggleSevenSign")),
        .. Of("ranks", () => Window<RankSeasonWnd>.OpenAsync()),
        .. Of("ranking", () => Window<RankPowerWnd>.OpenAsync(window => window.InitRank(RankLevelType.LevelII))),
        .. Of("ranking-tower", () => Window<RankTowerWnd>.OpenAsync(window => window.InitRank(RankLevelType.None))),
        .. Of("league", () => Window<LevelSeasonWnd>.OpenAsync(window =>
            window.Bind(new ReturnNPCSpeedUpItem { RankLevel = RankLevelType.LevelIII, LastRankLevel = RankLevelType.LevelII }))),
        .. Of("wheel", () => Window<LuckySpinWnd>.OpenAsync()),
        .. Of("vault", () => Window<MoonlightVaultShopWnd>.OpenAsync()),
        .. GameEvents.All.SelectMany(gameEvent => Of($"event-{gameEvent.Name}", () => OpenEvent(gameEvent, gameEvent.Window))),
        .. from gameEvent in GameEvents.All
           from page in EventPages
           where NamedWindow.Exists($"{gameEvent.Id}{page}Wnd")
           from shot in Of($"event-{gameEvent.Name}-{page}", () => OpenEvent(gameEvent, $"{gameEvent.Id}{page}Wnd"))
           select shot,
        .. EventGame.All.SelectMany(game => Of($"event-{game.Event.Name}-{game.Page.Name}", () =>
        {
            Begin(game.Event);
            game.Open();
        })),
        .. Of("event-packs", () => OpenEvent(GameEvents.Halloween, nameof(HalloweenShopWnd), "ToggleGift")),
        .. Of("event-lamps", () => DrawLots(GameEvents.Halloween, "ButtonSpin")),
        .. Of("event-reels", () => DrawLots(GameEvents.ValentinesDay, "ToggleTenTimes", "ButtonSpin")),
        .. Of("event-cards", () => DrawLots(GameEvents.SpringFestival, "ButtonTurn")),
        .. Of("event-rebate", () => OpenEvent(GameEvents.ValentinesDay, nameof(ValentinesDayShopWnd), "ToggleValentinesDayRebate")),
        .. Of("profile", () => OpenProfile("TogglePlayer")),
        .. Of("profile-temple", () => OpenProfile("ToggleFire")),
    ];

    /// <summary>Returns a screenshot in each language of something that opens over the hub, for a player who is logged in.</summary>
    internal static IEnumerable<Screenshot> Of(string name, Action open) => WindowGallery.Languages.Select(language =>
        new Screenshot($"served-{name}-{language}".ToLowerInvariant(), () => Show(language, open)));

    private static IEnumerator<WaitFor?> Show(EnLanguageType language, Action open)
    {
        for (var steps = ReturnToHub(); steps.MoveNext();) yield return steps.Current;
        LanguageManager.Instance.ChangeLanguage(language);
        open();
        // A page may load first and then ask the server. It is complete when nothing has happened for a while.
        for (var calm = 0f; calm < CalmTime; calm = IsWaiting() ? 0 : calm + CheckInterval) yield return WaitFor.Seconds(CheckInterval);
    }

    /// <summary>Takes the player to the hub, after logging in if necessary, and closes all windows over it.</summary>
    internal static IEnumerator<WaitFor?> ReturnToHub()
    {
        if (MainLevel.Instance is not { State: ELevelState.Gameing } || !NetworkFacade.IsConnectedAndReady())
        {
            for (var steps = HubGallery.LogIn(); steps.MoveNext();) yield return steps.Current;
            PlayerManager.Instance.PlayerData.GuideProgress.Flags = ~0;
            GuideManager.Instance.Reset();
        }
        WindowGallery.RemoveTown();
        Window<GuideWnd>.Close(triggerAction: false);
        Window<MenuWnd>.Instance!.OnClickButtonMenu(MenuWnd.Town);
        yield return WaitFor.Until(() => Window<MainWnd>.Exist);
        foreach (var window in WindowManager.OpenWindows.Where(IsOverTown).ToArray()) NamedWindow.Close(window.GetType().Name);
    }

    /// <summary>Opens the first letter as soon as the letters have arrived.</summary>
    private static void OpenLetter()
    {
        if (Window<MailBoxWnd>.Instance?.MailBox?.Mails.Values.FirstOrDefault() is { } letter) Window<MailBoxInfoWnd>.OpenAsync(window => window.Bind(letter));
        else Tweens.Call(0.1f, OpenLetter);
    }

    /// <summary>Opens the camp for a player who was away for five hours.</summary>
    private static void OpenCamp(Action? whenOpen = null)
    {
        PlayerManager.Instance.GetUserAttributes().HookTime = TimeHelper.ServerTime - 5 * 3600 * 1000;
        Window<HookMenuWnd>.OpenAsync();
        if (whenOpen is not null) Tweens.Call(1, whenOpen);
    }

    private static bool IsWaiting() => ContentStore.IsBusy || Window<RequestWnd>.Instance is { Animation.Object.Active: true };

    private static bool IsOverTown(WindowComponent window) =>
        window is not (MenuWnd or ResourcesWnd) && window.OrderLayer is (EWindowOrder.UI2 or EWindowOrder.Message);

    private static void OpenProfile(string tab) => UIHelper.QueryServer(EOpCode.RequestPlayerDataCmd, new PlayerDataRequest(Rival),
        reply => Window<PlayerInfoWnd>.OpenAsync(window =>
        {
            window.Bind(reply.Get<PlayerData>()!);
            Tap(window, tab);
        }));

    /// <summary>Opens the shop for a player who has won the two stages that unlock its chapter boxes.</summary>
    private static void OpenShop(Action<ShopWnd> whenOpen)
    {
        PlayerManager.Instance.PlayerData.PveRecords.MarkWon(StageIds.OnMap(1, 5), StageIds.OnMap(1, 9));
        Window<MenuWnd>.Instance!.OpenPage(MenuWnd.Shop, () => whenOpen(Window<ShopWnd>.Instance!));
    }

    /// <summary>Opens the event, whatever day it is, and requests the player's record in it.</summary>
    internal static void Begin(GameEvent gameEvent)
    {
        Opened.Names = [gameEvent.Name];
        EventCalendar.Update();
        ActivityDataManager.Instance.RefreshOpenFlags();
        Window<MainWnd>.Instance!.OnRefresh();
        if (gameEvent.RecordOf is not null) ActivityDataManager.Instance.Request(gameEvent);
    }

    private static void OpenEvent(GameEvent gameEvent, string window, string tab = "")
    {
        Begin(gameEvent);
        if (window == gameEvent.Window) NamedWindow.Open(window);
        else NamedWindow.Open(gameEvent.Window, hub =>
        {
            // Windows with tabs have opened a page of their own, so they are closed. Others stay open below their pages, but hidden.
            if (hub is EventTabsWnd) NamedWindow.Close(gameEvent.Window);
            else NamedWindow.Hide(gameEvent.Window);
            NamedWindow.Open(window, ShowContent);
        });

        void ShowContent(WindowComponent opened)
        {
            if (tab != "") Tap(opened, tab);
            if (opened is EventChestWnd chests) chests.BindType(gameEvent.Tasks()[0].Group);
            if (opened is EventRankWnd ranks) ranks.InitRank(gameEvent.Rankings[0].Type, RankLevelType.None);
        }
    }

    /// <summary>Opens the lottery of the event, and presses these controls when the player's record has arrived.</summary>
    private static void DrawLots(GameEvent gameEvent, params string[] controls)
    {
        OpenEvent(gameEvent, $"{gameEvent.Id}LuckySpinWnd");
        Tweens.Call(0.5f, () =>
        {
            foreach (var control in controls) Tap(WindowManager.OpenWindows.OfType<EventWnd>().Last(), control);
        });
    }

    private static void OpenDaily(string tab) => Window<ActivityWnd>.OpenAsync(window => Tap(window, tab));

    private static void Tap(WindowComponent window, string control) =>
        UI.Send(window.Object.GetAll<UIControl>().Find(candidate => candidate.Object.Name == control)!.Object, PointerKind.Click, default);
}
