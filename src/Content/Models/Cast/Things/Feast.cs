using static Content.ThingPaints;

namespace Content;

/// <summary>The birthday party in the garden.</summary>
public static class FeastRecipes
{
    /// <summary>A round table under a white cloth with pink festoons, and a golden plate for the cake.</summary>
    public static Sculpt Table(float detail)
    {
        var s = new Sculpt(detail, ink: 1.5f);
        Tablecloth(s);
        Festoons(s);
        return s.Use(Gold).Lathe([(radius: 0.1f, height: 1.98f), (0.9f, 1.98f), (0.7f, 2.08f), (2.05f, 2.16f), (2.1f, 2.22f), (0, 2.2f)], sides: 32, steps: 1);
    }

    /// <summary>The cloth is flat up to the edge of the table. From there it hangs down in 14 folds.</summary>
    private static void Tablecloth(Sculpt s)
    {
        const float tableRadius = 2.5f, tableHeight = 1.95f, edge = 0.3f;
        s.Use(Paint.Fade(top: "#FFFFFF", bottom: "#D9D2F2")).Cloth(PointAt, halfThickness: 0.04f, columns: 84, rows: 10);

        // "Around" goes once around the table, from -1 to 1, and "down" from its middle (0) over the edge to the hem (1).
        static Vector3 PointAt(float around, float down)
        {
            var fold = MathF.Cos(around * MathF.PI * 14);
            float flare = 0.35f + 0.16f * fold, length = 1.75f + 0.07f * fold;
            var (radius, height) = down < edge
                ? (down / edge * tableRadius, tableHeight + 0.03f)
                : (tableRadius + (down - edge) * flare, tableHeight - (down - edge) / (1 - edge) * length);
            return Compass.PointAt(yaw: around * 180, radius, height);
        }
    }

    /// <summary>Ten pieces of pink cloth, which hang between golden buttons at the edge of the table.</summary>
    private static void Festoons(Sculpt s)
    {
        foreach (var spoke in Compass.Spokes(count: 10, firstYaw: 18))
        {
            Vector3 from = Compass.PointAt(spoke.Yaw - 18, radius: 2.62f, height: 1.82f), to = Compass.PointAt(spoke.Yaw + 18, radius: 2.62f, height: 1.82f);
            s.Use(Paint.Fade(top: "#FF8FB2", bottom: "#E0527E"))
                .Tube([(from, radius: 0.05f), (spoke.At(radius: 2.78f, height: 1.36f), 0.17f), (to, 0.05f)], steps: 5);
            s.Use(Gold).Ball(from, radius: 0.13f, steps: 5);
        }
    }

    /// <summary>A blue gift box with a golden ribbon and a small bow.</summary>
    public static Sculpt Gift(float detail) => new Sculpt(detail, ink: 1.2f)
        .Use(Paint.Fade(top: "#6FB4FF", bottom: "#3A72E0")).Ball(Up(0.4f), width: 0.88f, height: 0.8f, depth: 0.88f, box: 1)
        .Use(Paint.Fade(top: "#8AC6FF", bottom: "#4A86EC")).Ball(Up(0.78f), width: 0.98f, height: 0.2f, depth: 0.98f, box: 1) // lid
        .Use(Gold).Ball(Up(0.45f), width: 0.2f, height: 0.92f, depth: 1.0f, box: 1)
        .Ball(Up(0.45f), width: 1.0f, height: 0.92f, depth: 0.2f, box: 1)
        .Ball(Left(0.2f).Up(1), width: 0.44f, height: 0.24f, depth: 0.24f, Turned(leanRight: 24))
        .Ball(Right(0.2f).Up(1), width: 0.44f, height: 0.24f, depth: 0.24f, Turned(leanLeft: 24));

    /// <summary>Three balloons, tied together at the origin.</summary>
    public static Sculpt Balloons(float detail)
    {
        var s = new Sculpt(detail, ink: 1.3f);
        Balloon(Right(0.55f).Up(3.1f), light: "#FF8FA8", dark: "#E0426E");
        Balloon(Left(0.5f).Up(3.35f).Ahead(0.1f), light: "#FFDF7A", dark: "#F59A2E");
        Balloon(Up(4.1f).Back(0.1f), light: "#8FC6FF", dark: "#4A78E8");
        return s;

        void Balloon(Vector3 middle, string light, string dark)
        {
            s.Use("#FFF8EA").Tube([
                (Up(0), radius: 0.025f),
                (Left(middle.X * 0.3f).Up(1.6f).Ahead(middle.Z), 0.02f),
                (middle.Down(0.6f), 0.02f),
            ], sides: 5);
            s.Use(Paint.Fade(top: light, bottom: dark, shine: 1)).Ball(middle, width: 1.04f, height: 1.24f, depth: 1.04f, taper: 0.12f, steps: 7)
                .Lathe([(radius: 0, height: 0.12f), (0.1f, 0), (0, 0)], middle.Down(0.68f), sides: 8, steps: 1); // knot
        }
    }

    /// <summary>Eleven flags on a slack string between two poles that are 9 units apart.</summary>
    public static Sculpt Garland(float detail)
    {
        const float halfWidth = 4.5f;
        string[] colours = ["#FF6B7E", "#FFC23E", "#5FB4FF", "#7AD07A", "#B98CFF"];
        var flag = Solid.Prism([new(-0.3f, 0), new(0.3f, 0), new(0, -0.66f)], halfDepth: 0.03f, bevel: 0.03f);
        var s = new Sculpt(detail, ink: 1.2f);
        s.Use("#FFF8EA")
            .Tube(path: [.. Enumerable.Range(-6, 13).Select(i => StringAt(i / 6f))], radii: [.. Enumerable.Repeat(0.03f, 13)], sides: 5, steps: 1);
        for (var i = 0; i < 11; i++)
        {
            var fromMiddle = i - 5; // from -5 to 5, a little inside the poles
            s.Use(colours[i % 5]).Add(flag, StringAt(share: fromMiddle / 5.6f), size: Vector3.One, Turned(leanRight: fromMiddle * 4));
        }
        return s.BothSides(() => s
            .Use(Paint.Fade(top: "#FFF8EA", bottom: "#E8C8D8")).Tube([(Left(halfWidth), radius: 0.11f), (Left(halfWidth).Up(4.2f), 0.09f)])
            .Use(Gold).Ball(Left(halfWidth).Up(4.35f), radius: 0.2f));

        // A point of the string. The share goes from -1 at the right pole to 1 at the left one.
        static Vector3 StringAt(float share) => Left(share * halfWidth).Up(3.1f + 1.1f * share * share);
    }

    /// <summary>The top of a green hill, with a round patch of pale stones.</summary>
    public static Sculpt Hill(float detail) => new Sculpt(detail, ink: 0)
        .Use(Paint.Fade(top: "#7DBE5C", bottom: "#3F9468"))
        .Lathe([(radius: 0, height: 0), (8, -0.05f), (14, -0.7f), (19, -2.4f), (24, -6), (27, -14)], sides: 40)
        .Use(Paint.Fade(top: "#E9CFA2", bottom: "#D9B888"))
        .Lathe([(radius: 0, height: 0.06f), (4.4f, 0.05f), (4.6f, 0), (4.6f, -0.1f)], sides: 32, steps: 1);
}
