namespace Client;

/// <summary>Clouds or lanterns that float about between two heights. What has left the picture comes back on its other side.</summary>
/// <param name="group">Each of its children floats by itself.</param>
/// <param name="lowest">Of their heights.</param>
/// <param name="highest">Of their heights.</param>
/// <param name="rising">Units a second.</param>
public sealed class Drifters(Transform group, float lowest, float highest, float rising)
{
    /// <summary>How far from the middle of the picture the largest are still seen.</summary>
    private const float SeenAbove = 16, SeenBeside = 15;

    private const float Slowest = 0.3f, Fastest = 1.2f;

    /// <param name="delta">Seconds.</param>
    /// <param name="view">The middle of the picture.</param>
    public void Advance(float delta, Vector3 view)
    {
        for (var i = 0; i < group.ChildCount; i++)
        {
            var one = group.Child(i);
            // Every other one comes from the right, and no two are equally fast.
            var speed = float.Lerp(Slowest, Fastest, i * 0.618f % 1) * (i % 2 == 0 ? 1 : -1);
            one.Position = Return(one.Position + new Vector3(speed, rising, 0) * delta, view);
        }
    }

    private Vector3 Return(Vector3 place, Vector3 view)
    {
        const float wide = 2 * SeenBeside, high = 2 * SeenAbove;
        var (beside, above) = (place.X - view.X, place.Y - view.Y);
        if (MathF.Abs(beside) > SeenBeside) place.X -= MathF.CopySign(wide, beside);
        if (above < -SeenAbove && place.Y + high < highest) place.Y += high;
        else if (above > SeenAbove && place.Y - high > lowest) place.Y -= high;
        return place;
    }
}
