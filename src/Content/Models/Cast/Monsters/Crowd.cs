namespace Content;

/// <summary>The monsters. All have warm colours (the floor is cool) and glowing yellow eyes, so that players recognise them as one side.</summary>
public static partial class MonsterRecipes
{
    public static readonly Paint EyeGlow = Paint.Light("#FFE45C"), Horn = Paint.Fade("#FFF3DC", "#D8B48C"), Dark = "#3A1530";

    /// <summary>Adds angry eyes: dark sockets, glowing eyes, and heavy brows that cover a part of them.</summary>
    /// <param name="head">Centre of the head.</param>
    /// <param name="size">Radii of the head.</param>
    /// <param name="yaw">Degrees between each eye and the middle of the face.</param>
    /// <param name="pitch">Degrees above the middle of the head.</param>
    /// <param name="radius">Radius of an eye.</param>
    /// <param name="brow">Paint of the brows.</param>
    /// <param name="browTilt">Degrees by which the brows slope towards the nose.</param>
    public static Sculpt AngryEyes(this Sculpt s, Vector3 head, Vector3 size, float yaw, float pitch, float radius, Paint brow, float browTilt = 24) =>
        s.Line(0).ForEachSide(side => s.Use(Dark).Spot(head, size, side * yaw, pitch, new(radius * 1.25f, radius * 1.15f, radius * 0.4f), steps: 4)
            .Use(EyeGlow).Spot(head, size, side * yaw, pitch - 1, new(radius, radius * 0.85f, radius * 0.35f), lift: radius * 0.25f, steps: 4)
            .Use(Dark).Spot(head, size, side * (yaw - 4), pitch - 2, new(radius * 0.28f, radius * 0.5f, radius * 0.2f), lift: radius * 0.55f)
            .Use(brow).Spot(head, size, side * yaw, pitch + float.RadiansToDegrees(MathF.Atan(radius * 0.9f / size.Y)),
                new(radius * 1.5f, radius * 0.5f, radius * 0.9f), roll: side * browTilt, lift: radius * 0.2f)).Line(1);

    /// <summary>Adds glowing eyes under angry brows.</summary>
    /// <param name="eyes">Direction of the left eye, seen from the middle of the head. The right eye mirrors it.</param>
    /// <param name="browTilt">Degrees by which the brows slope towards the nose.</param>
    public static Sculpt AngryEyes(this Sculpt s, Vector3 head, Vector3 headSize, Bearing eyes, float radius, Paint brow, float browTilt = 24) =>
        s.AngryEyes(head, headSize, eyes.Yaw, eyes.Pitch, radius, brow, browTilt);

    /// <summary>A mushroom that hops. Its cap sits back so that the face shows from above.</summary>
    public static Sculpt Sporeling(float detail)
    {
        var s = new Sculpt(detail).Pivot(Bone.Body, 0, 0.10f, 0).Pivot(Bone.Head, 0, 0.45f, 0).Pivot(Bone.LegL, 0.14f, 0.15f, 0)
            .Pivot(Bone.LegR, -0.14f, 0.15f, 0);
        Vector3 body = new(0, 0.36f, 0.06f), size = new(0.33f, 0.31f, 0.30f), cap = new(0, 0.60f, -0.08f), tilt = new(-27, 0, 0);
        s.On(Bone.Body).Use(Paint.Fade("#FFE9D0", "#E5B293")).Ball(body, size, steps: 6).AngryEyes(body, size, 26, 10, 0.085f, "#B32652");
        s.Line(0).Use(Dark).Spot(body, size, 0, -18, new(0.10f, 0.04f, 0.02f)).Line(1);
        s.ForEachSide(side => s.On(side > 0 ? Bone.LegL : Bone.LegR)
            .Use("#A8425C").Ball(new(side * 0.17f, 0.075f, 0.04f), new(0.12f, 0.08f, 0.17f), steps: 4));
        s.On(Bone.Head).Use(Paint.Fade("#FF4F6E", "#B3204F"))
            .Lathe([new(0, 0.40f), new(0.22f, 0.36f), new(0.41f, 0.18f), new(0.46f, 0.0f), new(0.38f, -0.05f), new(0.15f, 0.0f)], cap, tilt,
                sides: 18)
            .Line(0).Use("#FFD9CC").Lathe([new(0.44f, 0.045f), new(0.475f, 0.0f), new(0.40f, -0.075f), new(0.2f, -0.03f)], cap, tilt, sides: 18, steps: 1);
        s.Use("#FFE9D0");
        foreach (var (yaw, pitch, radius) in new[]
        {
            (10f, 66f, 0.10f),
            (75f, 38f, 0.085f),
            (-65f, 42f, 0.095f),
            (150f, 45f, 0.10f),
            (-140f, 35f, 0.08f),
            (5f, 28f, 0.08f),
            (-32f, 14f, 0.05f),
            (105f, 14f, 0.05f),
        })
        {
            var spot = new Sculpt(detail).Use("#FFE9D0").Line(0).Spot(default, new(0.452f, 0.392f, 0.452f), yaw, pitch, new(radius, radius, 0.022f));
            s.AddCopy(spot, cap, Compass.RotationMatrix(tilt), Bone.Head);
        }
        return s.Line(1);
    }

    /// <summary>An imp: nearly all head, two horns, a wide grin, claws.</summary>
    public static Sculpt Imp(float detail)
    {
        Paint skin = Paint.Fade("#FF9B3D", "#D9502A");
        var s = new Sculpt(detail).Pivot(Bone.Body, 0, 0.18f, 0).Pivot(Bone.Head, 0, 0.2f, 0).Pivot(Bone.ArmL, 0.30f, 0.36f, 0)
            .Pivot(Bone.ArmR, -0.30f, 0.36f, 0).Pivot(Bone.LegL, 0.13f, 0.18f, 0).Pivot(Bone.LegR, -0.13f, 0.18f, 0)
            .Pivot(Bone.Tail, 0, 0.2f, -0.25f);
        Vector3 head = new(0, 0.47f, 0), size = new(0.38f, 0.35f, 0.34f);
        s.On(Bone.Body).Use(skin).Ball(head, size, box: 0.1f, taper: 0.08f, steps: 6).AngryEyes(head, size, 25, 14, 0.085f, "#B03A22");
        s.Line(0).Use(Dark).Spot(head, size, 0, -14, new(0.20f, 0.075f, 0.03f), steps: 4)
            .Use("#FFF6E0")
            .ForEachSide(side => s.Tube([new(side * 0.10f, 0.42f, 0.345f), new(side * 0.10f, 0.33f, 0.36f)], [0.035f, 0.006f], sides: 6)).Line(1);
        s.ForEachSide(side => s.Use(Horn).Tube([new(side * 0.24f, 0.70f, 0), new(side * 0.42f, 0.84f, 0.02f), new(side * 0.42f, 1.04f, 0.10f)],
            [0.10f, 0.075f, 0.008f])
            .Use(skin).Plate([new(-0.06f, 0), new(-0.02f, 0.20f), new(0.07f, 0.02f)], 0.03f, new(side * 0.36f, 0.48f, -0.02f), new(0, 0, side * -75)));
        s.ForEachSide(side =>
        {
            s.On(side > 0 ? Bone.ArmL : Bone.ArmR)
                .Use(skin).Tube([new(side * 0.30f, 0.36f, 0), new(side * 0.42f, 0.24f, 0.10f)], [0.065f, 0.085f], steps: 2)
                .Use(Horn).Ball(new(side * 0.44f, 0.20f, 0.17f), new(0.06f, 0.03f, 0.06f), steps: 3);
            s.On(side > 0 ? Bone.LegL : Bone.LegR).Use("#8E2F2A").Ball(new(side * 0.14f, 0.08f, 0.04f), new(0.10f, 0.085f, 0.14f), steps: 4);
        });
        return s.On(Bone.Tail).Use(skin).Tube([new(0, 0.24f, -0.28f), new(0, 0.20f, -0.48f), new(0, 0.36f, -0.62f)], [0.06f, 0.045f, 0.03f], steps: 2)
            .Use("#8E2F2A").Ball(new(0, 0.42f, -0.64f), new(0.09f, 0.09f, 0.04f), new(20, 0, 45), box: 0.6f, steps: 3);
    }

    /// <summary>A flying bat, mostly wings and ears.</summary>
    public static Sculpt Flit(float detail)
    {
        Paint fur = Paint.Fade("#B45AE0", "#6A2C9C"), skin = Paint.Fade("#F07AC0", "#B0408E");
        var s = new Sculpt(detail).Pivot(Bone.Body, 0, 0.9f, 0).Pivot(Bone.WingL, 0.20f, 0.95f, 0).Pivot(Bone.WingR, -0.20f, 0.95f, 0);
        Vector3 head = new(0, 0.90f, 0), size = new(0.27f, 0.25f, 0.25f);
        s.On(Bone.Body).Use(fur).Ball(head, size, steps: 6).AngryEyes(head, size, 25, 8, 0.07f, "#4E1F78");
        s.ForEachSide(side => s.Use(fur).Plate([new(-0.10f, 0), new(-0.08f, 0.18f), new(0.04f, 0.36f), new(0.10f, 0.14f), new(0.08f, 0)], 0.045f,
            new(side * 0.15f, 1.06f, 0), new(-14, 0, side * -20))
            .Line(0).Use("#FFF6E0").Tube([new(side * 0.06f, 0.80f, 0.215f), new(side * 0.06f, 0.71f, 0.225f)], [0.025f, 0.004f], sides: 5)
            .Line(1));
        s.ForEachSide(side => s.On(side > 0 ? Bone.WingL : Bone.WingR)
            .Use(skin).Cloth((u, v) => new(side * (0.16f + 0.66f * v), 0.95f + 0.22f * MathF.Sin(v * 2.6f),
                u * (0.13f + 0.17f * MathF.Sin(v * 2.4f)) - 0.05f - 0.10f * v * v + (u < 0 ? 0.07f * u * u * MathF.Pow(MathF.Sin(v * 9.4f), 2) : 0)),
                0.03f, 4, 9)
            .Use(fur).Tube([new(side * 0.18f, 0.96f, 0.10f), new(side * 0.50f, 1.18f, 0.24f), new(side * 0.84f, 1.08f, 0.02f)],
                [0.04f, 0.035f, 0.012f], steps: 2));
        return s;
    }
}
