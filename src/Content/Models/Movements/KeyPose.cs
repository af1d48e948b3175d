namespace Content;

/// <summary>
/// A pose that a movement passes through, such as the end of a wind-up. Parts that are left out stay as they are. Arms take a direction, such as
/// Up(1).Ahead(0.5f); all others take a rotation, such as Turned(back: 14) or, for legs, Swung(forward: 44).
/// </summary>
public sealed record KeyPose
{
    /// <summary>Rotation by which the body turns further. The face keeps looking ahead.</summary>
    public Vector3 Body { get; init; }

    public Vector3? ArmL { get; init; }
    public Vector3? ArmR { get; init; }
    public Vector3? LegL { get; init; }
    public Vector3? LegR { get; init; }
    public Vector3? Hair { get; init; }
    public Vector3? Tail { get; init; }

    /// <summary>Rotation of what the right hand holds, seen from the figure, whatever its arm does.</summary>
    public Vector3? Tool { get; init; }
}

public static class KeyPoses
{
    /// <summary>Blends into each of these key poses, by its weight: 0 changes nothing, 1 gives the key pose.</summary>
    public static Pose Blend(this Pose p, params (KeyPose Key, float Weight)[] keys)
    {
        // In this order, because arms depend on how the body is turned, and the tool depends on both.
        foreach (var (key, weight) in keys) p.Twist(key.Body, weight);
        foreach (var (key, weight) in keys)
        {
            if (key.ArmL is { } armL) p.Reach(Bone.ArmL, armL, weight);
            if (key.ArmR is { } armR) p.Reach(Bone.ArmR, armR, weight);
            if (key.LegL is { } legL) p.RotateTo(Bone.LegL, legL, weight);
            if (key.LegR is { } legR) p.RotateTo(Bone.LegR, legR, weight);
            if (key.Hair is { } hair) p.RotateTo(Bone.Hair, hair, weight);
            if (key.Tail is { } tail) p.RotateTo(Bone.Tail, tail, weight);
        }
        foreach (var (key, weight) in keys)
            if (key.Tool is { } tool) p.Aim(Bone.Tool, tool, weight);
        return p;
    }
}
