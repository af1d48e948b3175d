namespace Client;

/// <summary>The root of the game, from its first frame to its last.</summary>
public sealed class MainScript : Component
{
    private static MainScript? instance;

    public static MainScript? Instance => instance.OrNone();

    /// <summary>Whether guides may begin by themselves.</summary>
    public bool OpenGuide { get; set; } = true;

    /// <summary>Starts the game; everything else follows from here.</summary>
    public static void Run() => SceneObject.With<MainScript>(nameof(MainScript)).Object.Persist();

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
        if (!Device.IsPressed(Key.Escape) || LoadingHelper.IsLoading) return;
        if (ChannelSdk.Dialog is { } dialog)
        {
            dialog.Dismiss();
            return;
        }
        if (Window<MessageWnd>.Instance is { ButtonCancel.Object.Active: true } question)
        {
            question.OnClickButtonCancel();
            return;
        }
        OfferPause();
        SDKManager.Instance.OnBackKey();
    }

    /// <summary>Nobody falls while the player is busy with something else.</summary>
    private static void OfferPause()
    {
        if (GameLevel.Instance is { State: ELevelState.Gameing } && !Window<GuideWnd>.Exist && BattleScreens.HoldBattle?.Invoke() != true)
            BattleScreens.OfferPause?.Invoke();
    }
}
