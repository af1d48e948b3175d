namespace Client;

/// <summary>The tower of layers. The higher it is the more it sways, and it trembles when a layer lands off the middle.</summary>
public sealed class CakeStack
{
    /// <summary>Number of layers at the top that bend, while those below stand still; and of those that are squashed when another one lands.</summary>
    private const int Supple = 10, Soft = 5;

    /// <summary>Degrees by which the top sways: for each layer, and at most.</summary>
    private const float SwayOfLayer = 0.4f, MaxSway = 13;

    /// <summary>Share by which the sway grows for each unit that the top stands beside the foot, and speed of the sway in radians a second.</summary>
    private const float SwayOfLean = 0.08f, Pace = 1.5f;

    /// <summary>How the tower trembles: degrees a second for each unit that a layer lands off the middle, stiffness, and how fast it calms down.</summary>
    private const float Shove = 9, Stiffness = 30, Damping = 1.6f;

    /// <summary>Share by which a layer is squashed when it lands, and seconds until the next one below is.</summary>
    private const float Blow = 0.34f, BlowTime = 0.035f;

    /// <summary>How crane and camera rise to a new layer: units a second at most, and how quickly they cover the last bit.</summary>
    private const float ClimbSpeed = 6, ClimbHaste = 12;

    private readonly List<CakeLayer> layers = [];

    /// <summary>Positions of the layers if nothing swayed.</summary>
    private readonly List<Vector3> feet = [];
    private float time, trembling, trembleSpeed;

    public int Count => layers.Count;

    /// <summary>Position of the top if nothing swayed. It moves to a new layer little by little, and crane and camera follow it.</summary>
    public Vector3 Summit { get; private set; }

    /// <summary>Middle of the upper side of the last layer, as the tower sways now.</summary>
    public Vector3 Top { get; private set; }

    public CakeLayer Last => layers[^1];

    /// <summary>Adds a layer that has landed this far beside the middle of the last one.</summary>
    public void Add(CakeLayer layer, float offset)
    {
        feet.Add(feet.Count == 0 ? default : feet[^1] + new Vector3(offset, CakeLayer.Height, 0));
        layers.Add(layer);
        layer.Land(offset);
        trembleSpeed -= offset * Shove;
        for (var i = 0; i < Math.Min(Soft, Count); i++) layers[Count - 1 - i].Strike(Blow / (1 + i), i * BlowTime);
    }

    public CakeLayer TakeLast()
    {
        var last = layers[^1];
        layers.RemoveAt(Count - 1);
        feet.RemoveAt(Count);
        return last;
    }

    public void Advance(float delta)
    {
        if (Count == 0) return;
        time += delta;
        trembleSpeed -= (trembling * Stiffness + trembleSpeed * Damping) * delta;
        trembling += trembleSpeed * delta;
        Climb(feet[^1] + new Vector3(0, CakeLayer.Height, 0), delta);
        Bend(delta);
    }

    private void Climb(Vector3 summit, float delta)
    {
        var offset = summit - Summit;
        Summit += offset * (1 - MathF.Exp(-delta * MathF.Min(ClimbHaste, ClimbSpeed / offset.Length())));
    }

    private void Bend(float delta)
    {
        var height = Summit.Y / CakeLayer.Height;
        var sway = MathF.Min(Count * SwayOfLayer, MaxSway) * (1 + SwayOfLean * MathF.Abs(feet[^1].X));
        var bend = sway * MathF.Sin(time * Pace) + trembling;
        var first = Math.Max(0, Count - Supple - 1);
        var at = feet[first];
        for (var i = first; i < Count; i++)
        {
            var layer = layers[i];
            var lean = bend * Num.Clamp01((i - Math.Max(0, height - Supple)) / Supple);
            var (sin, cos) = MathF.SinCos(lean * (MathF.PI / 180));
            if (i > first) at += new Vector3(cos, sin, 0) * layer.Offset;
            layer.Advance(delta);
            layer.Stand(at, lean);
            at += new Vector3(-sin, cos, 0) * layer.CurrentHeight;
        }
        Top = at;
    }
}
