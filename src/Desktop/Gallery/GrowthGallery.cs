/*
 * Captures two animated entrances at several moments, and a few windows about heroes in their
 * final state. Reveal and OpenChest(seconds) are timed by hand: they open the hub, wait for their
 * window to exist and then let the given time pass. The other pages leave the timing to
 * WindowGallery. AddHero gives the current player the hero that the windows for skills and values
 * show.
 */
using Client;
using Data;
using Engine;

namespace Desktop;

/// <summary>Screenshots of new heroes, opened chests, and the windows for skills and values.</summary>
internal static class GrowthGallery
{
    /// <summary>
    /// Has to be a constant, since MakeSkillCell uses it in a property pattern. The same hero is
    /// added to the bag and owns the skill that is shown.
    /// </summary>
    private const int Hero = HeroIds.Thistle;

    private static PlayerData Player => PlayerManager.Instance.PlayerData;

    /// <summary>
    /// The time becomes part of the name with one decimal, as in new-hero-0.2, so two times that
    /// round to the same decimal would share a name.
    /// </summary>
    public static IEnumerable<Screenshot> Pages =>
    [
        .. new[] { 0.2f, 0.5f, 0.9f, 1.5f, 2.6f, 2.8f, 3.3f, 4.2f }.Select(seconds => new Screenshot($"new-hero-{seconds:0.0}", () => Reveal(seconds))),
        .. new[] { 0.6f, 1.4f, 1.6f, 2f, 2.7f, 3.1f, 3.4f }.Select(seconds => new Screenshot($"chest-{seconds:0.0}", () => OpenChest(seconds))),
        .. WindowGallery.Of("chest-all", () => OpenChest(), seconds: 6, HubGallery.OpenHub),
        .. WindowGallery.Of("hero-info", () => Window<HeroInfoWnd>.OpenAsync(window => window.Bind(ItemConfigTable.Instance.Get(Hero)!))),
        .. WindowGallery.Of("skill", () => Window<SkillDetailWnd>.OpenAsync(window => window.Bind(MakeSkillCell()))),
        .. WindowGallery.Of("values", () => Window<AttribDetailWnd>.OpenAsync(window => window.Bind(Player, AddHero()))),
    ];

    /// <summary>Shows a new hero's entrance this number of seconds after its beginning.</summary>
    private static IEnumerator<WaitFor?> Reveal(float seconds)
    {
        HubGallery.OpenHub();
        yield return WaitFor.Seconds(1);
        WindowGallery.RemoveTown();
        Window<RewardHeroWnd>.OpenAsync(window => window.Bind(Hero));
        // Windows open asynchronously. Counting starts once the window exists, so that a slow load
        // does not shift the moment that is captured.
        yield return WaitFor.Until(() => Window<RewardHeroWnd>.Exist);
        yield return WaitFor.Seconds(seconds);
    }

    private static IEnumerator<WaitFor?> OpenChest(float seconds)
    {
        HubGallery.OpenHub();
        yield return WaitFor.Seconds(1);
        // Calls the overload without a parameter, which only requests the window. The page
        // chest-all uses that overload directly.
        OpenChest();
        yield return WaitFor.Until(() => Window<ChestWnd>.Exist);
        yield return WaitFor.Seconds(seconds);
    }

    private static void OpenChest()
    {
        WindowGallery.RemoveTown();
        Window<ChestWnd>.OpenAsync(window =>
        {
            Reward[] rewards = [Goods.Gold(5000), Goods.Item(HeroIds.Arc, 1), Goods.Item(ItemIds.Iron, 20)];
            window.BindRewards(rewards, ShopConfigTable.Instance.Get(ShopIds.HeroChest));
            window.BindChest("model/chest/3", type: 4);
        });
    }

    private static PackageItemData AddHero()
    {
        // The hero must be in the bag before the lookup by id can find it.
        ResourceRules.AddItem(Player, Hero, 1);
        var hero = Player.DevelopmentData.PackageData.GetItemByConfigId(Hero)!;
        hero.EquipExt.Level = 12;
        return hero;
    }

    /// <summary>
    /// Builds the cell that the skill window is bound to, as no list of skills is open that could
    /// provide one. It needs the UI root to exist, and a skill of this hero in slot group 2.
    /// </summary>
    private static UISkillItem MakeSkillCell()
    {
        var cell = ContentStore.Instantiate(nameof(UISkillItem), WindowManager.RootUI1)!.Get<UISkillItem>()!;
        cell.Object.Name = Screenshots.Exhibit;
        cell.Item = AddHero();
        cell.StarLv = 2;
        cell.SkillConfig = SkillConfigTable.Instance.GetAll().First(skill => skill is { OwnerId: Hero, SlotGroup: 2 });
        return cell;
    }
}
