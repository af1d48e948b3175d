namespace Engine;

/// <summary>The area where units can walk: a grid over the walkable ground of the open scene, without walls and obstacles.</summary>
public static class NavigationMap
{
    /// <summary>Width of a cell of the grid.</summary>
    private const float CellSize = 0.5f;

    /// <summary>Minimum distance that paths keep from walls and obstacles.</summary>
    private const float Margin = 0.5f;

    /// <summary>Height above the ground at which walls and obstacles are searched for.</summary>
    private const float SearchHeight = 0.6f;

    /// <summary>Largest radius for which the map knows where a unit fits through. Larger units are treated as if they had this radius.</summary>
    private const float MaxRadius = 1.5f;

    /// <summary>Minimum number of connected cells that count as an area. Smaller areas lie between obstacles, where a unit could hardly move.</summary>
    private const int MinArea = 16;

    /// <summary>Maximum distance from the walkable area at which a unit still counts as on the map.</summary>
    private const float MaxOffset = 1;

    private static readonly Collider[] Obstacles = new Collider[1];

    /// <summary>The height of the ground in each cell.</summary>
    private static float[] heights = [];

    /// <summary>Radius of the largest unit that can stand in each cell; zero where no unit can.</summary>
    private static float[] clearances = [];

    /// <summary>The corner of the grid with the smallest x and z.</summary>
    private static Vector2 origin;

    private static int rows;

    internal static int Columns { get; private set; }

    /// <summary>Builds the map of the open scene. This happens when a scene opens; code that adds walls later has to call it again.</summary>
    public static void Build()
    {
        var min = new Vector3(float.MaxValue);
        var max = new Vector3(float.MinValue);
        foreach (var collider in Physics.Colliders)
        {
            if (!collider.Walkable) continue;
            var bounds = collider.Bounds;
            min = Vector3.Min(min, bounds.Min);
            max = Vector3.Max(max, bounds.Max);
        }
        origin = new Vector2(min.X, min.Z);
        Columns = min.X < max.X ? (int)MathF.Ceiling((max.X - min.X) / CellSize) : 0;
        rows = min.X < max.X ? (int)MathF.Ceiling((max.Z - min.Z) / CellSize) : 0;
        heights = new float[Columns * rows];
        clearances = new float[Columns * rows];
        for (var i = 0; i < heights.Length; i++) Measure(i, top: max.Y + 1, depth: max.Y - min.Y + 2);
        for (var radius = Margin; radius <= MaxRadius; radius += Margin) CloseSmallAreas(radius);
        PathSearch.Resize(heights.Length);
    }

    /// <summary>Returns the nearest point where a unit of this radius can walk, or null when there is none within this distance.</summary>
    public static Vector3? Nearest(Vector3 point, float maxDistance, float radius = Margin)
    {
        var cellOfPoint = CellAt(point);
        if (cellOfPoint >= 0 && IsFree(cellOfPoint, radius))
            return MathF.Abs(point.Y - heights[cellOfPoint]) <= maxDistance ? point with { Y = heights[cellOfPoint] } : null;

        Vector3? nearest = null;
        var min = maxDistance * maxDistance;
        var (left, right) = Span(point.X - origin.X, maxDistance, Columns);
        var (bottom, top) = Span(point.Z - origin.Y, maxDistance, rows);
        for (var row = bottom; row < top; row++)
        {
            for (var column = left; column < right; column++)
            {
                var cell = row * Columns + column;
                if (!IsFree(cell, radius)) continue;
                var edge = NearestIn(cell, point);
                var distance = Vector3.DistanceSquared(edge, point);
                if (distance >= min) continue;
                min = distance;
                nearest = edge;
            }
        }
        return nearest;
    }

    /// <summary>Finds the corners and the end of the path to a position. If the position cannot be reached, the path leads as near to it as possible.</summary>
    /// <returns>False when the start is not on the map.</returns>
    public static bool Path(Vector3 from, Vector3 to, List<Vector3> path, float radius = Margin)
    {
        path.Clear();
        if (PathStart(from, radius) is not { } start || Nearest(to, float.MaxValue, radius) is not { } end) return false;
        if (CanWalkStraight(start, end, radius))
        {
            path.Add(end);
        }
        else
        {
            var arrives = PathSearch.Find(CellAt(start), CellAt(end), path, radius);
            if (arrives) path[^1] = end;
            Straighten(start, path, radius);
            if (!arrives) return true;
        }
        // A target close to a wall is outside the walkable area, but units still walk up to it.
        if (Vector3.DistanceSquared(end, to) <= MaxOffset * MaxOffset) path[^1] = to;
        return true;
    }

    /// <summary>Whether a unit of this radius can walk straight from one position to the other.</summary>
    public static bool CanWalkStraight(Vector3 from, Vector3 to, float radius = Margin)
    {
        var x = (from.X - origin.X) / CellSize;
        var z = (from.Z - origin.Y) / CellSize;
        var deltaX = (to.X - from.X) / CellSize;
        var deltaZ = (to.Z - from.Z) / CellSize;
        var column = (int)MathF.Floor(x);
        var row = (int)MathF.Floor(z);
        // Converted at the end, because whole numbers would overflow for a target far outside the map.
        var steps = (int)(MathF.Abs(MathF.Floor(x + deltaX) - column) + MathF.Abs(MathF.Floor(z + deltaZ) - row));
        // How much of the line lies before the next column, and before the next row, as a share from 0 to 1.
        var nextX = deltaX == 0 ? float.MaxValue : ((deltaX > 0 ? column + 1 : column) - x) / deltaX;
        var nextZ = deltaZ == 0 ? float.MaxValue : ((deltaZ > 0 ? row + 1 : row) - z) / deltaZ;
        for (; IsFree(column, row, radius); steps--)
        {
            if (steps == 0) return true;
            if (nextX < nextZ)
            {
                column += Math.Sign(deltaX);
                nextX += 1 / MathF.Abs(deltaX);
            }
            else
            {
                row += Math.Sign(deltaZ);
                nextZ += 1 / MathF.Abs(deltaZ);
            }
        }
        return false;
    }

    /// <summary>Returns where a unit's path begins, or null off the map. A unit that was pushed into a narrow gap first has to leave the gap.</summary>
    internal static Vector3? PathStart(Vector3 position, float radius) =>
        Nearest(position, MaxOffset) is null ? null : Nearest(position, MaxOffset + radius, radius);

    internal static bool IsFree(int column, int row, float radius) =>
        column >= 0 && column < Columns && row >= 0 && row < rows && IsFree(row * Columns + column, radius);

    internal static Vector3 MiddleOf(int cell) =>
        new(origin.X + (cell % Columns + 0.5f) * CellSize, heights[cell], origin.Y + (cell / Columns + 0.5f) * CellSize);

    private static bool IsFree(int cell, float radius) => clearances[cell] >= Math.Clamp(radius, Margin, MaxRadius);

    /// <summary>Removes the corners that a unit need not walk around.</summary>
    private static void Straighten(Vector3 start, List<Vector3> path, float radius)
    {
        var kept = 0;
        for (var i = 0; i < path.Count; i++)
        {
            if (i < path.Count - 1 && CanWalkStraight(start, path[i + 1], radius)) continue;
            start = path[kept++] = path[i];
        }
        path.RemoveRange(kept, path.Count - kept);
    }

    /// <summary>Finds the ground of a cell, and how much room there is around it.</summary>
    /// <param name="cell">Index of the cell.</param>
    /// <param name="top">Height from which the ground is searched for.</param>
    /// <param name="depth">Units below that height at which the search ends.</param>
    private static void Measure(int cell, float top, float depth)
    {
        var above = MiddleOf(cell) with { Y = top };
        if (!Physics.Raycast(above, -Vector3.UnitY, depth, LayerMasks.GroundOnly, out var ground) || !ground.Collider.Walkable) return;
        heights[cell] = ground.Point.Y;
        var searchPoint = ground.Point + Vector3.UnitY * SearchHeight;
        for (var radius = Margin; radius <= MaxRadius; radius += Margin)
        {
            if (Physics.OverlapSphere(searchPoint, radius, LayerMasks.Walls, Obstacles, triggers: false) > 0) break;
            clearances[cell] = radius;
        }
    }

    /// <summary>Closes small areas that a unit with this radius cannot leave. A boss that appeared in such an area would stand there for ever.</summary>
    private static void CloseSmallAreas(float radius)
    {
        var isVisited = new bool[clearances.Length];
        var area = new List<int>();
        for (var first = 0; first < clearances.Length; first++)
        {
            area.Clear();
            Add(first % Columns, first / Columns);
            for (var i = 0; i < area.Count; i++)
            {
                var column = area[i] % Columns;
                var row = area[i] / Columns;
                Add(column - 1, row);
                Add(column + 1, row);
                Add(column, row - 1);
                Add(column, row + 1);
            }
            if (area.Count >= MinArea) continue;
            foreach (var cell in area) clearances[cell] = radius - Margin;
        }

        void Add(int column, int row)
        {
            if (!IsFree(column, row, radius) || isVisited[row * Columns + column]) return;
            isVisited[row * Columns + column] = true;
            area.Add(row * Columns + column);
        }
    }

    private static int CellAt(Vector3 point)
    {
        var column = MathF.Floor((point.X - origin.X) / CellSize);
        var row = MathF.Floor((point.Z - origin.Y) / CellSize);
        return column >= 0 && column < Columns && row >= 0 && row < rows ? (int)row * Columns + (int)column : -1;
    }

    /// <summary>Returns the columns or rows that are within a distance of a position.</summary>
    private static (int First, int End) Span(float coordinate, float distance, int count) =>
        ((int)Math.Clamp((coordinate - distance) / CellSize, 0, count), (int)Math.Clamp((coordinate + distance) / CellSize + 1, 0, count));

    private static Vector3 NearestIn(int cell, Vector3 point)
    {
        // Slightly less than half a cell, so that rounding does not put the result into the next cell.
        const float halfCell = CellSize * 0.499f;
        var middle = MiddleOf(cell);
        return middle with
        {
            X = Math.Clamp(point.X, middle.X - halfCell, middle.X + halfCell),
            Z = Math.Clamp(point.Z, middle.Z - halfCell, middle.Z + halfCell),
        };
    }
}
