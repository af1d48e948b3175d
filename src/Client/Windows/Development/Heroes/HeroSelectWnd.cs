/*
 * Shows one hero, whether the player owns him or not, and redraws the page from the player's data.
 * Bind sets the hero and his element, then OnRefresh looks up the owned item and passes through
 * attributes, skills, buttons, model and badges, which all read these three fields. The arrows
 * call Bind with a neighbouring hero. Choosing and buying send a request and react in a callback,
 * while levels, stars and outfits are handled in windows of their own.
 */
namespace Client;

/// <summary>The page of one hero: his attributes and skills, and buttons to choose him and make him stronger.</summary>
public sealed class HeroSelectWnd : WindowComponent
{
    /// <summary>Size of a metre of the model, in units of the interface's world.</summary>
    private const float ModelScale = 1.85f;

    /// <summary>Seconds in which a new model grows to its full size.</summary>
    private const float GrowTime = 0.35f;

    public PreviewCtrl PreviewCtrl = null!;
    public EffectPlayer Sparks = null!;
    public StarRow StarRow = null!;
    public UIText TextName = null!, TextQuality = null!, TextLv = null!;
    public AttribCard TextHealth = null!, TextDamage = null!, TextDefense = null!;
    public UIImage ImageElement = null!;
    public UIElement Title = null!, RootBuy = null!, ButtonSelected = null!, TextGuest = null!;
    public UIElement Nofify_Upgrade = null!, Nofify_Refine = null!, Nofify_Buy = null!, Nofify_Skin = null!;
    public UIButton ButtonSelect = null!, ButtonUpgrade = null!, ButtonRefine = null!, ButtonSkin = null!;
    public PriceItem RewardItemBuy = null!;
    public HeroSkillItem SkillItem = null!;

    private ItemConfig hero = null!;
    /// <summary>
    /// The hero's item in the player's bag; null while the player does not own him. OnRefresh looks
    /// it up anew each time.
    /// </summary>
    private PackageItemData? owned;
    /// <summary>
    /// Element of the hero's unit; 0 if he has no unit row, and then neither icon nor aura is
    /// loaded.
    /// </summary>
    private int element;

    public override void OnShow()
    {
        Window<BackgroundWnd>.Instance?.SetHeroSelectWnd();
        PreviewCtrl.Show();
    }

    public override void OnHide() => PreviewCtrl.Hide();

    /// <param name="itemIdent">Id of the hero's item. The player need not own him.</param>
    public void Bind(int itemIdent)
    {
        hero = ItemConfigTable.Instance.Get(itemIdent)!;
        element = UnitConfigTable.Instance.Get(itemIdent)?.Element ?? 0;
        Window<BackgroundWnd>.Instance?.SetHeroSelectWnd(element);
        OnRefresh();
    }

    public override void OnRefresh()
    {
        // A refresh can come before Bind has set a hero; there is nothing to draw then.
        if (hero is null) return;
        // This must come before the calls below, because they read the field to tell an owned hero
        // from one who is not.
        owned = Player.DevelopmentData.PackageData.GetItemByConfigId(hero.Id);
        ShowHero();
        ShowSkills();
        ShowButtons();
        ShowModel();
        Nofify_Buy.SetActive(owned is null && DevelopmentRules.CanUnlock(Player, hero.Id));
        Nofify_Upgrade.SetActive(owned is not null && DevelopmentRules.CanUpgrade(Player, owned));
        Nofify_Refine.SetActive(owned is not null && DevelopmentRules.CanAddStar(Player, owned));
        Nofify_Skin.SetActive(owned is not null && MenuBadges.HasNewSkin(Player, hero.Id));
    }

    public void Cheer() => PreviewCtrl.Cheer();

    private void ShowHero()
    {
        var texts = LanguageManager.Instance;
        var quality = (EItemQuality)hero.Quality;
        // A hero who is not owned is shown as he would be at level 1 without stars.
        var level = owned?.EquipExt.Level ?? 1;
        var star = owned?.EquipExt.Star ?? 0;
        Title.Tone = QualityColors.GetTone(quality);
        TextName.Text = texts.GetValue(hero.Name);
        TextQuality.Text = UIHelper.GetQualityName(quality);
        ImageElement.Load(element > 0 ? $"icon/element/{element}" : "");
        StarRow.Star = star;
        TextLv.Text = texts.LanguageFormat("hero.level", level);
        var own = HeroAttributeCalc.ComputeBaseHeroAttributes(hero.Id, level, star);
        // At the highest level, or for a hero who is not owned, next is the same set as own, so
        // each gain comes out as 0.
        var next = owned is not null && DevelopmentRules.GetMaxLevel(owned) > level
            ? HeroAttributeCalc.ComputeBaseHeroAttributes(hero.Id, level + 1, star)
            : own;
        foreach (var (card, attribute) in (ReadOnlySpan<(AttribCard, EPA)>)[(TextHealth, EPA.Health), (TextDamage, EPA.Damage), (TextDefense, EPA.Defense)])
            card.Show(attribute, own[attribute], next[attribute] - own[attribute]);
    }

    /// <summary>Shows the highest unlocked level of each skill or, if there is none, the hero level that unlocks it.</summary>
    private void ShowSkills()
    {
        // Groups the rows by skill id, so that each group holds the levels of one skill in table
        // order.
        var skills = SkillConfigTable.Instance.GetAll().Where(skill => skill.OwnerId == hero.Id).ToLookup(skill => skill.Id);
        // Unlike in ShowHero, the level is 0 without ownership, so a skill that unlocks at level 1
        // still counts as locked.
        var level = owned?.EquipExt.Level ?? 0;
        // The attacks of a combo share a slot, and are listed as one skill.
        SkillItem.Fill(skills.Select(steps => steps.First()).DistinctBy(skill => skill.SlotGroup), (cell, first) =>
        {
            // Takes the last match, which relies on the rows of a skill being sorted by rising
            // level. With unlock levels 1, 10 and 20, a hero of level 12 gets the second row.
            var unlocked = skills[first.Id].LastOrDefault(skill => skill.UnlockLevel <= level);
            cell.Tone = QualityColors.GetElementTone(element);
            cell.Item = owned;
            cell.SkillConfig = unlocked ?? first;
            cell.Icon = (unlocked ?? first).Icon;
            (cell.LockLv, cell.StarLv) = unlocked is null ? (first.UnlockLevel, 0) : (0, unlocked.Level);
        });
    }

    /// <summary>
    /// Sorts the hero into one of several cases: story only, owned and chosen, owned but not
    /// chosen, or still to be bought. The skin button stands apart, as it depends only on whether
    /// the hero has a skin row.
    /// </summary>
    private void ShowButtons()
    {
        var canBeWon = !DevelopmentRules.IsStoryOnly(hero.Id);
        var isChosen = hero.Id == Player.UserAttributes.HeroId;
        TextGuest.SetActive(!canBeWon);
        ButtonSelect.SetActive(canBeWon && owned is not null && !isChosen);
        ButtonSelected.SetActive(canBeWon && owned is not null && isChosen);
        ButtonUpgrade.SetActive(canBeWon && owned is not null);
        ButtonRefine.SetActive(canBeWon && owned is not null);
        RootBuy.SetActive(canBeWon && owned is null && hero.Merge is not null);
        ButtonSkin.SetActive(PlayerSkinConfigTable.Instance.GetFirst(hero.Id) is not null);
        if (hero.Merge is { } price) RewardItemBuy.Bind(price.ToGoods());
    }

    /// <summary>Shows the model in the outfit that the hero wears, with the aura of his element.</summary>
    private void ShowModel()
    {
        var figureId = (Player.GetWornSkin(hero) ?? hero).Id;
        // OnRefresh runs after many changes; without this check each would spawn the same model
        // again and replay its growth.
        if (figureId == PreviewCtrl.ConfigIdent) return;
        PreviewCtrl.ModelScale = ModelScale;
        PreviewCtrl.SpawnPreviewEntity(figureId, player: null);
        PreviewCtrl.SpawnAura(element > 0 ? $"fx/preview/{QualityColors.GetElementTone(element)}" : null);
        PreviewCtrl.OnUpdatePos();
        // Ends a growth still running for the previous model, since both tweens carry this window
        // as their id.
        Tweens.Kill(this);
        // Grows from 1.85 * 0.8 = 1.48 to 1.85.
        if (PreviewCtrl.SceneUnit is { } figure) Tweens.Scale(figure.Transform, ModelScale, GrowTime).From(ModelScale * 0.8f).Ease(Ease.OutBack).Id(this);
    }

    private void OnClickButtonSelect()
    {
        // Copies the id, because the arrows can change the hero field before the callback runs.
        var chosen = hero.Id;
        ChangePlayer(EOpCode.RequestChangeHeroCmd, new ChangeHeroRequest(chosen), player => DevelopmentRules.ChooseHero(player, chosen), () =>
        {
            AudioPoolManager.Instance.PlaySound("snd/equip");
            // The window may have been closed in the meantime; the sound still plays, but its
            // elements must not be touched.
            if (IsDestroyed) return;
            Sparks.Play("fx/window/refine");
            Cheer();
        });
    }

    private void OnClickButtonBuy()
    {
        var heroId = hero.Id;
        // Needs a hero with a Merge price; ShowButtons shows RootBuy only for such a hero.
        Spend([hero.Merge!.ToGoods()], EOpCode.RequestUnlockItemCmd, new UnlockItemRequest(heroId), player => DevelopmentRules.Unlock(player, heroId), () =>
        {
            // Binds the bought hero by his copied id, so the page returns to him even if the
            // player has moved on. The reward window opens whether or not this page still exists.
            if (!IsDestroyed) Bind(heroId);
            Window<RewardHeroWnd>.OpenAsync(window => window.Bind(heroId));
        });
    }

    private void OnClickButtonUpgrade()
    {
        if (owned is not null) Window<HeroUpgradeWnd>.OpenAsync(window => window.Bind(owned));
    }

    private void OnClickButtonRefine()
    {
        if (owned is not null) Window<HeroRefineWnd>.OpenAsync(window => window.Bind(owned));
    }

    private void OnClickButtonSkin() => OpenInPlace<HeroSkinWnd>(window => window.Bind(hero.Id));

    private void OnClickButtonSkillItem(UISkillItem uiSkillItem) => Window<SkillDetailWnd>.OpenAsync(window => window.Bind(uiSkillItem));

    private void OnClickButtonHeroInfo() => Window<HeroInfoWnd>.OpenAsync(window => window.Bind(hero));

    private void OnClickButtonArrowLeft() => Step(-1);

    private void OnClickButtonArrowRight() => Step(1);

    /// <summary>Shows the next or the previous hero. The first follows the last.</summary>
    private void Step(int step)
    {
        // Leaves out ids without an item row, since Bind needs that row.
        var heroes = AnimHashes.HeroItemIds.Where(id => ItemConfigTable.Instance.Get(id) is not null).ToArray();
        // IndexOf gives -1 for a hero outside the list; he is then treated as the first.
        var index = Math.Max(0, Array.IndexOf(heroes, hero.Id));
        // Adding the length keeps the sum from being negative: with 5 heroes, a step of -1 from
        // index 0 gives (0 - 1 + 5) % 5 = 4, the last one.
        Bind(heroes[(index + step + heroes.Length) % heroes.Length]);
    }
}
