namespace Content;

/// <summary>How a bone differs from its rest pose.</summary>
public struct Joint
{
    /// <summary>Rotation in degrees: x nods forward, y looks to the left, z tilts to the side.</summary>
    public Vector3 Angles;

    /// <summary>Distance from the rest position, in units.</summary>
    public Vector3 Offset;

    /// <summary>Factors for the size, along each axis.</summary>
    public Vector3 Scale;

    public readonly Quaternion Rotation => Compass.Rotation(Angles);
}

/// <summary>The pose of all bones at one moment. Movements write into it.</summary>
public sealed class Pose
{
    private readonly Joint[] joints = new Joint[Bones.Count];

    public Pose() => Clear();

    public ref Joint this[Bone bone] => ref joints[(int)bone];

    public Pose Clear()
    {
        Array.Fill(joints, new Joint { Scale = Vector3.One });
        return this;
    }

    /// <summary>Turns a bone towards these angles in degrees. Weight 0 changes nothing, 1 sets the angles.</summary>
    public Pose RotateTo(Bone bone, Vector3 rotation, float weight = 1)
    {
        this[bone].Angles = Vector3.Lerp(this[bone].Angles, rotation, weight);
        return this;
    }

    /// <summary>Blends into another pose: share 0 changes nothing, 1 gives the other pose.</summary>
    public Pose Mix(Pose other, float share)
    {
        for (var i = 0; i < joints.Length; i++)
        {
            ref var joint = ref joints[i];
            ref var goal = ref other.joints[i];
            joint.Angles = Compass.Degrees(Matrix4x4.CreateFromQuaternion(Quaternion.Slerp(joint.Rotation, goal.Rotation, share)));
            joint.Offset = Vector3.Lerp(joint.Offset, goal.Offset, share);
            joint.Scale = Vector3.Lerp(joint.Scale, goal.Scale, share);
        }
        return this;
    }

    /// <summary>The largest difference of any bone, in degrees. An offset of 0.1 units, or a scale that differs by 0.1, counts as 10 degrees.</summary>
    public float DistanceTo(Pose other)
    {
        var max = 0f;
        for (var i = 0; i < joints.Length; i++)
        {
            ref var a = ref joints[i];
            ref var b = ref other.joints[i];
            var turn = 2 * MathF.Acos(Math.Clamp(MathF.Abs(Quaternion.Dot(a.Rotation, b.Rotation)), 0, 1)) * (180 / MathF.PI);
            max = MathF.Max(max, turn + 100 * ((a.Offset - b.Offset).Length() + (a.Scale - b.Scale).Length()));
        }
        return max;
    }

    /// <summary>Turns a bone to these angles in the figure's own space, whatever its parents do: for weapons that keep their aim.</summary>
    public Pose Aim(Bone bone, Vector3 rotation, float weight = 1) => Aim(bone, Compass.Rotation(rotation), weight);

    public Pose Aim(Bone bone, Quaternion rotation, float weight)
    {
        if (weight <= 0) return this;
        var toParent = Quaternion.Inverse(Quaternion.CreateFromRotationMatrix(Bones.InheritedRotation(this, bone)));
        var from = this[bone].Rotation;
        this[bone].Angles = Compass.Degrees(Matrix4x4.CreateFromQuaternion(Quaternion.Slerp(from, toParent * rotation, weight)));
        return this;
    }
}
