namespace Client;

/// <summary>
/// Lets the player steer his unit. It goes where the stick points and dashes when he says so; attacks it picks and begins by itself.
/// </summary>
public sealed class PlayerControlViewComponent : EntityComponent, FrameTickable
{
    private const float TargetInterval = 0.1f;

    /// <summary>Seconds without a direction that still count as walking: somebody who turns round releases one key before he presses the next.</summary>
    private const float TurnTime = 0.1f;

    private readonly BattleInputState input = BattleInputState.Instance;
    private readonly AimMarks marks = new();
    private float lastTargetTime, lastLedTime;

    public PlayerControlViewComponent()
    {
        Hear(EntityEvent.ActionChangeLevel, ShowExperience);
        Hear(EntityEvent.ActionChangeExp, ShowExperience);
        Hear(EntityEvent.ActionOnTeleport, Begin);
        Hear(EntityEvent.ActionOnChangeHero, () => BattleScreens.ShowSwitchedHero?.Invoke());
    }

    public override void Attach(BattleEntity owner)
    {
        base.Attach(owner);
        input.OnMoveChanged += ApplyMoveInput;
        input.OnDashReleased += DashOnRelease;
        marks.Load();
        Begin();
    }

    public override void Detach()
    {
        input.OnMoveChanged -= ApplyMoveInput;
        input.OnDashReleased -= DashOnRelease;
        marks.Clear();
        base.Detach();
    }

    public void Tick(float delta)
    {
        if (Owner is not { } owner) return;
        input.ReadKeys();
        RefreshTarget(owner);
        if (GameLevel.Instance is { State: ELevelState.Gameing } && !input.IsAiming) Attack(owner);
        marks.Place(owner);
    }

    /// <summary>Does not attack while the player turns round: most heroes stand still during a blow.</summary>
    private void Attack(BattleEntity owner)
    {
        if (input.MoveVector != default) lastLedTime = Clock.Unscaled;
        else if (Clock.Unscaled - lastLedTime < TurnTime) return;
        AttackHabit.Of(owner).Attack(owner);
    }

    /// <summary>Whoever comes or gets up goes where the stick points already.</summary>
    private void Begin()
    {
        if (Owner is not { } owner) return;
        CameraManager.Instance.SetBattleCameraTarget(owner.Root);
        CameraManager.Instance.SnapCameras();
        ApplyMoveInput();
    }

    private void ApplyMoveInput()
    {
        if (Owner is { Motor: { } motor } owner) motor.InputDirection = BattleInputState.ToWorldDirection(input.MoveVector, owner.Transform);
    }

    /// <summary>Cards that wait are offered first: the choice may have been put aside.</summary>
    private void DashOnRelease()
    {
        Owner?.BattleCards?.ProcessPendingPicks();
        Owner?.Sprint?.SprintSoon();
    }

    private void ShowExperience()
    {
        if (Owner is { UnitConfig: { } unit } owner)
            BattleScreens.ShowExperience?.Invoke(owner.Level, owner.GetAttribute(EPA.CurrentExp), HeroLevelAttribTable.Instance.Get(unit.Id, owner.Level)?.ExpToNextLevel ?? 0);
    }

    /// <summary>Who runs or is busy looks for the nearest enemy again and again; who stands keeps his, as long as he can strike him.</summary>
    private void RefreshTarget(BattleEntity owner)
    {
        if (Clock.Unscaled - lastTargetTime < TargetInterval) return;
        lastTargetTime = Clock.Unscaled;
        if (owner.IsDead)
        {
            owner.SetTarget(null);
            return;
        }
        var isBusy = owner.ActorState is { IsMoving: true } || owner.ActionControl?.ActionStatus is EActionStatus.Skill or EActionStatus.Roll;
        if (!isBusy && owner.GetTarget() is { IsDead: false, NearView: true, ActionControl.CanHurt: true } target
            && AttackHabit.Of(owner).Reaches(owner, target)) return;
        owner.SetTarget(EntityManager.Instance.FindTarget(owner, EAITraget.EATT_ENEMY, -1, onlyInView: true));
    }
}
