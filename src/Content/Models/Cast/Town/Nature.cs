namespace Content;

/// <summary>Trees, plants, rocks and crystals for arenas and maps.</summary>
public static class NatureRecipes
{
    private static readonly Paint Wood = Paint.Fade("#A86E48", "#7A4A38"), Stone = Paint.Fade("#B79F90", "#7C6A7C"),
        Moss = Paint.Fade("#83BC78", "#56966F");

    public static Sculpt Oak(float detail) => Crown(detail, "#A8E060", "#3E9A5C", "#D2F288");

    public static Sculpt Blossom(float detail) => Crown(detail, "#FFB6AE", "#C26282", "#FFDBD0");

    public static Sculpt Autumn(float detail) => Crown(detail, "#FFC65A", "#D9703A", "#FFE69A");

    /// <summary>A tree: a heap of leafy balls, with a few smaller and lighter ones on the sunny side.</summary>
    private static Sculpt Crown(float detail, string light, string dark, string sunny) => new Sculpt(detail)
        .Use(Wood).Tube([new(0, 0, 0), new(0.03f, 0.5f, 0), new(0, 1.0f, 0)], [0.19f, 0.13f, 0.12f], steps: 2)
        .Use(Paint.Fade(light, dark)).Ball(new(0, 1.38f, 0), new(0.66f, 0.56f, 0.6f), steps: 7).Ball(new(0.05f, 1.78f, 0), new(0.40f, 0.34f, 0.36f))
        .Ball(new(-0.46f, 1.10f, 0.12f), new(0.40f, 0.34f, 0.38f)).Ball(new(0.46f, 1.14f, 0.10f), new(0.42f, 0.36f, 0.38f))
        .Ball(new(0.02f, 1.04f, 0.38f), new(0.42f, 0.32f, 0.32f))
        .Line(0).Use(sunny).Ball(new(-0.24f, 1.76f, 0.26f), new(0.26f, 0.16f, 0.2f)).Ball(new(-0.5f, 1.30f, 0.36f), new(0.17f, 0.10f, 0.12f)).Line(1);

    public static Sculpt Pine(float detail) => Conifer(detail, "#5FC07A", "#26785C");

    public static Sculpt SnowPine(float detail) => Conifer(detail, "#F4FBFF", "#5C9FC0");

    private static Sculpt Conifer(float detail, string light, string dark)
    {
        var s = new Sculpt(detail).Use(Wood).Tube([new(0, 0, 0), new(0, 0.5f, 0)], [0.13f, 0.11f]).Use(Paint.Fade(light, dark));
        for (var i = 0; i < 3; i++)
        {
            var radius = 0.66f - i * 0.15f;
            s.Lathe([new(0.02f, 0.86f), new(radius * 0.48f, 0.42f), new(radius, 0.02f), new(radius * 0.86f, -0.06f), new(0.1f, 0.02f)],
                new(0, 0.32f + i * 0.46f, 0), new(0, i * 20, 0), sides: 14);
        }
        return s;
    }

    /// <summary>A palm with a bent stem, eight hanging leaves and two coconuts.</summary>
    public static Sculpt Palm(float detail)
    {
        Vector3[] stem = [new(0, 0, 0), new(0.12f, 0.7f, 0), new(0.36f, 1.5f, 0), new(0.72f, 2.3f, 0.05f)];
        var s = new Sculpt(detail).Use(Paint.Fade("#D9A066", "#A06A48")).Tube(stem, [0.20f, 0.14f, 0.12f, 0.12f], sides: 10);
        for (var i = 0; i < 8; i++)
        {
            Vector3 direction = Compass.Direction(i * 45 + 11), side = Compass.Direction(i * 45 + 101);
            s.Use(i % 2 == 0 ? Paint.Fade("#A0E060", "#3E9A5C") : Paint.Fade("#7CCB5A", "#2E8058")).Cloth((u, v) =>
            {
                var halfWidth = 0.24f * MathF.Sin(MathF.PI * (0.12f + 0.86f * v)) * (1 - 0.25f * MathF.Abs(MathF.Sin(v * 16)));
                return stem[3] + direction * (1.35f * v) + side * (u * halfWidth) + Vector3.UnitY
                    * (0.10f + 0.45f * v - 1.15f * v * v - 0.10f * u * u);
            }, 0.025f, 4, 12);
        }
        return s.Use(Wood).Ball(stem[3] + new Vector3(-0.1f, -0.08f, 0.14f), new(0.13f), steps: 5).Ball(stem[3] + new Vector3(0.12f, -0.1f, 0.12f), new(0.13f), steps: 5);
    }

    public static Sculpt Bush(float detail)
    {
        Vector3 middle = new(0, 0.30f, 0), size = new(0.48f, 0.36f, 0.42f);
        var s = new Sculpt(detail).Use(Paint.Fade("#A0D98C", "#3F8A70")).Ball(middle, size).Ball(new(-0.34f, 0.22f, 0.10f), new(0.28f, 0.25f, 0.27f))
            .Ball(new(0.34f, 0.24f, 0.08f), new(0.30f, 0.27f, 0.28f)).Line(0).Use("#FFD1C4");
        foreach (var (yaw, pitch) in new[] { (10f, 50f), (60f, 35f), (-50f, 40f), (-10f, 18f), (150f, 50f), (35f, 12f) })
            s.Spot(middle, size, yaw, pitch, new(0.06f, 0.06f, 0.03f));
        return s.Line(1);
    }

    public static Sculpt Flowers(float detail)
    {
        var s = new Sculpt(detail).Use(Paint.Fade("#A8E060", "#4F9A5E"));
        for (var i = 0; i < 9; i++)
        {
            var direction = Compass.Direction(i * 137.5f);
            var radius = 0.1f + i * 0.035f;
            s.Tube([direction * radius, direction * (radius * 1.3f) + new Vector3(0, 0.16f, 0), direction * (radius * 1.9f) + new Vector3(0, 0.24f, 0)], [0.05f, 0.05f, 0.005f],
                0.5f, direction, sides: 5, steps: 1);
        }
        foreach (var (x, z, colour) in new[]
        {
            (-0.22f, 0.1f, "#FFFFFF"),
            (0.1f, 0.24f, "#FFD24A"),
            (0.28f, -0.02f, "#FF9EC4"),
            (-0.02f, -0.14f, "#FFFFFF"),
        })
        {
            foreach (var spoke in Compass.Spokes(5))
                s.Use(colour).Ball(spoke.At(0.065f, 0.27f) + new Vector3(x, 0, z), new(0.055f, 0.025f, 0.055f));
            s.Use("#FFA82E").Ball(new(x, 0.29f, z), new(0.04f, 0.03f, 0.04f));
        }
        return s;
    }

    public static Sculpt Toadstool(float detail) => Caps(detail, "#FF6F8E", "#B92F62");

    public static Sculpt Bluecap(float detail) => Caps(detail, "#7FD0FF", "#3C6FD0");

    private static Sculpt Caps(float detail, string light, string dark)
    {
        var s = new Sculpt(detail);
        foreach (var (x, z, size, bend) in new[] { (0f, 0f, 1f, 0.05f), (0.62f, 0.3f, 0.55f, 0.12f), (-0.55f, 0.32f, 0.42f, -0.12f) })
        {
            Vector3 foot = new(x, 0, z), cap = foot + new Vector3(bend, 0.92f, 0) * size;
            s.Use(Paint.Fade("#FFF3DC", "#E0B89C"))
                .Tube([foot, foot + new Vector3(bend * 0.4f, 0.55f, 0) * size, foot + new Vector3(bend, 1, 0) * size],
                    [0.24f * size, 0.16f * size, 0.19f * size], steps: 2);
            s.Use(Paint.Fade(light, dark))
                .Lathe([new(0, 0.52f), new(0.34f, 0.44f), new(0.62f, 0.16f), new(0.66f, -0.04f), new(0.5f, -0.08f), new(0.1f, 0.02f)], cap,
                    new(-8, 0, -bend * 60), sides: 18, size: new(size));
            s.Line(0).Use("#FFF3DC");
            foreach (var (yaw, pitch, radius) in new[]
            {
                (0f, 62f, 0.12f),
                (50f, 34f, 0.10f),
                (-48f, 36f, 0.11f),
                (5f, 20f, 0.09f),
                (100f, 28f, 0.08f),
                (-95f, 26f, 0.08f),
                (180f, 60f, 0.09f),
            })
                s.Spot(cap, new Vector3(0.665f, 0.53f, 0.665f) * size, yaw, pitch, new(radius * size, radius * size, 0.03f), lift: -0.004f);
            s.Line(1);
        }
        return s;
    }

    public static Sculpt Rock(float detail) => Boulders(detail, Stone, Moss);

    public static Sculpt IceRock(float detail) => Boulders(detail, Paint.Fade("#DDF3FF", "#7FB0E0"), Paint.Fade("#FFFFFF", "#D9F0FF"));

    private static Sculpt Boulders(float detail, Paint stone, Paint top) => new Sculpt(detail)
        .Use(stone).Ball(new(-0.08f, 0.30f, -0.04f), new(0.46f, 0.44f, 0.40f), new(0, 20, 10), box: 0.15f)
        .Ball(new(0.42f, 0.19f, 0.14f), new(0.30f, 0.27f, 0.28f), new(0, 40, -12), box: 0.15f)
        .Ball(new(-0.38f, 0.13f, 0.32f), new(0.21f, 0.18f, 0.19f), box: 0.1f).Ball(new(0.12f, 0.09f, 0.42f), new(0.14f, 0.12f, 0.13f))
        .Use(top).Ball(new(-0.12f, 0.66f, -0.06f), new(0.31f, 0.12f, 0.27f), new(0, 20, 10)).Ball(new(0.03f, 0.56f, 0.20f), new(0.12f, 0.12f, 0.08f), steps: 5)
        .Ball(new(0.42f, 0.43f, 0.12f), new(0.17f, 0.07f, 0.15f));

    public static Sculpt Crystal(float detail) => Shards(detail, "#B98CFF");

    public static Sculpt IceCrystal(float detail) => Shards(detail, "#7FE0FF");

    private static Sculpt Shards(float detail, string colour)
    {
        var s = new Sculpt(detail).Use(Paint.Light(colour, 0.3f));
        foreach (var (x, z, height, radius, roll) in new[]
        {
            (0f, -0.1f, 1.25f, 0.24f, -4f),
            (0.34f, 0.05f, 0.85f, 0.19f, -20f),
            (-0.34f, 0.02f, 0.95f, 0.20f, 16f),
            (0.12f, 0.26f, 0.55f, 0.16f, -10f),
            (-0.18f, 0.28f, 0.45f, 0.14f, 14f),
        })
            s.Faceted(Solid.Lathe([new(0, -0.1f), new(radius, 0.08f), new(radius * 0.88f, height * 0.72f), new(0, height)], 6, 1), new(x, 0, z),
                rotation: new(0, 20, roll));
        return s;
    }
}
