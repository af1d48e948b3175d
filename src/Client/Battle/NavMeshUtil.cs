namespace Client;

/// <summary>Where one can stand.</summary>
public static class NavMeshUtil
{
    private const float Anywhere = 1000, Here = 1;

    /// <summary>The nearest point with room for a unit of this radius, or the point itself when there is none.</summary>
    public static Vector3 SamplePosition(Vector3 point, float radius = 0) => NavigationMap.Nearest(point, Anywhere, radius) ?? point;

    public static bool IsOnNavMesh(Vector3 point) => NavigationMap.Nearest(point, Here) is not null;
}
