namespace Engine;

/// <summary>
/// A view that the main camera can take: from behind and above a target, or fixed where its object stands. The turn is always its object's own.
/// </summary>
public sealed class VirtualCamera : Component
{
    /// <summary>How far it goes from its target to the side and along its view, and how fast.</summary>
    private const float MostAside = 2.1f, MostAlong = 3, Speed = 3;

    /// <summary>How many times its distance it draws back to at most, and the room beside whoever stands at the edge then.</summary>
    private const float MostBack = 1.6f, Edge = 1;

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

    /// <summary>So far round its target it shows the ground, if it need not draw back too much for that.</summary>
    public float Reach;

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
        Place();
        Jumps = true;
    }

    internal void Place()
    {
        if (Follow.OrNone() is not { } target) return;
        var turn = Quaternion.CreateFromAxisAngle(Vector3.UnitY, Yaw * (MathF.PI / 180));
        var share = 1 - MathF.Exp(-Speed * Clock.Delta);
        aside = Vector3.Lerp(aside, FindMiddle(target.Position, turn), share);
        back = float.Lerp(back, FindDistance(target.Position + Vector3.Transform(aside, turn)), share);
        Transform.Position = target.Position + Vector3.Transform(Offset * MathF.Max(back, DistanceFor(Reach)) + aside, turn);
    }

    private float FindDistance(Vector3 middle) =>
        Beside.OrNone()?.Object.Get<TargetGroup>() is { } group ? DistanceFor(group.ReachFrom(middle, Transform.Right)) : 1;

    private float DistanceFor(float reach)
    {
        var seen = Offset.Length() * MathF.Tan(FieldOfView * (MathF.PI / 360)) * Device.ScreenSize.X / Device.ScreenSize.Y;
        return Math.Clamp((reach + Edge) / seen, 1, MostBack);
    }

    private Vector3 FindMiddle(Vector3 target, Quaternion turn)
    {
        if (Beside.OrNone() is not { } other) return default;
        var half = Vector3.Transform(other.Position - target, Quaternion.Inverse(turn)) / 2;
        return new Vector3(Math.Clamp(half.X, -MostAside, MostAside), 0, Math.Clamp(half.Z, -MostAlong, MostAlong));
    }

    protected internal override void WhenEnabled() => Known.Add(this);

    protected internal override void WhenDisabled() => Known.Remove(this);
}
