/*
 * Shows one hall with its level, the player's free points and its skills by tier, and opens the
 * windows that raise the hall or a skill. Bind has to name the hall first: it picks the background
 * and the tone and then refreshes. OnRefresh reads the levels anew from the temple data and hands
 * that data on to ShowSkills. A reset goes through a confirmation and then ChangePlayer.
 */
namespace Client;

/// <summary>A hall of the temple. Its level unlocks skills of its element, which the player learns with points.</summary>
public sealed class TampleSkillWnd : WindowComponent
{
    public UIText TextName = null!, TextLevel = null!, TextPoint = null!;
    public UIElement[] GridLevel = null!;
    public UISlider SliderLevel = null!;
    public UITampleElementsItem[] UITampleElementsItem = null!;
    public UIElement Background_Fire = null!, Background_Lightning = null!, Background_Ice = null!, Background_Poison = null!, Background_Wind = null!;
    public UIElement Root = null!, Nofify_TampleBuild = null!;
    public TempleHallItem ButtomTampleBuild = null!;
    public UIButton ButtonReset = null!;
    public EffectPlayer FxTarget = null!;

    /// <summary>
    /// Node id of the hall, 0 until Bind has run; OnRefresh does nothing while it is 0.
    /// </summary>
    private int building;

    /// <param name="ident">Id of the hall's node.</param>
    public void Bind(int ident)
    {
        building = ident;
        UIElement[] backgrounds = [Background_Fire, Background_Lightning, Background_Ice, Background_Poison, Background_Wind];
        // The backgrounds have to stand in the order of NodeIds.Halls, as the index alone links
        // them.
        for (var i = 0; i < backgrounds.Length; i++) backgrounds[i].SetActive(NodeIds.Halls[i] == building);
        // OnRefresh colours the level steps with this tone, so it is set first.
        Root.Tone = TempleHallItem.ToneOf(building);
        OnRefresh();
    }

    public override void OnRefresh()
    {
        if (building == 0) return;
        var texts = LanguageManager.Instance;
        var temple = Player.DevelopmentData.TampleData;
        var level = temple.GetLevel(building);
        ButtomTampleBuild.Node = building;
        TextName.Text = texts.GetValue(TampleConfigTable.Instance.Get(building, level)!.Name);
        TextLevel.Text = texts.LanguageFormat("build.level", level);
        TextPoint.Text = texts.LanguageFormat("temple.points", temple.GetFreePoints(Player.UserAttributes.Level));
        SliderLevel.Value = level;
        // At level 2 the first two steps take the hall's tone and the others are steel.
        for (var i = 0; i < GridLevel.Length; i++) GridLevel[i].Tone = i < level ? Root.Tone : "steel";
        Nofify_TampleBuild.SetActive(DevelopmentRules.CanUpgradeTemple(Player, building));
        // Looks at the whole temple and not only at this hall, since the reset does too. Nodes
        // that are not skills do not count.
        ButtonReset.Interactable = temple.Items.Values.Any(node => node is { Config.IsSkill: true, Level: > 0 });
        ShowSkills(temple);
    }

    /// <summary>Shows each skill in the column of the hall level that unlocks it.</summary>
    private void ShowSkills(TampleData temple)
    {
        // Tiers count from 1 and the array from 0, so tier 1 fills the first column.
        for (var tier = 1; tier <= UITampleElementsItem.Length; tier++)
        {
            UITampleElementsItem[tier - 1].Fill(TampleConfigTable.Instance.GetSkills(building, tier), (cell, row) =>
            {
                cell.Bind(row, temple.GetLevel(row.Id));
                cell.InitNofify();
            });
        }
    }

    private void OnClickButtomTampleBuild() => Window<TampleBuildUpgradeWnd>.OpenAsync(window => window.Bind(building));

    private void OnClickButtonTampleSkillUpdate(UITampleElementsItem cell) =>
        Window<TampleSkillUpgradeWnd>.OpenAsync(window => window.Bind(cell.TalentConfig!.Id));

    /// <summary>Resets the skills of all halls. The request has a misleading name, see <see cref="EOpCode"/>.</summary>
    private void OnClickButtonReset() => Confirm("temple.reset", () =>
        ChangePlayer(EOpCode.RequestSellShopNPC, new SellShopNpcRequest(), static player =>
        {
            player.DevelopmentData.TampleData.ResetSkills();
            return Refusal.None;
        }, () =>
        {
            // The sound plays even when the window has been destroyed in the meantime, but the
            // effect needs a window that still exists.
            AudioPoolManager.Instance.PlaySound("snd/reset");
            if (!IsDestroyed) FxTarget.Play("fx/window/reset-temple");
        }));

    private void OnClickButtonInfo() => Window<RuleWnd>.OpenAsync(window => window.BindRule("temple.rules"));
}
