namespace Content;

/// <summary>Merges the walls and plants of an arena into one model for each square of the ground, so that only squares in view are drawn.</summary>
/// <param name="halfSide">Half the side of the arena. Objects beyond it belong to the outermost squares.</param>
internal sealed class SceneryGrid(float halfSide)
{
    private const float Side = 4;

    /// <summary>Maximum number of vertices in one model. Outlines double them, and a mesh can have no more than 65,535.</summary>
    private const int MaxVertices = 30000;

    private readonly Dictionary<(int X, int Z), List<Sculpt>> squares = [];

    public void Put(Sculpt model, float x, float z, float size, float yaw)
    {
        var square = (SquareOf(x), SquareOf(z));
        if (!squares.TryGetValue(square, out var meshes)) squares[square] = meshes = [new Sculpt(detail: 1)];
        if (meshes[^1].Vertices.Count + model.Vertices.Count > MaxVertices) meshes.Add(new Sculpt(detail: 1));
        Stamp(meshes[^1], model, x, z, size, yaw);
    }

    /// <summary>Adds a copy of a model to a larger one, at a position on the ground. The x axis of model files points the other way, so x is negated.</summary>
    public static void Stamp(Sculpt target, Sculpt model, float x, float z, float size, float yaw) =>
        target.AddCopy(model, new Vector3(-x, 0, z), Compass.RotationMatrix(new Vector3(0, -yaw, 0)), size: size);

    /// <summary>Packs the models as parts of a land and returns their addresses.</summary>
    public List<string> Pack(PackOutput output, Land land, string name)
    {
        var addresses = new List<string>();
        foreach (var sculpt in squares.OrderBy(square => square.Key).SelectMany(square => square.Value))
        {
            addresses.Add(land.Model($"{name}{addresses.Count}"));
            output.AddModel(addresses[^1], new ModelWriter(sculpt).Finish());
        }
        return addresses;
    }

    private int SquareOf(float coordinate) => (int)MathF.Floor(Math.Clamp(coordinate, -halfSide + 1, halfSide - 1) / Side);
}
