namespace Client;

/// <summary>Moves clouds or lanterns about between two heights. Those that have left the screen come back on its other side.</summary>
/// <param name="group">Parent of the clouds or lanterns. Each of them moves by itself.</param>
/// <param name="minHeight">Lowest height in units.</param>
/// <param name="maxHeight">Greatest height in units.</param>
/// <param name="riseSpeed">Speed upwards in units a second.</param>
public sealed class FloatingProps(Transform group, float minHeight, float maxHeight, float riseSpeed)
{
    /// <summary>Units from the middle of the screen at which even the largest cloud is out of sight: above or below, and to the sides.</summary>
    private const float HalfHeight = 16, HalfWidth = 15;

    private const float MinSpeed = 0.3f, MaxSpeed = 1.2f;

    /// <param name="delta">Seconds since the last frame.</param>
    /// <param name="centre">Position in the middle of the screen.</param>
    public void Advance(float delta, Vector3 centre)
    {
        for (var i = 0; i < group.ChildCount; i++)
        {
            var transform = group.Child(i);
            // Every other cloud or lantern comes from the right, and no two are equally fast.
            var speed = float.Lerp(MinSpeed, MaxSpeed, i * 0.618f % 1) * (i % 2 == 0 ? 1 : -1);
            transform.Position = Wrap(transform.Position + new Vector3(speed, riseSpeed, 0) * delta, centre);
        }
    }

    private Vector3 Wrap(Vector3 position, Vector3 centre)
    {
        const float width = 2 * HalfWidth, height = 2 * HalfHeight;
        var offsetX = position.X - centre.X;
        var offsetY = position.Y - centre.Y;
        if (MathF.Abs(offsetX) > HalfWidth) position.X -= MathF.CopySign(width, offsetX);
        if (offsetY < -HalfHeight && position.Y + height < maxHeight) position.Y += height;
        else if (offsetY > HalfHeight && position.Y - height > minHeight) position.Y -= height;
        return position;
    }
}
