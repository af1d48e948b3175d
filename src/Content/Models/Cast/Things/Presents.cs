using static Content.ThingPaints;

namespace Content;

/// <summary>A present and a bush of roses.</summary>
public static class PresentRecipes
{
    /// <summary>A large blue gift box with a golden ribbon and a bow.</summary>
    public static Sculpt Present(float detail)
    {
        var s = new Sculpt(detail, ink: 1.5f)
            .Use(Paint.Fade(top: "#7B7DF6", bottom: "#4638B8")).Ball(Up(0.42f), width: 0.96f, height: 0.88f, depth: 0.96f, box: 0.95f, steps: 4)
            .Use(Paint.Fade(top: "#9AA2FF", bottom: "#5A52D6")).Ball(Up(0.84f), width: 1.12f, height: 0.28f, depth: 1.12f, box: 0.95f, steps: 4); // lid

        // The ribbon runs over box and lid, ahead and across.
        s.Use(Gold)
            .Ball(Up(0.42f), width: 0.26f, height: 0.92f, depth: 1.00f, box: 0.9f, steps: 3)
            .Ball(Up(0.42f), width: 1.00f, height: 0.92f, depth: 0.26f, box: 0.9f, steps: 3)
            .Ball(Up(0.85f), width: 0.28f, height: 0.31f, depth: 1.15f, box: 0.9f, steps: 3)
            .Ball(Up(0.85f), width: 1.15f, height: 0.31f, depth: 0.28f, box: 0.9f, steps: 3);
        s.BothSides(() => HalfBow(s));
        return s.Ball(Up(1.05f), width: 0.26f, height: 0.24f, depth: 0.26f); // knot
    }

    /// <summary>A loop that stands up, and an end that hangs down in front.</summary>
    private static void HalfBow(Sculpt s) => s.Use(Gold)
        .Tube([
            (Up(1.0f), radius: 0.06f),
            (Left(0.26f).Up(1.34f), 0.12f),
            (Left(0.46f).Up(1.22f), 0.13f),
            (Left(0.30f).Up(1.04f), 0.10f),
            (Up(1.0f), 0.05f),
        ], thickness: 0.6f, up: Ahead(1), sides: 6, steps: 2)
        .Tube([
            (Up(1.0f).Ahead(0.06f), radius: 0.06f),
            (Left(0.2f).Up(0.98f).Ahead(0.34f), 0.09f),
            (Left(0.3f).Up(0.90f).Ahead(0.56f), 0.02f),
        ], thickness: 0.4f, up: Up(1), sides: 6, steps: 1);

    /// <summary>A bush in a pot, cut into the shape of a heart and full of roses.</summary>
    public static Sculpt Rosebush(float detail)
    {
        var s = new Sculpt(detail, ink: 1.5f)
            .Use(Paint.Fade(top: "#FFF6EA", bottom: "#E2B8C8"))
            .Lathe([(radius: 0.05f, height: 0), (0.30f, 0), (0.40f, 0.34f), (0.46f, 0.36f), (0.46f, 0.46f), (0.1f, 0.46f)], sides: 14, steps: 1)
            .Use(Paint.Fade(top: "#5CBF6E", bottom: "#0F6650")).Plate(Parts.Heart(0.62f), halfThickness: 0.36f, position: Up(1.06f));

        s.Use("#FF5A78", outline: 0);
        Rose(Right(0.34f).Up(1.32f));
        Rose(Left(0.32f).Up(1.36f));
        Rose(Left(0.02f).Up(1.08f));
        Rose(Right(0.22f).Up(0.92f));
        Rose(Left(0.26f).Up(0.98f));
        Rose(Left(0.03f).Up(0.70f));
        Rose(Right(0.44f).Up(1.12f));
        Rose(Left(0.46f).Up(1.14f));
        return s;

        // Adds a rose in front of the bush, and one behind it.
        void Rose(Vector3 position) => s
            .Ball(position.Ahead(0.29f), width: 0.21f, height: 0.21f, depth: 0.16f, steps: 2)
            .Ball(position.Back(0.29f), width: 0.21f, height: 0.21f, depth: 0.16f, steps: 2);
    }
}
