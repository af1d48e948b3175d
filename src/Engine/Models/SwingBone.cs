namespace Engine;

/// <summary>Makes hair, cloth or a tail lag behind its figure: a weight on a spring pulls the node away from its pose in the clip.</summary>
public sealed class SwingBone
{
    private const float Stiffness = 160, Damping = 15, MaxDegrees = 22, Jump = 2;

    /// <summary>Longest step of the spring in seconds. With longer ones it would swing wider and wider.</summary>
    private const float MaxStep = 0.04f;

    private readonly Transform owner;
    private readonly Vector3 root, tip;
    private readonly float length;
    private Vector3 weight, speed, lastGoal;
    private Quaternion bend = Quaternion.Identity;
    private bool isMoving;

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
        if (!isMoving || (goal - lastGoal).Length() > Jump)
        {
            weight = goal;
            speed = default;
            lastGoal = goal;
            isMoving = true;
            return;
        }
        var delta = Clock.Delta;
        if (delta <= 0) return;
        var pace = (goal - lastGoal) / delta;
        lastGoal = goal;
        delta = MathF.Min(delta, MaxStep);
        speed += ((goal - weight) * Stiffness + (pace - speed) * Damping) * delta;
        weight += speed * delta;
        bend = Toward(owner.InverseTransformPoint(weight) - root);
    }

    internal static SwingBone[] CreateAll(Model model, Transform owner) =>
        Array.ConvertAll(model.Swings, swing => new SwingBone(owner, swing.Node, model.Rest[swing.Node].Translation, swing.Tip));

    /// <summary>Returns the matrix of the node, turned around the node's own position.</summary>
    internal Matrix4x4 Bend(Matrix4x4 matrix)
    {
        if (bend.IsIdentity) return matrix;
        var position = matrix.Translation;
        matrix.Translation = default;
        matrix *= Matrix4x4.CreateFromQuaternion(bend);
        matrix.Translation = position;
        return matrix;
    }

    private Quaternion Toward(Vector3 direction)
    {
        var from = (tip - root) / length;
        var to = Vector3.Normalize(direction);
        var axis = Vector3.Cross(from, to);
        if (axis.LengthSquared() < 1e-8f) return Quaternion.Identity;
        var angle = MathF.Acos(Math.Clamp(Vector3.Dot(from, to), -1, 1));
        return Quaternion.CreateFromAxisAngle(Vector3.Normalize(axis), MathF.Min(angle, MaxDegrees * MathF.PI / 180));
    }
}
