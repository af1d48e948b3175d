namespace Client;

/// <summary>The tower of layers. The higher the tower, the more it sways. It trembles when a layer lands off the middle.</summary>
public sealed class CakeStack
{
    /// <summary>Number of layers at the top that bend, while those below stand still; and number of those that are squashed when another one lands.</summary>
    private const int BendingLayers = 10, SquashedLayers = 5;

    /// <summary>Degrees by which the top sways: for each layer, and at most.</summary>
    private const float SwayPerLayer = 0.4f, MaxSway = 13;

    /// <summary>Share by which the sway grows for each unit between the middles of the highest and lowest layer, and its speed in radians a second.</summary>
    private const float SwayPerOffset = 0.08f, SwaySpeed = 1.5f;

    /// <summary>How the tower trembles: degrees a second for each unit that a layer lands off the middle, stiffness, and how fast it calms down.</summary>
    private const float Shove = 9, Stiffness = 30, Damping = 1.6f;

    /// <summary>Strength of the blow for a layer that lands, see <see cref="CakeLayer.Strike"/>, and seconds until the layer below it is squashed too.</summary>
    private const float Squash = 0.34f, SquashDelay = 0.035f;

    /// <summary>How crane and camera rise to a new layer: units a second at most, and how quickly they cover the last bit.</summary>
    private const float ClimbSpeed = 6, ClimbDamping = 12;

    private readonly List<CakeLayer> layers = [];

    /// <summary>Positions of the layers if the tower did not sway.</summary>
    private readonly List<Vector3> restPositions = [];
    private float time, trembling, trembleSpeed;

    public int Count => layers.Count;

    /// <summary>Position of the top if the tower did not sway. It moves to a new layer little by little, and crane and camera follow it.</summary>
    public Vector3 SteadyTop { get; private set; }

    /// <summary>Middle of the upper side of the last layer, as the tower sways now.</summary>
    public Vector3 Top { get; private set; }

    public CakeLayer Last => layers[^1];

    /// <summary>Adds a layer that has landed. The offset is its distance from the middle of the last layer, in units.</summary>
    public void Add(CakeLayer layer, float offset)
    {
        restPositions.Add(restPositions.Count == 0 ? default : restPositions[^1] + new Vector3(offset, CakeLayer.Height, 0));
        layers.Add(layer);
        layer.Land(offset);
        trembleSpeed -= offset * Shove;
        for (var i = 0; i < Math.Min(SquashedLayers, Count); i++) layers[Count - 1 - i].Strike(Squash / (1 + i), i * SquashDelay);
    }

    public CakeLayer TakeLast()
    {
        var last = layers[^1];
        layers.RemoveAt(Count - 1);
        restPositions.RemoveAt(restPositions.Count - 1);
        return last;
    }

    public void Advance(float delta)
    {
        if (Count == 0) return;
        time += delta;
        trembleSpeed -= (trembling * Stiffness + trembleSpeed * Damping) * delta;
        trembling += trembleSpeed * delta;
        Climb(restPositions[^1] + new Vector3(0, CakeLayer.Height, 0), delta);
        Bend(delta);
    }

    private void Climb(Vector3 goal, float delta)
    {
        var offset = goal - SteadyTop;
        SteadyTop += offset * (1 - MathF.Exp(-delta * MathF.Min(ClimbDamping, ClimbSpeed / offset.Length())));
    }

    private void Bend(float delta)
    {
        // Height of the tower in layers. It grows gradually, so that the tower does not jerk when a layer is added.
        var height = SteadyTop.Y / CakeLayer.Height;
        var sway = MathF.Min(Count * SwayPerLayer, MaxSway) * (1 + SwayPerOffset * MathF.Abs(restPositions[^1].X));
        var bend = sway * MathF.Sin(time * SwaySpeed) + trembling;
        var first = Math.Max(0, Count - BendingLayers - 1);
        var position = restPositions[first];
        for (var i = first; i < Count; i++)
        {
            var layer = layers[i];
            // The higher a layer is among those that bend, the more it leans.
            var lean = bend * Num.Clamp01((i - Math.Max(0, height - BendingLayers)) / BendingLayers);
            var (sin, cos) = MathF.SinCos(lean * (MathF.PI / 180));
            if (i > first) position += new Vector3(cos, sin, 0) * layer.Offset;
            layer.Advance(delta);
            layer.Stand(position, lean);
            position += new Vector3(-sin, cos, 0) * layer.CurrentHeight;
        }
        Top = position;
    }
}
