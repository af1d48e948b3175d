/*
 * Lists screenshots of the talent page and the temple windows, and two sequences in which a part
 * is raised. A still picture keeps to a timetable: Begin builds the hub and a player with raised
 * parts and schedules the talent page with a delay of 1, and Of schedules the picture's own action
 * with a delay of 2. The actions rely on that order, because Press needs a window that is already
 * open. Grow does without Begin and walks from the hub to the button with waits of its own.
 */
using Client;
using Data;
using Engine;

namespace Desktop;

/// <summary>Screenshots of the tree of life, the time artifacts and the temple, for a player who has raised many of their parts.</summary>
internal static class TalentGallery
{
    /// <summary>
    /// Counted from when the action is scheduled, not from when it runs: the delay in Of uses up 2
    /// of these 4 seconds, which leaves about 2 for the window to settle.
    /// </summary>
    private const float SettleTime = 4;

    /// <summary>
    /// Read afresh on each use, because WindowGallery.Begin hands PlayerManager a new player.
    /// </summary>
    private static PlayerData Player => PlayerManager.Instance.PlayerData;

    public static IEnumerable<Screenshot> Pages =>
    [
        .. Of("talents", static () => { }),
        .. Of("talents-locked", static () =>
        {
            // The page has already opened with the old level, so the refresh has to follow this
            // change.
            Player.UserAttributes.Level = 6;
            WindowManager.RefreshAll();
        }),
        .. Of("tree", static () => Press<TalentWnd>("ButtonTreeLife")),
        .. Of("artifact", () => Press<TalentWnd>("ButtonTimeArtifact")),
        .. Of("temple", () => Press<TalentWnd>("ButtonTampleElements")),
        .. Of("statue", () => Window<TampleStatueWnd>.OpenAsync()),
        .. Of("hall-fire", () => Enter(NodeIds.FireHall)),
        .. Of("hall-lightning", () => Enter(NodeIds.LightningHall)),
        .. Of("hall-ice", () => Enter(NodeIds.IceHall)),
        .. Of("hall-poison", () => Enter(NodeIds.PoisonHall)),
        .. Of("hall-wind", () => Enter(NodeIds.WindHall)),
        .. Of("hall-raise", () => Enter(NodeIds.FireHall, static () => Window<TampleBuildUpgradeWnd>.OpenAsync(window => window.Bind(NodeIds.FireHall)))),
        .. Of("lesson", () => Enter(NodeIds.FireHall, static () =>
            Window<TampleSkillUpgradeWnd>.OpenAsync(window => window.Bind(NodeIds.SkillOf(NodeIds.FireHall, 1))))),
        .. Of("lesson-closed", () => Enter(NodeIds.PoisonHall, static () =>
            Window<TampleSkillUpgradeWnd>.OpenAsync(window => window.Bind(NodeIds.SkillOf(NodeIds.PoisonHall, 3))))),
        new("grown-tree", () => Grow<TalentTreeLifeWnd>(pageButton: "ButtonTreeLife", raiseButton: "ButtonUnlock")) { Pictures = 8 },
        new("grown-artifact", () => Grow<TalentTimeArtifactWnd>(pageButton: "ButtonTimeArtifact", raiseButton: "ButtonUpgrade")) { Pictures = 8 },
    ];

    private static void Enter(int hall, Action? whenOpen = null) => Window<TampleSkillWnd>.OpenAsync(window =>
    {
        // The hall is bound before whenOpen opens a second window over it.
        window.Bind(hall);
        whenOpen?.Invoke();
    });

    private static void Press<T>(string button) where T : WindowComponent, new() => WindowGallery.Press(Window<T>.Instance!, button);

    private static IEnumerable<Screenshot> Of(string name, Action open) => WindowGallery.Of(name, () => Tweens.Call(2, open), SettleTime, Begin);

    /// <summary>Shows the animation when something is raised. The server has to allow that, so the player is logged in.</summary>
    private static IEnumerator<WaitFor?> Grow<T>(string pageButton, string raiseButton) where T : WindowComponent, new()
    {
        // An iterator cannot yield another one whole, so its steps are passed on one at a time.
        for (var steps = ServedGallery.ReturnToHub(); steps.MoveNext();) yield return steps.Current;
        Window<MenuWnd>.Instance!.OpenPage(MenuWnd.Talents, whenOpen: null);
        yield return WaitFor.Seconds(0.5f);
        Press<TalentWnd>(pageButton);
        yield return WaitFor.Seconds(1.5f);
        Press<T>(raiseButton);
        // Kept short, so that the pictures catch the animation while it runs.
        yield return WaitFor.Seconds(0.1f);
    }

    private static void Begin()
    {
        HubGallery.OpenHub();
        WindowGallery.RemoveTown();
        var growth = Player.DevelopmentData;
        foreach (var (item, count) in new[] { (ItemIds.LeafOfLife, 96), (ItemIds.TempleShard, 42) }) ResourceRules.AddItem(Player, item, count);
        var tree = NodeIds.TreeOfLife;
        var artifacts = NodeIds.TimeArtifacts;

        // Some parts are raised and some are not, so that the screenshots show both.
        (int Node, int Level)[] talents = [(tree[0], 5), (tree[1], 4), (tree[2], 3), (tree[3], 1), (artifacts[0], 7), (artifacts[1], 3), (artifacts[3], 1)];
        (int Node, int Level)[] temple =
        [
            (NodeIds.Statue, 2), (NodeIds.FireHall, 3), (NodeIds.LightningHall, 1), (NodeIds.IceHall, 2),
            (NodeIds.SkillOf(NodeIds.FireHall, 1), 2), (NodeIds.SkillOf(NodeIds.FireHall, 2), 1), (NodeIds.SkillOf(NodeIds.FireHall, 3), 1),
        ];
        // Nodes missing from the lists get no level here: artifacts[2], the poison and wind halls,
        // and skill 3 of the poison hall, which "lesson-closed" shows.
        foreach (var (talent, level) in talents) growth.TalentData.AddNode(talent).Level = level;
        foreach (var (node, level) in temple) growth.TampleData.AddNode(node).Level = level;
        // Comes after the last AddNode and before the page opens, so that it covers all the nodes
        // added above.
        growth.BindRows();
        Tweens.Call(1, () => Window<MenuWnd>.Instance!.OpenPage(MenuWnd.Talents, whenOpen: null));
    }
}
