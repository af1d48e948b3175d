namespace Content;

/// <summary>The square ground of an arena: a wall with pillars and fires on all sides, a wood behind it, grass and flowers in between.</summary>
internal sealed class Terrace(Ruins ruins)
{
    /// <summary>Half the side of the floor, in units.</summary>
    public const float HalfSide = 24;

    /// <summary>Half the side of the whole terrace with the wall and the wood, in units.</summary>
    public const float OuterHalfSide = 28;

    /// <summary>Positions of the fires along each wall, in units from its middle.</summary>
    public static readonly float[] Fires = [-20, -12, -4, 4, 12, 20];

    private readonly SeededRandom random = new(11);
    private readonly SceneryGrid grid = new(HalfSide);

    /// <summary>Returns a position along one of the four sides, this far from the middle of the terrace, and the yaw that faces outwards there.</summary>
    public static (float X, float Z, float Yaw) PositionAlong(int side, float offset, float distance)
    {
        var (sin, cos) = MathF.SinCos(side * MathF.PI / 2);
        return (offset * cos + distance * sin, distance * cos - offset * sin, side * 90);
    }

    public SceneryGrid Build()
    {
        for (var side = 0; side < 4; side++)
        {
            Wall(side);
            Wood(side);
        }
        Grass();
        return grid;
    }

    /// <summary>Places the stones of the wall, its pillars and fires, and tufts of grass in front of it.</summary>
    private void Wall(int side)
    {
        for (var offset = -HalfSide; offset < HalfSide - 0.5f; offset += 0.98f)
        {
            Put(random.Pick(ruins.Blocks), side, offset, distance: HalfSide + 0.1f + random.Range(-0.07f, 0.07f), size: random.Range(0.94f, 1.06f),
                yaw: random.Range(-6, 6));
        }
        for (var offset = -HalfSide; offset < HalfSide; offset += 8) Put(ruins.Pillar, side, offset, distance: HalfSide - 0.1f);
        foreach (var offset in Fires) Put(ruins.Brazier, side, offset, distance: HalfSide - 0.45f);
        for (var offset = -HalfSide + 0.8f; offset < HalfSide - 0.8f; offset += 1.25f)
            Plant(ruins.Tufts, side, offset + random.Range(-0.2f, 0.2f), distance: HalfSide - random.Range(0.6f, 1.5f), size: random.Range(0.8f, 1.3f));
    }

    /// <summary>Plants bushes next to the wall and trees behind them: on the side of the camera, trees at the wall would hide units in front of it.</summary>
    private void Wood(int side)
    {
        for (var offset = -HalfSide - 1; offset < HalfSide + 1; offset += 2.3f)
        {
            Put(ruins.Bush, side, offset + random.Range(-0.5f, 0.5f), distance: HalfSide + random.Range(1, 1.4f), size: random.Range(0.6f, 0.8f),
                yaw: random.Range(0, 360));
        }
        for (var offset = -HalfSide - 3; offset < HalfSide + 2; offset += 1.75f)
            Plant(ruins.Trees, side, offset + random.Range(-0.4f, 0.4f), distance: HalfSide + random.Range(2.3f, 3.3f), size: random.Range(1.1f, 1.4f));
        for (var offset = -OuterHalfSide; offset < OuterHalfSide; offset += 1)
        {
            Put(ruins.Cushion, side, offset, distance: OuterHalfSide + random.Range(-0.2f, 0.2f), size: random.Range(0.8f, 1.3f),
                yaw: random.Range(0, 360));
        }
    }

    /// <summary>Places tufts of grass where the floor's picture shows grass.</summary>
    private void Grass()
    {
        for (var tile = 0; tile < 9; tile++)
        {
            // The top of the picture points to +z.
            float left = -HalfSide + tile % 3 * FloorPainter.Side, top = -HalfSide + (tile / 3 + 1) * FloorPainter.Side;
            foreach (var (x, z, radius) in FloorPainter.Patches)
            {
                for (var i = 0; i < 4; i++)
                {
                    var direction = Compass.Direction(random.Range(0, 360)) * (radius * random.Range(0.3f, 1));
                    grid.Put(random.Pick(ruins.Tufts), left + x + direction.X, top - z + direction.Z * 0.8f, size: random.Range(0.8f, 1.3f),
                        yaw: random.Range(0, 360));
                }
            }
        }
    }

    /// <summary>Places a random piece with a random rotation.</summary>
    private void Plant(Sculpt[] kinds, int side, float offset, float distance, float size) =>
        Put(random.Pick(kinds), side, offset, distance, size, random.Range(0, 360));

    /// <summary>Places a piece along one side. The offset counts from the middle of this side, and the distance from the middle of the terrace.</summary>
    private void Put(Sculpt model, int side, float offset, float distance, float size = 1, float yaw = 0)
    {
        var (x, z, sideYaw) = PositionAlong(side, offset, distance);
        grid.Put(model, x, z, size, sideYaw + yaw);
    }
}
