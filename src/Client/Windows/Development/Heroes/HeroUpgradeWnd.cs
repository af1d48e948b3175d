namespace Client;

/// <summary>Upgrades a hero by one level, or by as many as the player can pay for.</summary>
public sealed class HeroUpgradeWnd : HeroGrowthWnd
{
    public UIText TextLevel = null!;
    public AttribCard TextElementDamage = null!, TextElementShield = null!;
    public UISlider SliderLevel = null!;
    public UIBreakItem[] BreakItems = null!;
    public PriceItem PriceAuto = null!;

    protected override List<GoodsEntry> Price => LevelOf(steps: 0)?.UpgradeCost ?? [];

    protected override (AttributeBlock? Now, AttributeBlock? Next) Steps => (LevelOf(steps: 0), LevelOf(steps: 1));

    protected override (AttribCard Card, EPA Attribute)[] OwnValues =>
        Element > 0 ? [(TextElementShield, EPA.ElementShield), (TextElementDamage, ElementDamage)] : [(TextElementShield, EPA.ElementShield)];

    private EPA ElementDamage => EPA.FireDamage + Element - 1;

    /// <summary>Shows the total price of all levels that the player can pay for.</summary>
    public override void OnRefresh()
    {
        if (Hero is null) return;
        PriceAuto.ShowTotal(HeroAttributeCalc.CountAffordableHeroLevels(Player, Hero).Costs);
    }

    protected override void Show()
    {
        base.Show();
        OnRefresh();
        var texts = LanguageManager.Instance;
        var level = Hero.EquipExt.Level;
        var top = DevelopmentRules.GetMaxLevel(Hero);
        TextLevel.Text = texts.LanguageFormat("hero.level.of", level, top);
        SliderLevel.Value = (float)level / top;
        if (Element > 0) TextElementDamage.Attribute = ElementDamage;
        foreach (var (item, step) in BreakItems.Zip(PlayerBreakConfigTable.Instance.GetGroup(Hero.ConfigId).ToArray()))
        {
            item.PlayerBreakConfig = step;
            item.LockLevel = level < step.RequiredLevel ? step.RequiredLevel : 0;
        }
    }

    /// <summary>Returns the row of the hero's current level for 0, that of the next level for 1; null if there is none.</summary>
    private EquipAttribConfig? LevelOf(int steps) => EquipAttribConfigTable.Instance.Get(Hero.ConfigId, Hero.EquipExt.Level + steps);

    /// <param name="auto">True from the button that raises the hero as far as the player can pay, false from the one for a single level.</param>
    private void OnClickButtonUpgrade(bool auto)
    {
        if (LevelOf(steps: 1) is null)
        {
            Tip("hero.level.top");
            return;
        }
        Spend(Price, EOpCode.RequestUpgradeItemCmd, new UpgradeItemRequest([Hero.Id], auto), player => DevelopmentRules.Upgrade(player, [Hero.Id], auto), () =>
        {
            AudioPoolManager.Instance.PlaySound("snd/upgrade");
            if (!IsDestroyed) Celebrate("fx/window/upgrade");
        });
    }
}
