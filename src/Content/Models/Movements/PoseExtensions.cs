namespace Content;

/// <summary>Helpers for the poses of all figures that have the heroes' bones.</summary>
public static class PoseExtensions
{
    /// <summary>The left shoulder, about which <see cref="Body"/> lets the arm turn.</summary>
    private static readonly Vector3 ShoulderL = Left(0.21f).Up(0.73f);

    /// <summary>Direction from the shoulder to the hand while the arm hangs.</summary>
    private static readonly Vector3 RestDirectionL = Vector3.Normalize(Body.GripL - ShoulderL),
        RestDirectionR = RestDirectionL with { X = -RestDirectionL.X };

    /// <summary>Stretches an arm in this direction, such as Up(1).Ahead(0.5f), whatever the body does.</summary>
    public static Pose Reach(this Pose p, Bone arm, Vector3 direction, float weight = 1)
    {
        if (weight <= 0) return p;
        direction = Vector3.Normalize(direction);
        Vector3 rest = arm == Bone.ArmL ? RestDirectionL : RestDirectionR, axis = Vector3.Cross(rest, direction);
        var rotation = Quaternion.Normalize(new(axis, 1 + Vector3.Dot(rest, direction))); // the shortest way from the one to the other
        return p.Aim(arm, rotation, weight).RotateTo(arm == Bone.ArmL ? Bone.HandL : Bone.HandR, Vector3.Zero, weight);
    }

    /// <summary>Turns the body further, such as by Turned(forward: 20), and the head most of the way back, so that the face looks nearly ahead.</summary>
    public static Pose Twist(this Pose p, Vector3 rotation, float weight = 1)
    {
        p[Bone.Body].Angles += rotation * weight;
        p[Bone.Head].Angles -= rotation * new Vector3(0.6f, 0.85f, 0.6f) * weight;
        return p;
    }

    /// <summary>Turns what was swung: Swung(forward: 90).Turned(left: 30) is an arm that points ahead, and a little to the left.</summary>
    public static Vector3 Turned(this Vector3 rotation, float? left = null, float? right = null) =>
        rotation with { Y = Directions.Turned(left: left, right: right).Y };

    /// <summary>Turns these bones as far to the right as they are turned to the left, or the reverse: for a blow that comes back from the other side.</summary>
    public static Pose TurnOtherWay(this Pose p, params Bone[] bones)
    {
        foreach (var bone in bones) p[bone].Angles.Y *= -1;
        return p;
    }

    /// <summary>Shows the closed eyes that <see cref="Body.HiddenClosedEyes"/> adds, or hides them inside the head.</summary>
    public static Pose CloseEyes(this Pose p, bool isClosed = true)
    {
        p[Body.ClosedEyes] = p[Bone.Head];
        if (isClosed) p[Body.ClosedEyes].Scale /= Body.HiddenEyeScale;
        return p;
    }
}
