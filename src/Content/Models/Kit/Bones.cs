namespace Content;

/// <summary>The bones of all models; each model uses those that it needs. The order matters: a soft joint connects a bone with the next one.</summary>
public enum Bone
{
    Root,
    Body,
    Head,
    Hair,
    ArmL,
    HandL,
    ArmR,
    HandR,

    /// <summary>What the right hand holds, mostly a weapon.</summary>
    Tool,

    LegL,
    FootL,
    LegR,
    FootR,
    Cape,
    CapeEnd,
    Tail,
    TailEnd,
    WingL,
    WingR,

    /// <summary>A part that floats beside or under the body, such as a book or a cloud.</summary>
    Extra,

    /// <summary>A part at the right hand that the game shows and hides.</summary>
    Slot,

    /// <summary>Lies on the ground and does not move with the body.</summary>
    Ground,
}

public static class Bones
{
    public const int Count = 22;

    /// <summary>The parent of each bone, in the order of <see cref="Bone"/>.</summary>
    private static readonly Bone[] Parents = [Bone.Root, Bone.Root, Bone.Body, Bone.Head, Bone.Body, Bone.ArmL, Bone.Body, Bone.ArmR, Bone.HandR,
        Bone.Root, Bone.LegL, Bone.Root, Bone.LegR, Bone.Body, Bone.Cape, Bone.Body, Bone.Tail, Bone.Body, Bone.Body, Bone.Root,
        Bone.Tool, Bone.Ground];

    /// <summary>The parent of a bone. Root and Ground have none and return themselves.</summary>
    public static Bone ParentOf(Bone bone) => Parents[(int)bone];

    /// <summary>The same bone on the other side of the body. Bones in the middle have none and return themselves.</summary>
    public static Bone Opposite(Bone bone) => Enum.TryParse<Bone>(bone.ToString() switch
    {
        [.. var name, 'L'] => name + 'R',
        [.. var name, 'R'] => name + 'L',
        var name => name,
    }, out var opposite) ? opposite : bone;

    /// <summary>Name of the bone's node in model files. The game looks for some of these names.</summary>
    public static string NameOf(Bone bone) => bone switch
    {
        Bone.Slot => "EquipSlot_R_Weapon",
        Bone.Hair or Bone.Cape => $"Swing_{bone}",
        _ => bone.ToString(),
    };

    /// <summary>The rotation that a bone inherits from its parents, relative to the root.</summary>
    public static Matrix4x4 InheritedRotation(Pose pose, Bone bone)
    {
        var rotation = Matrix4x4.Identity;
        while ((bone = Parents[(int)bone]) != Bone.Root) rotation *= Compass.RotationMatrix(pose[bone].Angles);
        return rotation;
    }
}
