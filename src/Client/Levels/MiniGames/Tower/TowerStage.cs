namespace Client;

/// <summary>Gives the game access to the objects in the scene of the cake tower.</summary>
public sealed class TowerStage : Component
{
    /// <summary>Parent of the layers to copy, in the order in which they come. The last one is used for every tenth layer.</summary>
    public Transform Flavours = null!;

    /// <summary>Point from which the rope hangs. Rope and claw turn with it.</summary>
    public Transform Crane = null!;

    public Transform Claw = null!;

    public Transform Guests = null!;

    /// <summary>Point that the camera follows.</summary>
    public Transform Lookout = null!;

    /// <summary>Colours of the sky behind everything, from the evening below to the night above.</summary>
    public Transform Air = null!;

    /// <summary>Hills, moon and stars: so far away that they sink only slowly.</summary>
    public Transform Horizon = null!;

    public Transform Clouds = null!;

    public Transform Lanterns = null!;
}
