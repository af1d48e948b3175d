namespace Engine;

/// <summary>Turns references to destroyed objects and components into null.</summary>
public static class Alive
{
    public static SceneObject? OrNull(this SceneObject? sceneObject) => sceneObject is { IsDestroyed: false } ? sceneObject : null;

    public static T? OrNull<T>(this T? item) where T : Component => item is { IsDestroyed: false } ? item : null;
}
