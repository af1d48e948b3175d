using static Content.Masonry;

namespace Content;

/// <summary>The inn, where heroes meet: a wide timbered house with a blue roof, and a red shield on its gable.</summary>
public static class InnRecipe
{
    public static Sculpt Build(float detail)
    {
        var s = new Sculpt(detail, ink: Ink);

        // Plastered walls on a stone base.
        s.Use(Stone).Box(Ground, width: 2.5f, height: 0.35f, depth: 1.9f)
            .Use(Plaster).House(Up(0.28f), width: 2.3f, height: 1.05f, depth: 1.7f, gable: 0.95f);

        // The front: four posts, and a beam below the gable.
        s.Use(Timber);
        foreach (var post in new[] { Right(1.08f), Right(0.42f), Left(0.42f), Left(1.08f) })
            s.Box(post.Up(0.3f).Ahead(0.86f), width: 0.10f, height: 1.04f, depth: 0.08f);
        s.Box(Up(1.26f).Ahead(0.87f), width: 2.34f, height: 0.11f, depth: 0.09f);

        // Two windows beside the door, and two on the left side.
        s.Door(Up(0.06f).Ahead(0.92f), width: 0.56f, height: 0.98f)
            .Window(Right(0.75f).Up(0.84f).Ahead(0.88f), size: 0.32f)
            .Window(Left(0.75f).Up(0.84f).Ahead(0.88f), size: 0.32f)
            .Window(Left(1.16f).Up(0.84f).Ahead(0.38f), size: 0.30f, yaw: 90)
            .Window(Left(1.16f).Up(0.84f).Back(0.38f), size: 0.30f, yaw: 90);

        s.GableRoof(Up(1.33f), width: 2.3f, height: 0.95f, depth: 1.7f, "#3E8CF0")
            .Chimney(Left(0.65f).Up(1.6f).Back(0.45f), width: 0.30f, height: 0.95f);
        Shield(s);
        return s
            .Barrel(Right(1.45f).Ahead(1.0f), size: 0.24f)
            .Barrel(Right(1.05f).Ahead(1.25f), size: 0.2f)
            .Shrub(Left(1.45f).Ahead(0.95f), size: 0.26f);
    }

    /// <summary>The sign of the inn: red, with a golden edge.</summary>
    private static void Shield(Sculpt s)
    {
        Vector2[] outline = [new(-0.27f, 0.22f), new(0, 0.30f), new(0.27f, 0.22f), new(0.25f, -0.08f), new(0, -0.34f), new(-0.25f, -0.08f)];
        s.Use(Gold).Panel(outline, halfDepth: 0.07f, bevel: 0.03f, Up(1.72f).Ahead(0.95f))
            .Use(Paint.Fade(top: "#FF6B5A", bottom: "#C92F45"), outline: 0)
            .Panel([.. outline.Select(point => point * 0.74f)], halfDepth: 0.05f, bevel: 0.02f, Up(1.72f).Ahead(1.0f));
    }
}
