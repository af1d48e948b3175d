namespace Engine;

/// <summary>The picture behind the world: it fills the window and moves a little with the camera.</summary>
public sealed class Sky : Component
{
    /// <summary>How much larger than the window it is, and how far it moves for each unit of the camera's way.</summary>
    private const float Size = 1.12f, Pace = 0.0025f;

    private static readonly List<Sky> Known = [];

    private ContentHandle<Picture>? picture;

    /// <summary>Its address.</summary>
    public string Picture = "";

    /// <summary>The world covers it in a square of this half size round the origin; 0 where it always shows.</summary>
    public float Covered;

    internal static Sky? Current => Known.Count > 0 ? Known[0] : null;

    internal void Show(FrameView view, SceneCamera camera)
    {
        if (picture?.Result is null || Covered > 0 && IsCovered(camera)) return;
        var aside = new Vector3(view.Ahead.Z, 0, -view.Ahead.X);
        var shift = new Vector2(Vector3.Dot(view.Eye, aside), Vector3.Dot(view.Eye, view.Ahead)) * Pace;
        var room = new Vector2((1 - 1 / Size) / 2);
        view.Sky = picture.Result;
        view.SkyPlace = new Vector4(room + Vector2.Clamp(shift, -room, room), 1 / Size, 1 / Size);
    }

    protected internal override void WhenCreated() => picture = ContentStore.LoadNow<Picture>(Picture);

    protected internal override void WhenDestroyed() => picture?.Release();

    protected internal override void WhenEnabled() => Known.Add(this);

    protected internal override void WhenDisabled() => Known.Remove(this);

    private bool IsCovered(SceneCamera camera)
    {
        for (var corner = 0; corner < 4; corner++)
        {
            var (from, way) = camera.ViewportRay(new Vector2(corner & 1, corner >> 1));
            if (way.Y >= 0) return false;
            var at = from - way * (from.Y / way.Y);
            if (MathF.Abs(at.X) > Covered || MathF.Abs(at.Z) > Covered) return false;
        }
        return true;
    }
}
