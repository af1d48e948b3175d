namespace Engine;

/// <summary>Two colliders that touch.</summary>
/// <param name="Normal">Away from the other one, toward the own.</param>
public readonly record struct Contact(Collider Own, Collider Other, Vector3 Point, Vector3 Normal);
