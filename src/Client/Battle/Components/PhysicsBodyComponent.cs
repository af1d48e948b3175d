namespace Client;

/// <summary>Fits the unit's body to its size and asks what stands around it.</summary>
public sealed class PhysicsBodyComponent : EntityComponent
{
    /// <summary>Units have no height of their own: they always stand.</summary>
    public bool IsGrounded => true;
}
