namespace Engine;

/// <summary>
/// Computes the height of an upright body, which stands on the ground or falls. Its falling speed is kept here, because its velocity is set anew in
/// every step.
/// </summary>
internal struct VerticalMotion
{
    private const float Gravity = 30, DeepestGround = 1000;

    /// <summary>Units that the ground may rise or drop in one step while the unit stays on it.</summary>
    private const float StepUp = 1.5f, StepDown = 0.3f;

    private float fall;
    private bool stands;

    /// <summary>Returns the height of the body's middle after a step. With a vertical velocity of its own (climb) it ignores the ground.</summary>
    public float Next(Vector3 middle, float halfHeight, float climb, float seconds)
    {
        if (climb != 0)
        {
            fall = 0;
            stands = false;
            return middle.Y + climb * seconds;
        }
        var feet = middle.Y - halfHeight;
        if (!Physics.Raycast(middle with { Y = feet + StepUp }, -Vector3.UnitY, DeepestGround, LayerMasks.GroundOnly, out var ground))
        {
            fall = 0;
            stands = false;
            return middle.Y;
        }
        var gap = feet - ground.Point.Y;
        var drop = (fall + Gravity * seconds) * seconds;
        stands = gap <= (stands ? StepDown : drop);
        fall = stands ? 0 : fall + Gravity * seconds;
        return stands ? ground.Point.Y + halfHeight : middle.Y - drop;
    }
}
