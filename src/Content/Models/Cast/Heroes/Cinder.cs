namespace Content;

public static partial class HeroRecipes
{
    /// <summary>Fire: a sorcerer in a charred robe and a hood that smoulders along its seams; a burning book floats at the left hand.</summary>
    public static Sculpt Cinder(float detail)
    {
        const string skin = "#F3C6A4";
        Paint robe = Paint.Fade("#6A4A5E", "#382644"), dark = "#382644", hot = Paint.Light("#FF7A1E", 0.95f), flame = Paint.Light("#FFD84A", 1),
            ash = Paint.Grow("#C9B4BE", "#FFF6EE");
        var s = new Sculpt(detail).HeroPivots().Pivot(Bone.Hair, 0, 1.45f, -0.18f).Pivot(Bone.Extra, 0.62f, 0.95f, 0.20f).Legs(dark, dark, dark)
            .Arms(robe, skin, hot);

        // A robe that burns away from its hem like paper: charred rags over a glowing ring.
        s.On(Bone.Body)
            .Use(robe).Lathe([new(0.12f, 0.82f), new(0.22f, 0.68f), new(0.21f, 0.52f), new(0.27f, 0.40f), new(0.30f, 0.35f), new(0.25f, 0.35f)]);
        s.Use(Paint.Fade("#FFE25A", "#FF5A1E", glow: 0.95f)).Lathe([new(0.24f, 0.42f), new(0.30f, 0.32f), new(0.37f, 0.16f), new(0.30f, 0.17f)]);
        s.Use(dark);
        foreach (var spoke in Compass.Spokes(11))
            s.Plate([new(-0.10f, 0.07f), new(-0.09f, -0.01f), new(0.03f * MathF.Sin(spoke.Yaw), -0.13f + 0.04f * MathF.Cos(spoke.Yaw)),
                new(0.09f, -0.01f), new(0.10f, 0.07f)], 0.022f, spoke.At(0.315f, 0.34f), new(-18, spoke.Yaw, 0));
        s.Use(robe).Lathe([new(0.14f, 0.84f), new(0.30f, 0.74f), new(0.35f, 0.63f), new(0.28f, 0.66f)])
            .Use(hot).Lathe([new(0.29f, 0.60f), new(0.37f, 0.59f), new(0.375f, 0.64f), new(0.30f, 0.66f)], steps: 1);
        s.Use(Paint.Metal("#FFB84A")).Ball(new(0, 0.74f, 0.29f), new(0.06f, 0.06f, 0.03f), steps: 4);

        s.Face(skin, "#F07A1E", "#8A7080", tilt: 4).ClosedEyes(skin);
        s.Use("#E6D8DE").Ball(Body.HairCentre, Body.HairSize * 0.96f);
        s.Use(ash).Strand(24, 54, 28, 13, 0.14f).Strand(-28, 54, -24, 15, 0.14f, 0.14f).Strand(-4, 56, 3, 19, 0.14f, 0.12f)
            .Strand(52, 48, 52, 0, 0.14f).Strand(-54, 48, -50, -1, 0.14f);

        // The hood: a shell round the head, a rim that glows, a tip that burns like a wick.
        s.Use(robe).Ball(Body.Head + new Vector3(0, 0.085f, -0.085f), new(0.51f, 0.47f, 0.46f), steps: 7);
        Vector3[] rim = [new(-0.36f, 0.82f, 0.14f), new(-0.455f, 1.14f, 0.19f), new(-0.33f, 1.44f, 0.235f), new(0, 1.565f, 0.25f),
            new(0.33f, 1.44f, 0.235f), new(0.455f, 1.14f, 0.19f), new(0.36f, 0.82f, 0.14f)];
        s.Use(hot).Tube(rim, [0.03f, 0.045f, 0.05f, 0.055f, 0.05f, 0.045f, 0.03f], steps: 3);
        s.Line(0.5f);
        foreach (var (yaw, pitch, toYaw, toPitch) in new[]
        {
            (150f, 50f, 168f, -14f),
            (164f, 18f, 128f, -8f),
            (-150f, 52f, -138f, -4f),
            (-143f, 24f, -174f, -18f),
            (100f, 50f, 112f, 0f),
            (-98f, 46f, -112f, -8f),
            (108f, 20f, 86f, -6f),
            (-106f, 16f, -88f, -12f),
        })
            s.Strand(yaw, pitch, toYaw, toPitch, 0.038f, 0, 1.115f);
        s.On(Bone.Hair).Use(robe)
            .Line(1).Tube([new(0, 1.40f, -0.14f), new(-0.03f, 1.63f, -0.27f), new(-0.20f, 1.81f, -0.42f), new(-0.46f, 1.82f, -0.52f)],
                [0.33f, 0.24f, 0.15f, 0.08f]);
        // Two seams of embers wind up to the tip.
        (Vector3 At, float Radius)[] cone = [(new(0, 1.46f, -0.16f), 0.335f), (new(-0.03f, 1.63f, -0.27f), 0.25f), (new(-0.11f, 1.74f, -0.35f), 0.20f),
            (new(-0.24f, 1.82f, -0.44f), 0.145f), (new(-0.40f, 1.83f, -0.50f), 0.10f)];
        s.Use(hot).Line(0.5f);
        foreach (var from in new[] { 0.3f, 3.3f })
            s.Tube([.. cone.Select((c, i) => c.At + new Vector3(MathF.Cos(i * 0.75f + from), 0.72f * MathF.Sin(i * 0.75f + from),
                0.68f * MathF.Sin(i * 0.75f + from)) * c.Radius)], [0.008f, 0.03f, 0.032f, 0.03f, 0.01f], sides: 6, steps: 3);
        s.Line(1);
        var tip = new Vector3(-0.46f, 1.82f, -0.52f);
        s.Tube([tip, tip + new Vector3(-0.12f, 0.12f, -0.02f), tip + new Vector3(-0.06f, 0.34f, -0.06f), tip + new Vector3(-0.20f, 0.60f, -0.10f)],
            [0.10f, 0.17f, 0.11f, 0.01f]);
        s.Line(0).Use(flame)
            .Tube([tip + new Vector3(-0.05f, 0.04f, 0.09f), tip + new Vector3(-0.12f, 0.14f, 0.14f), tip + new Vector3(-0.08f, 0.32f, 0.05f)],
                [0.07f, 0.095f, 0.01f], 0.6f, Vector3.UnitZ, steps: 5).Line(1);

        // The book floats on its own bone: open, flat, pages on fire.
        Vector3 book = new(0.74f, 0.84f, 0.26f);
        s.On(Bone.Extra)
            .BothSides(side => s.Use("#C2381F").Ball(book + new Vector3(side * 0.18f, 0.00f, 0), new(0.20f, 0.022f, 0.27f), new(0, 0, side * 14), box: 1,
                steps: 3).Use(Paint.Light("#FFE9B0", 0.5f))
                .Ball(book + new Vector3(side * 0.165f, 0.045f, 0), new(0.175f, 0.035f, 0.24f), new(0, 0, side * 14), box: 0.7f, steps: 3));
        s.Use(hot).Tube([book + new Vector3(0, 0.04f, 0), book + new Vector3(0.05f, 0.24f, 0), book + new Vector3(-0.06f, 0.46f, -0.02f),
            book + new Vector3(0.06f, 0.74f, -0.05f)], [0.14f, 0.17f, 0.10f, 0.01f]);
        return s.Line(0)
            .Use(flame).Tube([book + new Vector3(0, 0.06f, 0.10f), book + new Vector3(0.03f, 0.24f, 0.145f),
                book + new Vector3(-0.04f, 0.46f, 0.05f)], [0.10f, 0.12f, 0.01f], 0.6f, Vector3.UnitZ, steps: 5).Line(1);
    }
}
