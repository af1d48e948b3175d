namespace Content;

/// <summary>
/// What the monsters share. All have warm colours (the floor is cool) and glowing yellow eyes, so that players recognise them as one side. Each monster has a
/// file of its own, such as Ramble.cs.
/// </summary>
public static class MonsterParts
{
    public static readonly Paint EyeGlow = Paint.Light("#FFE45C"), Dark = "#3A1530";

    /// <summary>For horns, tusks and claws.</summary>
    internal static readonly Paint Ivory = Paint.Fade(top: "#FFF3DC", bottom: "#D8B48C");

    // The wild toys of the clockwork ruin are made of these.

    internal static readonly Paint Copper = Paint.Fade(top: "#FF9A62", bottom: "#A83A3E", shine: 0.7f), Brass = Paint.Metal("#FFC04A"),
        Lacquer = Paint.Fade(top: "#EE3F5A", bottom: "#93204C", shine: 0.5f), Iron = Paint.Metal("#5E3E66", shine: 0.8f);

    /// <summary>Adds glowing eyes in dark sockets, and angry brows that cover a part of them.</summary>
    /// <param name="head">The head on which the eyes lie.</param>
    /// <param name="eyes">Direction of the left eye, seen from the middle of the head. The right eye mirrors it.</param>
    /// <param name="radius">Radius of an eye.</param>
    /// <param name="browTilt">Degrees by which the brows slope towards the nose.</param>
    public static Sculpt AngryEyes(this Sculpt s, Oval head, Bearing eyes, float radius, Paint brow, float browTilt = 24)
    {
        var (yaw, pitch) = eyes;
        var browPitch = pitch + float.RadiansToDegrees(MathF.Atan(radius * 0.9f / head.Radii.Y)); // the brow lies on the upper edge of the eye
        return s.BothSides(() => s
            .Use(Dark, outline: 0).Spot(head, eyes, width: radius * 2.5f, height: radius * 2.3f, thickness: radius * 0.8f, steps: 4)
            .Use(EyeGlow, outline: 0).Spot(head, Toward(left: yaw, up: pitch - 1), width: radius * 2, height: radius * 1.7f,
                thickness: radius * 0.7f, lift: radius * 0.25f, steps: 4)
            .Use(Dark, outline: 0).Spot(head, Toward(left: yaw - 4, up: pitch - 2), width: radius * 0.56f, height: radius, // the pupil
                thickness: radius * 0.4f, lift: radius * 0.55f)
            .Use(brow, outline: 0).Spot(head, Toward(left: yaw, up: browPitch), width: radius * 3, height: radius, thickness: radius * 1.8f,
                roll: browTilt, lift: radius * 0.2f));
    }

    /// <summary>Adds two short boots, for monsters on two legs.</summary>
    /// <param name="legOffset">Distance between a leg and the middle of the body.</param>
    internal static Sculpt Boots(this Sculpt s, Paint paint, float legOffset = 0.12f, float size = 1) => s.BothSides(() => s
        .On(Bone.LegL, pivot: Left(legOffset).Up(0.18f * size)).Use(paint)
        .Ball(Left(legOffset).Up(0.075f * size).Ahead(0.035f), width: 0.19f * size, height: 0.16f * size, depth: 0.27f * size, Turned(left: 10),
            box: 0.15f, steps: 4));

    /// <summary>Adds the glowing pink head of an arrow that points ahead.</summary>
    internal static Sculpt ArrowHead(this Sculpt s, Vector3 position, float radius, float length) => s.Use(Paint.Light("#FF3D7F", glow: 0.9f))
        .Add(Solid.Lathe([new(0, 0), new(radius, 0.02f), new(0, length)], sides: 5, steps: 1), position, Vector3.One, Turned(forward: 90), flatShade: true);

    /// <summary>Adds the key of a toy: two loops on a shaft that points back. MonsterMoves.WithKey turns it.</summary>
    internal static Sculpt Key(this Sculpt s, Vector3 position)
    {
        s.On(MonsterMoves.ToyKey, pivot: position).Use(Brass).Tube([(position, radius: 0.035f), (position.Back(0.20f), 0.035f)], sides: 6);
        return s.BothSides(() => s.Ring(position.Left(0.13f).Back(0.22f), radius: 0.10f, tubeRadius: 0.042f, Ahead(1), sides: 12));
    }
}
