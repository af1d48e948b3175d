using Data;

namespace Content;

/// <summary>A piece of a bullet's rule: a condition, or what is done when all of them hold.</summary>
internal readonly record struct BulletPart(BulletLogicCondition? Condition, BulletActionParams? Action)
{
    public static implicit operator BulletPart(BulletLogicCondition condition) => new(condition, null);

    public static implicit operator BulletPart(BulletActionParams action) => new(null, action);

    public static BulletPart Chance(int perMille) => new BulletProbabilityCondition { Value = perMille };

    public static BulletPart CasterLacks(int buff) => new BulletBuffCondition { BuffIdent = buff, Level = 0 };

    public static BulletPart CasterIs(EBuffEffectType state) =>
        new BulletBuffSpecialTypeCondition { OwnerType = EBuffOwnerType.PARENT, EffectType = state };

    /// <summary>The unit that the event is about.</summary>
    public static BulletPart IsUnit(int unit) => new UnitCondition { UnitIdent = unit };

    public static BulletPart WearsSkin(int skin) => new SkinCondition { SkinUnitIdent = skin };

    /// <summary>The hero has reached exactly this level of a skill.</summary>
    public static BulletPart HasLearnt(int hero, int skill, int level) =>
        new SkillStarCondition { HeroItemIdent = hero, SkillIdent = skill, Count = level };

    /// <summary>To the unit that the event is about.</summary>
    public static BulletPart Give(int buff) => new BulletAddBuffParams { BuffIdent = buff, Level = 1 };

    /// <summary>An effect that flies along and ends with the bullet.</summary>
    public static BulletPart Carry(string effect) => new BulletPlayEffectParams { EffectName = effect, StopMode = EEffectStopMode.ACTION };

    /// <summary>An effect that runs its course.</summary>
    /// <param name="effect">Its address.</param>
    /// <param name="where">On the bullet, on the unit that the event is about, or at the point that was hit.</param>
    /// <param name="place">From there.</param>
    public static BulletPart Show(string effect, ELogicEffectBindMode where = ELogicEffectBindMode.SELF, Vector3 place = default) =>
        new BulletPlayEffectParams { EffectName = effect, BindMode = where, Offset = place, FollowType = EEffectFollowType.Once, StopTime = 1500 };

    public static BulletPart Play(string sound, ELogicSoundBindMode where = ELogicSoundBindMode.SELF) =>
        new BulletPlaySoundParams { SoundName = sound, BindMode = where };

    public static BulletPart Shake() => new BulletShakeParams { Duration = 200, Amplitude = 0.5f };
}
