/*
 * Lists pictures of the real start, of the title page and of what can open over it. Only "start"
 * runs the game's own start-up; the others go through Of, which builds the title page anew and
 * then calls the picture's action, once for each language. An action may leave dialogs, loading
 * windows or settings behind, so Of clears these before it opens anything.
 */
using Client;
using Data;
using Engine;

namespace Desktop;

/// <summary>Everything that a player sees before he is in the hub.</summary>
internal static class WayIn
{
    public static IEnumerable<Shot> Pages =>
    [
        new("start", Begin),
        .. Of("title", () => { }),
        .. Of("notice", () => Window<NoticeWnd>.OpenAsync()),
        .. Of("story", () => Window<OpenSceneWnd>.OpenAsync(), 3),
        .. Of("loading", () => Window<LoadingSingleWnd>.OpenAsync(loading => loading.BindProgress(0.68f))),
        .. Of("loading-team", () => Window<LoadingTeamWnd>.OpenAsync(loading => loading.BindProgress(0.4f))),
        .. Of("guide", () => Guide(control: "Element/ButtonLogin"), 4),
        .. Of("guide-talk", () => Guide(control: ""), 4),
        .. Of("connecting", () =>
        {
            // Stays off after this picture, until Of switches it on again for the next one.
            NetworkFacade.SetMessageQueueRunning(false);
            Window<ReconnectionWnd>.OpenAsync();
        }),
        .. Of("paying", () => Window<PaymentWnd>.OpenAsync()),
        .. Of("profiles", ChannelSdk.LogIn),
        .. Of("purchase", () => ChannelSdk.Pay(RechargeConfigTable.Instance.GetAll()[0].ProductId, "1")),
        .. Of("video", ChannelSdk.ShowRewardedVideo),
        .. Of("store", () => ChannelSdk.OpenStorePage("")),
        .. Of("update", () => Window<UpdateConfirmWnd>.OpenAsync(question =>
            question.SetMessage("12.40 MB of new content will come over mobile data."))),
    ];

    /// <summary>Something over the title page.</summary>
    private static IEnumerable<Shot> Of(string name, Action open, float seconds = 1) => WindowGallery.Of(name, () =>
    {
        GameConstants.Load();
        NetworkFacade.SetMessageQueueRunning(true);
        ChannelSdk.Dialog?.Dismiss();
        ChannelOverlay.Init();
        Window<LoadingSingleWnd>.Close(false);
        Window<LoadingTeamWnd>.Close(false);
        // Opened before the action runs, because the action's window lies over it and Guide needs
        // its instance.
        Window<TitleWnd>.OpenAsync();
        open();
    }, seconds);

    /// <summary>A step of a guide, as if it belonged to the title page.</summary>
    private static void Guide(string control) => Window<GuideWnd>.OpenAsync(guide =>
    {
        // Set before Bind, which is given only the title page's transform. An empty control gives
        // guide.4.1 on the right, a path gives guide.1.3 on the left.
        GuideManager.Instance.CurrentGuide = new GuideConfig
        {
            TextKey = control == "" ? "guide.4.1" : "guide.1.3", ControlPath = control, Side = control == "" ? "right" : "left", TextPlace = "above", TriggerMode = 1,
        };
        guide.Bind(Window<TitleWnd>.Instance!.Transform);
    });

    /// <summary>The game as it really starts.</summary>
    private static IEnumerator<WaitFor?> Begin()
    {
        MainScript.Run();
        // The start takes no fixed time, so the notice window marks its end; the second after that
        // lets the window settle.
        yield return WaitFor.Until(() => Window<NoticeWnd>.Exist);
        yield return WaitFor.Seconds(1);
    }
}
