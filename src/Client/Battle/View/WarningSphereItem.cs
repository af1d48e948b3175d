namespace Client;

/// <summary>A circle.</summary>
public class WarningSphereItem : WarningItem
{
    private Vector3 offset;
    private EEffectFollowType follow;

    public DiscMark Disc = null!, DiscAnim = null!;

    /// <summary>Blows go along with their unit: what stays in its place is thrown there.</summary>
    protected override bool IsThrown => follow == EEffectFollowType.Once;

    /// <summary>The offset of a circle that stays is a place in the world.</summary>
    public void DoCheck(float radius, Vector3 offset, EEffectFollowType follow)
    {
        Set(radius, offset, follow);
        if (follow == EEffectFollowType.Once) SetPositionAndRotation(offset, Quaternion.Identity);
    }

    protected void Set(float radius, Vector3 offset, EEffectFollowType follow)
    {
        (Disc.Radius, this.offset, this.follow) = (radius, offset, follow);
        PlaceAtOwner(offset, default);
    }

    protected override void Grow(float share) => DiscAnim.Radius = Disc.Radius * share;

    protected override void Follow(BattleEntity unit)
    {
        if (follow == EEffectFollowType.Once) return;
        Transform.Position = unit.Transform.TransformPoint(offset);
        if (follow == EEffectFollowType.PosAndRot) Transform.Rotation = unit.Transform.Rotation;
    }
}
