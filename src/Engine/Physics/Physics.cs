using Jitter2;

namespace Engine;

/// <summary>Moves the bodies, and finds colliders for the game. Colliders are also found while the bodies are paused.</summary>
public static partial class Physics
{
    public static readonly Vector3 DefaultGravity = new(0, -30, 0);

    /// <summary>Speed in units per second. Drops and others without a <see cref="Body"/> come to rest at a small multiple of it.</summary>
    public const float SleepThreshold = 0.005f;

    /// <summary>Distance, in units, that drops and others without a <see cref="Body"/> keep from a surface.</summary>
    public const float ContactOffset = 0.01f;

    /// <summary>Rigid bodies whose transforms have changed since the last step or query.</summary>
    internal static readonly List<Solid> Moved = [];

    internal static readonly List<Body> Bodies = [];
    internal static readonly List<Collider> Colliders = [];
    internal static readonly List<WeldJoint> Welds = [];

    private static readonly List<WeldJoint> Broken = [];
    private static World? world;

    /// <summary>Whether bodies move. Off while a level is paused.</summary>
    public static bool Running { get; set; } = true;

    /// <summary>Set by the scene.</summary>
    public static Vector3 Gravity { get; set; } = DefaultGravity;

    internal static World World => world ??= NewWorld();

    internal static void Step(float seconds)
    {
        UpdateMovedSolids();
        foreach (var body in Bodies) body.BeforeStep(seconds);
        foreach (var weld in Welds) weld.BeforeStep();
        World.Step(seconds, multiThread: false);
        foreach (var body in Bodies) body.AfterStep(seconds);
        foreach (var weld in Welds)
        {
            if (weld.IsOverloaded(seconds)) Broken.Add(weld);
        }
        foreach (var weld in Broken) weld.Break();
        Broken.Clear();
        CollisionEvents.Notify();
        TriggerEvents.Notify();
    }

    internal static void Reset()
    {
        world?.Dispose();
        world = null;
        NonUnitPart.Reset();
        Moved.Clear();
        CollisionEvents.Reset();
        TriggerEvents.Reset();
        Running = true;
        Gravity = DefaultGravity;
    }

    /// <summary>Moves everything whose transform was changed by code to its new position in the physics world.</summary>
    private static void UpdateMovedSolids()
    {
        for (var i = 0; i < Moved.Count; i++) Moved[i].ReadTransform();
        Moved.Clear();
    }

    private static World NewWorld()
    {
        var filter = new CollisionFilter();
        return new World
        {
            AllowDeactivation = false,
            Gravity = default,
            BroadPhaseFilter = filter,
            NarrowPhaseFilter = filter,
            SolveMode = SolveMode.Deterministic,
        };
    }
}
