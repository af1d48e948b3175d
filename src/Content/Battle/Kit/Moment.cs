using Data;

namespace Content;

/// <summary>
/// Something that happens during an action: a strike that the unit sends out, or an event. Without a time, warnings and other preparations happen at the
/// beginning of the action, strikes and everything else together with the blow.
/// </summary>
/// <param name="Strike">The strike, or null for an event.</param>
/// <param name="Event">The event, or null for a strike.</param>
/// <param name="Time">Share of the action, 0 to 1.</param>
/// <param name="Yaw">Degrees to the right at which the strike leaves the unit.</param>
internal sealed record Moment(Strike? Strike, ActionEventParams? Event, float? Time = null, float Yaw = 0)
{
    /// <summary>Milliseconds until an effect that plays only once is removed.</summary>
    public const int EffectTime = 1500;

    public static implicit operator Moment(Strike strike) => new(strike, null);

    public static implicit operator Moment(ActionEventParams actionEvent) => new(null, actionEvent);

    public Moment At(float time) => this with { Time = time };

    /// <summary>Sends out the same strike in several directions at once.</summary>
    /// <param name="strike">The strike.</param>
    /// <param name="count">Number of directions.</param>
    /// <param name="angle">Degrees between two of them.</param>
    public static IEnumerable<Moment> Spread(Strike strike, int count, float angle) =>
        Enumerable.Range(0, count).Select(i => new Moment(strike, Event: null, Yaw: (i - (count - 1) / 2f) * angle));

    /// <summary>Sends out the same strike several times in a row. The times are shares of the action.</summary>
    public static IEnumerable<Moment> Burst(Strike strike, int count, float from, float step) =>
        Enumerable.Range(0, count).Select(i => new Moment(strike, Event: null, from + i * step));

    // Warnings mark the area on the ground that the blow will hit, from the beginning of the action until the blow.
    public static Moment WarnDisc(float radius, float distance = 0) =>
        new WarningSphereEventParams { Radius = radius, Offset = new(0, 0, distance), FollowType = EEffectFollowType.PosAndRot };

    /// <summary>Marks the area of a sweep, half a unit larger on all sides: a sweep also hits those whose bodies only touch it.</summary>
    /// <param name="radius">Radius of the sweep, in units.</param>
    /// <param name="angle">Degrees from its middle to each side.</param>
    public static Moment WarnSweep(float radius, float angle) => new WarningPieEventParams
    {
        Radius = radius + 1, Offset = new(0, 0, -0.5f), StartAngle = 90 - angle, EndAngle = 90 + angle, FollowType = EEffectFollowType.PosAndRot,
    };

    /// <summary>Marks the path of a charge, up to the front of the body when it stops.</summary>
    /// <param name="distance">Distance of the charge, in units.</param>
    /// <param name="width">Width of the body.</param>
    public static Moment WarnLine(float distance, float width) =>
        new WarningLineEventParams { Distance = distance + width / 2, Width = width, FollowType = EWarningFollowType.PosAndRot };

    public static Moment Sound(string address) => new PlaySoundEventParams { SoundName = address };

    /// <summary>Shows an effect at a point of the body, such as the muzzle, a hand or the feet.</summary>
    public static Moment Effect(string address, EEffectBindMode bodyPoint = EEffectBindMode.ROOT) =>
        new PlayEffectEventParams { EffectName = address, BindMode = bodyPoint, EffectDuration = EffectTime };

    public static Moment Shake()
    {
        const int milliseconds = 200;
        return new ShakeEventParams { ShakeIdent = milliseconds, Strength = 0.7f };
    }

    public static Moment Face() => new FaceTargetEventParams { FaceMode = EAIFace.EAIF_TARGET };

    /// <summary>From this moment on, only hits with at least this break level interrupt the action, see <see cref="BreakLevels"/>.</summary>
    public static Moment ActionLevel(int level) => new ActionLevelEventParams { ActionLevel = level };

    public static Moment Permit(EStatusName status) => new StatusOnEventParams { Status = status };

    public static Moment Forbid(EStatusName status) => new StatusOffEventParams { Status = status };

    /// <summary>Calls other units for help.</summary>
    /// <param name="unit">Id of the units.</param>
    /// <param name="max">How many of them the caller may have at once; 0 for any number.</param>
    /// <param name="free">Whether they live on when their caller dies.</param>
    public static Moment Summon(int unit, int max, bool free = false) =>
        new SummonEntityEventParams { UnitIdent = unit, MaxCount = max, Independent = free };

    public static Moment Buff(int buff) => new AddBuffEventParams { BuffIdent = buff, Level = 1 };

    public static Moment BuffParent(int buff) => new AddParentBuffEventParams { BuffIdent = buff, Level = 1 };

    public static Moment BuffFriends(int buff, float radius) => new AddRangeBuffEventParams { BuffIdent = buff, Radius = radius };

    /// <summary>The unit jumps to its target and lands when the blow falls.</summary>
    public static Moment Jump(float distance) => new JumpTargetEventParams { MaxDistance = distance };

    /// <summary>Ends all bullets and sounds that the unit has sent out.</summary>
    public static Moment EndBullets() => new ClearHitDefinitionEventParams();

    public static Moment Die() => new KillMyselfEventParams();
}
