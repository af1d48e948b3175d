/*
 * Lists the pictures of what can open before the hub, each as a name with an action that opens
 * something. Most go through Of, which prepares the constants, the message queue, the overlay and
 * the title window before it runs the action. The picture "start" instead runs the game's own
 * start routine and waits for the notice.
 */
using Client;
using Data;
using Engine;

namespace Desktop;

/// <summary>Screenshots of everything that a player sees before the hub.</summary>
internal static class StartGallery
{
    public static IEnumerable<Screenshot> Pages =>
    [
        new("start", Begin),
        .. Of("title", () => { }),
        .. Of("notice", () => Window<NoticeWnd>.OpenAsync()),
        .. Of("story", () => Window<OpenSceneWnd>.OpenAsync(), seconds: 3),
        .. Of("loading", () => Window<LoadingSingleWnd>.OpenAsync(loading => loading.BindProgress(0.68f))),
        .. Of("loading-team", () =>
        {
            // The nested initializer sets HeroId on the UserAttributes that PlayerData already
            // holds and creates none, so it would throw if that were null.
            LevelContext.TeamPlayers = [.. new[] { HeroIds.Ember, HeroIds.Frost }.Select(hero => new PlayerData { UserAttributes = { HeroId = hero } })];
            Window<LoadingTeamWnd>.OpenAsync(loading => loading.BindProgress(0.4f));
        }),
        .. Of("guide-talk", () =>
        {
            // ShowGuide is given only a parent transform, so the guide has to be chosen before the
            // call.
            GuideManager.Instance.CurrentGuide = GuideConfigTable.Instance.GetFirst(GuideIds.Shop);
            GuideManager.Instance.ShowGuide(WindowManager.UIRoot.Transform);
        }, seconds: 4),
        .. Of("connecting", () =>
        {
            // An earlier screenshot may have connected to the server. This ends the connection without opening a message.
            NetworkFacade.SetOfflineMode(true);
            // Nothing in Of resets offline mode, so it is left again here.
            NetworkFacade.SetOfflineMode(false);
            NetworkFacade.SetMessageQueueRunning(false);
            Window<ReconnectionWnd>.OpenAsync();
        }),
        .. Of("paying", () => Window<PaymentWnd>.OpenAsync()),
        .. Of("profiles", ChannelSdk.LogIn),
        .. Of("purchase", () => SDKManager.Instance.Pay(RechargeConfigTable.Instance.GetAll()[0].ProductId, orderId: "1")),
        .. Of("video", ChannelSdk.ShowRewardedVideo),
        .. Of("store", () => ChannelSdk.OpenStorePage("")),
        .. Of("update", () => Window<UpdateConfirmWnd>.OpenAsync(question =>
            question.SetMessage(LanguageManager.Instance.LanguageFormat("update.mobile", 12.4f)))),
    ];

    /// <summary>Screenshots of something that opens over the title page.</summary>
    private static IEnumerable<Screenshot> Of(string name, Action open, float seconds = 1) => WindowGallery.Of(name, () =>
    {
        GameConstants.Load();
        // The picture "connecting" stops the queue, and this starts it again for the next one.
        NetworkFacade.SetMessageQueueRunning(true);
        ChannelOverlay.Init();
        Window<TitleWnd>.OpenAsync();
        // Runs without waiting for the title window, so an action must not rely on it.
        open();
    }, seconds);

    /// <summary>Starts the game as for a player.</summary>
    private static IEnumerator<WaitFor?> Begin()
    {
        MainScript.Run();
        // Goes on only once the start routine has led to the notice.
        yield return WaitFor.Until(() => Window<NoticeWnd>.Exist);
        yield return WaitFor.Seconds(1);
    }
}
