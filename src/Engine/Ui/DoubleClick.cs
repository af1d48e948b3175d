namespace Engine;

/// <summary>The second half of a double click is not meant for what the first one has brought, or left in its place: nobody has seen that yet.</summary>
internal static class DoubleClick
{
    /// <summary>So many seconds after a click it may still come.</summary>
    private const float Longest = 0.3f;

    private static (int Id, string Name, Vector2 Middle) first;
    private static (Vector2 Place, float Time) last;

    /// <summary>Something was clicked, which may be gone after that.</summary>
    public static void Begin(SceneObject one, Vector2 place) => (first, last) = ((one.InstanceId, one.Name, MiddleOf(one)), (place, Clock.Unscaled));

    /// <summary>
    /// Whether a press strays to something else. What looks the same does the same: an arrow leads to a page that has one in the same place.
    /// </summary>
    public static bool Strays(SceneObject one, Vector2 place) =>
        Clock.Unscaled - last.Time < Longest && Pointers.AreNear(place, last.Place)
        && one.InstanceId != first.Id && !(one.Name == first.Name && Pointers.AreNear(MiddleOf(one), first.Middle));

    public static void Reset() => (first, last) = (default, default);

    private static Vector2 MiddleOf(SceneObject one) => UI.Camera.WorldToScreen(one.Transform.Position).AsVector2();
}
