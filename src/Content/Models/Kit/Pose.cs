namespace Content;

/// <summary>How a bone differs from its rest pose: turned (in degrees: x nods, y looks to the left, z tilts), moved and scaled.</summary>
public struct Joint
{
    public Vector3 Turn, Shift, Size;

    public readonly Quaternion Rotation => Compass.Rotation(Turn);
}

/// <summary>The pose of all bones at one moment. Movements write into it.</summary>
public sealed class Pose
{
    private readonly Joint[] joints = new Joint[Bones.Count];

    public Pose() => Clear();

    public ref Joint this[Bone bone] => ref joints[(int)bone];

    public Pose Clear()
    {
        Array.Fill(joints, new Joint { Size = Vector3.One });
        return this;
    }

    /// <summary>Turns a bone towards these angles in degrees. Weight 0 leaves it as it is, 1 sets the angles.</summary>
    public Pose RotateTo(Bone bone, float x, float y, float z, float weight = 1)
    {
        this[bone].Turn = Vector3.Lerp(this[bone].Turn, new(x, y, z), weight);
        return this;
    }

    /// <summary>Blends into another pose: share 0 changes nothing, 1 gives the other pose.</summary>
    public Pose Mix(Pose other, float share)
    {
        for (var i = 0; i < joints.Length; i++)
        {
            ref var joint = ref joints[i];
            ref var goal = ref other.joints[i];
            joint.Turn = Compass.Degrees(Matrix4x4.CreateFromQuaternion(Quaternion.Slerp(joint.Rotation, goal.Rotation, share)));
            joint.Shift = Vector3.Lerp(joint.Shift, goal.Shift, share);
            joint.Size = Vector3.Lerp(joint.Size, goal.Size, share);
        }
        return this;
    }

    /// <summary>The largest difference of any bone, in degrees. A shift by 0.1 units, or a size that differs by 0.1, counts as 10 degrees.</summary>
    public float DistanceTo(Pose other)
    {
        var max = 0f;
        for (var i = 0; i < joints.Length; i++)
        {
            ref var a = ref joints[i];
            ref var b = ref other.joints[i];
            var turn = 2 * MathF.Acos(Math.Clamp(MathF.Abs(Quaternion.Dot(a.Rotation, b.Rotation)), 0, 1)) * (180 / MathF.PI);
            max = MathF.Max(max, turn + 100 * ((a.Shift - b.Shift).Length() + (a.Size - b.Size).Length()));
        }
        return max;
    }

    /// <summary>Gives a bone this rotation in the figure's own space, whatever its parents do: for weapons that keep their aim.</summary>
    public Pose Aim(Bone bone, float x, float y, float z, float weight = 1) =>
        Aim(bone, Compass.Rotation(new(x, y, z)), weight);

    public Pose Aim(Bone bone, Quaternion rotation, float weight)
    {
        if (weight <= 0) return this;
        var toParent = Quaternion.Inverse(Quaternion.CreateFromRotationMatrix(Bones.InheritedRotation(this, bone)));
        var from = this[bone].Rotation;
        this[bone].Turn = Compass.Degrees(Matrix4x4.CreateFromQuaternion(Quaternion.Slerp(from, toParent * rotation, weight)));
        return this;
    }
}
