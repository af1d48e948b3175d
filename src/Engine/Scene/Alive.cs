namespace Engine;

/// <summary>Turns references to destroyed objects and components into null.</summary>
public static class Alive
{
    public static SceneObject? OrNone(this SceneObject? one) => one is { IsDestroyed: false } ? one : null;

    public static T? OrNone<T>(this T? one) where T : Component => one is { IsDestroyed: false } ? one : null;
}
