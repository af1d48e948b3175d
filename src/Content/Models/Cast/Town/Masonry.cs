namespace Content;

/// <summary>Parts of houses: boxes, roofs, windows, doors. All are a little rounded and bent, like toys.</summary>
public static class Masonry
{
    public static readonly Paint Plaster = Paint.Fade("#FFF4DC", "#EBC79E"), Timber = Paint.Fade("#A86E48", "#7A4A38"),
        Stone = Paint.Fade("#D9CBD8", "#9C8BA8"), Slab = Paint.Fade("#F0DFC4", "#C4A88E"), Glass = Paint.Light("#FFD765", 0.55f),
        Gold = Paint.Metal("#FFC64B"), Dark = "#3B2348", Cream = Paint.Fade("#FFFBF2", "#DCCDE6");

    /// <summary>Thickness of the ink line around buildings, for <see cref="Sculpt.Line"/>.</summary>
    public const float Ink = 1.7f;

    /// <summary>Adds a box with soft corners, its lower side at this y.</summary>
    public static Sculpt Box(this Sculpt s, float x, float y, float z, float width, float height, float depth, float yaw = 0, float taper = 0,
        float box = 0.9f) => s.Ball(new(x, y + height / 2, z), new(width / 2, height / 2, depth / 2), new(0, yaw, 0), box: box, taper: taper, steps: 6);

    /// <summary>Adds the walls of a house, with a gable of this height in front and behind.</summary>
    public static Sculpt House(this Sculpt s, float x, float y, float z, float width, float height, float depth, float gable) =>
        s.Add(Solid.Prism([new(-width / 2 + 0.04f, 0), new(width / 2 - 0.04f, 0), new(width / 2, height), new(0, height + gable), new(-width / 2, height)], depth / 2, 0.05f),
            new(x, y, z), Vector3.One);

    /// <summary>Adds the roof of a house. Pass the width and depth of the house and the height of its gable: the roof projects over the walls.</summary>
    public static Sculpt GableRoof(this Sculpt s, float x, float y, float z, float width, float height, float depth, string colour)
    {
        const int rows = 4;
        const float overhang = 0.24f;
        var tint = Paint.Rgb(colour);
        float halfWidth = width / 2 + overhang, halfDepth = depth / 2 + overhang, slope = height / (width / 2);
        Vector3 RoofPoint(float side, float u, float t, float lift)
        {
            var sag = 1 + 0.05f * u * u; // the ridge sags in the middle
            return new(x + side * halfWidth * t, y + height * sag + 0.07f - slope * halfWidth * t + 0.20f * t * t * t + lift, z + u * halfDepth * (1 - 0.04f * t));
        }
        s.ForEachSide(side =>
        {
            for (var r = rows - 1; r >= 0; r--)
            {
                float from = r / (float)rows, to = (r + 1.22f) / rows;
                if (r == rows - 1) to = 1.04f;
                var shade = 0.92f + 0.16f * (1 - r / (float)rows) + (r % 2 == 0 ? 0.03f : -0.03f);
                var top = Vector3.Min(tint * shade * 1.12f, Vector3.One);
                s.Use(new(top, tint * shade * 0.80f)).Cloth((u, v) =>
                {
                    var t = float.Lerp(from, to, v);
                    var scallop = 0.035f * MathF.Abs(MathF.Sin((u + 1) * MathF.PI * 2.5f + r * MathF.PI / 2)) * v;
                    return RoofPoint(side, u, t - scallop, 0.035f * v + 0.012f * (rows - r));
                }, 0.045f, 20, 3);
            }
        });
        var light = Vector3.Min(tint * 1.25f + new Vector3(0.05f), Vector3.One);
        return s.Use(new(light, tint)).Tube([RoofPoint(1, -1.05f, 0, 0.05f), RoofPoint(1, 0, 0, 0.04f), RoofPoint(1, 1.05f, 0, 0.05f)], [0.075f, 0.07f, 0.075f],
            sides: 8);
    }

    /// <summary>Adds a pointed round roof with three rows of shingles and a golden ball on its tip.</summary>
    public static Sculpt RoundRoof(this Sculpt s, float x, float y, float z, float radius, float height, string colour, bool ball = true)
    {
        const int rows = 3;
        var tint = Paint.Rgb(colour);
        for (var i = 0; i < rows; i++)
        {
            float a = i / (float)rows, b = MathF.Min((i + 1.25f) / rows, 1);
            float RadiusAt(float t) => radius * (1 - t) * (1 - 0.28f * MathF.Sin(t * MathF.PI)) + 0.01f;
            var shade = 0.88f + 0.22f * a + (i % 2 == 0 ? 0.03f : -0.03f);
            var top = Vector3.Min(tint * shade * 1.1f, Vector3.One);
            s.Use(new(top, tint * shade * 0.82f))
                .Lathe([new(RadiusAt(a) * 0.55f, height * a - 0.02f), new(RadiusAt(a) + 0.03f, height * a - 0.02f), new(RadiusAt(a) + 0.035f, height * a + 0.05f),
                    new(RadiusAt((a + b) / 2) + 0.01f, height * (a + b) / 2), new(RadiusAt(b), height * b)], new(x, y, z), sides: 18);
        }
        return ball ? s.Use(Gold).Ball(new(x, y + height + 0.04f, z), new(0.07f)) : s;
    }

    /// <summary>Adds a window with a frame and warm light, which faces in the direction of the yaw (in degrees).</summary>
    public static Sculpt Window(this Sculpt s, float x, float y, float z, float size, float yaw = 0, bool isRound = false, Paint? frame = null)
    {
        var rotation = new Vector3(0, yaw, 0);
        s.Use(frame ?? Timber).Ball(new(x, y, z), new(size * 0.62f, size * 0.74f, 0.045f), rotation, box: isRound ? 0 : 0.6f, steps: 4);
        return s.Line(0)
            .Use(Glass).Ball(new Vector3(x, y, z) + Compass.Direction(yaw) * 0.03f, new(size * 0.46f, size * 0.58f, 0.035f), rotation, box: isRound ? 0 : 0.6f,
                steps: 4).Use(frame ?? Timber).Ball(new Vector3(x, y, z) + Compass.Direction(yaw) * 0.055f, new(size * 0.05f, size * 0.56f, 0.02f), rotation,
                    box: 0.7f, steps: 2)
            .Ball(new Vector3(x, y, z) + Compass.Direction(yaw) * 0.055f, new(size * 0.44f, size * 0.05f, 0.02f), rotation, box: 0.7f, steps: 2).Line(Ink);
    }

    public static Sculpt Door(this Sculpt s, float x, float y, float z, float width, float height, float yaw = 0, Paint? paint = null)
    {
        var rotation = new Vector3(0, yaw, 0);
        Vector2[] arch = [.. Enumerable.Range(0, 9)
            .Select(i => new Vector2(MathF.Cos(i * MathF.PI / 8), 1 + MathF.Sin(i * MathF.PI / 8) * 0.9f)), new(-1, 0), new(1, 0)];
        s.Use(Stone).Add(Solid.Prism([.. arch.Select(p => p * new Vector2(width * 0.64f, height * 0.56f))], 0.07f, 0.03f), new(x, y, z), Vector3.One, rotation);
        s.Line(0).Use(paint ?? Paint.Fade("#B86A3A", "#7E3F2E"))
            .Add(Solid.Prism([.. arch.Select(p => p * new Vector2(width * 0.47f, height * 0.48f))], 0.05f, 0.02f),
                new Vector3(x, y, z) + Compass.Direction(yaw) * 0.05f, Vector3.One, rotation);
        return s.Use(Gold).Ball(new Vector3(x, y + height * 0.42f, z) + Compass.Direction(yaw) * 0.11f + Compass.Direction(yaw + 90) * width * 0.25f, new(0.035f))
            .Line(Ink);
    }

    public static Sculpt Chimney(this Sculpt s, float x, float y, float z, float width, float height) => s.Use(Stone).Box(x, y, z, width, height, width, taper: -0.06f)
        .Use(Slab).Box(x, y + height - 0.05f, z, width * 1.25f, 0.12f, width * 1.25f).Line(0).Use(Dark).Box(x, y + height + 0.04f, z, width * 0.75f, 0.05f, width * 0.75f)
        .Line(Ink);

    public static Sculpt Flag(this Sculpt s, float x, float y, float z, float height, string colour, float size = 0.5f)
    {
        s.Use(Gold).Tube([new(x, y, z), new(x, y + height, z)], [0.028f, 0.025f]).Ball(new(x, y + height + 0.03f, z), new(0.05f));
        return s.Use(colour)
            .Cloth((u, v) => new(x + 0.02f + v * size, y + height - size * 0.3f + u * size * 0.27f * (1 - v * (v > 0.7f ? 0.0f : 0.1f))
                + 0.04f * MathF.Sin(v * 5), z + 0.05f * MathF.Sin(v * 6)), 0.02f, 4, 6);
    }

    public static Sculpt Barrel(this Sculpt s, float x, float z, float size = 0.3f) => s.Use(Timber)
        .Lathe([new(0.2f * size, 0), new(0.75f * size, 0), new(0.95f * size, 0.9f * size), new(0.75f * size, 1.8f * size),
            new(0, 1.8f * size)], new(x, 0, z), sides: 12)
        .Line(0).Use("#6E6A92")
        .Lathe([new(0.82f * size, 0.4f * size), new(0.93f * size, 0.42f * size), new(0.95f * size, 0.56f * size), new(0.82f * size, 0.58f * size)],
            new(x, 0, z), sides: 12, steps: 1)
        .Lathe([new(0.82f * size, 1.25f * size), new(0.95f * size, 1.27f * size), new(0.92f * size, 1.41f * size), new(0.8f * size, 1.43f * size)],
            new(x, 0, z), sides: 12, steps: 1).Line(Ink);

    public static Sculpt Crate(this Sculpt s, float x, float z, float size = 0.4f, float yaw = 15, float y = 0) =>
        s.Use(Paint.Fade("#D9A066", "#9C6440")).Box(x, y, z, size, size, size, yaw, box: 1)
        .Use(Timber).Box(x, y + size * 0.84f, z, size * 1.1f, size * 0.2f, size * 1.1f, yaw, box: 1)
        .Box(x, y, z, size * 1.1f, size * 0.2f, size * 1.1f, yaw, box: 1);

    public static Sculpt Shrub(this Sculpt s, float x, float z, float size = 0.3f) =>
        s.AddCopy(NatureRecipes.Bush(1), new(x, 0, z), Matrix4x4.Identity, size: size * 2);
}
