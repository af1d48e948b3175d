namespace Client;

/// <summary>Where one can stand.</summary>
public static class NavMeshUtil
{
    private const float Anywhere = 1000, Here = 1;

    /// <summary>The nearest walkable point, or the point itself when there is none.</summary>
    public static Vector3 SamplePosition(Vector3 point) => NavigationMap.Nearest(point, Anywhere) ?? point;

    public static bool IsOnNavMesh(Vector3 point) => NavigationMap.Nearest(point, Here) is not null;
}
