namespace Engine;

/// <summary>
/// Turns what elements draw into triangles. Lengths are pixels with y upwards, from the element's pivot, as if the element were neither rotated nor
/// scaled.
/// </summary>
internal sealed class UIBatch
{
    private static readonly Material DefaultMaterial = new(Shader.Ui);

    private Matrix3x2 toWindow;
    private Matrix4x4? toWorld;
    private Vector4? clip;
    private float alpha;
    private Material material = DefaultMaterial;
    private Rect box;

    /// <summary>Receives the triangles.</summary>
    public FrameView View { get; private set; } = null!;

    /// <summary>Pixels for one canvas unit where nothing is scaled.</summary>
    public float Density { get; private set; }

    /// <summary>Whether the canvas stands in the 3D world and is drawn by its cameras.</summary>
    public bool IsInWorld => toWorld is not null;

    /// <param name="view">Receives the triangles.</param>
    /// <param name="density">Pixels for one canvas unit.</param>
    /// <param name="matrix">From pixels of the canvas to the 3D world; null for a canvas on the screen.</param>
    public void Begin(FrameView view, float density, Matrix4x4? matrix = null)
    {
        View = view;
        Density = density;
        toWorld = matrix;
    }

    /// <summary>Sets the element to which the following calls belong.</summary>
    /// <param name="matrix">From canvas units round the element's pivot to pixels of the window.</param>
    /// <param name="rect">The element's rectangle in canvas units.</param>
    /// <param name="visible">Part of the window that the element may cover: left, bottom, right, top. Null for all of it.</param>
    /// <param name="opacity">Opacity, 0 to 1.</param>
    public void SetElement(in Matrix3x2 matrix, Rect rect, Vector4? visible, float opacity)
    {
        clip = visible;
        alpha = opacity;
        material = DefaultMaterial;
        const float tolerance = 0.0005f;
        IsStraight = MathF.Abs(matrix.M11 - Density) < tolerance && MathF.Abs(matrix.M22 - Density) < tolerance && matrix.M12 == 0 && matrix.M21 == 0;
        toWindow = IsStraight ? Matrix3x2.CreateTranslation(matrix.Translation) : Matrix3x2.CreateScale(1 / Density) * matrix;
        box = new Rect(rect.X * Density, rect.Y * Density, rect.Width * Density, rect.Height * Density);
    }

    /// <summary>Whether the element is neither rotated nor scaled, so that painted pixels fall exactly on pixels of the window.</summary>
    public bool IsStraight { get; private set; }

    /// <summary>The element's rectangle. Its edges lie on whole pixels, unless the element is rotated or scaled.</summary>
    public Rect Box
    {
        get
        {
            if (!IsStraight) return box;
            float left = Snap(box.Left, toWindow.M31), right = Snap(box.Right, toWindow.M31);
            float bottom = Snap(box.Bottom, toWindow.M32), top = Snap(box.Top, toWindow.M32);
            return new Rect(left, bottom, right - left, top - bottom);
        }
    }

    /// <summary>Sets the material for the following calls; null for the usual one.</summary>
    public void SetMaterial(Material? other) => material = other ?? DefaultMaterial;

    /// <summary>Returns the nearest point on a whole pixel of the window. While the element is rotated or scaled, the point stays as it is.</summary>
    public Vector2 Snap(Vector2 position) => IsStraight ? new Vector2(Snap(position.X, toWindow.M31), Snap(position.Y, toWindow.M32)) : position;

    public float SnapY(float y) => IsStraight ? Snap(y, toWindow.M32) : y;

    /// <summary>Distance from a position to the whole pixel on its left, 0 to 1.</summary>
    public float FractionOfPixel(float x)
    {
        if (!IsStraight) return 0;
        var pixel = x + toWindow.M31;
        return pixel - MathF.Floor(pixel);
    }

    /// <summary>Draws a part of an image into a rectangle, multiplied with one colour at the top and one at the bottom.</summary>
    /// <param name="painted">The image.</param>
    /// <param name="from">Part of the image, in pixels from its upper left corner, y downwards.</param>
    /// <param name="to">Rectangle that is filled.</param>
    /// <param name="top">Colour at the upper edge.</param>
    /// <param name="bottom">Colour at the lower edge.</param>
    public void Draw(AtlasImage painted, Rect from, Rect to, Vector4 top, Vector4 bottom)
    {
        var picture = painted.Use();
        float u0 = (painted.X + from.X) / picture.Width, u1 = (painted.X + from.X + from.Width) / picture.Width;
        float v0 = (painted.Y + from.Y) / picture.Height, v1 = (painted.Y + from.Y + from.Height) / picture.Height;
        uint upper = Colours.Pack(top with { W = top.W * alpha }), lower = top == bottom ? upper : Colours.Pack(bottom with { W = bottom.W * alpha });
        View.AddRectangle(
            material, picture,
            MakeVertex(to.Left, to.Top, u0, v0, upper),
            MakeVertex(to.Left, to.Bottom, u0, v1, lower),
            MakeVertex(to.Right, to.Bottom, u1, v1, lower),
            MakeVertex(to.Right, to.Top, u1, v0, upper),
            values: null, clip);
    }

    /// <summary>Draws a whole image. Its bleed reaches beyond the rectangle.</summary>
    public void Draw(AtlasImage painted, Rect to, Vector4 colour)
    {
        var bleedX = to.Width / (painted.Width - 2 * painted.Bleed) * painted.Bleed;
        var bleedY = to.Height / (painted.Height - 2 * painted.Bleed) * painted.Bleed;
        var target = new Rect(to.X - bleedX, to.Y - bleedY, to.Width + 2 * bleedX, to.Height + 2 * bleedY);
        Draw(painted, new Rect(0, 0, painted.Width, painted.Height), target, colour, colour);
    }

    /// <summary>Draws an image whose corners keep their size while the rest is stretched. A corner of 0 stretches all of that direction.</summary>
    public void DrawStretched(AtlasImage painted, Rect to, float cornerX, float cornerY, Vector4 colour)
    {
        var bleed = painted.Bleed;
        float right = painted.Width - cornerX, low = painted.Height - cornerY;
        float width = to.Width + 2 * bleed, height = to.Height + 2 * bleed, x = to.Left - bleed, y = to.Top + bleed;
        ReadOnlySpan<float> fromX = [0, cornerX, right, painted.Width], toX = [x, x + cornerX, x + width - cornerX, x + width];
        ReadOnlySpan<float> fromY = [0, cornerY, low, painted.Height], toY = [y, y - cornerY, y - height + cornerY, y - height];
        for (var row = 0; row < 3; row++)
        {
            if (toY[row] <= toY[row + 1]) continue;
            for (var column = 0; column < 3; column++)
            {
                if (toX[column + 1] <= toX[column]) continue;
                var from = new Rect(fromX[column], fromY[row], fromX[column + 1] - fromX[column], fromY[row + 1] - fromY[row]);
                Draw(painted, from, new Rect(toX[column], toY[row + 1], toX[column + 1] - toX[column], toY[row] - toY[row + 1]), colour, colour);
            }
        }
    }

    /// <summary>Draws a triangle of an image into the same part of a rectangle: its middle and two points, given as -1 to 1 in both directions.</summary>
    public void DrawFan(AtlasImage painted, Rect to, Vector2 first, Vector2 second, Vector4 colour)
    {
        var picture = painted.Use();
        var vertices = View.AddTriangles(3, material, picture, values: null, clip);
        var packed = Colours.Pack(colour with { W = colour.W * alpha });
        for (var i = 0; i < 3; i++)
        {
            var position = i == 0 ? Vector2.Zero : i == 1 ? first : second;
            var corner = to.Centre + position * to.Size / 2;
            var u = painted.X + painted.Bleed + (position.X + 1) / 2 * (painted.Width - 2 * painted.Bleed);
            var v = painted.Y + painted.Bleed + (1 - position.Y) / 2 * (painted.Height - 2 * painted.Bleed);
            vertices[i] = MakeVertex(corner.X, corner.Y, u / picture.Width, v / picture.Height, packed);
        }
    }

    private static float Snap(float coordinate, float origin) => MathF.Round(coordinate + origin) - origin;

    private Vertex MakeVertex(float x, float y, float u, float v, uint colour)
    {
        var position = new Vector3(Vector2.Transform(new Vector2(x, y), toWindow), 0);
        if (toWorld is { } matrix) position = Vector3.Transform(position, matrix);
        return new Vertex(position, new Vector2(u, v), colour, material == DefaultMaterial ? default : ShaderPosition(x, y));
    }

    /// <summary>Position that shaders get: for <see cref="Shader.UiHole"/> canvas units from the middle, for others 0 to 1 across the element.</summary>
    private Vector2 ShaderPosition(float x, float y) => material.Shader == Shader.UiHole
        ? (new Vector2(x, y) - box.Centre) / Density
        : new Vector2((x - box.X) / MathF.Max(1, box.Width), (y - box.Y) / MathF.Max(1, box.Height));
}
