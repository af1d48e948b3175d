namespace Content;

/// <summary>A ruin that blocks movement and shots, with the plants around it.</summary>
/// <param name="Name">Name of its model.</param>
/// <param name="Width">Width of its stones from left to right, in units.</param>
/// <param name="Depth">Depth of its stones from front to back, in units.</param>
/// <param name="Burns">Whether a fire burns in its middle.</param>
/// <param name="Stones">Puts its stones together.</param>
internal sealed record ObstacleRecipe(string Name, float Width, float Depth, bool Burns, Action<ObstacleRecipe.Builder> Stones)
{
    private const int Tufts = 8;

    /// <summary>Whether it is a column or a rock. Units slide around these, because players do not expect to get stuck there.</summary>
    public bool IsRound => Width < Depth * 1.5f;

    public static readonly ObstacleRecipe[] Kinds =
    [
        new("fire", Width: 2.7f, Depth: 0.9f, Burns: true, ruin => ruin.Put(ruin.Pieces.Brazier, 0, 0)
            .Put(ruin.Pieces.Blocks[1], -0.86f, 0.05f, size: 0.9f, yaw: 8).Put(ruin.Pieces.Blocks[2], 0.88f, 0.02f, size: 1, yaw: -6)),
        new("wall", Width: 3.7f, Depth: 0.9f, Burns: false, ruin => ruin.Put(ruin.Pieces.Pillar, 1.35f, 0).Put(ruin.Pieces.Blocks[0], 0.4f, 0, size: 1, yaw: 4)
            .Put(ruin.Pieces.Blocks[1], -0.56f, 0.03f, size: 1, yaw: -3).Put(ruin.Pieces.Blocks[2], -1.45f, 0.1f, size: 0.9f, yaw: 14)),
        new("column", Width: 1.5f, Depth: 1.2f, Burns: false, ruin => ruin.Put(ruin.Pieces.Column, 0, 0).Put(ruin.Pieces.Bush, -1, 0.6f, size: 0.7f)),
        new("gate", Width: 3.4f, Depth: 0.9f, Burns: false, ruin => ruin.Put(ruin.Pieces.Pillar, -1.2f, 0).Put(ruin.Pieces.Gate, 0, 0)
            .Put(ruin.Pieces.Pillar, 1.25f, 0.05f, size: 0.9f)),
        new("rock", Width: 1.3f, Depth: 1.1f, Burns: false, ruin => ruin.Put(ruin.Pieces.Rock, 0, 0).Put(ruin.Pieces.Bush, 1, -0.3f, size: 0.75f, yaw: 70)),
    ];

    public Sculpt Build(Ruins ruins)
    {
        var builder = new Builder(ruins);
        Stones(builder);
        var random = new SeededRandom(Name.Length * 31 + Name[0]);
        for (var i = 0; i < Tufts; i++)
        {
            var direction = Compass.Direction(i * 360f / Tufts + random.Range(-12, 12));
            builder.Put(random.Pick(ruins.Tufts), direction.X * (Width / 2 + random.Range(0.1f, 0.7f)), direction.Z * (Depth / 2 + random.Range(0.2f, 0.8f)),
                random.Range(0.9f, 1.4f), random.Range(0, 360));
        }
        return builder.Combined;
    }

    /// <summary>Combines finished pieces into one model.</summary>
    internal sealed class Builder(Ruins ruins)
    {
        public Ruins Pieces => ruins;

        public Sculpt Combined { get; } = new(1);

        public Builder Put(Sculpt model, float x, float z, float size = 1, float yaw = 0)
        {
            SceneryGrid.Stamp(Combined, model, x, z, size, yaw);
            return this;
        }
    }
}
