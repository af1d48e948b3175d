using Client;
using Data;
using Engine;

namespace Desktop;

/// <summary>Screenshots of the game's general windows, and what other galleries need to take theirs.</summary>
public static class WindowGallery
{
    /// <summary>Languages in which each window is shown.</summary>
    public static EnLanguageType[] Languages { get; set; } = [EnLanguageType.EN, EnLanguageType.ZH];

    /// <summary>A piece of every quality, a hero, a pet and money.</summary>
    private static IEnumerable<Reward> Loot =>
    [
        .. Pieces.Select(piece => Goods.Item(piece.Id, 1)), Goods.Item(HeroIds.Ember, 1), Goods.Item(PetIds.Kindle, 1),
        Goods.Gold(25_000), Goods.Gems(120), Goods.Experience(850),
    ];

    /// <summary>A text that is too long for its window.</summary>
    private static string Book => string.Join("\n\n", ItemConfigTable.Instance.GetAll().Where(item => item.Desc != "").Take(24).Select(item =>
        $"<color=#FFD774>{LanguageManager.Instance.GetValue(item.Name)}</color>\n{LanguageManager.Instance.GetValue(item.Desc)}"));

    private static IEnumerable<ItemConfig> Pieces =>
        ItemConfigTable.Instance.GetAll().Where(item => item.MainType == (int)EItemMain.EQUIP).DistinctBy(item => (item.Quality, item.SpecialQuality));

    /// <summary>The backgrounds of windows, each with the figure that stands on it. Its feet are this number of units below the upper edge of the screen.</summary>
    private static readonly (string Name, Action<BackgroundWnd> Choose, int Feet, int Unit, EItemQuality Quality)[] Backdrops =
    [
        ("hero", window => window.SetHeroWnd(), 1282, HeroIds.Ember, EItemQuality.WHITE),
        ("select", window => window.SetHeroSelectWnd((int)EElementType.FIRE), 1400, HeroIds.Blaze, EItemQuality.ORANGE),
        ("skin", window => window.SetHeroSkinWnd(), 1400, HeroIds.Gale, EItemQuality.PHANTOM),
        ("reward", window => window.SetRewardHeroWnd(), 1480, HeroIds.Arc, EItemQuality.RED),
        ("player", window => window.SetPlayerInfoWnd(), 1180, HeroIds.Thistle, EItemQuality.BLUE),
        ("package", window => window.SetPackageWnd(), 1000, HeroIds.Frost, EItemQuality.PURPLE),
        ("pet", window => window.SetPetWnd(), 1180, PetIds.Kindle, EItemQuality.WHITE),
        ("artifact", window => window.SetTalentTimeArtifactWnd(), 1180, 0, EItemQuality.WHITE),
    ];

    public static IEnumerable<Screenshot> Pages =>
    [
        .. Of("message", () => UIHelper.Confirm("ui.error.safe", () => { })),
        .. Of("told", () => UIHelper.ShowMessageBox(LanguageManager.Instance.GetValue("pay.mailed"), EMessageStyle.OK)),
        .. Of("error", () => UIHelper.ShowError("net.lost")),
        .. Of("tip", () => UIHelper.Tip(ResourceRules.NoGem)),
        .. Of("rules", () => Window<RuleWnd>.OpenAsync(window => window.BindMessage(LanguageManager.Instance.GetValue("ui.rules"), Book))),
        .. Of("rules-cards", () => Window<RuleWnd>.OpenAsync(window => window.BindMagic())),
        .. Of("rules-peak", () => Window<RuleWnd>.OpenAsync(window => window.BindTeamPeakArena())),
        .. Of("reward", () => Window<RewardWnd>.OpenAsync(window => window.BindReward(Loot))),
        .. Of("cells", ShowCells),
        .. Of("cards", ShowCards),
        .. Backdrops.Select(backdrop =>
            new Screenshot($"backdrop-{backdrop.Name}", () => ShowBackdrop(backdrop.Choose, backdrop.Feet, backdrop.Unit, backdrop.Quality))),
        .. Of("wait", () => Window<RequestWnd>.OpenAsync(() => UIHelper.ShowRequestIndicator(15)), seconds: 4),
    ];

    /// <summary>Returns a screenshot of a window in each language.</summary>
    /// <param name="name">Name of the screenshot, to which the language is added.</param>
    /// <param name="open">Opens the window.</param>
    /// <param name="seconds">Seconds until everything in the window has its place.</param>
    /// <param name="begin">Creates the player and what lies behind the window; without it <see cref="Begin"/> does.</param>
    public static IEnumerable<Screenshot> Of(string name, Action open, float seconds = 1, Action? begin = null) =>
        Languages.Select(language => new Screenshot($"{name}-{language}".ToLowerInvariant(), () => Show(language, begin ?? Begin, open, seconds)));

    internal static void Press(WindowComponent window, string button) =>
        window.Object.GetAll<UIButton>().Find(candidate => candidate.Object.Name == button)!.Press();

    /// <summary>Removes the town from the background, for screens that have one of their own.</summary>
    internal static void RemoveTown() => WindowManager.RootBackground.Transform.Find("Town")?.Object.Destroy();

    private static IEnumerator<WaitFor?> Show(EnLanguageType language, Action begin, Action open, float seconds)
    {
        // The picture before this one may have been of a loading window, which stays until the game closes it.
        Window<LoadingSingleWnd>.Close(triggerAction: false);
        Window<LoadingTeamWnd>.Close(triggerAction: false);
        begin();
        LanguageManager.Instance.ChangeLanguage(language);
        open();
        yield return WaitFor.Seconds(seconds);
    }

    private static IEnumerator<WaitFor?> ShowBackdrop(Action<BackgroundWnd> choose, int feet, int unit, EItemQuality quality)
    {
        Begin();
        RemoveTown();
        Window<BackgroundWnd>.OpenAsync(choose);
        var preview = ContentStore.Instantiate(nameof(PreviewCtrl), WindowManager.RootUI1)!.Get<PreviewCtrl>()!;
        preview.Object.Name = Screenshots.Exhibit;
        // In the preview's own layout, the feet are 1024 units below its upper edge.
        ((UIElement)preview.Transform).At = new Vector2(0, 1024 - feet);
        var isPet = unit >= PetIds.Kindle;
        if (isPet) preview.ModelScale = 2.6f;
        if (unit > 0) preview.SpawnPreviewEntity(unit, player: null);
        else preview.SpawnSceneObject("model/artifact/1");
        preview.SpawnQuality(quality);
        preview.OnUpdatePos();
        for (var i = 0; i < 60; i++)
        {
            SceneUnitPoolManager.Instance.Update(Clock.Delta);
            yield return null;
        }
    }

    private static UIElement LayGrid(Vector2 cell)
    {
        var grid = UIElement.New(Screenshots.Exhibit, WindowManager.RootUI1);
        grid.Anchor = Anchor.Fill;
        grid.SizeDelta = new Vector2(-64, -400);
        grid.Object.Add(new UIFlow { Kind = FlowKind.Grid, CellSize = cell, Gap = new Vector2(24) });
        return grid;
    }

    /// <summary>Shows cards, some of which are open, while one is being turned.</summary>
    private static void ShowCards()
    {
        var grid = LayGrid(new Vector2(320, 392));
        for (var i = 0; i < 12; i++)
        {
            var card = ContentStore.Instantiate(nameof(UISpringFestivalItem), grid)!.Get<UISpringFestivalItem>()!;
            card.PropItem.Bind(new GoodsEntry { MainType = (int)ERewardMainType.Item, SubType = ItemIds.SpringFestivalToken, Number = 30 });
            card.ShowReward(Goods.Item(ItemIds.HeroKey, 2));
            if (i % 5 == 0) Tweens.Call(i == 5 ? 0.75f : 0, () => card.Fade = true);
        }
    }

    /// <summary>Shows items of the bag in every state.</summary>
    private static void ShowCells()
    {
        var grid = LayGrid(new Vector2(200));
        Action<PackageItem>[] states =
        [
            cell => cell.Selected = true, cell => cell.Equiped = true, cell => cell.EquipLocked = true, cell => cell.Locked = true, cell => cell.New = true,
            cell => cell.Rune = true, cell => cell.Nofify = true, cell => cell.CanUpgrade = true,
        ];
        foreach (var (index, piece) in Pieces.Concat(Pieces).Index())
        {
            var cell = ContentStore.Instantiate(nameof(PackageItem), grid)!.Get<PackageItem>()!;
            var item = new PackageItemData { ConfigId = piece.Id, Count = 1, EquipExt = new EquipExtData { Level = 10 + index } };
            item.BindRow();
            cell.Bind(item);
            states[index % states.Length](cell);
        }
    }

    /// <summary>Prepares windows, cameras, texts, settings and battles, as the start of the game does. Only the first call does anything.</summary>
    internal static void Prepare()
    {
        if (WindowManager.UIRoot is not null) return;
        WindowManager.Init();
        CameraManager.Instance.Init();
        CameraPreviewManager.Instance.Init();
        foreach (var step in StartUp.Steps) step();
    }

    /// <summary>Starts with an empty scene, a player who has some gold and gems, the town as background, and no window.</summary>
    internal static void Begin()
    {
        Scenes.Load(null);
        Prepare();
        WindowManager.CloseAll(WindowManager.LeaveHub);
        RemoveTown();
        var town = UIElement.New("Town", WindowManager.RootBackground);
        town.Anchor = Anchor.Fill;
        town.Object.Add(new UIImage { Picture = "bg/town", Covers = true });
        Window<RequestWnd>.Close(triggerAction: false);
        ChannelSdk.Dialog?.Dismiss();
        var player = new PlayerData();
        player.UserAttributes.Gold = 128_450;
        player.UserAttributes.Gem = 2_350;
        PlayerManager.Instance.SetPlayerData(player);
    }
}
