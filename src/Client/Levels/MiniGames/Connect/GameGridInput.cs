namespace Client;

/// <summary>Follows the player's finger over the board. Going back one step takes the last firework out of the line again.</summary>
public sealed class GameGridInput(GameGrid grid)
{
    /// <summary>
    /// Distances in cells within which the finger touches a firework: the first one of a line, and the others. The latter is short, so that the finger can
    /// pass between two fireworks.
    /// </summary>
    private const float FirstTouchDistance = 0.7f, TouchDistance = 0.42f;

    /// <summary>Distance in cells between two checks on the finger's path.</summary>
    private const float StepLength = 0.2f;

    /// <summary>Distance in cells below which two fireworks are neighbours, also diagonally.</summary>
    private const float MaxGap = 1.5f;

    private const float SparkTime = 0.5f;

    private static readonly string[] Notes = [.. Enumerable.Range(1, 12).Select(i => $"snd/note-{i}")];

    private readonly SelectionLine line = Scenes.First<SelectionLine>()!;
    private readonly List<GameGridElement> selected = [];
    private Vector2 lastPosition;

    /// <summary>Fireworks of the line, in the order in which they were touched.</summary>
    public IReadOnlyList<GameGridElement> SelectedElements => selected;

    /// <summary>Raised with the length of the line.</summary>
    public event Action<int>? SelectionChanged;

    /// <summary>Called in every frame. Returns true when the player has finished a line.</summary>
    public bool Choose()
    {
        var pointer = Device.ScenePointer;
        if (pointer is { } touch)
        {
            // Also in the frame in which the finger is lifted: a quick stroke would otherwise lose its last cell.
            Follow(SceneCamera.Main!.ScreenRay(touch.Position).Origin.AsVector2());
            if (touch.IsPressed) return false;
        }
        if (selected.Count == 0) return false;
        line.Clear();
        grid.Highlight(first: null);
        // A finger that was lifted while a window had paused the game does not cost the player a move.
        if (selected.Count > 1 && pointer is not null) return true;
        Clear();
        return false;
    }

    public void Clear()
    {
        foreach (var element in selected) element.Heat = 0;
        selected.Clear();
        SelectionChanged?.Invoke(0);
    }

    /// <summary>Adds all fireworks on the finger's path since the last frame: a quick finger would otherwise skip some.</summary>
    private void Follow(Vector2 position)
    {
        if (selected.Count == 0)
        {
            if (grid.Find(position, FirstTouchDistance) is { IsSpawned: true } first) Add(first);
        }
        else
        {
            var steps = (int)(Vector2.Distance(lastPosition, position) / (StepLength * grid.CellSize)) + 1;
            for (var i = 1; i <= steps; i++)
            {
                if (grid.Find(Vector2.Lerp(lastPosition, position, (float)i / steps), TouchDistance) is { IsSpawned: true } element) OnTouched(element);
            }
        }
        lastPosition = position;
        if (selected.Count > 0) line.Show(selected, lastPosition);
    }

    private void OnTouched(GameGridElement element)
    {
        if (element.IsHeld)
        {
            if (selected.Count > 1 && element == selected[^2]) RemoveLast();
        }
        else if (element.Kind == selected[0].Kind && Vector2.Distance(element.Home, selected[^1].Home) < MaxGap * grid.CellSize)
        {
            Add(element);
        }
    }

    private void Add(GameGridElement element)
    {
        selected.Add(element);
        element.Kick(-0.22f);
        UpdateHeat();
        if (selected.Count == 1) grid.Highlight(element);
        var spark = FxPoolManager.Instance.Spawn($"fx/firework/touch/{element.Name}", element.Position, Quaternion.Identity);
        FxPoolManager.Instance.Despawn(spark, SparkTime);
        AudioPoolManager.Instance.PlaySound(Notes[Math.Min(selected.Count, Notes.Length) - 1]);
        SelectionChanged?.Invoke(selected.Count);
    }

    private void RemoveLast()
    {
        selected[^1].Heat = 0;
        selected.RemoveAt(selected.Count - 1);
        UpdateHeat();
        SelectionChanged?.Invoke(selected.Count);
    }

    /// <summary>Makes all fireworks of the line tremble. The longer the line, the stronger.</summary>
    private void UpdateHeat()
    {
        foreach (var element in selected) element.Heat = MathF.Min(1.6f, 0.7f + 0.09f * selected.Count);
    }
}
