namespace Client;

/// <summary>Base class of windows that upgrade a talent, an artifact or a part of the temple. Shows price, gain and what prevents the upgrade.</summary>
public abstract class UpgradeWnd : WindowComponent
{
    private const float CountTime = 0.7f;

    /// <summary>Damage of each element, with its icon.</summary>
    protected static readonly (EPA Attribute, string Picture)[] Elements =
        [.. Enumerable.Range(0, AttributeMath.ElementCount).Select(element => (EPA.FireDamage + element, $"icon/element/{element + 1}"))];

    private static readonly AttributeSet Nothing = new();

    public UIText TextLock = null!;
    public UIButton ButtonUpgrade = null!;
    public PriceItem RewardItemStrengthen = null!;
    public EffectPlayer FxTarget = null!;

    /// <summary>Values before the last upgrade, from which the new ones count up.</summary>
    private AttributeBlock? previousValues;

    /// <summary>Row whose values are shown.</summary>
    private AttributeBlock? shownRow;

    /// <param name="unlock">Button that is shown instead of <see cref="ButtonUpgrade"/> at level 0.</param>
    /// <param name="level">Current level.</param>
    /// <param name="obstacle">Text that says why no upgrade is possible now; empty if nothing but the price can prevent it.</param>
    /// <param name="price">Price of the next level.</param>
    protected void ShowOffer(UIButton unlock, int level, string obstacle, List<GoodsEntry> price)
    {
        RewardItemStrengthen.Show(price);
        TextLock.Text = obstacle;
        TextLock.SetActive(obstacle != "");
        unlock.SetActive(obstacle == "" && level == 0);
        ButtonUpgrade.SetActive(obstacle == "" && level > 0);
    }

    /// <summary>Fills a list with the current values and how much the next level adds to each.</summary>
    /// <param name="template">First line of the list, which is the template.</param>
    /// <param name="attributes">Attributes with their icons.</param>
    /// <param name="now">Row of the current level.</param>
    /// <param name="next">Row of the next level; null at the highest one.</param>
    protected void ShowValues(
        UIItemUpgradeResources template, IEnumerable<(EPA Attribute, string Picture)> attributes, AttributeBlock now, AttributeBlock? next)
    {
        // After every upgrade, the answer with the red badges refreshes the window once more. The values go on counting then.
        if (previousValues is null && now == shownRow && Tweens.IsPlaying(this)) return;
        shownRow = now;
        Tweens.Kill(this);
        now = GetValues(now);
        var before = previousValues ?? now;
        previousValues = null;
        template.Fill(attributes, (line, shown) =>
        {
            var from = before[shown.Attribute];
            var to = now[shown.Attribute];
            var gain = next is null ? "" : $"+{UIHelper.FormatAttribute(shown.Attribute, next[shown.Attribute] - to)}";
            line.BindGain(shown.Picture, LanguageManager.Instance.GetValue($"attr.{shown.Attribute}"), UIHelper.FormatAttribute(shown.Attribute, to), gain);
            if (from == to) return;
            Tweens.Value(from, to, CountTime, value => line.TextPrevious.Text = UIHelper.FormatAttribute(shown.Attribute, value))
                .On(TweenClock.Unscaled).Id(this);
        });
    }

    /// <summary>Returns what a level gives. At level 0 that is nothing: the values in its row only say which attributes will be improved.</summary>
    private static AttributeBlock GetValues(AttributeBlock row) => row is TalentTreeLifeConfig { Level: 0 } or TampleConfig { Level: 0 } ? Nothing : row;

    /// <summary>Returns a text that says why a talent or an artifact cannot be upgraded now; an empty one if it can.</summary>
    protected static string ObstacleOf(TalentTreeLifeConfig row, TalentTreeLifeConfig? next) =>
        next is null ? LanguageManager.Instance.GetValue("build.highest")
        : Player.UserAttributes.Level < row.RequiredPlayerLevel ? LanguageManager.Instance.LanguageFormat("unlock.level", row.RequiredPlayerLevel)
        : "";

    /// <param name="row">Row of the current level.</param>
    /// <param name="auto">Whether to upgrade by as many levels as the player can pay for.</param>
    protected void Upgrade(TalentTreeLifeConfig row, bool auto) => Upgrade(row, row.UpgradeCost, EOpCode.RequestUnlockTalentCmd,
        new UnlockTalentRequest(row.Id, auto), "snd/talent", player => DevelopmentRules.UpgradeTalent(player, row.Id, auto));

    /// <summary>Upgrades a part of the temple. The request has a misleading name, see <see cref="EOpCode"/>.</summary>
    protected void Upgrade(TampleConfig row) => Upgrade(row, row.UpgradeCost, EOpCode.RequestSpawnShopNPC,
        new SpawnShopNPCRequest(row.Id), "snd/temple", player => DevelopmentRules.UpgradeTemple(player, row.Id));

    private void Upgrade(AttributeBlock row, List<GoodsEntry> price, EOpCode code, RequestMessage request, string sound, Func<PlayerData, string> rule) =>
        Spend(price, code, request, rule, () =>
        {
            AudioPoolManager.Instance.PlaySound(sound);
            if (IsDestroyed) return;
            previousValues = GetValues(row);
            FxTarget.Play("fx/window/upgrade");
        });
}
