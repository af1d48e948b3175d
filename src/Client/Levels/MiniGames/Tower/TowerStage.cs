namespace Client;

/// <summary>What the scene of the cake tower holds ready for the game.</summary>
public sealed class TowerStage : Component
{
    /// <summary>Layers of cake to be copied, in the order in which they come; the last one is for round numbers.</summary>
    public Transform Flavours = null!;

    /// <summary>Where the rope hangs; it and the claw turn with it.</summary>
    public Transform Crane = null!;

    public Transform Claw = null!;

    public Transform Guests = null!;

    /// <summary>What the camera follows.</summary>
    public Transform Lookout = null!;

    /// <summary>The colours behind everything, from the evening below to the night above.</summary>
    public Transform Air = null!;

    /// <summary>Hills, moon and stars: so far away that they sink only slowly.</summary>
    public Transform Horizon = null!;

    public Transform Clouds = null!;

    public Transform Lanterns = null!;
}
