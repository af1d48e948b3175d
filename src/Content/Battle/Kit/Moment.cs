using Data;

namespace Content;

/// <summary>Something that happens in the course of an action. Without a time of its own it comes when that is usual, mostly with the blow.</summary>
/// <param name="Strike">Leaves the unit.</param>
/// <param name="Event">Or something else happens.</param>
/// <param name="Time">Share of the action, 0 to 1.</param>
/// <param name="Turn">Degrees by which a strike leaves to the right.</param>
internal sealed record Moment(Strike? Strike, ActionEventParams? Event, float? Time = null, float Turn = 0)
{
    public static implicit operator Moment(Strike strike) => new(strike, null);

    public static implicit operator Moment(ActionEventParams happens) => new(null, happens);

    public Moment At(float time) => this with { Time = time };

    /// <summary>The same strike in several directions.</summary>
    /// <param name="strike">What leaves the unit.</param>
    /// <param name="count">How many.</param>
    /// <param name="angle">Degrees between two of them.</param>
    public static IEnumerable<Moment> Spread(Strike strike, int count, float angle) =>
        Enumerable.Range(0, count).Select(i => new Moment(strike, null, Turn: (i - (count - 1) / 2f) * angle));

    /// <summary>Once after the other, from the blow on.</summary>
    public static IEnumerable<Moment> Burst(Strike strike, int count, float from, float step) =>
        Enumerable.Range(0, count).Select(i => new Moment(strike, null, from + i * step));

    // Where it will hurt, from the beginning of the action until the blow.
    public static Moment WarnDisc(float radius, float ahead = 0) =>
        new WarningSphereEventParams { Radius = radius, Offset = new(0, 0, ahead), FollowType = EEffectFollowType.PosAndRot };

    /// <summary>Begins behind its unit and ends further out than the sweep: that also catches whoever stands close beside it.</summary>
    /// <param name="radius">How far the sweep reaches.</param>
    /// <param name="angle">Degrees from its middle to each side.</param>
    public static Moment WarnSweep(float radius, float angle) => new WarningPieEventParams
    {
        Radius = radius + 1, Offset = new(0, 0, -0.5f), StartAngle = 90 - angle, EndAngle = 90 + angle, FollowType = EEffectFollowType.PosAndRot,
    };

    /// <summary>Ends where the body does, not its middle.</summary>
    /// <param name="distance">How far it runs.</param>
    /// <param name="width">Of the body.</param>
    public static Moment WarnLine(float distance, float width) =>
        new WarningLineEventParams { Distance = distance + width / 2, Width = width, FollowType = EWarningFollowType.PosAndRot };

    public static Moment Sound(string address) => new PlaySoundEventParams { SoundName = address };

    /// <summary>At the muzzle, in the hand, below the feet.</summary>
    public static Moment Effect(string address, EEffectBindMode where = EEffectBindMode.ROOT) =>
        new PlayEffectEventParams { EffectName = address, BindMode = where, EffectDuration = 1500 };

    public static Moment Shake() => new ShakeEventParams { ShakeIdent = 200, Strength = 0.7f };

    public static Moment Face() => new FaceTargetEventParams { FaceMode = EAIFace.EAIF_TARGET };

    /// <summary>From here on only strong blows interrupt it: 10 is usual, 20 what a main skill breaks.</summary>
    public static Moment Firm(int level) => new ActionLevelEventParams { ActionLevel = level };

    public static Moment Permit(EStatusName status) => new StatusOnEventParams { Status = status };

    public static Moment Forbid(EStatusName status) => new StatusOffEventParams { Status = status };

    /// <summary>Calls helpers.</summary>
    /// <param name="unit">Who comes.</param>
    /// <param name="most">How many of them the caller may have; 0: any number.</param>
    /// <param name="free">They belong to nobody, and outlive their caller.</param>
    public static Moment Call(int unit, int most, bool free = false) =>
        new SummonEntityEventParams { UnitIdent = unit, MaxCount = most, Independent = free };

    public static Moment Buff(int buff) => new AddBuffEventParams { BuffIdent = buff, Level = 1 };

    public static Moment BuffParent(int buff) => new AddParentBuffEventParams { BuffIdent = buff, Level = 1 };

    public static Moment BuffFriends(int buff, float radius) => new AddRangeBuffEventParams { BuffIdent = buff, Radius = radius };

    /// <summary>Flies to its target, to land with the blow.</summary>
    public static Moment Jump(float distance) => new JumpTargetEventParams { MaxDistance = distance };

    /// <summary>Ends everything that it has sent out.</summary>
    public static Moment Recall() => new ClearHitDefinitionEventParams();

    public static Moment Die() => new KillMyselfEventParams();
}
