namespace Content;

/// <summary>
/// Pets: a large head, two dots for eyes, one striking feature each. Most share a body, such as <see cref="PawsBody"/>, and differ in head, tail
/// and colours.
/// </summary>
public static partial class PetRecipes
{
    private static readonly Paint Flame = Paint.Grow("#E0341E", "#FFD94A"), Blush = "#F79389", Night = "#2A1636";

    private static Sculpt Eyes(this Sculpt s, Vector3 head, Vector3 size, float yaw, float pitch, float eyeSize = 0.06f) => s.Line(0)
        .ForEachSide(side => s.Use("#2A1636").Spot(head, size, side * yaw, pitch, new(eyeSize * 0.8f, eyeSize * 1.15f, 0.02f))
            .Use(Paint.Light("#FFFFFF")).Spot(head, size, side * yaw - 4, pitch + 6, new(eyeSize * 0.32f, eyeSize * 0.38f, 0.012f), lift: 0.018f)).Line(1);

    /// <summary>Adds eyes, cheeks and a small mouth to a head with this centre and these radii. Angles are in degrees; a mouth of 0 is left out.</summary>
    private static Sculpt Smile(this Sculpt s, Vector3 head, Vector3 size, float yaw = 26, float pitch = 2, float eyeSize = 0.06f, float mouth = -22,
        float cheek = -16)
    {
        s.Eyes(head, size, yaw, pitch, eyeSize)
            .Line(0).Use(Blush).ForEachSide(side => s.Spot(head, size, side * (yaw + 16), cheek, new(0.040f, 0.024f, 0.012f)));
        return (mouth < 0 ? s.Use(Night).Spot(head, size, 0, mouth, new(0.030f, 0.018f, 0.012f)) : s).Line(1);
    }

    /// <summary>Adds eyes, cheeks and a small mouth to a head.</summary>
    /// <param name="eyes">Direction of the left eye, seen from the middle of the head. The right eye mirrors it.</param>
    /// <param name="mouthDown">Degrees by which the mouth is below the middle of the face. At 0, there is no mouth.</param>
    /// <param name="cheeksDown">The same for the cheeks.</param>
    private static Sculpt Smile(this Sculpt s, Vector3 head, Vector3 headSize, Bearing eyes, float eyeSize = 0.06f, float mouthDown = 22,
        float cheeksDown = 16) => s.Smile(head, headSize, eyes.Yaw, eyes.Pitch, eyeSize, -mouthDown, -cheeksDown);

    /// <summary>Sets the pivots of a pet with four feet. Birds and frogs use them, too.</summary>
    private static Sculpt PetPivots(Sculpt s, float hipHeight, float legOffset) => s.Pivot(Bone.Body, 0, hipHeight, 0).Pivot(Bone.Head, 0, hipHeight + 0.10f, 0.08f)
        .Pivot(Bone.Tail, 0, hipHeight + 0.08f, -0.26f).Pivot(Bone.TailEnd, 0, hipHeight + 0.25f, -0.5f).Pivot(Bone.LegL, legOffset, hipHeight, -0.12f)
        .Pivot(Bone.LegR, -legOffset, hipHeight, -0.12f).Pivot(Bone.ArmL, legOffset, hipHeight, 0.12f).Pivot(Bone.ArmR, -legOffset, hipHeight, 0.12f);

    private static void Feet(Sculpt s, float side, float legOffset, float frontZ, Paint paint, float backZ)
    {
        s.On(side > 0 ? Bone.ArmL : Bone.ArmR)
            .Use(paint).Tube([new(side * legOffset, 0.24f, frontZ), new(side * legOffset, 0.05f, frontZ + 0.02f)], [0.055f, 0.06f], steps: 2);
        s.On(side > 0 ? Bone.LegL : Bone.LegR).Tube([new(side * legOffset, 0.24f, backZ), new(side * legOffset, 0.05f, backZ + 0.02f)], [0.06f, 0.06f], steps: 2);
    }
}
