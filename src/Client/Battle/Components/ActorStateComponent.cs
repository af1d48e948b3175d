/*
 * Drives a unit's state machine from two sides: events push it into a state at once, and Tick
 * takes it out again when the action of that state is over. Tick ranks its choices: death stays,
 * then come dizziness, a running action, falling and the default state. The subclasses settle
 * whether dash and jump events count and which state follows a revival. Changes take effect only
 * between Attach and Detach, since the machine ignores them without an owner.
 */
namespace Client;

/// <summary>Changes the unit's state when something happens to it. Only heroes can dash and jump.</summary>
public abstract class ActorStateComponent : EntityComponent, IUpdatable
{
    /// <summary>Speed in units per second. A unit that cannot move by itself counts as moving while its parent is faster than this.</summary>
    private const float MinParentSpeed = 2;

    protected ActorStateComponent()
    {
        Subscribe(EntityEvent.ActionOnSkill, () => ChangeUnlessDead(EActorState.ActorStateSkill));
        // Skips ChangeUnlessDead, which would refuse the state to a unit whose IsDead is already
        // true.
        Subscribe(EntityEvent.ActionOnDead, () => Machine.ChangeState(EActorState.ActorStateDead));
        Subscribe(EntityEvent.ActionOnRevive, () => Machine.ChangeState(StateAfterRevive));
        Subscribe(EntityEvent.ActionOnHit, () => ChangeUnlessDead(EActorState.ActorStateStiff));
        Subscribe(EntityEvent.ActionOnSprint, () => ChangeIfHero(EActorState.ActorStateRush));
        Subscribe(EntityEvent.ActionOnJump, () => ChangeIfHero(EActorState.ActorStateJump));
    }

    public ActorStateMachine Machine { get; } = new();

    public bool IsMoving
    {
        get
        {
            if (Owner is not { ActionControl.CanMove: true } owner) return false;
            if (owner.Motor is { } motor) return motor.MoveDirection != Vector3.Zero;
            // Compares squares: 1.5 along both x and z gives 4.5, above 4, and counts as moving; a
            // speed of exactly 2 does not.
            return owner.GetParent()?.Motor is { } parent && parent.Velocity.LengthSquared() > MinParentSpeed * MinParentSpeed;
        }
    }

    public bool IsGrounded => Owner?.PhysicsBody is { IsGrounded: true };

    /// <summary>Always false: skills are cast by a tap and cannot be held.</summary>
    public bool IsSkillInputHeld => false;

    protected abstract EActorState StateAfterRevive { get; }

    protected abstract bool IsHero { get; }

    public override void Attach(BattleEntity owner)
    {
        base.Attach(owner);
        Machine.Attach(owner);
    }

    public override void Detach()
    {
        Machine.Detach();
        base.Detach();
    }

    public void Tick(float step)
    {
        if (Machine.CurrentState == EActorState.ActorStateDead || Owner is not { } owner) return;
        var next = EActorState.ActorStateDefault;
        // Checked before the running action, so dizziness breaks off a skill or dash. A hit makes
        // a dizzy unit stiff only until the next tick while the effect lasts.
        if (owner.Buffs?.HasEffect(EBuffEffectType.Dizzy) == true) next = EActorState.ActorStateDizzy;
        else if (IsActionRunning(owner.ActionControl?.ActionStatus)) return;
        else if (owner.Motor is { VerticalSpeed: < 0 } && !IsGrounded) next = EActorState.ActorStateFall;
        // Without this comparison, the exit and enter actions of an unchanged state would run
        // again in each tick.
        if (next != Machine.CurrentState) Machine.ChangeState(next);
    }

    /// <summary>Whether the action of the current state still runs.</summary>
    private bool IsActionRunning(EActionStatus? status) => Machine.CurrentState switch
    {
        EActorState.ActorStateSkill => status is EActionStatus.Attack or EActionStatus.Skill,
        EActorState.ActorStateStiff => status is EActionStatus.Knock_Up or EActionStatus.Knock_Back or EActionStatus.Hit_Ground or EActionStatus.Hit_Air,
        EActorState.ActorStateJump => IsHero && status is (EActionStatus.Jump or EActionStatus.Fall or EActionStatus.Land or EActionStatus.Jump_Air),
        EActorState.ActorStateRush => IsHero && status is (EActionStatus.Roll or EActionStatus.Roll_Air),
        _ => false,
    };

    private void ChangeUnlessDead(EActorState state)
    {
        if (Owner is { IsDead: false }) Machine.ChangeState(state);
    }

    private void ChangeIfHero(EActorState state)
    {
        if (IsHero) ChangeUnlessDead(state);
    }
}

public sealed class MonsterActorStateComponent : ActorStateComponent
{
    /// <summary>
    /// Born has no action to wait for, so the next tick already moves on.
    /// </summary>
    protected override EActorState StateAfterRevive => EActorState.ActorStateBorn;

    protected override bool IsHero => false;
}

public sealed class HeroActorStateComponent : ActorStateComponent
{
    /// <summary>
    /// Needs no enter action, because leaving the dead state has already reset the layers.
    /// </summary>
    protected override EActorState StateAfterRevive => EActorState.ActorStateDefault;

    protected override bool IsHero => true;
}
