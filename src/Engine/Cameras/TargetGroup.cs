namespace Engine;

/// <summary>Keeps its object in the middle of its members, as a target for cameras. Members with more weight pull it towards them.</summary>
public sealed class TargetGroup : Component
{
    private static readonly List<TargetGroup> Active = [];

    private readonly List<(Transform Transform, float Weight)> members = [];

    public int Count => members.Count;

    public void Add(Transform member, float weight = 1) => members.Add((member, weight));

    public void Remove(Transform member) => members.RemoveAll(other => other.Transform == member);

    public void Clear() => members.Clear();

    /// <summary>Returns how far the members reach from a position along an axis, in either direction.</summary>
    public float ReachFrom(Vector3 position, Vector3 axis)
    {
        var reach = 0f;
        foreach (var (member, _) in members)
        {
            if (!member.IsDestroyed) reach = MathF.Max(reach, MathF.Abs(Vector3.Dot(member.Position - position, axis)));
        }
        return reach;
    }

    internal static void UpdateAll()
    {
        foreach (var group in Active) group.Gather();
    }

    protected internal override void WhenEnabled() => Active.Add(this);

    protected internal override void WhenDisabled() => Active.Remove(this);

    private void Gather()
    {
        var sum = Vector3.Zero;
        var weights = 0f;
        foreach (var (member, weight) in members)
        {
            if (member.IsDestroyed) continue;
            sum += member.Position * weight;
            weights += weight;
        }
        if (weights > 0) Transform.Position = sum / weights;
    }
}
