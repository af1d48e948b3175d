namespace Engine;

/// <summary>Finds the shortest way over the cells of the map.</summary>
internal static class PathSearch
{
    /// <summary>Costs are whole numbers in about the right ratio: a cell is then sorted in by its estimate alone.</summary>
    private const int Straight = 5, Diagonal = 7;

    /// <summary>No step raises an estimate by more than two diagonals, so that these stacks in turn hold all that are open.</summary>
    private static readonly Stack<int>[] Open = [.. Enumerable.Range(0, 16).Select(_ => new Stack<int>())];

    private static (int Round, bool Done, int Cost, int From)[] cells = [];
    private static int round;

    public static void Resize(int count) => cells = new (int, bool, int, int)[count];

    /// <summary>Fills in the cells from behind the start to the goal, or to the one nearest to it.</summary>
    /// <returns>Whether the goal can be reached.</returns>
    public static bool Find(int start, int goal, List<Vector3> way, float radius)
    {
        round++;
        cells[start] = (round, false, 0, start);
        var (nearest, least) = (start, Left(start, goal));
        Open[least & 15].Push(start);
        for (int estimate = least, empty = 0; nearest != goal && empty < Open.Length;)
        {
            if (!Open[estimate & 15].TryPop(out var cell))
            {
                estimate++;
                empty++;
                continue;
            }
            empty = 0;
            if (cells[cell].Done) continue;
            cells[cell].Done = true;
            var left = Left(cell, goal);
            if (left < least) (nearest, least) = (cell, left);
            Spread(cell, goal, radius);
        }
        foreach (var stack in Open) stack.Clear();

        for (var cell = nearest; cell != start; cell = cells[cell].From) way.Add(NavigationMap.MiddleOf(cell));
        if (way.Count == 0) way.Add(NavigationMap.MiddleOf(start));
        way.Reverse();
        return nearest == goal;
    }

    private static void Spread(int cell, int goal, float radius)
    {
        var (column, row) = (cell % NavigationMap.Columns, cell / NavigationMap.Columns);
        var (left, right) = (NavigationMap.IsFree(column - 1, row, radius), NavigationMap.IsFree(column + 1, row, radius));
        if (left) Reach(cell, cell - 1, Straight, goal);
        if (right) Reach(cell, cell + 1, Straight, goal);
        for (var beside = row - 1; beside <= row + 1; beside += 2)
        {
            // No way leads between two corners that touch.
            if (!NavigationMap.IsFree(column, beside, radius)) continue;
            var next = beside * NavigationMap.Columns + column;
            Reach(cell, next, Straight, goal);
            if (left && NavigationMap.IsFree(column - 1, beside, radius)) Reach(cell, next - 1, Diagonal, goal);
            if (right && NavigationMap.IsFree(column + 1, beside, radius)) Reach(cell, next + 1, Diagonal, goal);
        }
    }

    private static void Reach(int cell, int next, int step, int goal)
    {
        var cost = cells[cell].Cost + step;
        ref var known = ref cells[next];
        if (known.Round == round && known.Cost <= cost) return;
        known = (round, false, cost, cell);
        Open[cost + Left(next, goal) & 15].Push(next);
    }

    /// <summary>What the way costs at least.</summary>
    private static int Left(int cell, int goal)
    {
        var x = Math.Abs(cell % NavigationMap.Columns - goal % NavigationMap.Columns);
        var z = Math.Abs(cell / NavigationMap.Columns - goal / NavigationMap.Columns);
        return Straight * Math.Max(x, z) + (Diagonal - Straight) * Math.Min(x, z);
    }
}
