namespace Engine;

/// <summary>Values with which a particle starts. Its position and look are computed from these and its age.</summary>
internal struct Particle
{
    /// <summary>Position of the emitter when the particle started; 0 for particles that move with the emitter.</summary>
    public Vector3 Origin;

    /// <summary>Start position as seen from the emitter.</summary>
    public Vector3 Offset;

    public Vector3 Velocity;

    /// <summary>Start time on the emitter's own clock, and lifetime; in seconds.</summary>
    public float Born, Life;

    /// <summary>Factor for the size, and rotation in degrees.</summary>
    public float Size, Turn;
}
