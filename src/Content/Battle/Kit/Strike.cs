using Data;
using Engine;
using static Content.BulletPart;

namespace Content;

/// <summary>
/// Builds a bullet: whatever an attack sends out, be it a shot, a blow, a beam or a cloud. The other two files of this class have a method for each kind of
/// strike; the methods here change its properties. Distances are in units, times in seconds, shares per mille.
/// </summary>
internal sealed partial class Strike
{
    /// <summary>Milliseconds of a fixed step, see <see cref="Engine.Clock.DefaultStep"/>. Bullets can look for victims once in each step.</summary>
    private const int StepTime = 40;

    /// <summary>Look of the effects of all monsters: they share one colour, which stands for danger.</summary>
    public const string FoeLook = "foe";

    private Strike(BulletConfig bullet) => Bullet = bullet;

    public BulletConfig Bullet { get; }

    /// <summary>Strikes that this one sends out or turns into, each with an action that receives the id of its bullet.</summary>
    public List<(Strike Follower, Action<int> ReceiveId)> Followers { get; } = [];

    /// <summary>Effects that the strike shows in another size, by the address of the resized effect. The size is in percent.</summary>
    public Dictionary<string, (string Effect, int Size)> ResizedEffects { get; } = [];

    /// <summary>Plays the sound of the blow, even if the strike hits nobody.</summary>
    public Strike Sounds(string look) => When(new BulletCreateEvent(), Play($"snd/{look}-blow"));

    /// <summary>Adds a rule: when the event happens and all conditions among the parts hold, the actions among them run.</summary>
    public Strike When(BulletLogicEvent trigger, params ReadOnlySpan<BulletPart> parts)
    {
        var rule = new BulletLogicItem { Events = [trigger] };
        foreach (var part in parts)
        {
            if (part.Condition is { } condition) rule.Conditions.Add(condition);
            if (part.Action is { } action) rule.Actions.Add(action);
        }
        Bullet.LogicItems.Add(rule);
        return this;
    }

    /// <summary>Sets the damage, as a share of the caster's damage.</summary>
    public Strike Hurts(int share) => With(bullet => bullet.DamageRatio = share);

    public Strike Harmless() => With(bullet => (bullet.DamageRatio, bullet.ElementRatio) = (0, 0));

    /// <summary>Gives its victims a buff, with this chance.</summary>
    public Strike Gives(int buff, int chance = 1000) => When(new BulletHitEvent(), Chance(chance), Give(buff));

    /// <summary>Throws its victims back.</summary>
    /// <param name="distance">Distance by which they are pushed.</param>
    /// <param name="seconds">Time in which they cover it.</param>
    public Strike Pushes(float distance, float seconds = 0.2f) => With(bullet =>
    {
        bullet.HitResult = EHitResult.Knock_Back;
        bullet.KnockBackTime = Ms(seconds);
        bullet.KnockBackOffset = new(0, 0, -distance / seconds); // in units per second
    });

    /// <summary>Throws its victims up. Those who are in the air already are pushed further back.</summary>
    public Strike ThrowsUp() => With(bullet =>
    {
        bullet.HitResult = EHitResult.Knock_Up;
        bullet.ForceHitReaction = true;
        bullet.GroundReaction = Push(1);
        bullet.LowAirReaction = Push(1.5f);
        bullet.HighAirReaction = Push(2);
    });

    /// <summary>Passes through all units that it hits, and can hit each of them again after this time.</summary>
    public Strike HitsAgain(float seconds) => With(bullet => (bullet.HitCount, bullet.HitCountPerTarget, bullet.HitInterval) = (-1, -1, Ms(seconds)));

    /// <summary>Sets how long the strike lasts. It looks for victims in every fixed step.</summary>
    public Strike Lasts(float seconds) => With(bullet => (bullet.LifeTime, bullet.HitTimes) = (Ms(seconds), Ms(seconds) / StepTime));

    /// <summary>Sets how often the strike hits everybody in reach while it lasts.</summary>
    public Strike Ticks(int hits) => With(bullet => (bullet.HitTimes, bullet.HitCountPerTarget) = (hits, hits));

    public Strike Waits(float seconds) => With(bullet => bullet.Delay = Ms(seconds));

    /// <summary>Sets whom the strike hits instead of the caster's enemies. Hits on friends or summoned units have neither effect nor sound.</summary>
    public Strike For(ERace race) => With(bullet =>
    {
        bullet.Race = race;
        if (race != ERace.BOTH) bullet.LogicItems.RemoveAll(OnlyShowsHit);
    });

    private static bool OnlyShowsHit(BulletLogicItem rule) =>
        rule.Events is [BulletHitEvent] && rule.Actions.TrueForAll(action => action is BulletPlayEffectParams or BulletPlaySoundParams);

    /// <summary>Adds conditions that must all hold, or the strike is not fired.</summary>
    public Strike Needs(params BulletTriggerCondition[] conditions) => With(bullet => bullet.TriggerConditions.AddRange(conditions));

    /// <summary>Moves its caster forward while it strikes.</summary>
    public Strike MovesCaster(float distance, float seconds = 0.2f) =>
        With(bullet => (bullet.CasterMoveTime, bullet.CasterMoveOffset) = (Ms(seconds), new(0, 0, distance / seconds)));

    /// <summary>Sends out another strike when the event happens. The other one starts level with the ground, even if this one flies up or down.</summary>
    public Strike Sends(BulletLogicEvent trigger, Strike other, params ReadOnlySpan<BulletPart> parts)
    {
        var summon = new BulletSummonBulletParams();
        Followers.Add((other, ident => summon.BulletIdent = ident));
        return When(trigger, [.. parts, summon]);
    }

    /// <summary>
    /// Leaves another strike on the ground where this one ends. The other one is moved up to the ground, because this one falls so fast that it ends below it.
    /// </summary>
    public Strike Leaves(Strike other) => Sends(new BulletDestroyEvent(), other.With(bullet => bullet.SnapToGround = true));

    /// <summary>Turns into another strike when a custom event with this id is raised.</summary>
    public Strike TurnsInto(Strike other, int eventId)
    {
        var change = new BulletChangeBulletParams();
        Followers.Add((other, ident => change.BulletIdent = ident));
        return When(new BulletCustomEvent { EventId = eventId }, change);
    }

    /// <summary>
    /// Marks on the ground where the strike will land. Strikes of monsters do this, so that players can step aside. It flies over obstacles, because it would end
    /// beside its mark otherwise.
    /// </summary>
    public Strike Warns(float radius, float seconds) =>
        With(bullet => bullet.WallMask = LayerMasks.GroundOnly)
            .When(new BulletInitEvent(), new BulletWarningSphereParams { Radius = radius, Duration = Ms(seconds), PosType = EBulletPosType.Target });

    /// <summary>Delays the strike, and marks its area on the ground until it begins.</summary>
    public Strike WaitsAndWarns(float radius, float seconds) =>
        Waits(seconds).When(new BulletInitEvent(), new BulletWarningSphereParams { Radius = radius, Duration = Ms(seconds) });

    public Strike With(Action<BulletConfig> change)
    {
        change(Bullet);
        return this;
    }

    private static int Ms(float seconds) => (int)MathF.Round(seconds * 1000);

    private static HitReactionOverride Push(float distance)
    {
        const float seconds = 0.2f;
        return new() { Enabled = true, KnockBackTime = Ms(seconds), KnockBackOffset = new(0, 0, -distance / seconds), StunTime = 60 };
    }
}
