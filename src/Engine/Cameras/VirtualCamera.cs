namespace Engine;

/// <summary>
/// A view that the main camera can take: from behind and above a target, or fixed where its object stands. The turn is always its object's own.
/// </summary>
public sealed class VirtualCamera : Component
{
    /// <summary>How far it goes from its target to the side and along its view, and how fast.</summary>
    private const float MostAside = 2.1f, MostAlong = 3, Speed = 3;

    /// <summary>How far from its target it draws back to at most, and the room beside whoever stands at the edge then.</summary>
    private const float Farthest = 35, Edge = 1;

    /// <summary>So much of the picture above its middle is free of bars and banners.</summary>
    private const float FreeAbove = 0.6f;

    private static readonly List<VirtualCamera> Known = [];

    /// <summary>From its target, before its yaw.</summary>
    private Vector3 aside;

    private float back = 1;

    /// <summary>What it keeps in view; without one it stands still.</summary>
    public Transform? Follow;

    /// <summary>
    /// Whom it wants to show too: it moves between both, as far as its target stays well in the picture. From a group it draws back until all
    /// of them are seen.
    /// </summary>
    public Transform? Beside;

    /// <summary>From the target to the camera at yaw 0.</summary>
    public Vector3 Offset;

    /// <summary>Turns the offset about the target, in degrees.</summary>
    public float Yaw;

    /// <summary>The highest one is shown.</summary>
    public int Priority;

    public float FieldOfView = 50;

    /// <summary>So many units from bottom to top, without perspective; 0 for a view with perspective.</summary>
    public float ViewHeight;

    /// <summary>Without perspective, at least so many units are seen from side to side: narrow windows show more above and below.</summary>
    public float LeastWidth;

    /// <summary>The view draws back from a single one beside its target, too, until so much round him is seen; 0: it does not.</summary>
    public float RoomBeside;

    /// <summary>Moves the picture by this part of its size, right and up.</summary>
    public Vector2 LensShift;

    /// <summary>How much the view trembles; 1 is a blow.</summary>
    public float Noise;

    internal static List<VirtualCamera> All => Known;

    /// <summary>Units from bottom to top in the window as it is; 0 with perspective.</summary>
    internal float SeenHeight => ViewHeight > 0 ? MathF.Max(ViewHeight, LeastWidth * Device.ScreenSize.Y / Device.ScreenSize.X) : 0;

    /// <summary>The view must not travel to its target but be there.</summary>
    internal bool Jumps { get; set; }

    /// <summary>Goes to its target at once; when it is the one that is shown, the picture jumps too.</summary>
    public void Snap()
    {
        Place(isAtOnce: true);
        Jumps = true;
    }

    /// <param name="isAtOnce">It does not glide to where it shows both its target and the other.</param>
    internal void Place(bool isAtOnce)
    {
        if (Follow.OrNone() is not { } target) return;
        var turn = Quaternion.CreateFromAxisAngle(Vector3.UnitY, Yaw * (MathF.PI / 180));
        var share = isAtOnce ? 1 : 1 - MathF.Exp(-Speed * Clock.Delta);
        var (middle, distance) = FindBoth(target.Position, turn);
        aside = Vector3.Lerp(aside, middle, share);
        back = float.Lerp(back, distance, share);
        Transform.Position = target.Position + Vector3.Transform(Offset * back + aside, turn);
    }

    /// <summary>From the target to the middle of the picture, and how many times its distance it draws back.</summary>
    private (Vector3 Middle, float Back) FindBoth(Vector3 target, Quaternion turn)
    {
        if (Beside.OrNone() is not { } other) return (default, 1);
        var height = Offset.Length() * MathF.Tan(FieldOfView * (MathF.PI / 360));
        var width = height * Device.ScreenSize.X / Device.ScreenSize.Y;
        var way = Vector3.Transform(other.Position - target, Quaternion.Inverse(turn));
        var distance = RoomBeside > 0
            ? Limit(MathF.Max((MathF.Abs(way.X) + RoomBeside) / (MostAside + width), (MathF.Abs(way.Z) + RoomBeside) / (MostAlong + height * FreeAbove)))
            : 1;
        var (mostAside, mostAlong) = (MostAside * distance, MostAlong * distance);
        var middle = new Vector3(Math.Clamp(way.X / 2, -mostAside, mostAside), 0, Math.Clamp(way.Z / 2, -mostAlong, mostAlong));
        return other.Object.Get<TargetGroup>() is { } group
            ? (middle, Limit((group.ReachFrom(target + Vector3.Transform(middle, turn), Transform.Right) + Edge) / width))
            : (middle, distance);

        float Limit(float wanted) => Math.Clamp(wanted, 1, Farthest / Offset.Length());
    }

    protected internal override void WhenEnabled() => Known.Add(this);

    protected internal override void WhenDisabled() => Known.Remove(this);
}
