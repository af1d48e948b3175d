namespace Client;

/// <summary>Walks the unit along the path to a destination.</summary>
public sealed class NavigationComponent : EntityComponent, IUpdatable
{
    /// <summary>When the agent's next position is farther away than the unit's radius, that position is moved back to this share of the distance.</summary>
    private const float NextPositionShare = 0.9f;

    /// <summary>Seconds after which a unit that cannot move on steps aside in a random direction, and seconds for which it does so.</summary>
    private const float HeldUpTime = 1.5f, StepAsideTime = 0.5f;

    /// <summary>Priority of agents that no unit uses. Important units have low numbers.</summary>
    private const int LowestPriority = 99;

    private NavigationAgent? agent;
    private Vector3 destination, sideDirection;
    private float stepAsideTimeLeft;
    private bool isStopped = true;

    public NavigationComponent()
    {
        Subscribe(EntityEvent.ActionOnTeleport, OnTeleport);
        Subscribe(EntityEvent.ActionOnDead, OnDead);
        Subscribe(EntityEvent.ActionOnChangeAttributes, RefreshSpeeds);
    }

    /// <summary>Whether the unit has reached its destination, or has none.</summary>
    public bool HasArrived =>
        isStopped || Owner is not { UnitConfig: { } row } owner || Vector3.Distance(owner.Transform.Position, destination) < row.Radius;

    public override void Attach(BattleEntity owner)
    {
        base.Attach(owner);
        agent = owner.SceneUnit!.NavMeshAgent;
        agent.Enabled = false;
        if (owner.UnitConfig is { } row)
        {
            agent.Height = row.Height;
            agent.Radius = row.Radius;
        }
    }

    public override void Detach()
    {
        if (agent is not null)
        {
            agent.Enabled = false;
            agent.Avoidance = Avoidance.None;
            agent.Priority = LowestPriority;
            agent = null;
        }
        isStopped = true;
        destination = default;
        stepAsideTimeLeft = 0;
        base.Detach();
    }

    public void SetDestination(Vector3 point)
    {
        if (agent is null) return;
        agent.Enabled = true;
        destination = point;
        isStopped = false;
        if (agent.IsOnMap) agent.Destination = point;
    }

    public void Stop()
    {
        isStopped = true;
        agent?.ClearPath();
        if (Owner?.Motor is { } motor) motor.InputDirection = default;
    }

    public void Tick(float step)
    {
        if (isStopped || agent is null || Owner is not { Motor: { } motor } owner) return;
        if (stepAsideTimeLeft <= 0 && motor.BlockedTime > HeldUpTime)
        {
            sideDirection = Vector3.Transform(Vector3.UnitZ, BattleLogic.RandomYaw());
            stepAsideTimeLeft = StepAsideTime;
        }
        if (stepAsideTimeLeft > 0)
        {
            stepAsideTimeLeft -= step;
            motor.InputDirection = sideDirection;
            return;
        }
        var position = owner.Transform.Position;
        // Outside the navigation map the unit walks straight to its destination.
        var offset = (agent.IsOnMap ? agent.NextPosition : destination) - position;
        motor.InputDirection = offset with { Y = 0 };
        if (offset.Length() > agent.Radius) agent.NextPosition = position + offset * NextPositionShare;
    }

    private void OnTeleport()
    {
        if (agent is null || Owner is not { } owner) return;
        agent.Warp(owner.Transform.Position);
        agent.Avoidance = Avoidance.Low;
        agent.Priority = owner switch
        {
            PlayerUnit => 0,
            { IsBoss: true } => 10,
            { IsElite: true } => 20,
            PetUnit => 30,
            _ => 40,
        };
    }

    private void OnDead()
    {
        if (agent is not null) agent.Enabled = false;
    }

    private void RefreshSpeeds()
    {
        if (agent is null || Owner is not { } owner) return;
        agent.Speed = agent.Acceleration = owner.GetAttribute(EPA.MoveSpeed) * 0.001f;
        agent.AngularSpeed = owner.GetAttribute(EPA.RotationSpeed) * 0.001f;
    }
}
