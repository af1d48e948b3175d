namespace Content;

/// <summary>One list of bones for every model. A model uses those it needs. Soft joints run from a bone to the next one in this list.</summary>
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
    Extra,

    /// <summary>What is in the right hand only at times; the game shows and hides it.</summary>
    Slot,

    /// <summary>Lies on the ground and does not move with the body.</summary>
    Ground,
}

public static class Bones
{
    public const int Count = 22;

    private static readonly Bone[] Parent = [Bone.Root, Bone.Root, Bone.Body, Bone.Head, Bone.Body, Bone.ArmL, Bone.Body, Bone.ArmR, Bone.HandR,
        Bone.Root, Bone.LegL, Bone.Root, Bone.LegR, Bone.Body, Bone.Cape, Bone.Body, Bone.Tail, Bone.Body, Bone.Body, Bone.Root,
        Bone.Tool, Bone.Ground];

    /// <summary>The bone it hangs on; Root and Ground hang on none, and name themselves.</summary>
    public static Bone ParentOf(Bone bone) => Parent[(int)bone];

    /// <summary>What its node is called in model files. The game looks for some of these names.</summary>
    public static string NameOf(Bone bone) => bone switch
    {
        Bone.Slot => "EquipSlot_R_Weapon",
        Bone.Hair or Bone.Cape => $"Swing_{bone}",
        _ => bone.ToString(),
    };

    /// <summary>How far a bone's parents have turned it already, as seen by the root.</summary>
    public static Matrix4x4 Carried(Pose pose, Bone bone)
    {
        var turn = Matrix4x4.Identity;
        while ((bone = Parent[(int)bone]) != Bone.Root) turn *= Compass.Turn(pose[bone].Turn);
        return turn;
    }
}
