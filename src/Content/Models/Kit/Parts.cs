namespace Content;

/// <summary>Shapes that many models use: crystals, rings, gears, stars, coins.</summary>
public static class Parts
{
    /// <summary>Adds a solid with flat facets. A smooth copy, slightly smaller, draws the ink line, which would break up at the edges of the facets.</summary>
    public static Sculpt Faceted(this Sculpt s, Solid solid, Vector3 position, Vector3? size = null, Vector3 rotation = default, float taper = 0,
        float outline = 1) => s.Add(solid, position, (size ?? Vector3.One) * 0.985f, rotation, taper, outline: outline)
        .Add(solid, position, size ?? Vector3.One, rotation, taper, flatShade: true, outline: 0);

    /// <summary>Adds a crystal with flat facets. Its pointed end has a paint of its own.</summary>
    public static Sculpt Shard(this Sculpt s, Paint body, Paint tip, Vector3 root, Vector3 direction, float length, float width, int sides = 5,
        float outline = 1)
    {
        Vector2 foot = new(width * 0.62f, 0), edge = new(width, length * 0.62f), end = new(0, length);
        var rotation = Compass.RotationTo(direction);
        return s.Use(body, outline).Add(Solid.Lathe([foot * 0.98f, edge * 0.98f, end * 0.985f], sides, 1), root, Vector3.One, rotation)
            .Add(Solid.Lathe([foot, edge], sides, 1), root, Vector3.One, rotation, flatShade: true, outline: 0)
            .Use(tip).Add(Solid.Lathe([edge, end], sides, 1), root, Vector3.One, rotation, flatShade: true, outline: 0);
    }

    /// <summary>Adds a ring around the axis <paramref name="direction"/>. <paramref name="heightScale"/> stretches it along this axis.</summary>
    public static Sculpt Ring(this Sculpt s, Vector3 position, float radius, float tubeRadius, Vector3 direction = default, int sides = 16, float heightScale = 1) =>
        s.Lathe([.. Enumerable.Range(0, 7)
            .Select(i => new Vector2(radius + MathF.Cos(i * MathF.Tau / 6) * tubeRadius, MathF.Sin(i * MathF.Tau / 6) * tubeRadius * heightScale))], position,
            direction == default ? default : Compass.RotationTo(direction), sides, 1);

    /// <summary>Adds a flat round plate with a soft edge, which faces in this direction: coins, dials, lids, buttons.</summary>
    public static Sculpt Disc(this Sculpt s, Vector3 position, float radius, float halfThickness, Vector3 direction, int sides = 16) =>
        s.Lathe([new(0, halfThickness), new(radius * 0.86f, halfThickness), new(radius, halfThickness * 0.4f), new(radius, -halfThickness * 0.4f),
            new(radius * 0.86f, -halfThickness), new(0, -halfThickness)], position, Compass.RotationTo(direction), sides, 1);

    /// <summary>The outline of a small bolt of lightning, for Plate.</summary>
    public static readonly Vector2[] Bolt = [new(0.02f, 0.12f), new(-0.07f, -0.01f), new(-0.01f, -0.01f), new(-0.03f, -0.12f), new(0.07f, 0.02f),
        new(0.01f, 0.02f)];

    /// <summary>The outline of a star, for Plate. Its tips lie at the radius, the notches between them at the inner radius.</summary>
    public static Vector2[] Star(int points, float radius, float innerRadius) => [.. Enumerable.Range(0, points * 2)
        .Select(i => new Vector2(MathF.Sin(i * MathF.PI / points), MathF.Cos(i * MathF.PI / points)) * (i % 2 == 0 ? radius : innerRadius))];

    /// <summary>The outline of a gear, for Plate.</summary>
    public static Vector2[] Gear(int teeth, float radius, float innerRadius) => [.. Enumerable.Range(0, teeth * 4)
        .Select(i => new Vector2(MathF.Sin((i + 0.5f) * MathF.PI / teeth / 2), MathF.Cos((i + 0.5f) * MathF.PI / teeth / 2))
            * (i % 4 < 2 ? radius : innerRadius))];

    /// <summary>The outline of a heart, for Plate.</summary>
    public static Vector2[] Heart(float size, int points = 22)
    {
        static Vector2 PointAt(float angle) => new(MathF.Pow(MathF.Sin(angle), 3),
            (13 * MathF.Cos(angle) - 5 * MathF.Cos(2 * angle) - 2 * MathF.Cos(3 * angle) - MathF.Cos(4 * angle)) / 16);
        return [.. Enumerable.Range(0, points).Select(i => PointAt(i * MathF.Tau / points) * size)];
    }

    /// <summary>Moves every point a little, so that a ball looks like a rock. The amount is relative to its radius.</summary>
    public static Solid Roughen(this Solid solid, float amount, int seed = 0)
    {
        for (var i = 0; i < solid.Points.Count; i++)
        {
            var p = solid.Points[i];
            float Noise(float a, float b, float c) => MathF.Sin(MathF.Round(p.X * 50) * a + MathF.Round(p.Y * 50) * b + MathF.Round(p.Z * 50) * c
                + seed);
            solid.Points[i] = p * (1 + amount * Noise(0.37f, 0.53f, 0.71f)) + new Vector3(Noise(0.91f, 0.23f, 0.47f), 0, Noise(0.29f, 0.83f, 0.61f))
                * amount;
        }
        return solid;
    }
}
