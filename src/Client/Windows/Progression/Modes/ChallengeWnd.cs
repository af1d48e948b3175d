namespace Client;

/// <summary>All ways to play besides the map.</summary>
public sealed class ChallengeWnd : WindowComponent
{
    /// <summary>In the order of <see cref="GameMode.All"/>.</summary>
    public ModeItem[] ModeItems = null!;

    private PeakArenaData arena = new();

    public override EWindowOrder OrderLayer => EWindowOrder.UI1;

    public override void Init()
    {
        base.Init();
        foreach (var (item, mode) in ModeItems.Zip(GameMode.All)) item.Bind(mode, Player);
        ActivityDataManager.Instance.ActivityStatesChanged += OnRefresh;
        ActivityDataManager.Instance.RequestActivityData();
        Request(EOpCode.RequestPeakArenaDataCmd, new PeakArenaDataRequest(), (_, reply) =>
        {
            arena = reply.Get<PeakArenaData>() ?? arena;
            if (!IsDestroyed) OnRefresh();
        });
    }

    public override void UnInit()
    {
        ActivityDataManager.Instance.ActivityStatesChanged -= OnRefresh;
        base.UnInit();
    }

    /// <summary>Tells how many battles are left today.</summary>
    public override void OnRefresh()
    {
        foreach (var (item, mode) in ModeItems.Zip(GameMode.All))
        {
            var left = mode == GameMode.Arena ? arena.ChallengesLeft : mode.Battle is { } battle ? ActivityPageWnd.StateOf(battle.Attempts).Value : 0;
            item.Nofify.Text = $"{left}";
            item.Nofify.SetActive(left > 0 && mode.RefusalFor(Player) == "");
        }
    }

    public void OnClickButtonGoldMode() => Enter(GameMode.Gold);

    public void OnClickButtonEndlessMode() => Enter(GameMode.Endless);

    public void OnClickButtonChallengeMode() => Enter(GameMode.Tower);

    public void OnClickButtonWorldBossMode() => Enter(GameMode.Boss);

    public void OnClickButtonTeamMode() => Enter(GameMode.Team);

    public void OnClickButtonTeamPeakArenaMode() => Enter(GameMode.Arena);

    public void OnClickButtonIdleBattleMode() => Enter(GameMode.Idle);

    public void Enter(GameMode mode)
    {
        if (mode.RefusalFor(Player) is not "" and var refusal) Tip(refusal);
        else if (mode == GameMode.Idle) LoadingHelper.LoadLevel(StageIds.IdleBattle);
        else NamedWindow.OpenInPlaceOf(this, mode.Window);
    }
}
