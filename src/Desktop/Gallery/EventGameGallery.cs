using Client;
using Data;
using Engine;

namespace Desktop;

/// <summary>Screenshots of the battles and mini-games of events: the way in, the display during the game, the offer to continue, and the result.</summary>
internal static class EventGameGallery
{
    private const int Points = 1280;

    public static IEnumerable<Screenshot> Pages =>
    [
        .. EventGame.All.SelectMany(game => ServedGallery.Of($"game-{game.Stage}", () =>
        {
            ServedGallery.Begin(game.Event);
            game.Open();
        })),
        .. Games.SelectMany(game => Of("hud", game, static () => { })),
        .. Games.SelectMany(game => Of("result", game, static () => GameLevel.Instance!.Lose())),
        // A result below the best score, which is not celebrated.
        .. Of("result-quiet", EventGame.CakeTower, static () =>
        {
            EventRules.CountScore(EventGame.CakeTower.Record, StageIds.CakeTower, 2 * Points);
            GameLevel.Instance!.Lose();
        }),
        // Only games in which something can be lost offer to continue.
        .. Games.Where(game => LevelTraits.Of((ELevelType)LevelSetupConfigTable.Instance.Get(game.Stage)!.LevelType).Fallen is not null)
            .SelectMany(game => Of("revive", game, static () => BattleUI.OfferRevive!(static () => { }, static () => { }))),
    ];

    private static IEnumerable<EventGame> Games => EventGame.All.Where(game => !game.IsBattle);

    private static IEnumerable<Screenshot> Of(string name, EventGame game, Action show) => WindowGallery.Languages.Select(language =>
        new Screenshot($"game-{name}-{game.Stage}-{language}".ToLowerInvariant(), () => Play(game, language, show)));

    private static IEnumerator<WaitFor?> Play(EventGame game, EnLanguageType language, Action show)
    {
        for (var steps = ServedGallery.ReturnToHub(); steps.MoveNext();) yield return steps.Current;
        LanguageManager.Instance.ChangeLanguage(language);
        ServedGallery.Begin(game.Event);
        BattleEntry.Start(game.Stage);
        yield return WaitFor.Until(() => GameLevel.Instance is MiniGameLevel { State: ELevelState.Gameing } && !LoadingHelper.IsLoading);
        yield return WaitFor.Seconds(0.5f);
        ((MiniGameLevel)GameLevel.Instance!).AddScore(Points);
        show();
        yield return WaitFor.Seconds(2);
    }
}
