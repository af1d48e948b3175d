namespace Data;

/// <summary>Heroes, by item and unit alike. Their elements take turns: fire, ice, lightning, poison, wind, and fire again.</summary>
public static class HeroIds
{
    public const int Ember = 1000, Frost = 1010, Volt = 1020, Thistle = 1030, Zephyr = 1040, Blaze = 1050, Rime = 1060, Coil = 1070, Briar = 1080, Gale = 1090;
    public const int Cinder = 1100, Floe = 1110, Arc = 1120, Basil = 1130, Kite = 1140, Pepper = 1150, Boreal = 1160, Bolt = 1170, Morel = 1180;

    /// <summary>A skin has the next number.</summary>
    public static int SkinOf(int hero) => hero + 1;
}
