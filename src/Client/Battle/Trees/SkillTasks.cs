namespace Client;

/// <summary>Casts a skill and waits until it is over.</summary>
public abstract class CastSkill : UnitAction
{
    private bool isCast;

    protected abstract bool TryCast(SkillSlotComponent skills);

    protected override void Start() => isCast = Owner.SkillSlots is { } skills && TryCast(skills);

    protected override TreeResult Update()
    {
        if (!isCast) return TreeResult.Failure;
        return Owner.ActorState?.Machine.CurrentState == EActorState.ActorStateSkill ? TreeResult.Running : TreeResult.Success;
    }
}

/// <summary>Casts the skill of a group: 1 is the normal attack.</summary>
public sealed class OnSlot : CastSkill
{
    public SharedVariable<int> SlotIndex = 0;

    protected override bool TryCast(SkillSlotComponent skills) => skills.CastSlot(SlotIndex.Value);
}

/// <summary>Casts the skill with a certain id.</summary>
public sealed class PlayAction : CastSkill
{
    public SharedVariable<int> SkillIdent = 0;

    protected override bool TryCast(SkillSlotComponent skills) => skills.CastSkill(SkillIdent.Value);
}

/// <summary>Casts the main skill.</summary>
public sealed class OnSkill : CastSkill
{
    protected override bool TryCast(SkillSlotComponent skills) => skills.TryCastGroupTwoSkill();
}

/// <summary>Attacks as often as possible for a while.</summary>
public sealed class OnFire : UnitAction
{
    /// <summary>Duration in seconds of real time.</summary>
    public SharedVariable<float> WaitTime = 1;

    private float end;

    protected override void Start() => end = Clock.Unscaled + WaitTime.Value;

    protected override TreeResult Update()
    {
        if (Clock.Unscaled > end) return TreeResult.Success;
        Owner.SkillSlots?.TryCastNormalAttack();
        return TreeResult.Running;
    }
}

/// <summary>Whether the unit has to stand still to attack.</summary>
public sealed class CheckMustStand : UnitCheck
{
    protected override TreeResult Update() => SuccessIf(!AttackHabit.Of(Owner).WhileMoving);
}

/// <summary>Whether the skill of a group is ready: 1 is the normal attack.</summary>
public sealed class CheckCanSlot : UnitCheck
{
    public SharedVariable<int> SlotIndex = 0;

    protected override TreeResult Update() => SuccessIf(Owner.SkillSlots?.CanCastSlot(SlotIndex.Value) == true);
}

/// <summary>The same as <see cref="CheckCanSlot"/>, for trees that name the group "Slot".</summary>
public sealed class CheckCanSkill : UnitCheck
{
    public SharedVariable<int> Slot = 0;

    protected override TreeResult Update() => SuccessIf(Owner.SkillSlots?.CanCastSlot(Slot.Value) == true);
}

/// <summary>Calls another hero, who casts his skill.</summary>
public sealed class OnChangeHero : UnitAction
{
    /// <summary>Index among the heroes that can be called; below 0 for the hero that the unit already is.</summary>
    public SharedVariable<int> Index = 0;

    private bool isCalled;

    protected override void Start()
    {
        isCalled = false;
        if (Owner.HeroSwitch is not { } heroes || Index.Value >= heroes.ActiveHeroes.Count) return;
        isCalled = heroes.TrySwitchHero(Index.Value < 0 ? heroes.CurrentHeroId : heroes.ActiveHeroes[Index.Value].ConfigId);
    }

    protected override TreeResult Update()
    {
        if (!isCalled) return TreeResult.Failure;
        return Owner.ActionControl is { ActionStatus: EActionStatus.Skill } ? TreeResult.Running : TreeResult.Success;
    }
}

/// <summary>Changes to another group of actions. Fails if the unit does not have it.</summary>
public sealed class OnChangeActionGroup : UnitAction
{
    public SharedVariable<int> Idx = 0;

    protected override TreeResult Update() => SuccessIf(
        Owner is { ActionControl: { } action, UnitConfig.ActionSetId: var set }
        && BattleDataLoader.Instance.GetActionSet(set)?.GetClip(Idx.Value) is not null
        && action.SetActionGroup(set, Idx.Value));
}

public sealed class PlayAnim : UnitAction
{
    private const float FadeTime = 0.1f;

    public SharedVariable<string> AnimName = "";

    protected override TreeResult Update()
    {
        Owner.Animator?.CrossFade(NameHash.Of(AnimName.Value), FadeTime, layer: 0);
        return TreeResult.Success;
    }
}
