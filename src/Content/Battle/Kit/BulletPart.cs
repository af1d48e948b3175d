using Data;

namespace Content;

/// <summary>Part of a bullet's rule: a condition, or an action that runs when all conditions of the rule hold.</summary>
internal readonly record struct BulletPart(BulletLogicCondition? Condition, BulletActionParams? Action)
{
    public static implicit operator BulletPart(BulletLogicCondition condition) => new(condition, null);

    public static implicit operator BulletPart(BulletActionParams action) => new(null, action);

    public static BulletPart Chance(int perMille) => new BulletProbabilityCondition { Value = perMille };

    public static BulletPart CasterLacks(int buff) => new BulletBuffCondition { BuffIdent = buff, Level = 0 };

    public static BulletPart CasterIs(EBuffEffectType state) =>
        new BulletBuffSpecialTypeCondition { OwnerType = EBuffOwnerType.PARENT, EffectType = state };

    /// <summary>Whether the unit that the event is about, for example the victim, is of this kind.</summary>
    public static BulletPart IsUnit(int unit) => new UnitCondition { UnitIdent = unit };

    public static BulletPart WearsSkin(int skin) => new SkinCondition { SkinUnitIdent = skin };

    /// <summary>Whether the hero has reached exactly this level of a skill.</summary>
    public static BulletPart HasLearnt(int hero, int skill, int level) =>
        new SkillStarCondition { HeroItemIdent = hero, SkillIdent = skill, Count = level };

    /// <summary>Gives a buff to the unit that the event is about, for example the victim.</summary>
    public static BulletPart Give(int buff) => new BulletAddBuffParams { BuffIdent = buff, Level = 1 };

    /// <summary>Shows an effect that flies along and ends with the bullet.</summary>
    public static BulletPart Carry(string effect) => new BulletPlayEffectParams { EffectName = effect, StopMode = EEffectStopMode.ACTION };

    /// <summary>Shows an effect that stays where it begins and plays to its end.</summary>
    /// <param name="effect">Address of the effect.</param>
    /// <param name="origin">On the bullet, on the unit that the event is about, or at the point that was hit.</param>
    /// <param name="offset">Offset from the origin, in units.</param>
    public static BulletPart Show(string effect, ELogicEffectBindMode origin = ELogicEffectBindMode.SELF, Vector3 offset = default) =>
        new BulletPlayEffectParams
        {
            EffectName = effect, BindMode = origin, Offset = offset, FollowType = EEffectFollowType.Once, StopTime = Moment.EffectTime,
        };

    public static BulletPart Play(string sound, ELogicSoundBindMode origin = ELogicSoundBindMode.SELF) =>
        new BulletPlaySoundParams { SoundName = sound, BindMode = origin };

    public static BulletPart Shake() => new BulletShakeParams { Duration = 200, Amplitude = 0.5f };
}
