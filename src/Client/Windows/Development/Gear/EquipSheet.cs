namespace Client;

/// <summary>A piece of equipment in full: its level, what it gives, its affixes and its sockets.</summary>
public sealed class EquipSheet : UIView
{
    private const string Sparks = "fx/window/upgrade";

    private static readonly EPA[] Told =
    [
        EPA.Health, EPA.Damage, EPA.Defense, EPA.Dodge, EPA.CriticalProbability, EPA.CriticalDamage, EPA.ReductionCoefficient,
        EPA.ReductionBreakCoefficient, EPA.AbsorbCoefficient, EPA.CoolDownCoefficient, EPA.MoveSpeed, EPA.AttackSpeed,
        EPA.RevertHealthCoefficient, EPA.RevertExpCoefficient, EPA.FireDamage,
    ];

    public UIText TextName = null!, TextQuality = null!, TextLevel = null!, TextAdditionalAttrib = null!, TextAffixAttrib = null!;
    public PackageItem PackageItem = null!;
    public EffectPlayer Burst = null!;
    public UIFlow GridAdditionalAttrib = null!, GridAffixAttrib = null!;
    public UIQualityItem UIQualityItemBasicAttrib = null!, UIQualityItemAdditionalAttrib = null!, UIQualityItemAffixAttrib = null!;
    public SocketItem[] SocketItems = null!;

    /// <summary>Open sockets ask for runes.</summary>
    public bool IsOwn;

    /// <summary>A tap on an open socket.</summary>
    public UIEvent PointerClick = new();

    /// <summary>The name of a piece, with what its refinement has made of it.</summary>
    public static string NameOf(PackageItemData piece)
    {
        var (texts, refinement) = (LanguageManager.Instance, EquipRefinementConfigTable.Instance.Get(piece.EquipExt.RefinementId));
        var name = texts.GetValue(piece.Config?.Name);
        return refinement is null ? name : texts.LanguageFormat(refinement.Name, name);
    }

    /// <summary>Shows a piece as it is now. Values that have grown since the last time are counted up.</summary>
    public void Bind(PackageItemData piece)
    {
        var quality = (EItemQuality)(piece.Config?.Quality ?? 0);
        this.Tone = QualityColors.GetTone(quality);
        (TextName.Text, TextQuality.Text) = (NameOf(piece), UIHelper.GetQualityName(quality));
        TextLevel.Text = LanguageManager.Instance.LanguageFormat("gear.level", piece.EquipExt.Level, DevelopmentRules.GetTopLevel(piece));
        PackageItem.Bind(piece);
        (PackageItem.Equiped, PackageItem.Rune) = (false, false);

        var (values, bonus) = (HeroAttributeCalc.GetEquipmentValues(piece), HeroAttributeCalc.GetEquipmentBonus(piece));
        Show(UIQualityItemBasicAttrib, values.Basic, bonus.Basic, IsOwn ? HeroAttributeCalc.GetNextLevel(piece) : null);
        Show(UIQualityItemAdditionalAttrib, values.Refinement, bonus.Refinement);
        TextAdditionalAttrib.SetActive(values.Refinement is not null);
        GridAdditionalAttrib.SetActive(values.Refinement is not null);

        var affixes = AffixLine.AllOf(piece).ToList();
        UIQualityItemAffixAttrib.Fill(affixes, static (row, affix) => row.Show(affix));
        TextAffixAttrib.SetActive(affixes.Count > 0);
        GridAffixAttrib.SetActive(affixes.Count > 0);
        foreach (var (place, socket) in SocketItems.Index()) socket.Bind(piece, place, IsOwn);
    }

    /// <summary>The piece has grown.</summary>
    public void Cheer()
    {
        Burst.Play(Sparks);
        PackageItem.RestartTweens();
    }

    private static void Show(UIQualityItem template, AttributeSet? values, int bonus, AttributeSet? next = null) =>
        template.Fill(Told.Where(one => values?[one] > 0), (row, one) => row.Show(one, values!, bonus, next is null ? 0 : next[one] - values![one]));

    private void OnClickSocketItem() => PointerClick.Raise(Object);
}
