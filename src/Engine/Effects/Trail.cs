namespace Engine;

/// <summary>Draws the path that its object has just taken.</summary>
public sealed class Trail : EffectRenderer
{
    private const int MaxPoints = 32;

    /// <summary>Moves shorter than this number of units count as standing still.</summary>
    private const float MinDistance = 0.01f;

    /// <summary>Points of the path, the newest first, and the time at which the object was at each of them.</summary>
    private readonly Vector3[] points = new Vector3[MaxPoints];
    private readonly float[] times = new float[MaxPoints];
    private float now;
    private int count;

    /// <summary>Seconds that each point of the path stays visible.</summary>
    public float Life = 0.25f;

    public float Width = 0.3f;

    /// <summary>Colours at the object and at the end of the trail.</summary>
    public Vector4 StartColour = Vector4.One, EndColour = new(1, 1, 1, 0);

    public Mark Mark = Mark.Trail;

    public bool Additive;

    protected internal override (Vector3 Centre, float Radius) BoundingSphere
    {
        get
        {
            var end = count == 0 ? Transform.Position : points[count - 1];
            return ((Transform.Position + end) / 2, (Transform.Position - end).Length() + Width * Transform.Scale.X);
        }
    }

    /// <summary>Removes the trail, for instance before the object jumps to another position.</summary>
    public void Clear() => count = 0;

    protected internal override void WhenCreated()
    {
        if (SortingOrder == DrawOrder.Figures) SortingOrder = DrawOrder.Effects;
    }

    protected internal override void WhenDisabled()
    {
        base.WhenDisabled();
        Clear();
    }

    protected internal override void WhenLate(float delta)
    {
        now += Clock.EffectDelta;
        while (count > 0 && now - times[count - 1] > Life) count--;

        var position = Transform.Position;
        if (count > 0 && Vector3.DistanceSquared(position, points[0]) < MinDistance * MinDistance) return;

        // New points are added at fixed intervals. In between, the newest one moves along with the object.
        if (count < 2 || now - times[1] >= Life / (MaxPoints - 2))
        {
            count = Math.Min(count + 1, MaxPoints);
            Array.Copy(points, 0, points, 1, count - 1);
            Array.Copy(times, 0, times, 1, count - 1);
        }
        points[0] = position;
        times[0] = now;
    }

    protected override void DrawParts(FrameView view) =>
        Strip.Add(view, points.AsSpan(0, count), Width * Scale, Mark, (StartColour, EndColour), Additive);
}
