namespace Content;

/// <summary>For the mini-game Cake Tower: the layers of cake, 3 units wide and half as high, and the crane that brings them.</summary>
public static partial class ThingRecipes
{
    private const float CakeRadius = 1.45f, CakeHeight = 1.5f;

    private static readonly Paint Cream = Paint.Fade("#FFFDF6", "#F4DCD6"), Berry = Paint.Fade("#FF6A7E", "#D2294E", shine: 0.8f);

    /// <summary>Centre of a layer at the height of its decorations, and its radii there.</summary>
    private static readonly Vector3 CakeCentre = new(0, 0.42f, 0), CakeRadii = new(1.46f);

    public static Sculpt StrawberryCake(float detail) => Cake(detail, Paint.Fade("#FFB3C7", "#F07E9E"), Cream, "#FFF3E4", 12,
        (s, spoke) => s.Use(spoke.Index % 2 == 0 ? Berry : "#FFF8F0").Spot(CakeCentre, CakeRadii, spoke.Yaw, 0, new(0.13f, 0.13f, 0.07f)));

    public static Sculpt ChocolateCake(float detail) => Cake(detail, Paint.Fade("#A56A4A", "#74412F"), Paint.Fade("#FFA9C8", "#EE7FA8"), "#F6D9B8", 8,
        (s, spoke) => s.Use(Gold).Plate(Parts.Star(5, 0.2f, 0.1f), 0.07f, CakeCentre + spoke.At(CakeRadii.X, 0), new(0, spoke.Yaw, 0)));

    public static Sculpt LemonCake(float detail) => Cake(detail, Paint.Fade("#FFE98A", "#F8BE45"), Cream, "#FFFBE0", 8,
        (s, spoke) => s.Use("#FF9A3C").Disc(CakeCentre + spoke.At(CakeRadii.X, 0), 0.2f, 0.05f, spoke.Direction, 12)
            .Use("#FFD58A").Disc(CakeCentre + spoke.At(CakeRadii.X + 0.02f, 0), 0.14f, 0.05f, spoke.Direction, 12));

    public static Sculpt BlueberryCake(float detail) => Cake(detail, Paint.Fade("#A9B8FF", "#6C7CE8"), Paint.Fade("#F6EBFF", "#D8C2F4"), "#FFFFFF", 10,
        (s, spoke) => s.Use(Paint.Fade("#4A5AD0", "#2C2F8E", shine: 1)).Spot(CakeCentre, CakeRadii, spoke.Yaw, 0, new(0.13f, 0.13f, 0.11f)));

    public static Sculpt VanillaCake(float detail)
    {
        string[] sprinkles = ["#FF5D7E", "#3E9CF0", "#FFC23E", "#4FC27A", "#A66AF0"];
        return Cake(detail, Paint.Fade("#FFF4DC", "#F0CFA0"), Paint.Fade("#FF7E8E", "#E04468"), "#FFD9E0", 20, (s, spoke) => s.Use(sprinkles[spoke.Index % 5])
            .Ball(CakeCentre + spoke.At(CakeRadii.X, spoke.Index % 3 * 0.1f - 0.1f), new(0.035f, 0.09f, 0.035f), new(0, spoke.Yaw, spoke.Index * 50), steps: 3));
    }

    public static Sculpt MintCake(float detail) => Cake(detail, Paint.Fade("#B4F2D2", "#6CCFA6"), Paint.Fade("#8A5540", "#6A3B30"), "#FFF8EA", 14,
        (s, spoke) => s.Use("#FFF8EA").Spot(CakeCentre with { Y = spoke.Index % 2 == 0 ? 0.52f : 0.32f }, CakeRadii, spoke.Yaw, 0, new(0.09f, 0.09f, 0.05f)));

    /// <summary>The layer for round numbers, with gold and gems.</summary>
    public static Sculpt RoyalCake(float detail)
    {
        string[] gems = ["#FF5DB8", "#59C8FF", "#8DE05A"];
        return Cake(detail, Paint.Fade("#9A6AF0", "#5E35B8"), Paint.Metal("#FFD04A", 0.7f), "#FFE9A0", 9, (s, spoke) => s
            .Use(Gold).Disc(CakeCentre + spoke.At(CakeRadii.X, 0), 0.2f, 0.06f, spoke.Direction, 12)
            .Use(Paint.Light(gems[spoke.Index % 3], 0.3f)).Spot(CakeCentre, CakeRadii + new Vector3(0.06f), spoke.Yaw, 0, new(0.12f, 0.12f, 0.07f)));
    }

    /// <summary>The claw that holds a layer by its rim. Its origin is the middle of the layer's upper side.</summary>
    public static Sculpt CakeClaw(float detail)
    {
        var s = new Sculpt(detail).Line(1.5f).Use(Gold).Ring(new(0, 1.5f, 0), 0.26f, 0.09f, Vector3.UnitZ, 16)
            .Ball(new(0, 1.12f, 0), new(0.34f, 0.2f, 0.34f)).Use(Berry).Ball(new(0, 1.26f, 0), new(0.17f));
        foreach (var spoke in Compass.Spokes(4, 45))
        {
            Vector3[] arm = [spoke.At(0.2f, 1.05f), spoke.At(1, 0.85f), spoke.At(1.66f, 0.3f), spoke.At(1.6f, -0.2f)];
            s.Use(Gold).Tube(arm, [0.12f, 0.11f, 0.11f, 0.09f]).Use(Berry).Ball(spoke.At(1.57f, -0.26f), new(0.14f));
        }
        return s.Line(1);
    }

    /// <summary>A rope striped like a candy cane, which hangs down from its origin.</summary>
    public static Sculpt CandyRope(float detail)
    {
        const float length = 24, stripe = 0.5f, radius = 0.11f;
        var s = new Sculpt(detail).Line(1.3f);
        for (var i = 0; i < length / stripe; i++)
            s.Use(i % 2 == 0 ? "#FF5D7E" : "#FFF8F0")
                .Lathe([new(0, -stripe), new(radius, -stripe), new(radius, 0), new(0, 0)], new(0, -i * stripe, 0), sides: 8, steps: 1);
        return s.Line(1);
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
        var s = new Sculpt(detail).Line(1.5f).Use(sponge).Lathe([new(0.1f, 0), new(radius - 0.07f, 0), new(radius, 0.07f), new(radius, 0.3f), new(radius, 0.6f),
            new(radius, 0.85f), new(radius, 1.05f), new(radius, height - 0.1f), new(0.1f, height - 0.08f)], sides: 36, steps: 1);
        s.Line(0).Use(filling)
            .Lathe([new(radius - 0.1f, 0.66f), new(radius + 0.02f, 0.67f), new(radius + 0.02f, 0.75f), new(radius - 0.1f, 0.76f)], sides: 36, steps: 1);
        s.Use(icing).Lathe([new(0, height + 0.03f), new(radius - 0.06f, height + 0.03f), new(radius + 0.05f, height - 0.03f), new(radius - 0.1f, height - 0.14f)],
            sides: 48, steps: 1).Line(1.2f).Cloth(Icing, 0.05f, 132, 6);
        s.Line(0.8f).Use(Cream);
        foreach (var spoke in Compass.Spokes(20)) s.Ball(spoke.At(radius, 0.1f), new(0.2f, 0.13f, 0.17f), new(0, spoke.Yaw, 0), steps: 4);
        s.Line(0.6f);
        foreach (var spoke in Compass.Spokes(count, 180f / count)) decorate(s, spoke);
        return s.Line(1);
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
