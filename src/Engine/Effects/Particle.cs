namespace Engine;

/// <summary>How one particle began. Where it is and how it looks follows from its age.</summary>
internal struct Particle
{
    /// <summary>Where the emitter was; nothing for those that move with it.</summary>
    public Vector3 Origin;

    /// <summary>From there.</summary>
    public Vector3 Offset;

    public Vector3 Velocity;

    public float Born, Life, Size, Turn;
}
