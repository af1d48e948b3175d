/*
 * Turns the rule groups in a buff's definition into actions. Listen runs whenever the buff gets a
 * row and notes in ruleEventMask which events the triggers name; Raise and StartTimers test that
 * mask first, so they work only after it. Events come in through Raise and timers through the
 * delegates in timedGroups. Both lead to Run, which checks a group's conditions and then carries
 * out its actions.
 */
namespace Client;

/// <summary>Runs the rules of a buff: an event or a timer triggers a group of actions in its definition.</summary>
public sealed partial class Buff
{
    /// <summary>A delegate for each group, which a timer can run. They are created when needed and kept with the pooled object.</summary>
    private readonly List<Action> timedGroups = [];

    /// <summary>Subscribes only to events to which the buff reacts: a unit has many buffs, and many of them react to nothing.</summary>
    private void Listen()
    {
        // Built anew because a refresh may bring other rules. Without a definition the loop does
        // not run and the mask stays 0. Old subscriptions remain until OnRecycle, but Raise drops
        // events that are no longer in the mask.
        ruleEventMask = 0;
        for (var i = 0; i < logic?.Groups.Count; i++)
        {
            foreach (var trigger in logic.Groups[i].Triggers) ruleEventMask = RandomUtil.SetBit(ruleEventMask, (int)trigger.EventType);
        }
        for (var i = 0; i < listeners.Length; i++)
        {
            var (id, handler, raisedMask) = listeners[i];
            // The first test prevents a second subscription when the buff is refreshed. If the
            // only trigger is Dead, for example, just the listener for ActionOnDead shares a bit
            // with the mask; others are subscribed only for an effect written in code.
            if (RandomUtil.HasBit(subscribedMask, i) || ((ruleEventMask & raisedMask) == 0 && !HasCodedEffect(id))) continue;
            owner.Subscribe(id, handler);
            subscribedMask = RandomUtil.SetBit(subscribedMask, i);
        }
    }

    /// <summary>
    /// Runs the matching groups in the order of the definition, each once, even if several of its
    /// triggers name the event. A set bit implies that there is a definition, as Listen takes the
    /// bits from it.
    /// </summary>
    private void Raise(ELogicBuffEventType type, EAttackType attackType = EAttackType.NONE, int bulletIdent = 0)
    {
        if (!RandomUtil.HasBit(ruleEventMask, (int)type)) return;
        foreach (var group in logic!.Groups)
        {
            if (!Reacts(group, type)) continue;
            BattleLogic.ReportToTests?.Invoke(type);
            Run(group, attackType, bulletIdent);
        }
    }

    private static bool Reacts(LogicGroup group, ELogicBuffEventType type)
    {
        foreach (var trigger in group.Triggers)
        {
            if (trigger.EventType == type) return true;
        }
        return false;
    }

    /// <summary>
    /// Called by Start but not by Refresh, so a refreshed buff keeps its running timers and their
    /// rhythm.
    /// </summary>
    private void StartTimers()
    {
        if (!RandomUtil.HasBit(ruleEventMask, (int)ELogicBuffEventType.Timer)) return;
        for (var i = 0; i < logic!.Groups.Count; i++)
        {
            // Only the first timer trigger of a group counts. The list of delegates is filled up
            // to this index: if only group 2 has a timer, those for 0 and 1 are created too.
            if (logic.Groups[i].Triggers.Find(static trigger => trigger.EventType == ELogicBuffEventType.Timer) is not BuffTimerTrigger timer) continue;
            while (timedGroups.Count <= i) timedGroups.Add(CreateTimedGroup(timedGroups.Count));
            // With a delay of 500, an interval of 200 and 3 loops, the group runs after 700, 900
            // and 1100 ms. The buff is the tween's id, by which OnRecycle kills it.
            BattleLogic.Repeat(this, timer.Delay, timer.Interval, timer.Loops, timedGroups[i]);
            hasTimers = true;
        }
    }

    /// <summary>
    /// Captures the index and not the group, so after a refresh the timer runs the group at the
    /// same place in the new definition, or nothing if that has fewer groups.
    /// </summary>
    private Action CreateTimedGroup(int index) => () =>
    {
        if (!IsListening || index >= logic?.Groups.Count) return;
        BattleLogic.ReportToTests?.Invoke(ELogicBuffEventType.Timer);
        Run(logic!.Groups[index], EAttackType.NONE, bulletIdent: 0);
    };

    /// <summary>
    /// The first condition that fails ends the run, so their order matters: a trigger count placed
    /// after a failed condition does not advance. A group without conditions always acts.
    /// </summary>
    private void Run(LogicGroup group, EAttackType attackType, int bulletIdent)
    {
        foreach (var condition in group.Conditions)
        {
            BattleLogic.ReportToTests?.Invoke(condition);
            if (!IsMet(condition, attackType, bulletIdent)) return;
        }
        foreach (var action in group.Actions) RunAction(action);
    }

    /// <summary>
    /// A missing buff has level 0 and fails before the comparison, so "level below 3" is not met by
    /// a unit without it. Timers and events without an attack pass NONE and bullet 0. Unknown kinds
    /// of condition are not met.
    /// </summary>
    private bool IsMet(BuffCondition condition, EAttackType attackType, int bulletIdent) => condition switch
    {
        MoveStateCondition move => owner.ActorState?.IsMoving == move.Moving,
        ProbabilityCondition chance => BattleLogic.Roll(chance.Value),
        CheckBuffCondition held =>
            BattleLogic.GetBuffLevel(owner, held.BuffIdent) is > 0 and var level && RandomUtil.Compare(level, held.Level, held.CompareType),
        AttackTypeCondition attack => attackType == attack.AttackType,
        TriggerCountCondition times => CountUpTo(times.Count),
        CheckBuffSpecialTypeCondition effect => BattleLogic.HasEffect(Find(effect.OwnerType), effect.EffectType),
        CheckBulletIdentCondition bullet => bulletIdent == bullet.BulletIdent,
        CheckHealthCondition health => RandomUtil.Compare(PercentageOfHealth(owner), health.Value, health.CompareType),
        _ => false,
    };

    /// <summary>Counts the calls. Returns true each time the count is reached, and then begins anew.</summary>
    private bool CountUpTo(int count)
    {
        // With a count of 3, the first two calls return false and the third returns true. A count
        // of 0 or 1 is reached by every call. Refresh does not reset the counter.
        if (++triggerCount < count) return false;
        triggerCount = 0;
        return true;
    }

    /// <summary>
    /// Actions with a buff id of 0 or an empty effect name match no case and do nothing.
    /// </summary>
    private void RunAction(BuffActionParams action)
    {
        BattleLogic.ReportToTests?.Invoke(action);
        switch (action)
        {
            case AddBuffActionParams { BuffIdent: > 0 } add:
                if (Find(add.OwnerType) is { } target && Find(add.SourceType) is { } source)
                    CombatRules.AddBuff(target.ServerIdent, add.BuffIdent, add.Level, source.ServerIdent, skipDead: true);
                break;
            case AddRangeBuffActionParams { BuffIdent: > 0 } range:
                if (Find(range.OwnerType) is { } centre && Find(range.SourceType) is { } giver)
                    BattleLogic.AddRangeBuff(centre, giver, range.BuffIdent, range.Level, range.Radius, range.Camp);
                break;
            case PlayEffectActionParams { EffectName.Length: > 0 } effect:
                PlayEffect(effect);
                break;
            case PlaySoundActionParams sound when owner.InView:
                AudioPoolManager.Instance.PlaySound3DAtVector3(sound.SoundName, owner.Transform.Position);
                break;
            case SummonBulletActionParams bullet:
                var aim = owner.GetTarget()?.Transform.Position ?? Vector3.Zero;
                // The owner type only decides where the bullet starts; its caster is the buff's
                // owner in every case. Without a target it aims at the world's origin.
                if (Find(bullet.OwnerType)?.Transform is { } transform)
                    BattleLogic.SummonBullet(bullet.BulletIdent, owner, transform.Position, transform.Rotation, aim);
                break;
            case RemoveBuffActionParams { BuffIdent: > 0 } remove:
                Find(remove.OwnerType)?.Buffs?.EndBuff(remove.BuffIdent);
                break;
            case SendBulletEventActionParams call:
                BattleLogic.SendBulletEvent(owner, call.EventId);
                break;
            case SummonEntityActionParams summon:
                BattleLogic.SummonEntity(owner, summon.UnitIdent, summon.MaxCount);
                break;
            case RemoveBulletActionParams clear:
                SceneUnitPoolManager.Instance.ClearParanBulletByBulletId(owner.ServerIdent, clear.BulletIdent);
                break;
        }
    }

    private void PlayEffect(PlayEffectActionParams effect)
    {
        var attachment = GetAttachmentPoint(effect);
        var pool = FxPoolManager.Instance;
        var name = effect.EffectName;
        // ROOT places the effect once, with the offset turned along the attachment, and does not
        // follow it. SUB follows position and rotation.
        var item = effect.BindType switch
        {
            EEffectBindType.ROOT => pool.Spawn(name, attachment.Position + attachment.TransformDirection(effect.Offset), attachment.Rotation),
            EEffectBindType.SUB => pool.Spawn(name, attachment, EEffectFollowType.PosAndRot, effect.Offset),
            _ => null,
        };
        if (item is null) return;
        // Effects in the list last until EndEffects, and MoveEffects can move them to a new model.
        // Timed ones are left to the pool: 1500 ms become 1.5 seconds.
        if (effect.StopMode == EEffectStopMode.ACTION) effects.Add((item, effect));
        else if (effect.StopMode == EEffectStopMode.TIME) pool.Despawn(item, effect.EffectDuration * 0.001f);
    }

    private Transform GetAttachmentPoint(PlayEffectActionParams effect) => owner.DummyPoints?.GetDummyPoint(effect.DummySlot) ?? owner.Root;

    /// <summary>
    /// Stop calls this before the Destroy rules run, and OnRecycle calls it again, which also ends
    /// effects that those rules started. Clearing the list keeps an item from being despawned
    /// twice.
    /// </summary>
    private void EndEffects()
    {
        foreach (var (item, _) in effects) FxPoolManager.Instance.Despawn(item);
        effects.Clear();
    }

    /// <summary>
    /// The source is looked up by id at each use, since it may leave the scene before the buff
    /// ends.
    /// </summary>
    private BattleEntity? Find(EBuffOwnerType type) => BattleLogic.Find(owner, EntityManager.Instance.GetEntity(SourceIdent), type);

    /// <summary>
    /// Rounds down: 899 of 1000 gives 89. The product is a long because 30,000,000 health times 100
    /// would overflow an int. A maximum of 0 or less gives 0 instead of a division by zero.
    /// </summary>
    private static int PercentageOfHealth(BattleEntity unit) =>
        unit.GetAttribute(EPA.Health) is > 0 and var health ? (int)((long)unit.GetAttribute(EPA.CurrentHealth) * 100 / health) : 0;
}
