namespace Engine;

/// <summary>Flat shapes that the shader of marks computes, in the order of its cases. For some, an extra number changes the shape: the form.</summary>
public enum Mark
{
    Glow,
    Shadow,

    /// <summary>A disc that warns of a coming blow. It fills up as the form goes from 0 to 1.</summary>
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

    /// <summary>A trail along y: it is bright at its head, where y is largest, and fades towards the other end.</summary>
    Trail,

    /// <summary>A soft line along y.</summary>
    Band,

    /// <summary>A disc, a ring or a sector of one. <see cref="Marks.DiscForm"/> makes its form.</summary>
    Disc,

    /// <summary>The outline of a <see cref="Disc"/>, faintly filled. The form is the same.</summary>
    DiscOutline,

    /// <summary>A strip along y with a bright front end. The form is its length divided by its width.</summary>
    Strip,

    /// <summary>The outline of a <see cref="Strip"/>, faintly filled. The form is the same.</summary>
    StripOutline,

    /// <summary>A needle of light along y, thickest near its head.</summary>
    Spark,
    Heart,
}
