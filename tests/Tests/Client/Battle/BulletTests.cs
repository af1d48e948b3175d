/*
 * Checks how bullets fly, hit, push, bounce, run their rules and end, by firing them in a
 * simulated battle and reading the state left behind. Most tests spawn targets, call Fire with a
 * BulletConfig, advance time with battle.Run and then compare health, positions or unit counts.
 * HitsOn turns lost health into a number of hits, and Count turns a rule that summons a second
 * bullet into a number of rule runs. All shots come from one caster, who stands at the origin in
 * the friendly camp. Configs must be registered before a bullet that uses them is spawned, which
 * Fire does for its own shot.
 */
using Client;
using Data;
using Engine;
using Xunit;

namespace Tests;

public sealed class BulletTests : IDisposable
{
    /// <summary>
    /// Shot is the ident that Fire gives to configs without one, while Other marks bullets that
    /// rules summon, so that Count can tell them apart. The two event numbers only have to differ:
    /// RaisedEvent is raised by tests, OtherEvent is not.
    /// </summary>
    private const int Shot = 100001, Other = 100002, RaisedEvent = 7, OtherEvent = 8;

    /// <summary>
    /// xUnit builds a new instance of the class for each test case, so no case sees units or
    /// configs that another added to this fixture.
    /// </summary>
    private readonly BattleFixture battle = new();
    private readonly BattleEntity caster;

    /// <summary>
    /// The monster type has to be defined before the first spawn. Targets are later spawned without
    /// a camp, and that default makes them enemies of this friendly caster.
    /// </summary>
    public BulletTests()
    {
        battle.Define(BattleFixture.Monster, EUnitType.MONSTER);
        caster = battle.Spawn(BattleFixture.Monster, camp: EUnitCamp.FRIEND);
    }

    public void Dispose() => battle.Dispose();

    /// <summary>
    /// Each row holds a shape, its kind, the target's x and z relative to the bullet, and whether
    /// it is hit. Pairs of rows close in on an edge: a sphere of radius 1 plus half a body reaches
    /// 1.5, so 1.4 hits and 1.6 misses. A cube is centred on the bullet (4 / 2 + 0.5 = 2.5), but a
    /// laser starts at it (8 + 0.5 ahead, 0.5 behind). The cylinder is expected to reach the corner
    /// (2.9, 2.9) though not (3.1, 0), so it counts as a square, not as a circle.
    /// </summary>
    public static TheoryData<HitShapeParams, EHitDefnitionFrame, float, float, bool> Shapes => new()
    {
        // Bodies are one unit wide. The bullet faces +z.
        { new SphereShapeParams { Radius = 1 }, EHitDefnitionFrame.Sphere, 1.4f, 0, true },
        { new SphereShapeParams { Radius = 1 }, EHitDefnitionFrame.Sphere, 1.6f, 0, false },
        { new CubeShapeParams { Width = 1, Length = 4 }, EHitDefnitionFrame.Cube, 0, 2.4f, true },
        { new CubeShapeParams { Width = 1, Length = 4 }, EHitDefnitionFrame.Cube, 1.1f, 0, false },
        { new CubeShapeParams { Width = 1 }, EHitDefnitionFrame.Cube, 0, 0, false },
        { new LaserShapeParams { Width = 1, Length = 8 }, EHitDefnitionFrame.Laser, 0, 8.4f, true },
        { new LaserShapeParams { Width = 1, Length = 8 }, EHitDefnitionFrame.Laser, 0, -0.6f, false },
        { new FanShapeParams { Radius = 4, StartAngle = 0, EndAngle = 90 }, EHitDefnitionFrame.Fan, 3, 3, true },
        { new FanShapeParams { Radius = 4, StartAngle = 0, EndAngle = 90 }, EHitDefnitionFrame.Fan, -3, 3, false },
        { new FanShapeParams { Radius = 4, StartAngle = 0, EndAngle = 90 }, EHitDefnitionFrame.Fan, -0.9f, 3, true },
        { new CylinderShapeParams { Radius = 2 }, EHitDefnitionFrame.Cylinder, 2.9f, 2.9f, true },
        { new CylinderShapeParams { Radius = 2 }, EHitDefnitionFrame.Cylinder, 3.1f, 0, false },
        { new RingShapeParams { InnerRadius = 3, OuterRadius = 5, RingHeight = 1 }, EHitDefnitionFrame.Ring, 1.9f, 0, false },
        { new RingShapeParams { InnerRadius = 3, OuterRadius = 5, RingHeight = 1 }, EHitDefnitionFrame.Ring, 2.1f, 0, true },
        { new RingShapeParams { InnerRadius = 3, OuterRadius = 5, RingHeight = 1 }, EHitDefnitionFrame.Ring, 0, -6.1f, false },
    };

    [Theory, MemberData(nameof(Shapes))]
    public void A_shape_hits_the_bodies_that_it_reaches(HitShapeParams shape, EHitDefnitionFrame kind, float x, float z, bool isHit)
    {
        // The second round turns bullet, target position and target body by the same 120 degrees.
        // The relative layout stays equal, so a different result means that the shape does not
        // turn with its bullet.
        foreach (var yaw in new[] { 0, 120 })
        {
            var rotation = Transform.ToRotation(new Vector3(0, yaw, 0));
            var target = battle.Spawn(BattleFixture.Monster, Vector3.Transform(new Vector3(x, 0, z), rotation), yaw: yaw);
            Fire(new BulletConfig { HitFrame = kind, HitShape = shape, HitTimes = 1, LifeTime = 40 }, rotation: rotation);
            // 0.08 s outlasts the bullet's life of 40 ms, so its single hit has been dealt or
            // missed by the time health is read.
            battle.Run(0.08f);
            Assert.Equal(isHit, HitsOn(target) > 0);
            // The target leaves before the next round, so that each round has only its own target
            // on the field.
            SceneUnitPoolManager.Instance.Despawn(target.ServerIdent);
        }
    }

    // The caster stands at the origin and faces +z; an enemy stands 10 units ahead of him. The bullet has to come close to the point (x, y, z).
    [Theory]
    [InlineData(EAttackDefType.Linear, 10, 0, 1, 0, 0, 10)]
    [InlineData(EAttackDefType.Projectile, 0, 0, 1, 0, 0, 10)]
    [InlineData(EAttackDefType.Projectile, 60, 0, 2, 0, 0, 10)]
    [InlineData(EAttackDefType.Missile, 12, 8, 3, 0, 0, 10)]
    [InlineData(EAttackDefType.Path, 12, 8, 3, 0, 0, 10)]
    [InlineData(EAttackDefType.Cross, 0, 0, 1, 0, 0, 10, 0f, 0f, 0f, 40f, 0f, 0f, 0f, 0f, 8f)]
    [InlineData(EAttackDefType.RotateAround, 180, 0, 0.52f, 3, 0, 0, 0f, 0f, 3f)]
    [InlineData(EAttackDefType.RotateAroundDistance, 0, 0, 1.04f, 0, 0, 4, 1f, 0f, 4f)]
    [InlineData(EAttackDefType.PingPong, 16, 20, 0.8f, 0, 0, 6.4f, 0f, 0f, 0f)]
    [InlineData(EAttackDefType.PingPong, 16, 20, 3, 0, 0, 3, 0f, 0f, 0f)]
    [InlineData(EAttackDefType.Snake, 10, 1.5f, 1, 0, 0, 8.38f)]
    public void Every_kind_of_flight_reaches_its_goal(
        EAttackDefType flight, float speed, float turnRate, float seconds, float x, float y, float z, params float[] offsets)
    {
        // The enemy stands on the same point that is passed as the target, so flights that seek a
        // unit and flights that seek a point share one goal.
        var enemy = battle.Spawn(BattleFixture.Monster, new Vector3(0, 0, 10));
        enemy.SetShown(true);
        // The life equals the given seconds, converted to milliseconds, so the loop below ends by
        // itself. Trailing numbers of a row are read in threes as offsets; rows without them give
        // an empty list. For PingPong the goal of 6.4 fits a shot that brakes: 16 * 0.8 - 20 * 0.8
        // * 0.8 / 2 = 6.4, its turning point.
        var shot = Fire(new BulletConfig
        {
            AttackDefType = flight, Speed = speed, TurnRate = turnRate, LifeTime = (int)(seconds * 1000),
            Offsets = [.. offsets.Chunk(3).Select(part => new BulletOffset { Position = new(part[0], part[1], part[2]) })],
        }, target: new Vector3(0, 0, 10));
        // Only the closest approach counts, since a bullet may pass its goal between steps or fly
        // on beyond it. The tolerance of 0.7 leaves room for the distance covered in a step.
        var nearest = float.MaxValue;
        while (shot.IsAlive)
        {
            battle.Run(BattleFixture.Step);
            // The bullet can end during the step just run, so its position is taken only while it
            // is still alive.
            if (shot.IsAlive) nearest = MathF.Min(nearest, Vector3.Distance(shot.Transform.Position, new Vector3(x, y, z)));
        }
        Assert.InRange(nearest, 0, 0.7f);
    }

    [Theory]
    [InlineData(EAttackDefType.FollowTarget, 10, 0)]
    [InlineData(EAttackDefType.MoveTarget, 10, 8)]
    [InlineData(EAttackDefType.Follow, 10, 0)]
    [InlineData(EAttackDefType.Follow, 10, 0, 90)]
    public void Some_kinds_of_flight_never_leave_the_screen_or_their_caster(EAttackDefType flight, float speed, float turnRate, float cameraYaw = 0)
    {
        // The camera looks straight down from a height of 25 and is placed before the shot is
        // fired. The row with a yaw of 90 turns the picture, so that the screen's width and height
        // swap their world axes.
        var camera = SceneObject.CreateWith<SceneCamera>("Camera");
        camera.Transform.Position = new Vector3(0, 25, 0);
        camera.Transform.EulerAngles = new Vector3(90, cameraYaw, 0);
        var shot = Fire(new BulletConfig { AttackDefType = flight, Speed = speed, TurnRate = turnRate, LifeTime = 100_000 });
        var distance = 0f;
        // Two things are measured together: the bullet stays within 16 units of the origin at each
        // step, and its path adds up to more than 40. Without the second check, a bullet that
        // stands still would pass. The life of 100 s rules out that it ends on the way.
        for (var i = 0; i < 250; i++)
        {
            var position = shot.Transform.Position;
            battle.Run(BattleFixture.Step);
            distance += Vector3.Distance(position, shot.Transform.Position);
            Assert.InRange(shot.Transform.Position.Length(), 0, 16);
        }
        Assert.True(distance > 40);
    }

    // Below 0 there is no limit. The first case has a fifth hit in the step in which the bullet's life ends.
    [Theory]
    [InlineData(4, -1, -1, -1, 5)]
    [InlineData(0, -1, -1, -1, 0)]
    [InlineData(4, 0, -1, -1, 0)]
    [InlineData(4, 2, -1, -1, 2)]
    [InlineData(4, -1, 1, -1, 1)]
    [InlineData(10, -1, -1, 200, 2)]
    public void A_bullet_hits_as_often_as_its_limits_allow(int hitTimes, int hits, int hitsPerTarget, int interval, int expected)
    {
        // At 2 units the target is inside the sphere of radius 3 from the start, so only the
        // limits decide the count. A HitCount of 0 means no hits at all, unlike -1. In the last
        // row, the interval of 200 ms leaves room for only two of ten hits in a life of 400 ms.
        var target = battle.Spawn(BattleFixture.Monster, new Vector3(0, 0, 2));
        battle.Run(BattleFixture.Step);
        Fire(new BulletConfig
        {
            HitFrame = EHitDefnitionFrame.Sphere, HitShape = new SphereShapeParams { Radius = 3 }, LifeTime = 400,
            HitTimes = hitTimes, HitCount = hits, HitCountPerTarget = hitsPerTarget, HitInterval = interval,
        });
        battle.Run(1);
        Assert.Equal(expected, HitsOn(target));
    }

    /// <summary>The bullet hits two of five targets, and one more for each level that cards add.</summary>
    [Theory]
    [InlineData(EAttackType.Attack, 0, 2)]
    [InlineData(EAttackType.Attack, 2, 4)]
    [InlineData(EAttackType.Skill, 2, 2)]
    public void Cards_let_normal_attacks_hit_more_targets(EAttackType type, int cards, int expected)
    {
        // The outermost targets are about 3.6 units away, well within the radius of 5. As five can
        // be reached and at most four are expected, it is the limit that stops the bullet, not a
        // lack of targets.
        var targets = Enumerable.Range(-2, 5).Select(x => battle.Spawn(BattleFixture.Monster, new Vector3(x, 0, 3))).ToArray();
        Give(EPA.BulletPassCount, cards);
        // With one hit per target, the sum of all hits equals the number of different targets
        // struck. Two cards raise the limit of 2 to 4 for an attack, but a skill stays at 2.
        Fire(new BulletConfig
        {
            AttackType = type, HitFrame = EHitDefnitionFrame.Sphere, HitShape = new SphereShapeParams { Radius = 5 }, LifeTime = 400,
            HitTimes = 10, HitCount = 2, HitCountPerTarget = 1,
        });
        battle.Run(0.6f);
        Assert.Equal(expected, targets.Sum(HitsOn));
    }

    /// <summary>A hit that is dodged, or that meets an invulnerable unit, costs no health, does not push, and gives no buff.</summary>
    [Theory]
    [InlineData(0, default(EBuffEffectType), true)]
    [InlineData(1000, default(EBuffEffectType), false)]
    [InlineData(0, EBuffEffectType.God, false)]
    public void A_dodged_hit_has_no_effect_at_all(int dodge, EBuffEffectType effect, bool isStruck)
    {
        // The buff is given in all rows, but only the last row lends it the God effect. In the
        // others it does nothing, so the first row shows that merely having a buff does not stop a
        // hit.
        battle.DefineBuffs(
            BattleFixture.LastingBuff(BuffIds.Invulnerable, effect: effect), BattleFixture.LastingBuff(BuffIds.Burning));
        var target = battle.Spawn(BattleFixture.Monster, new Vector3(0, 0, 3));
        // Dodge counts in thousandths, so 1000 dodges each hit and no luck is involved.
        target.ChangeAttribute(EPA.Dodge, dodge);
        target.GiveBuff(BuffIds.Invulnerable);
        battle.Run(BattleFixture.Step);
        Fire(new BulletConfig
        {
            HitFrame = EHitDefnitionFrame.Sphere, HitShape = new SphereShapeParams { Radius = 3 }, LifeTime = 40, HitTimes = 1,
            BreakLevel = 99, HitResult = EHitResult.Knock_Back, KnockBackTime = 200, KnockBackOffset = new Vec3Record(0, 0, -10),
            LogicItems = [Rule(new BulletHitEvent(), new BulletAddBuffParams { BuffIdent = BuffIds.Burning, Level = 1 })],
        });
        battle.Run(0.4f);
        // Health, position and buff must all agree with isStruck, so a hit that is only partly
        // cancelled fails. A push counts from z = 3.5, as the target starts at 3.
        Assert.Equal((isStruck, isStruck, isStruck), (HitsOn(target) > 0, target.Transform.Position.Z > 3.5f, BattleLogic.GetBuffLevel(target, BuffIds.Burning) > 0));
    }

    /// <summary>
    /// The target at z = 3 stands between the caster at 0 and the bullet at 5. Pushed from the
    /// caster it moves to +z, pushed from the bullet to -z, and side makes both distances positive.
    /// An offset of -10 over 200 ms gives about 2 units, as 10 units per second would.
    /// </summary>
    [Theory]
    [InlineData(false, 1)]
    [InlineData(true, -1)]
    public void A_bullet_pushes_its_victims_away_from_the_caster_or_from_itself(bool isFromBullet, int side)
    {
        var target = battle.Spawn(BattleFixture.Monster, new Vector3(0, 0, 3));
        battle.Run(BattleFixture.Step);
        Fire(new BulletConfig
        {
            HitFrame = EHitDefnitionFrame.Sphere, HitShape = new SphereShapeParams { Radius = 3 }, LifeTime = 40, HitTimes = 1, HitFromBullet = isFromBullet,
            BreakLevel = 100, KnockBackTime = 200, KnockBackOffset = new Vec3Record(0, 0, -10),
        }, new Vector3(0, 0, 5));
        battle.Run(0.4f);
        Assert.InRange(side * (target.Transform.Position.Z - 3), 2, 2.5f);
    }

    /// <summary>
    /// The columns are wall bounces, rebounds, cards, whether there is a wall, and the hits
    /// expected ahead and behind. A rebound turns the bullet at a victim or at a wall, and a card
    /// works like a rebound here. With a wall and no bounce left, the bullet ends there and hits
    /// nobody.
    /// </summary>
    [Theory]
    [InlineData(0, 0, 0, false, 1, 0)]
    [InlineData(0, 1, 0, false, 1, 1)]
    [InlineData(0, 0, 1, false, 1, 1)]
    [InlineData(0, 0, 0, true, 0, 0)]
    [InlineData(1, 0, 0, true, 0, 1)]
    [InlineData(0, 1, 0, true, 0, 1)]
    public void A_bullet_bounces_off_victims_and_walls(int bounces, int rebounds, int cards, bool hasWall, int hitsAhead, int hitsBehind)
    {
        Give(EPA.BulletLaunchCount, cards);
        var ahead = battle.Spawn(BattleFixture.Monster, new Vector3(0, 0, 5));
        var behind = battle.Spawn(BattleFixture.Monster, new Vector3(0, 0, -5));
        // The wall fills z from 2.5 to 3.5, in front of the target at 5, which is why no row with
        // a wall expects a hit ahead.
        if (hasWall) BattleFixture.AddBox(Layers.Wall, new Vector3(0, 1, 3), new Vector3(10, 2, 1));
        battle.Run(BattleFixture.Step);
        // At speed 14 a life of 2 s covers 28 units, enough for the way to z = 5 and back to -5,
        // which is 15. One hit per target keeps a second pass from being counted.
        Fire(new BulletConfig
        {
            HitFrame = EHitDefnitionFrame.Sphere, HitShape = new SphereShapeParams { Radius = 0.3f }, LifeTime = 2000, HitTimes = 50, Speed = 14,
            AttackType = EAttackType.Attack, HitCountPerTarget = 1, BounceCount = bounces, ReboundCount = rebounds, EndOnWall = true, WallMask = LayerMasks.Walls,
        }, new Vector3(0, 0.7f, 0));
        battle.Run(2);
        Assert.Equal((hitsAhead, hitsBehind), (HitsOn(ahead), HitsOn(behind)));
    }

    /// <summary>
    /// Each row holds the event, the chance in thousandths, and how often the rule has to run. A
    /// chance of 1000 lets it run each time and -1 not at all. The timer row fires at 100, 200 and
    /// 300 ms, before the bullet meets the wall after about half a second.
    /// </summary>
    public static TheoryData<BulletLogicEvent, int, int> Events => new()
    {
        { new BulletInitEvent(), 1000, 1 },
        { new BulletStartEvent(), 1000, 1 },
        { new BulletCreateEvent(), 1000, 1 },
        { new BulletCreateEvent(), -1, 0 },
        { new BulletHitEvent(), 1000, 2 },
        { new BulletHitColliderEvent(), 1000, 1 },
        { new BulletDestroyEvent(), 1000, 1 },
        { new BulletTimerEvent { Delay = 100, Interval = 100, Loops = 3 }, 1000, 3 },
        { new BulletTimerEvent { Loops = -1 }, -1, 0 },
        { new BulletCustomEvent { EventId = RaisedEvent }, 1000, 1 },
        { new BulletCustomEvent { EventId = OtherEvent }, 1000, 0 },
    };

    [Theory, MemberData(nameof(Events))]
    public void Rules_of_a_bullet_run_at_their_event(BulletLogicEvent trigger, int chance, int expected)
    {
        // Both targets are within reach of the sphere as it passes, and each can be hit once,
        // which gives the two runs of the hit event. The wall behind them then triggers the
        // collider event and ends the bullet.
        battle.Spawn(BattleFixture.Monster, new Vector3(0.7f, 0, 3));
        battle.Spawn(BattleFixture.Monster, new Vector3(-0.7f, 0, 3));
        BattleFixture.AddBox(Layers.Wall, new Vector3(0, 1, 8), new Vector3(10, 2, 1));
        // The summoned bullet has no rules and lives for 100 s, so each run of the tested rule
        // leaves exactly one unit for Count at the end.
        BattleDataLoader.Instance.AddBulletConfig(new BulletConfig { Ident = Other, LifeTime = 100_000 });
        var shot = Fire(new BulletConfig
        {
            HitFrame = EHitDefnitionFrame.Sphere, HitShape = new SphereShapeParams { Radius = 1 }, LifeTime = 1000, HitTimes = 25, Speed = 14,
            HitCountPerTarget = 1, EndOnWall = true, WallMask = LayerMasks.Walls,
            LogicItems = [Rule(trigger, new BulletSummonBulletParams { BulletIdent = Other, PosMode = 2 }, new BulletProbabilityCondition { Value = chance })],
        });
        shot.RaiseCustomEvent(RaisedEvent, caster);
        battle.Run(1.2f);
        Assert.Equal(expected, Count(Other));
    }

    /// <summary>
    /// Rows come in pairs, one condition that the caster meets and one that he does not. The ident
    /// of the Hero type can be used without defining it, because it is only compared.
    /// </summary>
    public static TheoryData<BulletLogicCondition, int> Conditions => new()
    {
        { new BulletBuffCondition { BuffIdent = BuffIds.Strong }, 1 },
        { new BulletBuffCondition { BuffIdent = BuffIds.Weak }, 0 },
        { new UnitCondition { UnitIdent = BattleFixture.Monster }, 1 },
        { new UnitCondition { UnitIdent = BattleFixture.Hero }, 0 },
    };

    /// <summary>The caster is a monster with the first of these buffs.</summary>
    [Theory, MemberData(nameof(Conditions))]
    public void Rules_of_a_bullet_run_only_when_their_condition_holds(BulletLogicCondition condition, int expected)
    {
        battle.DefineBuffs(BattleFixture.LastingBuff(BuffIds.Strong));
        BattleDataLoader.Instance.AddBulletConfig(new BulletConfig { Ident = Other, LifeTime = 100_000 });
        caster.GiveBuff(BuffIds.Strong);
        var shot = Fire(new BulletConfig
        {
            LifeTime = 1000, LogicItems = [Rule(new BulletCustomEvent { EventId = RaisedEvent }, new BulletSummonBulletParams { BulletIdent = Other }, condition)],
        });
        // The battle is not advanced afterwards, so the rule has to check its condition and summon
        // the bullet within this call.
        shot.RaiseCustomEvent(RaisedEvent, caster);
        Assert.Equal(expected, Count(Other));
    }

    /// <summary>
    /// Two loops are built here. Shot and Other turn into each other as soon as they are set up,
    /// and each Shot also summons more of its kind at its start and every 40 ms. The test passes
    /// only if Fire and Run return and the number of bullets stays bounded, with at most 2000 after
    /// a second.
    /// </summary>
    [Fact]
    public void Rules_that_trigger_each_other_without_end_do_not_stop_the_battle()
    {
        BattleDataLoader.Instance.AddBulletConfig(new BulletConfig
        {
            Ident = Other, LifeTime = 100_000, LogicItems = [Rule(new BulletInitEvent(), new BulletChangeBulletParams { BulletIdent = Shot })],
        });
        Fire(new BulletConfig
        {
            LifeTime = 100_000,
            LogicItems =
            [
                Rule(new BulletInitEvent(), new BulletChangeBulletParams { BulletIdent = Other }),
                Rule(new BulletStartEvent(), new BulletSummonBulletParams { BulletIdent = Shot }),
                Rule(new BulletTimerEvent { Interval = 40, Loops = -1 }, new BulletSummonBulletParams { BulletIdent = Shot }),
            ],
        });
        battle.Run(1);
        Assert.InRange(Count(Shot), 2, 2000);
    }

    [Fact]
    public void A_bullet_can_start_at_an_enemy_and_with_a_delay()
    {
        // Only this enemy is within the range of 20; the five others stand at z = 25. The random
        // choice therefore has one possible result, while a search that ignores the range would
        // most likely pick another.
        var enemy = battle.Spawn(BattleFixture.Monster, new Vector3(0, 0, 9));
        for (var x = -2; x <= 2; x++) battle.Spawn(BattleFixture.Monster, new Vector3(x, 0, 25));
        // The delay is drawn from 200 to 201 ms, so it is practically fixed. After 160 ms the
        // bullet must still be at its starting point, after 280 ms at the enemy.
        var shot = Fire(new BulletConfig
        {
            LifeTime = 1000,
            LogicItems = [Rule(new BulletInitEvent(), new BulletRandomTargetParams { Range = 20 }, new BulletRandomDelayParams { MinDelay = 200, MaxDelay = 201 })],
        });
        battle.Run(0.16f);
        Assert.Equal(default, shot.Transform.Position);
        battle.Run(0.12f);
        Assert.InRange(Vector3.Distance(shot.Transform.Position, enemy.Transform.Position), 0, 0.1f);
    }

    /// <summary>A blow that waits and the mark that warns of it keep step, even while the player's hero slows down all other units.</summary>
    [Fact]
    public void A_delayed_bullet_waits_longer_while_its_caster_is_slowed_down()
    {
        var shot = Fire(new BulletConfig { LifeTime = 1000, Delay = 200 });
        // The stun is set after the shot, when the wait has already begun. 0.4 s of stun and 0.2 s
        // of delay make about 0.6 s, so the bullet is still waiting at 0.52 s and has flown for
        // only a few hundredths at 0.64 s.
        caster.ActionControl!.SetHitStun(0.4f, scaled: false);
        battle.Run(0.52f);
        Assert.Equal(0, shot.Elapsed);
        battle.Run(0.12f);
        Assert.InRange(shot.Elapsed, 0.01f, 0.08f);
    }

    /// <summary>
    /// The first hit almost stops the caster and his bullet. If it went on hitting at the usual intervals, balls that circle around a hero would do ten times
    /// their damage while the player aims a dash.
    /// </summary>
    [Fact]
    public void A_slowed_bullet_hits_no_more_often_on_its_way()
    {
        var target = battle.Spawn(BattleFixture.Monster, new Vector3(0, 0, 2));
        Fire(new BulletConfig
        {
            HitFrame = EHitDefnitionFrame.Sphere, HitShape = new SphereShapeParams { Radius = 3 }, LifeTime = 2000, HitTimes = 50, HitInterval = 200,
            HitStopTime = 2000,
        });
        // At normal speed, an interval of 200 ms would give about ten hits in these 2 s. The
        // second hit has to come within the next 0.4 s, which shows that the bullet is delayed and
        // not stopped for good.
        battle.Run(2);
        Assert.Equal(1, HitsOn(target));
        battle.Run(0.4f);
        Assert.Equal(2, HitsOn(target));
    }

    /// <summary>Bullets are pooled. The next one must not go on with the timer of the last.</summary>
    [Fact]
    public void The_timers_of_a_bullet_end_with_it()
    {
        BattleDataLoader.Instance.AddBulletConfig(new BulletConfig { Ident = Other, LifeTime = 100_000 });
        var first = Fire(new BulletConfig
        {
            LifeTime = 200, LogicItems = [Rule(new BulletTimerEvent { Delay = 100, Interval = 100, Loops = -1 }, new BulletSummonBulletParams { BulletIdent = Other })],
        });
        battle.Run(0.4f);
        var count = Count(Other);
        // New bullets are fired until the pool hands out the first object again; without that, the
        // test would prove nothing. Their config has no rules, so any further summoned bullet
        // could only come from the old timer.
        Assert.Contains(first, Enumerable.Range(0, 1000).Select(_ => Fire(new BulletConfig { LifeTime = 1000 })));
        // The summoned bullets live for 100 s, so none of them ends meanwhile and hides a new one
        // in the count.
        battle.Run(0.8f);
        Assert.Equal(count, Count(Other));
    }

    [Fact]
    public void A_bullet_ends_when_its_caster_leaves()
    {
        var shot = Fire(new BulletConfig { LifeTime = 100_000 });
        // The bullet is checked after a second in which its caster is present, so that its end
        // below can be put down to his leaving.
        battle.Run(1);
        Assert.True(shot.IsAlive);
        SceneUnitPoolManager.Instance.Despawn(caster.ServerIdent);
        battle.Run(0.12f);
        Assert.False(shot.IsAlive);
    }

    /// <summary>Players have to see what to dodge, even when they have switched effects off.</summary>
    [Fact]
    public void Shots_are_visible_even_when_effects_are_switched_off()
    {
        FxPoolManager.Instance.IsShown = false;
        Fire(new BulletConfig
        {
            LifeTime = 1000,
            LogicItems =
            [
                Rule(new BulletCreateEvent(),
                    new BulletPlayEffectParams { EffectName = "body", StopMode = EEffectStopMode.ACTION }, new BulletPlayEffectParams { EffectName = "sparks" }),
            ],
        });
        // The effects are looked up without advancing the battle, so the create event has to play
        // them while Fire runs. Only the body, which has the stop mode ACTION, stays visible.
        Assert.Equal((true, false), (Scenes.Named("body")!.ActiveInTree, Scenes.Named("sparks")!.ActiveInTree));
    }

    private static BulletLogicItem Rule(BulletLogicEvent trigger, BulletActionParams action, BulletLogicCondition condition) =>
        new() { Events = [trigger], Actions = [action], Conditions = [condition] };

    private static BulletLogicItem Rule(BulletLogicEvent trigger, params BulletActionParams[] actions) => new() { Events = [trigger], Actions = [.. actions] };

    /// <summary>
    /// Counts the units that exist now, not all that were ever spawned, so bullets to be counted
    /// must outlive the test's run.
    /// </summary>
    private static int Count(int bullet) => SceneUnitPoolManager.Instance.Units.Count(unit => unit.EntityIdent == bullet);

    private void Give(EPA attribute, int value) => caster.ChangeAttribute(attribute, value);

    /// <summary>Returns how often a target with 1000 health was hit. Each hit costs it 100.</summary>
    private int HitsOn(BattleEntity target) => (1000 - target.GetAttribute(EPA.CurrentHealth)) / 100;

    /// <summary>
    /// Registers the config under its ident before spawning, since rules refer to bullets by ident.
    /// It writes Shot into a config whose ident is 0. Without arguments, the bullet starts at the
    /// caster and faces +z. The rotation is nullable because a default Quaternion is all zeros and
    /// no valid rotation.
    /// </summary>
    private Bullet Fire(BulletConfig shot, Vector3 from = default, Vector3 target = default, Quaternion? rotation = null)
    {
        if (shot.Ident == 0) shot.Ident = Shot;
        BattleDataLoader.Instance.AddBulletConfig(shot);
        return (Bullet)SceneUnitPoolManager.Instance.SpawnBulletEnt(shot.Ident, caster.ServerIdent, shot, from, rotation ?? Quaternion.Identity, target)!.Entity!;
    }
}
