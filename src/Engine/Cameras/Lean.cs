namespace Engine;

/// <summary>
/// Whatever stands leans away from the viewer, so that a steep camera still sees faces and bodies. The ground stays where it is:
/// aiming and walking know nothing of it.
/// </summary>
public static class Lean
{
    /// <summary>How far things lean, in units away from the viewer for each unit of their height: the least, wherever they stand.</summary>
    public const float Usual = 0.42f;

    /// <summary>The least ratio of height seen to depth seen. Near the lower edge of the picture things have to lean further to keep it.</summary>
    public const float Front = 0.90f;

    private const float FlatPitch = 30, SteepPitch = 67;

    /// <summary>How much of it a camera of this pitch needs, 0 to 1: one that looks from the side sees fronts anyway.</summary>
    public static float For(float pitch) => Num.Clamp01((pitch - FlatPitch) / (SteepPitch - FlatPitch));

    /// <summary>How far something at this place moves away from the viewer for each unit of its height.</summary>
    /// <param name="place">In the world.</param>
    /// <param name="eye">The place of the camera.</param>
    /// <param name="ahead">The camera's way over the ground, of length 1.</param>
    /// <param name="strength">See <see cref="For"/>.</param>
    public static float At(Vector3 place, Vector3 eye, Vector3 ahead, float strength) =>
        strength <= 0 || eye.Y <= 0 ? 0 : strength * (Usual + MathF.Max(0, Front - Usual - Vector3.Dot(place - eye, ahead) / eye.Y));

    /// <summary>Where a point of something that stands is shown.</summary>
    public static Vector3 Of(Vector3 point, Vector3 eye, Vector3 ahead, float strength) =>
        point + ahead * (At(point, eye, ahead, strength) * point.Y);
}
