namespace Client;

/// <summary>Colours and tones of item qualities and elements, and the tints of units under an effect.</summary>
public static class QualityColors
{
    public static readonly Vector4 QualityWhite = Bytes(255, 255, 255), QualityGreen = Bytes(79, 255, 79), QualityBlue = Bytes(79, 79, 255),
        QualityPurple = Bytes(198, 77, 255), QualityOrange = Bytes(255, 165, 0), QualityRed = Bytes(255, 0, 0), QualityPhantom = Bytes(255, 20, 147);

    public static readonly Vector4 DefaultWhite = Bytes(255, 255, 255), TextLocked = Bytes(188, 199, 255);

    public static readonly Vector4 TintSlowDown = Bytes(0, 255, 255), TintFreeze = Bytes(0, 65, 255), TintBurn = Bytes(255, 135, 0),
        TintPoison = Bytes(0, 255, 50), FlashRest = Bytes(0, 0, 0), FlashStart = Bytes(255, 255, 255);

    private static readonly Vector4[] Qualities = [QualityWhite, QualityGreen, QualityBlue, QualityPurple, QualityOrange, QualityRed, QualityPhantom];
    private static readonly string[] Tones = ["common", "fine", "rare", "epic", "legendary", "mythic", "divine"];
    private static readonly string[] Elements = ["steel", "fire", "ice", "lightning", "poison", "wind"];

    public static Vector4 GetColor(EItemQuality quality) => Has(quality) ? Qualities[(int)quality] : DefaultWhite;

    /// <summary>Tone of <c>styles.xml</c> for frames, cards and names of that quality.</summary>
    public static string GetTone(EItemQuality quality) => Has(quality) ? Tones[(int)quality] : Tones[0];

    /// <summary>Tone of an element, a value of <see cref="EElementType"/>; 0 stands for no element.</summary>
    public static string GetElementTone(int element) => Elements[element];

    private static bool Has(EItemQuality quality) => quality is >= EItemQuality.WHITE and <= EItemQuality.PHANTOM;

    private static Vector4 Bytes(float red, float green, float blue) => new(red / 255, green / 255, blue / 255, 1);
}
