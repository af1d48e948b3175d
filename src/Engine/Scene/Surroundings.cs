namespace Engine;

/// <summary>What a scene file says about the whole scene.</summary>
public sealed class Surroundings : Component
{
    public Vector3 Gravity = Physics.UsualGravity;
}
