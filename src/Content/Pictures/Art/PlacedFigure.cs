namespace Content;

/// <summary>A figure in a painted picture, such as a hero, a tree or a building.</summary>
/// <param name="Name">One of the names in <see cref="Figures"/>.</param>
/// <param name="X">Position of the feet, in canvas units from the left edge.</param>
/// <param name="Y">Position of the feet, in canvas units from the upper edge.</param>
/// <param name="Scale">Canvas units per metre. Figures with the same scale have the right size beside each other.</param>
internal readonly record struct PlacedFigure(string Name, float X, float Y, float Scale)
{
    public Vector2 Feet => new(X, Y);
}
