using Data;
using static Content.BulletPart;

namespace Content;

/// <summary>
/// Whatever an attack sends out, while it is written: a shot, a blow, a beam, a cloud. What there is to choose from stands in the other two
/// files of this class; here are the words that change it. Distances are in units, times in seconds, shares per mille.
/// </summary>
internal sealed partial class Strike
{
    private Strike(BulletConfig bullet) => Bullet = bullet;

    public BulletConfig Bullet { get; }

    /// <summary>Strikes that this one names, and who wants to know their numbers.</summary>
    public List<(Strike Other, Action<int> Name)> Others { get; } = [];

    /// <summary>Effects that it shows in another size than their own, by the addresses that these get: which one, in percent of its size.</summary>
    public Dictionary<string, (string Effect, int Size)> Pictures { get; } = [];

    /// <summary>The blow itself is heard, also when it meets nobody.</summary>
    public Strike Sounds(string look) => When(new BulletCreateEvent(), Play($"snd/{look}-blow"));

    /// <summary>A rule of its own: when the event comes and all conditions hold, everything else is done.</summary>
    public Strike When(BulletLogicEvent happens, params ReadOnlySpan<BulletPart> parts)
    {
        var rule = new BulletLogicItem { Events = [happens] };
        foreach (var part in parts)
        {
            if (part.Condition is { } condition) rule.Conditions.Add(condition);
            if (part.Action is { } action) rule.Actions.Add(action);
        }
        Bullet.LogicItems.Add(rule);
        return this;
    }

    /// <summary>How much of its caster's damage it deals.</summary>
    public Strike Hurts(int share) => With(bullet => bullet.DamageRatio = share);

    public Strike Harmless() => With(bullet => (bullet.DamageRatio, bullet.ElementRatio) = (0, 0));

    /// <summary>May give its victims a buff.</summary>
    public Strike Gives(int buff, int chance = 1000) => When(new BulletHitEvent(), Chance(chance), Give(buff));

    /// <summary>Throws its victims back.</summary>
    /// <param name="distance">How far.</param>
    /// <param name="seconds">How long they fly.</param>
    public Strike Pushes(float distance, float seconds = 0.2f) => With(bullet =>
    {
        bullet.HitResult = EHitResult.Knock_Back;
        (bullet.KnockBackTime, bullet.KnockBackOffset) = (Ms(seconds), new(0, 0, -distance / seconds));
    });

    /// <summary>Throws its victims up, and whoever is up already further.</summary>
    public Strike ThrowsUp() => With(bullet =>
    {
        bullet.HitResult = EHitResult.Knock_Up;
        bullet.ForceHitReaction = true;
        bullet.GroundReaction = Push(1);
        bullet.LowAirReaction = Push(1.5f);
        bullet.HighAirReaction = Push(2);
    });

    /// <summary>Passes through everybody, and may hit each again after a while.</summary>
    public Strike HitsAgain(float after) => With(bullet => (bullet.HitCount, bullet.HitCountPerTarget, bullet.HitInterval) = (-1, -1, Ms(after)));

    /// <summary>How long it is there, looking for victims in every step.</summary>
    public Strike Lasts(float seconds) => With(bullet => (bullet.LifeTime, bullet.HitTimes) = (Ms(seconds), Ms(seconds) / 40));

    /// <summary>Hurts everybody in reach so many times while it lasts.</summary>
    public Strike Ticks(int hits) => With(bullet => (bullet.HitTimes, bullet.HitCountPerTarget) = (hits, hits));

    public Strike Waits(float seconds) => With(bullet => bullet.Delay = Ms(seconds));

    /// <summary>Whom it hits, when that is not the caster's enemies. Friends do not look or sound as if somebody struck them.</summary>
    public Strike For(ERace race) => With(bullet =>
    {
        bullet.Race = race;
        if (race != ERace.BOTH)
            bullet.LogicItems.RemoveAll(rule => rule.Events is [BulletHitEvent] && rule.Actions.TrueForAll(what => what is BulletPlayEffectParams or BulletPlaySoundParams));
    });

    /// <summary>Is only fired when all of these hold.</summary>
    public Strike Needs(params BulletTriggerCondition[] conditions) => With(bullet => bullet.TriggerConditions.AddRange(conditions));

    /// <summary>Takes its caster along.</summary>
    public Strike Leaps(float distance, float seconds = 0.2f) =>
        With(bullet => (bullet.CasterMoveTime, bullet.CasterMoveOffset) = (Ms(seconds), new(0, 0, distance / seconds)));

    /// <summary>Sends out another one. That lies flat on the ground, whichever way this one flies.</summary>
    public Strike Sends(BulletLogicEvent happens, Strike other, params ReadOnlySpan<BulletPart> parts)
    {
        var summon = new BulletSummonBulletParams();
        Others.Add((other, ident => summon.BulletIdent = ident));
        return When(happens, [.. parts, summon]);
    }

    /// <summary>Leaves something behind on the ground where it ends: it comes down so fast that it is below by then.</summary>
    public Strike Leaves(Strike other) => Sends(new BulletDestroyEvent(), other.With(bullet => bullet.SnapToGround = true));

    /// <summary>Goes on as another one when the battle calls.</summary>
    public Strike TurnsInto(Strike other, int call)
    {
        var change = new BulletChangeBulletParams();
        Others.Add((other, ident => change.BulletIdent = ident));
        return When(new BulletCustomEvent { EventId = call }, change);
    }

    /// <summary>Shows where it will come down: the foe's way of being fair.</summary>
    public Strike Warns(float radius, float seconds) =>
        When(new BulletInitEvent(), new BulletWarningSphereParams { Radius = radius, Duration = Ms(seconds), PosType = EBulletPosType.Target });

    /// <summary>Breaks out after a while, and shows where until then.</summary>
    public Strike Looms(float radius, float seconds) =>
        Waits(seconds).When(new BulletInitEvent(), new BulletWarningSphereParams { Radius = radius, Duration = Ms(seconds) });

    public Strike With(Action<BulletConfig> change)
    {
        change(Bullet);
        return this;
    }

    private static int Ms(float seconds) => (int)MathF.Round(seconds * 1000);

    private static HitReactionOverride Push(float distance) =>
        new() { Enabled = true, KnockBackTime = 200, KnockBackOffset = new(0, 0, -distance / 0.2f), StunTime = 60 };
}
