using Core;
using Data;

namespace Content;

/// <summary>Part of a buff's rule: a condition, or an action that runs when all conditions of the rule hold.</summary>
internal readonly record struct BuffPart(BuffCondition? Condition, BuffActionParams? Action)
{
    public static implicit operator BuffPart(BuffCondition condition) => new(condition, null);

    public static implicit operator BuffPart(BuffActionParams action) => new(null, action);

    public static BuffPart Chance(int perCent) => new ProbabilityCondition { Value = perCent * 10 };

    /// <summary>Holds only for every n-th event.</summary>
    public static BuffPart Every(int count) => new TriggerCountCondition { Count = count };

    public static BuffPart IsMoving => new MoveStateCondition { Moving = true };

    public static BuffPart WithNormalAttack => new AttackTypeCondition { AttackType = EAttackType.Attack };

    public static BuffPart WithBullet(int bullet) => new CheckBulletIdentCondition { BulletIdent = bullet };

    public static BuffPart Has(int buff) => new CheckBuffCondition { BuffIdent = buff, CompareType = ECompareType.ECT_GREATER_EQUAL };

    public static BuffPart Suffers(EBuffOwnerType owner, EBuffEffectType effect) =>
        new CheckBuffSpecialTypeCondition { OwnerType = owner, EffectType = effect };

    public static BuffPart HealthBelow(int perCent) => new CheckHealthCondition { Value = perCent, CompareType = ECompareType.ECT_LESS };

    /// <summary>Gives a unit a buff. The owner of the rule's buff counts as the one who gave it.</summary>
    public static BuffPart Give(int buff, EBuffOwnerType owner = EBuffOwnerType.SELF) =>
        new AddBuffActionParams { BuffIdent = buff, OwnerType = owner, SourceType = EBuffOwnerType.SELF };

    public static BuffPart GiveFoesAround(int buff, float radius) =>
        new AddRangeBuffActionParams { BuffIdent = buff, Radius = radius, Camp = EUnitCamp.ENEMY, SourceType = EBuffOwnerType.SELF };

    public static BuffPart Remove(int buff) => new RemoveBuffActionParams { BuffIdent = buff };

    /// <summary>Raises a custom event on all bullets of the unit.</summary>
    public static BuffPart RaiseEvent(int eventId) => new SendBulletEventActionParams { EventId = eventId };

    /// <summary>Sends out a bullet from the position of a unit.</summary>
    public static BuffPart Send(int bullet, EBuffOwnerType owner = EBuffOwnerType.SELF) =>
        new SummonBulletActionParams { BulletIdent = bullet, OwnerType = owner };

    public static BuffPart Summon(int unit, int max) => new SummonEntityActionParams { UnitIdent = unit, MaxCount = max };

    public static BuffPart Play(string sound) => new PlaySoundActionParams { SoundName = sound };

    /// <summary>Shows an effect on the unit until the buff ends.</summary>
    public static BuffPart Wear(string effect) =>
        new PlayEffectActionParams { EffectName = effect, BindType = EEffectBindType.SUB, StopMode = EEffectStopMode.ACTION };

    public static BuffPart Show(string effect) => new PlayEffectActionParams { EffectName = effect, EffectDuration = Moment.EffectTime };
}
