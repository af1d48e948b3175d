/*
 * Checks how units walk, turn, push, dash and pick targets by letting a battle run for a set time
 * and comparing positions, velocities or states with numbers worked out beforehand. A test first
 * fills the fixture's definitions, spawns units from them, gives them a goal, an input direction
 * or an action, and then lets time pass with battle.Run or Host.Step. Units walk 5 units per
 * second and battles go in steps of 0.04 seconds; many expected values rest on both. The player's
 * side goes through singletons: LocalPlayerManager is told which hero obeys the stick and keys in
 * BattleInputState.
 */
using Client;
using Data;
using Engine;
using Xunit;

namespace Tests;

public sealed class MovementTests : IDisposable
{
    /// <summary>
    /// xUnit creates the class anew for each test and each data row, so no two cases share a
    /// fixture.
    /// </summary>
    private readonly BattleFixture battle = new();

    public void Dispose() => battle.Dispose();

    [Fact]
    public void A_monster_walks_round_a_wall_at_its_speed_and_looks_where_it_goes()
    {
        // The wall spans x from -4 to 4 and z from 4.5 to 5.5, right across the straight way to
        // the goal. It has to stand before the map is built, or the path would lead through it.
        BattleFixture.AddBox(Layers.Wall, new Vector3(0, 1, 5), new Vector3(8, 2, 1));
        NavigationMap.Build();
        var unit = Monster();
        unit.Navigation!.SetDestination(new Vector3(0, 0, 10));
        battle.Run(0.4f);
        Assert.Equal(5, unit.Motor!.Velocity.Length(), 2);
        // A dot product above 0.99 allows about 8 degrees between the view and the direction of
        // walking.
        Assert.True(Vector3.Dot(unit.Transform.Forward, Vector3.Normalize(unit.Motor.Velocity)) > 0.99f);
        Assert.False(unit.Navigation.HasArrived);

        // With the first 0.4 s this makes 3.4 s, enough for 17 units. The way round the end of the
        // wall is about 13.5 units long, so some time is left for avoiding corners.
        battle.Run(3);
        Assert.True(unit.Navigation.HasArrived);
        unit.Navigation.Stop();
        battle.Run(0.04f);
        Assert.Equal(0, unit.Motor.Velocity.Length());
    }

    [Fact]
    public void Two_units_that_meet_along_a_wall_get_past_each_other()
    {
        // The near face of the wall lies at z = 0.5, close beside the line on which both units
        // walk, so they can give way to one side only.
        BattleFixture.AddBox(Layers.Wall, new Vector3(0, 1, 1), new Vector3(12, 2, 1));
        NavigationMap.Build();
        var unit = Monster(new Vector3(-3, 0, 0));
        var other = battle.Spawn(BattleFixture.Monster, new Vector3(3, 0, 0));
        // Each gets the other's starting point as its goal. The 6 units would take 1.2 s without
        // an obstacle; the 8 s below leave time to squeeze past.
        unit.Navigation!.SetDestination(new Vector3(3, 0, 0));
        other.Navigation!.SetDestination(new Vector3(-3, 0, 0));
        battle.Run(8);
        Assert.True(unit.Navigation.HasArrived && other.Navigation.HasArrived);
    }

    [Fact]
    public void A_unit_outside_the_navigation_map_walks_straight_to_its_goal()
    {
        var unit = Monster(new Vector3(100, 0, 0));
        unit.Navigation!.SetDestination(new Vector3(110, 0, 0));
        battle.Run(1);
        // One second at 5 units per second leads from 100 to 105 at best. A detour or a late start
        // may cost half a unit.
        Assert.InRange(unit.Transform.Position.X, 104.5f, 105);
    }

    /// <summary>
    /// Input longer than 1 is cut to length 1: (3, 4) becomes (0.6, 0.8), which gives the full
    /// speed of 5. Shorter input keeps its length: (0.3, 0.4) is 0.5 long and gives 2.5. The last
    /// row is so small that it counts as no input; taken literally it would give 0.0025, which the
    /// comparison to three decimals would notice.
    /// </summary>
    [Theory]
    [InlineData(3, 4, 0.6f * 5, 0.8f * 5)]
    [InlineData(0.3f, 0.4f, 0.3f * 5, 0.4f * 5)]
    [InlineData(0.0005f, 0, 0, 0)]
    public void A_stick_pushed_halfway_means_half_the_speed(float x, float z, float speedX, float speedZ)
    {
        var unit = Monster();
        unit.Motor!.InputDirection = new Vector3(x, 0, z);
        battle.Run(0.04f);
        Assert.Equal(speedX, unit.Motor.Velocity.X, 3);
        Assert.Equal(speedZ, unit.Motor.Velocity.Z, 3);
    }

    /// <summary>
    /// The camp is that of the second unit, while the charging one has the default camp, to which
    /// FRIEND is the opposing side. An opponent in front stops the charge at once (0), one behind
    /// leaves it the full 2 units, and a unit of its own camp is pushed along and costs half the
    /// way (1).
    /// </summary>
    [Theory]
    [InlineData(1, EUnitCamp.FRIEND, 0)]
    [InlineData(-1, EUnitCamp.FRIEND, 2)]
    [InlineData(1, EUnitCamp.ENEMY, 1)]
    public void A_charge_pushes_friends_aside_but_stops_at_an_enemy(float side, EUnitCamp camp, float distance)
    {
        // The curve rises from 0 to 2 units in 0.4 s, and the slope of 5 at both keys is just 2 /
        // 0.4, so the charge has an even speed. The action below finds it by the name "charge".
        BattleDataLoader.Instance.AddAnimCurve("charge", new AnimCurve { CurveZ = new Curve([new CurveKey(0, 0, 5), new CurveKey(0.4f, 2, 5)]) });
        battle.Define(BattleFixture.Monster, EUnitType.MONSTER, new ActionDefinition
        {
            StateName = "Attack1", PositionCurve = true, PositionCurveName = "charge", CheckCollider = true,
        });
        var unit = battle.Spawn(BattleFixture.Monster);
        // At 1.01 units the two hardly have a gap between them, so the charge meets the other unit
        // from its very start.
        battle.Spawn(BattleFixture.Monster, new Vector3(0, 0, 1.01f * side), camp);
        unit.ActionControl!.Play(NameHash.Of("Attack1"), 1);
        battle.Run(0.6f);
        Assert.InRange(unit.Transform.Position.Z, distance - 0.1f, distance + 0.1f);
    }

    [Theory]
    [InlineData(0, 1, 6)]
    [InlineData(2, 0, 0.1f)]
    public void No_unit_can_push_a_boss(int grade, float min, float max)
    {
        // The grade decides here whether a unit can be pushed, so the test needs a config of its
        // own in which only that value changes.
        battle.Define(new UnitConfig
        {
            Id = 3, ActionSetId = 3, ActionGroup = 1, TeamActionGroup = 1, UnitType = (int)EUnitType.MONSTER, Height = 2, Radius = 0.5f, Grade = grade,
        });
        Monster().Motor!.InputDirection = Vector3.UnitZ;
        var other = battle.Spawn(3, new Vector3(0, 0, 2));
        // In 1.2 s the pusher could walk 6 units, but the other stands 2 units ahead. What counts
        // is how far that one has moved from its start at z = 2: at least 1 for grade 0, next to
        // nothing for grade 2.
        battle.Run(1.2f);
        Assert.InRange(other.Transform.Position.Z - 2, min, max);
    }

    /// <summary>The fallen may lie there for the rest of the battle.</summary>
    [Fact]
    public void A_fallen_hero_is_in_nobodys_way_until_he_gets_up()
    {
        battle.Define(BattleFixture.Hero, EUnitType.PLAYER);
        var runner = battle.Spawn(BattleFixture.Hero);
        var fallen = battle.Spawn(BattleFixture.Hero, new Vector3(0, 0, 3));
        CombatRules.KillUnit(fallen.ServerIdent);
        runner.Motor!.InputDirection = Vector3.UnitZ;
        // 1.2 s at 5 units per second are 6 units, straight through the place where the fallen
        // hero lies at z = 3. The runner must lose no way and the other must not be shifted.
        battle.Run(1.2f);
        Assert.Equal(6, runner.Transform.Position.Z, 0.3f);
        Assert.Equal(3, fallen.Transform.Position.Z, 0.1f);

        // The runner is at z = 6 by now and turns back, so he meets the revived hero from the
        // other side and has to push him at least half a unit towards smaller z.
        CombatRules.ReviveUnit(fallen.ServerIdent);
        runner.Motor.InputDirection = -Vector3.UnitZ;
        battle.Run(1.2f);
        Assert.InRange(fallen.Transform.Position.Z, -1, 2.5f);
    }

    /// <summary>It falls while the other one already pushes it.</summary>
    [Fact]
    public void A_fallen_monster_is_not_pushed_about()
    {
        // The action kills its own unit with an event at time 0, so the death comes in the middle
        // of the battle step and not from the test between two steps.
        var death = BattleFixture.FreeAction("Attack1", loop: false);
        death.Events.Add(BattleFixture.Event(0, new KillMyselfEventParams()));
        battle.Define(BattleFixture.Monster, EUnitType.MONSTER, death);
        var runner = battle.Spawn(BattleFixture.Monster);
        var fallen = battle.Spawn(BattleFixture.Monster, new Vector3(0, 0, 1.2f));
        runner.Motor!.InputDirection = Vector3.UnitZ;
        // 0.4 s would take the runner 2 units, more than the 1.2 between them, so he is already
        // pushing when the other one dies.
        battle.Run(0.4f);
        fallen.ActionControl!.Play(NameHash.Of("Attack1"), ActionLayers.Action);
        // One step lets the event fire. Only then is the position noted, as movement before the
        // death does not count.
        battle.Run(BattleFixture.Step);
        var position = fallen.Transform.Position;
        battle.Run(0.6f);
        // Rounding to one decimal lets a drift of less than 0.05 pass as zero.
        Assert.Equal((true, 0), (fallen.IsDead, MathF.Round(Vector3.Distance(position, fallen.Transform.Position), 1)));
    }

    [Fact]
    public void A_boss_does_not_push_a_unit_into_a_wall()
    {
        // The wall begins at z = 1, and the big unit presses the small one towards it from behind.
        BattleFixture.AddBox(Layers.Wall, new Vector3(0, 1, 3), new Vector3(12, 2, 4));
        battle.Define(new UnitConfig
        {
            Id = 3, ActionSetId = 3, ActionGroup = 1, TeamActionGroup = 1, UnitType = (int)EUnitType.MONSTER, Height = 2, Radius = 1.5f, Grade = 2,
        });
        var unit = Monster(new Vector3(0, 0, 0.4f));
        battle.Spawn(3, new Vector3(0, 0, -2)).Motor!.InputDirection = Vector3.UnitZ;
        // The position is checked after each step, since a unit that was inside the wall for a
        // moment and came out again would not show at the end. Slipping back past the boss is
        // allowed, hence the wide lower limit.
        for (var passed = 0f; passed < 2; passed += BattleFixture.Step)
        {
            battle.Run(BattleFixture.Step);
            Assert.InRange(unit.Transform.Position.Z, -3, 1);
        }
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_frozen_unit_neither_moves_nor_turns(bool isAiming)
    {
        battle.DefineBuffs(BattleFixture.LastingBuff(BuffIds.Frozen, effect: EBuffEffectType.Freeze));
        battle.Define(BattleFixture.Hero, EUnitType.PLAYER);
        var unit = Monster();
        SpawnHero(isAiming);
        unit.GiveBuff(BuffIds.Frozen);
        battle.Run(BattleFixture.Step);
        // Input along X would both move the unit and turn it away from its first direction, +Z, so
        // one input tests both. It comes a step after the buff, when the unit is already frozen.
        unit.Motor!.InputDirection = Vector3.UnitX;
        battle.Run(1);
        Assert.Equal((default, Quaternion.Identity), (unit.Transform.Position, unit.Transform.Rotation));
    }

    [Fact]
    public void A_hero_dashes_where_the_player_aims_and_then_has_to_wait()
    {
        // The turn stands before the push, because the push goes along the hero's own forward
        // axis. 12 units per second for 320 ms make 3.84 units, and the aim to the left turns this
        // into x = -3.84.
        var dash = new ActionDefinition
        {
            StateName = "Rush", Length = 0.4f, ActionStatus = EActionStatus.Roll, StopMotionsOnEnter = true, Transitions = [BattleFixture.AtEnd(1)],
            Events =
            [
                BattleFixture.Event(0, new FaceTargetEventParams { FaceMode = EAIFace.EAIF_DASH }),
                BattleFixture.Event(0, new StraightTimeEventParams { Displacement = new Vec3Record(0, 0, 12), DurationMs = 320 }),
            ],
        };
        battle.Define(BattleFixture.Hero, EUnitType.PLAYER, dash);
        var hero = battle.Spawn(BattleFixture.Hero);
        LocalPlayerManager.Instance.SetLocalPlayer(hero);
        // The move stick points elsewhere than the aim, so a dash that followed the movement would
        // leave x unchanged. Letting go of the aim stick afterwards must not lose the direction.
        BattleInputState.Instance.SetMove(Vector2.UnitY);
        BattleInputState.Instance.SetAim(-Vector2.UnitX);
        BattleInputState.Instance.SetAim(default);

        battle.Run(0.04f);
        Assert.Equal(0, hero.Sprint!.GetCooldownLeft());
        Assert.True(hero.Sprint.TrySprintForward());
        battle.Run(0.6f);
        Assert.Equal(-3.84f, hero.Transform.Position.X, 2);
        Assert.Equal(EActorState.ActorStateDefault, hero.ActorState!.Machine.CurrentState);
        // The dash action lasts 0.4 s and is over, so it is the cooldown alone that refuses here.
        Assert.False(hero.Sprint.TrySprintForward());
        // With a card that shortens the cooldown he can dash at once.
        hero.ChangeAttribute(EPA.DashCoolDown, -500);
        Assert.True(hero.Sprint.TrySprintForward());
    }

    /// <summary>While the hero aims a dash it takes ten times as long.</summary>
    [Theory]
    [InlineData(25, false)]
    [InlineData(50, false)]
    [InlineData(100, false)]
    [InlineData(25, true)]
    public void A_unit_turns_towards_its_target_equally_fast_at_every_frame_rate(int rate, bool isAiming)
    {
        battle.Define(BattleFixture.Hero, EUnitType.PLAYER);
        var unit = Monster();
        unit.SetTarget(SpawnHero(isAiming));
        // The frames add up to 0.2 s, or to 2 s while aiming: 5 frames at a rate of 25, 20 at a
        // rate of 100, 50 at 25 with aiming. A turn by a fixed share per frame would give a
        // different angle for each rate.
        for (var frame = 0; frame < (isAiming ? 10 : 1) * rate / 5; frame++)
        {
            Host.Step(1f / rate);
            unit.Rotate!.TurnTowardTarget(2);
        }
        // In 0.2 s about a third of the quarter turn.
        Assert.InRange(unit.Transform.EulerAngles.Y, 28, 32);
    }

    /// <summary>The distance is the same if the push does not last a whole number of steps, and in the slow motion while a hero aims.</summary>
    [Theory]
    [InlineData(1.1f, false)]
    [InlineData(1.9f, false)]
    [InlineData(0.25f, false)]
    [InlineData(1.1f, true)]
    public void A_push_covers_the_same_distance_at_any_game_speed(float speed, bool isAiming)
    {
        battle.Define(BattleFixture.Hero, EUnitType.PLAYER);
        var unit = Monster();
        SpawnHero(isAiming);
        Clock.TimeScale = speed;
        // 10 units per second for 0.25 s are 2.5 units. That time is 6.25 steps of 0.04 s, so the
        // last step may count only in part: six whole steps would give 2.4 units and seven 2.8.
        unit.ActionControl!.AddDisplacement(new Vector3(0, 0, 10), 0.25f, scaled: false);
        for (var step = 0; step < 80; step++) Host.Step(Clock.FixedUnscaled);
        Assert.Equal(2.5f, unit.Transform.Position.Z, 2);
    }

    [Fact]
    public void A_dash_pressed_in_the_air_follows_after_landing_but_not_after_a_revival()
    {
        var knockUp = BattleFixture.FreeAction("KnockUp", loop: false);
        knockUp.ActionStatus = EActionStatus.Knock_Up;
        knockUp.Length = 0.4f;
        knockUp.CanDash = false;
        knockUp.Transitions = [BattleFixture.AtEnd(2)];
        var dash = new ActionDefinition { StateName = "Rush", Length = 0.4f, ActionStatus = EActionStatus.Roll, Transitions = [BattleFixture.AtEnd(1)] };
        battle.Define(BattleFixture.Hero, EUnitType.PLAYER, knockUp, dash);
        var hero = battle.Spawn(BattleFixture.Hero);
        LocalPlayerManager.Instance.SetLocalPlayer(hero);
        battle.Run(1.2f);

        hero.ActionControl!.ApplyHitReaction(hero, new BulletConfig { BreakLevel = 99, HitResult = EHitResult.Knock_Up }, default);
        // Dashing is forbidden during the knock-up, so the hero cannot obey yet and the wish has
        // to be kept until he lands.
        BattleInputState.Instance.RaiseDashReleased();
        battle.Run(0.2f);
        Assert.Equal(EActionStatus.Knock_Up, hero.ActionControl.ActionStatus);
        // That makes 0.5 s since the hit: the knock-up ended after 0.4 s, and the kept dash,
        // itself 0.4 s long, is still going on.
        battle.Run(0.3f);
        Assert.Equal(EActionStatus.Roll, hero.ActionControl.ActionStatus);

        battle.Run(1.2f);
        hero.ActionControl.ApplyHitReaction(hero, new BulletConfig { BreakLevel = 99, HitResult = EHitResult.Knock_Up }, default);
        BattleInputState.Instance.RaiseDashReleased();
        // He dies with a dash still waiting. The revival has to drop it, or he would roll off as
        // soon as he stands.
        CombatRules.KillUnit(hero.ServerIdent);
        battle.Run(0.2f);
        CombatRules.ReviveUnit(hero.ServerIdent);
        battle.Run(0.2f);
        Assert.Equal(EActionStatus.Idle, hero.ActionControl.ActionStatus);

        // The player aimed when the hero fell, and lets go of the stick to answer the question whether to revive him.
        CombatRules.KillUnit(hero.ServerIdent);
        // This time the stick is released while he is dead and the level is paused, and he is
        // revived before the pause ends.
        BaseLevel.Instance!.SetPaused(true);
        BattleInputState.Instance.RaiseDashReleased();
        CombatRules.ReviveUnit(hero.ServerIdent);
        BaseLevel.Instance.SetPaused(false);
        battle.Run(0.2f);
        Assert.Equal(EActionStatus.Idle, hero.ActionControl.ActionStatus);
    }

    [Fact]
    public void A_new_or_revived_hero_follows_a_stick_that_was_already_pushed()
    {
        battle.Define(BattleFixture.Hero, EUnitType.PLAYER);
        var hero = battle.Spawn(BattleFixture.Hero);
        // The stick is pushed before the hero becomes the local player. He gets no later change of
        // the stick, so he must take over its present position.
        BattleInputState.Instance.SetMove(Vector2.UnitY);
        LocalPlayerManager.Instance.SetLocalPlayer(hero);
        battle.Run(0.2f);
        Assert.InRange(hero.Transform.Position.Z, 0.1f, 5);

        CombatRules.KillUnit(hero.ServerIdent);
        battle.Run(0.2f);
        // The way is measured from the place of death, since the hero has already walked before.
        // The same stick is still held and is not pushed anew.
        var positionAtDeath = hero.Transform.Position.Z;
        CombatRules.ReviveUnit(hero.ServerIdent);
        battle.Run(0.2f);
        Assert.InRange(hero.Transform.Position.Z - positionAtDeath, 0.1f, 5);
        BattleInputState.Instance.SetMove(default);
    }

    [Fact]
    public void A_standing_hero_keeps_a_target_just_outside_the_screen()
    {
        battle.Define(BattleFixture.Hero, EUnitType.PLAYER);
        battle.Define(BattleFixture.Monster, EUnitType.MONSTER);
        var hero = battle.Spawn(BattleFixture.Hero, camp: EUnitCamp.FRIEND);
        LocalPlayerManager.Instance.SetLocalPlayer(hero);
        var near = battle.Spawn(BattleFixture.Monster, new Vector3(0, 0, 4));
        var far = battle.Spawn(BattleFixture.Monster, new Vector3(0, 0, 9));
        // Only the near monster is in view. The hero must still stay with the far one, which he
        // was given as a target.
        near.SetShown(inView: true);
        hero.SetTarget(far);
        battle.Run(0.2f);
        Assert.Same(far, hero.GetTarget());

        // Once the far monster is no longer visible at all, it stops being a valid target and the
        // near one takes its place.
        far.SetVisible(nearView: false);
        battle.Run(0.2f);
        Assert.Same(near, hero.GetTarget());
    }

    [Fact]
    public void A_hero_who_attacks_at_close_range_prefers_a_near_enemy()
    {
        // Unlike the hero in the test above, this one has a habit of attacking at close range, and
        // he leaves the given target at 9 units for the one at 2.
        battle.Define(new UnitConfig
        {
            Id = 1050, ActionSetId = 1050, ActionGroup = 1, TeamActionGroup = 1, UnitType = (int)EUnitType.PLAYER, Height = 2, Radius = 0.5f,
            AttackHabit = (int)EAttackHabit.Close,
        });
        battle.Define(BattleFixture.Monster, EUnitType.MONSTER);
        var hero = battle.Spawn(1050, camp: EUnitCamp.FRIEND);
        LocalPlayerManager.Instance.SetLocalPlayer(hero);
        var near = battle.Spawn(BattleFixture.Monster, new Vector3(0, 0, 2));
        var far = battle.Spawn(BattleFixture.Monster, new Vector3(0, 0, 9));
        near.SetShown(inView: true);
        hero.SetTarget(far);
        battle.Run(0.2f);
        Assert.Same(near, hero.GetTarget());
    }

    [Fact]
    public void A_held_key_still_counts_after_a_window_closes_and_the_dash_key_clears_the_last_aim()
    {
        var input = BattleInputState.Instance;
        input.Reset();
        input.SetAim(-Vector2.UnitX);
        input.SetAim(default);
        Device.ReportKey(Key.W, true);
        Device.ReportKey(Key.Space, true);
        // A step of length zero hands the reported keys on without letting time pass; ReadKeys
        // comes after it.
        Host.Step(0);
        input.ReadKeys();
        Assert.Equal((Vector2.UnitY, Vector2.Zero), (input.MoveVector, input.LastAimDirection));

        // Reset forgets the movement, but W is still down and no new press is reported. ReadKeys
        // must therefore look at which keys are held, not at which have just been pressed.
        input.Reset();
        input.ReadKeys();
        Assert.Equal(Vector2.UnitY, input.MoveVector);

        Device.ReportKey(Key.W, false);
        Host.Step(0);
        input.ReadKeys();
        Assert.Equal(default, input.MoveVector);
    }

    /// <summary>Spawns the player's hero nine units to the right. The player aims a dash with him, or does not.</summary>
    private BattleEntity SpawnHero(bool isAiming)
    {
        // The hero must have been defined by the caller. At x = 9 he stands at a right angle to
        // the view of a monster at the origin, which gives the turning test its quarter turn.
        var hero = battle.Spawn(BattleFixture.Hero, new Vector3(9, 0, 0), EUnitCamp.FRIEND);
        LocalPlayerManager.Instance.SetLocalPlayer(hero);
        hero.MakeDashReady();
        BattleInputState.Instance.IsAiming = isAiming;
        // One step passes so that the aim is in force before the caller starts to measure.
        battle.Run(BattleFixture.Step);
        return hero;
    }

    private BattleEntity Monster(Vector3 position = default)
    {
        // Defining comes before spawning. A test that has called this once can spawn further
        // monsters directly from the fixture.
        battle.Define(BattleFixture.Monster, EUnitType.MONSTER);
        return battle.Spawn(BattleFixture.Monster, position);
    }
}
