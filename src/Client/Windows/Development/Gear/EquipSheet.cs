namespace Client;

/// <summary>Shows everything about a piece of equipment: its level, values, affixes and sockets.</summary>
public sealed class EquipSheet : UIView
{
    private const string Sparks = "fx/window/upgrade";

    /// <summary>Attributes that gear can have. Fire damage stands for the damage of all elements, which a piece raises together.</summary>
    private static readonly EPA[] ListedAttributes =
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

    /// <summary>Whether the player can develop the piece here: empty sockets are then marked, and the gain of the next level is shown.</summary>
    public bool IsOwn;

    /// <summary>Raised when an open socket is tapped.</summary>
    public UIEvent PointerClick = new();

    /// <summary>Returns the name of a piece, with the addition from its <see cref="EquipRefinementConfig"/>.</summary>
    public static string NameOf(PackageItemData piece)
    {
        var texts = LanguageManager.Instance;
        var refinement = EquipRefinementConfigTable.Instance.Get(piece.EquipExt.RefinementId);
        var name = texts.GetValue(piece.Config?.Name);
        return refinement is null ? name : texts.LanguageFormat(refinement.Name, name);
    }

    /// <summary>Shows a piece. Values that have grown since the last call count up.</summary>
    public void Bind(PackageItemData piece)
    {
        var quality = (EItemQuality)(piece.Config?.Quality ?? 0);
        this.Tone = QualityColors.GetTone(quality);
        TextName.Text = NameOf(piece);
        TextQuality.Text = UIHelper.GetQualityName(quality);
        TextLevel.Text = LanguageManager.Instance.LanguageFormat("gear.level", piece.EquipExt.Level, DevelopmentRules.GetMaxLevel(piece));
        PackageItem.Bind(piece);
        // These marks are for lists, which have no buttons and no sockets.
        PackageItem.Equiped = false;
        PackageItem.Rune = false;

        var values = HeroAttributeCalc.GetEquipmentValues(piece);
        var bonus = HeroAttributeCalc.GetEquipmentBonus(piece);
        Show(UIQualityItemBasicAttrib, values.Basic, bonus.Basic, IsOwn ? HeroAttributeCalc.GetNextLevel(piece) : null);
        Show(UIQualityItemAdditionalAttrib, values.Refinement, bonus.Refinement);
        TextAdditionalAttrib.SetActive(values.Refinement is not null);
        GridAdditionalAttrib.SetActive(values.Refinement is not null);

        var affixes = AffixLine.AllOf(piece).ToList();
        UIQualityItemAffixAttrib.Fill(affixes, static (row, affix) => row.Show(affix));
        TextAffixAttrib.SetActive(affixes.Count > 0);
        GridAffixAttrib.SetActive(affixes.Count > 0);
        foreach (var (index, socket) in SocketItems.Index()) socket.Bind(piece, index, IsOwn);
    }

    /// <summary>Plays an effect for a piece that was just upgraded.</summary>
    public void Cheer()
    {
        Burst.Play(Sparks);
        PackageItem.RestartTweens();
    }

    private static void Show(UIQualityItem template, AttributeSet? values, int bonus, AttributeSet? next = null) =>
        template.Fill(ListedAttributes.Where(attribute => values?[attribute] > 0), (row, attribute) =>
            row.Show(attribute, values!, bonus, next is null ? 0 : next[attribute] - values![attribute]));

    private void OnClickSocketItem() => PointerClick.Raise(Object);
}
