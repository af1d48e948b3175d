namespace Client;

/// <summary>Moves objects that fly off: they spin, grow a little as if they came nearer, and fall off the screen.</summary>
public sealed class Debris
{
    /// <summary>Fall in units a second squared, height at which objects are off the screen, and share by which they grow in a second.</summary>
    private const float Gravity = 25, Bottom = -7.5f, Growth = 0.35f;

    private readonly List<Piece> pieces = [];

    /// <param name="item">Object that flies off. It is destroyed when it is off the screen.</param>
    /// <param name="velocity">Speed in units a second.</param>
    /// <param name="axis">Axis of its spin.</param>
    /// <param name="spin">Degrees a second.</param>
    public void Add(SceneObject item, Vector3 velocity, Vector3 axis, float spin)
    {
        item.Transform.SetParent(parent: null);
        pieces.Add(new Piece(item, velocity, Vector3.Normalize(axis), spin * (MathF.PI / 180)));
    }

    public void Update(float delta)
    {
        for (var i = pieces.Count - 1; i >= 0; i--)
        {
            var piece = pieces[i];
            var transform = piece.Item.Transform;
            transform.SetPose(transform.Position + piece.Velocity * delta, Quaternion.CreateFromAxisAngle(piece.Axis, piece.Spin * delta) * transform.Rotation);
            transform.LocalScale *= 1 + Growth * delta;
            pieces[i] = piece with { Velocity = piece.Velocity - new Vector3(0, Gravity * delta, 0) };
            if (transform.Position.Y > Bottom) continue;
            piece.Item.Destroy();
            pieces.RemoveAt(i);
        }
    }

    private readonly record struct Piece(SceneObject Item, Vector3 Velocity, Vector3 Axis, float Spin);
}
