namespace Content;

/// <summary>Curves that several tables share.</summary>
internal static class Rise
{
    /// <summary>1 for the first so many levels, 2 for the next, and so on.</summary>
    public static int Every(int levels, int level) => (level + levels - 1) / levels;
}
