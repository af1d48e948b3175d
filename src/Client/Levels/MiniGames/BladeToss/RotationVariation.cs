namespace Client;

/// <summary>One step of a wheel's rotation: how many seconds it takes, how many degrees it turns, and how it speeds up and brakes on the way.</summary>
public readonly record struct RotationVariation(float Time, float Z, Curve Curve);
