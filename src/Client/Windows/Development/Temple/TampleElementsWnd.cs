/*
 * Shows the statue and the halls of the temple, each with a badge when it can be upgraded, and
 * opens the window of the one that is tapped.
 */
namespace Client;

/// <summary>The temple above the clouds: the statue, and a hall for each element around it.</summary>
public sealed class TampleElementsWnd : WindowComponent
{
    public UIElement Root = null!;
    public TempleHallItem Statue = null!;
    public TempleHallItem[] Halls = null!;

    public override bool HasHalfScreen => true;

    public override void OnRefresh()
    {
        Show(Statue, NodeIds.Statue);
        // Halls are matched to ids by index. The node stored here is what a tap later hands to
        // TampleSkillWnd.
        for (var i = 0; i < Halls.Length; i++) Show(Halls[i], NodeIds.Halls[i]);
    }

    public override void OnShow() => Root.SetActive(true);

    public override void OnHide() => Root.SetActive(false);

    private static void Show(TempleHallItem hall, int node)
    {
        hall.Node = node;
        hall.Nofify = DevelopmentRules.CanUpgradeTemple(Player, node);
    }

    private void OnClickButtonStatue() => OpenInPlace<TampleStatueWnd>();

    private void OnClickButtonTampleSkill(TempleHallItem hall) => OpenInPlace<TampleSkillWnd>(window => window.Bind(hall.Node));
}
