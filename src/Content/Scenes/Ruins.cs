namespace Content;

/// <summary>Small models of what stands in an arena and never moves: walls, pillars, obstacles, grass. Copies of them are merged into large meshes.</summary>
internal sealed class Ruins
{
    private readonly Land land;

    public Ruins(Land land)
    {
        this.land = land;
        Blocks = [Block(0.30f, isOvergrown: false), Block(0.36f, isOvergrown: true), Block(0.22f, isOvergrown: true), Block(0.30f, isOvergrown: false)];
        Trees = [.. land.Trees.Select(tree => AmbientOcclusion.Bake(tree(0.45f)))];
        Tufts = [MakeTuft(flower: null), MakeTuft(flower: null), MakeTuft(flower: null), .. land.Flowers.Select(MakeTuft)];
        Pillar = MakePillar();
        Brazier = MakeBrazier();
        Bush = AmbientOcclusion.Bake(land.Bush(0.3f));
        Cushion = MakeCushion();
        Column = MakeColumn();
        Rock = AmbientOcclusion.Bake(land.Rock(0.55f));
        Gate = MakeGate();
    }

    public Sculpt[] Blocks { get; }

    public Sculpt[] Trees { get; }

    public Sculpt[] Tufts { get; }

    public Sculpt Pillar { get; }

    public Sculpt Brazier { get; }

    public Sculpt Bush { get; }

    public Sculpt Cushion { get; }

    public Sculpt Column { get; }

    public Sculpt Rock { get; }

    public Sculpt Gate { get; }

    /// <summary>A stone of the wall. It has a flat top, or is covered by grass or snow that hangs over its edge.</summary>
    private Sculpt Block(float halfHeight, bool isOvergrown)
    {
        var top = halfHeight * 1.85f;
        var s = new Sculpt(detail: 0.6f).Use(land.Wall).Ball(new(0, halfHeight * 0.9f, 0), new(0.46f, halfHeight, 0.32f), box: 0.7f);
        if (!isOvergrown) return AmbientOcclusion.Bake(s.Use(land.Cap).Ball(new(0, top, 0), new(0.49f, 0.10f, 0.36f), box: 0.7f));
        s.Use(land.Cushion).Ball(new(0, top + 0.01f, 0), new(0.50f, 0.13f, 0.37f), box: 0.5f);
        foreach (var (x, hang) in new[] { (-0.30f, 0.15f), (-0.05f, 0.10f), (0.24f, 0.17f) })
            s.ForEachSide(side => s.Ball(new(x * side, top - 0.06f, side * 0.32f), new(0.12f, hang, 0.07f), steps: 2));
        return AmbientOcclusion.Bake(s);
    }

    private Sculpt MakePillar() => AmbientOcclusion.Bake(new Sculpt(detail: 0.55f)
        .Use(land.Wall).Ball(new(0, 0.16f, 0), new(0.52f, 0.20f, 0.52f), box: 0.7f)
        .Lathe([new(0.38f, 0.3f), new(0.33f, 0.8f), new(0.37f, 1.3f)], sides: 12)
        .Use(land.Cap).Ball(new(0, 1.38f, 0), new(0.50f, 0.15f, 0.50f), box: 0.7f)
        .Use(Paint.Light("#6FDDFF", 0.3f))
        .Add(Solid.Lathe([new(0, -0.22f), new(0.21f, 0.05f), new(0, 0.46f)], sides: 6, steps: 1), new(0, 1.80f, 0), Vector3.One, flatShade: true));

    /// <summary>An open bowl of fire: a roof would hide it from above.</summary>
    private Sculpt MakeBrazier() => AmbientOcclusion.Bake(new Sculpt(detail: 0.6f).Use(land.Wall)
        .Ball(new(0, 0.34f, 0), new(0.28f, 0.40f, 0.28f), box: 0.6f, taper: -0.15f)
        .Use(land.Cap).Lathe([new(0.16f, 0.70f), new(0.32f, 0.76f), new(0.37f, 0.90f), new(0.29f, 0.92f), new(0.2f, 0.84f)], sides: 14)
        .Use(Paint.Light("#FF8A2B", 0.95f)).Tube([new(0, 0.84f, 0), new(0.02f, 1.06f, 0), new(-0.04f, 1.28f, 0), new(0.04f, 1.52f, 0)],
            [0.22f, 0.23f, 0.12f, 0.008f], steps: 2)
        .Use(Paint.Light("#FFE98A"), outline: 0).Tube([new(0, 0.86f, 0.08f), new(0.01f, 1.04f, 0.13f), new(-0.02f, 1.26f, 0.06f)],
            [0.15f, 0.15f, 0.008f], steps: 2));

    private Sculpt MakeTuft(string? flower)
    {
        var s = new Sculpt(detail: 0.6f, ink: 0);
        foreach (var spoke in Compass.Spokes(5))
        {
            var height = 0.17f + spoke.Index % 3 * 0.05f;
            s.Use(Paint.Fade(land.Tuft.Tip, land.Tuft.Root))
                .Tube([spoke.At(0.05f, 0), spoke.At(0.10f, height * 0.6f), spoke.At(0.20f, height)], [0.035f, 0.04f, 0.004f], 0.5f, spoke.Direction,
                    sides: 3, steps: 1);
            if (flower is null || spoke.Index > 2) continue;
            var position = spoke.At(0.15f, height * 0.9f);
            s.Use(flower).Lathe([new(0.105f, 0), new(0, 0.035f)], position, sides: 10)
                .Use("#FFC64B").Lathe([new(0.045f, 0.03f), new(0, 0.055f)], position, sides: 10);
        }
        return AmbientOcclusion.Bake(s);
    }

    /// <summary>A broken pillar: one drum still stands, one lies beside it.</summary>
    private Sculpt MakeColumn() => AmbientOcclusion.Bake(new Sculpt(detail: 0.6f)
        .Use(land.Wall).Ball(new(0, 0.10f, 0), new(0.52f, 0.14f, 0.52f), box: 0.7f)
        .Lathe([new(0.40f, 0.2f), new(0.36f, 0.42f), new(0.39f, 0.66f)], sides: 14)
        .Use(land.Cap).Ball(new(0, 0.68f, 0), new(0.43f, 0.09f, 0.43f), new(0, 0, -5), box: 0.2f)
        .Use(land.Cushion).Ball(new(-0.06f, 0.77f, 0.04f), new(0.30f, 0.08f, 0.27f), new(0, 0, -5))
        .Ball(new(-0.12f, 0.66f, 0.38f), new(0.12f, 0.14f, 0.07f))
        .Use(land.Wall).Tube([new(0.44f, 0.24f, 0.52f), new(0.90f, 0.24f, 0.30f)], [0.25f, 0.25f], sides: 12)
        .Use(land.Cap).Ball(new(0.40f, 0.24f, 0.54f), new(0.07f, 0.28f, 0.28f), new(0, 26, 0), box: 0.1f));

    /// <summary>Three blocks that once were a gate.</summary>
    private Sculpt MakeGate() => AmbientOcclusion.Bake(new Sculpt(detail: 0.6f)
        .Use(land.Wall).Ball(new(0, 0.32f, 0), new(0.56f, 0.34f, 0.46f), new(0, 12, 0), box: 0.7f)
        .Use(land.Cap).Ball(new(0.05f, 0.74f, -0.02f), new(0.44f, 0.20f, 0.36f), new(0, -16, 4), box: 0.7f)
        .Use(land.Cushion).Ball(new(0.02f, 0.93f, 0), new(0.34f, 0.08f, 0.28f), new(0, -16, 4))
        .Ball(new(-0.34f, 0.62f, 0.30f), new(0.16f, 0.12f, 0.12f))
        .Use(land.Wall).Ball(new(0.66f, 0.19f, 0.34f), new(0.24f, 0.20f, 0.22f), new(0, 30, 10), box: 0.6f));

    /// <summary>Grass or snow that hangs over the edge of the terrace.</summary>
    private Sculpt MakeCushion() => AmbientOcclusion.Bake(new Sculpt(detail: 0.6f).Use(land.Cushion)
        .Ball(new(0, -0.12f, 0), new(0.62f, 0.24f, 0.56f)).Ball(new(0.52f, -0.20f, 0.16f), new(0.42f, 0.20f, 0.44f), steps: 4));
}
