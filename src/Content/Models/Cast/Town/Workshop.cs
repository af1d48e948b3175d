using static Content.Masonry;

namespace Content;

/// <summary>The workshop: a house with two gears on its gable, a wide opening with warm light, crates and a workbench.</summary>
public static class WorkshopRecipe
{
    public static Sculpt Build(float detail)
    {
        var s = new Sculpt(detail, ink: Ink);
        House(s);
        Opening(s);
        s.Window(Right(0.6f).Up(0.82f).Ahead(0.88f), size: 0.30f)
            .Window(Left(1.06f).Up(0.85f), size: 0.34f, yaw: 90)
            .GableRoof(Up(1.43f), width: 2.1f, height: 0.9f, depth: 1.7f, "#25B8A6")
            .Chimney(Right(0.6f).Up(1.7f).Back(0.4f), width: 0.28f, height: 0.95f);

        Gear(s, Up(1.78f).Ahead(1.06f), radius: 0.42f, Gold);
        Gear(s, Left(0.58f).Up(1.46f).Ahead(1.10f), radius: 0.25f, Steel);

        s.Crate(Right(1.3f).Ahead(1.1f), size: 0.44f)
            .Crate(Right(0.86f).Ahead(1.35f), size: 0.34f, yaw: -20)
            .Crate(Right(1.28f).Up(0.46f).Ahead(1.08f), size: 0.30f, yaw: 40); // on top of the large one
        Workbench(s);
        return s;
    }

    /// <summary>Plastered walls on a stone base, with two posts and a beam.</summary>
    private static void House(Sculpt s) => s
        .Use(Stone).Box(Ground, width: 2.3f, height: 0.34f, depth: 1.9f)
        .Use(Plaster).House(Up(0.28f), width: 2.1f, height: 1.15f, depth: 1.7f, gable: 0.9f)
        .Use(Timber).Box(Right(1.0f).Up(0.3f).Ahead(0.86f), width: 0.12f, height: 1.12f, depth: 0.08f)
        .Box(Left(1.0f).Up(0.3f).Ahead(0.86f), width: 0.12f, height: 1.12f, depth: 0.08f)
        .Box(Up(1.34f).Ahead(0.87f), width: 2.14f, height: 0.12f, depth: 0.09f);

    /// <summary>Warm light falls out of the opening. A beam lies above it.</summary>
    private static void Opening(Sculpt s) => s
        .Use(Dark, outline: 0).Box(Left(0.32f).Up(0.1f).Ahead(0.84f), width: 0.98f, height: 0.86f, depth: 0.1f)
        .Use(Paint.Light("#FFB347", glow: 0.4f), outline: 0).Box(Left(0.32f).Up(0.12f).Ahead(0.87f), width: 0.86f, height: 0.5f, depth: 0.08f)
        .Use(Timber).Box(Left(0.32f).Up(0.93f).Ahead(0.90f), width: 1.14f, height: 0.12f, depth: 0.12f);

    private static void Gear(Sculpt s, Vector3 position, float radius, Paint metal) => s
        .Use(metal).Panel(Parts.Gear(teeth: 8, radius, innerRadius: radius * 0.78f), halfDepth: 0.07f, bevel: 0.015f, position)
        .Use(Timber, outline: 0).Ball(position.Ahead(0.07f), width: radius * 0.72f, height: radius * 0.72f, depth: 0.10f, steps: 4);

    /// <summary>A board on two legs, with a hammer on it.</summary>
    private static void Workbench(Sculpt s) => s
        .Use(Timber).Box(Left(1.35f).Up(0.42f).Ahead(1.05f), width: 0.75f, height: 0.08f, depth: 0.4f, yaw: -12)
        .Tube([(Left(1.1f).Ahead(1.1f), radius: 0.05f), (Left(1.1f).Up(0.42f).Ahead(1.1f), 0.05f)])
        .Tube([(Left(1.62f).Ahead(1.0f), radius: 0.05f), (Left(1.62f).Up(0.42f).Ahead(1.0f), 0.05f)])
        .Use(Steel).Box(Left(1.25f).Up(0.50f).Ahead(1.05f), width: 0.22f, height: 0.13f, depth: 0.13f, yaw: 20)
        .Use(Timber).Tube([(Left(1.28f).Up(0.56f).Ahead(1.05f), radius: 0.03f), (Left(1.62f).Up(0.56f).Ahead(1.16f), 0.03f)]);
}
