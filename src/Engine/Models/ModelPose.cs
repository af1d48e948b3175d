namespace Engine;

/// <summary>Poses of the nodes of one figure. When the animator changes a state, the last pose fades into the new one.</summary>
internal sealed class ModelPose(Model model)
{
    /// <summary>How fast the legs turn in another direction, in full turns per second.</summary>
    private const float LegSpeed = 3;

    /// <summary>How far a run must point backwards or forwards, 0 to 1, before the legs change between the two. Without it they would flicker.</summary>
    private const float SidestepMargin = 0.15f;

    private readonly Matrix4x4[] matrices = (Matrix4x4[])model.Rest.Clone();

    /// <summary>Difference between the last pose and the new one, which fades away; and the poses of the animator's lower layers.</summary>
    private readonly NodePose[] difference = new NodePose[model.LiveNodes], lowerPoses = new NodePose[model.LiveNodes];

    /// <summary>The poses that the figure has, and those that are being calculated.</summary>
    private NodePose[] current = new NodePose[model.LiveNodes], next = new NodePose[model.LiveNodes];

    /// <summary>Duration of the fade, and what is left of it; in seconds.</summary>
    private float fade, fadeLeft;

    /// <summary>Rotation of the legs against the trunk, in radians.</summary>
    private float legTurn;
    private bool fadeBegins, hasCurrent, isBackward;

    public Matrix4x4[] Matrices => matrices;

    /// <summary>Whether time has passed since the matrices were computed.</summary>
    public bool IsStale { get; private set; } = true;

    public SwingBone[] Swings { get; set; } = [];

    private bool RunsSideways => legTurn != 0;

    public void Fade(float seconds)
    {
        fade = seconds;
        fadeLeft = seconds;
        fadeBegins = true;
        IsStale = true;
    }

    public void Advance(float delta)
    {
        fadeLeft = Math.Max(0, fadeLeft - delta);
        IsStale |= delta != 0 || Swings.Length > 0;
    }

    /// <summary>Turns the legs in the direction of the run while the trunk looks ahead. Returns whether the legs run backwards.</summary>
    public bool TurnLegs(float moveX, float moveY, float delta)
    {
        isBackward = moveY < (isBackward ? SidestepMargin : -SidestepMargin);
        var direction = isBackward ? -1 : 1;
        var targetTurn = moveX == 0 && moveY == 0 ? 0 : MathF.Atan2(direction * moveX, direction * moveY);
        var step = LegSpeed * MathF.Tau * MathF.Abs(delta);
        legTurn += Math.Clamp(targetTurn - legTurn, -step, step);
        return isBackward;
    }

    public void Begin()
    {
        for (var i = 0; i < next.Length; i++) next[i] = model.Nodes[i].Rest;
    }

    /// <summary>Writes the poses of a clip over those of the layers below.</summary>
    public void ApplyClip(Clip clip, float time, bool isUpper)
    {
        if (isUpper && RunsSideways) ApplyClipAboveLegs(clip, time);
        else clip.Sample(time, next);
    }

    public Matrix4x4[] Finish()
    {
        if (fadeBegins) BeginFade();
        if (fadeLeft > 0) AddFade(fadeLeft / fade);
        (current, next) = (next, current);
        hasCurrent = true;

        var toSide = Quaternion.CreateFromAxisAngle(Vector3.UnitY, legTurn);
        var toFront = Quaternion.Conjugate(toSide);
        for (var i = 0; i < current.Length; i++)
        {
            ref readonly var node = ref model.Nodes[i];
            var pose = current[i];
            if (RunsSideways && node.Role == NodeRole.Root) pose.Rotation *= toSide;
            if (RunsSideways && node.Role == NodeRole.Trunk)
                pose = pose with { Rotation = toFront * pose.Rotation, Position = Vector3.Transform(pose.Position, toFront) };
            matrices[i] = node.Parent < 0 ? pose.ToMatrix() : pose.ToMatrix() * matrices[node.Parent];
            foreach (var swing in Swings)
            {
                if (swing.Node == i) matrices[i] = swing.Bend(matrices[i]);
            }
        }
        IsStale = false;
        return matrices;
    }

    /// <summary>Applies a clip, such as a blow, to a figure that runs sideways. Its legs and height stay as the lower layers have them.</summary>
    private void ApplyClipAboveLegs(Clip clip, float time)
    {
        next.CopyTo(lowerPoses, 0);
        clip.Sample(time, next);
        foreach (var node in clip.Nodes)
        {
            if (model.Nodes[node].Role == NodeRole.Leg) next[node] = lowerPoses[node];
            else if (model.Nodes[node].Role == NodeRole.Root) next[node].Position = next[node].Position with { Y = lowerPoses[node].Position.Y };
        }
    }

    /// <summary>Stores the difference between the last pose and the new one, which then fades away.</summary>
    private void BeginFade()
    {
        fadeBegins = false;
        if (!hasCurrent) fadeLeft = 0;
        if (fadeLeft <= 0) return;
        for (var i = 0; i < difference.Length; i++)
        {
            ref readonly var last = ref current[i];
            ref readonly var wanted = ref next[i];
            difference[i] = new NodePose(last.Rotation * Quaternion.Conjugate(wanted.Rotation), last.Position - wanted.Position, last.Scale - wanted.Scale);
        }
    }

    private void AddFade(float share)
    {
        for (var i = 0; i < difference.Length; i++)
        {
            next[i].Rotation = Quaternion.Slerp(Quaternion.Identity, difference[i].Rotation, share) * next[i].Rotation;
            next[i].Position += difference[i].Position * share;
            next[i].Scale += difference[i].Scale * share;
        }
    }
}
