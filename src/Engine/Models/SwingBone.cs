namespace Engine;

/// <summary>Makes hair or a cape lag behind its figure: its node bends towards a weight that is tied to it with a spring.</summary>
public sealed class SwingBone
{
    private const float Stiffness = 160, Damping = 15, MaxBendDegrees = 22;

    /// <summary>Units. A figure that moves further in one frame was teleported, and nothing swings.</summary>
    private const float TeleportDistance = 2;

    /// <summary>Longest step of the spring in seconds. Longer steps would make it swing wider and wider.</summary>
    private const float MaxStep = 0.04f;

    private readonly Transform owner;

    /// <summary>Position of the node, and the middle of the mesh that it carries. Both are in the model's own space, at rest.</summary>
    private readonly Vector3 root, tip;
    private readonly float length;

    /// <summary>Position and velocity of the weight, and where the tip was in the last frame without its lag. All are in the world.</summary>
    private Vector3 weight, velocity, lastGoal;
    private Quaternion bend = Quaternion.Identity;
    private bool hasStarted;

    private SwingBone(Transform owner, int node, Vector3 root, Vector3 tip)
    {
        this.owner = owner;
        Node = node;
        this.root = root;
        this.tip = tip;
        length = (tip - root).Length();
    }

    internal int Node { get; }

    /// <summary>Advances the spring by the time of this frame.</summary>
    public void Step()
    {
        var goal = owner.TransformPoint(tip);
        if (!hasStarted || (goal - lastGoal).Length() > TeleportDistance)
        {
            weight = goal;
            velocity = default;
            lastGoal = goal;
            hasStarted = true;
            return;
        }
        var delta = Clock.Delta;
        if (delta <= 0) return;
        var goalVelocity = (goal - lastGoal) / delta;
        lastGoal = goal;
        delta = MathF.Min(delta, MaxStep);
        velocity += ((goal - weight) * Stiffness + (goalVelocity - velocity) * Damping) * delta;
        weight += velocity * delta;
        bend = BendTowards(owner.InverseTransformPoint(weight) - root);
    }

    internal static SwingBone[] CreateAll(Model model, Transform owner) =>
        Array.ConvertAll(model.Swings, swing => new SwingBone(owner, swing.Node, model.Rest[swing.Node].Translation, swing.Tip));

    /// <summary>Returns the matrix of the node with the bend added. The position of the node does not change.</summary>
    internal Matrix4x4 Bend(Matrix4x4 matrix)
    {
        if (bend.IsIdentity) return matrix;
        var position = matrix.Translation;
        matrix.Translation = default;
        matrix *= Matrix4x4.CreateFromQuaternion(bend);
        matrix.Translation = position;
        return matrix;
    }

    /// <summary>Returns the rotation from the direction at rest towards this one, up to <see cref="MaxBendDegrees"/>.</summary>
    private Quaternion BendTowards(Vector3 direction)
    {
        var from = (tip - root) / length;
        var to = Vector3.Normalize(direction);
        var axis = Vector3.Cross(from, to);
        if (axis.LengthSquared() < 1e-8f) return Quaternion.Identity;
        var angle = MathF.Acos(Math.Clamp(Vector3.Dot(from, to), -1, 1));
        return Quaternion.CreateFromAxisAngle(Vector3.Normalize(axis), MathF.Min(angle, MaxBendDegrees * MathF.PI / 180));
    }
}
