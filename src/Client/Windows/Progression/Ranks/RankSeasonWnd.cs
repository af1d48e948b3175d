/*
 * Requests the season in Init, keeps the answer in one field and fills the page from it. If
 * ChangePoint is set in the answer, the server is told so first, and the message about the new
 * league opens after that. The buttons for the rankings share OpenRanking, which passes the
 * player's league on to the window it opens. On the way back, OnShow only hides the money bar and
 * does not request the season again.
 */
namespace Client;

/// <summary>Shows the season: the player's league, and the three best players of every ranking.</summary>
public sealed class RankSeasonWnd : RankingWnd
{
    public UIElement Root = null!;
    public UIText TextGroup = null!;
    public LeagueItem LeagueItem = null!;

    public RankCardItem RankItemPowerI = null!, RankItemPowerII = null!, RankItemPowerIII = null!,
        RankItemTowerI = null!, RankItemTowerII = null!, RankItemTowerIII = null!,
        RankItemWorldBossTotalDamageI = null!, RankItemWorldBossTotalDamageII = null!, RankItemWorldBossTotalDamageIII = null!,
        RankItemFractionI = null!, RankItemFractionII = null!, RankItemFractionIII = null!,
        RankItemPeakArenaI = null!, RankItemPeakArenaII = null!, RankItemPeakArenaIII = null!,
        RankItemKillerCountI = null!, RankItemKillerCountII = null!, RankItemKillerCountIII = null!;

    /// <summary>
    /// Null until the answer in Init arrives. ShowSeason, ShowNewLeague and OpenRanking read it and
    /// therefore depend on that answer.
    /// </summary>
    private ReturnNPCSpeedUpItem season = null!;

    public override bool HasHalfScreen => true;

    public override void Init()
    {
        base.Init();
        // The request for the season has a misleading name, see EOpCode.
        LoadData<ReturnNPCSpeedUpItem>(Root, EOpCode.RequestNPCSpeedUpItemCmd, new NPCSpeedUpItemRequest(), now =>
        {
            // Stored before the two calls below, since both take their data from the field and not
            // from a parameter.
            season = now;
            ShowSeason();
            if (now.ChangePoint) ShowNewLeague();
        });
    }

    /// <summary>Hides the money bar again: the ranking that was open instead of this window has shown it.</summary>
    public override void OnShow() => Window<ResourcesWnd>.Hide();

    private void ShowSeason()
    {
        LeagueItem.Show(season.RankLevel);
        // The group is found through the local player's own attributes, not through the answer.
        // Without a row for it, the text shows 0 for the group and for both levels.
        var group = RankSeasonConfigTable.Instance.Get(PlayerManager.Instance.GetUserAttributes().RankSeasonId);
        // The first two numbers are the bounds and further ones are ignored: [10, 20, 5] gives 10
        // and 20. A list with fewer than two does not match and gives 0 and 0.
        var (lowestLevel, highestLevel) = group?.Require is [var from, var to, ..] ? (from, to) : default;
        TextGroup.Text = LanguageManager.Instance.LanguageFormat("rank.group", group?.Group ?? 0, lowestLevel, highestLevel);

        // Pairs each cell with its entry, so a further ranking needs its three pairs here. An
        // entry that is null hides its cell, because nobody holds that place yet.
        foreach (var (cell, entry) in (ReadOnlySpan<(RankCardItem, RankEntry?)>)
        [
            (RankItemPowerI, season.PowerI), (RankItemPowerII, season.PowerII), (RankItemPowerIII, season.PowerIII),
            (RankItemTowerI, season.TowerI), (RankItemTowerII, season.TowerII), (RankItemTowerIII, season.TowerIII),
            (RankItemWorldBossTotalDamageI, season.WorldBossTotalDamageI), (RankItemWorldBossTotalDamageII, season.WorldBossTotalDamageII),
            (RankItemWorldBossTotalDamageIII, season.WorldBossTotalDamageIII),
            (RankItemFractionI, season.FractionI), (RankItemFractionII, season.FractionII), (RankItemFractionIII, season.FractionIII),
            (RankItemPeakArenaI, season.TeamPeakArenaI), (RankItemPeakArenaII, season.TeamPeakArenaII), (RankItemPeakArenaIII, season.TeamPeakArenaIII),
            (RankItemKillerCountI, season.KillerCountI), (RankItemKillerCountII, season.KillerCountII), (RankItemKillerCountIII, season.KillerCountIII),
        ])
            cell.Show(entry);
    }

    /// <summary>Shows the player his new league, once the server has noted that he has seen it.</summary>
    private void ShowNewLeague() => ChangePlayer(EOpCode.RequestClickRankSeasonCmd, new ClickRankSeasonRequest(), static _ => Refusal.None,
        () => Window<LevelSeasonWnd>.OpenAsync(window => window.Bind(season)));

    private void OnClickButtonRankPower() => OpenRanking<RankPowerWnd>();

    private void OnClickButtonRankTower() => OpenRanking<RankTowerWnd>();

    private void OnClickButtonRankWorldBossTotalDamage() => OpenRanking<RankWorldBossWnd>();

    private void OnClickButtonRankFraction() => OpenRanking<RankFractionWnd>();

    private void OnClickButtonRankPeakArena() => OpenRanking<RankPeakArenaWnd>();

    private void OnClickButtonRankKillerCount() => OpenRanking<RankKillerCountWnd>();

    /// <summary>
    /// The league is read at the moment of the tap and handed over by InitRank, so the ranking
    /// starts from the player's own league.
    /// </summary>
    private void OpenRanking<T>() where T : RankWnd, new() => OpenInPlace<T>(window => window.InitRank(season.RankLevel));

    private void OnClickButtonInfo() => Window<RuleWnd>.OpenAsync(window => window.BindRule("rank.rules"));

    private void OnClickButtonGroup() => Window<RuleWnd>.OpenAsync(window => window.BindRule("rank.group.rules"));
}
