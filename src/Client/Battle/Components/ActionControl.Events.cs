/*
 * Carries out the events of an action on the unit that owns the component. Fire calls RunEvent for
 * each entry whose time the step passes. The switch matches the kind together with the type of the
 * parameters, and sometimes a further condition, so an entry that fits no case does nothing.
 * Changes to permissions and action level last only until Begin loads the values of the next
 * action. Pushes go through AddDisplacement and are used up later by TakePush.
 */
namespace Client;

/// <summary>Runs the events that the definition of an action sets for certain moments.</summary>
public sealed partial class ActionControl
{
    /// <summary>Damage that kills any unit.</summary>
    private const int LethalDamage = 99_999_999;

    /// <summary>Runs one event. Parameters that belong to another kind of event are ignored.</summary>
    public void RunEvent(ActionEventEntry entry)
    {
        if (Owner is not { } owner) return;
        BattleLogic.ReportToTests?.Invoke(entry.Kind);
        var ident = owner.ServerIdent;
        switch (entry.Kind, entry.Params)
        {
            // Overrides one bit of the permissions that the action began with, until another event
            // changes it or a new action begins.
            case (EEvent.EventStatusOn, StatusOnEventParams on):
                SetPermission(on.Status, on: true);
                break;
            case (EEvent.EventStatusOff, StatusOffEventParams off):
                SetPermission(off.Status, on: false);
                break;
            // ApplyHitReaction compares this with the bullet's BreakLevel: at level 3, a hit needs
            // at least 3 to interrupt.
            case (EEvent.EventActionLevel, ActionLevelEventParams level):
                ActionLevel = level.ActionLevel;
                break;
            case (EEvent.EventFindTarget, FindTargetEventParams find):
                // Units outside the screen also find targets outside it, even if VisibleOnly is set.
                owner.SetTarget(EntityManager.Instance.FindTarget(owner, find.TargetType, find.Range, find.VisibleOnly && owner.InView));
                break;
            case (EEvent.EventFaceTarget, FaceTargetEventParams face):
                Face(owner, face.FaceMode);
                break;
            // The displacement is a velocity along the unit's own axes. With 250 ms it acts for
            // 0.25 seconds, and knock-back resistance does not weaken it.
            case (EEvent.EventStraightTime, StraightTimeEventParams { DurationMs: > 0 } push):
                AddDisplacement(owner.Transform.TransformDirection(push.Displacement), push.DurationMs * 0.001f, scaled: false);
                break;
            case (EEvent.EventJumpTarget, JumpTargetEventParams jump):
                JumpToTarget(owner, jump);
                break;
            case (EEvent.EventSummonEntity, SummonEntityEventParams summon):
                Summon(owner, summon);
                break;
            case (EEvent.EventAddRangeBuff, AddRangeBuffEventParams buff):
                BattleLogic.AddRangeBuff(owner, owner, buff.BuffIdent, buff.Level, buff.Radius, buff.Camp, buff.CheckObstacle);
                break;
            case (EEvent.EventAddBuff, AddBuffEventParams { BuffIdent: > 0 } buff):
                CombatRules.AddBuff(ident, buff.BuffIdent, buff.Level, ident, skipDead: true);
                break;
            // Both ids are the parent's, so the buff does not name this unit. Without a parent,
            // nothing happens.
            case (EEvent.EventAddParentBuff, AddParentBuffEventParams { BuffIdent: > 0 } buff) when owner.GetParent() is { } parent:
                CombatRules.AddBuff(parent.ServerIdent, buff.BuffIdent, buff.Level, parent.ServerIdent, skipDead: true);
                break;
            // Goes through the normal hit resolution with the unit as both attacker and victim,
            // whereas EventRemoveEntity despawns it without a hit.
            case (EEvent.EventKillMyself, _):
                CombatRules.ResolveHit(
                    ident, ident, LethalDamage, ECombatResult.DAMAGE, EAttackType.NONE, EElementType.NONE, ratio: 1000, elementRatio: 0, bulletIdent: 0);
                break;
            case (EEvent.EventRemoveEntity, _):
                CombatRules.DespawnUnit(ident);
                break;
            case (EEvent.ClearHitDefinition, _):
                SceneUnitPoolManager.Instance.ClearBulletByParanIdent(ident);
                AudioPoolManager.Instance.ClearByIdent(ident);
                break;
            // An effect that comes due while the unit is out of view is skipped, not postponed;
            // the same goes for sounds.
            case (EEvent.EventPlayEffect, PlayEffectEventParams effect) when owner.InView:
                PlayEffect(owner, effect);
                break;
            case (EEvent.EventPlaySound, PlaySoundEventParams sound) when owner.InView:
                PlaySound(owner, sound);
                break;
            case (EEvent.EventWarningLine, WarningLineEventParams line):
                WarningPoolManager.Instance.SpawnLine(
                    ident, line.Distance, line.Width, line.Offset, line.RotationOffset, line.WarningDuration * 0.001f, line.FollowType);
                break;
            case (EEvent.EventWarningSphere, WarningSphereEventParams disc):
                WarningPoolManager.Instance.SpawnSphere(ident, disc.Radius, disc.Offset, disc.WarningDuration * 0.001f, disc.FollowType);
                break;
            case (EEvent.EventWarningPie, WarningPieEventParams pie):
                WarningPoolManager.Instance.SpawnPie(
                    ident, pie.Radius, pie.StartAngle, pie.EndAngle, pie.Offset, pie.WarningDuration * 0.001f, pie.FollowType);
                break;
            // Only the local player's own unit shakes the camera. ShakeIdent serves as a duration
            // in milliseconds here: 300 gives 0.3 seconds.
            case (EEvent.EventShake, ShakeEventParams shake) when LocalPlayerManager.Instance.IsLocalPlayerUnit(owner):
                CameraManager.Instance.Shake(shake.Strength, seconds: shake.ShakeIdent * 0.001f);
                break;
            case (EEvent.EventWarningClear, _):
                WarningPoolManager.Instance.ClearByIdent(ident);
                break;
        }
    }

    /// <summary>Turns the unit to its target, or in the direction that the player holds. Other units have no such direction, and turn in any.</summary>
    private static void Face(BattleEntity owner, EAIFace mode)
    {
        if (mode == EAIFace.EAIF_TARGET)
        {
            owner.FaceTarget();
        }
        else if (!LocalPlayerManager.Instance.IsLocalPlayerUnit(owner))
        {
            owner.SetRotation(BattleLogic.RandomYaw());
        }
        else
        {
            var input = BattleInputState.Instance;
            var direction = BattleInputState.ToWorldDirection(mode == EAIFace.EAIF_DASH ? input.DashDirection : input.LastMoveDirection, owner.Transform);
            // With no direction held, the unit keeps its rotation.
            if (direction != default) owner.FaceDirection(direction);
        }
    }

    /// <summary>Moves the unit to its target, or as near to it as the jump reaches.</summary>
    private void JumpToTarget(BattleEntity owner, JumpTargetEventParams jump)
    {
        if (jump.FaceMode != EAIFace.EAIF_TARGET || owner.GetTarget() is not { } target) return;
        var from = owner.Transform.Position;
        var to = target.Transform.Position;
        // The random point is chosen before the distance limit applies, so it cannot extend the
        // jump beyond MaxDistance.
        if (jump.RandomAround) to = RandomUtil.RingPoint(to, jump.AroundDistance, jump.AroundRadius);
        // A speed of MaxDistance over one second makes MaxDistance the longest way towards the
        // target.
        to = NavMeshUtil.SamplePosition(RandomUtil.MoveTowards(from, speed: jump.MaxDistance, seconds: 1, to), owner.UnitConfig?.Radius ?? 0);
        // At least one fixed step, so that a jump time of 0 does not divide by zero below.
        var seconds = MathF.Max(Clock.FixedStep, jump.JumpMillis * 0.001f);
        // Six units in 0.5 seconds give a velocity of 12. Height is dropped because
        // AddDisplacement ignores a push with any upward part, which would cancel a jump to higher
        // ground. If an older push is still running, it takes precedence in TakePush while the
        // time of this one already runs.
        AddDisplacement((to - from) with { Y = 0 } / seconds, seconds, scaled: false);
    }

    private static void Summon(BattleEntity owner, SummonEntityEventParams summon)
    {
        if (UnitConfigTable.Instance.Get(summon.UnitIdent) is null) return;
        // A MaxCount of 0 means no limit; with 3, a fourth unit is refused.
        if (summon.MaxCount > 0 && BattleLogic.CountSummoned(owner, summon.UnitIdent) >= summon.MaxCount) return;
        var position = NavMeshUtil.SamplePosition(RandomUtil.RingPoint(owner.Transform.Position, summon.MinDistance, summon.SpreadRadius));
        // An independent unit gets parent id 0 instead of the summoner's, but still joins its
        // team.
        var parent = summon.Independent ? 0 : owner.ServerIdent;
        // The index builds on the summoner's: 10 with a bonus of 2 gives 12. The summoner must
        // have a SceneUnit at this point.
        var index = owner.SceneUnit!.Index + summon.LevelBonus;
        CombatRules.SpawnUnit(summon.UnitIdent, parent, position, RandomUtil.Range(-360f, 360f), owner.GetTeam(), index);
    }
}
