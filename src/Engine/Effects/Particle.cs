namespace Engine;

/// <summary>Values with which a particle starts. Its position and look are computed from these and its age.</summary>
internal struct Particle
{
    /// <summary>Position of the emitter at that time; 0 for particles that move with the emitter.</summary>
    public Vector3 Origin;

    /// <summary>Start position as seen from the emitter.</summary>
    public Vector3 Offset;

    public Vector3 Velocity;

    public float Born, Life, Size, Turn;
}
