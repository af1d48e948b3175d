namespace Client;

/// <summary>Lists all heroes: those whom the player owns, and those whom he can still win.</summary>
public sealed class HeroWnd : WindowComponent
{
    public HeroItem HeroItem = null!, LockHeroItem = null!;
    public UIText TextCount = null!, TextLocked = null!;

    public override void Init()
    {
        ShowHeroes();
        Window<MenuWnd>.Hide();
        Window<BackgroundWnd>.Instance?.SetHeroWnd();
        base.Init();
    }

    public override void UnInit()
    {
        Window<MenuWnd>.Show();
        base.UnInit();
    }

    public override void OnShow()
    {
        ShowHeroes();
        Window<BackgroundWnd>.Instance?.SetHeroWnd();
    }

    /// <summary>Opens the page of a hero.</summary>
    public void Open(int hero) => OpenInPlace<HeroSelectWnd>(page => page.Bind(hero));

    /// <summary>Shows a red badge on the heroes for whom there is something to do.</summary>
    public override void OnRefresh()
    {
        foreach (var cell in Object.GetAll<HeroItem>())
        {
            if (cell.ItemConfig is { } hero) cell.Nofify = MenuBadges.HasBadge(Player, hero.Id);
        }
    }

    /// <summary>Lists the heroes. They keep their order while the window is open; a hero who has just joined comes last.</summary>
    private void ShowHeroes()
    {
        var count = 0;
        // Guests from the stories can never be won, so they are listed last.
        foreach (var hero in AnimHashes.HeroItemIds.OrderBy(DevelopmentRules.IsStoryOnly).Select(id => ItemConfigTable.Instance.Get(id)).OfType<ItemConfig>())
        {
            var owned = Player.DevelopmentData.PackageData.GetItemByConfigId(hero.Id);
            var (template, other) = owned is null ? (LockHeroItem, HeroItem) : (HeroItem, LockHeroItem);
            // A hero who was won a moment ago still has a cell among those who are not won yet.
            other.Transform.Parent!.Find($"{hero.Id}").SetActive(false);
            var cell = template.CellOf($"{hero.Id}");
            cell.Bind(hero, owned);
            cell.SetActive(true);
            if (owned is not null) count++;
        }
        var all = AnimHashes.HeroItemIds.Count(hero => !DevelopmentRules.IsStoryOnly(hero));
        TextCount.Text = $"{count}/{all}";
        TextLocked.Key = count < all ? "heroes.locked" : "heroes.guests";
    }

    private void OnClickButtonHero(HeroItem heroItem) => Open(heroItem.ItemConfig!.Id);
}
