using static Content.FairWheel;
using static Content.ThingPaints;

namespace Content;

/// <summary>
/// The wheels at the fair at which players throw blades: each consists of eight equal slices, which burst apart, and a hub. A slice is built at the top of the
/// wheel, as a few layers of a flat ring, from its rim to the middle.
/// </summary>
public static class WheelSliceRecipes
{
    /// <summary>Thickness of the ink line around the parts of a slice.</summary>
    private const float Outline = 0.7f;

    public static Sculpt Honey(float detail) => Wood(detail, light: "#FFDDA0", dark: "#F0B870", grain: "#C98448", band: "#E8413F");

    public static Sculpt Toffee(float detail) => Wood(detail, light: "#F4B56C", dark: "#DB8E4C", grain: "#A8623A", band: "#FFF3DA");

    public static Sculpt Sky(float detail) => Wood(detail, light: "#8FDCFF", dark: "#4FA6F0", grain: "#2F74C8", band: "#FFF3DA");

    public static Sculpt Navy(float detail) => Wood(detail, light: "#5F8CF5", dark: "#3A5CD0", grain: "#2A3F9E", band: "#FFC64B");

    /// <summary>A slice of wood with growth rings, a painted band and a nailed rim.</summary>
    private static Sculpt Wood(float detail, string light, string dark, string grain, string band)
    {
        var s = new Sculpt(detail);
        s.Use(Paint.Fade(top: "#9A5C42", bottom: "#5E3434"), Outline).Layer(innerRadius: 1.26f, outerRadius: Radius); // rim
        s.Use(Paint.Fade(light, dark), Outline).Layer(innerRadius: 0.02f, outerRadius: 1.28f, backZ: -0.16f, frontZ: 0.15f);
        s.Use(band, outline: 0).Layer(innerRadius: 1.0f, outerRadius: 1.18f, backZ: 0.13f, frontZ: 0.165f);

        s.Use(grain, outline: 0);
        foreach (var radius in new[] { 0.36f, 0.53f, 0.70f, 0.87f })
            s.Layer(innerRadius: radius, outerRadius: radius + 0.022f, backZ: 0.13f, frontZ: 0.158f);

        var nail = WheelPoint(angle: 0, radius: 1.355f, z: HalfDepth);
        return s.Use(Gold, Outline).Ball(nail, width: 0.11f, height: 0.11f, depth: 0.08f, steps: 4);
    }

    /// <summary>A melon: green peel, a pale ring, and red flesh with five seeds.</summary>
    public static Sculpt Melon(float detail)
    {
        var s = new Sculpt(detail);
        s.Use(Paint.Fade(top: "#5FC24E", bottom: "#1F7A44"), Outline).Layer(innerRadius: 1.30f, outerRadius: Radius);
        s.Use("#E9F7B8", Outline).Layer(innerRadius: 1.18f, outerRadius: 1.32f, backZ: -0.17f, frontZ: 0.17f);
        s.Use(Paint.Fade(top: "#FF5E5C", bottom: "#E02848"), Outline).Layer(innerRadius: 0.02f, outerRadius: 1.20f, backZ: -0.16f, frontZ: 0.16f);

        s.Use("#4A1A36", outline: 0);
        Seed(angle: -11, radius: 0.92f);
        Seed(angle: 9, radius: 1.0f);
        Seed(angle: -2, radius: 0.72f);
        Seed(angle: 13, radius: 0.62f);
        Seed(angle: -12, radius: 0.5f);
        return s;

        // All seeds point to the middle of the wheel.
        void Seed(float angle, float radius) =>
            s.Ball(WheelPoint(angle, radius, z: 0.165f), width: 0.064f, height: 0.12f, depth: 0.04f, Turned(leanLeft: angle), steps: 3);
    }

    /// <summary>A cheese with a red rind and four holes.</summary>
    public static Sculpt Cheese(float detail)
    {
        var s = new Sculpt(detail);
        s.Use(Paint.Fade(top: "#FF6A4E", bottom: "#C22A3E", shine: 0.6f), Outline).Layer(innerRadius: 1.32f, outerRadius: Radius);
        s.Use(Paint.Fade(top: "#FFE680", bottom: "#FFC13E"), Outline).Layer(innerRadius: 0.02f, outerRadius: 1.34f, backZ: -0.17f, frontZ: 0.17f);

        Hole(angle: -9, radius: 1.08f, holeRadius: 0.13f);
        Hole(angle: 11, radius: 0.86f, holeRadius: 0.09f);
        Hole(angle: -6, radius: 0.62f, holeRadius: 0.08f);
        Hole(angle: 13, radius: 1.2f, holeRadius: 0.05f);
        return s;

        // A dark disc with a lighter one on it, which is a little lower: the dark edge is widest at the top.
        void Hole(float angle, float radius, float holeRadius) => s
            .Use("#E8942A", outline: 0).Disc(WheelPoint(angle, radius, z: 0.172f), holeRadius, halfThickness: 0.006f, direction: Ahead(1))
            .Use("#F7AE38", outline: 0)
            .Disc(WheelPoint(angle, radius - holeRadius * 0.16f, z: 0.178f), holeRadius * 0.8f, halfThickness: 0.004f, direction: Ahead(1));
    }

    /// <summary>A cake with pink icing, sugar sprinkles, and two dabs of cream at the rim.</summary>
    public static Sculpt Cake(float detail)
    {
        const string yellow = "#FFF27A", blue = "#6AD8FF", white = "#FFFFFF", green = "#8DF08A";
        var s = new Sculpt(detail);
        s.Use(Paint.Fade(top: "#F7C68A", bottom: "#C8804A"), Outline).Layer(innerRadius: 0.02f, outerRadius: Radius - 0.03f, frontZ: 0.1f); // sponge
        s.Use(Paint.Fade(top: "#FF74BE", bottom: "#DC3E94", shine: 0.4f), Outline).Layer(innerRadius: 0.02f, outerRadius: 1.24f, backZ: 0.02f);

        s.Use(Ivory, Outline);
        Cream(angle: -11.2f);
        Cream(angle: 11.2f);

        Sprinkle(yellow, angle: -12, radius: 0.95f, turn: 30);
        Sprinkle(blue, angle: 6, radius: 1.02f, turn: -50);
        Sprinkle(white, angle: -2, radius: 0.78f, turn: 80);
        Sprinkle(green, angle: 14, radius: 0.74f, turn: 10);
        Sprinkle(blue, angle: -13, radius: 0.62f, turn: -20);
        Sprinkle(yellow, angle: 5, radius: 0.5f, turn: 50);
        return s;

        void Cream(float angle) => s.Ball(WheelPoint(angle, radius: 1.31f, z: 0.14f), width: 0.30f, height: 0.26f, depth: 0.24f, Turned(leanLeft: angle));

        // Angle and radius are its position on the wheel, turn is how far it is turned.
        void Sprinkle(string colour, float angle, float radius, float turn) => s.Use(colour, outline: 0)
            .Ball(WheelPoint(angle, radius, z: 0.205f), width: 0.124f, height: 0.044f, depth: 0.036f, Turned(leanRight: turn), box: 0.4f, steps: 3);
    }

    /// <summary>The hub that holds the slices together: a scarlet disc with a golden ring and a star.</summary>
    public static Sculpt Hub(float detail) => new Sculpt(detail)
        .Use(Scarlet).Disc(Ahead(0.16f), radius: 0.30f, halfThickness: 0.07f, direction: Ahead(1), sides: 24)
        .Use(Gold).Ring(Ahead(0.2f), radius: 0.285f, tubeRadius: 0.05f, direction: Ahead(1), sides: 24)
        .Use(PaleGold).Plate(Parts.Star(points: 5, radius: 0.2f, innerRadius: 0.1f), halfThickness: 0.06f, position: Ahead(0.23f));
}
