namespace Client;

/// <summary>An affix of a piece of equipment as it is told. Its place decides from which level on it works.</summary>
/// <param name="Place">Among the affixes of the piece, from 0.</param>
/// <param name="Quality">Whose colour it has.</param>
/// <param name="IsOpen">The piece has reached its level.</param>
/// <param name="Text">What it does, and what it waits for.</param>
public readonly record struct AffixLine(int Place, EItemQuality Quality, bool IsOpen, string Text)
{
    public static IEnumerable<AffixLine> AllOf(PackageItemData piece) =>
        Enumerable.Range(0, piece.EquipExt.Affixes.Count).Select(place => Of(piece, place)).OfType<AffixLine>();

    /// <summary>None for what the tables do not know.</summary>
    public static AffixLine? Of(PackageItemData piece, int place)
    {
        if (EquipAffixConfigTable.Instance.Get(piece.EquipExt.Affixes.ElementAtOrDefault(place)) is not { } affix) return null;
        var isCard = affix.MagicId > 0;
        if ((isCard ? MagicConfigTable.Instance.Get(affix.MagicId, 1)?.Desc : affix.Desc) is not { } desc) return null;
        var (texts, level) = (LanguageManager.Instance, HeroAttributeCalc.GetAffixLevel(place));
        var isOpen = piece.EquipExt.Level >= level;
        var text = texts.GetValue(desc);
        if (!isOpen) text = texts.LanguageFormat(isCard ? "gear.card.locked" : "gear.affix.locked", text, level);
        return new AffixLine(place, (EItemQuality)affix.Quality, isOpen, text);
    }
}
