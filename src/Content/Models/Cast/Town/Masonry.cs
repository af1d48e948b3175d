namespace Content;

/// <summary>Parts of houses: boxes, roofs, windows, doors. All are a little rounded and bent, like toys.</summary>
public static class Masonry
{
    public static readonly Paint Plaster = Paint.Fade(top: "#FFF4DC", bottom: "#EBC79E"), Timber = Paint.Fade(top: "#A86E48", bottom: "#7A4A38"),
        Stone = Paint.Fade(top: "#D9CBD8", bottom: "#9C8BA8"), Slab = Paint.Fade(top: "#F0DFC4", bottom: "#C4A88E"),
            Glass = Paint.Light("#FFD765", glow: 0.55f),
        Gold = Paint.Metal("#FFC64B"), Dark = "#3B2348", Cream = Paint.Fade(top: "#FFFBF2", bottom: "#DCCDE6");

    /// <summary>Thickness of the ink lines around buildings.</summary>
    public const float Ink = 1.7f;

    /// <summary>Adds a box with soft corners, the middle of its lower side at this position.</summary>
    public static Sculpt Box(this Sculpt s, Vector3 position, float width, float height, float depth, float yaw = 0, float taper = 0, float box = 0.9f) =>
        s.Ball(position.Up(height / 2), width, height, depth, Turned(left: yaw), box, taper, steps: 6);

    /// <summary>Adds the walls of a house, with a gable of this height in front and behind.</summary>
    public static Sculpt House(this Sculpt s, Vector3 position, float width, float height, float depth, float gable) =>
        s.Add(Solid.Prism([new(-width / 2 + 0.04f, 0), new(width / 2 - 0.04f, 0), new(width / 2, height), new(0, height + gable), new(-width / 2, height)],
            depth / 2, 0.05f), position, size: Vector3.One);

    /// <summary>Adds the roof of a house. Pass the width and depth of the house and the height of its gable: the roof projects over the walls.</summary>
    public static Sculpt GableRoof(this Sculpt s, Vector3 position, float width, float height, float depth, string colour)
    {
        const int rows = 4;
        const float overhang = 0.24f;
        var tint = Paint.Rgb(colour);
        var (x, y, z) = (position.X, position.Y, position.Z);
        float halfWidth = width / 2 + overhang, halfDepth = depth / 2 + overhang, slope = height / (width / 2);
        Vector3 RoofPoint(float side, float u, float t, float lift)
        {
            var sag = 1 + 0.05f * u * u; // the ridge sags in the middle
            return new(x + side * halfWidth * t, y + height * sag + 0.07f - slope * halfWidth * t + 0.20f * t * t * t + lift,
                z + u * halfDepth * (1 - 0.04f * t));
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
                    return RoofPoint(side, u, t - scallop, lift: 0.035f * v + 0.012f * (rows - r));
                }, 0.045f, 20, 3);
            }
        });
        var light = Vector3.Min(tint * 1.25f + new Vector3(0.05f), Vector3.One);
        return s.Use(new(light, tint)).Tube([
            (RoofPoint(1, -1.05f, 0, lift: 0.05f), radius: 0.075f),
            (RoofPoint(1, 0, 0, lift: 0.04f), 0.07f),
            (RoofPoint(1, 1.05f, 0, lift: 0.05f), 0.075f),
        ], sides: 8);
    }

    /// <summary>Adds a pointed round roof with three rows of shingles and a golden ball on its tip.</summary>
    public static Sculpt RoundRoof(this Sculpt s, Vector3 position, float radius, float height, string colour, bool ball = true)
    {
        const int rows = 3;
        var tint = Paint.Rgb(colour);
        for (var i = 0; i < rows; i++)
        {
            float a = i / (float)rows, b = MathF.Min((i + 1.25f) / rows, 1);
            float RadiusAt(float t) => radius * (1 - t) * (1 - 0.28f * MathF.Sin(t * MathF.PI)) + 0.01f;
            var shade = 0.88f + 0.22f * a + (i % 2 == 0 ? 0.03f : -0.03f);
            var top = Vector3.Min(tint * shade * 1.1f, Vector3.One);
            s.Use(new(top, tint * shade * 0.82f)).Lathe([(radius: RadiusAt(a) * 0.55f, height: height * a - 0.02f), (RadiusAt(a) + 0.03f, height * a - 0.02f),
                (RadiusAt(a) + 0.035f, height * a + 0.05f), (RadiusAt((a + b) / 2) + 0.01f, height * (a + b) / 2), (RadiusAt(b), height * b)], position,
                sides: 18);
        }
        return ball ? s.Use(Gold).Ball(position.Up(height).Up(0.04f), radius: 0.07f) : s;
    }

    /// <summary>Adds a window with a frame and warm light, which faces in the direction of the yaw (in degrees).</summary>
    public static Sculpt Window(this Sculpt s, Vector3 position, float size, float yaw = 0, bool isRound = false, Paint? frame = null)
    {
        var rotation = new Vector3(0, yaw, 0);
        s.Use(frame ?? Timber).Ball(position, width: size * 1.24f, height: size * 1.48f, depth: 0.09f, rotation, box: isRound ? 0 : 0.6f, steps: 4);
        return s.Use(Glass, outline: 0).Ball(position + Compass.Direction(yaw) * 0.03f, width: size * 0.92f, height: size * 1.16f, depth: 0.07f, rotation,
            box: isRound ? 0 : 0.6f, steps: 4)
            .Use(frame ?? Timber, outline: 0).Ball(position + Compass.Direction(yaw) * 0.055f, width: size * 0.1f, height: size * 1.12f, depth: 0.04f,
                rotation, box: 0.7f, steps: 2)
            .Ball(position + Compass.Direction(yaw) * 0.055f, width: size * 0.88f, height: size * 0.1f, depth: 0.04f, rotation, box: 0.7f, steps: 2);
    }

    public static Sculpt Door(this Sculpt s, Vector3 position, float width, float height, float yaw = 0, Paint? paint = null)
    {
        var rotation = new Vector3(0, yaw, 0);
        Vector2[] arch = [.. Enumerable.Range(0, 9)
            .Select(i => new Vector2(MathF.Cos(i * MathF.PI / 8), 1 + MathF.Sin(i * MathF.PI / 8) * 0.9f)), new(-1, 0), new(1, 0)];
        s.Use(Stone).Add(Solid.Prism([.. arch.Select(p => p * new Vector2(width * 0.64f, height * 0.56f))], 0.07f, 0.03f), position, size: Vector3.One,
            rotation);
        s.Use(paint ?? Paint.Fade(top: "#B86A3A", bottom: "#7E3F2E"),
            outline: 0).Add(Solid.Prism([.. arch.Select(p => p * new Vector2(width * 0.47f, height * 0.48f))], 0.05f, 0.02f),
            position + Compass.Direction(yaw) * 0.05f, size: Vector3.One, rotation);
        return s.Use(Gold, outline: 0).Ball(position.Up(height * 0.42f) + Compass.Direction(yaw) * 0.11f + Compass.Direction(yaw + 90) * width * 0.25f,
            radius: 0.035f);
    }

    public static Sculpt Chimney(this Sculpt s, Vector3 position, float width, float height) => s.Use(Stone)
        .Box(position, width, height, width, taper: -0.06f)
        .Use(Slab).Box(position.Up(height).Down(0.05f), width * 1.25f, 0.12f, width * 1.25f)
        .Use(Dark, outline: 0).Box(position.Up(height).Up(0.04f), width * 0.75f, 0.05f, width * 0.75f);

    public static Sculpt Flag(this Sculpt s, Vector3 position, float height, string colour, float size = 0.5f)
    {
        s.Use(Gold).Tube([(position, radius: 0.028f), (position.Up(height), 0.025f)]).Ball(position.Up(height).Up(0.03f), radius: 0.05f);
        return s.Use(colour).Cloth((u, v) =>
            new(position.X + 0.02f + v * size,
            position.Y + height - size * 0.3f + u * size * 0.27f * (1 - v * (v > 0.7f ? 0.0f : 0.1f)) + 0.04f * MathF.Sin(v * 5),
            position.Z + 0.05f * MathF.Sin(v * 6)), halfThickness: 0.02f, columns: 4, rows: 6);
    }

    public static Sculpt Barrel(this Sculpt s, Vector3 position, float size = 0.3f) => s.Use(Timber)
        .Lathe([(radius: 0.2f * size, height: 0), (0.75f * size, 0), (0.95f * size, 0.9f * size), (0.75f * size, 1.8f * size), (0, 1.8f * size)], position,
            sides: 12)
        .Use("#6E6A92", outline: 0).Lathe([(radius: 0.82f * size, height: 0.4f * size), (0.93f * size, 0.42f * size), (0.95f * size, 0.56f * size),
            (0.82f * size, 0.58f * size)], position, sides: 12, steps: 1)
        .Lathe([(radius: 0.82f * size, height: 1.25f * size), (0.95f * size, 1.27f * size), (0.92f * size, 1.41f * size), (0.8f * size, 1.43f * size)],
            position, sides: 12, steps: 1);

    public static Sculpt Crate(this Sculpt s, Vector3 position, float size = 0.4f, float yaw = 15) =>
        s.Use(Paint.Fade(top: "#D9A066", bottom: "#9C6440")).Box(position, size, size, size, yaw, box: 1)
            .Use(Timber).Box(position.Up(size * 0.84f), size * 1.1f, size * 0.2f, size * 1.1f, yaw, box: 1)
            .Box(position, size * 1.1f, size * 0.2f, size * 1.1f, yaw, box: 1);

    public static Sculpt Shrub(this Sculpt s, Vector3 position, float size = 0.3f) =>
        s.AddCopy(NatureRecipes.Bush(1), position, Matrix4x4.Identity, size: size * 2);
}
