/*
 * Draws a strip in two layers: DoCheck sizes the outline and places it, then each base-class
 * update stretches the inner line and lets Follow move the mark. Trigger must run before DoCheck,
 * which places the mark through the owner set there.
 */
namespace Client;

/// <summary>A warning mark in the shape of a strip, which starts at the unit.</summary>
public sealed class WarningLineItem : WarningItem
{
    private Vector3 posOffset, rotOffset;
    private EWarningFollowType follow;

    public LineMark Line = null!, LineAnim = null!;

    /// <summary>Sets the size and position of the mark.</summary>
    public void DoCheck(float distance, float width, Vector3 posOffset, Vector3 rotOffset, EWarningFollowType follow)
    {
        this.posOffset = posOffset;
        this.rotOffset = rotOffset;
        this.follow = follow;
        Line.Thickness = width;
        LineAnim.Thickness = width;
        Line.End = new Vector3(0, distance, 0);
        PlaceAtOwner(posOffset, rotOffset);
    }

    /// <summary>
    /// With a distance of 8 and a share of 0.25, the inner line ends at (0, 2, 0).
    /// </summary>
    protected override void Grow(float share) => LineAnim.End = Line.End * share;

    protected override void Follow(BattleEntity unit)
    {
        if (follow == EWarningFollowType.Once) return;
        var position = unit.Transform.TransformPoint(posOffset);
        // Pos takes rotOffset as a world rotation, though the position offset still turns with the
        // unit. The remaining types aim from the mark at the target, ignoring rotOffset, and keep
        // the last rotation without one.
        SetPositionAndRotation(position, follow switch
        {
            EWarningFollowType.PosAndRot => Transform.ToRotation(unit.Transform.EulerAngles + rotOffset),
            EWarningFollowType.Pos => Transform.ToRotation(rotOffset),
            _ when unit.GetTarget() is { } target => Transform.LookRotation(target.Transform.Position - position),
            _ => Transform.Rotation,
        });
    }
}
