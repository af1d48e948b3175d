using Client;
using Data;
using Engine;

namespace Desktop;

/// <summary>The tree of life, the time artifacts and the temple, for somebody who has cared for them for a while.</summary>
internal static class TalentGallery
{
    private const float Arrival = 4;

    private static PlayerData Player => PlayerManager.Instance.PlayerData;

    public static IEnumerable<Shot> Pages =>
    [
        .. Of("talents", static () => { }),
        .. Of("talents-locked", static () =>
        {
            Player.UserAttributes.Level = 6;
            WindowManager.RefreshAll();
        }),
        .. Of("tree", static () => Press<TalentWnd>("ButtonTreeLife")),
        .. Of("artifact", () => Press<TalentWnd>("ButtonTimeArtifact")),
        .. Of("temple", () => Press<TalentWnd>("ButtonTampleElements")),
        .. Of("statue", () => Window<TampleStatueWnd>.OpenAsync()),
        .. Of("hall-fire", () => Enter(5000)),
        .. Of("hall-lightning", () => Enter(5010)),
        .. Of("hall-ice", () => Enter(5020)),
        .. Of("hall-poison", () => Enter(5030)),
        .. Of("hall-wind", () => Enter(5040)),
        .. Of("hall-raise", () => Enter(5000, static () => Window<TampleBuildUpgradeWnd>.OpenAsync(window => window.Bind(5000)))),
        .. Of("lesson", () => Enter(5000, static () => Window<TampleSkillUpgradeWnd>.OpenAsync(window => window.Bind(5001)))),
        .. Of("lesson-closed", () => Enter(5030, static () => Window<TampleSkillUpgradeWnd>.OpenAsync(window => window.Bind(5033)))),
        new("grown-tree", () => Grow<TalentTreeLifeWnd>("ButtonTreeLife", "ButtonUnlock")) { Pictures = 8 },
        new("grown-artifact", () => Grow<TalentTimeArtifactWnd>("ButtonTimeArtifact", "ButtonUpgrade")) { Pictures = 8 },
    ];

    private static void Enter(int hall, Action? then = null) => Window<TampleSkillWnd>.OpenAsync(window =>
    {
        window.Bind(hall);
        then?.Invoke();
    });

    private static void Press<T>(string button) where T : WindowComponent, new() =>
        Window<T>.Instance!.Object.GetAll<UIButton>().Find(one => one.Object.Name == button)!.Press();

    private static IEnumerable<Shot> Of(string name, Action open) => WindowGallery.Of(name, () => Tweens.Call(2, open), Arrival, Begin);

    /// <summary>What is seen when something grows; the game's own server agrees.</summary>
    private static IEnumerator<WaitFor?> Grow<T>(string door, string button) where T : WindowComponent, new()
    {
        for (var way = ServedGallery.ComeHome(); way.MoveNext();) yield return way.Current;
        Window<MenuWnd>.Instance!.OpenPage(MenuWnd.Talents, null);
        yield return WaitFor.Seconds(0.5f);
        Press<TalentWnd>(door);
        yield return WaitFor.Seconds(1.5f);
        Press<T>(button);
        yield return WaitFor.Seconds(0.1f);
    }

    private static void Begin()
    {
        HubGallery.ComeHome();
        WindowGallery.LeaveTown();
        var growth = Player.DevelopmentData;
        foreach (var (item, count) in new[] { (ItemIds.LeafOfLife, 96), (ItemIds.TempleShard, 42) }) ResourceRules.AddItem(Player, item, count);
        foreach (var (talent, level) in new[] { (100, 5), (200, 4), (300, 3), (400, 1), (6000, 7), (6010, 3), (6030, 1) }) growth.TalentData.AddNode(talent).Level = level;
        foreach (var (node, level) in new[] { (6000, 2), (5000, 3), (5010, 1), (5020, 2), (5001, 2), (5002, 1), (5003, 1) }) growth.TampleData.AddNode(node).Level = level;
        growth.BindRows();
        Tweens.Call(1, () => Window<MenuWnd>.Instance!.OpenPage(MenuWnd.Talents, null));
    }
}
