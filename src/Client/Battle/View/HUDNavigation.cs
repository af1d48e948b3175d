namespace Client;

/// <summary>An arrow at the edge of the screen that points to a unit or a position outside the screen.</summary>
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
        var centre = Device.ScreenSize / 2;
        var screenPosition = camera.WorldToScreen(owner?.Root.Position ?? position);
        var offset = new Vector2(screenPosition.X, screenPosition.Y) - centre;
        var isBehind = screenPosition.Z < 0;
        if (isBehind) offset = -offset;
        var isOutside = owner is null
            ? isBehind || MathF.Abs(offset.X) > centre.X || MathF.Abs(offset.Y) > centre.Y
            : owner is { InView: false, IsDead: false };
        SetVisible(isOutside);
        if (!isOutside) return true;

        UIPlacement.Put(Transform, centre + ToEdge(offset, centre), WindowManager.RootNavigation);
        OffscreenPointer.EulerAngles = new Vector3(0, 0, MathF.Atan2(offset.Y, offset.X) * (180 / MathF.PI) - 90);
        return true;
    }

    /// <summary>Shortens or extends a direction from the middle of the screen, so that it ends on the rectangle along which arrows move.</summary>
    private Vector2 ToEdge(Vector2 offset, Vector2 halfSize)
    {
        var verticalBorder = offset.Y < 0 && LevelTraits.Now.IsSteered ? BorderAboveSticks : IndicatorOffscreenBorder;
        var halfArea = halfSize - MathF.Min(halfSize.X, halfSize.Y) * new Vector2(IndicatorOffscreenBorder, verticalBorder);
        var ratio = MathF.Max(MathF.Abs(offset.X) / MathF.Max(halfArea.X, 1), MathF.Abs(offset.Y) / MathF.Max(halfArea.Y, 1));
        return ratio > 0 ? offset / ratio : default;
    }
}
