namespace Engine;

/// <summary>
/// Base of particles, trails and ribbons. In a scene, the cameras draw them. Below an element of the interface they are drawn with that element,
/// but their sizes are still in units of the world: the window is <see cref="UICanvas.ViewHeight"/> units high.
/// </summary>
public abstract class EffectRenderer : Renderer
{
    /// <summary>Matrix from the effect's own space to the world.</summary>
    protected Matrix4x4 Matrix { get; private set; }

    /// <summary>Factor by which the effect is drawn larger than its own fields say.</summary>
    protected float Scale { get; private set; }

    protected internal sealed override void Draw(FrameView view)
    {
        var canvas = Object.Layer == Layers.Preview ? null : FindCanvas(Transform);
        if (view.IsWorld != canvas is null) return;
        UpdateMatrix(canvas);
        DrawParts(view);
    }

    protected abstract void DrawParts(FrameView view);

    /// <summary>Updates <see cref="Matrix"/> and <see cref="Scale"/>.</summary>
    protected void UpdateMatrix() => UpdateMatrix(FindCanvas(Transform));

    private void UpdateMatrix(UICanvas? canvas)
    {
        // On a canvas, the effect is enlarged by as much as the canvas makes it smaller.
        var unit = canvas is null ? 1 : 1 / canvas.Element.LocalScale.X;
        Matrix = canvas is null ? Transform.Matrix : Matrix4x4.CreateScale(unit) * Transform.Matrix;
        Scale = Transform.Scale.X * unit;
    }

    private static UICanvas? FindCanvas(Transform transform)
    {
        for (var ancestor = transform.Parent; ancestor is not null; ancestor = ancestor.Parent)
        {
            if (ancestor is UIElement { Canvas: { } canvas }) return canvas.InWorld ? null : canvas;
        }
        return null;
    }
}
