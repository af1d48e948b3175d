namespace Engine;

/// <summary>
/// Something light: particles, trails, ribbons. The cameras of the world see it, or, below an element of the interface, it is drawn with
/// that element. There, too, its units are those of the world around it, not canvas units.
/// </summary>
public abstract class EffectRenderer : Renderer
{
    /// <summary>From its own space to the world.</summary>
    protected Matrix4x4 Matrix { get; private set; }

    /// <summary>How much larger it is than written.</summary>
    protected float Scale { get; private set; }

    protected internal sealed override void Draw(FrameView view)
    {
        var canvas = Object.Layer == Layers.Preview ? null : CanvasAbove(Transform);
        if (view.IsWorld != canvas is null) return;
        Measure(canvas);
        DrawParts(view);
    }

    protected abstract void DrawParts(FrameView view);

    /// <summary>Finds <see cref="Matrix"/> and <see cref="Scale"/> as they are now.</summary>
    protected void Measure() => Measure(CanvasAbove(Transform));

    private void Measure(UICanvas? canvas)
    {
        var unit = canvas is null ? 1 : 1 / canvas.Element.LocalScale.X;
        Matrix = canvas is null ? Transform.Matrix : Matrix4x4.CreateScale(unit) * Transform.Matrix;
        Scale = Transform.Scale.X * unit;
    }

    private static UICanvas? CanvasAbove(Transform place)
    {
        for (var above = place.Parent; above is not null; above = above.Parent)
        {
            if (above is UIElement { Canvas: { } canvas }) return canvas.InWorld ? null : canvas;
        }
        return null;
    }
}
