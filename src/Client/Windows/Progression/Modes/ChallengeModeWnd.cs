/*
 * Shows the tower and starts, sweeps or resets it. Init loads the state from the server and stores
 * it in ActivityDataManager, from which the floor rows and the card window read it too. OnRefresh
 * updates only the texts and buttons; ShowFloors also rebuilds the list, and runs after loading, a
 * reset and a sweep, when the state of the floors may have changed.
 */
namespace Client;

/// <summary>The trial tower: its floors from bottom to top, and the cards that help the hero on all of them.</summary>
public sealed class ChallengeModeWnd : WindowComponent
{
    public UIElement Root = null!, ButtonReset = null!, ButtonSweep = null!, ButtonChallenge = null!, Nofify_Magic = null!;
    public UIScroll ScrollRect = null!;
    public ChallengeItem ChallengeItem = null!;
    public UIText TextLayerMax = null!, TextFloor = null!;
    public EffectPlayer FxTarget = null!;

    public override bool HasHalfScreen => true;

    private static ChallengeMagicData Tower
    {
        get => ActivityDataManager.Instance.ChallengeMagic;
        set => ActivityDataManager.Instance.ChallengeMagic = value;
    }

    public override void Init()
    {
        base.Init();
        LoadData<ChallengeMagicData>(Root, EOpCode.RequestTowerDataCmd, new TowerDataRequest(), tower =>
        {
            // Must be stored before ShowFloors, because each row reads the shared state, not this
            // answer, to see whether it is cleared or locked.
            Tower = tower;
            ShowFloors();
        });
    }

    public override void OnRefresh()
    {
        TextLayerMax.Text = LanguageManager.Instance.LanguageFormat("tower.best", Tower.MaxLayer);
        ButtonReset.SetActive(TowerRules.CanReset(Tower));
        ButtonSweep.SetActive(TowerRules.CanSweep(Tower));
        Nofify_Magic.SetActive(Tower.MagicCount == 0); // no cards chosen yet
        // Null when there is no floor to play next; the challenge button is then hidden and the
        // floor text left as it was.
        var next = TowerRules.NextFloor(Tower);
        ButtonChallenge.SetActive(next is not null);
        if (next is not null) TextFloor.Text = LanguageManager.Instance.LanguageFormat("tower.floor", TowerRules.FloorOf(next.Id));
    }

    /// <summary>Lists the floors with the highest at the top, and scrolls to the next one.</summary>
    private void ShowFloors()
    {
        OnRefresh();
        // The floors are kept from lowest to highest, so 1, 2, 3 are listed as 3, 2, 1.
        ChallengeItem.Fill(TowerRules.Floors.AsEnumerable().Reverse(), static (row, floor) => row.InitStage(floor));
        var next = TowerRules.NextFloor(Tower);
        // Works only after Fill, which gives the rows their floors. If there is no next floor, no
        // row matches and the list is not scrolled.
        var current = ChallengeItem.ShownCells().FirstOrDefault(row => row.LevelStageConfig == next);
        if (current is not null) UIHelper.ScrollToRow(ScrollRect, current);
        // Without scrolling, the rows in view are filled only when this event is raised.
        else TaskManager.RunNextFrame(() => ScrollRect.ValueChanged?.Invoke(default));
    }

    private void OnClickButtonChallenge()
    {
        if (TowerRules.NextFloor(Tower) is { } floor) BattleEntry.Start(floor.Id);
    }

    /// <summary>
    /// The rule has nothing to check or change here, because the reply brings a whole new state
    /// that replaces the old one.
    /// </summary>
    private void OnClickButtonReset() => Confirm("tower.reset.question", () =>
        ChangePlayer<ChallengeMagicData>(EOpCode.RequestResetTowerDataCmd, new ResetTowerDataRequest(), static (_, _) => Refusal.None, tower =>
        {
            // Stored even if the window was closed meanwhile, since other windows read it; only
            // the effect, the sound and the list need this window.
            Tower = tower;
            if (IsDestroyed) return;
            FxTarget.Play("fx/window/reset-tower");
            AudioPoolManager.Instance.PlaySound("snd/unlock");
            ShowFloors();
        }));

    private void OnClickButtonSweep()
    {
        if (!BattleEntry.CheckCard()) return;
        // The lowest floors may be missing: those that the player has cleared again since the restart.
        var floors = TowerRules.FloorsToSweep(Tower);
        // Names the first and last floor of the sweep: for floors 3 to 12, index 0 gives 3 and ^1
        // gives 12. The list must not be empty, or both would throw.
        Confirm(LanguageManager.Instance.LanguageFormat(
            "tower.sweep.question", TowerRules.FloorOf(floors[0].Id), TowerRules.FloorOf(floors[^1].Id)), Sweep);
    }

    private void Sweep()
    {
        var tower = Tower;
        ChangePlayer<List<Reward>>(EOpCode.RequestSweepTowerDataCmd, new SweepTowerDataRequest(), (player, rewards) =>
        {
            // Updates the state that was current when the request was sent. The rewards come from
            // the reply, and the result of applying them is the result of the whole rule.
            TowerRules.Sweep(tower);
            return ResourceRules.ApplyRewards(player, rewards);
        }, rewards =>
        {
            ShowRewards(rewards);
            if (!IsDestroyed) ShowFloors();
        });
    }

    private void OnClickButtonShop() => OpenInPlace<ChallengeModeShopWnd>();

    private void OnClickButtonMagic() => Window<ChallengeMagicDetailWnd>.OpenAsync();

    private void OnClickButtonRank() => RankWnd.OpenFrom<RankTowerWnd>(this);
}
