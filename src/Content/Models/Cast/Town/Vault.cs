using static Content.Masonry;

namespace Content;

/// <summary>The vault: a thick round building with a violet dome and a huge door of steel. Gold and crates lie around it.</summary>
public static class VaultRecipe
{
    public static Sculpt Build(float detail)
    {
        var s = new Sculpt(detail, ink: Ink);
        s.Use(Stone) // the wall, with a slab around its top
            .Lathe([(radius: 0.2f, height: 0), (1.45f, 0), (1.42f, 0.30f), (1.24f, 0.42f), (1.18f, 1.55f), (0.2f, 1.55f)], sides: 18)
            .Use(Slab).Lathe([(radius: 1.08f, height: 1.48f), (1.34f, 1.50f), (1.34f, 1.72f), (1.08f, 1.74f)], sides: 18, steps: 1);
        Dome(s);
        Door(s);
        s.AddCopy(FurnitureRecipes.GoldHeap(detail: 0.6f), Left(1.25f).Ahead(1.05f), Matrix4x4.Identity, size: 0.42f);
        return s.Crate(Right(1.35f).Ahead(0.95f), size: 0.44f).Crate(Right(1.30f).Up(0.44f).Ahead(0.92f), size: 0.32f, yaw: 30);
    }

    /// <summary>Six golden ribs run up to a ball with a small blue light.</summary>
    private static void Dome(Sculpt s)
    {
        s.Use(Paint.Fade(top: "#B58CF5", bottom: "#6A48C0"))
            .Lathe([(radius: 1.16f, height: 1.66f), (1.10f, 2.00f), (0.72f, 2.34f), (0.001f, 2.48f)], sides: 18);

        s.Use(Gold);
        foreach (var rib in Compass.Spokes(count: 6, firstYaw: 30))
            s.Tube([
                (rib.At(radius: 1.16f, height: 1.70f), radius: 0.06f),
                (rib.At(radius: 1.10f, height: 2.02f), 0.06f),
                (rib.At(radius: 0.72f, height: 2.37f), 0.055f),
                (rib.At(radius: 0.08f, height: 2.50f), 0.04f),
            ], steps: 2);
        s.Ball(Up(2.58f), radius: 0.15f).Use(Paint.Light("#7FE8FF", glow: 0.8f), outline: 0).Ball(Up(2.62f).Ahead(0.10f), radius: 0.07f, steps: 3);
    }

    /// <summary>Two discs of steel, and on them a golden wheel with five handles, which opens the door.</summary>
    private static void Door(Sculpt s)
    {
        Vector3 door = Up(0.86f).Ahead(1.16f), wheel = door.Ahead(0.25f);
        s.Use(Paint.Metal("#8E88B8")).Disc(door, radius: 0.74f, halfThickness: 0.14f, Ahead(1), sides: 20)
            .Use(Paint.Metal("#D9D4F0")).Disc(door.Ahead(0.10f), radius: 0.58f, halfThickness: 0.10f, Ahead(1), sides: 20)
            .Use(Gold).Ring(wheel, radius: 0.30f, tubeRadius: 0.05f, Ahead(1)).Ball(door.Ahead(0.27f), width: 0.22f, height: 0.22f, depth: 0.14f);
        for (var i = 0; i < 5; i++)
        {
            var outwards = Compass.ClockDirection(i * 72);
            s.Tube([(wheel, radius: 0.035f), (wheel + outwards * 0.44f, 0.045f)]).Ball(wheel + outwards * 0.46f, radius: 0.07f, steps: 3);
        }
    }
}
