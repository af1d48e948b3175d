/*
 * Pages through the time artifacts, showing one at a time by its index in Ids, with its model, its
 * stars and the offer for the next star. OnRefresh reads the reached level from the player data
 * and stores the matching row, which ShowModel and the upgrade button then use, so it has to run
 * before either. The arrows go through Step, which moves the index, refreshes and then swaps the
 * model.
 */
namespace Client;

/// <summary>Shows one time artifact at a time, and what each of its stars gives to all heroes.</summary>
public sealed class TalentTimeArtifactWnd : UpgradeWnd
{
    private static readonly int[] Ids = NodeIds.TimeArtifacts;

    public PreviewCtrl PreviewCtrl = null!;
    public UIText TextName = null!;
    public StarRow CurImagesStar = null!, NextImagesStar = null!;
    public UIElement ArrowLevel = null!, NofifyLeft = null!, NofifyRight = null!;
    public UIButton ButtonUnlock = null!;
    public UIScroll ScrollRect = null!;
    public UIRefineItem UIRefineItem = null!;

    private int current;
    /// <summary>
    /// Artifact and level that the list of stars was last filled for. ShowStars runs again only
    /// when one of them changes, so other refreshes neither refill nor scroll the list.
    /// </summary>
    private (int Id, int Level) shown;
    private TalentTreeLifeConfig row = null!;

    public override void Init()
    {
        base.Init();
        ShowModel();
        Window<MenuWnd>.Hide();
        BackdropWnd.OpenBackdrop<BackgroundWnd>(static background => background.SetTalentTimeArtifactWnd());
    }

    public override void UnInit()
    {
        Window<MenuWnd>.Show();
        Window<BackgroundWnd>.Close();
        base.UnInit();
    }

    public override void OnRefresh()
    {
        var id = Ids[current];
        var table = TalentTreeLifeConfigTable.Instance;
        var level = Player.DevelopmentData.TalentData.GetLevel(id);
        row = table.Get(id, level)!;
        var next = table.Get(id, level + 1);
        TextName.Key = row.Name;
        CurImagesStar.Star = level;
        NextImagesStar.Star = level + 1;
        NextImagesStar.SetActive(next is not null);
        ArrowLevel.SetActive(next is not null);
        ShowOffer(ButtonUnlock, level, ObstacleOf(row, next), row.UpgradeCost);
        if (shown != (id, level)) ShowStars(id, level);
        // At index 0 the left range is empty, and at the last index the right one is, so the badge
        // on that side stays off.
        NofifyLeft.SetActive(Ids[..current].Any(other => DevelopmentRules.CanUpgradeTalent(Player, other)));
        NofifyRight.SetActive(Ids[(current + 1)..].Any(other => DevelopmentRules.CanUpgradeTalent(Player, other)));
    }

    /// <summary>Lists what each star gives, and scrolls to the next one that the player can reach.</summary>
    private void ShowStars(int id, int level)
    {
        shown = (id, level);
        // The light around the model changes together with the colour of the stars.
        PreviewCtrl.SpawnQuality(level == 0 ? EItemQuality.WHITE : EItemQuality.BLUE + (level - 1) / StarRow.StarsPerRow);
        // Each line up to the next star overwrites target, so the last match wins: at level 3 that
        // is star 4, and at the highest level the last star. This needs the rows in rising order
        // of level.
        UIRefineItem? target = null;
        var stars = TalentTreeLifeConfigTable.Instance.GetGroup(id)[1..]; // without level 0
        UIRefineItem.Fill(stars.ToArray(), (line, star) =>
        {
            line.Star = star.Level;
            line.Locked = level < star.Level;
            line.Desc = LanguageManager.Instance.GetValue(star.Desc);
            if (star.Level <= level + 1) target = line;
        });
        if (target is not null) UIHelper.ScrollToRow(ScrollRect, target);
    }

    private void ShowModel()
    {
        PreviewCtrl.SpawnSceneObject(row.ModelAsset);
        PreviewCtrl.OnUpdatePos();
    }

    private void Step(int step)
    {
        // Adding the length keeps the remainder from going negative: with 5 artifacts, a step of
        // -1 from index 0 gives 4 % 5 = 4, the last one.
        current = (current + step + Ids.Length) % Ids.Length;
        OnRefresh();
        ShowModel();
    }

    private void OnClickButtonArrowLeft() => Step(-1);

    private void OnClickButtonArrowRight() => Step(1);

    private void OnClickButtonUpgrade() => Upgrade(row, auto: false);
}
