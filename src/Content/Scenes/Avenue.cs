namespace Content;

/// <summary>Packs an avenue between hedges. It runs along z with its middle at x 0, and consists of rows that repeat after the last one.</summary>
internal sealed class Avenue(Land land)
{
    /// <summary>Number of different rows. Four are as long as three squares of the floor, so that both repeat at the same position.</summary>
    public const int Rows = 4;

    /// <summary>Width of the road and length of a row, in units. Both are also in mini_runner.xml.</summary>
    private const float Width = 7.6f, Length = FloorPainter.Side * 3 / Rows;

    /// <summary>Distance from the middle of the road to the hedges and to the trees, in units.</summary>
    private const float HedgeX = 4.15f, WoodX = 7.6f;

    private static readonly Paint Leaves = Paint.Fade("#8FD49A", "#2C7C74"), SunnyLeaves = Paint.Fade("#ACE49E", "#3B9079"),
        Bark = Paint.Fade("#9A6068", "#6E4258");

    private static readonly string[] Roses = ["#FFE3EA", "#FF9EBB", "#F4648F", "#E8487C"];

    private readonly SeededRandom random = new(14);
    private readonly Sculpt hedge = MakeHedge(), tree = MakeTree(), wood = MakeWood(), gate = MakeGate();
    private readonly Sculpt[] tufts = [MakeTuft(flower: null), .. land.Flowers.Select(MakeTuft)];

    public void Pack(PackOutput output)
    {
        output.AddPicture(land.SkyPicture, AvenueSky.Paint(land));
        output.AddPicture(land.Picture("floor"), FloorPainter.Paint(land), "texture");
        output.AddPicture(land.Picture("shade"), SceneBrush.Paint(Width, Length, pixelsPerUnit: 32, seed: 2, Shadows), "texture");
        for (var row = 0; row < Rows; row++) output.AddModel(land.Model($"row{row}"), new ModelWriter(Build(row)).Finish());
    }

    /// <summary>Paints the shadows of a row's trees and the sunlight between them. The picture repeats along the avenue without a seam.</summary>
    private static void Shadows(SceneBrush brush)
    {
        for (var i = 0; i < 32; i++)
        {
            var random = brush.Random.Range(0, 1);
            var z = brush.Random.Range(0, Length);
            var size = brush.Random.Range(0.3f, 0.8f);
            var distance = random * random * 2.6f; // from the edge; squared, so that most shadows are near it
            var x = i % 2 == 0 ? distance : Width - distance;
            // A row has two trees on each side, so the shadows are densest in the middle of each half.
            z += 0.9f * MathF.Sin(z * MathF.Tau / Length * 2);
            for (var copy = -1; copy < 2; copy++) brush.Oval(x, z + copy * Length, size * 1.3f, size * 0.8f, "#5A3A86", alpha: 0.17f, blur: 0.12f);
        }
        for (var i = 0; i < 9; i++)
        {
            var x = brush.Random.Range(2, Width - 2);
            var z = brush.Random.Range(0, Length);
            var size = brush.Random.Range(0.25f, 0.6f);
            for (var copy = -1; copy < 2; copy++) brush.Oval(x, z + copy * Length, size * 1.5f, size * 0.7f, "#FFF0D8", alpha: 0.22f, blur: 0.1f);
        }
    }

    private Sculpt Build(int row)
    {
        var combined = new Sculpt(detail: 1);
        if (row == 0) SceneryGrid.Stamp(combined, gate, 0, 0, size: 1, yaw: 0);
        foreach (var side in new[] { -1, 1 })
        {
            SceneryGrid.Stamp(combined, hedge, side * HedgeX, 0, size: 1, side * 90 + 90);
            for (var z = -Length / 2 + 0.75f; z < Length / 2; z += 1.5f)
                Plant(combined, random.Pick(tufts), side * (HedgeX - random.Range(0.7f, 0.95f)), z + random.Range(-0.6f, 0.6f), random.Range(1.2f, 1.8f));
            // Two trees on each side, opposite each other, and a wood behind them.
            for (var z = -Length / 4; z < Length / 2; z += Length / 2)
            {
                Plant(combined, tree, side * (WoodX + random.Range(-0.3f, 0.3f)), z + random.Range(-0.5f, 0.5f), random.Range(0.95f, 1.12f));
            }
            Plant(combined, wood, side * (WoodX + random.Range(5, 6)), random.Range(-2, 2), random.Range(1.1f, 1.4f));
        }
        return combined;
    }

    private void Plant(Sculpt combined, Sculpt model, float x, float z, float size) => SceneryGrid.Stamp(combined, model, x, z, size, random.Range(0, 360));

    /// <summary>A hedge as long as a row, cut square, with balls on top. Its side with roses faces -x.</summary>
    private static Sculpt MakeHedge()
    {
        const float height = 1.06f;
        var s = new Sculpt(detail: 1).Use(Leaves)
            .Add(Solid.Prism([new(-0.5f, 0), new(0.5f, 0), new(0.46f, height), new(-0.46f, height)], Length / 2, 0.1f), default, Vector3.One);
        s.Use(SunnyLeaves);
        for (var z = -Length / 2 + 1.5f; z < Length / 2; z += 3) s.Ball(new(0, 1.15f, z), new(0.56f, 0.52f, 0.56f), steps: 3);
        var random = new SeededRandom(5);
        for (var z = -Length / 2 + 0.15f; z < Length / 2; z += 0.42f)
        {
            var position = new Vector3(-0.5f, random.Range(0.25f, 0.98f), z + random.Range(-0.1f, 0.1f));
            s.Use(random.Pick(Roses), outline: 0).Lathe([new(0.02f, -0.1f), new(0.11f, 0), new(0.02f, 0.1f)], position, new(0, 0, 90), sides: 6, steps: 1);
        }
        return AmbientOcclusion.Bake(s);
    }

    private static Sculpt MakeTuft(string? flower)
    {
        var s = new Sculpt(detail: 1, ink: 0).Use(Paint.Fade("#A6DE96", "#3F9478"));
        foreach (var spoke in Compass.Spokes(4))
            s.Tube([spoke.At(0.04f, 0), spoke.At(0.2f, 0.2f + spoke.Index % 2 * 0.08f)], [0.05f, 0.004f], 0.5f, spoke.Direction, sides: 3);
        if (flower is null) return AmbientOcclusion.Bake(s);
        foreach (var spoke in Compass.Spokes(2, firstYaw: 45))
            s.Use(flower).Ball(spoke.At(0.13f, 0.24f), new(0.1f, 0.045f, 0.1f), steps: 2).Use("#FFC64B").Ball(spoke.At(0.13f, 0.28f), new(0.04f), steps: 1);
        return AmbientOcclusion.Bake(s);
    }

    /// <summary>A cherry tree in full blossom.</summary>
    private static Sculpt MakeTree()
    {
        var s = new Sculpt(detail: 1, ink: 1.6f).Use(Bark)
            .Tube([new(0, 0, 0), new(0.12f, 1.3f, 0), new(-0.05f, 2.9f, 0.05f)], [0.42f, 0.27f, 0.22f], sides: 7, steps: 1)
            .Tube([new(0.08f, 1.5f, 0), new(1, 3, 0.3f)], [0.17f, 0.1f], sides: 5)
            .Tube([new(0, 1.8f, 0), new(-1, 3.1f, -0.3f)], [0.15f, 0.1f], sides: 5);
        s.Use(Paint.Fade("#FFC9D4", "#CB5F92"));
        foreach (var (x, y, z, size) in new[]
        {
            (0f, 4.2f, 0f, 1.6f),
            (1.35f, 3.5f, 0.3f, 1.15f),
            (-1.4f, 3.5f, -0.3f, 1.2f),
            (0.2f, 3.35f, 1.3f, 1.1f),
            (-0.1f, 3.4f, -1.35f, 1.15f),
            (0.5f, 5, 0.3f, 1),
        })
            s.Ball(new(x, y, z), new Vector3(size, size * 0.84f, size), steps: 3);
        s.Use("#FFD6DE", outline: 0);
        foreach (var (x, y, z, size) in new[] { (-0.7f, 5.1f, 0.5f, 0.6f), (-1.7f, 4.1f, 0.5f, 0.55f), (1.6f, 4.05f, 0.8f, 0.55f) })
            s.Ball(new(x, y, z), new Vector3(size, size * 0.7f, size), steps: 2);
        return AmbientOcclusion.Bake(s);
    }

    /// <summary>A group for the distance: a tree and the bushes around it.</summary>
    private static Sculpt MakeWood()
    {
        var s = new Sculpt(detail: 1, ink: 0).Use(Bark).Tube([new(0, 0, 0), new(0, 2.6f, 0)], [0.3f, 0.2f], sides: 5)
            .Use(Paint.Fade("#FFD0CE", "#D07A9E")).Ball(new(0, 3.9f, 0), new(1.5f, 1.6f, 1.5f), steps: 3).Ball(new(1.1f, 3, 0.6f), new(1, 0.9f, 1), steps: 3)
            .Ball(new(-1.1f, 3.1f, -0.5f), new(1.05f, 0.95f, 1.05f), steps: 3);
        foreach (var spoke in Compass.Spokes(3))
            s.Use(spoke.Index == 0 ? SunnyLeaves : Leaves).Ball(spoke.At(2.6f, 0.35f), new(0.95f, 0.8f, 0.95f), steps: 2);
        return AmbientOcclusion.Bake(s);
    }

    /// <summary>An arch of leaves and roses over the avenue, with a heart on top.</summary>
    private static Sculpt MakeGate()
    {
        const float postHeight = 4, archHeight = 3.5f;
        var s = new Sculpt(detail: 1);
        var random = new SeededRandom(3);
        for (var i = 0; i <= 34; i++)
        {
            var offset = new Vector3(random.Range(-0.2f, 0.2f), random.Range(-0.1f, 0.1f), random.Range(-0.25f, 0.25f));
            s.Use(i % 3 == 0 ? SunnyLeaves : Leaves, outline: 1.6f).Ball(PointOnArch(i / 34f) + offset, new(random.Range(0.42f, 0.64f)), steps: 4);
        }
        for (var i = 0; i < 46; i++)
        {
            var offset = Compass.Direction(random.Range(0, 360), random.Range(-50, 50)) * 0.46f;
            s.Use(random.Pick(Roses), outline: 0.8f).Ball(PointOnArch(random.Range(0.02f, 0.98f)) + offset, new(random.Range(0.14f, 0.24f)), steps: 2);
        }
        return AmbientOcclusion.Bake(s.Use(Paint.Fade("#FF86AC", "#F0387A", shine: 0.8f), outline: 1.8f)
            .Plate(Parts.Heart(0.9f), 0.38f, new(0, postHeight + archHeight + 0.1f, 0.5f)));

        static Vector3 PointOnArch(float part) => part switch
        {
            < 0.25f => new(-HedgeX, postHeight * part * 4, 0),
            > 0.75f => new(HedgeX, postHeight * (1 - part) * 4, 0),
            _ => Compass.ClockDirection(-90 + (part - 0.25f) * 360) * new Vector3(HedgeX, archHeight, 0) + new Vector3(0, postHeight, 0),
        };
    }
}
