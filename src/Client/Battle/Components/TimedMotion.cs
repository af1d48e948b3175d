namespace Client;

/// <summary>A push that moves a unit for a while: a blow that throws it back, a dash of its own.</summary>
/// <param name="Velocity">Units per second.</param>
/// <param name="TimeLeft">Seconds.</param>
public readonly record struct TimedMotion(Vector3 Velocity, float TimeLeft);
