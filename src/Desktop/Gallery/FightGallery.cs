using Client;
using Data;
using Engine;

namespace Desktop;

/// <summary>The windows of a battle, without the battle.</summary>
internal static class FightGallery
{
    private const int Stage = 7030, Place = 7000;

    public static IEnumerable<Shot> Pages =>
    [
        new("fight-play", Play),
        new("fight-hint", Hint),
        .. Of("hud", () =>
        {
            Window<FightControlWnd>.OpenAsync();
            Window<FightPveSurvivalWnd>.OpenAsync();
            Window<FightMainWnd>.OpenAsync(hud => hud.Bind(8, 44, 100));
            Window<BossHudWnd>.OpenAsync();
        }),
        .. Of("warning", () => Window<FightWarningWnd>.OpenAsync(window => window.Bind(1))),
        .. Of("pause", () => Window<FightPauseWnd>.OpenAsync()),
        .. Of("revive", () => Window<ReviveOfferWnd>.OpenAsync()),
        .. Of("magic", () => Window<MagicSelectWnd>.OpenAsync(window =>
        {
            Window<MagicSelectWnd>.Show();
            foreach (var (item, card) in window.MagicItems.Zip(Some(6120, 6210, 6310))) item.Config = card;
        })),
        .. Of("magic-new", () => Window<FightNewMagicWnd>.OpenAsync(window => window.Bind(Some(6120, 6210, 6310)))),
        .. Of("magic-list", () => Window<InGameMagicDetailWnd>.OpenAsync(window => window.InitMagicItem([6120, 6210, 6210, 6310, 6410, 6500]))),
        .. Of("magic-chest", () => Window<ChestMagicWnd>.OpenAsync(), 2),
        .. Of("win", () => Window<PveWinResultWnd>.OpenAsync(), 2),
        .. Of("lose", () => Window<PveLoseResultWnd>.OpenAsync(), 2),
    ];

    /// <summary>A stage as it is really played, by somebody who stands still.</summary>
    private static IEnumerator<WaitFor?> Play()
    {
        Scenes.Load(null);
        WindowGallery.Prepare();
        BattleWindows.Init();
        CameraManager.Instance.Init();
        WindowManager.CloseAll(WindowManager.LeaveHub);
        // The page that other pictures show behind their windows.
        foreach (var backdrop in WindowManager.RootBackground.Children.ToArray()) backdrop.Object.Destroy();
        var player = new PlayerData { UserId = 1, UserAttributes = new UserAttributes { Level = 5, HeroId = 1010 } };
        PlayerManager.Instance.SetPlayerData(player);
        foreach (var hero in new[] { 1000, 1010, 1020 }) ResourceRules.AddItem(player, hero, 1);
        PromptFlags.MarkNewMagicShown(Place);
        BattleScreens.Tell = null;
        BattleEntry.Start(Place);
        yield return WaitFor.Until(() => GameLevel.Instance is { State: ELevelState.Gameing });
        yield return WaitFor.Seconds(12);
    }

    /// <summary>The same, when a new player learns to call his friends.</summary>
    private static IEnumerator<WaitFor?> Hint()
    {
        for (var play = Play(); play.MoveNext();) yield return play.Current;
        GuideManager.Instance.ShowHint(101);
        yield return WaitFor.Seconds(4);
    }

    private static IEnumerable<MagicConfig> Some(params int[] cards) => cards.Select(card => MagicConfigTable.Instance.Get(card, 1)).OfType<MagicConfig>();

    private static IEnumerable<Shot> Of(string name, Action open, float seconds = 1) => WindowGallery.Of($"fight-{name}", () =>
    {
        PlayerManager.Instance.GetUserAttributes().HeroId = 1010;
        LevelContext.Open(Stage, Place);
        open();
    }, seconds);
}
