/*
 * Supplies the table of enter and exit actions that an ActorStateMachine runs, indexed by the
 * numeric value of EActorState. On a change the machine first runs the exit action of the old
 * state, then the enter action of the new one. Animations go through the unit's ActionControl; a
 * unit without one still changes state but plays nothing. The actions keep no data of their own,
 * so the current skill or the hit result has to be set on the unit before the change.
 */
namespace Client;

/// <summary>What to do when a unit enters or leaves a state.</summary>
public sealed record ActorState(Action<BattleEntity>? Enter = null, Action<BattleEntity>? Exit = null);

/// <summary>
/// Creates the eleven states. They play animations on the unit's <see cref="ActionLayers"/>. The action that belongs to the topmost animation then decides
/// what the unit may do.
/// </summary>
public static class ActorStates
{
    /// <summary>
    /// Legs is missing because ClearAll gives it the locomotion animation instead of the empty one.
    /// </summary>
    private static readonly int[] UpperLayers = [ActionLayers.Action, ActionLayers.Hit, ActionLayers.Status, ActionLayers.Death];

    public static ActorState[] CreateAll()
    {
        // The values of EActorState serve as indexes, so they have to run from 0 without gaps.
        var states = new ActorState[Enum.GetValues<EActorState>().Length];
        // States without an entry below, such as the default one, share this instance; entering
        // them leaves the layers alone.
        Array.Fill(states, new ActorState());
        // A second skill in a row runs this exit too, so the revert comes before EnterSkill reads
        // the current skill.
        states[(int)EActorState.ActorStateSkill] = new(EnterSkill, static unit => unit.HeroSwitch?.RevertToMainHero());
        states[(int)EActorState.ActorStateJump] = new(static unit => Show(unit, AnimHashes.JumpState, AnimHashes.EmptyState));
        states[(int)EActorState.ActorStateRush] = new(static unit => Show(unit, AnimHashes.LocomotionState, AnimHashes.RushState));
        states[(int)EActorState.ActorStateFall] = new(static unit => Show(unit, AnimHashes.FallState, AnimHashes.EmptyState));
        states[(int)EActorState.ActorStateSliding] = new(static unit => Show(unit, AnimHashes.SlideState, AnimHashes.EmptyState));
        states[(int)EActorState.ActorStateDead] = new(static unit =>
        {
            // Death is layer 4, so it takes five entries to reach it.
            Show(unit, AnimHashes.LocomotionState, AnimHashes.EmptyState, AnimHashes.EmptyState, AnimHashes.EmptyState, AnimHashes.DeathState);
        }, ClearAll);
        states[(int)EActorState.ActorStateStiff] = new(EnterStiff);
        states[(int)EActorState.ActorStateBorn] = new(ClearAll, static unit => Play(unit, AnimHashes.EmptyState, ActionLayers.Death));
        states[(int)EActorState.ActorStateDizzy] = new(
            static unit => Show(unit, AnimHashes.LocomotionState, AnimHashes.EmptyState, AnimHashes.EmptyState, AnimHashes.DizzyState),
            static unit => Play(unit, AnimHashes.EmptyState, ActionLayers.Status));
        return states;
    }

    private static void EnterSkill(BattleEntity unit)
    {
        if (unit.SkillSlots?.CurrentSkill is not { } skill) return;
        unit.ActionControl?.Play(NameHash.Of(skill.ActionName), ActionLayers.Action, force: true);
    }

    private static void EnterStiff(BattleEntity unit)
    {
        int hit;
        switch (unit.ActionControl?.HitResult)
        {
            case EHitResult.Hurt:
                hit = unit.ActorState is { IsGrounded: true } ? AnimHashes.GroundHurtState : AnimHashes.HurtState;
                break;
            case EHitResult.Knock_Up:
                hit = AnimHashes.KnockUpState;
                break;
            case EHitResult.Knock_Back:
                hit = AnimHashes.KnockBackState;
                break;
            default:
                // Any other result leaves the layers as they are, though the machine is already in
                // the stiff state.
                return;
        }
        Show(unit, AnimHashes.LocomotionState, AnimHashes.EmptyState, hit);
        if (hit == AnimHashes.KnockUpState) unit.Model?.PlayRiseTween();
    }

    private static void ClearAll(BattleEntity unit)
    {
        Play(unit, AnimHashes.LocomotionState, ActionLayers.Legs);
        foreach (var layer in UpperLayers) Play(unit, AnimHashes.EmptyState, layer);
    }

    /// <summary>Plays one animation on each layer, beginning with the lowest. Layers without an animation in the list stay as they are.</summary>
    private static void Show(BattleEntity unit, params ReadOnlySpan<int> animations)
    {
        for (var layer = 0; layer < animations.Length; layer++) Play(unit, animations[layer], layer);
    }

    private static void Play(BattleEntity unit, int animation, int layer) => unit.ActionControl?.Play(animation, layer);
}
