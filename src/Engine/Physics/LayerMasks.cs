namespace Engine;

/// <summary>Sets of layers for physics queries.</summary>
public static class LayerMasks
{
    private const int Hero = 1 << Layers.Hero, Monster = 1 << Layers.Monster, Ground = 1 << Layers.Ground;
    private const int Wall = 1 << Layers.Wall, Obstacle = 1 << Layers.Obstacle, Border = 1 << Layers.Border;

    public const int Everything = ~0;

    /// <summary>All layers that units can be on. Queries without them need not search among the units.</summary>
    public const int Units = 1 << Layers.Default | Hero | Monster;

    /// <summary>What can stand directly in front of a unit.</summary>
    public const int UnitProbe = Hero | Monster | Wall | Obstacle;

    /// <summary>What units stand on, and what hides them from each other.</summary>
    public const int GroundOrObstacle = Ground | Obstacle;

    /// <summary>What a unit that runs straight ahead bounces off.</summary>
    public const int Reflect = Wall | Obstacle | Border;

    public const int GroundOnly = Ground;

    public const int ObstacleOnly = Obstacle;

    /// <summary>What a bullet can bounce off.</summary>
    public const int Rebound = Obstacle | Hero | Monster;

    public const int Pickup = 1 << Layers.Drop;

    /// <summary>What stops drops that fly apart.</summary>
    public const int DropStop = Ground | Wall | Obstacle;

    /// <summary>What stops bullets and lasers. Battle definitions contain it as the number 28.</summary>
    public const int Walls = Wall | Obstacle | Border;
}
