namespace Client;

/// <summary>Something that grows level by level: what it costs, why it has to wait, and how it feels when it has grown.</summary>
public abstract class RaiseWnd : WindowComponent
{
    private const float CountTime = 0.7f;

    protected static readonly (EPA Attribute, string Picture)[] Elements =
        [.. Enumerable.Range(0, 5).Select(element => (EPA.FireDamage + element, $"icon/element/{element + 1}"))];

    private static readonly AttributeSet Nothing = new();

    public UIText TextLock = null!;
    public UIButton ButtonUpgrade = null!;
    public PriceItem RewardItemStrengthen = null!;
    public EffectPlayer FxTarget = null!;

    /// <summary>What it gave before it was raised: the values count up from there.</summary>
    private AttributeBlock? former;

    /// <param name="unlock">Takes the place of <see cref="ButtonUpgrade"/> at level 0.</param>
    /// <param name="level">Reached so far.</param>
    /// <param name="obstacle">Why it cannot be raised now; empty when nothing is in the way but the price.</param>
    /// <param name="price">Of the next level.</param>
    protected void ShowOffer(UIButton unlock, int level, string obstacle, List<GoodsEntry> price)
    {
        RewardItemStrengthen.Show(price);
        TextLock.Text = obstacle;
        TextLock.SetActive(obstacle != "");
        unlock.SetActive(obstacle == "" && level == 0);
        ButtonUpgrade.SetActive(obstacle == "" && level > 0);
    }

    /// <summary>Fills the lines of a list with these values, and with what the next level adds to them.</summary>
    /// <param name="template">The first line.</param>
    /// <param name="attributes">Each with its sign.</param>
    /// <param name="now">The row of the level reached.</param>
    /// <param name="next">None at the highest level.</param>
    protected void ShowValues(UIItemUpgradeResources template, IEnumerable<(EPA Attribute, string Picture)> attributes, AttributeBlock now, AttributeBlock? next)
    {
        Tweens.Kill(this);
        now = GivenBy(now);
        var before = former ?? now;
        former = null;
        template.Fill(attributes, (line, one) =>
        {
            var (from, to) = (before[one.Attribute], now[one.Attribute]);
            var gain = next is null ? "" : $"+{UIHelper.FormatAttribute(one.Attribute, next[one.Attribute] - to)}";
            line.BindGain(one.Picture, LanguageManager.Instance.GetValue($"attr.{one.Attribute}"), UIHelper.FormatAttribute(one.Attribute, to), gain);
            if (from == to) return;
            Tweens.Value(from, to, CountTime, value => line.TextPrevious.Text = UIHelper.FormatAttribute(one.Attribute, value)).On(TweenClock.Unscaled).Id(this);
        });
    }

    /// <summary>What still sleeps gives nothing, though its row already tells what it is about.</summary>
    private static AttributeBlock GivenBy(AttributeBlock row) => row is TalentTreeLifeConfig { Level: 0 } or TampleConfig { Level: 0 } ? Nothing : row;

    /// <summary>Why a talent or an artifact cannot grow now.</summary>
    protected static string ObstacleOf(TalentTreeLifeConfig row, TalentTreeLifeConfig? next) =>
        next is null ? LanguageManager.Instance.GetValue("build.highest")
        : Player.UserAttributes.Level < row.RequiredPlayerLevel ? LanguageManager.Instance.LanguageFormat("unlock.level", row.RequiredPlayerLevel)
        : "";

    /// <param name="row">Of the level reached.</param>
    /// <param name="auto">As many levels as the player can pay for.</param>
    protected void Raise(TalentTreeLifeConfig row, bool auto) => Raise(row, row.UpgradeCost, EOpCode.RequestUnlockTalentCmd,
        new UnlockTalentRequest(row.Id, auto), "snd/talent", player => DevelopmentRules.RaiseTalent(player, row.Id, auto));

    protected void Raise(TampleConfig row) => Raise(row, row.UpgradeCost, EOpCode.RequestSpawnShopNPC,
        new SpawnShopNPCRequest(row.Id), "snd/temple", player => DevelopmentRules.RaiseTemple(player, row.Id));

    private void Raise(AttributeBlock row, List<GoodsEntry> price, EOpCode code, RequestMessage request, string sound, Func<PlayerData, string> rule) =>
        Spend(price, code, request, rule, () =>
        {
            AudioPoolManager.Instance.PlaySound(sound);
            if (IsDestroyed) return;
            former = GivenBy(row);
            FxTarget.Play("fx/window/upgrade");
        });
}
