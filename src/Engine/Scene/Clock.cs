namespace Engine;

/// <summary>The times of this frame, in seconds.</summary>
public static class Clock
{
    private const float LongestDelta = 0.1f;

    private static double gathered, game, unscaled, sceneStart;
    private static float frameDelta;
    private static bool inStep;

    public static float TimeScale { get; set; } = 1;

    public static float FixedStep { get; set; } = 0.04f;

    /// <summary>Game time that passes in this frame; inside a fixed step, that of the step.</summary>
    public static float Delta => inStep ? FixedStep : frameDelta;

    public static float UnscaledDelta { get; private set; }

    /// <summary>Real time up to this frame.</summary>
    public static float Unscaled => (float)unscaled;

    /// <summary>The real time that one fixed step spans.</summary>
    public static float FixedUnscaled => TimeScale > 0 ? FixedStep / TimeScale : 0;

    public static float Game => (float)game;

    public static float SinceScene => (float)(game - sceneStart);

    /// <summary>How many frames have begun.</summary>
    public static int Frame { get; private set; }

    /// <summary>How far the gathered time has come towards the next step, 0 to 1.</summary>
    internal static float StepShare => FixedStep > 0 ? (float)(gathered / FixedStep) : 0;

    internal static double GameExact => game;

    internal static double UnscaledExact => unscaled;

    internal static void Advance(float realSeconds)
    {
        Frame++;
        unscaled += realSeconds;
        UnscaledDelta = realSeconds;
        frameDelta = Math.Min(realSeconds, LongestDelta) * TimeScale;
        game += frameDelta;
        gathered += frameDelta;
    }

    /// <summary>Whether another fixed step is due; it then counts as running until <see cref="EndStep"/>.</summary>
    internal static bool BeginStep()
    {
        // A hair less than a whole step is a step: sums of frames are never exact.
        if (FixedStep <= 0 || gathered < FixedStep - 1e-6) return false;
        gathered = Math.Max(0, gathered - FixedStep);
        return inStep = true;
    }

    internal static void EndStep() => inStep = false;

    internal static void SceneStarted() => sceneStart = game;

    internal static void Reset()
    {
        (gathered, game, unscaled, sceneStart) = (0, 0, 0, 0);
        (TimeScale, FixedStep, UnscaledDelta, frameDelta, Frame, inStep) = (1, 0.04f, 0, 0, 0, false);
    }
}
