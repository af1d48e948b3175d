namespace Client;

/// <summary>The door of the brawl: the hero who will fight, and how far the player has come this week.</summary>
public sealed class TeamModeWnd() : AttemptsWnd(BattleMode.Brawl)
{
    private const int ShopType = 4;

    public PreviewCtrl PreviewCtrl = null!;
    public UIText TextName = null!, TextLv = null!, TextFraction = null!;
    public UIImage ImageElement = null!;
    public StarRow StarRow = null!;
    public UIElement Title = null!;

    public override bool HasHalfScreen => true;

    public override void Init()
    {
        base.Init();
        Window<BackgroundTeamModeWnd>.OpenAsync(ground => ground.SetTeamModeWnd());
        ShowHero();
    }

    public override void UnInit()
    {
        PreviewCtrl.UnInit();
        Window<BackgroundTeamModeWnd>.Close(true);
        base.UnInit();
    }

    public override void OnShow()
    {
        Window<BackgroundTeamModeWnd>.Show();
        PreviewCtrl.Show();
    }

    public override void OnHide()
    {
        Window<BackgroundTeamModeWnd>.Hide();
        PreviewCtrl.Hide();
    }

    private void ShowHero()
    {
        if (ItemConfigTable.Instance.Get(Player.UserAttributes.HeroId) is not { } hero) return;
        var owned = Player.DevelopmentData.PackageData.GetItemByConfigId(hero.Id);
        Title.Tone = QualityColors.GetTone((EItemQuality)hero.Quality);
        TextName.Key = hero.Name;
        TextLv.Text = LanguageManager.Instance.LanguageFormat("fight.level", owned?.EquipExt.Level ?? 1);
        StarRow.Star = owned?.EquipExt.Star ?? 0;
        ImageElement.Load($"icon/element/{UnitConfigTable.Instance.Get(hero.Id)?.Element}");
        PreviewCtrl.SpawnPreviewEntity((Player.GetWornSkin(hero) ?? hero).Id, null);
        PreviewCtrl.OnUpdatePos();
    }

    private void OnClickButtonChallenge() => SpendAttempt(() => OpenInPlace<TeamModeMatchWnd>(static _ => { }));

    private void OnClickButtonSweep() => Sweep(StageIds.Brawl);

    private void OnClickButtonRank() => RankWnd.OpenFrom<RankFractionWnd>(this);

    private void OnClickButtonShop() => OpenInPlace<TeamModeShopWnd>(static shop => shop.BindShop(ShopType, ItemIds.TeamToken));
}
