/*
 * Photographs the idle battle in each of the gallery's languages, once for each action that Pages
 * lists. Of turns an action into one screenshot per language, and Play is the script behind each:
 * it returns to the hub, sets the language, chooses the team, loads the level and then hands the
 * camp window to the action.
 */
using Client;
using Data;
using Engine;

namespace Desktop;

/// <summary>Screenshots of the idle battle: its camp, the windows that open there, and a fight.</summary>
internal static class CampGallery
{
    private static readonly List<int> Team = [HeroIds.Ember, HeroIds.Volt, HeroIds.Zephyr];

    public static IEnumerable<Screenshot> Pages =>
    [
        .. Of("rest", static _ => { }),
        .. Of("team", static camp => WindowGallery.Press(camp, "ButtonTeam")),
        .. Of("card", static _ => Window<FightIdleBattleMagicWnd>.OpenAsync()),
        .. Of("fight", static camp => WindowGallery.Press(camp, "ButtonBattle"), seconds: 9),
    ];

    private static IEnumerable<Screenshot> Of(string name, Action<FightIdleBattleWnd> open, float seconds = 1) =>
        WindowGallery.Languages.Select(language => new Screenshot($"camp-{name}-{language}".ToLowerInvariant(), () => Play(language, open, seconds)));

    private static IEnumerator<WaitFor?> Play(EnLanguageType language, Action<FightIdleBattleWnd> open, float seconds)
    {
        for (var steps = ServedGallery.ReturnToHub(); steps.MoveNext();) yield return steps.Current;
        BattleWindows.Init();
        LanguageManager.Instance.ChangeLanguage(language);
        var march = ActivityDataManager.Instance.IdleBattle;
        // The request and the local rule get the same Team, and the level is loaded from the last
        // callback rather than directly here.
        UIHelper.ChangePlayer(
            EOpCode.RequestIdleBattleUpdateIndexsCmd, new IdleBattleUpdateIndexsRequest(Team),
            player => IdleBattleRules.DoChooseHeroes(player, march, Team), static () => LoadingHelper.LoadLevel(StageIds.IdleBattle));
        // A running level is not enough, because the action below needs the window's instance.
        yield return WaitFor.Until(static () => GamePveIdleBattlerLevel.Instance is { State: ELevelState.Gameing } && Window<FightIdleBattleWnd>.Exist);
        yield return WaitFor.Seconds(2);
        open(Window<FightIdleBattleWnd>.Instance!);
        yield return WaitFor.Seconds(seconds);
    }
}
