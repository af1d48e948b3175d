namespace Client;

/// <summary>Scales a picture so that it covers the whole screen, whatever its shape.</summary>
public sealed class AutoBackgroundScaler : Component
{
    /// <summary>Width of the canvas on usual screens, which are higher than wide.</summary>
    private const float DefaultWidth = 1440;

    private bool isFitted;

    /// <summary>Size of the picture in pixels.</summary>
    public Vector2 TextureOriginSize = new(1024, 1024);

    /// <summary>Whether to scale the element with all its children, instead of changing only its size.</summary>
    public bool ChangeScale;

    /// <summary>Whether to cover only the usual width. Wider screens then show what lies beside the picture.</summary>
    public bool FixedWidth;

    /// <summary>Returns the scale at which a picture covers a target. The resulting size is rounded up to whole units.</summary>
    public static Vector2 Cover(Vector2 picture, Vector2 target)
    {
        if (picture.X / picture.Y > target.X / target.Y)
        {
            var scaleY = MathF.Ceiling(target.Y) / picture.Y;
            return new Vector2(MathF.Ceiling(picture.X * scaleY) / picture.X, scaleY);
        }
        var scaleX = MathF.Ceiling(target.X) / picture.X;
        return new Vector2(scaleX, MathF.Ceiling(picture.Y * scaleX) / picture.Y);
    }

    protected override void WhenEnabled()
    {
        if (isFitted) return;
        isFitted = true;
        Fit();
    }

    private void Fit()
    {
        if (Object.GetInParents<UICanvas>() is not { } canvas) return;
        var canvasSize = canvas.Element.Size;
        var scale = Cover(TextureOriginSize, FixedWidth ? canvasSize with { X = DefaultWidth } : canvasSize);
        if (ChangeScale) Transform.LocalScale = new Vector3(scale, 1);
        else this.Element.Size = TextureOriginSize * scale;
    }
}
