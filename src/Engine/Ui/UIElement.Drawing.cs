namespace Engine;

// How an element looks. Its painted surface is kept until style, tone or size change.
public sealed partial class UIElement
{
    [Copied]
    private string style = "", ownLook = "", state = "";

    [Copied]
    private string? tone;

    private Look? look;

    /// <summary>Value of <see cref="Styles.Version"/> for which the look is correct.</summary>
    private int lookVersion;
    private AtlasImage? surfaceImage;
    private (Surface? Surface, int Width, int Height) surfaceImageFor;

    /// <summary>Names of the element's styles, separated by blanks; later ones win.</summary>
    public string Style
    {
        get => style;
        set => Change(ref style, value);
    }

    /// <summary>Tone for the styles of the element and of everything in it. Null takes the tone of its styles, or else that of the parent.</summary>
    public string? Tone
    {
        get => tone;
        set => Change(ref tone, value);
    }

    /// <summary>State such as "on" or "off". A style "tab" is then followed by "tab-on", if that exists.</summary>
    internal string State
    {
        get => state;
        set => Change(ref state, value);
    }

    /// <summary>Attributes of the look that the element sets itself, each as "name=value;". They win over its styles, except those of its state.</summary>
    internal string OwnLook
    {
        get => ownLook;
        set => Change(ref ownLook, value);
    }

    internal Look Look
    {
        get
        {
            if (look is not null && lookVersion == Styles.Version) return look;
            lookVersion = Styles.Version;
            return look = Styles.LookOf(style, state, ownLook, tone is null ? null : Styles.ToneOf(tone), ParentElement?.Look.Tone);
        }
    }

    /// <summary>Pixels for one canvas unit where nothing is scaled.</summary>
    internal float Density
    {
        get
        {
            for (var ancestor = this; ancestor is not null; ancestor = ancestor.ParentElement)
            {
                if (ancestor.Canvas is { } canvas) return canvas.Density;
            }
            return UICanvas.DefaultDensity;
        }
    }

    /// <summary>Scale round the middle of a button, below 1 while it is pressed.</summary>
    internal float PressScale { get; set; } = 1;

    /// <summary>Returns the matrix from the element's canvas units to pixels of the window.</summary>
    /// <param name="parentMatrix">The same matrix of the parent.</param>
    internal Matrix3x2 WindowMatrix(in Matrix3x2 parentMatrix)
    {
        var matrix = WindowMatrixOf(this, parentMatrix);
        return PressScale == 1 ? matrix : Matrix3x2.CreateScale(PressScale, (new Vector2(0.5f) - pivot) * area) * matrix;
    }

    /// <summary>Returns the matrix from an object's own units to pixels of the window. The object need not be an element.</summary>
    internal static Matrix3x2 WindowMatrixOf(Transform transform, in Matrix3x2 parentMatrix)
    {
        Vector3 position = transform.LocalPosition, scale = transform.LocalScale;
        var rotation = transform.LocalRotation;
        if (rotation.IsIdentity) return new Matrix3x2(scale.X, 0, 0, scale.Y, position.X, position.Y) * parentMatrix;
        Vector3 right = Vector3.Transform(Vector3.UnitX, rotation) * scale.X, up = Vector3.Transform(Vector3.UnitY, rotation) * scale.Y;
        return new Matrix3x2(right.X, right.Y, up.X, up.Y, position.X, position.Y) * parentMatrix;
    }

    /// <summary>
    /// Rectangle in which presses hit the element. It is empty if the element shows nothing, does not listen and does not block presses.
    /// Elements that can be pressed are hit within at least 120 units in both directions, because fingers need room.
    /// </summary>
    internal Rect HitArea
    {
        get
        {
            const float min = 120;
            var rect = Rect;
            var isVisible = Image is not null || Text is not null || Look.Surface is { } surface && !Shapes.IsLight(surface.Shape);
            var nowhere = new Rect(float.NaN, 0, 0, 0);
            if (!Blocks && !isVisible && !Pointers.Listens(Object)) return nowhere;
            if (!Pointers.Handles(Object, PointerKind.Click) && !Pointers.Handles(Object, PointerKind.Press)) return rect;
            float width = MathF.Max(0, min - rect.Width), height = MathF.Max(0, min - rect.Height);
            return new Rect(rect.X - width / 2, rect.Y - height / 2, rect.Width + width, rect.Height + height);
        }
    }

    internal void Draw(UIBatch batch)
    {
        var currentLook = Look;
        var image = Image is { Enabled: true } ? Image : null;
        batch.SetMaterial(image?.Material);
        if (currentLook.Surface is { } surface) DrawSurface(batch, surface, image);
        image?.Draw(batch, currentLook);
        batch.SetMaterial(null);
        if (Text is { Enabled: true }) Text.Draw(batch, currentLook);
    }

    private void DrawSurface(UIBatch batch, Surface surface, UIImage? image)
    {
        var box = batch.Box;
        var density = batch.Density;
        var colour = image?.Colour ?? Colours.White;
        if (surface.Shape is not null || image?.Fill == Fill.Round || 2 * surface.Radius * density > box.Width)
        {
            DrawWhole(batch, surface, image, box, colour);
            return;
        }
        if (image is { Fill: not Fill.None, Sprite: null } && !image.Cut(ref box, density)) return;

        // Painted once for each height and then stretched sideways. High surfaces are stretched in both directions.
        var height = (int)MathF.Round(box.Height);
        var isTall = height > Surface.MaxExactHeight * density;
        const float stretchedPart = 16;
        var paintedWidth = (int)MathF.Ceiling((2 * surface.Corner + stretchedPart) * density);
        var paintedHeight = isTall ? (int)MathF.Ceiling(Surface.MaxExactHeight * density) : height;
        var painted = PaintSurface(surface, paintedWidth, paintedHeight, density);
        var corner = MathF.Round(surface.Corner * density);
        batch.DrawStretched(painted, box, painted.Bleed + MathF.Min(corner, box.Width / 2), isTall ? painted.Bleed + corner : 0, colour);
    }

    /// <summary>Draws shapes and round surfaces, which are painted in their exact size. Only large lights and backgrounds are stretched.</summary>
    private void DrawWhole(UIBatch batch, Surface surface, UIImage? image, Rect box, Vector4 colour)
    {
        int width = (int)MathF.Round(box.Width), height = (int)MathF.Round(box.Height);
        if (width < 1 || height < 1) return;
        var scale = Shapes.PaintScaleOf(surface.Shape, Math.Max(width, height));
        var painted = PaintSurface(surface, (int)MathF.Ceiling(width * scale), (int)MathF.Ceiling(height * scale), batch.Density * scale);
        if (image is null) batch.Draw(painted, box, colour);
        else image.Draw(batch, painted, box, colour);
    }

    private AtlasImage PaintSurface(Surface surface, int width, int height, float density)
    {
        if (surfaceImage is { IsFreed: false } && surfaceImageFor == (surface, width, height)) return surfaceImage;
        surfaceImageFor = (surface, width, height);
        return surfaceImage = PaintAnew(surface, width, height, density);
    }

    private static AtlasImage PaintAnew(Surface surface, int width, int height, float density) =>
        Atlas.Get((surface, width, height, density), width, height, (int)MathF.Ceiling(surface.Bleed * density), canvas =>
        {
            canvas.Scale(density);
            if (surface.Shape is { } shape) Shapes.Paint(shape, canvas, width / density, height / density, surface.Tone);
            else surface.Paint(canvas, width / density, height / density);
        });

    private void Change<T>(ref T field, T value)
    {
        if (EqualityComparer<T>.Default.Equals(field, value)) return;
        field = value;
        InvalidateLook();
    }

    /// <summary>Marks elements that are sized by their text to be laid out again, because the language has changed.</summary>
    internal void InvalidateTexts()
    {
        if (Text is not null && (FitsWidth || FitsHeight)) InvalidateLayout();
        for (var i = 0; i < ChildCount; i++) (Child(i) as UIElement)?.InvalidateTexts();
    }

    /// <summary>Marks the look to be worked out again, also for everything in the element, which may use its tone.</summary>
    private void InvalidateLook()
    {
        if (look is null) return;
        look = null;
        if (Flow is not null) InvalidateChildren();
        if (Text is not null && (FitsWidth || FitsHeight)) InvalidateLayout();
        for (var i = 0; i < ChildCount; i++) (Child(i) as UIElement)?.InvalidateLook();
    }
}
