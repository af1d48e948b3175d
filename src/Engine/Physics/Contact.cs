namespace Engine;

/// <summary>Two colliders that touch.</summary>
/// <param name="Normal">Direction from the other collider to the own one.</param>
public readonly record struct Contact(Collider Own, Collider Other, Vector3 Point, Vector3 Normal);
