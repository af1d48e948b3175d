namespace Client;

/// <summary>Finds positions on the ground where units can stand.</summary>
public static class NavMeshUtil
{
    /// <summary>Distances in units: how far away a free position is searched for, and how far from the map a point may be to count as on it.</summary>
    private const float SearchDistance = 1000, MapDistance = 1;

    /// <summary>The nearest point with room for a unit of this radius, or the point itself when there is none.</summary>
    public static Vector3 SamplePosition(Vector3 point, float radius = 0) => NavigationMap.Nearest(point, SearchDistance, radius) ?? point;

    public static bool IsOnNavMesh(Vector3 point) => NavigationMap.Nearest(point, MapDistance) is not null;
}
