namespace Content;

/// <summary>For the mini-game Cake Tower: the layers of cake, 3 units wide and half as high, and the crane that brings them.</summary>
public static partial class ThingRecipes
{
    private const float CakeRadius = 1.45f, CakeHeight = 1.5f;

    private static readonly Paint Cream = Paint.Fade(top: "#FFFDF6", bottom: "#F4DCD6"), Berry = Paint.Fade(top: "#FF6A7E", bottom: "#D2294E", shine: 0.8f);

    /// <summary>Centre of a layer at the height of its decorations, and its radii there.</summary>
    private static readonly Vector3 CakeCentre = Up(0.42f), CakeRadii = new(1.46f);

    public static Sculpt StrawberryCake(float detail) =>
        Cake(detail, Paint.Fade(top: "#FFB3C7", bottom: "#F07E9E"), Cream, "#FFF3E4", 12, (s, spoke) => s.Use(spoke.Index % 2 == 0 ? Berry : "#FFF8F0",
        outline: 0.6f).Spot(CakeCentre, CakeRadii, spoke.Yaw, 0, new(0.13f, 0.13f, 0.07f)));

    public static Sculpt ChocolateCake(float detail) =>
        Cake(detail, Paint.Fade(top: "#A56A4A", bottom: "#74412F"), Paint.Fade(top: "#FFA9C8", bottom: "#EE7FA8"), "#F6D9B8", 8,
        (s, spoke) => s.Use(Gold, outline: 0.6f)
        .Plate(Parts.Star(5, 0.2f, 0.1f), halfThickness: 0.07f, position: CakeCentre + spoke.At(radius: CakeRadii.X, height: 0), Turned(left: spoke.Yaw)));

    public static Sculpt LemonCake(float detail) =>
        Cake(detail, Paint.Fade(top: "#FFE98A", bottom: "#F8BE45"), Cream, "#FFFBE0", 8, (s, spoke) => s.Use("#FF9A3C", outline: 0.6f).Disc(CakeCentre
        + spoke.At(radius: CakeRadii.X, height: 0), radius: 0.2f, halfThickness: 0.05f, direction: spoke.Direction, sides: 12)
        .Use("#FFD58A", outline: 0.6f).Disc(CakeCentre + spoke.At(radius: CakeRadii.X + 0.02f, height: 0), radius: 0.14f, halfThickness: 0.05f,
            direction: spoke.Direction, sides: 12));

    public static Sculpt BlueberryCake(float detail) =>
        Cake(detail, Paint.Fade(top: "#A9B8FF", bottom: "#6C7CE8"), Paint.Fade(top: "#F6EBFF", bottom: "#D8C2F4"), "#FFFFFF", 10,
        (s, spoke) => s.Use(Paint.Fade(top: "#4A5AD0", bottom: "#2C2F8E", shine: 1), outline: 0.6f)
        .Spot(CakeCentre, CakeRadii, spoke.Yaw, 0, new(0.13f, 0.13f, 0.11f)));

    public static Sculpt VanillaCake(float detail)
    {
        string[] sprinkles = ["#FF5D7E", "#3E9CF0", "#FFC23E", "#4FC27A", "#A66AF0"];
        return Cake(detail, Paint.Fade(top: "#FFF4DC", bottom: "#F0CFA0"), Paint.Fade(top: "#FF7E8E", bottom: "#E04468"), "#FFD9E0", 20,
            (s, spoke) => s.Use(sprinkles[spoke.Index % 5], outline: 0.6f)
            .Ball(CakeCentre + spoke.At(radius: CakeRadii.X, height: spoke.Index % 3 * 0.1f - 0.1f), width: 0.07f, height: 0.18f, depth: 0.07f,
                Turned(left: spoke.Yaw, leanRight: spoke.Index * 50), steps: 3));
    }

    public static Sculpt MintCake(float detail) =>
        Cake(detail, Paint.Fade(top: "#B4F2D2", bottom: "#6CCFA6"), Paint.Fade(top: "#8A5540", bottom: "#6A3B30"), "#FFF8EA", 14,
        (s, spoke) => s.Use("#FFF8EA", outline: 0.6f)
        .Spot(CakeCentre with { Y = spoke.Index % 2 == 0 ? 0.52f : 0.32f }, CakeRadii, spoke.Yaw, 0, new(0.09f, 0.09f, 0.05f)));

    /// <summary>The layer for round numbers, with gold and gems.</summary>
    public static Sculpt RoyalCake(float detail)
    {
        string[] gems = ["#FF5DB8", "#59C8FF", "#8DE05A"];
        return Cake(detail, Paint.Fade(top: "#9A6AF0", bottom: "#5E35B8"), Paint.Metal("#FFD04A", shine: 0.7f), "#FFE9A0", 9,
            (s, spoke) => s.Use(Gold, outline: 0.6f)
            .Disc(CakeCentre + spoke.At(radius: CakeRadii.X, height: 0), radius: 0.2f, halfThickness: 0.06f, direction: spoke.Direction, sides: 12)
            .Use(Paint.Light(gems[spoke.Index % 3], glow: 0.3f), outline: 0.6f).Spot(CakeCentre, CakeRadii + new Vector3(0.06f), spoke.Yaw, 0,
                new(0.12f, 0.12f, 0.07f)));
    }

    /// <summary>The claw that holds a layer by its rim. Its origin is the middle of the layer's upper side.</summary>
    public static Sculpt CakeClaw(float detail)
    {
        var s = new Sculpt(detail, ink: 1.5f)
            .Use(Gold).Ring(Up(1.5f), radius: 0.26f, tubeRadius: 0.09f, Ahead(1), sides: 16)
            .Ball(Up(1.12f), width: 0.68f, height: 0.4f, depth: 0.68f)
            .Use(Berry).Ball(Up(1.26f), radius: 0.17f);
        foreach (var spoke in Compass.Spokes(count: 4, firstYaw: 45))
        {
            Vector3[] arm = [spoke.At(radius: 0.2f, height: 1.05f), spoke.At(radius: 1, height: 0.85f), spoke.At(radius: 1.66f, height: 0.3f),
                spoke.At(radius: 1.6f, height: -0.2f)];
            s.Use(Gold).Tube(arm, [0.12f, 0.11f, 0.11f, 0.09f]).Use(Berry).Ball(spoke.At(radius: 1.57f, height: -0.26f), radius: 0.14f);
        }
        return s;
    }

    /// <summary>A rope striped like a candy cane, which hangs down from its origin.</summary>
    public static Sculpt CandyRope(float detail)
    {
        const float length = 24, stripe = 0.5f, radius = 0.11f;
        var s = new Sculpt(detail, ink: 1.3f);
        for (var i = 0; i < length / stripe; i++)
            s.Use(i % 2 == 0 ? "#FF5D7E" : "#FFF8F0").Lathe([(radius: 0, height: -stripe), (radius, -stripe), (radius, 0), (0, 0)], Down(i * stripe), sides: 8,
                steps: 1);
        return s;
    }

    /// <summary>A layer of sponge with a filling, icing that drips over its edge, and a ring of piped cream that hides the seam below.</summary>
    /// <param name="detail">Factor for the number of triangles.</param>
    /// <param name="sponge">Paint of the side.</param>
    /// <param name="icing">Paint of the upper side.</param>
    /// <param name="filling">Paint of the thin line halfway up.</param>
    /// <param name="count">Number of decorations around the side.</param>
    /// <param name="decorate">Adds one decoration.</param>
    private static Sculpt Cake(float detail, Paint sponge, Paint icing, Paint filling, int count, Action<Sculpt, Spoke> decorate)
    {
        const float radius = CakeRadius, height = CakeHeight;
        // Many rings of vertices: the shadow of the icing is baked into their colours, and would otherwise spread over the whole side.
        var s = new Sculpt(detail)
            .Use(sponge, outline: 1.5f).Lathe([(radius: 0.1f, height: 0), (radius - 0.07f, 0), (radius, 0.07f), (radius, 0.3f), (radius, 0.6f),
                (radius, 0.85f), (radius, 1.05f), (radius, height - 0.1f), (0.1f, height - 0.08f)], sides: 36, steps: 1);
        s.Use(filling, outline: 0).Lathe([(radius: radius - 0.1f, height: 0.66f), (radius + 0.02f, 0.67f), (radius + 0.02f, 0.75f), (radius - 0.1f, 0.76f)],
            sides: 36, steps: 1);
        s.Use(icing, outline: 0).Lathe([(radius: 0, height: height + 0.03f), (radius - 0.06f, height + 0.03f), (radius + 0.05f, height - 0.03f),
            (radius - 0.1f, height - 0.14f)], sides: 48, steps: 1)
            .Use(icing, outline: 1.2f).Cloth(Icing, halfThickness: 0.05f, columns: 132, rows: 6);
        s.Use(Cream, outline: 0.8f);
        foreach (var spoke in Compass.Spokes(count: 20)) s.Ball(spoke.At(radius, height: 0.1f), width: 0.4f, height: 0.26f, depth: 0.34f,
            Turned(left: spoke.Yaw), steps: 4);
        foreach (var spoke in Compass.Spokes(count, firstYaw: 180f / count)) decorate(s, spoke);
        return s;
    }

    /// <summary>A point of the icing, which hangs over the whole edge in eleven drops of different length.</summary>
    private static Vector3 Icing(float u, float v)
    {
        const float edge = 0.2f;
        var angle = u * MathF.PI;
        var drop = 0.16f + 0.34f * MathF.Pow(0.5f + 0.5f * MathF.Cos(angle * 11), 1.2f) * (0.65f + 0.35f * MathF.Sin(angle * 5 + 1));
        var (radius, height) = v < edge
            ? (CakeRadius - 0.05f + v / 2, CakeHeight - 0.1f)
            : (CakeRadius + 0.05f, CakeHeight - 0.1f - (v - edge) / (1 - edge) * drop);
        return Compass.Direction(u * 180) * radius + new Vector3(0, height, 0);
    }
}
