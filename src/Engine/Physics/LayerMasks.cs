namespace Engine;

/// <summary>Which layers a question about the world asks for.</summary>
public static class LayerMasks
{
    private const int Hero = 1 << Layers.Hero, Monster = 1 << Layers.Monster, Ground = 1 << Layers.Ground;
    private const int Wall = 1 << Layers.Wall, Obstacle = 1 << Layers.Obstacle, Border = 1 << Layers.Border;

    public const int Everything = ~0;

    /// <summary>Where units are: on no other layer is anybody who walks.</summary>
    public const int Units = 1 << Layers.Default | Hero | Monster;

    /// <summary>Who or what stands right ahead of a unit.</summary>
    public const int UnitProbe = Hero | Monster | Wall | Obstacle;

    /// <summary>What one stands on, and what hides one unit from another.</summary>
    public const int GroundOrObstacle = Ground | Obstacle;

    /// <summary>What turns a wanderer back.</summary>
    public const int Reflect = Wall | Obstacle | Border;

    public const int GroundOnly = Ground;

    public const int ObstacleOnly = Obstacle;

    /// <summary>What a bullet can bounce off.</summary>
    public const int Rebound = Obstacle | Hero | Monster;

    public const int Pickup = 1 << Layers.Drop;

    /// <summary>What stops a scattering drop.</summary>
    public const int DropStop = Ground | Wall | Obstacle;

    /// <summary>What stops bullets and lasers; battle definitions hold this number, 28.</summary>
    public const int Walls = Wall | Obstacle | Border;
}
