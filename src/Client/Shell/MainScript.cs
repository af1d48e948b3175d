namespace Client;

/// <summary>Root component of the game. It exists from the first frame to the last.</summary>
public sealed class MainScript : Component
{
    private static MainScript? instance;

    public static MainScript? Instance => instance.OrNull();

    /// <summary>Whether guides and hints may be shown.</summary>
    public bool OpenGuide { get; set; } = true;

    private static bool IsFighting => GameLevel.Instance is { State: ELevelState.Gameing };

    /// <summary>Whether a hint is shown in a battle, which is paused until the player taps it away.</summary>
    private static bool IsHintShown => IsFighting && Window<GuideWnd>.Exist;

    /// <summary>Whether a window is open that Escape closes even during a battle. The idle battle goes on behind such windows.</summary>
    private static bool IsMessageOpen => Window<RewardWnd>.Exist || Window<RuleWnd>.Exist;

    /// <summary>Whether the game cannot be quit now, because touches are blocked or a window fills the screen that the player has to see to its end.</summary>
    private static bool CannotQuit =>
        Window<RequestWnd>.Instance is { IsShown: true } || WindowManager.OpenWindows.Any(static window => window.HasFullScreen || window is WaitingWnd);

    /// <summary>Starts the game.</summary>
    public static void Run() => SceneObject.CreateWith<MainScript>(nameof(MainScript)).Object.Persist();

    /// <summary>Opens the store page on which players can review the game.</summary>
    public static void OpenReview() => SDKManager.Instance.OpenStorePage(page: "");

    /// <summary>
    /// Stops time and sound while the game is in the background or a video is shown, and starts them again afterwards. Also offers the pause window of a
    /// battle.
    /// </summary>
    public void SetPaused(bool paused)
    {
        if (AdManager.Instance.IsShowingAd) return;
        SoundMixer.Main.IsPaused = paused;
        var battle = GameLevel.Instance;
        if (!paused)
        {
            if (battle is null) Clock.TimeScale = 1;
            else battle.ApplySpeed();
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
        foreach (var step in StartUp.FirstSteps) step();
        Window<UpdateWnd>.OpenAsync();
    }

    protected override void WhenFrame(float delta)
    {
        // While a window is opening, keys and a lost focus have to wait until it is there.
        if (WindowManager.IsOpening) return;
        // The player has changed to another program. During a video everything stands still already.
        if (!Device.IsFocused && !AdManager.Instance.IsShowingAd) OfferPause();
        if (Device.IsPressed(Key.Escape) && !LoadingHelper.IsLoading) GoBack();
    }

    /// <summary>Handles the Escape key: closes the uppermost window. When there is none to close, offers to quit the game.</summary>
    private static void GoBack()
    {
        if (ChannelSdk.Dialog is { } dialog) dialog.Dismiss();
        else if (Window<ErrorWnd>.Instance is { } error) error.OnClickButtonConfirm();
        else if (Window<MessageWnd>.Instance is { } message) message.OnClickButtonCancel();
        else if (!GoOn() && GameLevel.Instance is null && !CannotQuit) SDKManager.Instance.OnBackKey();
    }

    /// <summary>Goes past a hint, pauses a battle or closes a window, whichever is possible first.</summary>
    private static bool GoOn() => Window<GuideWnd>.Instance?.GoOn() == true || (!IsMessageOpen && OfferPause()) || WindowManager.CloseUppermost();

    /// <summary>Opens the pause window of a running battle. Returns false when no battle is running, or when something else has paused it already.</summary>
    private static bool OfferPause()
    {
        if (!IsFighting || IsHintShown || BattleUI.MustStayPaused?.Invoke() == true) return false;
        BattleUI.OfferPause?.Invoke();
        return true;
    }
}
