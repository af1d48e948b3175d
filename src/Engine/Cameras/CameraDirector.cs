namespace Engine;

/// <summary>Shows the view of the most important virtual camera.</summary>
public sealed class CameraDirector : Component
{
    internal static void Update() { }
}
