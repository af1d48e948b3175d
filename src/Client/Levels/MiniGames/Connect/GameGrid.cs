namespace Client;

/// <summary>
/// The board. Its cells are counted from left to right, row by row from below. Fireworks above a gap fall down, and new ones appear in the cells that are left.
/// </summary>
public sealed class GameGrid : Component
{
    private const float Wave = 0.03f, Growing = 0.16f;

    /// <summary>Cells around a firework that goes off in which others are pushed, and the strength of that push close by.</summary>
    private const float Blast = 2.5f, BlastStrength = 0.12f;

    private readonly List<GameGridElement> elements = [];

    public int RowCount = 8, ColumnCount = 8;

    public float CellSize = 1;

    /// <summary>Parent of the models: one firework of each kind, named after its colour.</summary>
    public Transform Kinds = null!;

    /// <summary>Colour of each kind's light.</summary>
    public Vector4[] Colours = [];

    public IReadOnlyList<GameGridElement> Elements => elements;

    private Vector2 StartCellPosition => -0.5f * CellSize * new Vector2(ColumnCount - 1, RowCount - 1);

    public void SetUpGrid()
    {
        for (var index = 0; index < RowCount * ColumnCount; index++)
        {
            var element = new GameGridElement(this, Templates.Copy(Kinds.Child(0).Object, Transform)) { Home = PositionOf(index) };
            elements.Add(element);
            element.Spawn(RandomUtil.Range(0, Kinds.ChildCount), DelayOf(index));
        }
    }

    public void OnUpdate(float delta)
    {
        foreach (var element in elements) element.OnUpdate(delta);
    }

    /// <summary>Returns the firework whose middle is at most this many cells away from a position in the world, or null.</summary>
    public GameGridElement? Find(Vector2 position, float within)
    {
        var at = (position - new Vector2(Transform.Position.X, Transform.Position.Y) - StartCellPosition) / CellSize;
        int column = (int)MathF.Round(at.X), row = (int)MathF.Round(at.Y);
        if (column < 0 || column >= ColumnCount || row < 0 || row >= RowCount || Vector2.Distance(at, new Vector2(column, row)) > within) return null;
        return elements[column + row * ColumnCount];
    }

    /// <summary>Removes a firework from the board and pushes those around it.</summary>
    public void Despawn(GameGridElement removed)
    {
        removed.Despawn();
        foreach (var element in elements)
        {
            var nearness = 1 - Vector2.Distance(element.Home, removed.Home) / (Blast * CellSize);
            if (nearness > 0) element.Kick(nearness * BlastStrength);
        }
    }

    /// <summary>Pushes all fireworks, as a great explosion does.</summary>
    public void Shake(float strength)
    {
        foreach (var element in elements) element.Kick(strength);
    }

    /// <summary>Lets all fireworks above gaps fall. Returns the seconds until the last one has landed.</summary>
    public float Fall()
    {
        var longest = 0f;
        for (var index = 0; index < elements.Count; index++)
        {
            var above = elements[index].IsSpawned ? -1 : FirstAbove(index);
            if (above < 0) continue;
            (elements[index], elements[above]) = (elements[above], elements[index]);
            longest = MathF.Max(longest, elements[index].Fall(PositionOf(index)));
            elements[above].Home = PositionOf(above);
        }
        return longest;
    }

    /// <summary>Fills the empty cells. Returns the seconds until the player may go on, which is before the last fireworks have grown.</summary>
    public float Refill()
    {
        AudioPoolManager.Instance.PlaySound("snd/firework-new");
        for (var index = 0; index < elements.Count; index++)
        {
            if (!elements[index].IsSpawned) elements[index].Spawn(RandomUtil.Range(0, Kinds.ChildCount), index % ColumnCount * Wave / 2);
        }
        return Growing;
    }

    /// <summary>Dims all fireworks that cannot join a line which begins with this one; none when it is null.</summary>
    public void Highlight(GameGridElement? first)
    {
        foreach (var element in elements) element.IsDimmed = first is not null && element.Kind != first.Kind;
    }

    private int FirstAbove(int index)
    {
        for (index += ColumnCount; index < elements.Count; index += ColumnCount)
        {
            if (elements[index].IsSpawned) return index;
        }
        return -1;
    }

    private Vector2 PositionOf(int index) => StartCellPosition + CellSize * new Vector2(index % ColumnCount, index / ColumnCount);

    private float DelayOf(int index) => (index % ColumnCount + index / ColumnCount) * Wave;
}
