namespace Engine;

/// <summary>Draws the interface, from the lowest canvas to the highest.</summary>
public static class Canvases
{
    /// <summary>Canvas units by which badges, heads and shadows may stick out of a row. Rows this close to the view are laid out and drawn.</summary>
    internal const float Overhang = 96;

    private static readonly UIBatch Batch = new();

    /// <summary>The whole window: left, bottom, right, top.</summary>
    private static Vector4 Screen => new(0, 0, Device.ScreenSize.X, Device.ScreenSize.Y);

    /// <summary>Matrix from units of the interface's world to pixels of the window.</summary>
    private static Matrix3x2 WindowMatrix
    {
        get
        {
            var scale = UICanvas.PixelsPerUnit;
            return new Matrix3x2(scale, 0, 0, scale, Device.ScreenSize.X / 2, Device.ScreenSize.Y / 2);
        }
    }

    /// <summary>Draws the canvases below the preview models, or those above. Vertices and clips are pixels from the bottom left of the window.</summary>
    internal static void Draw(FrameView view, bool overPreviews)
    {
        var window = WindowMatrix;
        foreach (var canvas in UICanvas.InOrder)
        {
            if (canvas.OverPreviews != overPreviews || canvas.InWorld || !canvas.IsRunning) continue;
            Batch.Begin(view, canvas.Density);
            Draw(canvas.Element, window, clip: null, alpha: 1);
        }
    }

    /// <summary>Draws a canvas that stands in the 3D world.</summary>
    internal static void DrawInWorld(UICanvas canvas, FrameView view)
    {
        var density = canvas.Density;
        Batch.Begin(view, density, Matrix4x4.CreateScale(1 / density) * canvas.Transform.Matrix);
        DrawParts(canvas.Element, Matrix3x2.CreateScale(density), clip: null, alpha: 1);
    }

    private static void Draw(UIElement element, in Matrix3x2 parentMatrix, Vector4? clip, float alpha)
    {
        if (!element.Object.Active || element.IsParked) return;
        if (element.Group is { } group) alpha *= group.Alpha;
        // Below one 255th nothing can be seen.
        if (alpha < 0.004f) return;
        var matrix = element.WindowMatrix(parentMatrix);
        if (matrix.M11 == 0 && matrix.M12 == 0 || matrix.M21 == 0 && matrix.M22 == 0) return;
        if (!element.IsInFlow || Batch.IsInWorld || Overlaps(Bounds(element.Rect, matrix), clip ?? Screen, Overhang * Batch.Density))
            DrawParts(element, matrix, clip, alpha);
    }

    private static void DrawParts(UIElement element, in Matrix3x2 matrix, Vector4? clip, float alpha)
    {
        var rect = element.Rect;
        Batch.SetElement(matrix, rect, clip, alpha);
        element.Draw(Batch);
        if (element.Clips) clip = Intersect(Bounds(rect, matrix), clip ?? Screen);
        DrawChildren(element, matrix, clip, alpha);
    }

    private static void DrawChildren(Transform parent, in Matrix3x2 matrix, Vector4? clip, float alpha)
    {
        for (var i = 0; i < parent.ChildCount; i++)
        {
            if (parent.Child(i) is UIElement element)
            {
                Draw(element, matrix, clip, alpha);
            }
            else if (parent.Child(i) is { Object.Active: true } plain)
            {
                DrawEffects(Batch.View, plain, clip, alpha);
                DrawChildren(plain, UIElement.WindowMatrixOf(plain, matrix), clip, alpha);
            }
        }
    }

    /// <summary>Draws sparks and lights between elements. They are placed in the interface's world; their vertices are converted to pixels.</summary>
    private static void DrawEffects(FrameView view, Transform transform, Vector4? clip, float alpha)
    {
        var first = view.VertexCount;
        view.Clip = clip;
        for (var i = 0; i < transform.Object.Components.Count; i++)
        {
            if (transform.Object.Components[i] is EffectRenderer { Enabled: true } effect) effect.Draw(view);
        }
        view.Clip = null;
        var scale = UICanvas.PixelsPerUnit;
        var screenCentre = Device.ScreenSize / 2;
        foreach (ref var vertex in view.VerticesFrom(first))
        {
            vertex.Position = new Vector3(vertex.Position.X * scale + screenCentre.X, vertex.Position.Y * scale + screenCentre.Y, 0);
            if (alpha < 1) vertex.Colour = Colours.Dim(vertex.Colour, alpha);
        }
    }

    /// <summary>Collects all elements at a point of the window that show something or listen to pointers, the uppermost first.</summary>
    internal static void FindHits(Vector2 point, List<UIElement> hits)
    {
        var window = WindowMatrix;
        for (var i = UICanvas.InOrder.Count - 1; i >= 0; i--)
        {
            var canvas = UICanvas.InOrder[i];
            if (!canvas.InWorld && canvas.IsRunning) FindHits(canvas.Element, window, point, hits);
        }
    }

    private static void FindHits(UIElement element, in Matrix3x2 parentMatrix, Vector2 point, List<UIElement> hits)
    {
        if (!element.Object.Active || element.IsParked || element.Group is { BlocksHits: false }) return;
        var matrix = element.WindowMatrix(parentMatrix);
        if (!Matrix3x2.Invert(matrix, out var inverse)) return;
        var position = Vector2.Transform(point, inverse);
        if (element.Clips && !element.Rect.Contains(position)) return;
        FindHitsBelow(element, matrix, point, hits);
        if (element.HitArea.Contains(position)) hits.Add(element);
    }

    private static void FindHitsBelow(Transform parent, in Matrix3x2 matrix, Vector2 point, List<UIElement> hits)
    {
        for (var i = parent.ChildCount - 1; i >= 0; i--)
        {
            if (parent.Child(i) is UIElement element) FindHits(element, matrix, point, hits);
            else if (parent.Child(i) is { Object.Active: true } plain) FindHitsBelow(plain, UIElement.WindowMatrixOf(plain, matrix), point, hits);
        }
    }

    /// <summary>The upright rectangle round an element that may be rotated: left, bottom, right, top.</summary>
    internal static Vector4 Bounds(Rect rect, in Matrix3x2 matrix)
    {
        var lowerLeft = Vector2.Transform(new Vector2(rect.Left, rect.Bottom), matrix);
        var upperLeft = Vector2.Transform(new Vector2(rect.Left, rect.Top), matrix);
        var upperRight = Vector2.Transform(new Vector2(rect.Right, rect.Top), matrix);
        var lowerRight = Vector2.Transform(new Vector2(rect.Right, rect.Bottom), matrix);
        var min = Vector2.Min(Vector2.Min(lowerLeft, upperRight), Vector2.Min(upperLeft, lowerRight));
        var max = Vector2.Max(Vector2.Max(lowerLeft, upperRight), Vector2.Max(upperLeft, lowerRight));
        return new Vector4(min, max.X, max.Y);
    }

    internal static Vector4 Intersect(Vector4 a, Vector4 b) =>
        new(MathF.Max(a.X, b.X), MathF.Max(a.Y, b.Y), MathF.Min(a.Z, b.Z), MathF.Min(a.W, b.W));

    private static bool Overlaps(Vector4 a, Vector4 b, float margin) =>
        a.X < b.Z + margin && a.Z > b.X - margin && a.Y < b.W + margin && a.W > b.Y - margin;
}
