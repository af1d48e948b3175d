namespace Content;

/// <summary>The trees of arenas and maps. They are 2.1 units high, the palm 2.4.</summary>
public static class TreeRecipes
{
    private static readonly Paint Bark = Paint.Fade(top: "#A86E48", bottom: "#7A4A38");

    public static Sculpt Oak(float detail) => LeafyTree(detail, Paint.Fade(top: "#A8E060", bottom: "#3E9A5C"), sunny: "#D2F288");

    public static Sculpt Blossom(float detail) => LeafyTree(detail, Paint.Fade(top: "#FFB6AE", bottom: "#C26282"), sunny: "#FFDBD0");

    public static Sculpt Autumn(float detail) => LeafyTree(detail, Paint.Fade(top: "#FFC65A", bottom: "#D9703A"), sunny: "#FFE69A");

    public static Sculpt Pine(float detail) => Conifer(detail, Paint.Fade(top: "#5FC07A", bottom: "#26785C"));

    public static Sculpt SnowPine(float detail) => Conifer(detail, Paint.Fade(top: "#F4FBFF", bottom: "#5C9FC0"));

    /// <summary>A short trunk under a heap of leafy balls.</summary>
    private static Sculpt LeafyTree(float detail, Paint leaves, Paint sunny) => new Sculpt(detail)
        .Use(Bark).Tube([(Up(0), radius: 0.19f), (Left(0.03f).Up(0.5f), 0.13f), (Up(1.0f), 0.12f)], steps: 2)
        .Use(leaves)
        .Ball(Up(1.38f), width: 1.32f, height: 1.12f, depth: 1.2f, steps: 7) // the middle
        .Ball(Left(0.05f).Up(1.78f), width: 0.80f, height: 0.68f, depth: 0.72f) // the top
        .Ball(Right(0.46f).Up(1.10f).Ahead(0.12f), width: 0.80f, height: 0.68f, depth: 0.76f)
        .Ball(Left(0.46f).Up(1.14f).Ahead(0.10f), width: 0.84f, height: 0.72f, depth: 0.76f)
        .Ball(Left(0.02f).Up(1.04f).Ahead(0.38f), width: 0.84f, height: 0.64f, depth: 0.64f) // the front
        .Use(sunny, outline: 0) // two spots on the sunny side
        .Ball(Right(0.24f).Up(1.76f).Ahead(0.26f), width: 0.52f, height: 0.32f, depth: 0.4f)
        .Ball(Right(0.5f).Up(1.30f).Ahead(0.36f), width: 0.34f, height: 0.20f, depth: 0.24f);

    /// <summary>Three cones on top of each other, narrower towards the top.</summary>
    private static Sculpt Conifer(float detail, Paint needles)
    {
        var s = new Sculpt(detail).Use(Bark).Tube([(Up(0), radius: 0.13f), (Up(0.5f), 0.11f)]).Use(needles);
        for (var i = 0; i < 3; i++)
        {
            var radius = 0.66f - i * 0.15f;
            s.Lathe([
                (radius: 0.02f, height: 0.86f), // the tip
                (radius * 0.48f, 0.42f),
                (radius, 0.02f), // the lower edge
                (radius * 0.86f, -0.06f),
                (0.1f, 0.02f),
            ], Up(0.32f + i * 0.46f), Turned(left: i * 20), sides: 14);
        }
        return s;
    }

    /// <summary>A palm whose stem bends to the left, with eight hanging leaves and two coconuts.</summary>
    public static Sculpt Palm(float detail)
    {
        var top = Left(0.72f).Up(2.3f).Ahead(0.05f);
        var s = new Sculpt(detail).Use(Paint.Fade(top: "#D9A066", bottom: "#A06A48"))
            .Tube([(Up(0), radius: 0.20f), (Left(0.12f).Up(0.7f), 0.14f), (Left(0.36f).Up(1.5f), 0.12f), (top, 0.12f)], sides: 10);
        for (var i = 0; i < 8; i++)
        {
            s.Use(i % 2 == 0 ? Paint.Fade(top: "#A0E060", bottom: "#3E9A5C") : Paint.Fade(top: "#7CCB5A", bottom: "#2E8058"));
            PalmLeaf(s, top, yaw: i * 45 + 11);
        }
        return s.Use(Bark) // the coconuts
            .Ball(top.Right(0.1f).Down(0.08f).Ahead(0.14f), radius: 0.13f, steps: 5)
            .Ball(top.Left(0.12f).Down(0.1f).Ahead(0.12f), radius: 0.13f, steps: 5);
    }

    /// <summary>Each leaf rises a little, then hangs down. Its sides are notched.</summary>
    private static void PalmLeaf(Sculpt s, Vector3 root, int yaw)
    {
        Vector3 outwards = Compass.Direction(yaw), aside = Compass.Direction(yaw + 90);
        s.Cloth((across, along) =>
        {
            var notches = 0.25f * MathF.Abs(MathF.Sin(along * 16));
            var halfWidth = 0.24f * MathF.Sin(MathF.PI * (0.12f + 0.86f * along)) * (1 - notches);
            float height = 0.10f + 0.45f * along - 1.15f * along * along, loweredEdge = 0.10f * across * across;
            return root + outwards * (1.35f * along) + aside * (across * halfWidth) + Up(height - loweredEdge);
        }, columns: 4, rows: 12);
    }
}
