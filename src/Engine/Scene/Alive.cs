namespace Engine;

/// <summary>Turns references to destroyed objects and components into null.</summary>
public static class Alive
{
    public static SceneObject? OrNull(this SceneObject? one) => one is { IsDestroyed: false } ? one : null;

    public static T? OrNull<T>(this T? one) where T : Component => one is { IsDestroyed: false } ? one : null;
}
