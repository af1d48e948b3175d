namespace Client;

/// <summary>The start page of the brawl: the hero who will fight, the player's score, and the best players of this week.</summary>
public sealed class TeamModeWnd() : AttemptsWnd(BattleMode.Brawl)
{
    public PreviewCtrl PreviewCtrl = null!;

    /// <summary>The player's score. A <see cref="RankScore"/> in the layout fills it.</summary>
    public UIText TextFraction = null!;
    public HeroTitle HeroTitle = null!;

    /// <summary>The three best players of this week.</summary>
    public RankBestItem[] Best = null!;

    public override bool HasHalfScreen => true;

    public override void Init()
    {
        base.Init();
        BackdropWnd.OpenBackdrop<BackgroundTeamModeWnd>(static background => background.SetTeamModeWnd());
        HeroTitle.Show(Player);
        PreviewCtrl.SpawnPreviewEntity(Player.UserAttributes.HeroId, Player);
        PreviewCtrl.OnUpdatePos();
        ReloadData();
    }

    /// <summary>Fetches the best players of this week. The request has a misleading name, see <see cref="EOpCode"/>.</summary>
    public override void ReloadData() => Request(EOpCode.RequestNPCSpeedUpItemCmd, new NPCSpeedUpItemRequest(), ShowBest);

    public override void UnInit()
    {
        Window<BackgroundTeamModeWnd>.Close();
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

    private void ShowBest(string error, ResponseMessage reply)
    {
        if (IsDestroyed || reply.Get<ReturnNPCSpeedUpItem>() is not { } season) return;
        foreach (var (cell, entry) in Best.Zip([season.FractionI, season.FractionII, season.FractionIII])) cell.Show(entry);
    }

    private void OnClickButtonChallenge() => SpendAttempt(() => OpenInPlace<TeamModeMatchWnd>());

    private void OnClickButtonSweep() => Sweep(StageIds.Brawl);

    private void OnClickButtonRank() => RankWnd.OpenFrom<RankFractionWnd>(this);

    private void OnClickButtonShop() => OpenInPlace<TeamModeShopWnd>(static shop => shop.BindShop(ShopTypes.Team, ItemIds.TeamToken));
}
