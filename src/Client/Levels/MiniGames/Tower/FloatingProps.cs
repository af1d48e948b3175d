namespace Client;

/// <summary>Moves clouds or lanterns about between two heights. Those that have left the screen come back on its other side.</summary>
/// <param name="group">Parent of the clouds or lanterns. Each of them moves by itself.</param>
/// <param name="lowest">Lowest height in units.</param>
/// <param name="highest">Greatest height in units.</param>
/// <param name="rising">Speed upwards in units a second.</param>
public sealed class FloatingProps(Transform group, float lowest, float highest, float rising)
{
    /// <summary>Units from the middle of the screen at which even the largest are out of sight: above or below, and to the sides.</summary>
    private const float SeenAbove = 16, SeenBeside = 15;

    private const float MinSpeed = 0.3f, MaxSpeed = 1.2f;

    /// <param name="delta">Seconds since the last frame.</param>
    /// <param name="view">Position in the middle of the screen.</param>
    public void Advance(float delta, Vector3 view)
    {
        for (var i = 0; i < group.ChildCount; i++)
        {
            var transform = group.Child(i);
            // Every other one comes from the right, and no two are equally fast.
            var speed = float.Lerp(MinSpeed, MaxSpeed, i * 0.618f % 1) * (i % 2 == 0 ? 1 : -1);
            transform.Position = Return(transform.Position + new Vector3(speed, rising, 0) * delta, view);
        }
    }

    private Vector3 Return(Vector3 position, Vector3 view)
    {
        const float width = 2 * SeenBeside, height = 2 * SeenAbove;
        var beside = position.X - view.X;
        var above = position.Y - view.Y;
        if (MathF.Abs(beside) > SeenBeside) position.X -= MathF.CopySign(width, beside);
        if (above < -SeenAbove && position.Y + height < highest) position.Y += height;
        else if (above > SeenAbove && position.Y - height > lowest) position.Y -= height;
        return position;
    }
}
