namespace Content;

/// <summary>Parts and paints that pets share. All pets have a large head, two dots for eyes, and one striking feature each.</summary>
public static class PetParts
{
    public static readonly Paint Flame = Paint.Grow(root: "#E0341E", tip: "#FFD94A"), Blush = "#F79389", Night = "#2A1636";

    /// <summary>Adds eyes, cheeks and a small mouth to a head.</summary>
    /// <param name="eyes">Direction of the left eye, seen from the middle of the head. The right eye mirrors it.</param>
    /// <param name="eyeSize">At 0, there are no eyes.</param>
    /// <param name="mouthDown">Degrees by which the mouth is below the middle of the face. At 0, there is no mouth.</param>
    /// <param name="cheeksDown">The same for the cheeks.</param>
    public static Sculpt Smile(this Sculpt s, Oval head, Bearing eyes, float eyeSize = 0.06f, float mouthDown = 22,
        float cheeksDown = 16)
    {
        if (eyeSize > 0) s.Eyes(head, eyes, eyeSize);
        s.Use(Blush, outline: 0)
            .BothSides(() => s.Spot(head, Toward(left: eyes.Yaw + 16, down: cheeksDown), width: 0.08f, height: 0.048f, thickness: 0.024f));
        return mouthDown > 0 ? s.Use(Night, outline: 0).Spot(head, Toward(down: mouthDown), width: 0.06f, height: 0.036f, thickness: 0.024f) : s;
    }

    /// <summary>Adds two dark, upright ovals with a spot of light to a head.</summary>
    /// <param name="eyes">Direction of the left eye, seen from the middle of the head. The right eye mirrors it.</param>
    /// <param name="size">Makes the whole eye larger: it is 1.6 times as wide and 2.3 times as high as this.</param>
    public static Sculpt Eyes(this Sculpt s, Oval head, Bearing eyes, float size = 0.06f)
    {
        Eye(eyes.Yaw);
        Eye(-eyes.Yaw);
        return s;

        // The light falls on both eyes from the same side.
        void Eye(float yaw) => s
            .Use(Night, outline: 0).Spot(head, Toward(left: yaw, up: eyes.Pitch), width: size * 1.6f, height: size * 2.3f, thickness: 0.04f)
            .Use(Paint.Light("#FFFFFF"), outline: 0).Spot(head, Toward(left: yaw - 4, up: eyes.Pitch + 6), width: size * 0.64f,
                height: size * 0.76f, thickness: 0.024f, lift: 0.018f);
    }

    /// <summary>Sets the pivots of a pet with four feet. Birds and frogs use them, too.</summary>
    /// <param name="hipWidth">Distance of each hip from the middle of the body.</param>
    public static Sculpt PetPivots(this Sculpt s, float hipHeight, float hipWidth) => s
        .Pivot(Bone.Body, Up(hipHeight))
        .Pivot(Bone.Head, Up(hipHeight + 0.10f).Ahead(0.08f))
        .Pivot(Bone.Tail, Up(hipHeight + 0.08f).Back(0.26f))
        .Pivot(Bone.TailEnd, Up(hipHeight + 0.25f).Back(0.5f))
        .BothSides(() => s
            .Pivot(Bone.LegL, Left(hipWidth).Up(hipHeight).Back(0.12f))
            .Pivot(Bone.ArmL, Left(hipWidth).Up(hipHeight).Ahead(0.12f)));

    /// <summary>Adds four short, straight legs. The arm bones move those in front.</summary>
    /// <param name="offset">Distance of each leg from the middle of the body.</param>
    public static Sculpt FourLegs(this Sculpt s, Paint paint, float offset) => s.BothSides(() =>
    {
        Leg(Bone.ArmL, Left(offset).Ahead(0.13f), hipRadius: 0.055f);
        Leg(Bone.LegL, Left(offset).Back(0.20f), hipRadius: 0.06f);

        void Leg(Bone bone, Vector3 hoof, float hipRadius) =>
            s.On(bone).Use(paint).Tube([(hoof.Up(0.24f), radius: hipRadius), (hoof.Up(0.05f).Ahead(0.02f), 0.06f)], steps: 2);
    });
}
