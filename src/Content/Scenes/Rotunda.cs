namespace Content;

/// <summary>The round arena for duels, 20 units wide, with a wall, fires and a wood around it.</summary>
internal sealed class Rotunda(Ruins ruins)
{
    /// <summary>Radius of the floor, in units.</summary>
    public const float Radius = 10;

    /// <summary>Radius of the whole ground with the wood, in units.</summary>
    public const float OuterRadius = 15;

    private const int Fires = 8;

    /// <summary>Degrees from one fire to the next; pillars stand halfway.</summary>
    public const float FireStep = 360f / Fires;

    private readonly SeededRandom random = new(4);
    private readonly SceneryGrid grid = new(OuterRadius);

    public SceneryGrid Build()
    {
        // The wall, with fires and pillars.
        PutRing(count: 68, yaw => (random.Pick(ruins.Blocks), distance: Radius + 0.55f, size: random.Range(0.94f, 1.06f), yaw + random.Range(-4, 4)));
        PutRing(Fires, yaw => (ruins.Brazier, distance: Radius, size: 1, yaw));
        PutRing(Fires, yaw => (ruins.Pillar, distance: Radius + 0.4f, size: 1, yaw), firstYaw: FireStep / 2);

        // Grass in front of it, then bushes and trees behind it, and the edge of the ground.
        PutRing(count: 60, _ => (random.Pick(ruins.Tufts), distance: Radius - random.Range(0.3f, 1.1f), size: random.Range(0.8f, 1.3f), AnyYaw()));
        PutRing(count: 32, _ => (ruins.Bush, distance: Radius + random.Range(1.5f, 1.9f), size: random.Range(0.6f, 0.8f), AnyYaw()));
        PutRing(count: 44, _ => (random.Pick(ruins.Trees), distance: Radius + random.Range(3, 4), size: random.Range(1.1f, 1.4f), AnyYaw()));
        PutRing(count: 94, _ => (ruins.Cushion, distance: OuterRadius + random.Range(-0.2f, 0.2f), size: random.Range(0.8f, 1.3f), AnyYaw()));
        return grid;

        float AnyYaw() => random.Range(0, 360);
    }

    /// <summary>Places models around the middle at equal angles. <paramref name="choose"/> returns the model for an angle.</summary>
    private void PutRing(int count, Func<float, (Sculpt model, float distance, float size, float yaw)> choose, float firstYaw = 0)
    {
        for (var i = 0; i < count; i++)
        {
            var yaw = firstYaw + i * 360f / count;
            var (model, distance, size, modelYaw) = choose(yaw);
            var position = Compass.Direction(yaw) * distance;
            grid.Put(model, position.X, position.Z, size, modelYaw);
        }
    }
}
