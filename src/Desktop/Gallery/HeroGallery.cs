/*
 * Shows the lists of heroes and pets, and the page of a single hero with its dialogs. Of passes
 * Begin as the preparation of each page, which sets up the player, opens the bars and the backdrop
 * and fills the bag. Open then binds the hero page, and where a dialog is wanted, presses the
 * button that leads to it.
 */
using Client;
using Data;
using Engine;

namespace Desktop;

/// <summary>Screenshots of the windows for heroes and pets, for a player who has several of them.</summary>
internal static class HeroGallery
{
    /// <summary>
    /// NotOwned is missing from the heroes that Begin adds, which makes hero-new differ from hero.
    /// Adding it there would remove that difference.
    /// </summary>
    private const int Frost = HeroIds.Frost, Volt = HeroIds.Volt, NotOwned = HeroIds.Floe;

    private static PlayerData Player => PlayerManager.Instance.PlayerData;

    public static IEnumerable<Screenshot> Pages =>
    [
        .. Of("heroes", () => Window<HeroWnd>.OpenAsync()),
        .. Of("hero", () => Open(Frost)),
        .. Of("hero-new", () => Open(NotOwned)),
        .. Of("hero-upgrade", () => Open(Frost, page => WindowGallery.Press(page, "ButtonUpgrade"))),
        .. Of("hero-refine", () => Open(Frost, page => WindowGallery.Press(page, "ButtonRefine"))),
        .. Of("hero-skin", () => Open(Frost, page => WindowGallery.Press(page, "ButtonSkin"))),
        .. Of("pets", () => Window<PetWnd>.OpenAsync()),
    ];

    private static IEnumerable<Screenshot> Of(string name, Action open) => WindowGallery.Of(name, open, seconds: 4, Begin);

    /// <summary>
    /// The hero is bound before the further action runs, so a button pressed by it acts on a page
    /// that already has its hero.
    /// </summary>
    private static void Open(int hero, Action<HeroSelectWnd>? whenOpen = null) => Window<HeroSelectWnd>.OpenAsync(page =>
    {
        page.Bind(hero);
        whenOpen?.Invoke(page);
    });

    private static void Begin()
    {
        WindowGallery.Begin();
        WindowGallery.RemoveTown();
        GuideManager.Instance.Reset();
        var attributes = Player.UserAttributes;
        attributes.Name = "Mirelle";
        attributes.Level = 24;
        attributes.HeroId = HeroIds.Ember;
        attributes.AvatarId = 1;
        attributes.AvatarFrameId = 4;
        Window<ResourcesWnd>.OpenAsync();
        Window<BackgroundWnd>.OpenAsync(backdrop => backdrop.SetHeroWnd());
        // Levels from 7 to 42 and stars from 0 to 6 give the list heroes at different stages. Each
        // has to be added before its level and star can be set on the entry in the bag.
        foreach (var (hero, level, star) in new[] { (Frost, 42, 4), (HeroIds.Ember, 40, 3), (HeroIds.Zephyr, 36, 6), (Volt, 18, 1), (HeroIds.Thistle, 7, 0) })
        {
            ResourceRules.AddItem(Player, hero, 1);
            var state = Player.DevelopmentData.PackageData.GetItemByConfigId(hero)!.EquipExt;
            state.Level = level;
            state.Star = star;
        }
        foreach (var (pet, level) in new[] { (PetIds.Kindle, 12), (PetIds.Grumble, 5), (PetIds.Frog, 30), (PetIds.Jolt, 1) })
        {
            ResourceRules.AddItem(Player, pet, 1);
            var state = Player.DevelopmentData.PackageData.GetItemByConfigId(pet)!.EquipExt;
            state.Level = level;
            // Two of the four pets are equipped, so the page shows both states.
            state.IsEquipped = pet is PetIds.Kindle or PetIds.Grumble;
        }
        (int Item, int Count)[] items =
        [
            (HeroIds.SkinOf(Frost), 1), (ItemIds.HeroStone, 64), (ItemIds.StarStone, 30), (ItemIds.PetFood, 80),
            (ItemIds.Fragment(PetIds.Kindle), 14), (ItemIds.Fragment(PetIds.Sleet), 20), (ItemIds.Fragment(PetIds.Swirl), 7),
        ];
        foreach (var (item, count) in items) ResourceRules.AddItem(Player, item, count);
        // The item that a hero is merged from is named in the hero's own row, so the row must have
        // a Merge entry. The hero not owned gets 12 of it, the others 55.
        foreach (var hero in new[] { Frost, Volt, NotOwned, HeroIds.Blaze })
            ResourceRules.AddItem(Player, ItemConfigTable.Instance.Get(hero)!.Merge!.ItemId, hero == NotOwned ? 12 : 55);
    }
}
