namespace Client;

/// <summary>A warning mark in the shape of a sector of a circle around the unit.</summary>
public sealed class WarningPieItem : WarningSphereItem
{
    private const float RadiansPerDegree = MathF.PI / 180;

    /// <summary>Sets the size and position of the mark. Angles are in degrees, counted from the unit's right side towards its front.</summary>
    public void DoCheck(float radius, float startAngle, float endAngle, Vector3 offset, EEffectFollowType follow)
    {
        Disc.StartAngle = startAngle * RadiansPerDegree;
        Disc.EndAngle = endAngle * RadiansPerDegree;
        DiscAnim.StartAngle = Disc.StartAngle;
        DiscAnim.EndAngle = Disc.EndAngle;
        Set(radius, offset, follow);
    }
}
