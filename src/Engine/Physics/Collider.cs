namespace Engine;

/// <summary>The shape in which an object is hit.</summary>
public sealed class Collider : Component;

/// <summary>The bond of two bodies that breaks above a limit.</summary>
public sealed class WeldJoint : Component;

/// <summary>Two colliders that touch.</summary>
public readonly record struct Contact(Collider Own, Collider Other, Vector3 Point, Vector3 Normal);
