/*
 * Checks that the effects of attacks show truthfully where they hurt. One test compares the shapes
 * of all resting enemy bullets with the floor marks of their effects, one waits in a running level
 * for a thrown bullet to burst, and one summons strikes between two units and sees which of them
 * loses health. The first relies on the table of visible shares, because some marks do not fill
 * their whole size.
 */
using Client;
using Content;
using Data;
using Engine;
using Xunit;

namespace Tests;

public sealed class StrikeTests
{
    /// <summary>Share of its size that each kind of mark visibly fills.</summary>
    private static readonly Dictionary<Mark, float> VisibleShares = new() { [Mark.Disc] = 1, [Mark.Shock] = 0.95f, [Mark.Splash] = 0.74f };

    /// <summary>Distance outside their shape at which rings and fans still hit, in units.</summary>
    private const float HitMargin = 0.5f;

    /// <summary>Checks attacks whose bullets do not move. Shots and slashes fly, and are visible themselves.</summary>
    [Fact]
    public void Effects_of_enemy_attacks_reach_as_far_as_their_hits()
    {
        using var arena = new ArenaFixture();
        var faults = new List<string>();
        // Collects the shapes that were really compared, so that the test cannot pass by skipping
        // them.
        var kinds = new HashSet<Type>();
        // Bullet numbers begin with the unit's number followed by two digits, so this covers each
        // unit from the first to the last, with 100 numbers apiece.
        for (var ident = UnitIds.Sporeling * 100; ident < (UnitIds.FallenGiant + 1) * 100; ident++)
        {
            // Skips numbers without a bullet, and bullets that fly or do no damage.
            if (BattleDataLoader.Instance.GetBulletConfig(ident) is not { DamageRatio: > 0, Speed: 0, HitShape: { } shape } bullet) continue;
            // Brings each shape to a radius and an angle to each side. A ring with an outer radius
            // of 3 reaches 3.5, and balls and rings go all the way round with 180. Other shapes
            // get 0 and are passed over.
            var (reach, halfAngle) = shape switch
            {
                SphereShapeParams ball => (ball.Radius, 180),
                RingShapeParams ring => (ring.OuterRadius + HitMargin, 180),
                FanShapeParams fan => (fan.Radius + HitMargin, fan.EndAngle),
                _ => (0, 0),
            };
            if (reach == 0) continue;
            kinds.Add(shape.GetType());
            // The first effect that is not a hit effect is the one that shows the strike itself.
            var effect = bullet.LogicItems.SelectMany(item => item.Actions).OfType<BulletPlayEffectParams>().First(effect => !effect.EffectName.StartsWith("fx/hit"));
            var marks = ContentStore.Instantiate(effect.EffectName, null)!.GetAll<ParticleEmitter>().Where(mark => mark.Floor && VisibleShares.ContainsKey(mark.Mark)).ToArray();
            // The widest floor mark counts. A splash of size 4 that starts at 0 and has scale 1 is
            // visible to 4 * 0.74 = 2.96.
            var visibleRadius = marks.Max(mark => (mark.Size.Max() * VisibleShares[mark.Mark] + mark.From.Z) * mark.Transform.Scale.X);
            // A tenth too far or too short is allowed: for a reach of 4, from 3.6 to 4.4.
            if (MathF.Abs(visibleRadius / reach - 1) > 0.1f) faults.Add($"{ident} reaches {reach}, {effect.EffectName} {visibleRadius:0.0}");
            // The form of a mark is its angle in 1024ths of a full turn.
            if (halfAngle < 180 && MathF.Abs(marks[0].Form[0] / 1024 * 360 / 2 - halfAngle) > 5)
                faults.Add($"{ident} strikes {halfAngle} degrees to each side, {effect.EffectName} does not");
        }
        Assert.Empty(faults);
        // Balls, rings and fans must each have occurred.
        Assert.Equal(3, kinds.Count);
    }

    [Fact]
    public void Thrown_bullets_explode_on_the_ground_and_not_below_it()
    {
        using var arena = new ArenaFixture();
        var level = ArenaLevel.Open(StageIds.FirstStage, 1, [new Contender(HeroIds.Ember)], [.. Enumerable.Repeat(new Contender(UnitIds.Waxwell), 6)]);
        Bullet? burst = null;
        // Stops at the first burst, or after 20 seconds of play.
        for (var passed = 0f; passed < 20 && burst is null; passed += Clock.FixedStep)
        {
            level.Run(Clock.FixedStep);
            // The explosion is a bullet of its own, told from the thrown one by its speed of 0 and
            // its damage.
            burst = Scenes.RootObjects.SelectMany(sceneObject => sceneObject.GetAll<SceneUnit>()).Select(unit => unit.Entity).OfType<SphereBullet>()
                .FirstOrDefault(bullet => bullet.Definition is { Speed: 0, DamageRatio: > 0 });
        }
        Assert.Equal(0, burst!.Transform.Position.Y, 0.01f);
    }

    /// <summary>Units whose body overlaps the edge of the effect may be hit or not. Bodies are one unit wide.</summary>
    [Theory]
    [InlineData("ring", "fire", 4, 4)]
    [InlineData("ring", "foe", 3.5f, 4)]
    [InlineData("pool", "poison", 3, 1.5f)]
    [InlineData("pool", "foe", 1.8f, 1.5f)]
    [InlineData("blast", "ice", 4.5f, 3)]
    public void The_effect_of_a_strike_shows_whom_it_hurts(string shape, string kind, float radius, float effectRadius)
    {
        using var battle = new BattleFixture();
        var strike = shape switch
        {
            "ring" => Strike.Ring(kind, radius),
            "pool" => Strike.Pool(kind, radius, 1),
            _ => Strike.Blast(kind, radius),
        };
        // The given effect radius holds for a size of 100 percent, which also applies when the
        // strike resizes nothing. An effect of radius 4 at 150 would be visible to 6. Single fails
        // if more than one effect is resized.
        var visibleRadius = effectRadius * strike.ResizedEffects.Values.Select(picture => picture.Size).DefaultIfEmpty(100).Single() / 100;

        battle.Define(BattleFixture.Monster, EUnitType.MONSTER);
        // The caster is on the other side from the two targets, although all three are the same
        // kind of unit.
        var caster = battle.Spawn(BattleFixture.Monster, camp: EUnitCamp.FRIEND);
        // This unit's middle lies just within the visible edge. The other's lies one unit beyond
        // it, so with half a unit of body there is still a gap of 0.5.
        var inside = battle.Spawn(BattleFixture.Monster, new Vector3(0, 0, visibleRadius - 0.1f));
        var outside = battle.Spawn(BattleFixture.Monster, new Vector3(0, 0, -visibleRadius - 1));
        // The number must be set before the bullet is registered, because SummonBullet asks for it
        // by that number.
        strike.Bullet.Ident = 1;
        BattleDataLoader.Instance.AddBulletConfig(strike.Bullet);
        BattleLogic.SummonBullet(1, caster, default, Quaternion.Identity, default);
        battle.Run(0.4f);
        Assert.Equal((true, false), (IsHurt(inside), IsHurt(outside)));
    }

    /// <summary>
    /// A unit is hurt when its current health is below its full health.
    /// </summary>
    private static bool IsHurt(BattleEntity unit) => unit.GetAttribute(EPA.CurrentHealth) < unit.GetAttribute(EPA.Health);
}
