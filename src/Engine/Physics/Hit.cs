namespace Engine;

/// <summary>Where a line or a moving shape met a collider.</summary>
/// <param name="Normal">Direction away from the surface.</param>
public readonly record struct Hit(Vector3 Point, Vector3 Normal, float Distance, Collider Collider);
