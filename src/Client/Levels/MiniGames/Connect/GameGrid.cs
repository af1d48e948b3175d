namespace Client;

/// <summary>
/// The board of the mini-game in which players connect fireworks. Its cells are counted from left to right, row by row from below. Fireworks above a gap
/// fall down, and new ones appear in the cells that are left.
/// </summary>
public sealed class GameGrid : Component
{
    /// <summary>Seconds between the appearance of neighbours, and until the player may go on after new fireworks have appeared.</summary>
    private const float WaveDelay = 0.03f, RefillTime = 0.16f;

    /// <summary>Distance in cells up to which a firework that goes off pushes others, and the strength of the push close by.</summary>
    private const float BlastRadius = 2.5f, BlastStrength = 0.12f;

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

    /// <summary>Returns the firework at a position in the world, or null if its middle is further away than a distance in cells.</summary>
    public GameGridElement? Find(Vector2 position, float maxDistance)
    {
        var cell = (position - new Vector2(Transform.Position.X, Transform.Position.Y) - StartCellPosition) / CellSize;
        int column = (int)MathF.Round(cell.X), row = (int)MathF.Round(cell.Y);
        if (column < 0 || column >= ColumnCount || row < 0 || row >= RowCount || Vector2.Distance(cell, new Vector2(column, row)) > maxDistance) return null;
        return elements[column + row * ColumnCount];
    }

    /// <summary>Removes a firework from the board and pushes those around it.</summary>
    public void Despawn(GameGridElement removed)
    {
        removed.Despawn();
        foreach (var element in elements)
        {
            var nearness = 1 - Vector2.Distance(element.Home, removed.Home) / (BlastRadius * CellSize);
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
            if (elements[index].IsSpawned) continue;
            // Twice as fast as at the start, when nobody is waiting for them yet.
            var delay = index % ColumnCount * WaveDelay / 2;
            elements[index].Spawn(RandomUtil.Range(0, Kinds.ChildCount), delay);
        }
        return RefillTime;
    }

    /// <summary>Dims all fireworks that cannot join the line that begins with this one. Null dims none.</summary>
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

    private float DelayOf(int index) => (index % ColumnCount + index / ColumnCount) * WaveDelay;
}
