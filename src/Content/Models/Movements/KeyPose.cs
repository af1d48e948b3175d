namespace Content;

/// <summary>
/// A pose that a movement passes through, such as the end of a wind-up. What is left out stays as it is. Rotations are in degrees, such as Turned(back: 14) or,
/// for arms and legs, Swung(forward: 44). <see cref="KeyPoses.Blend"/> and <see cref="KeyPoses.Combine"/> make a movement of key poses.
/// </summary>
public sealed record KeyPose
{
    /// <summary>Distance by which the whole figure moves, such as Up(0.2f) for a jump.</summary>
    public Vector3? Offset { get; init; }

    /// <summary>Direction in which the left arm stretches, such as Up(1).Ahead(0.5f), whatever the body does.</summary>
    public Vector3? ReachL { get; init; }

    /// <inheritdoc cref="ReachL"/>
    public Vector3? ReachR { get; init; }

    /// <summary>Rotation of what the left hand holds, seen from the figure, whatever the arm does.</summary>
    public Vector3? AimL { get; init; }

    /// <inheritdoc cref="AimL"/>
    public Vector3? AimR { get; init; }

    // All others are rotations, seen from the part that carries them: an arm from the body, a hand from its arm. Tool is what the right hand holds. Tail, Wing
    // and Extra are different things for each figure, such as a backpack or a book.

    public Vector3? Body { get; init; }
    public Vector3? Head { get; init; }
    public Vector3? Hair { get; init; }
    public Vector3? ArmL { get; init; }
    public Vector3? HandL { get; init; }
    public Vector3? ArmR { get; init; }
    public Vector3? HandR { get; init; }
    public Vector3? Tool { get; init; }
    public Vector3? LegL { get; init; }
    public Vector3? FootL { get; init; }
    public Vector3? LegR { get; init; }
    public Vector3? FootR { get; init; }
    public Vector3? Cape { get; init; }
    public Vector3? CapeEnd { get; init; }
    public Vector3? Tail { get; init; }
    public Vector3? TailEnd { get; init; }
    public Vector3? WingL { get; init; }
    public Vector3? WingR { get; init; }
    public Vector3? Extra { get; init; }

    /// <summary>The same pose with left and right exchanged: what the right arm did, the left one does.</summary>
    public KeyPose Mirrored()
    {
        return new()
        {
            Offset = Opposite(Offset), ReachL = Opposite(ReachR), ReachR = Opposite(ReachL), AimL = Turn(AimR), AimR = Turn(AimL),
            Body = Turn(Body), Head = Turn(Head), Hair = Turn(Hair), ArmL = Turn(ArmR), ArmR = Turn(ArmL), HandL = Turn(HandR), HandR = Turn(HandL),
            Tool = Turn(Tool), LegL = Turn(LegR), LegR = Turn(LegL), FootL = Turn(FootR), FootR = Turn(FootL),
            Cape = Turn(Cape), CapeEnd = Turn(CapeEnd), Tail = Turn(Tail), TailEnd = Turn(TailEnd),
            WingL = Turn(WingR), WingR = Turn(WingL), Extra = Turn(Extra),
        };

        // Subtracted from 0, because -0 differs from 0 in the bytes of the files.
        static Vector3? Opposite(Vector3? position) => position is { } p ? p with { X = 0 - p.X } : null;
        static Vector3? Turn(Vector3? angles) => angles is { } a ? new(a.X, 0 - a.Y, 0 - a.Z) : null;
    }

    /// <summary>The rotations of all bones that this pose names, without the body.</summary>
    internal IEnumerable<(Bone Bone, Vector3 Angles)> Limbs
    {
        get
        {
            (Bone, Vector3?)[] limbs =
            [
                (Bone.Head, Head), (Bone.Hair, Hair), (Bone.ArmL, ArmL), (Bone.HandL, HandL), (Bone.ArmR, ArmR), (Bone.HandR, HandR), (Bone.Tool, Tool),
                (Bone.LegL, LegL), (Bone.FootL, FootL), (Bone.LegR, LegR), (Bone.FootR, FootR), (Bone.Cape, Cape), (Bone.CapeEnd, CapeEnd),
                (Bone.Tail, Tail), (Bone.TailEnd, TailEnd), (Bone.WingL, WingL), (Bone.WingR, WingR), (Bone.Extra, Extra),
            ];
            foreach (var (bone, angles) in limbs)
                if (angles is { } value) yield return (bone, value);
        }
    }
}

public static class KeyPoses
{
    /// <summary>
    /// Moves the figure towards each of these key poses, by its weight: 0 changes nothing, 1 gives the key pose. The body turns further than it already does,
    /// and the face keeps looking ahead.
    /// </summary>
    public static Pose Blend(this Pose p, params (KeyPose Key, float Weight)[] keys)
    {
        // In this order, because arms depend on how the body is turned, and what the hands hold depends on both.
        foreach (var (key, weight) in keys)
        {
            if (key.Offset is { } offset) p[Bone.Root].Offset += offset * weight;
            if (key.Body is { } body) p.Twist(body, weight);
        }
        foreach (var (key, weight) in keys)
        {
            if (key.ReachL is { } reachL) p.Reach(Bone.ArmL, reachL, weight);
            if (key.ReachR is { } reachR) p.Reach(Bone.ArmR, reachR, weight);
            foreach (var (bone, angles) in key.Limbs) p.RotateTo(bone, angles, weight);
        }
        foreach (var (key, weight) in keys)
        {
            if (key.AimL is { } aimL) p.Aim(Bone.HandL, aimL, weight);
            if (key.AimR is { } aimR) p.Aim(Bone.Tool, aimR, weight);
        }
        return p;
    }

    /// <summary>
    /// Adds up the rotations of these key poses, each times its weight, and sets the bones to the sums. Usually the first key pose is a stance with the weight
    /// 1, and the others say how far the bones turn from there. Bones that no key pose names stay as they are. Reach and Aim have no effect here.
    /// </summary>
    public static Pose Combine(this Pose p, params (KeyPose Key, float Weight)[] keys)
    {
        if (Offsets(keys) is { Count: > 0 } offsets) p[Bone.Root].Offset = Sum(offsets);
        foreach (var joint in Rotations(keys)) p[joint.Key].Angles = Sum([.. joint]);
        return p;
    }

    /// <summary>The same as <see cref="Combine"/>, but turns the bones further than they are.</summary>
    public static Pose Add(this Pose p, params (KeyPose Key, float Weight)[] keys)
    {
        p[Bone.Root].Offset += Sum(Offsets(keys));
        foreach (var joint in Rotations(keys)) p[joint.Key].Angles += Sum([.. joint]);
        return p;
    }

    private static List<(Vector3 Value, float Weight)> Offsets((KeyPose Key, float Weight)[] keys) =>
        [.. keys.Where(k => k.Key.Offset != null).Select(k => (k.Key.Offset!.Value, k.Weight))];

    private static ILookup<Bone, (Vector3 Value, float Weight)> Rotations((KeyPose Key, float Weight)[] keys)
    {
        var bodies = keys.Where(k => k.Key.Body != null).Select(k => (Bone: Bone.Body, Angles: k.Key.Body!.Value, k.Weight));
        var limbs = keys.SelectMany(k => k.Key.Limbs, (k, limb) => (limb.Bone, limb.Angles, k.Weight));
        return bodies.Concat(limbs).ToLookup(part => part.Bone, part => (part.Angles, part.Weight));
    }

    private static Vector3 Sum(List<(Vector3 Value, float Weight)> parts)
    {
        return new(Along(v => v.X), Along(v => v.Y), Along(v => v.Z));

        // Zeros are left out: adding them would turn -0 into 0, and files that are equal would differ in their bytes.
        float Along(Func<Vector3, float> axis) => parts.Where(part => axis(part.Value) != 0).Select(part => axis(part.Value) * part.Weight)
            .DefaultIfEmpty().Aggregate((a, b) => a + b);
    }
}
