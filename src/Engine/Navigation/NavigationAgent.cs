namespace Engine;

public enum Avoidance
{
    None,
    Low,
}

/// <summary>Knows the way. It never moves its object: who wants to walk heads for <see cref="NextPosition"/>.</summary>
public sealed class NavigationAgent : Component
{
    /// <summary>How far ahead on its way a unit is led; more than the whole unit of way that makes it walk at full speed.</summary>
    private const float Lead = 1.25f;

    /// <summary>When the next point is nearer than this and not yet the end of the way, the unit would stop there, so the way is planned anew.</summary>
    private const float Progress = 0.5f;

    private readonly List<Vector3> way = [];
    private Vector3 destination;
    private int corner;

    public float Height { get; set; } = 2;

    public float Radius { get; set; } = 0.5f;

    public float Speed { get; set; }

    public float Acceleration { get; set; }

    public float AngularSpeed { get; set; }

    public Avoidance Avoidance { get; set; }

    /// <summary>Lower ones matter more.</summary>
    public int Priority { get; set; } = 99;

    public bool Stopped { get; set; }

    /// <summary>Where to head for now. What code writes here holds for one step.</summary>
    [NotCopied]
    public Vector3 NextPosition { get; set; }

    public bool HasPath => way.Count > 0;

    public bool IsOnMap => IsRunning && NavigationMap.Nearest(Transform.Position, 1) is not null;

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

    public void ClearPath() => way.Clear();

    /// <summary>Goes on from another place.</summary>
    public void Warp(Vector3 place)
    {
        NextPosition = place;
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

    /// <summary>Leads on along the way.</summary>
    internal void Update()
    {
        if (Stopped || !HasPath) return;
        var place = Transform.Position;
        // Who was pushed off his way looks for a new one.
        var start = NavigationMap.Start(place, Radius) ?? place;
        if (corner < way.Count - 1 && !NavigationMap.InSight(start, way[corner], Radius)) Plan();
        while (corner < way.Count - 1 && NavigationMap.InSight(start, way[corner + 1], Radius)) corner++;
        NextPosition = Ahead(place);
        if (corner == way.Count - 1 || Vector3.Distance(place, NextPosition) > Progress) return;
        // He is past a corner that still counts: the way to it and on would end where he stands.
        Plan();
        NextPosition = Ahead(place);
    }

    private void Plan()
    {
        corner = 0;
        NavigationMap.Path(Transform.Position, destination, way, Radius);
    }

    private Vector3 Ahead(Vector3 place)
    {
        var left = Lead;
        for (var i = corner; i < way.Count; i++)
        {
            var distance = Vector3.Distance(place, way[i]);
            if (distance > left) return place + (way[i] - place) * (left / distance);
            left -= distance;
            place = way[i];
        }
        return place;
    }
}
