namespace Engine;

/// <summary>The height of an upright body. Its velocity is set anew on every step, so falling has to be remembered here.</summary>
internal struct Footing
{
    private const float Gravity = 30, DeepestGround = 1000;

    /// <summary>How far the ground may rise or sink below somebody who walks on.</summary>
    private const float StepUp = 1.5f, StepDown = 0.3f;

    private float fall;
    private bool stands;

    /// <summary>The height of its middle after a step that moved it to this place.</summary>
    public float Next(Vector3 middle, float halfHeight, float climb, float seconds)
    {
        if (climb != 0)
        {
            (fall, stands) = (0, false);
            return middle.Y + climb * seconds;
        }
        var feet = middle.Y - halfHeight;
        if (!Physics.Raycast(middle with { Y = feet + StepUp }, -Vector3.UnitY, DeepestGround, LayerMasks.GroundOnly, out var ground))
        {
            (fall, stands) = (0, false);
            return middle.Y;
        }
        var gap = feet - ground.Point.Y;
        var sunk = (fall + Gravity * seconds) * seconds;
        stands = gap <= (stands ? StepDown : sunk);
        fall = stands ? 0 : fall + Gravity * seconds;
        return stands ? ground.Point.Y + halfHeight : middle.Y - sunk;
    }
}
