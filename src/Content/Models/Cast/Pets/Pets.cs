namespace Content;

/// <summary>
/// Pets: a large head, two dots for eyes, one striking feature each. Most share a body, such as <see cref="PawsBody"/>, and differ in head, tail
/// and colours.
/// </summary>
public static partial class PetRecipes
{
    private static readonly Paint Flame = Paint.Grow(root: "#E0341E", tip: "#FFD94A"), Blush = "#F79389", Night = "#2A1636";

    private static Sculpt Eyes(this Sculpt s, Vector3 head, Vector3 size, float yaw, float pitch, float eyeSize = 0.06f) =>
        s.ForEachSide(side => s.Use("#2A1636", outline: 0).Spot(head, size, Toward(left: side * yaw, up: pitch), width: eyeSize * 1.6f, height: eyeSize * 2.3f,
        thickness: 0.04f)
        .Use(Paint.Light("#FFFFFF"), outline: 0).Spot(head, size, Toward(left: side * yaw - 4, up: pitch + 6), width: eyeSize * 0.64f, height: eyeSize * 0.76f,
            thickness: 0.024f, lift: 0.018f));

    /// <summary>Adds eyes, cheeks and a small mouth to a head with this centre and these radii. Angles are in degrees; a mouth of 0 is left out.</summary>
    private static Sculpt Smile(this Sculpt s, Vector3 head, Vector3 size, float yaw = 26, float pitch = 2, float eyeSize = 0.06f, float mouth = -22,
        float cheek = -16)
    {
        s.Eyes(head, size, yaw, pitch, eyeSize)
            .Use(Blush, outline: 0).BothSides(() => s.Spot(head, size, Toward(left: yaw + 16, up: cheek), width: 0.08f, height: 0.048f, thickness: 0.024f));
        return (mouth < 0 ? s.Use(Night, outline: 0).Spot(head, size, Toward(up: mouth), width: 0.06f, height: 0.036f, thickness: 0.024f) : s);
    }

    /// <summary>Adds eyes, cheeks and a small mouth to a head.</summary>
    /// <param name="eyes">Direction of the left eye, seen from the middle of the head. The right eye mirrors it.</param>
    /// <param name="mouthDown">Degrees by which the mouth is below the middle of the face. At 0, there is no mouth.</param>
    /// <param name="cheeksDown">The same for the cheeks.</param>
    private static Sculpt Smile(this Sculpt s, Vector3 head, Vector3 headSize, Bearing eyes, float eyeSize = 0.06f, float mouthDown = 22,
        float cheeksDown = 16) => s.Smile(head, headSize, eyes.Yaw, eyes.Pitch, eyeSize, -mouthDown, -cheeksDown);

    /// <summary>Sets the pivots of a pet with four feet. Birds and frogs use them, too.</summary>
    private static Sculpt PetPivots(Sculpt s, float hipHeight, float legOffset) => s.Pivot(Bone.Body, Up(hipHeight))
        .Pivot(Bone.Head, Up(hipHeight + 0.10f).Ahead(0.08f))
        .Pivot(Bone.Tail, Up(hipHeight + 0.08f).Back(0.26f))
        .Pivot(Bone.TailEnd, Up(hipHeight + 0.25f).Back(0.5f))
        .Pivot(Bone.LegL, Left(legOffset).Up(hipHeight).Back(0.12f))
        .Pivot(Bone.LegR, Right(legOffset).Up(hipHeight).Back(0.12f))
        .Pivot(Bone.ArmL, Left(legOffset).Up(hipHeight).Ahead(0.12f))
        .Pivot(Bone.ArmR, Right(legOffset).Up(hipHeight).Ahead(0.12f));

    private static void Feet(Sculpt s, float side, float legOffset, float frontZ, Paint paint, float backZ)
    {
        s.On(side > 0 ? Bone.ArmL : Bone.ArmR).Use(paint).Tube([
            (Left(side * legOffset).Up(0.24f).Ahead(frontZ), radius: 0.055f),
            (Left(side * legOffset).Up(0.05f).Ahead(frontZ + 0.02f), 0.06f),
        ], steps: 2);
        s.On(side > 0 ? Bone.LegL : Bone.LegR).Tube([
            (Left(side * legOffset).Up(0.24f).Ahead(backZ), radius: 0.06f),
            (Left(side * legOffset).Up(0.05f).Ahead(backZ + 0.02f), 0.06f),
        ], steps: 2);
    }
}
