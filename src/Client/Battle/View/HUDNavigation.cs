namespace Client;

/// <summary>An arrow at the edge of the screen that points to a unit outside the screen, or to a place.</summary>
public sealed class HUDNavigation : PoolItemBase
{
    /// <summary>Distance from the lower edge, measured like <see cref="IndicatorOffscreenBorder"/>: arrows stay above the sticks and buttons.</summary>
    private const float BorderAboveSticks = 1.04f;

    private BattleEntity? owner;
    private Vector3 position;

    public UIElement OffscreenPointer = null!;
    public UIImage Arrow = null!;

    /// <summary>Distance from the edges, as a share of half the shorter side of the screen.</summary>
    public float IndicatorOffscreenBorder = 0.36f;

    public void Init(BattleEntity owner)
    {
        this.owner = owner;
        var isBlue = LevelTraits.Now.HasSides ? owner.GetTeam() == ETeam.Blue : owner.Camp == EUnitCamp.FRIEND;
        Arrow.Picture = owner.IsBoss ? "icon/arrow/boss" : isBlue ? "icon/arrow/blue" : "icon/arrow/red";
    }

    public void Init(Vector3 position, string picture)
    {
        this.position = position;
        Arrow.Picture = picture;
    }

    public override void OnDespawned()
    {
        SetVisible(false);
        owner = null;
    }

    public void SetVisible(bool visible) => OffscreenPointer.SetActive(visible);

    public override bool OnUpdate(float delta)
    {
        if (SceneCamera.Main is not { } camera || owner is { IsAlive: false }) return true;
        var middle = Device.ScreenSize / 2;
        var seen = camera.WorldToScreen(owner?.Root.Position ?? position);
        var offset = new Vector2(seen.X, seen.Y) - middle;
        if (seen.Z < 0) offset = -offset;
        var isAway = owner is null ? seen.Z < 0 || MathF.Abs(offset.X) > middle.X || MathF.Abs(offset.Y) > middle.Y : owner is { InView: false, IsDead: false };
        SetVisible(isAway);
        if (!isAway) return true;

        UIPlacement.Put(Transform, middle + ToEdge(offset, middle), WindowManager.RootNavigation);
        OffscreenPointer.EulerAngles = new Vector3(0, 0, MathF.Atan2(offset.Y, offset.X) * (180 / MathF.PI) - 90);
        return true;
    }

    /// <summary>Shortens or extends a direction from the middle of the screen, so that it ends on the frame along which arrows move.</summary>
    private Vector2 ToEdge(Vector2 offset, Vector2 halfSize)
    {
        var below = offset.Y < 0 && LevelTraits.Now.IsSteered ? BorderAboveSticks : IndicatorOffscreenBorder;
        var room = halfSize - MathF.Min(halfSize.X, halfSize.Y) * new Vector2(IndicatorOffscreenBorder, below);
        var steps = MathF.Max(MathF.Abs(offset.X) / MathF.Max(room.X, 1), MathF.Abs(offset.Y) / MathF.Max(room.Y, 1));
        return steps > 0 ? offset / steps : default;
    }
}
