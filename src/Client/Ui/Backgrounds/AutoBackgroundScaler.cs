namespace Client;

/// <summary>Makes a picture as large as it takes to cover the screen, whatever its shape.</summary>
public sealed class AutoBackgroundScaler : Component
{
    /// <summary>Width of the canvas on screens as the game is made for.</summary>
    private const float UsualWidth = 1440;

    private bool isFitted;

    /// <summary>Of the picture, in its own pixels.</summary>
    public Vector2 TextureOriginSize = new(1024, 1024);

    /// <summary>Scales the whole element, with all that stands on the picture.</summary>
    public bool ChangeScale;

    /// <summary>Covers the usual width only: broader screens show more beside it.</summary>
    public bool FixedWidth;

    /// <summary>The scale at which a picture covers a target, in whole units.</summary>
    public static Vector2 Cover(Vector2 picture, Vector2 target)
    {
        if (picture.X / picture.Y > target.X / target.Y)
        {
            var high = MathF.Ceiling(target.Y) / picture.Y;
            return new Vector2(MathF.Ceiling(picture.X * high) / picture.X, high);
        }
        var wide = MathF.Ceiling(target.X) / picture.X;
        return new Vector2(wide, MathF.Ceiling(picture.Y * wide) / picture.Y);
    }

    protected override void WhenEnabled()
    {
        if (isFitted) return;
        isFitted = true;
        Scaler();
    }

    private void Scaler()
    {
        if (Object.GetInParents<UICanvas>() is not { } canvas) return;
        var room = canvas.Element.Size;
        var scale = Cover(TextureOriginSize, FixedWidth ? room with { X = UsualWidth } : room);
        if (ChangeScale) Transform.LocalScale = new Vector3(scale, 1);
        else this.Element.Size = TextureOriginSize * scale;
    }
}
