namespace Engine;

/// <summary>Flat shapes that the shader mark.fs draws. It has a case for each, in the same order. Some have a form: a number that changes the shape.</summary>
public enum Mark
{
    Glow,
    Shadow,

    /// <summary>A disc that warns of a coming blow. It fills up as the form goes from 0 to 1.</summary>
    Warning,

    /// <summary>The ring of a shock wave.</summary>
    Shock,
    Slash,
    Star,

    /// <summary>A line of lightning, along y.</summary>
    Bolt,

    /// <summary>A small round cloud.</summary>
    Puff,

    /// <summary>On the ground: jagged frost at form 0, round drops at 1.</summary>
    Splash,

    /// <summary>The ring at a hero's feet, with an arrow ahead.</summary>
    Feet,

    /// <summary>A trail along y: it is bright at its head, where y is largest, and fades towards the other end.</summary>
    Trail,

    /// <summary>A soft line along y.</summary>
    Band,

    /// <summary>A disc, a ring or a sector of either. <see cref="Marks.DiscForm"/> calculates its form.</summary>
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
