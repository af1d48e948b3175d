namespace Engine;

/// <summary>Settings of a scene file for the whole scene.</summary>
public sealed class Surroundings : Component
{
    public Vector3 Gravity = Physics.DefaultGravity;
}
