using static Content.Masonry;

namespace Content;

/// <summary>The town hall: a castle with a tower at each corner, and a taller one in the middle that bears a red flag.</summary>
public static class TownHallRecipe
{
    public static Sculpt Build(float detail)
    {
        var s = new Sculpt(detail, ink: Ink);
        Tower(s, Right(0.95f).Back(0.75f), radius: 0.34f, height: 2.15f, roofHeight: 0.95f);
        Tower(s, Left(0.95f).Back(0.75f), radius: 0.34f, height: 2.35f, roofHeight: 0.95f);
        Keep(s);
        EntranceHall(s);
        Tower(s, Right(1.25f).Ahead(0.75f), radius: 0.36f, height: 1.45f, roofHeight: 0.85f);
        Tower(s, Left(1.25f).Ahead(0.75f), radius: 0.36f, height: 1.45f, roofHeight: 0.85f);
        Gate(s);

        s.Use(Slab) // two steps before the gate
            .Box(Ahead(1.25f), width: 1.2f, height: 0.12f, depth: 0.6f)
            .Box(Ahead(1.1f), width: 1.0f, height: 0.22f, depth: 0.5f);
        return s.Flag(Up(4.05f).Back(0.35f), height: 0.75f, "#FF5D5D", size: 0.6f);
    }

    /// <summary>A round tower, wider at its foot and under its violet roof.</summary>
    private static void Tower(Sculpt s, Vector3 position, float radius, float height, float roofHeight)
    {
        s.Use(Cream).Lathe([
            (radius: radius * 0.2f, height: 0),
            (radius * 1.12f, 0),
            (radius * 1.04f, height * 0.2f),
            (radius, height * 0.9f),
            (radius * 1.22f, height * 0.97f),
            (radius * 1.22f, height + 0.06f),
            (0.1f, height + 0.06f),
        ], position);
        s.RoundRoof(position.Up(height + 0.02f), radius: radius * 1.32f, height: roofHeight, "#7C68F0");
    }

    /// <summary>The high part behind the entrance hall. The tallest tower grows out of it.</summary>
    private static void Keep(Sculpt s)
    {
        s.Use(Cream).Box(Back(0.25f), width: 1.5f, height: 2.05f, depth: 1.2f);
        Battlements(s, count: 4, first: Right(0.6f).Up(2.0f).Ahead(0.32f), spacing: Left(0.4f), width: 0.24f, depth: 0.18f);
        Tower(s, Back(0.35f), radius: 0.52f, height: 2.75f, roofHeight: 1.35f);
        s.Window(Up(2.35f).Ahead(0.20f), size: 0.26f, isRound: true, frame: Gold);
    }

    /// <summary>The low part in front, with battlements along its front and its left side.</summary>
    private static void EntranceHall(Sculpt s)
    {
        s.Use(Cream).Box(Ahead(0.1f), width: 2.5f, height: 1.0f, depth: 1.5f);
        Battlements(s, count: 6, first: Right(1.1f).Up(0.95f).Ahead(0.82f), spacing: Left(0.44f), width: 0.26f, depth: 0.2f);
        Battlements(s, count: 3, first: Left(1.22f).Up(0.95f).Ahead(0.36f), spacing: Back(0.44f), width: 0.2f, depth: 0.26f);
    }

    /// <summary>A row of stone blocks on the edge of a wall.</summary>
    private static void Battlements(Sculpt s, int count, Vector3 first, Vector3 spacing, float width, float depth)
    {
        s.Use(Slab);
        for (var i = 0; i < count; i++) s.Box(first + spacing * i, width, height: 0.24f, depth);
    }

    /// <summary>A golden frame filled with light, and a small round window on each side.</summary>
    private static void Gate(Sculpt s) => s
        .Use(Gold).Panel([(halfWidth: 0.46f, height: 0), (0.46f, 0.62f), (0.3f, 0.92f), (0, 1.02f)], halfDepth: 0.10f, bevel: 0.04f, Ahead(0.86f))
        .Use(Paint.Light("#FFC95A", glow: 0.6f), outline: 0)
        .Panel([(halfWidth: 0.33f, height: 0), (0.33f, 0.55f), (0.2f, 0.76f), (0, 0.84f)], halfDepth: 0.06f, bevel: 0.02f, Up(0.02f).Ahead(0.93f))
        .Window(Right(0.82f).Up(0.62f).Ahead(0.86f), size: 0.24f, isRound: true, frame: Gold)
        .Window(Left(0.82f).Up(0.62f).Ahead(0.86f), size: 0.24f, isRound: true, frame: Gold);
}
