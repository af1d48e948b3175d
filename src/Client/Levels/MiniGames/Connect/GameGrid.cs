namespace Client;

/// <summary>The board: rows from below, each from left to right. What hangs over a gap falls, and new fireworks pop up where nothing is left.</summary>
public sealed class GameGrid : Component
{
    private const float Wave = 0.03f, Growing = 0.16f;

    /// <summary>What goes off is felt so many cells away, by the nearest like this.</summary>
    private const float Blast = 2.5f, BlastStrength = 0.12f;

    private readonly List<GameGridElement> elements = [];

    public int RowCount = 8, ColumnCount = 8;

    public float CellSize = 1;

    /// <summary>Below it lies one firework of each kind, named after its colour.</summary>
    public Transform Kinds = null!;

    /// <summary>The light of each kind.</summary>
    public Vector4[] Colours = [];

    public IReadOnlyList<GameGridElement> Elements => elements;

    private Vector2 StartCellPosition => -0.5f * CellSize * new Vector2(ColumnCount - 1, RowCount - 1);

    public void SetUpGrid()
    {
        for (var index = 0; index < RowCount * ColumnCount; index++)
        {
            var element = new GameGridElement(this, Templates.Copy(Kinds.Child(0).Object, Transform)) { Home = PlaceOf(index) };
            elements.Add(element);
            element.Spawn(RandomUtil.Range(0, Kinds.ChildCount), DelayOf(index));
        }
    }

    public void OnUpdate(float delta)
    {
        foreach (var element in elements) element.OnUpdate(delta);
    }

    /// <summary>The one whose middle is nearer to a place of the world than so many cells.</summary>
    public GameGridElement? Find(Vector2 place, float within)
    {
        var at = (place - new Vector2(Transform.Position.X, Transform.Position.Y) - StartCellPosition) / CellSize;
        int column = (int)MathF.Round(at.X), row = (int)MathF.Round(at.Y);
        if (column < 0 || column >= ColumnCount || row < 0 || row >= RowCount || Vector2.Distance(at, new Vector2(column, row)) > within) return null;
        return elements[column + row * ColumnCount];
    }

    /// <summary>Those around it jump.</summary>
    public void Despawn(GameGridElement gone)
    {
        gone.Despawn();
        foreach (var element in elements)
        {
            var near = 1 - Vector2.Distance(element.Home, gone.Home) / (Blast * CellSize);
            if (near > 0) element.Kick(near * BlastStrength);
        }
    }

    /// <summary>The air trembles, and everything with it.</summary>
    public void Shake(float strength)
    {
        foreach (var element in elements) element.Kick(strength);
    }

    /// <summary>Gives the seconds until the last one has landed.</summary>
    public float Fall()
    {
        var longest = 0f;
        for (var index = 0; index < elements.Count; index++)
        {
            var above = elements[index].IsSpawned ? -1 : FirstAbove(index);
            if (above < 0) continue;
            (elements[index], elements[above]) = (elements[above], elements[index]);
            longest = MathF.Max(longest, elements[index].Fall(PlaceOf(index)));
            elements[above].Home = PlaceOf(above);
        }
        return longest;
    }

    /// <summary>Gives the seconds until the player may go on: the last ones still grow.</summary>
    public float Refill()
    {
        AudioPoolManager.Instance.PlaySound("snd/firework-new");
        for (var index = 0; index < elements.Count; index++)
        {
            if (!elements[index].IsSpawned) elements[index].Spawn(RandomUtil.Range(0, Kinds.ChildCount), index % ColumnCount * Wave / 2);
        }
        return Growing;
    }

    /// <summary>Shows which ones could join a line; without one, all shine.</summary>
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

    private Vector2 PlaceOf(int index) => StartCellPosition + CellSize * new Vector2(index % ColumnCount, index / ColumnCount);

    private float DelayOf(int index) => (index % ColumnCount + index / ColumnCount) * Wave;
}
