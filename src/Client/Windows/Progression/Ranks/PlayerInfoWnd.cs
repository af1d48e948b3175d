/*
 * Displays the player handed to Bind: his worn equipment, his main hero, and either his progress
 * or one hall of the temple. Init sets up the surroundings and UnInit restores them. Bind has to
 * run before anything else reads the player, because the bag, the profile lines and the temple all
 * come from that one object. It fills the equipment and the hero, then opens the first tab through
 * the same method that serves later taps on the tabs.
 */
namespace Client;

/// <summary>Shows a player from a ranking: the hero with his equipment, the player's progress, and the skills of the temple.</summary>
public sealed class PlayerInfoWnd : WindowComponent
{
    /// <summary>Tab of the player's progress. The other tabs have the ids of the temple's halls.</summary>
    private const int InformationTab = 1;

    /// <summary>Kinds of talents: those of the tree of life, and the time artifacts.</summary>
    private const int TreeKind = 1, ArtifactKind = 2;

    private const float ModelScale = 1.25f;

    public PreviewCtrl PreviewCtrl = null!;
    public UIText TextHeroName = null!, TextHealth = null!, TextDamage = null!, TextDefense = null!, TextPower = null!;
    public UIImage ImageElement = null!;
    public StarRow StarRow = null!;
    public PackageItem ItemHat = null!, ItemGloves = null!, ItemShoes = null!, ItemNecklace = null!, ItemWatch = null!, ItemBag = null!,
        ItemMainWeapon = null!, ItemSubWeapon = null!;

    public UIScroll RootInfo = null!;
    public UIElement RootTalent = null!;
    public UIText TextName = null!, TextUserID = null!;
    public PortraitItem PortraitItem = null!;
    public ProfileLine ProfileLine = null!;
    public UITampleElementsItem[] UITampleElementsItem = null!;

    /// <summary>
    /// Set by Bind and null until then. Levels, talents and stages are read from here, not from the
    /// local player.
    /// </summary>
    private PlayerData player = null!;

    /// <summary>The player's main hero, or null when he is not in the bag.</summary>
    private PackageItemData? hero;

    /// <summary>The open tab: <see cref="InformationTab"/>, or the id of a hall of the temple.</summary>
    private int tab;

    /// <summary>Whether the money bar was visible when this window opened. It is then shown again when the window closes.</summary>
    private bool wasMoneyVisible;

    public override EWindowOrder OrderLayer => EWindowOrder.Message;

    public override bool HasFullScreen => true;

    private PackageData Bag => player.DevelopmentData.PackageData;

    /// <summary>
    /// Evaluated anew whenever the progress tab is filled. The two lines for the maps are left out
    /// when FurthestOf finds no stage.
    /// </summary>
    private IEnumerable<(string Key, string Picture, string Value)> Lines
    {
        get
        {
            yield return ("profile.level", "up:green", $"{player.UserAttributes.Level}");
            yield return ("bag.heroes", "visored-helm:steel", $"{CountOf(EItemMain.HERO)}");
            yield return ("bag.pets", "paw-print:leather", $"{CountOf(EItemMain.PET)}");
            yield return ($"fn.{FeatureIds.TreeOfLife}", "oak:green", $"{LevelsOf(TreeKind)}");
            yield return ($"fn.{FeatureIds.TimeArtifacts}", "sands-of-time:gold", $"{LevelsOf(ArtifactKind)}");
            // The id of the fox's row is also its level.
            yield return ("animal.fox", "fox-head:fire", $"{player.UserAttributes.FoxId}");
            if (FurthestOf(StageIds.OfMap) is { } stage) yield return ("profile.stage", "treasure-map:gold", stage);
            if (FurthestOf(StageIds.OfDifficultMap) is { } hardStage) yield return ("profile.stage.hard", "death-skull:red", hardStage);
        }
    }

    public override void Init()
    {
        base.Init();
        // A bar with an Alpha of 0 counts as hidden, one without a UIGroup as visible. This has to
        // be read before the call to Hide, which would falsify the result.
        wasMoneyVisible = Window<ResourcesWnd>.Instance is { } bar && bar.Get<UIGroup>() is not { Alpha: 0 };
        if (wasMoneyVisible) Window<ResourcesWnd>.Hide();
        BackdropWnd.OpenBackdrop<BackgroundWnd>(static background => background.SetPlayerInfoWnd());
    }

    public override void UnInit()
    {
        Window<BackgroundWnd>.Close();
        if (wasMoneyVisible) Window<ResourcesWnd>.Show();
        base.UnInit();
    }

    /// <param name="playerData">The player to show, as the server has sent him.</param>
    public void Bind(PlayerData playerData)
    {
        // Comes first because Bag reads this field, as do the methods called below.
        player = playerData;
        hero = Bag.GetItemByConfigId(player.UserAttributes.HeroId);
        TextName.Literal(player.UserAttributes.Name);
        TextUserID.Text = LanguageManager.Instance.LanguageFormat("user.id", player.UserId);
        PortraitItem.Show(player.UserAttributes.AvatarId, player.UserAttributes.AvatarFrameId);
        ShowWorn();
        // Without a main hero, his model, name and values are not filled in, but equipment and
        // progress still are.
        if (hero is not null) ShowHero(hero);
        // The field tab starts at 0, so the first call differs from it and gets past the check for
        // a tab that is already open.
        OnClickButtonType(InformationTab);
    }

    private void ShowHero(PackageItemData shown)
    {
        PreviewCtrl.ModelScale = ModelScale;
        PreviewCtrl.SpawnPreviewEntity(shown.ConfigId, player);
        PreviewCtrl.OnUpdatePos();
        if (shown.Config is { } row)
        {
            TextHeroName.Key = row.Name;
            TextHeroName.Tone = QualityColors.GetTone((EItemQuality)row.Quality);
        }
        if (UnitConfigTable.Instance.Get(shown.ConfigId) is { } unit) ImageElement.Load($"icon/element/{unit.Element}");
        StarRow.Star = shown.EquipExt.Star;
        // Uses the shown player's data with the hero's own level and stars. The power below is
        // derived from the same result, so it matches the three values above it.
        var values = HeroAttributeCalc.ComputeHeroAttributes(player, shown.ConfigId, shown.EquipExt.Level, shown.EquipExt.Star);
        TextHealth.Text = UIHelper.FormatAttribute(EPA.Health, values.Health);
        TextDamage.Text = UIHelper.FormatAttribute(EPA.Damage, values.Damage);
        TextDefense.Text = UIHelper.FormatAttribute(EPA.Defense, values.Defense);
        TextPower.Text = UIHelper.FormatNumber(AttributeMath.ComputeCombatPower(values));
    }

    private void ShowWorn()
    {
        // The order has to follow the numbers of EItemEquipSub: index 0, the hat, asks for slot 1,
        // and index 7, ItemSubWeapon, for slot 8. An entry that is moved would show the piece of
        // another slot.
        PackageItem[] slots = [ItemHat, ItemGloves, ItemShoes, ItemBag, ItemWatch, ItemNecklace, ItemMainWeapon, ItemSubWeapon];
        foreach (var (index, cell) in slots.Index())
        {
            // Comes before the lookup because an empty slot is skipped by the next line and would
            // otherwise keep what its cell held.
            cell.OnReset();
            if (Bag.GetEquippedInSlot((EItemEquipSub)(index + 1)) is not { } piece) continue;
            cell.Bind(piece);
            cell.Equiped = false; // no mark: everything here is worn
        }
        PreviewCtrl.SpawnQuality(Bag.GetWornQuality());
    }

    private void OnClickButtonType(int wanted)
    {
        // A tap on the open tab ends here, so the list is neither refilled nor scrolled back.
        if (wanted == tab) return;
        tab = wanted;
        RootInfo.SetActive(tab == InformationTab);
        RootTalent.SetActive(tab != InformationTab);
        // The vertical axis runs from 0 at the bottom to 1 at the top, so the list starts with its
        // first line.
        RootInfo.NormalizedPosition = new Vector2(0, 1);
        if (tab == InformationTab) ProfileLine.Fill(Lines, static (row, line) => row.Bind(line.Key, line.Picture, line.Value));
        else ShowTemple();
    }

    /// <summary>Shows each skill in the column of the level that unlocks it.</summary>
    private void ShowTemple()
    {
        RootTalent.Tone = TempleHallItem.ToneOf(tab);
        // Tiers count from 1 and the array from 0, so tier 1 fills element 0. The length of the
        // array decides how many tiers are shown.
        for (var tier = 1; tier <= UITampleElementsItem.Length; tier++)
        {
            // The table supplies the skills and the player only their levels, so what he has
            // learned does not decide which cells appear.
            UITampleElementsItem[tier - 1].Fill(TampleConfigTable.Instance.GetSkills(tab, tier),
                (cell, row) => cell.Bind(row, player.DevelopmentData.TampleData.GetLevel(row.Id)));
        }
    }

    /// <summary>
    /// Counts entries of the bag, not amounts. An item without a table row has null as its type,
    /// which equals no kind, so it is left out.
    /// </summary>
    private int CountOf(EItemMain kind) => Bag.Items.Values.Count(item => item.Config?.MainType == (int)kind);

    /// <summary>
    /// Adds up levels, not nodes: three nodes at levels 3, 2 and 1 give 6. Nodes without a table
    /// row are skipped, and no nodes at all give 0.
    /// </summary>
    private int LevelsOf(int kind) =>
        player.DevelopmentData.TalentData.Items.Values.Where(node => node.Config?.Kind == kind).Sum(node => node.Level);

    /// <summary>
    /// Returns the translated name of the stage with the highest id within the map, or null when
    /// the table has no row for it.
    /// </summary>
    private string? FurthestOf((int First, int Last) map)
    {
        // Max would throw on an empty sequence, so DefaultIfEmpty supplies a 0 when no record lies
        // within the map.
        var stage = player.PveRecords.Stages.Values.Select(record => record.StageId).Where(id => StageIds.IsIn(id, map)).DefaultIfEmpty().Max();
        return LevelStageConfigTable.Instance.Get(stage) is { } row ? LanguageManager.Instance.GetValue(row.Name) : null;
    }

    private void OnClickPackageItem(PackageItem cell)
    {
        if (cell.Item is { } piece) Window<EquipInfoWnd>.OpenAsync(window => window.Bind(piece));
    }

    private void OnClickButtonInfo()
    {
        if (hero is not null) Window<AttribDetailWnd>.OpenAsync(window => window.Bind(player, hero));
    }
}
