namespace Client;

/// <summary>Text style of one kind of hit result.</summary>
/// <param name="Style">Style of the text.</param>
/// <param name="Tone">Colour of the text; null for that of the style.</param>
/// <param name="Word">Language key of a word that is shown before the number, or instead of it.</param>
/// <param name="HasNumber">Whether the amount is shown.</param>
/// <param name="Sign">Text directly before the number, such as a plus.</param>
public sealed record HitTextStyle(string Style, string? Tone = null, string? Word = null, bool HasNumber = true, string Sign = "")
{
    private const string Toned = "hit toned";

    private static readonly HitTextStyle Plain = new("hit");

    public static HitTextStyle Of(ECombatResult result) => Styles.GetValueOrDefault(result, Plain);

    private static readonly Dictionary<ECombatResult, HitTextStyle> Styles = new()
    {
        [ECombatResult.RECOVERY] = new(Toned, "green", Sign: "+"),
        [ECombatResult.VAMPIRE] = new(Toned, "green", Sign: "+"),
        [ECombatResult.SHIELD] = new(Toned, "blue", Sign: "+"),
        [ECombatResult.CRITICAL] = new("crit", Word: "hit.critical"),
        [ECombatResult.BURN] = new(Toned, "fire"),
        [ECombatResult.POISON] = new(Toned, "poison"),
        [ECombatResult.LIGHTNING] = new(Toned, "lightning"),
        [ECombatResult.ELEMENT_FIRE] = new(Toned, "fire", "element.1"),
        [ECombatResult.ELEMENT_ICE] = new(Toned, "ice", "element.2"),
        [ECombatResult.ELEMENT_LIGHTNING] = new(Toned, "lightning", "element.3"),
        [ECombatResult.ELEMENT_POISON] = new(Toned, "poison", "element.4"),
        [ECombatResult.ELEMENT_WIND] = new(Toned, "wind", "element.5"),
        [ECombatResult.GOD] = new(Toned, "gold", "hit.immune", HasNumber: false),
        [ECombatResult.DODGE] = new(Toned, "snow", "hit.dodge", HasNumber: false),
        [ECombatResult.MISS] = new(Toned, "snow", "hit.miss", HasNumber: false),

        // Conditions that the unit has just got. BURN and POISON above are the damage that two of them do.
        [ECombatResult.SlowDown] = new(Toned, "ice", "hit.slow", HasNumber: false),
        [ECombatResult.Burn] = new(Toned, "fire", "hit.burn", HasNumber: false),
        [ECombatResult.Poison] = new(Toned, "poison", "hit.poison", HasNumber: false),
        [ECombatResult.Blind] = new(Toned, "snow", "hit.blind", HasNumber: false),
        [ECombatResult.Weak] = new(Toned, "leather", "hit.weak", HasNumber: false),
        [ECombatResult.Dizzy] = new(Toned, "lightning", "hit.dizzy", HasNumber: false),
        [ECombatResult.Freeze] = new(Toned, "ice", "hit.freeze", HasNumber: false),
    };

    public string Write(long amount)
    {
        if (!HasNumber) return LanguageManager.Instance.GetValue(Word);
        var number = Sign + UIHelper.FormatShortNumber(amount);
        return Word is null ? number : $"{LanguageManager.Instance.GetValue(Word)} {number}";
    }
}
