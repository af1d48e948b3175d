namespace Engine;

/// <summary>What lies over what in the world. Ground, marks on it and effects hide each other by order alone, figures by their distance.</summary>
public static class DrawOrder
{
    public const int Sky = -400, Ground = -300, Shadows = -200, Marks = -100, Figures = 0, Effects = 100;
}
