namespace Client;

/// <summary>The menu along the lower edge of the hub: each of its five tabs stands for a page.</summary>
public sealed class MenuWnd : WindowComponent
{
    /// <summary>Indexes of the pages.</summary>
    public const int Shop = 0, Bag = 1, Town = 2, Modes = 3, Talents = 4;

    /// <summary>Units by which the other tabs become narrower, to make room for the name on the tab of the open page.</summary>
    private const float Narrowing = 20;

    /// <summary>Height of all tabs, and height to which the icon of the open page rises, in units.</summary>
    private const float Height = 210, RaisedIcon = 50;

    private const float MoveTime = 0.3f;

    /// <param name="Window">Name of the page's window.</param>
    /// <param name="Feature">Feature that has to be unlocked for the page.</param>
    /// <param name="HasBadge">Whether there is something to do on the page.</param>
    private sealed record Page(string Window, int Feature, Func<PlayerData, RedPointFlags, bool> HasBadge);

    private static readonly Page[] Pages =
    [
        new(nameof(ShopWnd), FeatureIds.Shop, (_, flags) => flags.ShopNotify),
        new(nameof(PackageWnd), FeatureIds.Bag, (player, _) => MenuBadges.OfBag(player)),
        new(nameof(ShopBuildWnd), FeatureIds.TownPage, (_, _) => false),
        new(nameof(ChallengeWnd), FeatureIds.Modes, MenuBadges.OfModes),
        new(nameof(TalentWnd), FeatureIds.Talents, (player, _) => MenuBadges.OfTalents(player)),
    ];

    public MainItem[] MenuItems = null!;
    public UIFlow Tabs = null!;

    private readonly PageSet pages;
    private float minWidth, maxWidth;

    public MenuWnd() => pages = new PageSet(this, [.. Pages.Select(page => page.Window)]);

    public override void Init()
    {
        base.Init();
        // Until now the tabs have shared the width of the window equally. From now on each has its own.
        Tabs.Shares = false;
        var width = MenuItems[0].Root.Size.X;
        minWidth = width - Narrowing;
        maxWidth = width + Narrowing * (MenuItems.Length - 1);
        Start(LoadPages());
        RedPointManager.Instance.Request();
        Window<ResourcesWnd>.OpenAsync();
    }

    public override void UnInit()
    {
        Tweens.Kill(Object.InstanceId);
        base.UnInit();
    }

    public override void OnRefresh()
    {
        var player = Player;
        for (var i = 0; i < Pages.Length; i++)
        {
            MenuItems[i].Locked = !FeatureUnlock.IsOpen(Pages[i].Feature, player) || !NamedWindow.Exists(Pages[i].Window);
            MenuItems[i].Nofify = !MenuItems[i].Locked && Pages[i].HasBadge(player, RedPointManager.Instance.Flags);
        }
    }

    /// <summary>Opens the menu with a certain page, such as the one from which the player has started a battle.</summary>
    public static void Enter(int page, Action? whenOpen = null) => Window<MenuWnd>.OpenAsync(menu =>
    {
        // If the page is locked, the town opens instead, and a message over it says why.
        if (menu.MenuItems[page].Locked) menu.OnClickButtonMenu(Town);
        menu.OpenPage(page, whenOpen);
    });

    public void OnClickButtonMenu(int index) => OpenPage(index, whenOpen: null);

    /// <summary>Opens a page, or shows why it is locked.</summary>
    /// <param name="index">Index of the page in the menu.</param>
    /// <param name="whenOpen">Called when the page has opened, unless it was open before.</param>
    public void OpenPage(int index, Action? whenOpen)
    {
        if (MenuItems[index].Locked)
        {
            var reason = FeatureUnlock.LockedText(Pages[index].Feature);
            Tip(reason == "" ? Refusal.NotOpen : reason);
            return;
        }
        var previous = pages.Current;
        pages.Select(index, whenOpen);
        for (var i = 0; i < MenuItems.Length; i++) MenuItems[i].Toggle.IsOn = i == index;
        if (index != previous) MoveTabs();
    }

    /// <summary>
    /// Loads all pages, one in each frame, and the hero whom the bag shows. The loading window still covers the hub meanwhile; later the player would wait.
    /// </summary>
    private static IEnumerator<WaitFor?> LoadPages()
    {
        foreach (var page in Pages)
        {
            BattlePreloader.Instance.Load(page.Window);
            yield return null;
        }
        var figure = Player.DevelopmentData.PackageData.GetLook(Player.UserAttributes.HeroId);
        BattlePreloader.Instance.Load(UnitConfigTable.Instance.Get(figure)?.PreviewModelAsset ?? "");
    }

    /// <summary>Widens the tab of the open page. Only this tab shows its name.</summary>
    private void MoveTabs()
    {
        var id = Object.InstanceId;
        Tweens.Kill(id);
        for (var i = 0; i < MenuItems.Length; i++)
        {
            var item = MenuItems[i];
            var isOpen = i == pages.Current;
            Tweens.Size(item.Root, new Vector2(isOpen ? maxWidth : minWidth, Height), MoveTime).Ease(Ease.InOutQuad).Id(id);
            Tweens.Fade(item.TextName, isOpen ? 1 : 0, MoveTime).Ease(Ease.InOutQuad).Id(id);
            Tweens.MoveLocalY(item.ImageIcon.Transform, isOpen ? RaisedIcon : 0, MoveTime).Ease(Ease.InOutQuad).Id(id);
        }
    }
}
