namespace Engine;

/// <summary>The flat shapes that the shader of marks computes, by number. Some take a free number, here called form.</summary>
public enum Mark
{
    Glow,
    Shadow,

    /// <summary>A warning disc that fills up to the form, 0 to 1.</summary>
    Warning,
    Shock,
    Slash,
    Star,

    /// <summary>A line of lightning, along y.</summary>
    Bolt,
    Puff,

    /// <summary>On the ground: jagged frost at form 0, round drops at 1.</summary>
    Splash,

    /// <summary>The ring at a hero's feet, with an arrow ahead.</summary>
    Feet,

    /// <summary>Fades along y, its head at the end.</summary>
    Trail,

    /// <summary>A soft line along y.</summary>
    Band,

    /// <summary>A disc, a ring or a piece of one; the form is made by <see cref="Marks.Piece"/>.</summary>
    Disc,

    /// <summary>Its outline, faintly filled; the same form.</summary>
    DiscOutline,

    /// <summary>Along y, with a bright front; the form is its length for each unit of width.</summary>
    Strip,

    /// <summary>Its outline, faintly filled; the same form.</summary>
    StripOutline,

    /// <summary>A needle of light along y, thickest near its head.</summary>
    Spark,
    Heart,
}
