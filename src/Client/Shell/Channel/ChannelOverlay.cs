namespace Client;

/// <summary>Shows the dialogs of the channel, above everything of the game.</summary>
public sealed class ChannelOverlay : SingletonMono<ChannelOverlay>
{
    /// <summary>Order of the canvas, above those of all windows.</summary>
    private const int CanvasOrder = 20;

    private UIElement sheet = null!;
    private ChannelDialog? shown;
    private float secondsSinceChange;

    /// <summary>Whether a profile was chosen and the next page is not there yet. The dialog stays a moment longer, or the title page would flash up.</summary>
    private bool IsLoggingIn =>
        shown is ProfileChooser && ChannelSdk.Dialog is null && (Window<RequestWnd>.Instance is { IsShown: true } || WindowManager.IsOpening);

    /// <summary>Creates the overlay, which happens when its instance is used for the first time.</summary>
    public static void Init() => _ = Instance;

    protected override void WhenCreated()
    {
        sheet = UIElement.New(nameof(ChannelOverlay), Transform);
        sheet.Object.Add(new UICanvas { Order = CanvasOrder, OverPreviews = true, Match = WindowManager.Match });
    }

    protected override void WhenFrame(float delta)
    {
        if (ChannelSdk.Dialog == shown) return;
        secondsSinceChange += Clock.UnscaledDelta;
        if (IsLoggingIn && secondsSinceChange < ChannelProfileChooser.WaitingDelay) return;
        shown = ChannelSdk.Dialog;
        secondsSinceChange = 0;
        for (var i = sheet.ChildCount - 1; i >= 0; i--) sheet.Child(i).Object.Destroy();
        // Every dialog has a view named after it.
        if (shown is not null) AssetLoader.Instance.InstantiateSync("Channel" + shown.GetType().Name, sheet);
    }
}
