namespace Engine;

/// <summary>
/// Computes the height of an upright body, which stands on the ground or falls. The falling speed is kept here, because the body's velocity is set anew in
/// every step.
/// </summary>
internal struct VerticalMotion
{
    private const float Gravity = 30, MaxGroundDistance = 1000;

    /// <summary>Heights by which the ground may rise, or drop, in one step while the body stays on it.</summary>
    private const float StepUp = 1.5f, StepDown = 0.3f;

    private float fallSpeed;
    private bool isOnGround;

    /// <summary>Returns the height of the body's middle after a step. A body with a vertical velocity (climb) ignores the ground.</summary>
    public float Next(Vector3 middle, float halfHeight, float climb, float seconds)
    {
        if (climb != 0)
        {
            fallSpeed = 0;
            isOnGround = false;
            return middle.Y + climb * seconds;
        }
        var feet = middle.Y - halfHeight;
        if (!Physics.Raycast(middle with { Y = feet + StepUp }, -Vector3.UnitY, MaxGroundDistance, LayerMasks.GroundOnly, out var ground))
        {
            // Without ground below it, the body keeps its height. It would otherwise fall for ever.
            fallSpeed = 0;
            isOnGround = false;
            return middle.Y;
        }
        var gap = feet - ground.Point.Y;
        var drop = (fallSpeed + Gravity * seconds) * seconds;
        isOnGround = gap <= (isOnGround ? StepDown : drop);
        fallSpeed = isOnGround ? 0 : fallSpeed + Gravity * seconds;
        return isOnGround ? ground.Point.Y + halfHeight : middle.Y - drop;
    }
}
