namespace Client;

/// <summary>The start page of the peak arena. The player chooses up to three heroes, who then fight by themselves.</summary>
public sealed class TeamPeakArenaWnd : WindowComponent
{
    /// <summary>Scale of the heroes, small enough for three side by side.</summary>
    private const float ModelScale = 1.2f;

    public UIElement Root = null!, TextEmpty = null!;
    public UIText TextCount = null!;
    public PreviewCtrl[] PreviewCtrls = null!;
    public UIFormationItem[] UIFormationItems = null!;
    public HeroItem HeroItem = null!;

    public override bool HasHalfScreen => true;

    /// <summary>The chosen heroes, and the number of battles left today. Other windows hold references to this record.</summary>
    public PeakArenaData Arena { get; } = new();

    public override void Init()
    {
        base.Init();
        Window<ResourcesWnd>.Hide();
        foreach (var preview in PreviewCtrls) preview.ModelScale = ModelScale;
        BackdropWnd.OpenBackdrop<BackgroundTeamModeWnd>(static background => background.SetTeamPeakArenaWnd());
        LoadData<PeakArenaData>(Root, EOpCode.RequestPeakArenaDataCmd, new PeakArenaDataRequest(), arena =>
        {
            // The server learns only when they fight which heroes the player has chosen.
            if (Arena.HeroIds.Count == 0) Arena.HeroIds = arena.HeroIds;
            Arena.ChallengesLeft = arena.ChallengesLeft;
            Arena.BuyCount = arena.BuyCount;
            ShowHeroes();
            OnRefresh();
        });
    }

    public override void UnInit()
    {
        Window<BackgroundTeamModeWnd>.Close();
        Window<ResourcesWnd>.Show();
        base.UnInit();
    }

    public override void OnRefresh()
    {
        AttemptsWnd.ShowAttempts(TextCount, Arena.ChallengesLeft, PeakArenaData.ChallengesPerDay);
        ShowTeam();
    }

    /// <summary>Hides the money bar again: the window that was open instead of this one has shown it.</summary>
    public override void OnShow()
    {
        Window<ResourcesWnd>.Hide();
        Window<BackgroundTeamModeWnd>.Show();
        foreach (var preview in PreviewCtrls) preview.Show();
    }

    public override void OnHide()
    {
        Window<BackgroundTeamModeWnd>.Hide();
        foreach (var preview in PreviewCtrls) preview.Hide();
    }

    private void ShowHeroes()
    {
        var bag = Player.DevelopmentData.PackageData;
        var owned = AnimHashes.HeroItemIds.Select(bag.GetItemByConfigId).OfType<PackageItemData>();
        HeroItem.Fill(owned, static (cell, hero) => cell.Bind(ItemConfigTable.Instance.Get(hero.ConfigId)!, hero));
    }

    private void ShowTeam()
    {
        TextEmpty.SetActive(Arena.HeroIds.Count == 0);
        foreach (var (i, preview) in PreviewCtrls.Index()) ShowHero(preview, Arena.HeroIds.ElementAtOrDefault(i));
        foreach (var cell in HeroItem.ShownCells()) cell.Selected = Arena.HeroIds.Contains(cell.ItemConfig!.Id);
        ElementsPanel.ShowTeam(UIFormationItems, Arena.HeroIds);
    }

    /// <summary>Shows a hero, unless he already stands there.</summary>
    private static void ShowHero(PreviewCtrl preview, int hero)
    {
        if (preview.ConfigIdent == hero) return;
        preview.UnInit();
        if (hero == 0) return;
        preview.SpawnPreviewEntity(hero, Player);
        preview.OnUpdatePos();
    }

    /// <summary>Adds the hero to the team, or removes him from it. A full team takes no further hero.</summary>
    private void OnClickButtonHero(HeroItem cell)
    {
        var hero = cell.ItemConfig!.Id;
        if (!Arena.HeroIds.Remove(hero))
        {
            if (Arena.HeroIds.Count == PeakArenaData.MaxHeroes) return;
            Arena.HeroIds.Add(hero);
        }
        ShowTeam();
    }

    private void OnClickButtonChallenge()
    {
        if (Arena.HeroIds.Count == 0) Tip("team.choose");
        else if (Arena.ChallengesLeft > 0) OpenInPlace<TeamPeakArenaMatchWnd>(match => match.Bind(Arena));
        else Window<TimeCostWnd>.OpenAsync(window => window.BindTimeCostType(BattleMode.Arena.PurchaseType, Arena));
    }

    private void OnClickButtonRank() => RankWnd.OpenFrom<RankPeakArenaWnd>(this);

    /// <summary>Shows the money bar as well, for which the shop has room.</summary>
    private void OnClickButtonShop() => OpenInPlace<TeamModeShopWnd>(static shop =>
    {
        shop.BindShop(ShopTypes.PeakArena, ItemIds.ArenaToken);
        Window<ResourcesWnd>.Show();
    });

    private void OnClickButtonInfo() => Window<RuleWnd>.OpenAsync(static rules => rules.BindTeamPeakArena());
}
