using static Content.Masonry;

namespace Content;

/// <summary>The smithy, which makes iron: a small house beside a great forge that smokes. Before them are an anvil and a heap of ingots.</summary>
public static class SmithyRecipe
{
    /// <summary>The middle of the forge. Its chimney stands above it.</summary>
    private static readonly Vector3 Forge = Left(0.95f);

    public static Sculpt Build(float detail)
    {
        var s = new Sculpt(detail, ink: Ink);
        House(s);
        ForgeAndChimney(s);
        Fire(s);
        Smoke(s);
        Anvil(s);
        Ingots(s);
        return s;
    }

    private static void House(Sculpt s) => s
        .Use(Stone).House(Right(0.35f).Back(0.1f), width: 1.8f, height: 1.1f, depth: 1.5f, gable: 0.75f)
        .Door(Right(0.72f).Up(0.02f).Ahead(0.70f), width: 0.46f, height: 0.85f)
        .Window(Right(0.1f).Up(0.75f).Ahead(0.68f), size: 0.28f)
        .GableRoof(Right(0.35f).Up(1.12f).Back(0.1f), width: 1.8f, height: 0.75f, depth: 1.5f, "#F2793A");

    /// <summary>The forge is shaped like a bottle. Its chimney ends in a slab with a dark opening.</summary>
    private static void ForgeAndChimney(Sculpt s) => s
        .Use(Stone).Lathe([(radius: 0.1f, height: 0), (0.72f, 0), (0.72f, 0.7f), (0.46f, 1.25f), (0.33f, 1.7f), (0.30f, 2.5f), (0.1f, 2.5f)], Forge, sides: 14)
        .Use(Slab).Lathe([(radius: 0.22f, height: 2.42f), (0.40f, 2.44f), (0.40f, 2.60f), (0.22f, 2.62f)], Forge, sides: 14, steps: 1)
        .Use(Dark, outline: 0).Ball(Forge.Up(2.6f), width: 0.48f, height: 0.06f, depth: 0.48f, steps: 4);

    /// <summary>Embers glow in a stone frame at the front of the forge, with a bright core.</summary>
    private static void Fire(Sculpt s) => s
        .Use(Slab).Panel([(halfWidth: 0.38f, height: 0), (0.36f, 0.45f), (0, 0.70f)], halfDepth: 0.12f, bevel: 0.04f, Forge.Up(0.06f).Ahead(0.66f))
        .Use(Paint.Light("#FF7A2A", glow: 0.9f), outline: 0)
        .Panel([(halfWidth: 0.26f, height: 0), (0.24f, 0.36f), (0, 0.53f)], halfDepth: 0.08f, bevel: 0.03f, Forge.Up(0.09f).Ahead(0.73f))
        .Use(Paint.Light("#FFE07A"), outline: 0).Ball(Forge.Up(0.22f).Ahead(0.80f), width: 0.34f, height: 0.28f, depth: 0.08f, steps: 4);

    /// <summary>Three puffs that drift to the left.</summary>
    private static void Smoke(Sculpt s) => s
        .Use(Paint.Fade(top: "#FFFFFF", bottom: "#D9CFEA"))
        .Ball(Forge.Left(0.07f).Up(2.92f), width: 0.44f, height: 0.40f, depth: 0.4f)
        .Ball(Forge.Left(0.27f).Up(3.18f), width: 0.60f, height: 0.52f, depth: 0.52f)
        .Ball(Forge.Left(0.57f).Up(3.42f), width: 0.44f, height: 0.38f, depth: 0.4f);

    /// <summary>A foot, a top and a horn of iron, on a block of wood.</summary>
    private static void Anvil(Sculpt s)
    {
        var block = Ahead(1.25f);
        s.Use(Timber).Lathe([(radius: 0.05f, height: 0), (0.26f, 0), (0.24f, 0.30f), (0.05f, 0.30f)], block, sides: 12, steps: 1)
            .Use(Paint.Metal("#8E93BE"))
            .Box(block.Up(0.30f), width: 0.26f, height: 0.14f, depth: 0.2f)
            .Box(block.Up(0.42f), width: 0.50f, height: 0.14f, depth: 0.26f)
            .Tube([(block.Left(0.2f).Up(0.49f), radius: 0.08f), (block.Left(0.46f).Up(0.51f), 0.01f)]);
    }

    /// <summary>Two ingots lie on the ground, and one on top of them.</summary>
    private static void Ingots(Sculpt s)
    {
        s.Use(Steel);
        foreach (var ingot in new[] { Right(1.35f), Right(1.05f), Right(1.2f).Up(0.15f) })
            s.Box(ingot.Ahead(1.05f), width: 0.27f, height: 0.15f, depth: 0.5f, yaw: 8, taper: -0.12f);
    }
}
