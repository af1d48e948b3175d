namespace Engine;

/// <summary>Values for <see cref="Renderer.SortingOrder"/>. Figures hide each other by their distance, all else by this order alone.</summary>
public static class DrawOrder
{
    public const int Ground = -300, Shadows = -200, Marks = -100, Things = -50, Figures = 0, Effects = 100;
}
