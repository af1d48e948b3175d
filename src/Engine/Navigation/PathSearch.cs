namespace Engine;

/// <summary>Finds the shortest path over the cells of the map, with the A* algorithm.</summary>
internal static class PathSearch
{
    /// <summary>Costs of a straight and a diagonal step, in about the right ratio. Whole numbers, so that each estimate can have its stack of cells.</summary>
    private const int Straight = 5, Diagonal = 7;

    /// <summary>Number of stacks for open cells. One step raises an estimate by 14 at most, so with 16 stacks none mixes two estimates.</summary>
    private const int StackCount = 16;

    private static readonly Stack<int>[] Open = [.. Enumerable.Range(0, StackCount).Select(_ => new Stack<int>())];

    /// <summary>What is known about each cell. An entry is valid only if its round is that of the present search.</summary>
    private static (int Round, bool Done, int Cost, int From)[] cells = [];
    private static int round;

    public static void Resize(int count) => cells = new (int, bool, int, int)[count];

    /// <summary>Adds the middle of each cell on the path from the start (without it) to the goal, or to the cell nearest to the goal.</summary>
    /// <returns>Whether the goal can be reached.</returns>
    public static bool Find(int start, int goal, List<Vector3> path, float radius)
    {
        round++;
        cells[start] = (round, Done: false, Cost: 0, start);
        var nearest = start;
        var minRemainingCost = EstimateCost(start, goal);
        StackOf(minRemainingCost).Push(start);
        // Takes the cells with the lowest estimate first, until the goal is found or all stacks are empty.
        for (int estimate = minRemainingCost, empty = 0; nearest != goal && empty < Open.Length;)
        {
            if (!StackOf(estimate).TryPop(out var cell))
            {
                estimate++;
                empty++;
                continue;
            }
            empty = 0;
            if (cells[cell].Done) continue;
            cells[cell].Done = true;
            var remainingCost = EstimateCost(cell, goal);
            if (remainingCost < minRemainingCost)
            {
                nearest = cell;
                minRemainingCost = remainingCost;
            }
            OpenNeighbours(cell, goal, radius);
        }
        foreach (var stack in Open) stack.Clear();

        for (var cell = nearest; cell != start; cell = cells[cell].From) path.Add(NavigationMap.MiddleOf(cell));
        if (path.Count == 0) path.Add(NavigationMap.MiddleOf(start));
        path.Reverse();
        return nearest == goal;
    }

    /// <summary>Returns the open cells with an estimate: the cost of the whole path through the cell.</summary>
    private static Stack<int> StackOf(int estimate) => Open[estimate & (StackCount - 1)];

    private static void OpenNeighbours(int cell, int goal, float radius)
    {
        var column = cell % NavigationMap.Columns;
        var row = cell / NavigationMap.Columns;
        var left = NavigationMap.IsFree(column - 1, row, radius);
        var right = NavigationMap.IsFree(column + 1, row, radius);
        if (left) OpenCell(cell, cell - 1, Straight, goal);
        if (right) OpenCell(cell, cell + 1, Straight, goal);
        for (var nextRow = row - 1; nextRow <= row + 1; nextRow += 2)
        {
            // A diagonal step needs both cells beside it to be free: no path leads between two walls that touch at their corners.
            if (!NavigationMap.IsFree(column, nextRow, radius)) continue;
            var next = nextRow * NavigationMap.Columns + column;
            OpenCell(cell, next, Straight, goal);
            if (left && NavigationMap.IsFree(column - 1, nextRow, radius)) OpenCell(cell, next - 1, Diagonal, goal);
            if (right && NavigationMap.IsFree(column + 1, nextRow, radius)) OpenCell(cell, next + 1, Diagonal, goal);
        }
    }

    private static void OpenCell(int cell, int next, int step, int goal)
    {
        var cost = cells[cell].Cost + step;
        ref var known = ref cells[next];
        if (known.Round == round && known.Cost <= cost) return;
        known = (round, Done: false, cost, cell);
        StackOf(cost + EstimateCost(next, goal)).Push(next);
    }

    /// <summary>Returns the least that the path from a cell to the goal can cost.</summary>
    private static int EstimateCost(int cell, int goal)
    {
        var x = Math.Abs(cell % NavigationMap.Columns - goal % NavigationMap.Columns);
        var z = Math.Abs(cell / NavigationMap.Columns - goal / NavigationMap.Columns);
        return Straight * Math.Max(x, z) + (Diagonal - Straight) * Math.Min(x, z);
    }
}
