namespace Engine;

/// <summary>Draws a canvas that stands in the 3D world, for the cameras there.</summary>
internal sealed class WorldCanvas : Renderer
{
    public WorldCanvas() => SortingOrder = DrawOrder.Effects;

    protected internal override (Vector3 Centre, float Radius) BoundingSphere
    {
        get
        {
            var canvas = (UIElement)Transform;
            return (canvas.Position, canvas.Size.Length() * canvas.Scale.X);
        }
    }

    protected internal override void Draw(FrameView view) => Canvases.DrawInWorld(Object.Get<UICanvas>()!, view);
}
