namespace Client;

/// <summary>All heroes: those who are with the player, and those who are still to be won over.</summary>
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

    /// <summary>The page of one of them.</summary>
    public void Open(int hero) => OpenInPlace<HeroSelectWnd>(page => page.Bind(hero));

    /// <summary>Marks those for whom something can be done.</summary>
    public override void OnRefresh()
    {
        foreach (var cell in Object.GetAll<HeroItem>())
        {
            if (cell.ItemConfig is { } hero) cell.Nofify = MenuNews.HasNews(Player, hero.Id);
        }
    }

    /// <summary>Each keeps his place as long as the window is open; whoever has just joined comes last.</summary>
    private void ShowHeroes()
    {
        var count = 0;
        // Guests of the stories stay what they are: they stand behind all others.
        foreach (var hero in AnimHashes.HeroItemIds.OrderBy(DevelopmentRules.IsCompanion).Select(id => ItemConfigTable.Instance.Get(id)).OfType<ItemConfig>())
        {
            var owned = Player.DevelopmentData.PackageData.GetItemByConfigId(hero.Id);
            var (template, other) = owned is null ? (LockHeroItem, HeroItem) : (HeroItem, LockHeroItem);
            other.Transform.Parent!.Find($"{hero.Id}").SetActive(false);
            var cell = template.CellOf($"{hero.Id}");
            cell.Bind(hero, owned);
            cell.SetActive(true);
            if (owned is not null) count++;
        }
        var all = AnimHashes.HeroItemIds.Count(hero => !DevelopmentRules.IsCompanion(hero));
        TextCount.Text = $"{count}/{all}";
        TextLocked.Key = count < all ? "heroes.locked" : "heroes.guests";
    }

    private void OnClickButtonHero(HeroItem heroItem) => Open(heroItem.ItemConfig!.Id);
}
