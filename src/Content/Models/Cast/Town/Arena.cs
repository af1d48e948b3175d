using static Content.Masonry;

namespace Content;

/// <summary>The arena: an oval wall with arches and flags around a field of sand. Two crossed swords hang over its golden gate.</summary>
public static class ArenaRecipe
{
    public static Sculpt Build(float detail)
    {
        var s = new Sculpt(detail, ink: Ink);
        s.Use(Paint.Fade(top: "#F6DCA4", bottom: "#E0B878"), outline: 0) // the sand
            .Lathe([(radius: 0, height: 0.22f), (1.5f, 0.22f), (1.5f, 0)], sides: 26, steps: 1);
        Wall(s);
        Gate(s);
        s.BothSides(() => Sword(s));
        return s;
    }

    /// <summary>Sixteen pieces, each with a dark arch and an orange top. They are lower in front, so that the sand is visible.</summary>
    private static void Wall(Sculpt s)
    {
        foreach (var (i, yaw) in Compass.Spokes(count: 16, firstYaw: 11.25f))
        {
            var direction = Compass.Direction(yaw);
            var isFront = direction.Z > 0.55f;
            var height = isFront ? 0.92f : 1.25f;

            // The wall is wider than it is deep.
            Vector3 piece = direction * new Vector3(1.62f, 0, 1.5f), outside = direction * new Vector3(1.84f, 0, 1.72f);
            s.Use(Plaster).Box(piece, width: 0.70f, height, depth: 0.42f, yaw, box: 1)
                .Use(Paint.Fade(top: "#F08A5A", bottom: "#C25540")).Box(piece.Up(height - 0.03f), width: 0.76f, height: 0.15f, depth: 0.52f, yaw, box: 1)
                .Use(Dark, outline: 0)
                .Panel([(halfWidth: 0.17f, height: 0), (0.17f, 0.34f), (0, 0.52f)], halfDepth: 0.03f, bevel: 0.02f, outside.Up(0.16f), Turned(left: yaw));
            if (!isFront && i % 3 == 1) s.Flag(piece.Up(height + 0.05f), height: 0.8f, i % 2 == 0 ? "#3E8CF0" : "#FF5D5D", size: 0.44f);
        }
    }

    private static void Gate(Sculpt s) => s
        .Use(Gold).Panel([(halfWidth: 0.46f, height: 0), (0.46f, 0.72f), (0, 1.12f)], halfDepth: 0.2f, bevel: 0.05f, Ahead(1.72f))
        .Use(Dark, outline: 0)
        .Panel([(halfWidth: 0.30f, height: 0), (0.30f, 0.58f), (0, 0.84f)], halfDepth: 0.06f, bevel: 0.02f, Up(0.01f).Ahead(1.91f));

    /// <summary>One of the two crossed swords, which points up to the left: its blade, and the golden guard across it.</summary>
    private static void Sword(Sculpt s) => s
        .Use(Paint.Metal("#DDE5FF"))
        .Tube([(Right(0.42f).Up(1.05f).Ahead(1.86f), radius: 0.07f), (Left(0.36f).Up(1.86f).Ahead(1.86f), 0.05f)], thickness: 0.5f, up: Ahead(1))
        .Use(Gold).Tube([(Right(0.44f).Up(1.30f).Ahead(1.90f), radius: 0.05f), (Right(0.18f).Up(1.04f).Ahead(1.90f), 0.05f)]);
}
