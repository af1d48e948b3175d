namespace Client;

/// <summary>Lets the player steer his hero with sticks or keys, and shows whom he aims at. The hero chooses his targets and attacks them by himself.</summary>
public sealed class PlayerControlViewComponent : EntityComponent, FrameTickable
{
    private const float TargetInterval = 0.1f;

    /// <summary>Seconds without a direction that still count as walking: a player who changes direction releases one key before he presses the next.</summary>
    private const float TurnTime = 0.1f;

    private readonly BattleInputState input = BattleInputState.Instance;
    private readonly AimMarks marks = new();
    private float lastTargetTime, lastSteeredTime;

    public PlayerControlViewComponent()
    {
        Subscribe(EntityEvent.ActionChangeLevel, ShowExperience);
        Subscribe(EntityEvent.ActionChangeExp, ShowExperience);
        Subscribe(EntityEvent.ActionOnTeleport, Begin);
        Subscribe(EntityEvent.ActionOnChangeHero, () => BattleUI.ShowSwitchedHero?.Invoke());
    }

    public override void Attach(BattleEntity owner)
    {
        base.Attach(owner);
        input.OnMoveChanged += ApplyMoveInput;
        input.OnDashReleased += DashOnRelease;
        marks.Load();
        Begin();
        // The battle may begin with a countdown or a hint, during which nothing is ticked.
        marks.Place(owner);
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

    /// <summary>Attacks, but not while the player changes direction: most heroes stand still during a blow.</summary>
    private void Attack(BattleEntity owner)
    {
        if (input.MoveVector != default) lastSteeredTime = Clock.Unscaled;
        else if (Clock.Unscaled - lastSteeredTime < TurnTime) return;
        AttackHabit.Of(owner).Attack(owner);
    }

    /// <summary>Aims the camera at a hero who has appeared, revived or been moved. If a direction is already held, he walks at once.</summary>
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

    /// <summary>Dashes. Cards that still wait to be chosen are offered first, since they are not offered while the player aims.</summary>
    private void DashOnRelease()
    {
        Owner?.BattleCards?.ProcessPendingPicks();
        Owner?.Sprint?.SprintSoon();
    }

    private void ShowExperience()
    {
        if (Owner is not { UnitConfig: { } unit } owner) return;
        var needed = HeroLevelAttribTable.Instance.Get(unit.Id, owner.Level)?.ExpToNextLevel ?? 0;
        BattleUI.ShowExperience?.Invoke(owner.Level, owner.GetAttribute(EPA.CurrentExp), needed);
    }

    /// <summary>Aims at the nearest enemy. A hero who neither moves nor uses a skill or a dash keeps his target as long as he can reach it.</summary>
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
        owner.SetTarget(EntityManager.Instance.FindTarget(owner, EAITraget.EATT_ENEMY, EntityManager.AnyRange, onlyInView: true));
    }
}
