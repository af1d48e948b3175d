namespace Client;

/// <summary>A warning mark in the shape of a circle.</summary>
public class WarningSphereItem : WarningItem
{
    private Vector3 offset;
    private EEffectFollowType follow;

    public DiscMark Disc = null!, DiscAnim = null!;

    /// <summary>Marks of blows move with their unit. A mark that does not move warns of a bullet that will land there.</summary>
    protected override bool IsThrown => follow == EEffectFollowType.Once;

    /// <summary>Sets the size and position of the mark. If the circle does not follow its unit, the offset is a position in the world.</summary>
    public void DoCheck(float radius, Vector3 offset, EEffectFollowType follow)
    {
        Set(radius, offset, follow);
        if (follow == EEffectFollowType.Once) SetPositionAndRotation(offset, Quaternion.Identity);
    }

    protected void Set(float radius, Vector3 offset, EEffectFollowType follow)
    {
        Disc.Radius = radius;
        this.offset = offset;
        this.follow = follow;
        PlaceAtOwner(offset, rotation: default);
    }

    protected override void Grow(float share) => DiscAnim.Radius = Disc.Radius * share;

    protected override void Follow(BattleEntity unit)
    {
        if (follow == EEffectFollowType.Once) return;
        Transform.Position = unit.Transform.TransformPoint(offset);
        if (follow == EEffectFollowType.PosAndRot) Transform.Rotation = unit.Transform.Rotation;
    }
}
