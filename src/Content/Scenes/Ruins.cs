using static Content.AmbientOcclusion;

namespace Content;

/// <summary>
/// Small models of what stands in an arena and never moves: walls, pillars, obstacles, grass. They have the colours of a land. Copies of them are merged into
/// large meshes.
/// </summary>
internal sealed class Ruins
{
    private readonly Land land;

    public Ruins(Land land)
    {
        this.land = land;
        Blocks =
        [
            Block(height: 0.60f, isOvergrown: false), Block(height: 0.72f, isOvergrown: true), Block(height: 0.44f, isOvergrown: true),
            Block(height: 0.60f, isOvergrown: false),
        ];
        Trees = [.. land.Trees.Select(tree => Bake(tree(0.45f)))];
        Tufts = [MakeTuft(flower: null), MakeTuft(flower: null), MakeTuft(flower: null), .. land.Flowers.Select(MakeTuft)];
        Pillar = MakePillar();
        Brazier = MakeBrazier();
        Bush = Bake(land.Bush(0.3f));
        Cushion = MakeCushion();
        Column = MakeColumn();
        Rock = Bake(land.Rock(0.55f));
        Gate = MakeGate();
    }

    /// <summary>Stones of the wall, of different heights. The second and the third are overgrown.</summary>
    public Sculpt[] Blocks { get; }

    public Sculpt[] Trees { get; }

    /// <summary>Tufts of grass. The first three have no flowers.</summary>
    public Sculpt[] Tufts { get; }

    /// <summary>A pillar of the wall, with a blue crystal on top.</summary>
    public Sculpt Pillar { get; }

    /// <summary>An open bowl of fire: a roof would hide it from above.</summary>
    public Sculpt Brazier { get; }

    public Sculpt Bush { get; }

    /// <summary>Grass or snow that hangs over the edge of the terrace.</summary>
    public Sculpt Cushion { get; }

    /// <summary>A broken column: one piece still stands, one lies beside it.</summary>
    public Sculpt Column { get; }

    public Sculpt Rock { get; }

    /// <summary>Three blocks that once were a gate.</summary>
    public Sculpt Gate { get; }

    /// <summary>A stone of the wall. It has a flat top, or is covered by grass or snow that hangs over its edges.</summary>
    private Sculpt Block(float height, bool isOvergrown)
    {
        var top = height * 0.925f;
        var s = new Sculpt(detail: 0.6f).Use(land.Wall).Ball(Up(height * 0.45f), width: 0.92f, height, depth: 0.64f, box: 0.7f);
        if (!isOvergrown) return Bake(s.Use(land.Cap).Ball(Up(top), width: 0.98f, height: 0.20f, depth: 0.72f, box: 0.7f));

        s.Use(land.Cushion).Ball(Up(top + 0.01f), width: 1.00f, height: 0.26f, depth: 0.74f, box: 0.5f);
        HangingPiece(Right(0.30f), length: 0.30f);
        HangingPiece(Right(0.05f), length: 0.20f);
        HangingPiece(Left(0.24f), length: 0.34f);
        return Bake(s);

        // One hangs over the front edge, and the same one over the rear edge, as if the stone had turned around.
        void HangingPiece(Vector3 position, float length)
        {
            var front = position.Up(top - 0.06f).Ahead(0.32f);
            foreach (var edge in new[] { front, front with { X = -front.X, Z = -front.Z } })
                s.Ball(edge, width: 0.24f, height: length, depth: 0.14f, steps: 2);
        }
    }

    private Sculpt MakePillar() => Bake(new Sculpt(detail: 0.55f)
        .Use(land.Wall).Ball(Up(0.16f), width: 1.04f, height: 0.40f, depth: 1.04f, box: 0.7f) // foot
        .Lathe([(radius: 0.38f, height: 0.3f), (0.33f, 0.8f), (0.37f, 1.3f)], sides: 12)
        .Use(land.Cap).Ball(Up(1.38f), width: 1.00f, height: 0.30f, depth: 1.00f, box: 0.7f) // slab
        .Use(Paint.Light("#6FDDFF", glow: 0.3f)).Gem([(radius: 0, height: -0.22f), (0.21f, 0.05f), (0, 0.46f)], Up(1.80f)));

    private Sculpt MakeBrazier() => Bake(new Sculpt(detail: 0.6f)
        .Use(land.Wall).Ball(Up(0.34f), width: 0.56f, height: 0.80f, depth: 0.56f, box: 0.6f, taper: -0.15f) // foot
        .Use(land.Cap).Lathe([(radius: 0.16f, height: 0.70f), (0.32f, 0.76f), (0.37f, 0.90f), (0.29f, 0.92f), (0.2f, 0.84f)], sides: 14) // bowl
        .Use(Paint.Light("#FF8A2B", glow: 0.95f)).Tube([ // flame
            (Up(0.84f), radius: 0.22f),
            (Left(0.02f).Up(1.06f), 0.23f),
            (Right(0.04f).Up(1.28f), 0.12f),
            (Left(0.04f).Up(1.52f), 0.008f),
        ], steps: 2)
        .Use(Paint.Light("#FFE98A"), outline: 0).Tube([ // its bright core
            (Up(0.86f).Ahead(0.08f), radius: 0.15f),
            (Left(0.01f).Up(1.04f).Ahead(0.13f), 0.15f),
            (Right(0.02f).Up(1.26f).Ahead(0.06f), 0.008f),
        ], steps: 2));

    /// <summary>Five blades of grass. With a colour, a flower blooms at three of them.</summary>
    private Sculpt MakeTuft(string? flower)
    {
        var s = new Sculpt(detail: 0.6f, ink: 0);
        foreach (var blade in Compass.Spokes(count: 5))
        {
            var height = 0.17f + blade.Index % 3 * 0.05f;
            s.Use(Paint.Fade(land.Tuft.Tip, land.Tuft.Root)).Tube([
                (blade.At(radius: 0.05f, height: 0), radius: 0.035f),
                (blade.At(radius: 0.10f, height: height * 0.6f), 0.04f),
                (blade.At(radius: 0.20f, height), 0.004f),
            ], thickness: 0.5f, up: blade.Direction, sides: 3, steps: 1);
            if (flower is null || blade.Index > 2) continue;

            var position = blade.At(radius: 0.15f, height: height * 0.9f);
            s.Use(flower).Lathe([(radius: 0.105f, height: 0), (0, 0.035f)], position, sides: 10)
                .Use("#FFC64B").Lathe([(radius: 0.045f, height: 0.03f), (0, 0.055f)], position, sides: 10);
        }
        return Bake(s);
    }

    private Sculpt MakeColumn() => Bake(new Sculpt(detail: 0.6f)
        .Use(land.Wall).Ball(Up(0.10f), width: 1.04f, height: 0.28f, depth: 1.04f, box: 0.7f) // foot
        .Lathe([(radius: 0.40f, height: 0.2f), (0.36f, 0.42f), (0.39f, 0.66f)], sides: 14) // the piece that stands
        .Use(land.Cap).Ball(Up(0.68f), width: 0.86f, height: 0.18f, depth: 0.86f, Turned(leanLeft: 5), box: 0.2f)
        .Use(land.Cushion).Ball(Right(0.06f).Up(0.77f).Ahead(0.04f), width: 0.60f, height: 0.16f, depth: 0.54f, Turned(leanLeft: 5))
        .Ball(Right(0.12f).Up(0.66f).Ahead(0.38f), width: 0.24f, height: 0.28f, depth: 0.14f)
        .Use(land.Wall).Tube([(Left(0.44f).Up(0.24f).Ahead(0.52f), radius: 0.25f), (Left(0.90f).Up(0.24f).Ahead(0.30f), 0.25f)], sides: 12) // the fallen piece
        .Use(land.Cap).Ball(Left(0.40f).Up(0.24f).Ahead(0.54f), width: 0.14f, height: 0.56f, depth: 0.56f, Turned(left: 26), box: 0.1f)); // its end

    private Sculpt MakeGate() => Bake(new Sculpt(detail: 0.6f)
        .Use(land.Wall).Ball(Up(0.32f), width: 1.12f, height: 0.68f, depth: 0.92f, Turned(left: 12), box: 0.7f)
        .Use(land.Cap).Ball(Left(0.05f).Up(0.74f).Back(0.02f), width: 0.88f, height: 0.40f, depth: 0.72f, Turned(right: 16, leanRight: 4), box: 0.7f)
        .Use(land.Cushion).Ball(Left(0.02f).Up(0.93f), width: 0.68f, height: 0.16f, depth: 0.56f, Turned(right: 16, leanRight: 4)) // on the upper block
        .Ball(Right(0.34f).Up(0.62f).Ahead(0.30f), width: 0.32f, height: 0.24f, depth: 0.24f) // on the lower block
        .Use(land.Wall).Ball(Left(0.66f).Up(0.19f).Ahead(0.34f), width: 0.48f, height: 0.40f, depth: 0.44f, Turned(left: 30, leanRight: 10), box: 0.6f));

    private Sculpt MakeCushion() => Bake(new Sculpt(detail: 0.6f).Use(land.Cushion)
        .Ball(Down(0.12f), width: 1.24f, height: 0.48f, depth: 1.12f)
        .Ball(Left(0.52f).Down(0.20f).Ahead(0.16f), width: 0.84f, height: 0.40f, depth: 0.88f, steps: 4));
}
