namespace Engine;

/// <summary>A rectangle; y counts upwards.</summary>
public readonly record struct Rect(float X, float Y, float Width, float Height)
{
    public float Left => X;

    public float Bottom => Y;

    public float Right => X + Width;

    public float Top => Y + Height;

    public Vector2 Size => new(Width, Height);

    public Vector2 Centre => new(X + Width / 2, Y + Height / 2);

    public static Rect operator *(Rect rect, float scale) => new(rect.X * scale, rect.Y * scale, rect.Width * scale, rect.Height * scale);

    /// <summary>Whether a point lies inside or on the upper or left edge. A row that begins at the lower edge of a list is outside.</summary>
    public bool Contains(Vector2 point)
    {
        const float tolerance = 0.01f;
        return point.X > X - tolerance && point.X < Right - tolerance && point.Y > Y + tolerance && point.Y < Top + tolerance;
    }
}
