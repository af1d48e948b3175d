namespace Engine;

/// <summary>Draws the interface, from the lowest canvas to the highest.</summary>
public static class Canvases
{
    /// <summary>Canvas units by which badges, heads and shadows may stick out of a row. Rows this close to the view are laid out and drawn.</summary>
    internal const float Overhang = 96;

    private static readonly UIBatch Batch = new();

    /// <summary>From units of the interface's world to pixels of the window.</summary>
    internal static Matrix3x2 Window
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
        var window = Window;
        foreach (var canvas in UICanvas.InOrder)
        {
            if (canvas.OverPreviews != overPreviews || canvas.InWorld || !canvas.IsRunning) continue;
            Batch.Begin(view, canvas.Density);
            Draw(canvas.Element, window, null, 1);
        }
    }

    /// <summary>Draws a canvas that stands in the 3D world.</summary>
    internal static void DrawInWorld(UICanvas canvas, FrameView view)
    {
        var density = canvas.Density;
        Batch.Begin(view, density, Matrix4x4.CreateScale(1 / density) * canvas.Transform.Matrix);
        DrawParts(canvas.Element, Matrix3x2.CreateScale(density), null, 1);
    }

    private static void Draw(UIElement element, in Matrix3x2 above, Vector4? clip, float alpha)
    {
        if (!element.Object.Active || element.IsParked) return;
        if (element.Group is { } group) alpha *= group.Alpha;
        if (alpha < 0.004f) return;
        var plane = element.WindowMatrix(above);
        if (plane.M11 == 0 && plane.M12 == 0 || plane.M21 == 0 && plane.M22 == 0) return;
        if (!element.IsInFlow || Batch.IsInWorld || Overlaps(Bounds(element.Rect, plane), clip ?? Screen, Overhang * Batch.Density))
            DrawParts(element, plane, clip, alpha);
    }

    private static void DrawParts(UIElement element, in Matrix3x2 plane, Vector4? clip, float alpha)
    {
        var rect = element.Rect;
        Batch.SetElement(plane, rect, clip, alpha);
        element.Draw(Batch);
        if (element.Clips) clip = Intersect(Bounds(rect, plane), clip ?? Screen);
        DrawChildren(element, plane, clip, alpha);
    }

    private static void DrawChildren(Transform above, in Matrix3x2 plane, Vector4? clip, float alpha)
    {
        for (var i = 0; i < above.ChildCount; i++)
        {
            if (above.Child(i) is UIElement element)
            {
                Draw(element, plane, clip, alpha);
            }
            else if (above.Child(i) is { Object.Active: true } plain)
            {
                DrawEffects(Batch.View, plain, clip, alpha);
                DrawChildren(plain, UIElement.WindowMatrixOf(plain, plane), clip, alpha);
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
        var middle = Device.ScreenSize / 2;
        foreach (ref var vertex in view.VerticesFrom(first))
        {
            vertex.Position = new Vector3(vertex.Position.X * scale + middle.X, vertex.Position.Y * scale + middle.Y, 0);
            if (alpha < 1) vertex.Colour = Colours.Dim(vertex.Colour, alpha);
        }
    }

    /// <summary>Collects all elements at a point of the window that show something or listen to pointers, the uppermost first.</summary>
    internal static void FindHits(Vector2 point, List<UIElement> hits)
    {
        var window = Window;
        for (var i = UICanvas.InOrder.Count - 1; i >= 0; i--)
        {
            var canvas = UICanvas.InOrder[i];
            if (!canvas.InWorld && canvas.IsRunning) FindHits(canvas.Element, window, point, hits);
        }
    }

    private static void FindHits(UIElement element, in Matrix3x2 above, Vector2 point, List<UIElement> hits)
    {
        if (!element.Object.Active || element.IsParked || element.Group is { BlocksHits: false }) return;
        var plane = element.WindowMatrix(above);
        if (!Matrix3x2.Invert(plane, out var inverse)) return;
        var position = Vector2.Transform(point, inverse);
        if (element.Clips && !element.Rect.Contains(position)) return;
        FindHitsBelow(element, plane, point, hits);
        if (element.HitArea.Contains(position)) hits.Add(element);
    }

    private static void FindHitsBelow(Transform above, in Matrix3x2 plane, Vector2 point, List<UIElement> hits)
    {
        for (var i = above.ChildCount - 1; i >= 0; i--)
        {
            if (above.Child(i) is UIElement element) FindHits(element, plane, point, hits);
            else if (above.Child(i) is { Object.Active: true } plain) FindHitsBelow(plain, UIElement.WindowMatrixOf(plain, plane), point, hits);
        }
    }

    private static Vector4 Screen => new(0, 0, Device.ScreenSize.X, Device.ScreenSize.Y);

    /// <summary>The upright rectangle round an element that may be rotated: left, bottom, right, top.</summary>
    internal static Vector4 Bounds(Rect rect, in Matrix3x2 plane)
    {
        Vector2 one = Vector2.Transform(new Vector2(rect.Left, rect.Bottom), plane), two = Vector2.Transform(new Vector2(rect.Right, rect.Top), plane);
        Vector2 three = Vector2.Transform(new Vector2(rect.Left, rect.Top), plane), four = Vector2.Transform(new Vector2(rect.Right, rect.Bottom), plane);
        var min = Vector2.Min(Vector2.Min(one, two), Vector2.Min(three, four));
        var max = Vector2.Max(Vector2.Max(one, two), Vector2.Max(three, four));
        return new Vector4(min, max.X, max.Y);
    }

    internal static Vector4 Intersect(Vector4 one, Vector4 two) =>
        new(MathF.Max(one.X, two.X), MathF.Max(one.Y, two.Y), MathF.Min(one.Z, two.Z), MathF.Min(one.W, two.W));

    private static bool Overlaps(Vector4 one, Vector4 two, float margin) =>
        one.X < two.Z + margin && one.Z > two.X - margin && one.Y < two.W + margin && one.W > two.Y - margin;
}
