/*
 * Binds each item of the menu to a door, shows the battles left and leads into the chosen mode.
 * The arena's count comes from the reply that ReloadData stores, the other counts from the
 * activity states. Both a reply and a change of those states lead to OnRefresh, for which Init
 * subscribes and UnInit unsubscribes.
 */
namespace Client;

/// <summary>Lists all modes besides the map.</summary>
public sealed class ChallengeWnd : WindowComponent
{
    /// <summary>In the order of <see cref="ModeDoor.All"/>.</summary>
    public ModeItem[] ModeItems = null!;

    private PeakArenaData arena = new();

    public override EWindowOrder OrderLayer => EWindowOrder.UI1;

    public override void Init()
    {
        base.Init();
        // Pairs by position and stops at the shorter list, so the layout must keep the order of
        // the doors.
        foreach (var (item, door) in ModeItems.Zip(ModeDoor.All)) item.Bind(door, Player);
        ActivityDataManager.Instance.ActivityStatesChanged += OnRefresh;
        ActivityDataManager.Instance.RequestActivityData();
        ReloadData();
    }

    public override void UnInit()
    {
        ActivityDataManager.Instance.ActivityStatesChanged -= OnRefresh;
        base.UnInit();
    }

    public override void OnShow() => ReloadData();

    /// <summary>Fetches the number of battles left in the arena. While the arena's window is open, that window does it.</summary>
    public override void ReloadData()
    {
        if (Window<TeamPeakArenaWnd>.Exist) return;
        Request(EOpCode.RequestPeakArenaDataCmd, new PeakArenaDataRequest(), (_, reply) =>
        {
            // A reply without data keeps the previous record, so the count stays as it was.
            arena = reply.Get<PeakArenaData>() ?? arena;
            if (!IsDestroyed) OnRefresh();
        });
    }

    /// <summary>Shows how many battles are left today in each mode.</summary>
    public override void OnRefresh()
    {
        foreach (var (item, door) in ModeItems.Zip(ModeDoor.All))
        {
            // The arena is tested first because it has a mode, too. Idle has none and gets 0,
            // which hides its number below.
            var left = door == ModeDoor.Arena ? arena.ChallengesLeft : door.Mode is { } mode ? ActivityPageWnd.StateOf(mode.AttemptActivity).Value : 0;
            item.Nofify.Text = $"{left}";
            item.Nofify.SetActive(left > 0 && door.RefusalFor(Player) == Refusal.None);
        }
    }

    public void OnClickButtonGoldMode() => Enter(ModeDoor.Gold);

    public void OnClickButtonEndlessMode() => Enter(ModeDoor.Endless);

    public void OnClickButtonChallengeMode() => Enter(ModeDoor.Tower);

    public void OnClickButtonWorldBossMode() => Enter(ModeDoor.Boss);

    public void OnClickButtonTeamMode() => Enter(ModeDoor.Team);

    public void OnClickButtonTeamPeakArenaMode() => Enter(ModeDoor.Arena);

    public void OnClickButtonIdleBattleMode() => Enter(ModeDoor.Idle);

    public void Enter(ModeDoor door)
    {
        // A refusal ends here with its text as the tip. Idle comes next, as its window name is
        // empty.
        if (door.RefusalFor(Player) is not Refusal.None and var refusal) Tip(refusal);
        else if (door == ModeDoor.Idle) LoadingHelper.LoadLevel(StageIds.IdleBattle);
        else NamedWindow.OpenInPlaceOf(this, door.Window);
    }
}
