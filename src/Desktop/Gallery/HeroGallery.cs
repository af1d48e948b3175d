using Client;
using Data;
using Engine;

namespace Desktop;

/// <summary>The heroes and pets of a player who has five of each, and the windows in which they grow.</summary>
internal static class HeroGallery
{
    private const int Frost = 1010, Bolt = 1020, Stranger = 1110;

    private static PlayerData Player => PlayerManager.Instance.PlayerData;

    public static IEnumerable<Shot> Pages =>
    [
        .. Of("heroes", () => Window<HeroWnd>.OpenAsync()),
        .. Of("hero", () => Open(Frost)),
        .. Of("hero-new", () => Open(Stranger)),
        .. Of("hero-upgrade", () => Open(Frost, page => Press(page, "ButtonUpgrade"))),
        .. Of("hero-refine", () => Open(Frost, page => Press(page, "ButtonRefine"))),
        .. Of("hero-skin", () => Open(Frost, page => Press(page, "ButtonSkin"))),
        .. Of("pets", () => Window<PetWnd>.OpenAsync()),
    ];

    private static IEnumerable<Shot> Of(string name, Action open) => WindowGallery.Of(name, open, 4, Begin);

    private static void Open(int hero, Action<HeroSelectWnd>? then = null) => Window<HeroSelectWnd>.OpenAsync(page =>
    {
        page.Bind(hero);
        then?.Invoke(page);
    });

    private static void Press(WindowComponent window, string button) =>
        window.Object.GetAll<UIButton>().Find(one => one.Object.Name == button)!.Press();

    private static void Begin()
    {
        WindowGallery.Begin();
        WindowGallery.LeaveTown();
        GuideManager.Instance.Reset();
        var own = Player.UserAttributes;
        (own.Name, own.Level, own.HeroId, own.AvatarId, own.AvatarFrameId) = ("Mirelle", 24, 1000, 1, 4);
        Window<ResourcesWnd>.OpenAsync();
        Window<BackgroundWnd>.OpenAsync(ground => ground.SetHeroWnd());
        foreach (var (hero, level, star) in new[] { (Frost, 42, 4), (1000, 40, 3), (1040, 36, 6), (Bolt, 18, 1), (1030, 7, 0) })
        {
            ResourceRules.AddItem(Player, hero, 1);
            var state = Player.DevelopmentData.PackageData.GetItemByConfigId(hero)!.EquipExt;
            (state.Level, state.Star) = (level, star);
        }
        foreach (var (pet, level) in new[] { (10000, 12), (10020, 5), (10030, 30), (10070, 1) })
        {
            ResourceRules.AddItem(Player, pet, 1);
            var state = Player.DevelopmentData.PackageData.GetItemByConfigId(pet)!.EquipExt;
            (state.Level, state.EquipState) = (level, pet < 10030 ? 1 : 0);
        }
        (int, int)[] things =
        [
            (1011, 1), (ItemIds.HeroStone, 64), (ItemIds.StarStone, 30), (ItemIds.PetFood, 80),
            (ItemIds.Fragment(10000), 14), (ItemIds.Fragment(10060), 20), (ItemIds.Fragment(10090), 7),
        ];
        foreach (var (item, count) in things) ResourceRules.AddItem(Player, item, count);
        foreach (var hero in new[] { Frost, Bolt, Stranger, 1050 })
            ResourceRules.AddItem(Player, ItemConfigTable.Instance.Get(hero)!.Merge!.ItemId, hero == Stranger ? 12 : 55);
    }
}
