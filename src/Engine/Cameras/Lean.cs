namespace Engine;

/// <summary>
/// Works out how far standing things are drawn tilted away from the camera, so that a steep view still shows faces and bodies. Only the drawing is
/// affected: the ground stays as it is, and so do positions for aiming and walking. The shaders repeat the formula in world.glsl, with both public numbers.
/// </summary>
public static class Lean
{
    /// <summary>How far things lean, in units away from the camera for each unit of their height: the minimum, wherever they stand.</summary>
    public const float Minimum = 0.42f;

    /// <summary>Minimum depth of ground that a thing covers in the view, per unit of its height. Near the lower edge it leans further for this.</summary>
    public const float Front = 0.90f;

    /// <summary>Pitch of the camera in degrees below which nothing leans, and above which things lean fully.</summary>
    private const float FlatPitch = 30, SteepPitch = 67;

    /// <summary>Strength of the lean for a camera of this pitch in degrees, 0 to 1. A camera that looks from the side sees fronts anyway.</summary>
    public static float StrengthFor(float pitch) => Num.Clamp01((pitch - FlatPitch) / (SteepPitch - FlatPitch));

    /// <summary>Returns how far a thing at this position leans, in units away from the camera for each unit of its height.</summary>
    /// <param name="position">Position in the world.</param>
    /// <param name="eye">Position of the camera.</param>
    /// <param name="ahead">Direction in which the camera looks, along the ground, with a length of 1.</param>
    /// <param name="strength">Result of <see cref="StrengthFor"/>.</param>
    public static float AmountAt(Vector3 position, Vector3 eye, Vector3 ahead, float strength)
    {
        if (strength <= 0 || eye.Y <= 0) return 0;
        // Depth of ground that an upright thing covers there, per unit of its height.
        var covered = Vector3.Dot(position - eye, ahead) / eye.Y;
        return strength * (Minimum + MathF.Max(0, Front - Minimum - covered));
    }

    /// <summary>Returns where a point of a standing thing is drawn.</summary>
    public static Vector3 Apply(Vector3 point, Vector3 eye, Vector3 ahead, float strength) =>
        point + ahead * (AmountAt(point, eye, ahead, strength) * point.Y);
}
