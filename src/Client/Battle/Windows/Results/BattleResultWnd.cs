namespace Client;

/// <summary>
/// The result of a battle. Reconnects to the server, reports the battle, applies the rewards, and then offers the buttons that lead on.
/// Each mode overrides what is reported, what is paid and what is shown.
/// </summary>
public abstract class BattleResultWnd(EOpCode code) : WindowComponent
{
    /// <summary>Scale of the figures after a defeat: they sit, with their weapons beside them, and would otherwise take up too much room.</summary>
    protected const float SeatedScale = 0.7f;

    private static BattleResultWnd? unreported;

    public UIElement Buttons = null!;

    /// <summary>Shows the rewards; null in mini-games, which do not list them.</summary>
    public RewardItem? RewardItem;

    /// <summary>Part of the window that is hidden if there are no rewards.</summary>
    public UIElement? Found;

    /// <summary>Whether the server has not confirmed the result yet. If the player has to log in again now, the result may be lost.</summary>
    public static bool IsUnreported => unreported is { IsDestroyed: false };

    public override EWindowOrder OrderLayer => EWindowOrder.UI1;

    /// <summary>Combat power of the hero at the end of the battle.</summary>
    protected static int Power => LocalPlayerManager.Instance.LocalPlayer?.ComputeHeroCombatPower() ?? 0;

    public override void Init()
    {
        base.Init();
        unreported = this;
        // The level stays paused until it is left.
        BaseLevel.Instance?.SetPaused(true);
        ShowBattleUI(isVisible: false);
        UIHelper.ShowRequestIndicator();
        ClientNetworkManager.ConnectedAction = Report;
        ClientNetworkManager.LeaveRoom();
    }

    public override void UnInit()
    {
        ShowBattleUI(isVisible: true);
        base.UnInit();
    }

    protected abstract RequestMessage MakeReport();

    /// <summary>Returns the rewards in the server's answer, whose type depends on the request.</summary>
    protected virtual List<Reward> RewardsOf(object reply) => (List<Reward>)reply;

    /// <summary>
    /// Makes the same changes as the server, besides the rewards: for example, takes the price of the battle, and updates the player's record in the event or
    /// mode.
    /// </summary>
    protected abstract void ApplyOtherChanges(PlayerData player);

    /// <summary>Shows what is known only after the server has answered.</summary>
    protected virtual void ShowInfo() { }

    /// <summary>
    /// Called when the player has seen everything: offers the buttons that lead on. They come a little later, because they lie where battles are steered and
    /// mini-games are played: a tap that was meant for the game must not close the window.
    /// </summary>
    protected virtual void OnComplete() => Tweens.Call(UIHelper.TouchBlockTime, () => Buttons.SetActive(true)).On(TweenClock.Unscaled).Id(this);

    /// <summary>Returns what the hero has collected, together with what the groups of drops give.</summary>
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

    /// <summary>Shows the heroes of the party. The last picture, in front of the others, is for the player's own hero.</summary>
    /// <param name="pictures">One picture for each hero.</param>
    /// <param name="mood">Pose of the heroes: "cheer" or "mourn".</param>
    /// <param name="friends">Heroes who have fought beside the player's own.</param>
    protected void ShowParty(UIImage[] pictures, string mood, IEnumerable<int> friends)
    {
        foreach (var (picture, friend) in pictures[..^1].Zip(friends)) picture.Load(GetFigure(mood, friend));
        pictures[^1].Load(GetFigure(mood, Player.UserAttributes.HeroId));
        if (mood != "mourn") return;
        foreach (var picture in pictures) picture.Pixel *= SeatedScale;
    }

    /// <summary>Takes the price of the battle, which is paid only now, and the feathers that have revived the hero.</summary>
    protected static void Pay(PlayerData player) => BattleRules.DoPay(player, LevelContext.StageId, LevelContext.ItemReviveCount);

    /// <summary>Returns to the hub, and there to the page of the event or mode from which the battle was started.</summary>
    public static void GoHome()
    {
        if (EventGame.Of(LevelContext.StageId) is { } game) MainLevel.HubReturnAction = game.ComeBack;
        else if (ModeDoor.Of(LevelContext.Mode) is { } door)
            MainLevel.HubReturnAction = () => MenuWnd.Enter(MenuWnd.Modes, () => Window<ChallengeWnd>.Instance?.Enter(door));
        LoadingHelper.LoadLevel(ELevelID.MAIN);
    }

    /// <summary>Shows or hides the names, bars and numbers of the battle, which would be visible through the result.</summary>
    private static void ShowBattleUI(bool isVisible)
    {
        WindowManager.RootHUD.SetActive(isVisible);
        WindowManager.RootDamagePopup.SetActive(isVisible);
        WindowManager.RootNavigation.SetActive(isVisible);
    }

    private void Report()
    {
        List<Reward> rewards = [];
        ChangePlayer<object>(code, MakeReport(), (player, reply) =>
        {
            rewards = RewardsOf(reply);
            ResourceRules.ApplyRewards(player, rewards);
            ApplyOtherChanges(player);
            return Refusal.None;
        }, _ => OnReported(rewards), ClientNetworkManager.AskForLogin);
    }

    private void OnReported(List<Reward> rewards)
    {
        unreported = null;
        if (IsDestroyed)
        {
            // The player had to log in again.
            if (RewardItem is not null) ShowRewards(rewards);
            return;
        }
        // The arrows of the hints lie where items are used and dashes are aimed. A tap that was meant for the battle must not follow one of them.
        UIHelper.BlockTouches(UIHelper.TouchBlockTime);
        RewardItem?.Fill(DropRoller.SortRewards([.. rewards]));
        Found.SetActive(rewards.Count > 0);
        ShowInfo();
        OnShown();
    }

    /// <summary>Called when everything is filled in. Some windows first play an animation and call <see cref="OnComplete"/> after it.</summary>
    protected virtual void OnShown() => OnComplete();
}
