namespace Client;

/// <summary>The root of the game, from its first frame to its last.</summary>
public sealed class MainScript : Component
{
    private static MainScript? instance;

    public static MainScript? Instance => instance.OrNone();

    /// <summary>Whether guides may begin by themselves.</summary>
    public bool OpenGuide { get; set; } = true;

    private static bool IsFighting => GameLevel.Instance is { State: ELevelState.Gameing };

    /// <summary>A hint is shown during a battle, which waits until it is tapped.</summary>
    private static bool IsHinting => IsFighting && Window<GuideWnd>.Exist;

    /// <summary>Escape closes these windows even during a battle: the idle battle goes on behind them.</summary>
    private static bool IsTelling => Window<RewardWnd>.Exist || Window<RuleWnd>.Exist;

    /// <summary>Nothing can be touched, or something fills the screen that the player sees to its end.</summary>
    private static bool MustWait =>
        Window<RequestWnd>.Instance is { IsShown: true } || Window<PaymentWnd>.Exist || WindowManager.OpenWindows.Any(static window => window.HasFullScreen);

    /// <summary>Starts the game; everything else follows from here.</summary>
    public static void Run() => SceneObject.With<MainScript>(nameof(MainScript)).Object.Persist();

    /// <summary>Leads to where players say what they think of the game.</summary>
    public static void OpenReview() => SDKManager.Instance.OpenStorePage("");

    /// <summary>The player looks away, or a video shows: nothing is heard and nothing moves until he is back.</summary>
    public void SetPaused(bool paused)
    {
        if (AdManager.Instance.IsShowingAd) return;
        SoundMixer.Main.IsPaused = paused;
        var battle = GameLevel.Instance;
        if (!paused)
        {
            if (battle is null) Clock.TimeScale = 1;
            else battle.SetSpeedUp(battle.IsSpeedUp);
            return;
        }
        Clock.TimeScale = 0;
        OfferPause();
    }

    protected override void WhenCreated()
    {
        instance = this;
        Device.WhenPaused = SetPaused;
    }

    protected override void WhenStarted()
    {
        foreach (var build in StartUp.Foundations) build();
        Window<UpdateWnd>.OpenAsync();
    }

    protected override void WhenFrame(float delta)
    {
        // A window is opening: keys and lost focus count when it is there.
        if (WindowManager.IsOpening) return;
        // Another window has come before this one. Behind a video everything stands still already.
        if (!Device.IsFocused && !AdManager.Instance.IsShowingAd) OfferPause();
        if (Device.IsPressed(Key.Escape) && !LoadingHelper.IsLoading) GoBack();
    }

    /// <summary>Out of what lies uppermost, and from the last page out of the game.</summary>
    private static void GoBack()
    {
        if (ChannelSdk.Dialog is { } dialog) dialog.Dismiss();
        else if (Window<ErrorWnd>.Instance is { } error) error.OnClickButtonConfirm();
        else if (Window<MessageWnd>.Instance is { } message) message.OnClickButtonCancel();
        else if (!GoOn() && GameLevel.Instance is null && !MustWait) SDKManager.Instance.OnBackKey();
    }

    /// <summary>Past a hint, into the pause of a battle, or out of a window: the first of them that there is.</summary>
    private static bool GoOn() => Window<GuideWnd>.Instance?.GoOn() == true || (!IsTelling && OfferPause()) || WindowManager.CloseUppermost();

    /// <summary>Opens the pause window of a running battle. False when there is none, or when it is already held up by something else.</summary>
    private static bool OfferPause()
    {
        if (!IsFighting || IsHinting || BattleScreens.HoldBattle?.Invoke() == true) return false;
        BattleScreens.OfferPause?.Invoke();
        return true;
    }
}
