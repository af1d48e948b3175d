namespace Client;

/// <summary>
/// The end of a battle. It goes back to the server, tells how the battle went, gives the player what comes of it and then offers the ways on.
/// Each mode says what it tells, what it charges and what it shows.
/// </summary>
public abstract class ReportWnd(EOpCode code) : WindowComponent
{
    /// <summary>Scale of the figures after a defeat. They sit, with their weapons beside them, and take up more room.</summary>
    protected const float Seated = 0.7f;

    private static ReportWnd? unheard;

    public UIElement Buttons = null!;

    /// <summary>What the battle has brought; small games give it without a word.</summary>
    public RewardItem? RewardItem;

    /// <summary>What stands there only when the battle has brought something.</summary>
    public UIElement? Found;

    /// <summary>The server has not heard of the battle yet: for whoever has to log in again now, it is lost.</summary>
    public static bool IsUnheard => unheard is { IsDestroyed: false };

    public override EWindowOrder OrderLayer => EWindowOrder.UI1;

    /// <summary>How strong the hero was at the end.</summary>
    protected static int Power => LocalPlayerManager.Instance.LocalPlayer?.ComputeHeroCombatPower() ?? 0;

    public override void Init()
    {
        base.Init();
        unheard = this;
        // For good: nothing happens here any more.
        BaseLevel.Instance?.SetPaused(true);
        ShowSigns(false);
        UIHelper.ShowRequestIndicator();
        ClientNetworkManager.ConnectedAction = Report;
        ClientNetworkManager.LeaveRoom();
    }

    public override void UnInit()
    {
        ShowSigns(true);
        base.UnInit();
    }

    protected abstract RequestMessage MakeReport();

    protected virtual List<Reward> RewardsOf(ResponseMessage reply) => reply.Get<List<Reward>>() ?? [];

    /// <summary>Follows what the server has changed besides the rewards.</summary>
    protected abstract void Settle();

    /// <summary>What is known only since the server has answered.</summary>
    protected virtual void ShowInfo() { }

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

    /// <summary>The last of the pictures stands before the others: it is the player's own hero's.</summary>
    /// <param name="pictures">Of the whole party.</param>
    /// <param name="mood">What they do: "cheer" or "mourn".</param>
    /// <param name="friends">Who have fought beside him.</param>
    protected void ShowParty(UIImage[] pictures, string mood, IEnumerable<int> friends)
    {
        foreach (var (picture, friend) in pictures[..^1].Zip(friends)) picture.Load(GetFigure(mood, friend));
        pictures[^1].Load(GetFigure(mood, Player.UserAttributes.HeroId));
        if (mood != "mourn") return;
        foreach (var picture in pictures) picture.Pixel *= Seated;
    }

    /// <summary>The way in is paid at the end, and the feathers that brought the hero back.</summary>
    protected static void Pay() => BattleRules.DoPay(Player, LevelContext.StageId, LevelContext.ItemReviveCount);

    /// <summary>To the page of the event or the mode from which the player has come, where it has one.</summary>
    public static void GoHome()
    {
        if (EventGame.Of(LevelContext.StageId) is { } game) MainLevel.HubReturnAction = game.ComeBack;
        else if (ModeDoor.Of(LevelContext.Mode) is { } door)
            MainLevel.HubReturnAction = () => MenuWnd.Enter(MenuWnd.Modes, () => Window<ChallengeWnd>.Instance?.Enter(door));
        LoadingHelper.LoadLevel(ELevelID.MAIN);
    }

    /// <summary>Names, bars and numbers of the battle are hidden behind the result, where they would be seen through it.</summary>
    private static void ShowSigns(bool areSeen)
    {
        foreach (var layer in (ReadOnlySpan<UIElement>)[WindowManager.RootHUD, WindowManager.RootDamagePopup, WindowManager.RootNavigation]) layer.SetActive(areSeen);
    }

    private void Report() =>
        AskOnce(code, MakeReport(), OnReported, static error => UIHelper.ShowError(error, static () => LoadingHelper.LoadLevel(ELevelID.LOGIN)));

    private void OnReported(ResponseMessage reply)
    {
        unheard = null;
        var rewards = RewardsOf(reply);
        if (!reply.IsKnown)
        {
            ResourceRules.ApplyRewards(Player, rewards);
            Settle();
        }
        if (IsDestroyed) return;
        RewardItem?.Fill(DropRoller.SortRewards([.. rewards]));
        Found.SetActive(rewards.Count > 0);
        ShowInfo();
        OnShown();
    }

    /// <summary>Everything stands there; some windows let it grow before they offer the way on.</summary>
    protected virtual void OnShown() => OnComplete();
}
