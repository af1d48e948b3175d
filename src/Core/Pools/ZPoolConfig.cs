namespace Core;

/// <summary>How many unused objects the pools keep, and how many they would drop at once in which interval (milliseconds) if their timer ran.</summary>
public static class ZPoolConfig
{
    public const int MAX_OBJ_COUNT = 1024;
    public const int GC_OBJ_STEP = 64;
    public const long GC_OBJ_INTERVAL = 5000;

    /// <summary>Of each length, the pool keeps one array more than this.</summary>
    public const int MAX_ARR_COUNT = 64;
    public const int GC_ARR_STEP = 4;
    public const long GC_ARR_INTERVAL = 5000;
}
