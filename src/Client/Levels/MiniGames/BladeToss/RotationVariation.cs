namespace Client;

/// <summary>One step of a wheel's dance: how long it takes, how far it turns in degrees, and how it speeds up and brakes on the way.</summary>
public readonly record struct RotationVariation(float Time, float Z, Curve Curve);
