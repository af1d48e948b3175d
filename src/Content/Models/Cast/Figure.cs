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

/// <summary>A figure, building or thing that has a model: its name, its movements, and the recipe that builds it.</summary>
/// <param name="Address">Address under which the game loads the model.</param>
/// <param name="Recipe">Takes the detail, a factor for the number of triangles: 1.4 for windows and pictures, otherwise <see cref="CastGroup.Detail"/>.</param>
public sealed record Figure(string Address, string Name, Element Element, MovementSet Movements, Func<float, Sculpt> Recipe)
{
    /// <summary>A building or thing that has no element and never moves.</summary>
    public Figure(string address, string name, Func<float, Sculpt> recipe) : this(address, name, Element.None, MovementSets.Still, recipe) { }

    /// <summary>The colour of the figure's element, or a pale violet if it has none.</summary>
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

/// <summary>A group of figures that are built with the same detail.</summary>
/// <param name="Detail">Factor for the number of triangles. Windows show heroes, skins and pets with more.</param>
public sealed record CastGroup(string Name, float Detail, params Figure[] Figures);
