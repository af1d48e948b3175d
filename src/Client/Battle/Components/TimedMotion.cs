namespace Client;

/// <summary>A push that moves a unit for a while: by a hit that throws it back, or by a dash of its own.</summary>
/// <param name="Velocity">Units per second.</param>
/// <param name="TimeLeft">Seconds for which the push goes on.</param>
public readonly record struct TimedMotion(Vector3 Velocity, float TimeLeft);
