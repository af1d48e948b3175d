namespace Core;

/// <summary>How much the pools keep, and how they let go of it. Times are in milliseconds.</summary>
public static class ZPoolConfig
{
    public const int MAX_OBJ_COUNT = 1024;
    public const int GC_OBJ_STEP = 64;
    public const long GC_OBJ_INTERVAL = 5000;

    /// <summary>A size of arrays still takes one more while it holds this many.</summary>
    public const int MAX_ARR_COUNT = 64;
    public const int GC_ARR_STEP = 4;
    public const long GC_ARR_INTERVAL = 5000;
}
