namespace Engine;

/// <summary>
/// A position and settings for the main camera, see <see cref="CameraDirector"/>. It follows a target at an offset, or stays where its object is.
/// It always looks in the direction of its object.
/// </summary>
public sealed class VirtualCamera : Component
{
    /// <summary>Maximum number of units from the target to the middle of the view: to the side, and along the view.</summary>
    private const float MaxOffsetX = 2.1f, MaxOffsetZ = 3;

    /// <summary>How quickly the view moves to a new middle: in a second it covers all but a twentieth of the way.</summary>
    private const float Speed = 3;

    /// <summary>Maximum number of units between camera and target.</summary>
    private const float MaxDistance = 35;

    /// <summary>Units that stay free beside the outermost members of a group.</summary>
    private const float GroupMargin = 1;

    /// <summary>Share of the upper half of the screen that is free of bars and banners.</summary>
    private const float FreeAbove = 0.6f;

    private static readonly List<VirtualCamera> Active = [];

    /// <summary>Offset from the target to the middle of the view, before <see cref="Yaw"/> turns it.</summary>
    private Vector3 middleOffset;

    /// <summary>Factor by which the camera is farther away than <see cref="Offset"/> says.</summary>
    private float distanceFactor = 1;

    /// <summary>Target that is kept in view. Without one the camera stands still.</summary>
    public Transform? Follow;

    /// <summary>
    /// A second target. The view moves towards it, but only so far that the first one stays well visible. If it is a <see cref="TargetGroup"/>, the
    /// camera also draws back until all members fit into the width of the view.
    /// </summary>
    public Transform? SecondTarget;

    /// <summary>Offset from the target to the camera, before <see cref="Yaw"/> turns it.</summary>
    public Vector3 Offset;

    /// <summary>Rotation of the offset around the target, in degrees.</summary>
    public float Yaw;

    /// <summary>The active camera with the highest priority is shown.</summary>
    public int Priority;

    public float FieldOfView = 50;

    /// <summary>Height of the view in units, for a camera without perspective; 0 for one with perspective.</summary>
    public float ViewHeight;

    /// <summary>Minimum width of the view in units, for a camera without perspective: narrow windows show more above and below instead.</summary>
    public float MinWidth;

    /// <summary>Units around a single second target that must be visible: the camera draws back until they are. 0 turns this off.</summary>
    public float RoomBeside;

    /// <summary>How far everything is moved to the right and up in the view, as a share of the view's size.</summary>
    public Vector2 LensShift;

    /// <summary>Strength of the camera shake: 0 for none, 1 for a heavy blow.</summary>
    public float Noise;

    internal static List<VirtualCamera> All => Active;

    /// <summary>Height of the view in units: enlarged where a narrow window needs it for <see cref="MinWidth"/>; 0 with perspective.</summary>
    internal float FittedViewHeight => ViewHeight > 0 ? MathF.Max(ViewHeight, MinWidth * Device.ScreenSize.Y / Device.ScreenSize.X) : 0;

    /// <summary>Whether the main camera jumps here in this frame instead of gliding.</summary>
    internal bool Jumps { get; set; }

    /// <summary>Puts this camera at its target at once. If the main camera shows this view, it jumps too.</summary>
    public void Snap()
    {
        Place(jumps: true);
        Jumps = true;
    }

    /// <param name="jumps">Whether the camera is at its new position at once instead of gliding there.</param>
    internal void Place(bool jumps)
    {
        if (Follow.OrNull() is not { } target) return;
        var rotation = Quaternion.CreateFromAxisAngle(Vector3.UnitY, Yaw * (MathF.PI / 180));
        var share = jumps ? 1 : 1 - MathF.Exp(-Speed * Clock.Delta);
        var (middle, distance) = ShowBothTargets(target.Position, rotation);
        middleOffset = Vector3.Lerp(middleOffset, middle, share);
        distanceFactor = float.Lerp(distanceFactor, distance, share);
        Transform.Position = target.Position + Vector3.Transform(Offset * distanceFactor + middleOffset, rotation);
    }

    /// <summary>Returns the offset from the target to the middle of the view, and the factor by which the camera draws back, to show both targets.</summary>
    private (Vector3 Middle, float Distance) ShowBothTargets(Vector3 target, Quaternion rotation)
    {
        if (SecondTarget.OrNull() is not { } other) return (default, 1);
        // Half the height and half the width of the view, where the target is.
        var halfHeight = Offset.Length() * MathF.Tan(FieldOfView / 2 * (MathF.PI / 180));
        var halfWidth = halfHeight * Device.ScreenSize.X / Device.ScreenSize.Y;
        var offset = Vector3.Transform(other.Position - target, Quaternion.Inverse(rotation));
        var distance = 1f;
        if (RoomBeside > 0)
        {
            var neededX = (MathF.Abs(offset.X) + RoomBeside) / (MaxOffsetX + halfWidth);
            var neededZ = (MathF.Abs(offset.Z) + RoomBeside) / (MaxOffsetZ + halfHeight * FreeAbove);
            distance = Limit(MathF.Max(neededX, neededZ));
        }
        var maxX = MaxOffsetX * distance;
        var maxZ = MaxOffsetZ * distance;
        var middle = new Vector3(Math.Clamp(offset.X / 2, -maxX, maxX), 0, Math.Clamp(offset.Z / 2, -maxZ, maxZ));
        return other.Object.Get<TargetGroup>() is { } group
            ? (middle, Limit((group.ReachFrom(target + Vector3.Transform(middle, rotation), Transform.Right) + GroupMargin) / halfWidth))
            : (middle, distance);

        float Limit(float wanted) => Math.Clamp(wanted, 1, MaxDistance / Offset.Length());
    }

    protected internal override void WhenEnabled() => Active.Add(this);

    protected internal override void WhenDisabled() => Active.Remove(this);
}
