namespace Client;

/// <summary>Finds positions on the ground where units can stand.</summary>
public static class NavMeshUtil
{
    /// <summary>Units within which a free position is searched for, and within which a point must be from the map to count as on it.</summary>
    private const float SearchDistance = 1000, MapDistance = 1;

    /// <summary>The nearest point with room for a unit of this radius, or the point itself when there is none.</summary>
    public static Vector3 SamplePosition(Vector3 point, float radius = 0) => NavigationMap.Nearest(point, SearchDistance, radius) ?? point;

    public static bool IsOnNavMesh(Vector3 point) => NavigationMap.Nearest(point, MapDistance) is not null;
}
