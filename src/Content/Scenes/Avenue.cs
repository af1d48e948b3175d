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

    private readonly SeededRandom random = new(14);
    private readonly Sculpt hedge = AvenuePlants.Hedge(Length), tree = AvenuePlants.CherryTree(), wood = AvenuePlants.Wood(),
        arch = AvenuePlants.RoseArch(halfWidth: HedgeX);
    private readonly Sculpt[] tufts = [AvenuePlants.Tuft(flower: null), .. land.Flowers.Select(AvenuePlants.Tuft)];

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
            var share = brush.Random.Range(0, 1);
            var z = brush.Random.Range(0, Length);
            var size = brush.Random.Range(0.3f, 0.8f);
            var distance = share * share * 2.6f; // from the edge of the road; squared, so that most shadows are near it
            var x = i % 2 == 0 ? distance : Width - distance;

            // A row has two trees on each side, so the shadows are densest in the middle of each half.
            z += 0.9f * MathF.Sin(z * MathF.Tau / Length * 2);
            for (var copy = -1; copy < 2; copy++) brush.Oval(x, z + copy * Length, size * 1.3f, size * 0.8f, "#5A3A86", alpha: 0.17f, blur: 0.12f);
        }
        for (var i = 0; i < 9; i++) // sunlight
        {
            var x = brush.Random.Range(2, Width - 2);
            var z = brush.Random.Range(0, Length);
            var size = brush.Random.Range(0.25f, 0.6f);
            for (var copy = -1; copy < 2; copy++) brush.Oval(x, z + copy * Length, size * 1.5f, size * 0.7f, "#FFF0D8", alpha: 0.22f, blur: 0.1f);
        }
    }

    /// <summary>Builds a row. On both sides a hedge with grass before it, then trees, then a wood in the distance. The first row also has the arch.</summary>
    private Sculpt Build(int row)
    {
        var combined = new Sculpt(detail: 1);
        if (row == 0) SceneryGrid.Stamp(combined, arch, x: 0, z: 0, size: 1, yaw: 0);
        foreach (var side in new[] { -1, 1 })
        {
            SceneryGrid.Stamp(combined, hedge, x: side * HedgeX, z: 0, size: 1, yaw: side * 90 + 90); // so that its roses face the road
            for (var z = -Length / 2 + 0.75f; z < Length / 2; z += 1.5f)
            {
                Plant(combined, random.Pick(tufts),
                    x: side * (HedgeX - random.Range(0.7f, 0.95f)), z: z + random.Range(-0.6f, 0.6f), size: random.Range(1.2f, 1.8f));
            }
            for (var z = -Length / 4; z < Length / 2; z += Length / 2) // two trees, opposite those on the other side
                Plant(combined, tree, x: side * (WoodX + random.Range(-0.3f, 0.3f)), z: z + random.Range(-0.5f, 0.5f), size: random.Range(0.95f, 1.12f));
            Plant(combined, wood, x: side * (WoodX + random.Range(5, 6)), z: random.Range(-2, 2), size: random.Range(1.1f, 1.4f));
        }
        return combined;
    }

    /// <summary>Adds a plant that is turned at random.</summary>
    private void Plant(Sculpt combined, Sculpt model, float x, float z, float size) => SceneryGrid.Stamp(combined, model, x, z, size, random.Range(0, 360));
}
