/*
 * Shows for three features whether they are open and whether a badge is due, and opens the window
 * of the one that is tapped. OnRefresh sets the covers, texts and badges from the player data.
 * Each click goes through Enter, which asks FeatureUnlock again, so access does not depend on what
 * the covers last showed.
 */
namespace Client;

/// <summary>The page of the hub that leads to what makes all heroes stronger: the tree of life, the time artifacts and the temple.</summary>
public sealed class TalentWnd : WindowComponent
{
    public UIElement LockTreeLife = null!, LockTimeArtifact = null!, LockTempleofElements = null!;
    public UIText TextTreeLife = null!, TextTimeArtifact = null!, TextTempleofElements = null!;
    public UIElement NofifyTreeLife = null!, NofifyTimeArtifact = null!, NofifyTempleofElements = null!;

    public override EWindowOrder OrderLayer => EWindowOrder.UI1;

    public override void OnRefresh()
    {
        ShowLock(FeatureIds.TreeOfLife, LockTreeLife, TextTreeLife);
        ShowLock(FeatureIds.TimeArtifacts, LockTimeArtifact, TextTimeArtifact);
        ShowLock(FeatureIds.Temple, LockTempleofElements, TextTempleofElements);
        NofifyTreeLife.SetActive(MenuBadges.OfTreeOfLife(Player));
        NofifyTimeArtifact.SetActive(MenuBadges.OfTimeArtifacts(Player));
        NofifyTempleofElements.SetActive(MenuBadges.OfTemple(Player));
    }

    public override void OnShow() => this.SetActive(true);

    public override void OnHide() => this.SetActive(false);

    private static void ShowLock(int feature, UIElement cover, UIText text)
    {
        var isOpen = FeatureUnlock.IsOpen(feature, Player);
        cover.SetActive(!isOpen);
        // An open feature takes its text from a key that contains its id, such as fn.7.d for id 7.
        text.Text = isOpen ? LanguageManager.Instance.GetValue($"fn.{feature}.d") : FeatureUnlock.LockedText(feature);
        // The same text element is used again once the feature has opened, so the padlock has to
        // be cleared explicitly.
        text.Picture = isOpen ? null : "plain-padlock:steel";
    }

    private void Enter<T>(int feature) where T : WindowComponent, new()
    {
        if (FeatureUnlock.IsOpen(feature, Player)) OpenInPlace<T>();
        else Tip(FeatureUnlock.LockedText(feature));
    }

    private void OnClickButtonTreeLife() => Enter<TalentTreeLifeWnd>(FeatureIds.TreeOfLife);

    private void OnClickButtonTimeArtifact() => Enter<TalentTimeArtifactWnd>(FeatureIds.TimeArtifacts);

    private void OnClickButtonTampleElements() => Enter<TampleElementsWnd>(FeatureIds.Temple);
}
