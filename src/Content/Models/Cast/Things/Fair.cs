namespace Content;

/// <summary>
/// For the mini-game in which players throw blades at the fair: wheels of eight slices that burst apart, blades and apples.
/// The wheel hangs upright and faces ahead. Each slice is built at its top, as a few layers of a flat ring.
/// </summary>
public static partial class ThingRecipes
{
    /// <summary>Radius of a wheel, half its thickness, and half the angle of a slice in degrees.</summary>
    private const float WheelRadius = 1.45f, HalfWheelDepth = 0.2f, HalfSliceAngle = 22.5f;

    /// <summary>Thickness of the ink line around the parts of a slice.</summary>
    private const float SliceOutline = 0.7f;

    private static readonly Paint Steel = Paint.Fade(top: "#F6FAFF", bottom: "#9FB4DA", shine: 1), Ivory = Paint.Fade(top: "#FFF6E0", bottom: "#F2DDB8"),
        Scarlet = Paint.Fade(top: "#FF6A5A", bottom: "#D9304E");

    public static Sculpt HoneySlice(float detail) => WoodSlice(detail, light: "#FFDDA0", dark: "#F0B870", grain: "#C98448", band: "#E8413F");

    public static Sculpt ToffeeSlice(float detail) => WoodSlice(detail, light: "#F4B56C", dark: "#DB8E4C", grain: "#A8623A", band: "#FFF3DA");

    public static Sculpt SkySlice(float detail) => WoodSlice(detail, light: "#8FDCFF", dark: "#4FA6F0", grain: "#2F74C8", band: "#FFF3DA");

    public static Sculpt NavySlice(float detail) => WoodSlice(detail, light: "#5F8CF5", dark: "#3A5CD0", grain: "#2A3F9E", band: "#FFC64B");

    /// <summary>A slice of wood with growth rings, a painted band and a nailed rim.</summary>
    private static Sculpt WoodSlice(float detail, string light, string dark, string grain, string band)
    {
        Paint rim = Paint.Fade(top: "#9A5C42", bottom: "#5E3434"), wood = Paint.Fade(light, dark);
        var s = new Sculpt(detail)
            .Use(rim, SliceOutline).Layer(innerRadius: 1.26f, outerRadius: WheelRadius)
            .Use(wood, SliceOutline).Layer(innerRadius: 0.02f, outerRadius: 1.28f, backZ: -0.16f, frontZ: 0.15f)
            .Use(band, outline: 0).Layer(innerRadius: 1.0f, outerRadius: 1.18f, backZ: 0.13f, frontZ: 0.165f);
        s.Use(grain, outline: 0);
        foreach (var radius in new[] { 0.36f, 0.53f, 0.70f, 0.87f })
            s.Layer(innerRadius: radius, outerRadius: radius + 0.022f, backZ: 0.13f, frontZ: 0.158f);

        var nail = WheelPoint(angle: 0, radius: 1.355f, z: HalfWheelDepth);
        return s.Use(Gold, SliceOutline).Ball(nail, width: 0.11f, height: 0.11f, depth: 0.08f, steps: 4);
    }

    public static Sculpt MelonSlice(float detail)
    {
        Paint peel = Paint.Fade(top: "#5FC24E", bottom: "#1F7A44"), paleFlesh = "#E9F7B8", flesh = Paint.Fade(top: "#FF5E5C", bottom: "#E02848"),
            seed = "#4A1A36";
        var s = new Sculpt(detail)
            .Use(peel, SliceOutline).Layer(innerRadius: 1.30f, outerRadius: WheelRadius)
            .Use(paleFlesh, SliceOutline).Layer(innerRadius: 1.18f, outerRadius: 1.32f, backZ: -0.17f, frontZ: 0.17f)
            .Use(flesh, SliceOutline).Layer(innerRadius: 0.02f, outerRadius: 1.20f, backZ: -0.16f, frontZ: 0.16f);

        Seed(angle: -11, radius: 0.92f);
        Seed(angle: 9, radius: 1.0f);
        Seed(angle: -2, radius: 0.72f);
        Seed(angle: 13, radius: 0.62f);
        Seed(angle: -12, radius: 0.5f);
        return s;

        // All seeds point to the middle of the wheel.
        void Seed(float angle, float radius) => s.Use(seed, outline: 0)
            .Ball(WheelPoint(angle, radius, z: 0.165f), width: 0.064f, height: 0.12f, depth: 0.04f, Turned(leanLeft: angle), steps: 3);
    }

    public static Sculpt CheeseSlice(float detail)
    {
        Paint rind = Paint.Fade(top: "#FF6A4E", bottom: "#C22A3E", shine: 0.6f), cheese = Paint.Fade(top: "#FFE680", bottom: "#FFC13E"),
            holeEdge = "#E8942A", hole = "#F7AE38";
        var s = new Sculpt(detail)
            .Use(rind, SliceOutline).Layer(innerRadius: 1.32f, outerRadius: WheelRadius)
            .Use(cheese, SliceOutline).Layer(innerRadius: 0.02f, outerRadius: 1.34f, backZ: -0.17f, frontZ: 0.17f);

        Hole(angle: -9, radius: 1.08f, holeRadius: 0.13f);
        Hole(angle: 11, radius: 0.86f, holeRadius: 0.09f);
        Hole(angle: -6, radius: 0.62f, holeRadius: 0.08f);
        Hole(angle: 13, radius: 1.2f, holeRadius: 0.05f);
        return s;

        // A dark disc with a lighter one on it, which is a little lower: the dark edge is widest at the top.
        void Hole(float angle, float radius, float holeRadius) => s
            .Use(holeEdge, outline: 0).Disc(WheelPoint(angle, radius, z: 0.172f), holeRadius, halfThickness: 0.006f, direction: Ahead(1))
            .Use(hole, outline: 0)
            .Disc(WheelPoint(angle, radius - holeRadius * 0.16f, z: 0.178f), holeRadius * 0.8f, halfThickness: 0.004f, direction: Ahead(1));
    }

    public static Sculpt CakeSlice(float detail)
    {
        Paint sponge = Paint.Fade(top: "#F7C68A", bottom: "#C8804A"), icing = Paint.Fade(top: "#FF74BE", bottom: "#DC3E94", shine: 0.4f);
        const string yellow = "#FFF27A", blue = "#6AD8FF", white = "#FFFFFF", green = "#8DF08A";
        var s = new Sculpt(detail)
            .Use(sponge, SliceOutline).Layer(innerRadius: 0.02f, outerRadius: WheelRadius - 0.03f, frontZ: 0.1f)
            .Use(icing, SliceOutline).Layer(innerRadius: 0.02f, outerRadius: 1.24f, backZ: 0.02f);

        // Two dabs of cream at the rim.
        s.Use(Ivory, SliceOutline);
        foreach (var angle in new[] { -11.2f, 11.2f })
            s.Ball(WheelPoint(angle, radius: 1.31f, z: 0.14f), width: 0.30f, height: 0.26f, depth: 0.24f, Turned(leanLeft: angle));

        // Sugar sprinkles on the icing: their position on the wheel, and how far they are turned.
        Sprinkle(yellow, angle: -12, radius: 0.95f, turn: 30);
        Sprinkle(blue, angle: 6, radius: 1.02f, turn: -50);
        Sprinkle(white, angle: -2, radius: 0.78f, turn: 80);
        Sprinkle(green, angle: 14, radius: 0.74f, turn: 10);
        Sprinkle(blue, angle: -13, radius: 0.62f, turn: -20);
        Sprinkle(yellow, angle: 5, radius: 0.5f, turn: 50);
        return s;

        void Sprinkle(string colour, float angle, float radius, float turn) => s.Use(colour, outline: 0)
            .Ball(WheelPoint(angle, radius, z: 0.205f), width: 0.124f, height: 0.044f, depth: 0.036f, Turned(leanRight: turn), box: 0.4f, steps: 3);
    }

    /// <summary>The hub that holds the slices together: a scarlet disc with a golden ring and a star.</summary>
    public static Sculpt Hub(float detail) => new Sculpt(detail)
        .Use(Scarlet).Disc(Ahead(0.16f), radius: 0.30f, halfThickness: 0.07f, direction: Ahead(1), sides: 24)
        .Use(Gold).Ring(Ahead(0.2f), radius: 0.285f, tubeRadius: 0.05f, direction: Ahead(1), sides: 24)
        .Use(Pale).Plate(Parts.Star(points: 5, radius: 0.2f, innerRadius: 0.1f), halfThickness: 0.06f, position: Ahead(0.23f));

    public static Sculpt Blade(float detail) => Blade(detail, grip: Paint.Fade(top: "#5F8CF5", bottom: "#2F49B8"), cord: "#FFF3DA");

    /// <summary>A blade that is stuck in the wheel from the beginning, as an obstacle.</summary>
    public static Sculpt OldBlade(float detail) => Blade(detail, grip: Paint.Fade(top: "#E8413F", bottom: "#94203E"), cord: "#FFC64B");

    /// <summary>A blade that points up. The part above its origin goes into the wood.</summary>
    private static Sculpt Blade(float detail, Paint grip, string cord)
    {
        // Outline of the steel (left, up): from the point down its left edge to the guard, and up its right edge.
        Vector2[] outline = [new(0, 0.44f), new(0.1f, 0.2f), new(0.125f, -0.06f), new(0.085f, -0.3f), new(-0.085f, -0.3f), new(-0.125f, -0.06f),
            new(-0.1f, 0.2f)];
        var steel = Solid.Plate(outline, halfThickness: 0.05f, ridgeStart: new(0, -0.28f), ridgeEnd: new(0, 0.3f), isSharp: true);
        var s = new Sculpt(detail)
            .Use(Steel).Faceted(steel, position: default)
            .Use(Gold).Ball(Down(0.32f), width: 0.30f, height: 0.10f, depth: 0.15f, box: 0.6f, steps: 4) // guard
            .Use(grip).Tube([(Down(0.36f), radius: 0.062f), (Down(0.56f), radius: 0.078f), (Down(0.78f), radius: 0.066f)], sides: 10, steps: 2);

        // A cord is wound around the grip three times, a little askew.
        s.Use(cord, outline: 0);
        foreach (var depth in new[] { 0.47f, 0.57f, 0.67f })
            s.Ring(Down(depth), radius: 0.074f, tubeRadius: 0.014f, direction: Up(1).Left(0.25f), sides: 12);

        return s.Use(Gold).Ball(Down(0.83f), width: 0.19f, height: 0.15f, depth: 0.17f, steps: 5); // pommel
    }

    /// <summary>A red apple with a spot of light, a stalk and a leaf.</summary>
    public static Sculpt Apple(float detail)
    {
        Paint peel = Paint.Fade(top: "#FF6A4E", bottom: "#C8203E", shine: 0.7f), light = "#FFD0B8", stalk = "#7A4A38",
            leaf = Paint.Grow(root: "#4E9A4A", tip: "#B8F07A");
        return new Sculpt(detail)
            .Use(peel).Lathe([(radius: 0, height: 0.13f), (0.07f, 0.175f), (0.16f, 0.15f), (0.215f, 0.02f), (0.16f, -0.14f), (0.07f, -0.185f), (0, -0.16f)],
                sides: 18)
            .Use(light, outline: 0)
            .Ball(Right(0.1f).Up(0.09f).Ahead(0.165f), width: 0.07f, height: 0.10f, depth: 0.04f, Turned(right: 30, leanRight: 20))
            .Use(stalk).Tube([(Up(0.12f), radius: 0.022f), (Left(0.03f).Up(0.26f), radius: 0.026f)], sides: 6)
            .Use(leaf).Tube([
                (Left(0.03f).Up(0.2f).Ahead(0.01f), radius: 0.02f),
                (Left(0.13f).Up(0.27f).Ahead(0.03f), radius: 0.06f),
                (Left(0.22f).Up(0.24f).Ahead(0.03f), radius: 0.01f),
            ], thickness: 0.4f, up: Ahead(1));
    }

    /// <summary>Half an apple, its cut side facing left: peel, flesh and two pips.</summary>
    public static Sculpt AppleHalf(float detail)
    {
        var s = new Sculpt(detail)
            .Use(Scarlet).Lathe([(radius: 0, height: 0.1f), (0.12f, 0.07f), (0.2f, 0), (0.2f, -0.02f), (0, -0.02f)], rotation: Turned(leanRight: 90),
                sides: 18, steps: 1)
            .Use(Ivory).Disc(Left(0.02f), radius: 0.185f, halfThickness: 0.016f, direction: Left(1), sides: 18)
            .Use("#6A3A2A", outline: 0);
        foreach (var z in new[] { 0.045f, -0.045f })
            s.Ball(Left(0.04f).Up(0.02f).Ahead(z), width: 0.02f, height: 0.07f, depth: 0.036f);
        return s;
    }

    /// <summary>A point on a wheel: <paramref name="angle"/> degrees to the left of its top, <paramref name="radius"/> from its middle.</summary>
    private static Vector3 WheelPoint(float angle, float radius, float z) => Compass.ClockDirection(angle) * radius + Ahead(z);

    /// <summary>Adds a piece of a flat ring, its edges a little rounded. Without other values, it is as wide as a slice and as thick as the wheel.</summary>
    private static Sculpt Layer(this Sculpt s, float innerRadius, float outerRadius, float backZ = -HalfWheelDepth, float frontZ = HalfWheelDepth,
        float middleAngle = 0, float halfAngle = HalfSliceAngle)
    {
        var bevel = MathF.Min(0.03f, MathF.Min(outerRadius - innerRadius, frontZ - backZ) / 3);

        // The cross-section (distance from the middle of the wheel, z) is a rectangle without its four corners.
        Vector2[] crossSection =
        [
            new(innerRadius, backZ + bevel), new(innerRadius, frontZ - bevel),
            new(innerRadius + bevel, frontZ), new(outerRadius - bevel, frontZ),
            new(outerRadius, frontZ - bevel), new(outerRadius, backZ + bevel),
            new(outerRadius - bevel, backZ), new(innerRadius + bevel, backZ),
        ];
        var centre = new Vector2(innerRadius + outerRadius, backZ + frontZ) / 2;

        // It is repeated along the arc. At both ends a smaller copy, which stands out a little, rounds off the edge, and a copy without size closes the end.
        const int firstFull = 2, lastFull = 10, last = 12;
        return s.Add(Solid.Shell((u, v) => PointAt(corner: (int)MathF.Round(u * 8) % 8, copy: (int)MathF.Round(v * last)), (_, _) => 0, sides: 8, steps: last),
            position: default, size: Vector3.One);

        Vector3 PointAt(int corner, int copy)
        {
            var end = copy < firstFull ? -1 : copy > lastFull ? 1 : 0;
            var angle = middleAngle + halfAngle * (end != 0 ? end : (copy - firstFull) / 8f * 2 - 1);
            var full = crossSection[corner];
            var point = copy is 0 or last ? centre : end != 0 ? full + Vector2.Normalize(centre - full) * bevel * 0.6f : full;
            return WheelPoint(angle, radius: point.X, z: point.Y) + Compass.ClockDirection(angle + 90) * (end * bevel * 0.35f);
        }
    }
}
