namespace Content;

/// <summary>
/// The square ground of an arena: a wall with pillars and fires on all sides, a wood behind it, grass and flowers in between. What stands
/// is merged by squares, so that only those in view are drawn.
/// </summary>
internal sealed class Terrace(Land land, Ruins ruins)
{
    /// <summary>Half the side of the floor, and of all of the terrace.</summary>
    public const float Half = 24, Edge = 28;

    /// <summary>Fires burn at these places along each wall.</summary>
    public static readonly float[] Fires = [-20, -12, -4, 4, 12, 20];

    /// <summary>Outlines double the corners, and a mesh can number 65,535.</summary>
    private const int MostCorners = 30000;

    private readonly Random random = new(11);
    private readonly Dictionary<(int X, int Z), List<Sculpt>> squares = [];

    public static string AddressOf(Land land, string part) => $"model/land/{land.Name}/{part}";

    /// <summary>A place along one of the four walls, so far from the middle, and the yaw that looks out there.</summary>
    public static (float X, float Z, float Yaw) Along(int side, float place, float far)
    {
        var (sin, cos) = MathF.SinCos(side * MathF.PI / 2);
        return (place * cos + far * sin, far * cos - place * sin, side * 90);
    }

    /// <summary>Packs the squares and returns their addresses.</summary>
    public List<string> Pack(PackOutput output)
    {
        for (var side = 0; side < 4; side++)
        {
            Wall(side);
            Wood(side);
        }
        Grass();
        var addresses = new List<string>();
        foreach (var sculpt in squares.OrderBy(square => square.Key).SelectMany(square => square.Value))
        {
            addresses.Add(AddressOf(land, $"{addresses.Count}"));
            output.Add(addresses[^1], "model", "glb", new ModelWriter(sculpt).Finish());
        }
        return addresses;
    }

    private void Wall(int side)
    {
        for (var place = -Half; place < Half - 0.5f; place += 0.98f)
        {
            var block = ruins.Blocks[random.Next(ruins.Blocks.Length)];
            Put(block, side, place, Half + 0.1f + Some(-0.07f, 0.07f), Some(0.94f, 1.06f), Some(-6, 6));
        }
        for (var place = -Half; place < Half; place += 8) Put(ruins.Pillar, side, place, Half - 0.1f);
        foreach (var place in Fires) Put(ruins.Brazier, side, place, Half - 0.45f);
        for (var place = -Half + 0.8f; place < Half - 0.8f; place += 0.62f)
            Put(ruins.Tufts[random.Next(ruins.Tufts.Length)], side, place + Some(-0.2f, 0.2f), Half - Some(0.6f, 1.5f), Some(0.8f, 1.3f), Some(0, 360));
    }

    /// <summary>Low things first: from the other side of the wall they must not hide who stands before it.</summary>
    private void Wood(int side)
    {
        for (var place = -Half - 1; place < Half + 1; place += 2.3f)
            Put(ruins.Bush, side, place + Some(-0.5f, 0.5f), Half + Some(1, 1.4f), Some(0.6f, 0.8f), Some(0, 360));
        for (var place = -Half - 3; place < Half + 2; place += 1.75f)
            Put(ruins.Trees[random.Next(ruins.Trees.Length)], side, place + Some(-0.4f, 0.4f), Half + Some(2.3f, 3.3f), Some(1.1f, 1.4f), Some(0, 360));
        for (var place = -Edge; place < Edge; place += 1.25f)
            Put(ruins.Cushion, side, place, Edge + Some(-0.1f, 0.15f), Some(0.85f, 1.2f), Some(-20, 20));
    }

    /// <summary>Stands where the floor is painted with it.</summary>
    private void Grass()
    {
        for (var square = 0; square < 9; square++)
        {
            foreach (var (x, z, radius) in FloorPainter.Patches)
            {
                for (var i = 0; i < 5; i++)
                {
                    var (sin, cos) = MathF.SinCos(Some(0, MathF.Tau));
                    var far = radius * Some(0.3f, 1);
                    // The picture lies with its top to the north.
                    Put(ruins.Tufts[random.Next(ruins.Tufts.Length)], -Half + square % 3 * 16 + x + cos * far, -Half + square / 3 * 16 + 16 - z + sin * far * 0.8f,
                        Some(0.8f, 1.3f), Some(0, 360));
                }
            }
        }
    }

    private void Put(Sculpt what, int side, float place, float far, float size = 1, float yaw = 0)
    {
        var (x, z, turn) = Along(side, place, far);
        Put(what, x, z, size, turn + yaw);
    }

    private void Put(Sculpt what, float x, float z, float size, float yaw)
    {
        (int X, int Z) square = (Math.Clamp((int)MathF.Floor((x + 8) / 16), -1, 1), Math.Clamp((int)MathF.Floor((z + 8) / 16), -1, 1));
        if (!squares.TryGetValue(square, out var meshes)) squares[square] = meshes = [new Sculpt(1)];
        if (meshes[^1].Vertices.Count + what.Vertices.Count > MostCorners) meshes.Add(new Sculpt(1));
        // Model files look the other way along x.
        meshes[^1].Stamp(what, new Vector3(-x, 0, z), Compass.Turn(new Vector3(0, -yaw, 0)), size: size);
    }

    private float Some(float low, float high) => low + random.NextSingle() * (high - low);
}
