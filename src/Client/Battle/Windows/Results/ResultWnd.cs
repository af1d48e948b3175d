namespace Client;

/// <summary>
/// The end of a battle. It goes back to the server, tells how the battle went, gives the player what comes of it, lets his experience grow
/// and then offers the ways on. Each mode says what it tells, what it charges and what it shows.
/// </summary>
public abstract class ResultWnd(EOpCode code) : WindowComponent
{
    /// <summary>Bars of experience a second.</summary>
    private const float FillSpeed = 1.4f;

    public UIElement Buttons = null!;
    public UIText TextLevel = null!, TextExp = null!;
    public UISlider SliderExp = null!;
    public RewardItem RewardItem = null!;

    private RequestMessage? report;
    private int shownLevel;
    private bool isHurried;

    public override EWindowOrder OrderLayer => EWindowOrder.UI1;

    public override void Init()
    {
        base.Init();
        // For good: nothing happens here any more.
        BaseLevel.Instance?.SetPaused(true);
        var own = Player.UserAttributes;
        shownLevel = own.Level;
        ShowExperience(own);
        SliderExp.Value = (float)own.Exp / NeedOf(own.Level);
        UIHelper.ShowRequestIndicator();
        ClientNetworkManager.ConnectedAction = Report;
        ClientNetworkManager.LeaveRoom();
    }

    /// <summary>A tap anywhere saves the wait for all that moves.</summary>
    protected override void WhenClicked(PointerEvent press)
    {
        isHurried = true;
        UITween.FinishAll(Object);
    }

    protected abstract RequestMessage MakeReport();

    /// <summary>Follows what the server has changed besides the rewards.</summary>
    protected abstract void Settle();

    protected abstract void ShowInfo();

    /// <summary>The player has seen everything and may go on.</summary>
    protected virtual void OnComplete() => Buttons.SetActive(true);

    /// <summary>What the hero has collected, and what such an end gives besides.</summary>
    protected static OrderedDictionary<int, int> CollectDrops(params ReadOnlySpan<List<int>?> groups)
    {
        var drops = new Dictionary<int, int>();
        foreach (var (item, count) in LocalPlayerManager.Instance.LocalPlayer?.KillRecord?.Stats ?? [])
        {
            if (count >= 1) drops[item] = (int)count;
        }
        foreach (var group in groups) DropRoller.RollDrops(drops, group, Rand.Shared);
        return new OrderedDictionary<int, int>(drops);
    }

    /// <summary>The way in is paid at the end, and the feathers that brought the hero back.</summary>
    protected static void Pay()
    {
        if (LevelContext.StageConfig?.Cost is { } cost) ResourceRules.Consume(Player, [cost]);
        if (LevelContext.ItemReviveCount > 0) ResourceRules.ConsumeItem(Player, ItemIds.PhoenixFeather, LevelContext.ItemReviveCount);
    }

    private static float NeedOf(int level) => Math.Max(1, PlayerLevelConfigTable.Instance.Get(level)?.Exp ?? 1);

    private void Report()
    {
        var isAgain = report is not null;
        report ??= MakeReport();
        Ask(code, report, OnReported, OnRefused, isAgain);
    }

    /// <summary>A lost connection comes back by itself, and then the same report goes out again: it counts once.</summary>
    private void OnRefused(string error)
    {
        if (error == ClientNetworkManager.Lost) ClientNetworkManager.ConnectedAction = Report;
        else UIHelper.ShowError(error, () => LoadingHelper.LoadLevel(ELevelID.LOGIN));
    }

    private void OnReported(ResponseMessage reply)
    {
        var rewards = reply.Get<List<Reward>>() ?? [];
        if (!reply.IsKnown)
        {
            ResourceRules.ApplyRewards(Player, rewards);
            Settle();
        }
        if (IsDestroyed) return;
        RewardItem.Fill(DropRoller.SortRewards([.. rewards]), static (cell, reward) => cell.Reward = reward);
        ShowInfo();
        Start(RaiseExperience());
    }

    /// <summary>Every level that is reached is celebrated before the bar goes on.</summary>
    private IEnumerator<WaitFor?> RaiseExperience()
    {
        var own = Player.UserAttributes;
        while (shownLevel < own.Level)
        {
            for (; SliderExp.Value < 1 && !isHurried; SliderExp.Value += FillSpeed * Clock.UnscaledDelta) yield return null;
            shownLevel++;
            yield return Window<LevelUpWnd>.OpenAsync(window => window.Bind(shownLevel));
            yield return WaitFor.Until(() => !Window<LevelUpWnd>.Exist);
            ShowExperience(own);
            SliderExp.Value = 0;
        }
        var end = MathF.Min(1, own.Exp / NeedOf(own.Level));
        for (; SliderExp.Value < end && !isHurried; SliderExp.Value += FillSpeed * Clock.UnscaledDelta) yield return null;
        SliderExp.Value = end;
        ShowExperience(own);
        OnComplete();
    }

    private void ShowExperience(UserAttributes own)
    {
        TextLevel.Text = LanguageManager.Instance.LanguageFormat("fight.level", shownLevel);
        TextExp.Text = $"{UIHelper.FormatNumber(own.Exp)}/{UIHelper.FormatNumber((int)NeedOf(own.Level))}";
    }
}
