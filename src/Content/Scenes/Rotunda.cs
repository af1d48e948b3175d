namespace Content;

/// <summary>A round ground for duels, twenty units wide: wall, fires and wood all around.</summary>
internal sealed class Rotunda(Ruins ruins)
{
    public const float Radius = 10, Edge = 15;

    /// <summary>Degrees from one fire to the next; pillars stand halfway.</summary>
    public const float FireStep = 45;

    private readonly Random random = new(4);
    private readonly Squares squares = new(Edge);

    public Squares Build()
    {
        Around(68, yaw => (ruins.Blocks[random.Next(ruins.Blocks.Length)], Radius + 0.55f, Some(0.94f, 1.06f), yaw + Some(-4, 4)));
        Around(8, yaw => (ruins.Brazier, Radius, 1, yaw));
        Around(8, yaw => (ruins.Pillar, Radius + 0.4f, 1, yaw), FireStep / 2);
        Around(60, _ => (ruins.Tufts[random.Next(ruins.Tufts.Length)], Radius - Some(0.3f, 1.1f), Some(0.8f, 1.3f), Some(0, 360)));
        Around(32, _ => (ruins.Bush, Radius + Some(1.5f, 1.9f), Some(0.6f, 0.8f), Some(0, 360)));
        Around(44, _ => (ruins.Trees[random.Next(ruins.Trees.Length)], Radius + Some(3, 4), Some(1.1f, 1.4f), Some(0, 360)));
        Around(94, _ => (ruins.Cushion, Edge + Some(-0.2f, 0.2f), Some(0.8f, 1.3f), Some(0, 360)));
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

    private float Some(float low, float high) => low + random.NextSingle() * (high - low);
}
