namespace Content;

/// <summary>For the mini-game in which players throw blades at the fair: wheels of eight slices that burst apart, blades and apples.</summary>
public static partial class ThingRecipes
{
    /// <summary>Radius of a wheel, half its thickness, and half the angle of a slice in degrees.</summary>
    private const float WheelRadius = 1.45f, HalfWheelDepth = 0.2f, HalfSliceAngle = 22.5f;

    private static readonly Paint Steel = Paint.Fade("#F6FAFF", "#9FB4DA", shine: 1), Ivory = Paint.Fade("#FFF6E0", "#F2DDB8"),
        Scarlet = Paint.Fade("#FF6A5A", "#D9304E");

    public static Sculpt HoneySlice(float detail) => WoodSlice(detail, "#FFDDA0", "#F0B870", "#C98448", "#E8413F");

    public static Sculpt ToffeeSlice(float detail) => WoodSlice(detail, "#F4B56C", "#DB8E4C", "#A8623A", "#FFF3DA");

    public static Sculpt SkySlice(float detail) => WoodSlice(detail, "#8FDCFF", "#4FA6F0", "#2F74C8", "#FFF3DA");

    public static Sculpt NavySlice(float detail) => WoodSlice(detail, "#5F8CF5", "#3A5CD0", "#2A3F9E", "#FFC64B");

    /// <summary>A slice of wood with growth rings, a painted band and a nailed rim.</summary>
    private static Sculpt WoodSlice(float detail, string light, string dark, string grain, string band)
    {
        var s = new Sculpt(detail).Line(0.7f)
            .Use(Paint.Fade("#9A5C42", "#5E3434")).Slab(1.26f, WheelRadius, -HalfWheelDepth, HalfWheelDepth)
            .Use(Paint.Fade(light, dark)).Slab(0.02f, 1.28f, -0.16f, 0.15f).Line(0);
        s.Use(band).Slab(1.0f, 1.18f, 0.13f, 0.165f);
        foreach (var radius in new[] { 0.36f, 0.53f, 0.70f, 0.87f }) s.Use(grain).Slab(radius, radius + 0.022f, 0.13f, 0.158f);
        return s.Line(0.7f).Use(Gold).Ball(WheelPoint(0, 1.355f, HalfWheelDepth), new(0.055f, 0.055f, 0.04f), steps: 4).Line(1);
    }

    public static Sculpt MelonSlice(float detail)
    {
        var s = new Sculpt(detail).Line(0.7f)
            .Use(Paint.Fade("#5FC24E", "#1F7A44")).Slab(1.30f, WheelRadius, -HalfWheelDepth, HalfWheelDepth)
            .Use("#E9F7B8").Slab(1.18f, 1.32f, -0.17f, 0.17f)
            .Use(Paint.Fade("#FF5E5C", "#E02848")).Slab(0.02f, 1.20f, -0.16f, 0.16f).Line(0).Use("#4A1A36");
        foreach (var (angle, radius) in new[] { (-11f, 0.92f), (9f, 1.0f), (-2f, 0.72f), (13f, 0.62f), (-12f, 0.5f) })
            s.Ball(WheelPoint(angle, radius, 0.165f), new(0.032f, 0.06f, 0.02f), new(0, 0, -angle), steps: 3);
        return s.Line(1);
    }

    public static Sculpt CheeseSlice(float detail)
    {
        var s = new Sculpt(detail).Line(0.7f)
            .Use(Paint.Fade("#FF6A4E", "#C22A3E", shine: 0.6f)).Slab(1.32f, WheelRadius, -HalfWheelDepth, HalfWheelDepth)
            .Use(Paint.Fade("#FFE680", "#FFC13E")).Slab(0.02f, 1.34f, -0.17f, 0.17f).Line(0);
        foreach (var (angle, radius, size) in new[] { (-9f, 1.08f, 0.13f), (11f, 0.86f, 0.09f), (-6f, 0.62f, 0.08f), (13f, 1.2f, 0.05f) })
            s.Use("#E8942A").Disc(WheelPoint(angle, radius, 0.172f), size, 0.006f, Vector3.UnitZ)
                .Use("#F7AE38").Disc(WheelPoint(angle, radius - size * 0.16f, 0.178f), size * 0.8f, 0.004f, Vector3.UnitZ);
        return s.Line(1);
    }

    public static Sculpt CakeSlice(float detail)
    {
        var s = new Sculpt(detail).Line(0.7f)
            .Use(Paint.Fade("#F7C68A", "#C8804A")).Slab(0.02f, WheelRadius - 0.03f, -HalfWheelDepth, 0.1f)
            .Use(Paint.Fade("#FF74BE", "#DC3E94", shine: 0.4f)).Slab(0.02f, 1.24f, 0.02f, 0.2f);
        foreach (var angle in new[] { -11.2f, 11.2f }) s.Use(Ivory).Ball(WheelPoint(angle, 1.31f, 0.14f), new(0.15f, 0.13f, 0.12f), new(0, 0, -angle), steps: 5);
        s.Line(0);
        foreach (var (angle, radius, roll, colour) in new[]
        {
            (-12f, 0.95f, 30f, "#FFF27A"),
            (6f, 1.02f, -50f, "#6AD8FF"),
            (-2f, 0.78f, 80f, "#FFFFFF"),
            (14f, 0.74f, 10f, "#8DF08A"),
            (-13f, 0.62f, -20f, "#6AD8FF"),
            (5f, 0.5f, 50f, "#FFF27A"),
        })
            s.Use(colour).Ball(WheelPoint(angle, radius, 0.205f), new(0.062f, 0.022f, 0.018f), new(0, 0, roll), box: 0.4f, steps: 3);
        return s.Line(1);
    }

    /// <summary>The hub that holds the slices together: a golden ring with a star.</summary>
    public static Sculpt Hub(float detail) => new Sculpt(detail)
        .Use(Scarlet).Disc(new(0, 0, 0.16f), 0.30f, 0.07f, Vector3.UnitZ, 24).Use(Gold).Ring(new(0, 0, 0.2f), 0.285f, 0.05f, Vector3.UnitZ, 24)
        .Use(Pale).Plate(Parts.Star(5, 0.2f, 0.1f), 0.06f, new(0, 0, 0.23f));

    public static Sculpt Blade(float detail) => Blade(detail, Paint.Fade("#5F8CF5", "#2F49B8"), "#FFF3DA");

    /// <summary>A blade that is stuck in the wheel from the beginning, as an obstacle.</summary>
    public static Sculpt OldBlade(float detail) => Blade(detail, Paint.Fade("#E8413F", "#94203E"), "#FFC64B");

    /// <summary>A blade that points up. The part above its origin goes into the wood.</summary>
    private static Sculpt Blade(float detail, Paint grip, string cord)
    {
        Vector2[] edge = [new(0, 0.44f), new(0.1f, 0.2f), new(0.125f, -0.06f), new(0.085f, -0.3f), new(-0.085f, -0.3f), new(-0.125f, -0.06f),
            new(-0.1f, 0.2f)];
        var s = new Sculpt(detail).Use(Steel).Faceted(Solid.Plate(edge, 0.05f, new(0, -0.28f), new(0, 0.3f), isSharp: true), default)
            .Use(Gold).Ball(new(0, -0.32f, 0), new(0.15f, 0.05f, 0.075f), box: 0.6f, steps: 4)
            .Use(grip).Tube([new(0, -0.36f, 0), new(0, -0.56f, 0), new(0, -0.78f, 0)], [0.062f, 0.078f, 0.066f], sides: 10, steps: 2)
            .Line(0).Use(cord);
        foreach (var y in new[] { -0.47f, -0.57f, -0.67f }) s.Ring(new(0, y, 0), 0.074f, 0.014f, new(0.25f, 1, 0), 12);
        return s.Line(1).Use(Gold).Ball(new(0, -0.83f, 0), new(0.095f, 0.075f, 0.085f), steps: 5);
    }

    public static Sculpt Apple(float detail) => new Sculpt(detail)
        .Use(Paint.Fade("#FF6A4E", "#C8203E", shine: 0.7f)).Lathe([new(0, 0.13f), new(0.07f, 0.175f), new(0.16f, 0.15f), new(0.215f, 0.02f),
            new(0.16f, -0.14f), new(0.07f, -0.185f), new(0, -0.16f)], sides: 18)
        .Line(0).Use("#FFD0B8").Ball(new(-0.1f, 0.09f, 0.165f), new(0.035f, 0.05f, 0.02f), new(0, -30, 20), steps: 3)
        .Line(1).Use("#7A4A38").Tube([new(0, 0.12f, 0), new(0.03f, 0.26f, 0)], [0.022f, 0.026f], sides: 6, steps: 1)
        .Use(Paint.Grow("#4E9A4A", "#B8F07A")).Tube([new(0.03f, 0.2f, 0.01f), new(0.13f, 0.27f, 0.03f), new(0.22f, 0.24f, 0.03f)],
            [0.02f, 0.06f, 0.01f], 0.4f, Vector3.UnitZ);

    /// <summary>Half an apple, its cut side facing left (x).</summary>
    public static Sculpt AppleHalf(float detail)
    {
        var s = new Sculpt(detail)
            .Use(Scarlet).Lathe([new(0, 0.1f), new(0.12f, 0.07f), new(0.2f, 0), new(0.2f, -0.02f), new(0, -0.02f)], rotation: new(0, 0, 90),
                sides: 18, steps: 1)
            .Use(Ivory).Disc(new(0.02f, 0, 0), 0.185f, 0.016f, Vector3.UnitX, 18).Line(0).Use("#6A3A2A");
        return s.BothSides(side => s.Ball(new(0.04f, 0.02f, side * 0.045f), new(0.01f, 0.035f, 0.018f), steps: 3)).Line(1);
    }

    /// <summary>A point on a wheel: <paramref name="angle"/> degrees to the left of its top, <paramref name="radius"/> from its middle.</summary>
    private static Vector3 WheelPoint(float angle, float radius, float z) => Compass.ClockDirection(angle) * radius + Vector3.UnitZ * z;

    /// <summary>Adds a piece of a flat ring between two radii, its edges a little rounded. Angles are in degrees.</summary>
    private static Sculpt Slab(this Sculpt s, float innerRadius, float outerRadius, float backZ, float frontZ, float middleAngle = 0, float halfAngle = HalfSliceAngle)
    {
        const int corners = 8, steps = 8;
        var bevel = MathF.Min(0.03f, MathF.Min(outerRadius - innerRadius, frontZ - backZ) / 3);
        Vector2[] cut = [new(innerRadius, backZ + bevel), new(innerRadius, frontZ - bevel), new(innerRadius + bevel, frontZ), new(outerRadius - bevel, frontZ),
            new(outerRadius, frontZ - bevel), new(outerRadius, backZ + bevel), new(outerRadius - bevel, backZ), new(innerRadius + bevel, backZ)];
        var middle = new Vector2(innerRadius + outerRadius, backZ + frontZ) / 2;
        return s.Add(Solid.Shell(At, (_, _) => 0, corners, steps + 4), default, Vector3.One);

        // The first and last rows close both ends; the rows next to them round off the edges there.
        Vector3 At(float u, float v)
        {
            var row = (int)MathF.Round(v * (steps + 4));
            var position = cut[(int)MathF.Round(u * corners) % corners];
            if (row is 0 or steps + 4) position = middle;
            else if (row is 1 or steps + 3) position += Vector2.Normalize(middle - position) * bevel * 0.6f;
            var angle = middleAngle + halfAngle * Math.Clamp((row - 2f) / steps * 2 - 1, -1, 1);
            var edge = row <= 1 ? -1 : row >= steps + 3 ? 1 : 0;
            return WheelPoint(angle, position.X, position.Y) + Compass.ClockDirection(angle + 90) * (edge * bevel * 0.35f);
        }
    }
}
