namespace Engine;

/// <summary>The picture behind the world. It fills the window and moves a little with the camera.</summary>
public sealed class Sky : Component
{
    /// <summary>How far the picture moves for each unit that the camera moves, as a share of its own size.</summary>
    private const float MovePerUnit = 0.0025f;

    private static readonly List<Sky> Active = [];

    private ContentHandle<Sprite>? sprite;
    private AtlasImage? painted;
    private Vector2 paintedFor;

    /// <summary>Address of the picture.</summary>
    public string Picture = "";

    /// <summary>Size of the picture compared with the window. A picture of size 1 has no room to move.</summary>
    public float Size = 1.12f;

    /// <summary>Half the side of a square of ground around the origin: the sky is not drawn while the camera sees only that. 0 draws it always.</summary>
    public float Covered;

    internal static Sky? Current => Active.Count > 0 ? Active[0] : null;

    internal void Show(FrameView view, SceneCamera camera)
    {
        if (sprite?.Result is not { } shown || Covered > 0 && IsCovered(camera)) return;
        if (painted is null or { IsFreed: true } || paintedFor != Device.ScreenSize) painted = Paint(shown);
        view.Sky = painted.Use();

        var right = new Vector3(view.Ahead.Z, 0, -view.Ahead.X);
        var movement = new Vector2(Vector3.Dot(view.Eye, right), Vector3.Dot(view.Eye, view.Ahead)) * MovePerUnit;
        // Share of the picture that is hidden on each side while the camera is in the middle.
        var margin = new Vector2((1 - 1 / Size) / 2);
        Vector2 pageSize = new(view.Sky.Width, view.Sky.Height), imageSize = new(painted.Width, painted.Height);
        var corner = (new Vector2(painted.X, painted.Y) + (margin + Vector2.Clamp(movement, -margin, margin)) * imageSize) / pageSize;
        view.SkyArea = new Vector4(corner, imageSize.X / pageSize.X / Size, imageSize.Y / pageSize.Y / Size);
    }

    protected internal override void WhenCreated() => sprite = ContentStore.LoadNow<Sprite>(Picture);

    protected internal override void WhenDestroyed() => sprite?.Release();

    protected internal override void WhenEnabled() => Active.Add(this);

    protected internal override void WhenDisabled() => Active.Remove(this);

    private AtlasImage Paint(Sprite shown)
    {
        paintedFor = Device.ScreenSize;
        int width = (int)paintedFor.X, height = (int)paintedFor.Y;
        return Atlas.Get((shown, width, height), width, height, bleed: 0, canvas => shown.Paint(canvas, width, height, Tone.None, covers: true));
    }

    private bool IsCovered(SceneCamera camera)
    {
        for (var corner = 0; corner < 4; corner++)
        {
            var (origin, direction) = camera.ViewportRay(new Vector2(corner & 1, corner >> 1));
            if (direction.Y >= 0) return false;
            var groundPosition = origin - direction * (origin.Y / direction.Y);
            if (MathF.Abs(groundPosition.X) > Covered || MathF.Abs(groundPosition.Z) > Covered) return false;
        }
        return true;
    }
}
