namespace Content;

/// <summary>Numbers that rise by one every few levels, for several tables.</summary>
internal static class LevelSteps
{
    /// <summary>Divides the level and rounds up: 1 for the first levels, 2 for as many that follow, and so on.</summary>
    public static int Every(int levels, int level) => (level + levels - 1) / levels;
}
