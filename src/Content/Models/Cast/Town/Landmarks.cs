using static Content.Masonry;

namespace Content;

public static partial class TownRecipes
{
    /// <summary>The temple of five elements: columns under a dome, five gems above it.</summary>
    public static Sculpt Temple(float detail)
    {
        var s = new Sculpt(detail).Line(Ink);
        s.Use(Slab).Lathe([new(0.1f, 0), new(1.55f, 0), new(1.55f, 0.16f), new(0.1f, 0.17f)], sides: 24, steps: 1)
            .Lathe([new(0.1f, 0.1f), new(1.32f, 0.15f), new(1.32f, 0.33f), new(0.1f, 0.34f)], sides: 24, steps: 1);
        s.Use(Paint.Fade("#6E63C8", "#3F3590")).Lathe([new(0.1f, 0.3f), new(0.72f, 0.3f), new(0.72f, 1.5f), new(0.1f, 1.5f)], sides: 16, steps: 1);
        foreach (var spoke in Compass.Spokes(8, 22.5f))
            s.Use(Cream)
                .Lathe([new(0.05f, 0.3f), new(0.17f, 0.32f), new(0.115f, 0.46f), new(0.10f, 0.95f), new(0.11f, 1.40f), new(0.18f, 1.52f),
                    new(0.05f, 1.54f)], spoke.At(1.08f, 0), sides: 10);
        s.Use(Slab).Lathe([new(0.5f, 1.48f), new(1.32f, 1.50f), new(1.34f, 1.72f), new(0.5f, 1.74f)], sides: 24, steps: 1)
            .Use(Gold).Lathe([new(0.9f, 1.70f), new(1.24f, 1.72f), new(1.22f, 1.82f), new(0.9f, 1.84f)], sides: 24, steps: 1);
        s.Use(Paint.Fade("#9FEFE0", "#2E9FA8"))
            .Lathe([new(0.01f, 2.62f), new(0.34f, 2.56f), new(0.78f, 2.30f), new(1.06f, 1.95f), new(1.10f, 1.78f), new(0.8f, 1.78f)], sides: 20);
        s.Use(Gold).Lathe([new(0.01f, 2.86f), new(0.10f, 2.74f), new(0.20f, 2.62f), new(0.30f, 2.54f), new(0.1f, 2.52f)], sides: 12);
        string[] colours = [Palette.Fire, Palette.Ice, Palette.Lightning, Palette.Poison, Palette.Wind];
        for (var i = 0; i < 5; i++)
        {
            var position = Compass.ClockDirection((i - 2) * 36) * new Vector3(1.25f, 0.95f, 0) + new Vector3(0, 2.45f, 0.15f);
            s.Use(Paint.Light(colours[i], 0.45f))
                .Add(Solid.Lathe([new(0, -0.24f), new(0.16f, 0.02f), new(0, 0.28f)], 6, 1), position, Vector3.One, new(0, 15, (2 - i) * 19),
                    flatShade: true);
        }
        s.Door(0, 0.32f, 0.74f, 0.46f, 0.95f, 0, Paint.Light("#FFD765", 0.5f));
        return s.Use(Slab).Box(0, 0, 1.62f, 0.9f, 0.12f, 0.4f);
    }

    /// <summary>The tree of life: a door in its trunk, golden fruit in its crown.</summary>
    public static Sculpt TreeOfLife(float detail)
    {
        var s = new Sculpt(detail).Line(Ink);
        Paint bark = Paint.Fade("#B87A50", "#7A4A3C"), leaf = Paint.Fade("#A8E85C", "#38985E"), light = Paint.Fade("#D2F77A", "#8CD858");
        s.Use(bark).Lathe([new(0.1f, 0), new(0.95f, 0), new(0.62f, 0.28f), new(0.46f, 0.8f), new(0.44f, 1.5f), new(0.6f, 2.0f), new(0.1f, 2.0f)],
            sides: 14);
        foreach (var spoke in Compass.Spokes(6, 28.6f))
            s.Tube([spoke.At(0.35f, 0.35f), spoke.At(0.85f, 0.10f), spoke.At(1.25f, 0.0f)], [0.22f, 0.15f, 0.05f], steps: 3);
        s.Use(leaf);
        foreach (var (x, y, z, r) in new[]
        {
            (0f, 2.75f, -0.1f, 1.05f),
            (-1.0f, 2.35f, 0f, 0.72f),
            (1.02f, 2.4f, -0.05f, 0.74f),
            (-0.5f, 2.15f, 0.62f, 0.58f),
            (0.55f, 2.15f, 0.62f, 0.60f),
            (-0.62f, 3.2f, 0.05f, 0.66f),
            (0.64f, 3.25f, 0f, 0.64f),
            (0f, 3.62f, 0f, 0.60f),
            (0f, 2.6f, 0.75f, 0.62f),
        })
            s.Ball(new(x, y, z), new(r, r * 0.84f, r * 0.9f), steps: 7);
        s.Line(0).Use(light);
        foreach (var (x, y, z, r) in new[]
        {
            (-0.95f, 2.75f, 0.36f, 0.36f),
            (-0.6f, 3.56f, 0.36f, 0.34f),
            (0.0f, 3.95f, 0.26f, 0.30f),
            (0.55f, 3.6f, 0.34f, 0.26f),
            (0.95f, 2.78f, 0.42f, 0.30f),
            (-0.05f, 2.98f, 0.92f, 0.32f),
        })
            s.Ball(new(x, y, z), new(r, r * 0.6f, r * 0.7f), steps: 5);
        s.Line(Ink).Use(Paint.Light("#FFD24A", 0.35f));
        foreach (var (x, y, z) in new[]
        {
            (-1.25f, 2.05f, 0.52f),
            (-0.42f, 2.45f, 1.22f),
            (0.42f, 1.95f, 1.12f),
            (1.25f, 2.1f, 0.55f),
            (0.75f, 2.95f, 0.70f),
            (-0.72f, 3.05f, 0.72f),
            (0.12f, 3.35f, 0.70f),
            (-0.95f, 1.86f, 0.3f),
        })
            s.Ball(new(x, y, z), new(0.14f, 0.155f, 0.14f));
        return s.Door(0, 0.02f, 0.62f, 0.44f, 0.86f, 0, Paint.Fade("#7C68F0", "#4A3AA8")).Window(0.0f, 1.38f, 0.50f, 0.20f, 0, true, Gold)
            .Shrub(1.2f, 0.75f, 0.22f).Shrub(-1.25f, 0.65f, 0.2f);
    }

    /// <summary>The tower of trials: four storeys, each a little smaller and out of line, and a light at the top.</summary>
    public static Sculpt Tower(float detail)
    {
        var s = new Sculpt(detail).Line(Ink);
        Paint stone = Paint.Fade("#C8BDEB", "#8A7CBE");
        s.Use(stone).Lathe([new(0.1f, 0), new(1.12f, 0), new(1.05f, 0.35f), new(0.1f, 0.4f)], sides: 16);
        float y = 0.3f, x = 0;
        for (var i = 0; i < 4; i++)
        {
            float r = 0.84f - i * 0.12f, h = 0.92f - i * 0.06f;
            s.Use(stone).Lathe([new(0.1f, 0), new(r, 0), new(r * 0.92f, h * 0.5f), new(r * 0.95f, h * 0.88f), new(0.1f, h)], new(x, y, 0),
                sides: 16);
            s.Use(i % 2 == 0 ? Paint.Fade("#7C68F0", "#5844C0") : Paint.Fade("#FF7F9E", "#D9487A"))
                .Lathe([new(r * 0.6f, h + 0.08f), new(r * 1.05f, h - 0.02f), new(r * 1.28f, h - 0.15f), new(r * 1.2f, h - 0.2f),
                    new(r * 0.6f, h - 0.1f)], new(x, y, 0), sides: 16);
            s.Window(x + 0.16f - i * 0.1f, y + h * 0.42f, r * 0.94f, 0.20f - i * 0.012f, 8, true, Gold);
            y += h;
            x += 0.05f * (i % 2 == 0 ? 1 : -1);
        }
        s.RoundRoof(x, y - 0.02f, 0, 0.72f, 1.0f, "#7C68F0", ball: false);
        s.Use(Paint.Light("#8CF0FF", 0.55f)).Add(Solid.Lathe([new(0, -0.25f), new(0.19f, 0), new(0, 0.36f)], 6, 1), new(x, y + 1.32f, 0),
            Vector3.One, flatShade: true);
        s.Door(0, 0.04f, 1.02f, 0.50f, 0.90f);
        return s.Flag(-0.62f, 1.2f, 0.45f, 0.75f, "#FFC23E", 0.4f);
    }

    /// <summary>The arena: a ring of arches, banners all round, sand within.</summary>
    public static Sculpt Arena(float detail)
    {
        var s = new Sculpt(detail).Line(Ink);
        s.Line(0).Use(Paint.Fade("#F6DCA4", "#E0B878")).Lathe([new(0, 0.22f), new(1.5f, 0.22f), new(1.5f, 0)], steps: 1, sides: 26).Line(Ink);
        foreach (var (i, yaw) in Compass.Spokes(16, 11.25f))
        {
            var direction = Compass.Direction(yaw);
            float x = direction.X * 1.62f, z = direction.Z * 1.5f, height = direction.Z > 0.55f ? 0.92f : 1.25f; // lower in front, so that the sand shows
            s.Use(Plaster).Box(x, 0, z, 0.70f, height, 0.42f, yaw, box: 1)
                .Use(Paint.Fade("#F08A5A", "#C25540")).Box(x, height - 0.03f, z, 0.76f, 0.15f, 0.52f, yaw, box: 1);
            s.Line(0).Use(Dark).Add(Solid.Prism([new(-0.17f, 0), new(0.17f, 0), new(0.17f, 0.34f), new(0, 0.52f), new(-0.17f, 0.34f)], 0.03f, 0.02f),
                new(direction.X * 1.84f, 0.16f, direction.Z * 1.72f), Vector3.One, new(0, yaw, 0)).Line(Ink);
            if (height > 1 && i % 3 == 1) s.Flag(x, height + 0.05f, z, 0.8f, i % 2 == 0 ? "#3E8CF0" : "#FF5D5D", 0.44f);
        }
        s.Use(Gold).Add(Solid.Prism([new(-0.46f, 0), new(0.46f, 0), new(0.46f, 0.72f), new(0, 1.12f), new(-0.46f, 0.72f)], 0.2f, 0.05f),
            new(0, 0, 1.72f), Vector3.One);
        s.Line(0).Use(Dark).Add(Solid.Prism([new(-0.30f, 0), new(0.30f, 0), new(0.30f, 0.58f), new(0, 0.84f), new(-0.30f, 0.58f)], 0.06f, 0.02f),
            new(0, 0.01f, 1.91f), Vector3.One).Line(Ink);
        Paint steel = Paint.Metal("#DDE5FF");
        s.ForEachSide(side => s.Use(steel).Tube([new(side * -0.42f, 1.05f, 1.86f), new(side * 0.36f, 1.86f, 1.86f)], [0.07f, 0.05f], 0.5f, new(0, 0, 1)).Use(Gold).Tube([new(side * -0.44f, 1.30f, 1.90f), new(side * -0.18f, 1.04f, 1.90f)], [0.05f, 0.05f]));
        return s;
    }

    /// <summary>The storm gate: a ring of stone round a whirl of light.</summary>
    public static Sculpt Gate(float detail)
    {
        var s = new Sculpt(detail).Line(Ink);
        Paint stone = Paint.Fade("#A49AD8", "#6A5CA8");
        s.Use(stone).Lathe([new(0.1f, 0), new(1.45f, 0), new(1.4f, 0.18f), new(0.1f, 0.2f)], sides: 22, steps: 1)
            .Lathe([new(0.1f, 0.1f), new(1.1f, 0.16f), new(1.08f, 0.36f), new(0.1f, 0.38f)], sides: 22, steps: 1);
        Vector3 c = new(0, 1.72f, 0);
        s.Line(0).Use(Paint.Light("#6A35D8", 0.85f)).Ball(c, new(1.08f, 1.08f, 0.06f), steps: 9);
        for (var arm = 0; arm < 5; arm++)
        {
            string[] hue = ["#E9B8FF", "#8CF0FF", "#FFFFFF", "#C77BFF", "#8CF0FF"];
            var path = Enumerable.Range(0, 7).Select(i => c + Compass.ClockDirection(90 - arm * 72 - i * 24) * (0.12f + i * 0.145f) + Vector3.UnitZ * 0.07f)
                .ToArray();
            s.Use(Paint.Light(hue[arm], 0.95f)).Tube(path, [0.07f, 0.10f, 0.115f, 0.11f, 0.09f, 0.06f, 0.01f], 0.3f, new(0, 0, 1), sides: 6,
                steps: 3);
        }
        s.Use(Paint.Light("#FFFFFF")).Ball(c + new Vector3(0, 0, 0.08f), new(0.20f, 0.20f, 0.05f)).Line(Ink);
        for (var i = 0; i < 14; i++)
        {
            var rotation = new Vector3(0, 0, i * -360f / 14);
            s.Use(i % 7 == 0 ? Gold : stone).Ball(c + Vector3.Transform(new(0, 1.22f, 0), Compass.RotationMatrix(rotation)), new(0.30f, 0.20f, 0.26f), rotation,
                box: 0.75f);
        }
        foreach (var (x, z, h) in new[] { (-1.2f, 0.55f, 0.75f), (-0.92f, 0.85f, 0.45f), (1.22f, 0.5f, 0.85f), (0.95f, 0.85f, 0.5f),
            (1.45f, 0.2f, 0.45f) })
            s.Use(Paint.Light("#B98CFF", 0.35f))
                .Add(Solid.Lathe([new(0, -0.1f), new(0.17f, 0.08f), new(0.15f, h * 0.7f), new(0, h)], 6, 1), new(x, 0, z), Vector3.One,
                    new(0, 20, -x * 10), flatShade: true);
        return s;
    }

    /// <summary>A site without a building: a fence, a heap of stones, a board.</summary>
    public static Sculpt Site(float detail)
    {
        var s = new Sculpt(detail).Line(Ink);
        s.Use(Timber);
        Vector3 Post(float yaw, float height) => Compass.Direction(yaw) * new Vector3(1.5f, 0, 1.25f) + Vector3.UnitY * height;
        // The fence is open in front.
        for (var yaw = 45; yaw <= 315; yaw += 30)
        {
            s.Tube([Post(yaw, 0), Post(yaw, 0.52f)], [0.07f, 0.06f]);
            if (yaw < 315) s.Tube([Post(yaw, 0.36f), Post(yaw + 30, 0.36f)], [0.04f, 0.04f]);
        }
        s.Use(Stone).Ball(new(-0.45f, 0.16f, -0.1f), new(0.36f, 0.26f, 0.3f), new(0, 20, 0), box: 0.3f)
            .Ball(new(0.05f, 0.13f, 0.2f), new(0.26f, 0.2f, 0.22f), box: 0.3f).Ball(new(-0.2f, 0.42f, -0.05f), new(0.24f, 0.17f, 0.2f), box: 0.3f);
        s.Use(Timber).Tube([new(0.65f, 0, 0.15f), new(0.65f, 1.15f, 0.15f)], [0.07f, 0.06f])
            .Use(Paint.Fade("#E8B87A", "#B07A4C")).Box(0.65f, 0.72f, 0.24f, 0.86f, 0.52f, 0.10f, -4, box: 1);
        return s.Use(Paint.Fade("#D9A066", "#9C6440")).Tube([new(-0.9f, 0.08f, 0.55f), new(-0.1f, 0.08f, 0.75f)], [0.08f, 0.08f])
            .Tube([new(-0.85f, 0.08f, 0.75f), new(-0.05f, 0.08f, 0.92f)], [0.08f, 0.08f]).Shrub(1.05f, -0.45f, 0.24f);
    }

    /// <summary>The scaffold before a building under construction.</summary>
    public static Sculpt Scaffold(float detail)
    {
        var s = new Sculpt(detail).Line(Ink).Use(Paint.Fade("#F2C07A", "#B87A48"));
        foreach (var x in new[] { -1.35f, -0.45f, 0.45f, 1.35f })
            s.Tube([new(x, 0, 1.15f), new(x, 2.25f, 1.15f)], [0.055f, 0.05f]);
        foreach (var y in new[] { 0.75f, 1.55f }) s.Box(0, y, 1.12f, 3.0f, 0.09f, 0.36f, box: 1);
        s.Tube([new(-1.35f, 0.1f, 1.2f), new(-0.45f, 0.8f, 1.2f)], [0.04f, 0.04f])
            .Tube([new(0.45f, 1.6f, 1.2f), new(1.35f, 0.85f, 1.2f)], [0.04f, 0.04f]);
        s.Use(Timber).Tube([new(0.72f, 0, 1.5f), new(0.72f, 1.62f, 1.3f)], [0.04f, 0.04f])
            .Tube([new(1.02f, 0, 1.5f), new(1.02f, 1.62f, 1.3f)], [0.04f, 0.04f]);
        for (var i = 0; i < 6; i++)
            s.Tube([new(0.72f, 0.2f + i * 0.25f, 1.475f - i * 0.031f), new(1.02f, 0.2f + i * 0.25f, 1.475f - i * 0.031f)], [0.03f, 0.03f]);
        return s;
    }
}
