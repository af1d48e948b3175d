namespace Engine;

public enum Avoidance
{
    None,
    Low,
}

/// <summary>
/// Finds the path to a destination. It does not move its object: the unit has to walk towards <see cref="NextPosition"/> by itself. Therefore height,
/// speeds, avoidance and priority are only stored.
/// </summary>
public sealed class NavigationAgent : Component
{
    /// <summary>Distance from the unit to <see cref="NextPosition"/> along the path. Units slow down when it is less than 1, so it is a little more.</summary>
    private const float LeadDistance = 1.25f;

    /// <summary>A unit stops when its next position is nearer than this. If that happens before the end of the path, a new path is planned.</summary>
    private const float MinLeadDistance = 0.5f;

    private readonly List<Vector3> path = [];
    private Vector3 destination;

    /// <summary>Index in the path of the corner that the unit walks to next.</summary>
    private int nextCorner;

    public float Height { get; set; } = 2;

    /// <summary>Paths only lead through gaps that are wide enough for this radius.</summary>
    public float Radius { get; set; } = 0.5f;

    public float Speed { get; set; }

    public float Acceleration { get; set; }

    public float AngularSpeed { get; set; }

    public Avoidance Avoidance { get; set; }

    /// <summary>Agents with a lower number are more important.</summary>
    public int Priority { get; set; } = 99;

    public bool Stopped { get; set; }

    /// <summary>Position that the unit should walk towards now. A value that the game sets here holds for one step.</summary>
    [NotCopied]
    public Vector3 NextPosition { get; set; }

    public bool HasPath => path.Count > 0;

    public bool IsOnMap => IsRunning && NavigationMap.Nearest(Transform.Position, maxDistance: 1) is not null;

    [NotCopied]
    public Vector3 Destination
    {
        get => destination;
        set
        {
            destination = value;
            Plan();
            Update();
        }
    }

    public void ClearPath() => path.Clear();

    /// <summary>Plans the path anew after the unit has jumped to this position.</summary>
    public void Warp(Vector3 position)
    {
        NextPosition = position;
        if (HasPath) Plan();
    }

    protected internal override void WhenEnabled()
    {
        NavigationAgents.All.Add(this);
        NextPosition = Transform.Position;
    }

    protected internal override void WhenDisabled()
    {
        NavigationAgents.All.Remove(this);
        ClearPath();
    }

    /// <summary>Moves <see cref="NextPosition"/> on along the path.</summary>
    internal void Update()
    {
        if (Stopped || !HasPath) return;
        var position = Transform.Position;
        // A unit that was pushed off its path needs a new one.
        var start = NavigationMap.PathStart(position, Radius) ?? position;
        if (nextCorner < path.Count - 1 && !NavigationMap.CanWalkStraight(start, path[nextCorner], Radius)) Plan();
        while (nextCorner < path.Count - 1 && NavigationMap.CanWalkStraight(start, path[nextCorner + 1], Radius)) nextCorner++;
        NextPosition = PointAhead(position);
        if (nextCorner == path.Count - 1 || Vector3.Distance(position, NextPosition) > MinLeadDistance) return;
        // The unit has passed the next corner without being led around it. The path back to that corner and on leads past the unit's own position.
        Plan();
        NextPosition = PointAhead(position);
    }

    private void Plan()
    {
        nextCorner = 0;
        NavigationMap.Path(Transform.Position, destination, path, Radius);
    }

    private Vector3 PointAhead(Vector3 position)
    {
        var remaining = LeadDistance;
        for (var i = nextCorner; i < path.Count; i++)
        {
            var distance = Vector3.Distance(position, path[i]);
            if (distance > remaining) return position + (path[i] - position) * (remaining / distance);
            remaining -= distance;
            position = path[i];
        }
        return position;
    }
}
