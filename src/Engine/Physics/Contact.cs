namespace Engine;

/// <summary>Two colliders that touch.</summary>
/// <param name="Own">The collider of the object that is notified.</param>
/// <param name="Other">The collider that touches it.</param>
/// <param name="Point">Where the two touch, in world space.</param>
/// <param name="Normal">Direction from the other collider to the own one.</param>
public readonly record struct Contact(Collider Own, Collider Other, Vector3 Point, Vector3 Normal);
