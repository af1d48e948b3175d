namespace Data;

/// <summary>Heroes: their items and units have the same ids. Their elements repeat in this order: fire, ice, lightning, poison, wind.</summary>
public static class HeroIds
{
    public const int Ember = 1000, Frost = 1010, Volt = 1020, Thistle = 1030, Zephyr = 1040, Blaze = 1050, Rime = 1060, Coil = 1070, Briar = 1080, Gale = 1090;
    public const int Cinder = 1100, Floe = 1110, Arc = 1120, Basil = 1130, Kite = 1140, Pepper = 1150, Boreal = 1160, Bolt = 1170, Morel = 1180;

    /// <summary>The skin of a hero, which has the id after his.</summary>
    public static int SkinOf(int hero) => hero + 1;
}
