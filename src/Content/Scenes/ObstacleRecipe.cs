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
        // A bowl of fire between two blocks of the wall.
        new("fire", Width: 2.7f, Depth: 0.9f, Burns: true, ruin => ruin
            .Put(ruin.Pieces.Brazier, x: 0, z: 0)
            .Put(ruin.Pieces.Blocks[1], x: -0.86f, z: 0.05f, size: 0.9f, yaw: 8)
            .Put(ruin.Pieces.Blocks[2], x: 0.88f, z: 0.02f, yaw: -6)),

        // A pillar, and three blocks in a row.
        new("wall", Width: 3.7f, Depth: 0.9f, Burns: false, ruin => ruin
            .Put(ruin.Pieces.Pillar, x: 1.35f, z: 0)
            .Put(ruin.Pieces.Blocks[0], x: 0.4f, z: 0, yaw: 4)
            .Put(ruin.Pieces.Blocks[1], x: -0.56f, z: 0.03f, yaw: -3)
            .Put(ruin.Pieces.Blocks[2], x: -1.45f, z: 0.1f, size: 0.9f, yaw: 14)),

        new("column", Width: 1.5f, Depth: 1.2f, Burns: false, ruin => ruin
            .Put(ruin.Pieces.Column, x: 0, z: 0)
            .Put(ruin.Pieces.Bush, x: -1, z: 0.6f, size: 0.7f)),

        // The rest of the gate between its two pillars.
        new("gate", Width: 3.4f, Depth: 0.9f, Burns: false, ruin => ruin
            .Put(ruin.Pieces.Pillar, x: -1.2f, z: 0)
            .Put(ruin.Pieces.Gate, x: 0, z: 0)
            .Put(ruin.Pieces.Pillar, x: 1.25f, z: 0.05f, size: 0.9f)),

        new("rock", Width: 1.3f, Depth: 1.1f, Burns: false, ruin => ruin
            .Put(ruin.Pieces.Rock, x: 0, z: 0)
            .Put(ruin.Pieces.Bush, x: 1, z: -0.3f, size: 0.75f, yaw: 70)),
    ];

    /// <summary>Builds the ruin, and plants tufts of grass around it.</summary>
    public Sculpt Build(Ruins ruins)
    {
        var builder = new Builder(ruins);
        Stones(builder);
        var random = new SeededRandom(Name.Length * 31 + Name[0]); // another seed for each kind
        for (var i = 0; i < Tufts; i++)
        {
            var direction = Compass.Direction(i * 360f / Tufts + random.Range(-12, 12));
            builder.Put(random.Pick(ruins.Tufts),
                x: direction.X * (Width / 2 + random.Range(0.1f, 0.7f)), z: direction.Z * (Depth / 2 + random.Range(0.2f, 0.8f)),
                size: random.Range(0.9f, 1.4f), yaw: random.Range(0, 360));
        }
        return builder.Combined;
    }

    /// <summary>Combines finished pieces into one model.</summary>
    internal sealed class Builder(Ruins ruins)
    {
        public Ruins Pieces => ruins;

        public Sculpt Combined { get; } = new(detail: 1);

        /// <summary>Adds a piece at a position on the ground, seen from the middle of the ruin. The yaw is in degrees.</summary>
        public Builder Put(Sculpt model, float x, float z, float size = 1, float yaw = 0)
        {
            SceneryGrid.Stamp(Combined, model, x, z, size, yaw);
            return this;
        }
    }
}
