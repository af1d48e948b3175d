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
        PutRing(68, yaw => (random.Pick(ruins.Blocks), Radius + 0.55f, random.Range(0.94f, 1.06f), yaw + random.Range(-4, 4)));
        PutRing(Fires, yaw => (ruins.Brazier, Radius, 1, yaw));
        PutRing(Fires, yaw => (ruins.Pillar, Radius + 0.4f, 1, yaw), FireStep / 2);
        PutRing(60, _ => (random.Pick(ruins.Tufts), Radius - random.Range(0.3f, 1.1f), random.Range(0.8f, 1.3f), random.Range(0, 360)));
        PutRing(32, _ => (ruins.Bush, Radius + random.Range(1.5f, 1.9f), random.Range(0.6f, 0.8f), random.Range(0, 360)));
        PutRing(44, _ => (random.Pick(ruins.Trees), Radius + random.Range(3, 4), random.Range(1.1f, 1.4f), random.Range(0, 360)));
        PutRing(94, _ => (ruins.Cushion, OuterRadius + random.Range(-0.2f, 0.2f), random.Range(0.8f, 1.3f), random.Range(0, 360)));
        return grid;
    }

    /// <summary>Places models around the middle at equal angles. <paramref name="choose"/> returns the model for an angle.</summary>
    private void PutRing(int count, Func<float, (Sculpt Model, float Distance, float Size, float Yaw)> choose, float firstYaw = 0)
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
