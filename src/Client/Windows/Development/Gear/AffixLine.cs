namespace Client;

/// <summary>A line of text about an affix of a piece of equipment. The position of an affix decides at which level of the piece it starts to work.</summary>
/// <param name="Index">Index among the affixes of the piece, from 0.</param>
/// <param name="Quality">Quality whose colour the line has.</param>
/// <param name="IsOpen">Whether the piece has reached the level that the affix needs.</param>
/// <param name="Text">What the affix does and, as long as it is locked, which level it needs.</param>
public readonly record struct AffixLine(int Index, EItemQuality Quality, bool IsOpen, string Text)
{
    public static IEnumerable<AffixLine> AllOf(PackageItemData piece) =>
        Enumerable.Range(0, piece.EquipExt.Affixes.Count).Select(index => Of(piece, index)).OfType<AffixLine>();

    /// <summary>Returns null for affixes that the tables do not know.</summary>
    public static AffixLine? Of(PackageItemData piece, int index)
    {
        if (EquipAffixConfigTable.Instance.Get(piece.EquipExt.Affixes.ElementAtOrDefault(index)) is not { } affix) return null;
        var isCard = affix.MagicId > 0;
        if ((isCard ? MagicConfigTable.Instance.GetFirst(affix.MagicId)?.Desc : affix.Desc) is not { } desc) return null;
        var texts = LanguageManager.Instance;
        var level = HeroAttributeCalc.GetAffixLevel(index);
        var isOpen = piece.EquipExt.Level >= level;
        var text = texts.GetValue(desc);
        if (!isOpen) text = texts.LanguageFormat(isCard ? "gear.card.locked" : "gear.affix.locked", text, level);
        return new AffixLine(index, (EItemQuality)affix.Quality, isOpen, text);
    }
}
