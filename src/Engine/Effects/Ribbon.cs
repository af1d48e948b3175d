namespace Engine;

/// <summary>Draws a line through a row of points: laser beams, lightning, chains.</summary>
public sealed class Ribbon : EffectRenderer
{
    private Vector3[] points = new Vector3[2];
    private ContentHandle<Picture>? loaded;
    private int count;

    public float Width = 0.3f;

    public Vector4 StartColour = Vector4.One, EndColour = Vector4.One;

    /// <summary>Shape of the line when it has no <see cref="Texture"/>.</summary>
    public Mark Mark = Mark.Bolt;

    public bool Additive;

    /// <summary>Draws each part as lightning that strays from its line by this number of units. 0 for none.</summary>
    public float Jag;

    /// <summary>Colour of the halo around such lightning.</summary>
    public Vector4 Halo;

    /// <summary>Address of a picture that is stretched along the line. The shader values texScale and texOffset select a part of it.</summary>
    public string Texture = "";

    public int PointCount
    {
        get => count;
        set
        {
            if (value > points.Length) Array.Resize(ref points, Math.Max(value, points.Length * 2));
            count = value;
        }
    }

    /// <summary>A point of the line, in the world.</summary>
    public Vector3 this[int index]
    {
        get => points[index];
        set => points[index] = value;
    }

    protected internal override (Vector3 Centre, float Radius) BoundingSphere
    {
        get
        {
            if (count == 0) return (Transform.Position, 0);
            Vector3 min = points[0], max = points[0];
            foreach (var point in Points)
            {
                min = Vector3.Min(min, point);
                max = Vector3.Max(max, point);
            }
            return ((min + max) / 2, (max - min).Length() / 2 + Width);
        }
    }

    /// <summary>Selects the path of lightning. It changes several times a second or, when the game sets texOffset, with that value only.</summary>
    private int Seed => Object.InstanceId
        + (Applied is { } values && values.TryGet(RenderValues.TexOffset, out var offset) ? offset.GetHashCode() : Lightning.CurrentSeed);

    private ReadOnlySpan<Vector3> Points => points.AsSpan(0, count);

    public void SetPoints(ReadOnlySpan<Vector3> positions)
    {
        PointCount = positions.Length;
        positions.CopyTo(points);
    }

    protected internal override void WhenCreated()
    {
        if (SortingOrder == DrawOrder.Figures) SortingOrder = DrawOrder.Effects;
        if (Texture.Length == 0) return;
        loaded = ContentStore.LoadNow<Picture>(Texture);
        Material = new Material(Shader.Ribbon) { Picture = loaded.Result, Additive = Additive };
    }

    protected internal override void WhenDestroyed() => loaded?.Release();

    protected override void DrawParts(FrameView view)
    {
        if (Jag > 0)
        {
            for (var i = 1; i < count; i++) Lightning.Add(view, points[i - 1], points[i], Width, Jag, Seed + i, StartColour, Halo);
        }
        else if (Material is null) Strip.Add(view, Points, Width, Mark, (StartColour, EndColour), Additive);
        else Strip.Add(view, Points, Width, Material, Applied, (StartColour, EndColour));
    }
}
