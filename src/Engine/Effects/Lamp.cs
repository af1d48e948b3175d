namespace Engine;

/// <summary>Draws the warm light of a fire: a flickering glow around the flame, and a pool of light on the ground below it.</summary>
public sealed class Lamp : Renderer
{
    public Vector4 Colour = Colours.Hex("#FFB45A");

    /// <summary>Radius of the pool of light on the ground.</summary>
    public float Radius = 2.3f;

    public Lamp() => SortingOrder = DrawOrder.Effects;

    protected internal override (Vector3 Centre, float Radius) BoundingSphere => (Transform.Position, Radius);

    protected internal override void Draw(FrameView view)
    {
        var position = Transform.Position;
        // A slow and a fast wave, which begin elsewhere for each lamp, so that lamps do not flicker alike.
        var phase = position.X * 3.1f + position.Z * 1.7f;
        var flicker = 1 + 0.07f * MathF.Sin(Clock.Game * 9 + phase) + 0.05f * MathF.Sin(Clock.Game * 23 + phase * 2);
        Marks.AddFlat(view, Mark.Glow, form: 0, position with { Y = 0 }, Radius * flicker, yaw: 0, Colours.PackLight(Colour with { W = 0.24f * flicker }));
        Marks.AddBillboard(view, Mark.Glow, form: 0, position, Radius * 0.37f * flicker, angle: 0, Colours.PackLight(Colour with { W = 0.38f * flicker }));
    }
}
