namespace Client;

/// <summary>The door of the brawl: the hero who will fight, and how far the player has come this week.</summary>
public sealed class TeamModeWnd() : AttemptsWnd(BattleMode.Brawl)
{
    public PreviewCtrl PreviewCtrl = null!;
    public UIText TextFraction = null!;
    public HeroTitle HeroTitle = null!;

    public override bool HasHalfScreen => true;

    public override void Init()
    {
        base.Init();
        Window<BackgroundTeamModeWnd>.OpenAsync(ground => ground.SetTeamModeWnd());
        HeroTitle.Show(Player);
        PreviewCtrl.SpawnPreviewEntity(Player.UserAttributes.HeroId, Player);
        PreviewCtrl.OnUpdatePos();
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

    private void OnClickButtonChallenge() => SpendAttempt(() => OpenInPlace<TeamModeMatchWnd>(static _ => { }));

    private void OnClickButtonSweep() => Sweep(StageIds.Brawl);

    private void OnClickButtonRank() => RankWnd.OpenFrom<RankFractionWnd>(this);

    private void OnClickButtonShop() => OpenInPlace<TeamModeShopWnd>(static shop => shop.BindShop(ShopTypes.Team, ItemIds.TeamToken));
}
