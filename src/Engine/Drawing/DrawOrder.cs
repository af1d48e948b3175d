namespace Engine;

/// <summary>What lies over what in the world. Ground, marks on it and effects hide each other by order alone, figures by their distance.</summary>
public static class DrawOrder
{
    public const int Ground = -300, Shadows = -200, Marks = -100, Things = -50, Figures = 0, Effects = 100;
}
