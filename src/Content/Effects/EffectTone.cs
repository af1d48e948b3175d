namespace Content;

/// <summary>Three shades of a colour, which the variants of an effect differ in.</summary>
public sealed record EffectTone(string Light, string Main, string Deep)
{
    /// <summary>
    /// Colours of elements, attacks without an element (steel), monsters (foe), dust and plants. Lightning has violet edges: without them its light could not
    /// be seen on a bright floor.
    /// </summary>
    public static readonly EffectTone
        Fire = new("#FFC25A", "#FF7A22", "#F0361C"), Ice = new("#D8F6FF", "#59C8FF", "#2F86E8"), Lightning = new("#FFF6A0", "#FFDF1F", "#5A1FF0"),
        Poison = new("#E2F77A", "#9BE336", "#5E9A1E"), Wind = new("#C8FFE6", "#45D6A8", "#12796E"),
        Steel = new("#FFFFFF", "#FFC878", "#FFA62E"), Foe = new("#FFE3EE", "#FF3D7F", "#B0124E"), Dust = new("#E8DCCB", "#B79F90", "#7C6A7C"),
        Petals = new("#FFE6E0", "#FFB9BE", "#E890A8"), Leaves = new("#FFD06A", "#F09038", "#B8502A");

    /// <summary>Colours of the qualities from fine to divine, of gold and of blossoms in spring.</summary>
    public static readonly EffectTone
        Fine = new("#B4F57A", "#4FC244", "#1C7436"), Rare = new("#86D8FF", "#2F93F2", "#1C4DB0"), Epic = new("#DDA6FF", "#A24BF0", "#5B1FA8"),
        Legendary = new("#FFD774", "#FF9420", "#B84A0A"), Mythic = new("#FF8F75", "#EE2F3F", "#8E102C"),
        Divine = new("#FFC2EC", "#FF5DB8", "#B01C7C"), Gold = new("#FFF0A0", "#FFC64B", "#C85A0C"), Petal = new("#FFE8F0", "#FF9EC4", "#E8558F");

    /// <summary>Replaces $light, $main and $deep in the pattern of an effect by the three shades.</summary>
    public string Fill(string pattern) => pattern.Replace("$light", Light).Replace("$main", Main).Replace("$deep", Deep);
}
