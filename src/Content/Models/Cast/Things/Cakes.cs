using static Content.ThingPaints;

namespace Content;

/// <summary>
/// The layers of cake for the mini-game Cake Tower. All have the same shape, 3 units wide and half as high: a sponge with a filling, icing that drips over its
/// edge, and a ring of piped cream that hides the seam below. They differ in their colours and in the decorations around their side.
/// The claw and the rope that bring them are at the end.
/// </summary>
public static class CakeRecipes
{
    private const float Radius = 1.45f, Height = 1.5f;

    /// <summary>Thickness of the ink line around decorations.</summary>
    private const float Outline = 0.6f;

    private static readonly Paint Cream = Paint.Fade(top: "#FFFDF6", bottom: "#F4DCD6"), Berry = Paint.Fade(top: "#FF6A7E", bottom: "#D2294E", shine: 0.8f);

    /// <summary>Decorations lie on this ball: it is as wide as a layer, and its centre is at their height.</summary>
    private static readonly Oval Layer = new(Up(0.42f), radius: 1.46f);

    /// <summary>A pink layer with strawberries and dabs of cream in turn.</summary>
    public static Sculpt Strawberry(float detail)
    {
        var s = Cake(detail, sponge: Paint.Fade(top: "#FFB3C7", bottom: "#F07E9E"), icing: Cream, filling: "#FFF3E4");
        foreach (var spoke in Around(count: 12))
            s.Use(spoke.Index % 2 == 0 ? Berry : "#FFF8F0", Outline)
                .Spot(Layer, Toward(left: spoke.Yaw), width: 0.26f, height: 0.26f, thickness: 0.14f);
        return s;
    }

    /// <summary>A brown layer with pink icing and golden stars.</summary>
    public static Sculpt Chocolate(float detail)
    {
        var s = Cake(detail, sponge: Paint.Fade(top: "#A56A4A", bottom: "#74412F"), icing: Paint.Fade(top: "#FFA9C8", bottom: "#EE7FA8"), filling: "#F6D9B8");
        var star = Parts.Star(points: 5, radius: 0.2f, innerRadius: 0.1f);
        foreach (var spoke in Around(count: 8))
            s.Use(Gold, Outline).Plate(star, halfThickness: 0.07f, position: OnSide(spoke), rotation: Turned(left: spoke.Yaw));
        return s;
    }

    /// <summary>A yellow layer with slices of orange.</summary>
    public static Sculpt Lemon(float detail)
    {
        var s = Cake(detail, sponge: Paint.Fade(top: "#FFE98A", bottom: "#F8BE45"), icing: Cream, filling: "#FFFBE0");
        foreach (var spoke in Around(count: 8))
            s.Use("#FF9A3C", Outline).Disc(OnSide(spoke), radius: 0.2f, halfThickness: 0.05f, spoke.Direction, sides: 12) // peel
                .Use("#FFD58A", Outline).Disc(OnSide(spoke, lift: 0.02f), radius: 0.14f, halfThickness: 0.05f, spoke.Direction, sides: 12);
        return s;
    }

    /// <summary>A light blue layer with dark berries.</summary>
    public static Sculpt Blueberry(float detail)
    {
        var s = Cake(detail, sponge: Paint.Fade(top: "#A9B8FF", bottom: "#6C7CE8"), icing: Paint.Fade(top: "#F6EBFF", bottom: "#D8C2F4"), filling: "#FFFFFF");
        s.Use(Paint.Fade(top: "#4A5AD0", bottom: "#2C2F8E", shine: 1), Outline);
        foreach (var spoke in Around(count: 10)) s.Spot(Layer, Toward(left: spoke.Yaw), width: 0.26f, height: 0.26f, thickness: 0.22f);
        return s;
    }

    /// <summary>A pale yellow layer with red icing, and sugar sprinkles in five colours that lie criss-cross.</summary>
    public static Sculpt Vanilla(float detail)
    {
        string[] colours = ["#FF5D7E", "#3E9CF0", "#FFC23E", "#4FC27A", "#A66AF0"];
        var s = Cake(detail, sponge: Paint.Fade(top: "#FFF4DC", bottom: "#F0CFA0"), icing: Paint.Fade(top: "#FF7E8E", bottom: "#E04468"), filling: "#FFD9E0");
        foreach (var spoke in Around(count: 20))
        {
            var position = Layer + spoke.At(radius: Layer.Radii.X, height: (spoke.Index % 3 - 1) * 0.1f); // at three heights in turn
            s.Use(colours[spoke.Index % 5], Outline)
                .Ball(position, width: 0.07f, height: 0.18f, depth: 0.07f, Turned(left: spoke.Yaw, leanRight: spoke.Index * 50), steps: 3);
        }
        return s;
    }

    /// <summary>A green layer with chocolate icing, and white dots in a zigzag.</summary>
    public static Sculpt Mint(float detail)
    {
        var s = Cake(detail, sponge: Paint.Fade(top: "#B4F2D2", bottom: "#6CCFA6"), icing: Paint.Fade(top: "#8A5540", bottom: "#6A3B30"), filling: "#FFF8EA");
        s.Use("#FFF8EA", Outline);
        foreach (var spoke in Around(count: 14))
            s.Spot(new(Up(spoke.Index % 2 == 0 ? 0.52f : 0.32f), radius: 1.46f), Toward(left: spoke.Yaw), width: 0.18f, height: 0.18f, thickness: 0.10f);
        return s;
    }

    /// <summary>The layer for round numbers: violet with golden icing, and gems in golden frames.</summary>
    public static Sculpt Royal(float detail)
    {
        string[] gems = ["#FF5DB8", "#59C8FF", "#8DE05A"];
        var s = Cake(detail, sponge: Paint.Fade(top: "#9A6AF0", bottom: "#5E35B8"), icing: Paint.Metal("#FFD04A", shine: 0.7f), filling: "#FFE9A0");
        foreach (var spoke in Around(count: 9))
            s.Use(Gold, Outline).Disc(OnSide(spoke), radius: 0.2f, halfThickness: 0.06f, spoke.Direction, sides: 12)
                .Use(Paint.Light(gems[spoke.Index % 3], glow: 0.3f), Outline)
                .Spot(new(Layer, radius: 1.52f), Toward(left: spoke.Yaw), width: 0.24f, height: 0.24f, thickness: 0.14f);
        return s;
    }

    /// <summary>The directions of this number of decorations. A gap between two of them faces ahead.</summary>
    private static IEnumerable<Spoke> Around(int count) => Compass.Spokes(count, firstYaw: 180f / count);

    /// <summary>The point on the side of a layer in this direction.</summary>
    private static Vector3 OnSide(Spoke spoke, float lift = 0) => Layer + spoke.At(radius: Layer.Radii.X + lift, height: 0);

    /// <summary>Starts a layer without decorations.</summary>
    /// <param name="sponge">Paint of the side.</param>
    /// <param name="icing">Paint of the upper side.</param>
    /// <param name="filling">Paint of the thin line halfway up.</param>
    private static Sculpt Cake(float detail, Paint sponge, Paint icing, Paint filling)
    {
        var s = new Sculpt(detail);
        Sponge(s, sponge, filling);
        Icing(s, icing);
        PipedCream(s);
        return s;
    }

    private static void Sponge(Sculpt s, Paint sponge, Paint filling)
    {
        // Many rings of vertices: the shadow of the icing is baked into their colours, and would otherwise spread over the whole side.
        s.Use(sponge, outline: 1.5f).Lathe([(radius: 0.1f, height: 0), (Radius - 0.07f, 0), (Radius, 0.07f), (Radius, 0.3f), (Radius, 0.6f),
            (Radius, 0.85f), (Radius, 1.05f), (Radius, Height - 0.1f), (0.1f, Height - 0.08f)], sides: 36, steps: 1);
        s.Use(filling, outline: 0).Lathe([(radius: Radius - 0.1f, height: 0.66f), (Radius + 0.02f, 0.67f), (Radius + 0.02f, 0.75f), (Radius - 0.1f, 0.76f)],
            sides: 36, steps: 1);
    }

    /// <summary>A lid of icing, and a curtain around it that hangs over the edge in eleven drops of different length.</summary>
    private static void Icing(Sculpt s, Paint icing)
    {
        s.Use(icing, outline: 0).Lathe([(radius: 0, height: Height + 0.03f), (Radius - 0.06f, Height + 0.03f), (Radius + 0.05f, Height - 0.03f),
            (Radius - 0.1f, Height - 0.14f)], sides: 48, steps: 1);
        s.Use(icing, outline: 1.2f).Cloth(PointAt, halfThickness: 0.05f, columns: 132, rows: 6);

        // "Around" goes once around the cake, from -1 to 1, and "down" from the upper side (0) over the edge to the tip of a drop (1).
        static Vector3 PointAt(float around, float down)
        {
            const float edge = 0.2f;
            var angle = around * MathF.PI;
            var drops = MathF.Pow(0.5f + 0.5f * MathF.Cos(angle * 11), 1.2f); // 1 in the middle of each drop, 0 between two of them
            var difference = 0.65f + 0.35f * MathF.Sin(angle * 5 + 1); // makes some drops longer than others
            var length = 0.16f + 0.34f * drops * difference;
            var (radius, height) = down < edge
                ? (Radius - 0.05f + down / 2, Height - 0.1f)
                : (Radius + 0.05f, Height - 0.1f - (down - edge) / (1 - edge) * length);
            return Compass.PointAt(yaw: around * 180, radius, height);
        }
    }

    private static void PipedCream(Sculpt s)
    {
        s.Use(Cream, outline: 0.8f);
        foreach (var spoke in Compass.Spokes(count: 20))
            s.Ball(spoke.At(Radius, height: 0.1f), width: 0.4f, height: 0.26f, depth: 0.34f, Turned(left: spoke.Yaw), steps: 4);
    }

    /// <summary>The golden claw that holds a layer by its rim with four arms. Its origin is the middle of the layer's upper side.</summary>
    public static Sculpt Claw(float detail)
    {
        var s = new Sculpt(detail, ink: 1.5f)
            .Use(Gold).Ring(Up(1.5f), radius: 0.26f, tubeRadius: 0.09f, direction: Ahead(1)) // the rope is tied to this ring
            .Ball(Up(1.12f), width: 0.68f, height: 0.4f, depth: 0.68f)
            .Use(Berry).Ball(Up(1.26f), radius: 0.17f);
        foreach (var spoke in Compass.Spokes(count: 4, firstYaw: 45))
            s.Use(Gold).Tube([
                (spoke.At(radius: 0.2f, height: 1.05f), radius: 0.12f),
                (spoke.At(radius: 1, height: 0.85f), 0.11f),
                (spoke.At(radius: 1.66f, height: 0.3f), 0.11f),
                (spoke.At(radius: 1.6f, height: -0.2f), 0.09f),
            ]).Use(Berry).Ball(spoke.At(radius: 1.57f, height: -0.26f), radius: 0.14f);
        return s;
    }

    /// <summary>A rope striped like a candy cane, which hangs down from its origin.</summary>
    public static Sculpt CandyRope(float detail)
    {
        const float length = 24, stripe = 0.5f, radius = 0.11f;
        var s = new Sculpt(detail, ink: 1.3f);
        for (var i = 0; i < length / stripe; i++)
            s.Use(i % 2 == 0 ? "#FF5D7E" : "#FFF8F0")
                .Lathe([(radius: 0, height: -stripe), (radius, -stripe), (radius, 0), (0, 0)], Down(i * stripe), sides: 8, steps: 1);
        return s;
    }
}
