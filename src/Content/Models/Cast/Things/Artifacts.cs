namespace Content;

public static partial class ThingRecipes
{
    /// <summary>Artifact of the past: an hourglass in a frame with four twisted golden posts.</summary>
    public static Sculpt Hourglass(float detail)
    {
        Paint glass = Paint.Fade("#E4FBFF", "#A8DDF0", shine: 1), sand = Paint.Fade("#FFE27A", "#F0982E"),
            violet = Paint.Fade("#9A78F0", "#4A3AA8", shine: 0.6f);
        var s = new Sculpt(detail).Pivot(Bone.Body, 0, 0.62f, 0).On(Bone.Body);
        foreach (var direction in new[] { 1f, -1f })
        {
            Vector3 At(float y) => new(0, 0.62f + direction * y, 0);
            s.Use(violet).Lathe([new(0.05f, 0.42f), new(0.37f, 0.42f), new(0.40f, 0.47f), new(0.37f, 0.52f), new(0.05f, 0.52f)], At(0),
                size: new(1, direction, 1), sides: 18, steps: 1).Use(Gold).Ring(At(0.47f), 0.39f, 0.035f, default, 18)
                .Ball(At(0.56f), new(0.12f, 0.07f, 0.12f));
            // Glass above sand in the upper half, sand below glass in the lower one.
            s.Use(direction > 0 ? glass : sand).Lathe([new(0.235f, 0.42f), new(0.275f, 0.32f), new(0.265f, 0.22f)], At(0), size: new(1, direction, 1), sides: 16)
                .Use(direction > 0 ? sand : glass).Lathe([new(0.265f, 0.22f), new(0.19f, 0.10f), new(0.045f, 0)], At(0), size: new(1, direction, 1), sides: 16);
        }
        s.Use(Gold).Ring(new(0, 0.62f, 0), 0.055f, 0.03f, default, 10);
        // Four twisted posts.
        foreach (var post in Compass.Spokes(4, 45))
            s.Tube([.. Enumerable.Range(0, 7)
                .Select(k => Compass.Direction(post.Yaw + k * 15) * (0.32f - 0.03f * MathF.Sin(k * MathF.PI / 6)) + Vector3.UnitY * (0.20f + k * 0.14f))],
                [0.04f, 0.032f, 0.032f, 0.032f, 0.032f, 0.032f, 0.04f], sides: 6, steps: 2);
        return s;
    }

    /// <summary>Artifact of the present: an astrolabe, whose net (Cape) and rule (Tail) turn at different speeds.</summary>
    public static Sculpt Astrolabe(float detail)
    {
        Paint enamel = Paint.Fade("#4A7AE0", "#26348A", shine: 0.5f), copper = Paint.Metal("#FF9A62");
        Vector3 middle = new(0, 0.60f, 0), z = Vector3.UnitZ;
        var s = new Sculpt(detail).Pivot(Bone.Body, 0, 0.60f, 0).Pivot(Bone.Cape, 0, 0.60f, 0).Pivot(Bone.Tail, 0, 0.60f, 0);
        s.On(Bone.Body).Use(enamel).Disc(middle, 0.47f, 0.05f, z, 26)
            .Use(Gold).Ring(middle, 0.47f, 0.065f, z, 28)
            .Tube([new(-0.13f, 1.10f, 0), new(0, 1.24f, 0), new(0.13f, 1.10f, 0)], [0.05f, 0.06f, 0.05f], steps: 3)
            .Ring(new(0, 1.34f, 0), 0.085f, 0.026f, z, 12);
        s.Line(0).Use(Pale);
        for (var i = 0; i < 12; i++)
            s.Ball(middle + Compass.ClockDirection(i * 30) * 0.47f + z * 0.062f, i % 3 == 0 ? new(0.030f) : new(0.018f), steps: 3);
        foreach (var (x, y, radius) in new[]
        {
            (0.20f, 0.24f, 0.028f),
            (-0.26f, 0.10f, 0.022f),
            (0.10f, -0.28f, 0.026f),
            (-0.14f, -0.20f, 0.018f),
            (0.30f, -0.06f, 0.018f),
            (-0.08f, 0.32f, 0.02f),
        })
            s.Use("#FFFFFF").Ball(middle + new Vector3(x, y, 0.055f), new(radius, radius, 0.01f), steps: 3);
        s.Line(1).On(Bone.Cape).Use(Gold).Ring(middle + new Vector3(0.07f, 0.05f, 0.08f), 0.25f, 0.028f, z, 22)
            .Ring(middle + new Vector3(0, 0, 0.08f), 0.10f, 0.028f, z, 14);
        for (var i = 0; i < 5; i++)
        {
            Vector3 ray = Compass.ClockDirection(i * 72 + 17), side = Compass.ClockDirection(i * 72 + 107), from = middle + z * 0.08f;
            s.Use(Gold).Tube([from + ray * 0.10f, from + ray * 0.27f + side * 0.06f, from + ray * 0.37f], [0.02f, 0.02f, 0.015f], sides: 5, steps: 2)
                .Use(Paint.Light("#FFF3B0", 0.6f)).Plate(Parts.Star(4, 0.07f, 0.026f), 0.025f, from + ray * 0.38f);
        }
        s.On(Bone.Tail)
            .Use(copper)
            .Plate([new(0, 0.44f), new(0.05f, 0.12f), new(0.065f, 0), new(0.05f, -0.12f), new(0, -0.44f), new(-0.05f, -0.12f), new(-0.065f, 0),
                new(-0.05f, 0.12f)], 0.03f, middle + new Vector3(0, 0, 0.14f), default, new(0, -0.3f), new(0, 0.3f));
        return s.Use(Pale).Ball(middle + new Vector3(0, 0, 0.17f), new(0.07f, 0.07f, 0.05f));
    }

    /// <summary>Artifact of the future: a music box with a swan (Cape) and a crank (Tool) that turn.</summary>
    public static Sculpt MusicBox(float detail)
    {
        Paint lacquer = Paint.Fade("#FF8AA8", "#B03A78", shine: 0.6f), velvet = Paint.Fade("#8A4AC0", "#4A2480"),
            white = Paint.Fade("#FFFFFF", "#F0D8EC"), silver = Paint.Metal("#E8E4F8");
        var s = new Sculpt(detail).Pivot(Bone.Body, 0, 0, 0).Pivot(Bone.Head, 0, 0.40f, -0.30f).Pivot(Bone.Cape, 0, 0.44f, 0.02f)
            .Pivot(Bone.Tool, 0.46f, 0.22f, 0);
        s.On(Bone.Body)
            .Use(lacquer).Lathe([new(0.10f, 0.06f), new(0.40f, 0.06f), new(0.43f, 0.12f), new(0.43f, 0.34f), new(0.40f, 0.38f), new(0.10f, 0.38f)],
                sides: 8, steps: 1, rotation: new(0, 22.5f, 0))
            .Use(Gold).Lathe([new(0.36f, 0.02f), new(0.47f, 0.03f), new(0.47f, 0.09f), new(0.36f, 0.10f)], sides: 8, steps: 1,
                rotation: new(0, 22.5f, 0))
            .Lathe([new(0.36f, 0.35f), new(0.46f, 0.35f), new(0.46f, 0.40f), new(0.36f, 0.41f)], sides: 8, steps: 1, rotation: new(0, 22.5f, 0))
            .Use(velvet).Disc(new(0, 0.40f, 0), 0.36f, 0.02f, Vector3.UnitY, 16);
        foreach (var spoke in Compass.Spokes(8))
            s.Line(0).Use(Pale).Ball(spoke.At(0.405f, 0.22f), new(0.035f, 0.06f, 0.035f), steps: 3)
                .Line(1).Use(Gold).Ball(spoke.At(0.44f, 0.03f), new(0.055f, 0.04f, 0.055f));
        // The lid stands open: a shell with a mirror.
        s.On(Bone.Head).Use(lacquer).Disc(new(0, 0.82f, -0.44f), 0.44f, 0.05f, new(0, 0.22f, 1), 8)
            .Use(Gold).Ring(new(0, 0.82f, -0.44f), 0.42f, 0.04f, new(0, 0.22f, 1), 16)
            .Use(Paint.Fade("#EAFBFF", "#9AC8F0", shine: 1)).Disc(new(0, 0.83f, -0.40f), 0.33f, 0.025f, new(0, 0.22f, 1), 16);
        // The swan.
        s.On(Bone.Cape).Use(silver).Disc(new(0, 0.44f, 0.02f), 0.21f, 0.025f, Vector3.UnitY, 14)
            .Use(white).Ball(new(0, 0.56f, 0.0f), new(0.13f, 0.10f, 0.18f))
            .Tube([new(0, 0.58f, 0.12f), new(0, 0.72f, 0.19f), new(0, 0.86f, 0.11f), new(0, 0.90f, 0.18f)], [0.055f, 0.042f, 0.042f, 0.06f], steps: 3)
            .Use("#FF9A4A").Ball(new(0, 0.89f, 0.255f), new(0.025f, 0.02f, 0.045f))
            .Line(0).Use(Night).ForEachSide(side => s.Ball(new(side * 0.048f, 0.915f, 0.20f), new(0.013f))).Line(1);
        s.ForEachSide(side => s.Use(white).Tube([new(side * 0.08f, 0.60f, 0.08f), new(side * 0.17f, 0.70f, -0.06f), new(side * 0.13f, 0.80f, -0.22f)],
            [0.05f, 0.085f, 0.01f], 0.5f, Vector3.UnitX));
        s.Use(Gold).Ring(new(0, 0.985f, 0.16f), 0.04f, 0.014f, new(0, 1, 0.2f), 8);
        return s.On(Bone.Tool)
            .Use(Gold).Tube([new(0.42f, 0.22f, 0), new(0.56f, 0.22f, 0), new(0.56f, 0.36f, 0)], [0.028f, 0.028f, 0.026f], sides: 6, steps: 1)
            .Use(velvet).Ball(new(0.60f, 0.37f, 0), new(0.06f, 0.045f, 0.045f));
    }
}
