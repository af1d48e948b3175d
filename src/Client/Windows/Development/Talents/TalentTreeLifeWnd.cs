/*
 * Draws the talents as cells with a vein each, and shows the details, values and prices of the
 * chosen one. OnRefresh updates the cells and veins first and ends in ShowChosen, which copies
 * size, icon and tone from the chosen cell. A tap runs only ShowChosen, since choosing changes no
 * level. ShowChosen also stores the row that the upgrade buttons pass on.
 */
namespace Client;

/// <summary>The tree of life: six talents that make all heroes stronger. Golden veins lead to those that have reached level 1.</summary>
public sealed class TalentTreeLifeWnd : UpgradeWnd
{
    private const float VeinTime = 0.8f;

    private static readonly EPA[] ListedAttributes =
    [
        EPA.Health, EPA.Damage, EPA.Defense, EPA.Hit, EPA.Dodge, EPA.CriticalProbability, EPA.CriticalDamage, EPA.CoolDownCoefficient, EPA.MoveSpeed,
        EPA.CriticalResistanceProbability, EPA.Tenacity, EPA.AttackSpeed,
    ];

    public UITalentItem[] UITalentItems = null!;
    public UIImage[] Veins = null!;
    public UIElement Fx = null!, Medal = null!;
    public UIImage ImageTalent = null!;
    public UIText TextName = null!, TextDesc = null!;
    public LevelStep LevelStep = null!;
    public UIItemUpgradeResources UIItemUpgradeResources = null!;
    public UIButton ButtonUnlock = null!, ButtonAutoUpgrade = null!;
    public PriceItem PriceAuto = null!;

    private UITalentItem chosen = null!;
    private TalentTreeLifeConfig row = null!;

    public override void Init()
    {
        // ShowChosen reads chosen without a null check, so it is set before base.Init can lead to
        // a refresh.
        chosen = UITalentItems[0];
        base.Init();
    }

    public override void OnRefresh()
    {
        // Cells, ids and veins are matched by index, so they have to stand in the same order, and
        // there must be an id and a vein for each cell.
        for (var i = 0; i < UITalentItems.Length; i++)
        {
            var id = NodeIds.TreeOfLife[i];
            // The level 0 row only tells the cell which talent it is. The setter looks up the
            // player's level itself and redraws the cell, so the row is assigned again on each
            // refresh.
            UITalentItems[i].TalentTreeLifeConfig = TalentTreeLifeConfigTable.Instance.Get(id, 0);
            UITalentItems[i].Nofify = DevelopmentRules.CanUpgradeTalent(Player, id);
            ShowVein(Veins[i], Player.DevelopmentData.TalentData.GetLevel(id) > 0);
        }
        ShowChosen();
    }

    private static void ShowVein(UIImage vein, bool isReached)
    {
        // A vein that is already in the right state is left alone; otherwise each refresh would
        // start its fade again.
        if (vein.Object.Active == isReached) return;
        vein.SetActive(isReached);
        if (isReached) Tweens.Fade(vein, 1, VeinTime).From(0).On(TweenClock.Unscaled).Target(vein);
    }

    private void ShowChosen()
    {
        if (chosen.TalentTreeLifeConfig is not { Id: var id }) return;
        var texts = LanguageManager.Instance;
        var level = Player.DevelopmentData.TalentData.GetLevel(id);
        row = TalentTreeLifeConfigTable.Instance.Get(id, level)!;
        var next = TalentTreeLifeConfigTable.Instance.Get(id, level + 1);
        foreach (var item in UITalentItems) item.Selected = item == chosen;
        var element = (UIElement)chosen.Transform;
        Fx.At = element.At;
        // Size is the final scale, whereas the cell's own scale may still be moving in its growth
        // tween.
        Fx.LocalScale = new Vector3(chosen.Size);
        ImageTalent.Picture = chosen.Icon;
        Medal.Tone = element.Tone;
        TextName.Text = texts.GetValue(row.Name);
        TextDesc.Text = texts.GetValue(row.Desc);
        LevelStep.Show(level, next is not null);
        var attributes = ListedAttributes.Where(attribute => row[attribute] > 0).Select(attribute => (attribute, $"icon/attr/{attribute}"));
        ShowValues(UIItemUpgradeResources, attributes, row, next);
        ShowOffer(ButtonUnlock, level, ObstacleOf(row, next), row.UpgradeCost);
        // Mirrors the state of ButtonUpgrade, so this has to come after ShowOffer.
        ButtonAutoUpgrade.SetActive(ButtonUpgrade.Object.Active);
        // The total price of all levels that the player can pay for.
        if (Player.DevelopmentData.TalentData.GetNodeByConfigId(id) is { } node)
            PriceAuto.ShowTotal(HeroAttributeCalc.CountAffordableTalentLevels(Player, node).Costs);
    }

    private void OnClickButtonItem(UITalentItem item)
    {
        chosen = item;
        ShowChosen();
    }

    private void OnClickButtonUpgrade(bool auto) => Upgrade(row, auto);
}
