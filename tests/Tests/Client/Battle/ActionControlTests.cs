/*
 * Tests how units play their actions in a simulated battle: events and bullets at their times,
 * transitions, hits, stuns, slow motion, summoning and death. Most tests define a unit with a few
 * hand-made actions, spawn it, start an action by the hash of its name and let the battle run for
 * a fraction of a second before they compare. The checks lie between the moments at which
 * something happens, so the lengths, event times and run times of a test belong together and have
 * to be changed together. Managers reached through Instance are shared, while the fixture belongs
 * to one test case.
 */
using Client;
using Data;
using Engine;
using Xunit;

namespace Tests;

public sealed class ActionControlTests : IDisposable
{
    /// <summary>
    /// Play takes the hash of a state's name, so these must match the StateName of the actions
    /// defined below.
    /// </summary>
    private static readonly int Attack = NameHash.Of("Attack1"), Run = NameHash.Of("Run");

    /// <summary>
    /// xUnit creates this class anew for each test case, so each row of a theory starts with a
    /// battle of its own, which Dispose ends.
    /// </summary>
    private readonly BattleFixture battle = new();

    public void Dispose() => battle.Dispose();

    /// <summary>
    /// The numbers are the bullets counted after 0.4, 0.8, 1.2 and 1.6 seconds. At normal speed,
    /// shots at 0.2, 0.6 and 1 give 1, 2, 3, 3. The loop fires at 0, 0.55, 1 and 1.55, hence 1, 2,
    /// 3, 4. At double speed the first tick already covers 0.8 and fires two.
    /// </summary>
    [Theory]
    [InlineData(false, 1000, new[] { 1, 2, 3, 3 })]
    [InlineData(true, 1000, new[] { 1, 2, 3, 4 })]
    [InlineData(false, 2000, new[] { 2, 3, 3, 3 })]
    public void An_action_fires_its_bullets_at_their_times_at_any_attack_speed(bool loops, int attackSpeed, int[] shots)
    {
        // The lifetime is far longer than the test, so that every bullet fired is still there to
        // be counted.
        BattleDataLoader.Instance.AddBulletConfig(new BulletConfig { Ident = 1, LifeTime = 100_000 });
        BulletEmission At(float time) => new() { BulletIdent = 1, Time = time };
        var unit = Monster(new ActionDefinition
        {
            StateName = "Attack1", Loop = loops, BulletEmissions = loops ? [At(0), At(0.55f)] : [At(0.2f), At(0.6f), At(1)],
        });
        // The attribute is changed by a difference: 1000 in a row adds nothing, and 2000 adds
        // 1000, which doubles the speed.
        unit.ChangeAttribute(EPA.AttackSpeed, attackSpeed - 1000);
        unit.OnBuffsChanged();
        unit.ActionControl!.Play(Attack, 1);
        foreach (var count in shots)
        {
            unit.ActionControl.Tick(0.4f);
            Assert.Equal(count, SceneUnitPoolManager.Instance.Units.Count(shot => shot.Entity is Bullet));
        }
    }

    [Fact]
    public void An_attack_decides_the_status_even_if_the_lower_layer_plays_a_run()
    {
        // The attack plays on layer 1, above the run on layer 0. Its event at 0 raises the level
        // to 30, and the one at 0.5 allows the next attack.
        var unit = Monster(BattleFixture.FreeAction("Run"), new ActionDefinition
        {
            StateName = "Attack1", ActionStatus = EActionStatus.Attack, CanHurt = true, Transitions = [BattleFixture.AtEnd(1)],
            Events =
            [
                BattleFixture.Event(0, new ActionLevelEventParams { ActionLevel = 30 }),
                BattleFixture.Event(0.5f, new StatusOnEventParams { Status = EStatusName.CanAttack }),
            ],
        });
        // The input stays on during the whole test, so a unit that has not moved was held by its
        // attack and not by a lack of input.
        unit.Motor!.InputDirection = Vector3.UnitX;
        var action = unit.ActionControl!;
        action.Play(Attack, 1);
        battle.Run(0.4f);
        Assert.Equal((EActionStatus.Attack, 30, false, false), (action.ActionStatus, action.ActionLevel, action.CanMove, action.CanAttack));

        // After 0.8 seconds the event at 0.5 has passed, so CanAttack is true. Status, level and
        // the ban on moving still come from the attack, although a run now plays below it.
        battle.Run(0.4f);
        action.Play(Run, 0);
        Assert.Equal((EActionStatus.Attack, 30, false, true), (action.ActionStatus, action.ActionLevel, action.CanMove, action.CanAttack));
        Assert.Equal(default, unit.Transform.Position);

        // After 1.2 seconds the attack is over and its transition has freed the upper layer, so
        // the run below decides again.
        battle.Run(0.4f);
        Assert.Equal((EActionStatus.Idle, 10, true, "Run"), (action.ActionStatus, action.ActionLevel, action.CanMove, action.CurrentAction!.StateName));
    }

    /// <summary>Cards react when a hero sets off, also during a blow. A blow on the run is no new start, and does not interrupt his stride.</summary>
    [Fact]
    public void A_unit_that_strikes_on_the_run_sets_off_only_once()
    {
        var skill = new SkillConfig { Id = 1, Level = 1, OwnerId = BattleFixture.Monster, SlotGroup = SkillConfig.NormalAttack, Cooldown = 100, ActionName = "Attack1" };
        battle.Tables.With(skill);
        var run = BattleFixture.FreeAction("Run");
        run.MoveStatus = EMoveStatus.Move;
        var blow = BattleFixture.FreeAction("Attack1", loop: false);
        blow.ActionStatus = EActionStatus.Attack;
        var unit = Monster(run, blow);
        // Lets the first action of the set turn into a run as soon as the unit moves. The blows
        // are not given this transition, so the run has to come from the lower layer.
        BattleDataLoader.Instance.GetActionSet(BattleFixture.Monster)!.Clips[0].Actions[0].Transitions =
            [new ActionTransition { TargetState = "Run", CheckMove = true, Moving = true }];
        var starts = 0;
        unit.Subscribe(EntityEvent.ActionOnChangeActionState, new Client.EventHandler(() => starts++));
        battle.Run(0.2f);
        Assert.True(unit.SkillSlots!.TryCastNormalAttack());
        // Only now does the unit begin to move, in the middle of the first blow. This is the one
        // start that is counted.
        unit.Motor!.InputDirection = Vector3.UnitX;
        battle.Run(0.2f);
        Assert.Equal(1, starts);

        Assert.True(unit.SkillSlots.TryCastNormalAttack());
        battle.Run(0.2f);
        Assert.Equal(1, starts);
        // The legs have run since the input came, about 0.4 seconds ago. Had the second blow
        // restarted them, this would be 0.2 at most.
        Assert.InRange(unit.ActionControl!.LayerStates[ActionLayers.Legs].CurLenght, 0.3f, 0.4f);
    }

    /// <summary>
    /// The unit stands, so the condition on moving fails in each row that checks it, while the one
    /// on time is met. With no conditions at all, "all of them" holds and "one of them" does not,
    /// as in the first two rows.
    /// </summary>
    [Theory]
    [InlineData(true, false, false, true)]
    [InlineData(false, false, false, false)]
    [InlineData(true, true, true, false)]
    [InlineData(false, true, true, true)]
    [InlineData(false, true, false, false)]
    public void A_transition_needs_all_of_its_conditions_or_only_one(bool needsAll, bool checksMoving, bool checksTime, bool isTaken)
    {
        var transition = new ActionTransition { TargetState = "Run", MatchAll = needsAll, CheckMove = checksMoving, Moving = true, CheckTime = checksTime };
        var standing = Monster(new ActionDefinition { StateName = "Attack1", Transitions = [transition] }, BattleFixture.FreeAction("Run"));
        standing.ActionControl!.Play(Attack, 0);
        battle.Run(0.04f);
        Assert.Equal(isTaken ? "Run" : "Attack1", standing.ActionControl.CurrentAction!.StateName);
    }

    /// <summary>
    /// A break level of 10 gets through and one of 5 does not, unless the hit is forced, which
    /// pushes the unit but does not make it stiff. A mere hurt stiffens monsters but not players.
    /// In the last row the buff takes away the push and leaves the stiffness.
    /// </summary>
    [Theory]
    [InlineData(EUnitType.MONSTER, 5, false, EHitResult.Knock_Back, EActorState.ActorStateDefault, false)]
    [InlineData(EUnitType.MONSTER, 5, true, EHitResult.Knock_Back, EActorState.ActorStateDefault, true)]
    [InlineData(EUnitType.MONSTER, 10, false, EHitResult.Hurt, EActorState.ActorStateStiff, true)]
    [InlineData(EUnitType.PLAYER, 10, false, EHitResult.Hurt, EActorState.ActorStateDefault, true)]
    [InlineData(EUnitType.PLAYER, 10, false, EHitResult.Knock_Back, EActorState.ActorStateStiff, true)]
    [InlineData(EUnitType.PLAYER, 10, false, EHitResult.Knock_Back, EActorState.ActorStateStiff, false, EBuffEffectType.IgnoreKnockBack)]
    public void A_hit_interrupts_actions_whose_level_is_not_too_high(
        EUnitType type, int breakLevel, bool forces, EHitResult result, EActorState state, bool isPushed, EBuffEffectType effect = 0)
    {
        // Every victim gets the buff, but only the last row gives it an effect that matters here.
        // The others pass 0.
        battle.DefineBuffs(BattleFixture.LastingBuff(BuffIds.Steady, effect: effect));
        battle.Define(1, type, Stagger("GroundHurt"), Stagger("KnockBack"), Stagger("LightHit"));
        battle.Define(2, EUnitType.MONSTER);
        var victim = battle.Spawn(1);
        var attacker = battle.Spawn(2, new Vector3(0, 0, 5));
        victim.GiveBuff(BuffIds.Steady);
        battle.Run(0.08f);
        victim.ActionControl!.ApplyHitReaction(attacker, new BulletConfig
        {
            BreakLevel = breakLevel, ForceHitReaction = forces, HitResult = result, KnockBackTime = 200, KnockBackOffset = new Vec3Record(0, 0, -10),
        }, attacker.Transform.Position);

        // The push is over after 200 ms: -10 * 0.2 gives the expected -2. The stagger lasts 0.4
        // seconds, so the victim is still stiff now and free again after the next run.
        battle.Run(0.24f);
        Assert.Equal(state, victim.ActorState!.Machine.CurrentState);
        Assert.Equal(isPushed ? -2 : 0, victim.Transform.Position.Z, 2);
        battle.Run(0.4f);
        Assert.Equal(EActorState.ActorStateDefault, victim.ActorState.Machine.CurrentState);
    }

    /// <summary>A resistance of 0.5 halves the stun.</summary>
    [Theory]
    [InlineData(0, 0.2f)]
    [InlineData(0.5f, 0.4f)]
    public void A_unit_that_was_hit_stands_still_for_a_moment(float resistance, float stun)
    {
        var unit = Monster();
        // Changed in the action set itself, after the unit was spawned and before it is stunned.
        BattleDataLoader.Instance.GetActionSet(BattleFixture.Monster)!.Clips[0].StunResistance = resistance;
        unit.Motor!.InputDirection = Vector3.UnitX;
        battle.Run(0.4f);
        unit.ActionControl!.SetHitStun(stun, scaled: true);
        // The unit still takes the step that it has begun.
        battle.Run(BattleFixture.Step);
        var position = unit.Transform.Position;
        // Both rows come to 0.2 seconds, as 0.4 * (1 - 0.5) = 0.2. The unit is still held at this
        // check and released by the next, though its input never stops.
        battle.Run(0.16f);
        Assert.Equal((SimulateState.HitStop, position), (unit.SimulateState, unit.Transform.Position));
        battle.Run(0.12f);
        Assert.Equal(SimulateState.Normal, unit.SimulateState);
    }

    [Fact]
    public void While_the_hero_casts_a_skill_all_other_units_are_in_slow_motion()
    {
        battle.Define(BattleFixture.Hero, EUnitType.PLAYER, new ActionDefinition
        {
            StateName = "Skill1", Length = 0.4f, ActionStatus = EActionStatus.Skill, Transitions = [BattleFixture.AtEnd(1)],
        });
        var unit = Monster();
        var hero = battle.Spawn(BattleFixture.Hero, new Vector3(5, 0, 0), EUnitCamp.FRIEND);
        // The slow motion depends on the local player, so the hero has to be made that before he
        // casts.
        LocalPlayerManager.Instance.SetLocalPlayer(hero);
        hero.ActionControl!.Play(NameHash.Of("Skill1"), 1);
        unit.Motor!.InputDirection = hero.Motor!.InputDirection = Vector3.UnitZ;
        SceneUnit Fire(BulletConfig bullet)
        {
            BattleDataLoader.Instance.AddBulletConfig(bullet);
            return SceneUnitPoolManager.Instance.SpawnBulletEnt(bullet.Ident, unit.ServerIdent, bullet, default, Quaternion.Identity, Vector3.UnitZ)!;
        }
        var shot = Fire(new BulletConfig { Ident = 1, LifeTime = 10_000, AttackDefType = EAttackDefType.Linear, Speed = 5 });
        var charge = (Bullet)Fire(new BulletConfig { Ident = 2, LifeTime = 400, FollowRotation = true }).Entity!;
        battle.Run(0.2f);
        Assert.Equal((SimulateState.SlowMotion, SimulateState.Normal), (unit.SimulateState, hero.SimulateState));
        // At full speed the shot would fly 5 * 0.2 = 1 unit. Less than half of that shows that it
        // is slowed, and more than 0 that it does not stand still.
        Assert.All([unit.Transform, shot.Transform], slow => Assert.InRange(slow.Position.Z, 0.01f, 0.5f));
        // The attack itself is slower still, and the charge must not end before it.
        Assert.InRange(charge.Elapsed, 0, 0.01f);
        // The skill lasts 0.4 seconds, so 0.6 seconds after its start time flows normally again.
        battle.Run(0.4f);
        Assert.Equal(SimulateState.Normal, unit.SimulateState);
    }

    /// <summary>Otherwise a player who leads would only have to aim until the time is up, and one who aims often would be overrun.</summary>
    [Fact]
    public void While_the_player_aims_a_dash_clocks_and_cooldowns_are_in_slow_motion_too()
    {
        battle.Define(BattleFixture.Hero, EUnitType.PLAYER);
        var hero = battle.Spawn(BattleFixture.Hero, camp: EUnitCamp.FRIEND);
        LocalPlayerManager.Instance.SetLocalPlayer(hero);
        hero.MakeDashReady();
        var seconds = 0;
        new LevelTimers(TweenClock.Manual).Every(1, () => seconds++);
        BattleInputState.Instance.IsAiming = true;
        // Time passes at about a tenth of its speed: 8 seconds count as some 800 ms, too few for
        // the timer of one second.
        battle.Run(8);
        BattleInputState.Instance.IsAiming = false;
        Assert.Equal(0, seconds);
        Assert.InRange(NetworkFacade.NowMs, 750, 850);
        // At normal speed again, 0.4 seconds bring the clock to about 1.2 seconds, and the timer
        // fires once.
        battle.Run(0.4f);
        Assert.Equal(1, seconds);
    }

    /// <summary>The player must not see a blow fall before it strikes, however long he has aimed a dash meanwhile.</summary>
    [Fact]
    public void After_a_slow_motion_an_attack_looks_as_far_as_it_has_come()
    {
        AnimationStates.Read("<States><State name='Raise' ratio='attack'/></States>");
        battle.Define(
            new UnitConfig { Id = 3, ActionSetId = 3, ActionGroup = 1, UnitType = (int)EUnitType.MONSTER, ModelAsset = "model/figure", ModelScale = 1 },
            new ActionDefinition { StateName = "Raise" });
        battle.Define(BattleFixture.Hero, EUnitType.PLAYER);
        var unit = battle.Spawn(3);
        var hero = battle.Spawn(BattleFixture.Hero, new Vector3(5, 0, 0), EUnitCamp.FRIEND);
        LocalPlayerManager.Instance.SetLocalPlayer(hero);
        // The model gets its animator only after some steps. The attack must not start earlier, or
        // there would be no hand to compare with it.
        hero.MakeDashReady();
        while (unit.Model!.GetAnimator() is null) TestContent.Step(BattleFixture.Step);
        unit.ActionControl!.Play(NameHash.Of("Raise"), 1);
        // The two runs of 0.2 seconds make up 0.4 of the attack. The 4 seconds of aiming between
        // them may add no more than 0.1.
        foreach (var isAiming in new[] { false, true, false })
        {
            BattleInputState.Instance.IsAiming = isAiming;
            battle.Run(isAiming ? 4 : 0.2f);
        }
        // In the course of the attack the hand rises from 3 to 4 units above the ground.
        Assert.InRange(unit.ActionControl.LayerStates[1].NormalizedTime, 0.4f, 0.5f);
        // The hand's height above 3 is the part of the attack that the player sees. It has to
        // agree with the part that the action has played.
        Assert.Equal(unit.ActionControl.LayerStates[1].NormalizedTime, unit.Model.FindModelChild("Arm/Hand").Position.Y - 3, 0.05f);
    }

    [Fact]
    public void Events_of_an_action_choose_a_target_face_it_and_leap_towards_it()
    {
        // The leap starts at 0.1 and takes 0.4 seconds, so it is over when the test looks after
        // 0.6. The target is 8 units away, but MaxDistance ends the leap at 4.
        var leap = new JumpTargetEventParams { MaxDistance = 4, JumpMillis = 400 };
        var unit = Monster(new ActionDefinition
        {
            StateName = "Attack1",
            Events = [BattleFixture.Event(0, new FindTargetEventParams()), BattleFixture.Event(0, new FaceTargetEventParams()), BattleFixture.Event(0.1f, leap)],
        }, new ActionDefinition { StateName = "Hidden" });
        // This one is farther away than the one at 8, so it must not be chosen.
        battle.Spawn(BattleFixture.Monster, new Vector3(-9, 0, 0), EUnitCamp.FRIEND);
        var near = battle.Spawn(BattleFixture.Monster, new Vector3(8, 0, 0), EUnitCamp.FRIEND);
        // A unit that cannot be hurt is no target.
        battle.Spawn(BattleFixture.Monster, new Vector3(0, 0, 3), EUnitCamp.FRIEND).ActionControl!.Play(NameHash.Of("Hidden"), 1);
        unit.ActionControl!.Play(Attack, 1);
        battle.Run(0.6f);
        Assert.Same(near, unit.GetTarget());
        Assert.Equal(1, unit.Transform.Forward.X, 3);
        Assert.Equal(4, unit.Transform.Position.X, 2);
    }

    /// <summary>VisibleOnly holds for units that the player sees. Others may also attack targets out of view.</summary>
    [Theory]
    [InlineData(true, 8)]
    [InlineData(false, 3)]
    public void Units_out_of_view_may_attack_targets_out_of_view(bool isSeen, float distance)
    {
        var unit = Monster(new ActionDefinition { StateName = "Attack1", Events = [BattleFixture.Event(0, new FindTargetEventParams { VisibleOnly = true })] });
        // Only the target at 8 is marked as shown. An attacker in view has to pass over the nearer
        // one at 3, while one out of view takes the nearest.
        battle.Spawn(BattleFixture.Monster, new Vector3(3, 0, 0), EUnitCamp.FRIEND);
        battle.Spawn(BattleFixture.Monster, new Vector3(8, 0, 0), EUnitCamp.FRIEND).SetShown(true);
        unit.SetShown(isSeen);
        unit.ActionControl!.Play(Attack, 1);
        battle.Run(BattleFixture.Step);
        Assert.Equal(distance, unit.GetTarget()!.Transform.Position.X, 1);
    }

    [Fact]
    public void A_unit_summons_no_more_helpers_than_its_maximum()
    {
        var summon = BattleFixture.Event(0, new SummonEntityEventParams { UnitIdent = 3, MaxCount = 2, MinDistance = 2, SpreadRadius = 1, LevelBonus = 4 });
        battle.Define(3, EUnitType.MONSTER);
        // The action repeats every 0.2 seconds and asks for a helper each time. That is about five
        // times in the first second, so MaxCount has to stop it.
        var unit = Monster(new ActionDefinition { StateName = "Attack1", Length = 0.2f, Loop = true, Events = [summon] });
        unit.ActionControl!.Play(Attack, 1);
        battle.Run(1);
        var helpers = battle.Entities.Entities.Where(other => other.GetParent() == unit).ToArray();
        Assert.Equal(2, helpers.Length);
        // The helpers carry the LevelBonus of the event as their Index.
        Assert.All(helpers, helper => Assert.Equal(4, helper.SceneUnit!.Index));

        // Removing a helper makes room for one more. The next 0.4 seconds hold two more rounds,
        // enough to fill the place but not to exceed it.
        SceneUnitPoolManager.Instance.Despawn(helpers[0].ServerIdent);
        battle.Run(0.4f);
        Assert.Equal(2, battle.Entities.Entities.Count(other => other.GetParent() == unit));
    }

    [Fact]
    public void A_dead_unit_is_removed_at_the_end_of_its_death_animation()
    {
        // Event times are parts of an action's length: 1 in the death of 0.4 seconds means its
        // end. The unit dies at 0.5 seconds and is removed at about 0.9, between the two checks at
        // 0.8 and 1.2.
        var unit = Monster(
            new ActionDefinition { StateName = "Attack1", CanHurt = true, Events = [BattleFixture.Event(0.5f, new KillMyselfEventParams())] },
            new ActionDefinition { StateName = "Death", Length = 0.4f, Events = [BattleFixture.Event(1, new RemoveEntityEventParams())] });
        unit.ActionControl!.Play(Attack, 1);
        battle.Run(0.8f);
        Assert.Equal((true, "Death", 1), (unit.IsDead, unit.ActionControl.CurrentAction!.StateName, battle.Entities.Entities.Count));
        battle.Run(0.4f);
        Assert.Empty(battle.Entities.Entities);
    }

    /// <summary>
    /// Makes a reaction to a hit that ends by itself. The hit test defines one for each state name
    /// that a reaction may play.
    /// </summary>
    private static ActionDefinition Stagger(string state) => new()
    {
        StateName = state, Length = 0.4f, ActionStatus = EActionStatus.Hit_Ground, CanHurt = true, Transitions = [BattleFixture.AtEnd(2)],
    };

    /// <summary>
    /// Defines the monster anew with these actions and spawns one at the origin. Units that a test
    /// spawns later under the same id share the actions, as the one that plays "Hidden" does.
    /// Without arguments, the unit has only what the fixture gives it.
    /// </summary>
    private BattleEntity Monster(params ActionDefinition[] actions)
    {
        battle.Define(BattleFixture.Monster, EUnitType.MONSTER, actions);
        return battle.Spawn(BattleFixture.Monster);
    }
}
