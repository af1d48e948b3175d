namespace Client;

/// <summary>A piece of a circle, seen from the unit.</summary>
public sealed class WarningPieItem : WarningSphereItem
{
    private const float Radians = MathF.PI / 180;

    /// <summary>Angles in degrees from the right over the front.</summary>
    public void DoCheck(float radius, float startAngle, float endAngle, Vector3 offset, EEffectFollowType follow)
    {
        (Disc.StartAngle, Disc.EndAngle) = (startAngle * Radians, endAngle * Radians);
        (DiscAnim.StartAngle, DiscAnim.EndAngle) = (Disc.StartAngle, Disc.EndAngle);
        Set(radius, offset, follow);
    }
}
