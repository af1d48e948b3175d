namespace Content;

/// <summary>The round arena for duels, 20 units wide, with a wall, fires and a wood around it.</summary>
internal sealed class Rotunda(Ruins ruins)
{
    /// <summary>Radius of the floor, and of the whole ground with the wood.</summary>
    public const float Radius = 10, Edge = 15;

    /// <summary>Degrees from one fire to the next; pillars stand halfway.</summary>
    public const float FireStep = 45;

    private readonly Chance chance = new(4);
    private readonly Squares squares = new(Edge);

    public Squares Build()
    {
        Around(68, yaw => (chance.One(ruins.Blocks), Radius + 0.55f, chance.Some(0.94f, 1.06f), yaw + chance.Some(-4, 4)));
        Around(8, yaw => (ruins.Brazier, Radius, 1, yaw));
        Around(8, yaw => (ruins.Pillar, Radius + 0.4f, 1, yaw), FireStep / 2);
        Around(60, _ => (chance.One(ruins.Tufts), Radius - chance.Some(0.3f, 1.1f), chance.Some(0.8f, 1.3f), chance.Some(0, 360)));
        Around(32, _ => (ruins.Bush, Radius + chance.Some(1.5f, 1.9f), chance.Some(0.6f, 0.8f), chance.Some(0, 360)));
        Around(44, _ => (chance.One(ruins.Trees), Radius + chance.Some(3, 4), chance.Some(1.1f, 1.4f), chance.Some(0, 360)));
        Around(94, _ => (ruins.Cushion, Edge + chance.Some(-0.2f, 0.2f), chance.Some(0.8f, 1.3f), chance.Some(0, 360)));
        return squares;
    }

    private void Around(int count, Func<float, (Sculpt What, float Far, float Size, float Yaw)> next, float first = 0)
    {
        for (var i = 0; i < count; i++)
        {
            var yaw = first + i * 360f / count;
            var (what, far, size, turn) = next(yaw);
            var at = Compass.Way(yaw) * far;
            squares.Put(what, at.X, at.Z, size, turn);
        }
    }
}
