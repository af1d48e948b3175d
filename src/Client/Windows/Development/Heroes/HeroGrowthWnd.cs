namespace Client;

/// <summary>Base class of the dialogs that make a hero stronger: shows his attributes, what the next level or star adds to them, and its price.</summary>
public abstract class HeroGrowthWnd : WindowComponent
{
    private const float CountTime = 0.6f;

    public UIText TextName = null!, TextQuality = null!;
    public AttribCard TextHealth = null!, TextDamage = null!, TextDefense = null!;
    public PriceItem RewardItemStrengthen = null!;
    public EffectPlayer FxTarget = null!;

    /// <summary>The values that were shown last, from which new ones count up.</summary>
    private AttributeSet? shown;

    protected PackageItemData Hero { get; private set; } = null!;

    protected int Element => UnitConfigTable.Instance.Get(Hero.ConfigId)?.Element ?? 0;

    /// <summary>Price of the next level or star.</summary>
    protected abstract List<GoodsEntry> Price { get; }

    /// <summary>Rows of the current level or star and of the next one. Their difference is shown as the gain.</summary>
    protected abstract (AttributeBlock? Now, AttributeBlock? Next) Steps { get; }

    /// <summary>Attributes to show besides health, damage and defence.</summary>
    protected abstract (AttribCard Card, EPA Attribute)[] OwnValues { get; }

    public void Bind(PackageItemData item)
    {
        Hero = item;
        Show();
    }

    protected virtual void Show()
    {
        if (Hero.Config is not { } row) return;
        var quality = (EItemQuality)row.Quality;
        TextName.Key = row.Name;
        TextQuality.Text = UIHelper.GetQualityName(quality);
        TextQuality.Tone = QualityColors.GetTone(quality);
        RewardItemStrengthen.Show(Price);
        CountValues();
    }

    /// <summary>Shows the new values, which count up while the hero cheers.</summary>
    protected void Celebrate(string effect)
    {
        Show();
        FxTarget.Play(effect);
        Window<HeroSelectWnd>.Instance?.Cheer();
    }

    private void CountValues()
    {
        Tweens.Kill(this);
        var own = HeroAttributeCalc.ComputeBaseHeroAttributes(Hero.ConfigId, Hero.EquipExt.Level, Hero.EquipExt.Star);
        var (now, next) = Steps;
        var before = shown;
        shown = own;
        if (before is null) Write(share: 1);
        else Tweens.Value(0f, 1f, CountTime, Write).Ease(Ease.OutQuad).Id(this);

        void Write(float share)
        {
            foreach (var (card, attribute) in (ReadOnlySpan<(AttribCard, EPA)>)
                [(TextHealth, EPA.Health), (TextDamage, EPA.Damage), (TextDefense, EPA.Defense), .. OwnValues])
            {
                var from = before?[attribute] ?? 0;
                var gain = now is null || next is null ? 0 : next[attribute] - now[attribute];
                card.Show(attribute, from + (int)((own[attribute] - from) * share), gain);
            }
        }
    }
}
