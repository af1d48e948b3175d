namespace Content;

public enum Element
{
    None,
    Fire,
    Ice,
    Lightning,
    Poison,
    Wind,
}

/// <summary>Somebody or something to be seen: who it is, how it fights or moves, and the recipe that builds it.</summary>
/// <param name="Address">By which the game asks for its model.</param>
/// <param name="Recipe">Takes the detail: 1 for portraits, less for battle (<see cref="CastGroup.Detail"/>).</param>
public sealed record Figure(string Address, string Name, Element Element, Way Way, Func<float, Sculpt> Recipe)
{
    /// <summary>The element's colour, or the night's for those without.</summary>
    public string Colour => Element switch
    {
        Element.Fire => Palette.Fire,
        Element.Ice => Palette.Ice,
        Element.Lightning => Palette.Lightning,
        Element.Poison => Palette.Poison,
        Element.Wind => Palette.Wind,
        _ => "#A99BEA",
    };
}

/// <summary>Figures that belong together.</summary>
/// <param name="Detail">How finely they are built for battle.</param>
public sealed record CastGroup(string Name, float Detail, params Figure[] Figures);
