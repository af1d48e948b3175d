namespace Content;

/// <summary>
/// Soft joints, such as On(Bone.Tail, Bend.Back(from: 0.4f, length: 0.2f)): a part follows its bone up to where the joint begins, and the next bone from where
/// it ends. In between, it bends. All distances are in units.
/// </summary>
public static class Bend
{
    /// <summary>For legs, capes and arms that hang down: the joint begins at this height, and goes down.</summary>
    public static Func<Vector3, float> Down(float from, float length) => p => (from - p.Y) / length;

    /// <summary>For tails and scarves: the joint begins at this distance behind the middle of the figure, and goes back.</summary>
    public static Func<Vector3, float> Back(float from, float length) => p => (-p.Z - from) / length;

    /// <summary>For arms that are spread: the joint begins at this distance beside the middle of the figure, and goes outwards.</summary>
    public static Func<Vector3, float> Outwards(float from, float length) => p => (MathF.Abs(p.X) - from) / length;
}
