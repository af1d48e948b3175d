namespace Engine;

/// <summary>The times of the current frame, in seconds.</summary>
public static class Clock
{
    /// <summary>Length of a fixed step, in seconds, unless something sets another one.</summary>
    public const float DefaultStep = 0.04f;

    /// <summary>Maximum number of real seconds by which one frame advances the game time, so that the game does not jump after a delay.</summary>
    private const float MaxDelta = 0.1f;

    /// <summary>Game time that no fixed step has covered yet.</summary>
    private static double accumulated;

    private static double game, unscaled, sceneStart;
    private static float frameDelta;
    private static bool inStep;

    public static float TimeScale { get; set; } = 1;

    /// <summary>Speed of effects that belong to no unit, such as snow, and of all trails; 1 is normal.</summary>
    public static float EffectScale { get; set; } = 1;

    public static float FixedStep { get; set; } = DefaultStep;

    /// <summary>Game time that passes in this frame. Within a fixed step, the length of the step.</summary>
    public static float Delta => inStep ? FixedStep : frameDelta;

    public static float UnscaledDelta { get; private set; }

    /// <summary>Real time from the start of the program to this frame.</summary>
    public static float Unscaled => (float)unscaled;

    /// <summary>Real time that one fixed step takes; 0 while the time scale is 0.</summary>
    public static float FixedUnscaled => TimeScale > 0 ? FixedStep / TimeScale : 0;

    /// <summary>Game time from the start of the program to this frame. It stops while the time scale is 0.</summary>
    public static float Game => (float)game;

    /// <summary>Game time since the scene was opened.</summary>
    public static float SinceScene => (float)(game - sceneStart);

    /// <summary>Time that passes in this frame for the effects that <see cref="EffectScale"/> slows down.</summary>
    internal static float EffectDelta => frameDelta * EffectScale;

    /// <summary>Number of frames since the program started.</summary>
    public static int Frame { get; private set; }

    /// <summary>How much of the next fixed step has already passed, 0 to 1.</summary>
    internal static float StepProgress => FixedStep > 0 ? (float)(accumulated / FixedStep) : 0;

    internal static double GameExact => game;

    internal static double UnscaledExact => unscaled;

    /// <summary>Real time that begins at 0 again after each period. It stays exact when the game has run for weeks, unlike <see cref="Unscaled"/>.</summary>
    public static float UnscaledWithin(float period) => (float)(unscaled % period);

    internal static void Advance(float realSeconds)
    {
        Frame++;
        unscaled += realSeconds;
        UnscaledDelta = realSeconds;
        frameDelta = Math.Min(realSeconds, MaxDelta) * TimeScale;
        game += frameDelta;
        accumulated += frameDelta;
    }

    /// <summary>Whether another fixed step is due. If so, it starts, and runs until <see cref="EndStep"/>.</summary>
    internal static bool BeginStep()
    {
        // Sums of frame times are never exact, so a step may start a tiny bit too early.
        if (FixedStep <= 0 || accumulated < FixedStep - 1e-6) return false;
        accumulated = Math.Max(0, accumulated - FixedStep);
        return inStep = true;
    }

    internal static void EndStep() => inStep = false;

    internal static void SceneStarted() => sceneStart = game;

    internal static void Reset()
    {
        accumulated = 0;
        game = 0;
        unscaled = 0;
        sceneStart = 0;
        TimeScale = 1;
        EffectScale = 1;
        FixedStep = DefaultStep;
        UnscaledDelta = 0;
        frameDelta = 0;
        Frame = 0;
        inStep = false;
    }
}
