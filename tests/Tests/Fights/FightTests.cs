using Client;
using Content;
using Data;
using Engine;
using Server;
using Xunit;

namespace Tests;

/// <summary>Simulated fights with the game's own units, attacks and buffs.</summary>
public sealed class FightTests : IDisposable
{
    private readonly HashSet<object> used = [];
    private readonly List<string> warnings = [];
    private readonly Action<LogLevel, string> sink = Log.Sink;

    public FightTests()
    {
        BattleLogic.ReportToTests = RecordUse;
        BehaviorTree.TaskStarted = RecordUse;
        Log.Sink = (level, text) =>
        {
            if (level >= LogLevel.Warning) warnings.Add(text);
        };
    }

    public void Dispose()
    {
        BattleLogic.ReportToTests = null;
        BehaviorTree.TaskStarted = null;
        Log.Sink = sink;
    }

    /// <summary>A feature that none of these fights uses would be dead code in the game.</summary>
    [Fact]
    public void Every_feature_of_battles_is_used_in_some_fight()
    {
        var features = All<EHitDefnitionFrame>().Concat(All<EAttackDefType>()).Concat(All<EEvent>()).Concat(All<ELogicEventType>())
            .Concat(All<ELogicBuffEventType>()).Concat(All<EntityEvent>())
            .Concat(KindsOf<BulletActionParams>()).Concat(KindsOf<BulletLogicCondition>()).Concat(KindsOf<BulletTriggerCondition>())
            .Concat(KindsOf<BuffCondition>()).Concat(KindsOf<BuffActionParams>()).Concat(KindsOf<TreeTask>())

            // Not used by the game: units do not jump, no bullet tells its caster that it was thrown back, and buffs have no custom events.
            .Except([EntityEvent.ActionOnJump, EntityEvent.ActionOnLand, EntityEvent.ActionOnRebound, ELogicBuffEventType.Custom]).ToArray();
        int[] foes = [UnitIds.Sporeling, UnitIds.Twang, UnitIds.Tusker, UnitIds.Waxwell, UnitIds.Fizzle, UnitIds.Brute, UnitIds.Blubbard];

        // The last hero of a group gets all cards. Guardians come last in the list, because one of the cards shows an effect only on their satellites.
        var groups = Heroes.All.OrderBy(hero => Heroes.StyleOf(hero) == FightingStyle.Guardian).Chunk(5).ToArray();

        // Some features depend on chance, so it may take several rounds.
        for (var seed = 1; seed <= 5 && !used.IsSupersetOf(features); seed++)
        {
            foreach (var heroes in groups) Fight(StageIds.FirstHunt, seed, 30, heroes, [.. foes, .. foes, UnitIds.Drake, UnitIds.Geode]);
            Fight(StageIds.FirstStage, seed, 10, [HeroIds.Ember], [.. Enumerable.Repeat(UnitIds.Fizzle, 5), .. foes], hasEverything: false);
            // With fewer rivals the fight would be over before the fallen hero rises again.
            Fight(StageIds.Brawl, seed, 20, [HeroIds.Ember, HeroIds.Kite], [HeroIds.Frost, HeroIds.Zephyr, HeroIds.Coil, HeroIds.Cinder]);
            Fight(StageIds.PeakArena, seed, 5, [HeroIds.Ember], [HeroIds.Frost]);
            Fight(StageIds.IdleCamp, seed, 5, [HeroIds.Ember], [UnitIds.Sporeling]);
        }
        var missing = features.Except(used).ToArray();
        Assert.True(missing.Length == 0, string.Join("\n", missing));
        Assert.Empty(warnings);
    }

    [Fact]
    public void The_same_seed_gives_the_same_fight()
    {
        int[] foes = [UnitIds.Sporeling, UnitIds.Twang, UnitIds.Tusker, UnitIds.Waxwell, UnitIds.Drake];
        var fights = new[] { 1, 1, 2 }.Select(seed => Fight(StageIds.FirstStage, seed, 20, [HeroIds.Ember, HeroIds.Thistle, HeroIds.Basil], foes)).ToArray();
        Assert.Equal(fights[0], fights[1]);
        Assert.NotEqual(fights[0], fights[2]);
    }

    /// <summary>While the player aims a dash, the others are in slow motion and the fallen lie there for long. Even then the brute must not get up.</summary>
    [Fact]
    public void Of_the_killed_elites_only_the_blubbard_revives()
    {
        using var arena = new ArenaFixture();
        ArenaLevel.Open(StageIds.FirstStage, 1, [new Contender(HeroIds.Ember)], [new Contender(UnitIds.Brute), new Contender(UnitIds.Blubbard)]).Run(0.5f);
        var units = EntityManager.Instance.Entities;
        var hero = units.First(unit => unit.IsPlayerUnit);
        var brute = Elite(UnitIds.Brute);
        var blubbard = Elite(UnitIds.Blubbard);
        LocalPlayerManager.Instance.SetLocalPlayer(hero);
        hero.MakeDashReady();
        BattleInputState.Instance.IsAiming = true;
        foreach (var foe in new[] { brute, blubbard }) CombatRules.ApplyDamage(foe.ServerIdent, hero.ServerIdent, int.MaxValue, ECombatResult.DAMAGE);
        for (var passed = 0f; passed < 40; passed += Clock.FixedStep) Host.Step(Clock.FixedStep);
        BattleInputState.Instance.IsAiming = false;
        Assert.Equal((true, false), (brute.IsDead, blubbard.IsDead));
        Assert.Empty(warnings);

        BattleEntity Elite(int id) => units.First(unit => unit.UnitConfig!.Id == id);
    }

    /// <summary>The hero has no target near him and attacks no faster than new heroes do: then a dash takes longest.</summary>
    [Fact]
    public void A_running_hero_does_not_stop_before_or_after_a_dash()
    {
        using var arena = new ArenaFixture();
        ArenaLevel.Open(StageIds.FirstStage, 1, [new Contender(HeroIds.Ember)], [new Contender(UnitIds.Brute, 60)]).Run(0.5f);
        var hero = EntityManager.Instance.Entities.First(unit => unit.IsPlayerUnit);
        LocalPlayerManager.Instance.SetLocalPlayer(hero);
        hero.MakeDashReady();
        GameLevel.Instance!.SetSpeedUp(false);
        BattleInputState.Instance.SetMove(Vector2.UnitX);
        Host.Step(Clock.FixedUnscaled);
        hero.ChangeAttribute(EPA.AttackSpeed, -300);
        hero.OnBuffsChanged();
        Assert.True(hero.Sprint!.TrySprintForward());
        for (var step = 0; step < 15; step++)
        {
            var last = hero.Transform.Position;
            Host.Step(Clock.FixedUnscaled);
            Assert.True(Vector3.Distance(last, hero.Transform.Position) > 0.1f, $"He stood still in step {step}.");
        }
        BattleInputState.Instance.SetMove(default);
    }

    /// <summary>A main skill has a long cooldown, so the player must not lose a part of it.</summary>
    [Fact]
    public void No_dash_breaks_off_a_main_skill_before_all_of_it_has_struck()
    {
        foreach (var id in Heroes.All)
        {
            using var arena = new ArenaFixture();
            ArenaLevel.Open(StageIds.FirstStage, 1, [new Contender(id)], [new Contender(UnitIds.Brute, 60)]).Run(0.5f);
            var hero = EntityManager.Instance.Entities.First(unit => unit.IsPlayerUnit);
            hero.BehaviorTree!.Detach();
            hero.MakeDashReady();
            Assert.True(hero.SkillSlots!.TryCastGroupTwoSkill());
            var action = hero.ActionControl!;
            var lastStrike = action.CurrentAction!.BulletEmissions.Max(strike => strike.Time);
            hero.Sprint!.SprintSoon();
            var progress = 0f;
            for (var step = 0; step < 200 && action.ActionStatus == EActionStatus.Skill; step++)
            {
                progress = action.LayerStates[1].NormalizedTime;
                Host.Step(Clock.FixedStep);
            }
            Assert.Equal(EActionStatus.Roll, action.ActionStatus);
            Assert.True(progress + 0.05f > lastStrike, $"{id} breaks off at {progress}, and strikes until {lastStrike}.");
        }
    }

    /// <summary>With this card each hero who comes shortens the time until the next one can be called.</summary>
    [Fact]
    public void The_card_Fresh_Battery_shortens_the_time_between_called_heroes_within_limits()
    {
        using var arena = new ArenaFixture();
        var player = PlayerFactory.Make(1, "", true, new Rand(1)).Player;
        PlayerManager.Instance.SetPlayerData(player);
        ArenaLevel.Open(StageIds.FirstStage, 1, [new Contender(HeroIds.Ember, 0, player)], [new Contender(UnitIds.Brute, 60)]).Run(0.5f);
        var hero = LocalPlayerManager.Instance.LocalPlayer!;
        var calls = 0;
        hero.BattleCards!.ApplyCard(CardIds.FreshBattery, fromPick: true);
        for (var passed = 0f; passed < 30; passed += Clock.FixedStep)
        {
            Host.Step(Clock.FixedStep);
            if (hero.HeroSwitch!.ActiveHeroes.ToArray().Any(other => hero.HeroSwitch.TrySwitchHero(other.ConfigId))) calls++;
        }
        Assert.InRange(calls, 10, 20);
    }

    [Fact]
    public void The_wick_of_the_card_Small_Friend_comes_back_together_with_its_hero()
    {
        using var arena = new ArenaFixture();
        var level = ArenaLevel.Open(StageIds.FirstStage, 1, [new Contender(HeroIds.Ember)], [new Contender(UnitIds.Brute, 60)]);
        level.Run(0.5f);
        var hero = EntityManager.Instance.Entities.First(unit => unit.IsPlayerUnit);
        hero.BattleCards!.ApplyCard(CardIds.SmallFriend, fromPick: true);
        Assert.Equal([1, 0, 1], new Action[] { () => { }, hero.Die, () => CombatRules.ReviveUnit(hero.ServerIdent) }.Select(change =>
        {
            change();
            for (var passed = 0f; passed < 0.3f; passed += Clock.FixedStep) Host.Step(Clock.FixedStep);
            return BattleLogic.CountSummoned(hero, UnitIds.Wick);
        }));
    }

    /// <summary>Heroes have ten times the health in team modes, and the card heals a share of it. It must not give back more than a rival can take.</summary>
    [Fact]
    public void A_hero_with_the_card_Second_Wind_can_be_defeated_by_another_hero()
    {
        using var arena = new ArenaFixture();
        var player = PlayerFactory.Make(1, "", false, new Rand(1)).Player;
        var level = ArenaLevel.Open(StageIds.PeakArena, 1, [new Contender(HeroIds.Ember, 0, player)], [new Contender(HeroIds.Ember, 0, player)]);
        level.Run(0.1f);
        var heroes = EntityManager.Instance.Entities.OfType<PlayerUnit>().OrderBy(unit => unit.GetTeam()).ToArray();
        heroes[0].ChangeAttribute(EPA.Health, 1_000_000);
        heroes[1].BattleCards!.ApplyCard(CardIds.SecondWind, fromPick: true);
        heroes[1].SetCurrentHealth(heroes[1].GetAttribute(EPA.Health) / 2);
        level.Run(90);
        Assert.Equal([false, true], heroes.Select(hero => hero.IsDead));
    }

    /// <summary>Players attack the summoner first. Its wicks must not run after them for seconds then.</summary>
    [Fact]
    public void A_running_wick_dies_together_with_its_master()
    {
        using var arena = new ArenaFixture();
        ArenaLevel.Open(StageIds.FirstStage, 1, [new Contender(HeroIds.Ember)], [new Contender(UnitIds.Waxwell)]).Run(0.5f);
        var hero = EntityManager.Instance.Entities.First(unit => unit.IsPlayerUnit);
        var master = EntityManager.Instance.Entities.First(unit => unit.IsMonster);
        hero.BehaviorTree!.Detach();
        var wick = CombatRules.SpawnUnit(UnitIds.Wick, master.ServerIdent, hero.Transform.Position + new Vector3(0, 0, 8), 0, ETeam.Red, 100)!.Entity!;
        while (wick.ActorState is { IsMoving: false }) Host.Step(Clock.FixedStep);
        CombatRules.KillUnit(master.ServerIdent);
        for (var passed = 0f; passed < 1.2f; passed += Clock.FixedStep) Host.Step(Clock.FixedStep);
        Assert.False(wick.IsAlive);
    }

    /// <summary>If there is no room for a dash, the hero must get out by walking.</summary>
    [Theory]
    [InlineData(18, true)]
    [InlineData(18.5f, false)]
    public void A_hero_can_escape_from_a_corner_that_a_boss_fills(float x, bool dashes)
    {
        using var arena = new ArenaFixture();
        ArenaLevel.Open(StageIds.FirstStage, 1, [new Contender(HeroIds.Ember)], [new Contender(UnitIds.Drake)]).Run(0.5f);
        var hero = EntityManager.Instance.Entities.First(unit => unit.IsPlayerUnit);
        var foe = EntityManager.Instance.FindBoss()!;
        LocalPlayerManager.Instance.SetLocalPlayer(hero);
        foreach (var unit in new[] { hero, foe }) unit.BehaviorTree!.Detach();
        hero.Teleport(new Vector3(19.5f, 0, 19.5f), Transform.LookRotation(new Vector3(-1, 0, -1)));
        foe.Teleport(new Vector3(x, 0, x), Quaternion.Identity);
        if (dashes) hero.MakeDashReady();
        else hero.Motor!.InputDirection = new Vector3(-1, 0, -1);
        Assert.Equal(dashes, hero.Sprint!.TrySprintForward());
        for (var passed = 0f; passed < (dashes ? 0.5f : 2); passed += Clock.FixedStep) Host.Step(Clock.FixedStep);
        Assert.True(Vector3.Distance(hero.Transform.Position, new Vector3(20, 0, 20)) > 4, $"He is at {hero.Transform.Position}.");
    }

    /// <summary>
    /// Heroes attack again and again while an enemy is near. Only the attack that has already begun may hold up a hero who is steered away, and none may carry
    /// him back.
    /// </summary>
    [Fact]
    public void Every_hero_gets_away_from_a_foe_and_past_him()
    {
        var problems = new List<string>();
        foreach (var (id, (direction, min)) in from id in Heroes.All from aim in new[] { (-Vector3.UnitZ, 4), (Vector3.UnitX, 6) } select (id, aim))
        {
            using var arena = new ArenaFixture();
            ArenaLevel.Open(StageIds.FirstStage, 1, [new Contender(id)], [new Contender(UnitIds.Drake)]).Run(0.5f);
            var hero = EntityManager.Instance.Entities.First(unit => unit.IsPlayerUnit);
            var foe = EntityManager.Instance.FindBoss()!;
            LocalPlayerManager.Instance.SetLocalPlayer(hero);
            hero.BehaviorTree!.Detach();
            foe.Teleport(hero.Transform.Position + new Vector3(0, 0, 4), Quaternion.Identity);
            while (hero.ActionControl!.ActionStatus != EActionStatus.Attack) Host.Step(Clock.FixedStep);
            var start = hero.Transform.Position;
            var distance = 0f;
            var distanceBack = 0f;
            hero.Motor!.InputDirection = direction;
            for (var passed = 0f; passed < 2; passed += Clock.FixedStep)
            {
                Host.Step(Clock.FixedStep);
                distance = Vector3.Dot(hero.Transform.Position - start, direction);
                distanceBack = MathF.Max(distanceBack, -distance);
            }
            if (distance < min || distanceBack > 0.5f) problems.Add($"{id} gets {distance:0.0} along {direction}, after {distanceBack:0.0} the other way");
        }
        Assert.True(problems.Count == 0, string.Join(", ", problems));
    }

    /// <summary>The end of an attack animation, after its last hit, must not hold up the hero.</summary>
    [Theory]
    [InlineData(HeroIds.Basil)]
    [InlineData(HeroIds.Kite)]
    [InlineData(HeroIds.Rime)]
    [InlineData(HeroIds.Coil)]
    public void A_hero_can_run_at_once_after_the_last_hit_of_his_attack(int id)
    {
        using var arena = new ArenaFixture();
        ArenaLevel.Open(StageIds.FirstStage, 1, [new Contender(id)], [new Contender(UnitIds.Drake)]).Run(0.5f);
        var hero = EntityManager.Instance.Entities.First(unit => unit.IsPlayerUnit);
        hero.BehaviorTree!.Detach();
        while (!hero.SkillSlots!.TryCastNormalAttack()) Host.Step(Clock.FixedStep);
        hero.Motor!.InputDirection = -Vector3.UnitZ;
        var seconds = 0f;
        for (; seconds < 1 && hero.ActorState is not { IsMoving: true }; seconds += Clock.FixedStep) Host.Step(Clock.FixedStep);
        Assert.Equal((true, "Run"), (seconds < 0.45f, hero.ActionControl!.CurrentAction!.StateName));
    }

    [Fact]
    public void A_warning_disappears_when_its_attack_is_interrupted()
    {
        using var arena = new ArenaFixture();
        var level = ArenaLevel.Open(StageIds.FirstStage, 1, [new Contender(HeroIds.Ember)], [new Contender(UnitIds.Drake)]);
        for (var passed = 0f; passed < 20 && !IsWarned(); passed += Clock.FixedStep) level.Run(Clock.FixedStep);
        Assert.True(IsWarned());
        var boss = EntityManager.Instance.FindBoss()!;
        boss.Buffs!.AddBuff(BuffIds.Dizzy, 1, boss.ServerIdent);
        level.Run(0.2f);
        Assert.False(IsWarned());

        static bool IsWarned() => Scenes.RootObjects.Any(sceneObject => sceneObject.GetAll<WarningItem>().Any(mark => mark.Ident != 0));
    }

    /// <summary>Players count on being safe just beside the warning mark, just behind its end, and diagonally behind the charging unit.</summary>
    [Theory]
    [InlineData(UnitIds.Tusker)]
    [InlineData(UnitIds.Drake)]
    public void A_charge_does_not_hit_a_hero_outside_its_warning(int charger)
    {
        const float margin = 0.6f; // half the width of a hero, and a small gap
        foreach (var place in new[] { "beside", "behind", "before" })
        {
            using var arena = new ArenaFixture();
            ArenaLevel.Open(StageIds.FirstStage, 1, [new Contender(HeroIds.Ember)], [new Contender(charger)]).Run(0.5f);
            var hero = EntityManager.Instance.Entities.First(unit => unit.IsPlayerUnit);
            var foe = EntityManager.Instance.Entities.First(unit => unit.UnitConfig!.Id == charger);
            hero.BehaviorTree!.Detach();
            hero.ChangeAttribute(EPA.Health, 1_000_000);
            LineMark? mark = null;
            for (var passed = 0f; passed < 30 && mark is null; passed += Clock.FixedStep)
            {
                Host.Step(Clock.FixedStep);
                mark = Scenes.RootObjects.SelectMany(sceneObject => sceneObject.GetAll<WarningLineItem>()).FirstOrDefault(line => line.Ident == foe.ServerIdent)?.Line;
            }
            var side = mark!.Thickness / 2;
            var end = mark.End.Y;
            var position = place switch
            {
                "beside" => new Vector3(side + margin, 0, end / 2),
                "behind" => new Vector3(0, 0, end + margin),
                _ => new Vector3(0.8f, 0, -0.6f) * (hero.UnitConfig!.Radius + foe.UnitConfig!.Radius + 0.05f),
            };
            hero.Teleport(foe.Transform.TransformPoint(position), foe.Transform.Rotation);
            var health = hero.GetAttribute(EPA.CurrentHealth);
            for (var passed = 0f; passed < 1.2f; passed += Clock.FixedStep) Host.Step(Clock.FixedStep);
            Assert.True(hero.GetAttribute(EPA.CurrentHealth) >= health, $"It hurts {place} its mark.");
        }
    }

    /// <summary>The obstacle must not stop the leap: the blow would come too early and beside its mark.</summary>
    [Fact]
    public void A_leap_hits_behind_an_obstacle_as_its_mark_says()
    {
        using var arena = new ArenaFixture();
        var level = ArenaLevel.Open(StageIds.FirstStage, 1, [new Contender(HeroIds.Ember)], [new Contender(UnitIds.Silka)]);
        level.Run(0.1f);
        var hero = EntityManager.Instance.Entities.First(unit => unit.IsPlayerUnit);
        var boss = EntityManager.Instance.FindBoss()!;
        foreach (var unit in new[] { hero, boss }) unit.BehaviorTree!.Detach();
        level.Run(3); // until then nobody can hurt the hero
        boss.Teleport(default, Quaternion.Identity);
        hero.Teleport(new Vector3(0, 0, 5), Quaternion.Identity);
        BattleFixture.AddBox(Layers.Obstacle, new Vector3(0, 1, 3.8f), new Vector3(4, 3, 0.5f));
        boss.SetTarget(hero);
        boss.ActionControl!.Play(NameHash.Of("Attack3"), ActionLayers.Action);
        var health = hero.GetAttribute(EPA.CurrentHealth);
        level.Run(0.8f);
        Assert.Equal(health, hero.GetAttribute(EPA.CurrentHealth));
        level.Run(0.2f);
        Assert.True(hero.GetAttribute(EPA.CurrentHealth) < health);
    }

    /// <summary>The boss rests between two attacks for 1 to 2.5 seconds, also after it has chased the hero.</summary>
    [Fact]
    public void A_boss_beside_the_hero_strikes_again_and_again()
    {
        using var arena = new ArenaFixture();
        var level = ArenaLevel.Open(StageIds.FirstStage, 1, [new Contender(HeroIds.Ember)], [new Contender(UnitIds.Drake)]);
        level.Run(0.1f);
        foreach (var unit in EntityManager.Instance.Entities) unit.ChangeAttribute(EPA.Health, 1_000_000);
        var hero = EntityManager.Instance.Entities.First(unit => unit.IsPlayerUnit);
        var boss = EntityManager.Instance.FindBoss()!;
        var pause = 0f;
        var longestPause = 0f;
        for (var passed = 0f; passed < 45; passed += Clock.FixedStep)
        {
            level.Run(Clock.FixedStep);
            var isResting = boss.ActionControl is { ActionStatus: not EActionStatus.Attack, IsHelpless: false } && EntityManager.Instance.GetEdgeDistance(hero, boss) < 3;
            pause = isResting ? pause + Clock.FixedStep : 0;
            longestPause = MathF.Max(longestPause, pause);
        }
        Assert.InRange(longestPause, 1, 2.5f);
    }

    /// <summary>The last hit starts a slow motion: a cry that waited for the next physics step would come much later.</summary>
    [Fact]
    public void A_boss_plays_its_death_sound_at_the_moment_of_the_last_hit()
    {
        using var arena = new ArenaFixture();
        ArenaLevel.Open(StageIds.FirstStage, 1, [new Contender(HeroIds.Ember)], [new Contender(UnitIds.Drake)]).Run(0.5f);
        var boss = EntityManager.Instance.FindBoss()!;
        Clock.TimeScale = 0.25f;
        used.Clear();
        CombatRules.KillUnit(boss.ServerIdent);
        Assert.Contains(EEvent.EventPlaySound, used);
    }

    [Fact]
    public void The_laboratory_names_its_groups_when_there_is_no_such_group()
    {
        var console = Console.Error;
        using var errors = new StringWriter();
        Console.SetError(errors);
        var result = Laboratory.Run(["nonsense"]);
        Console.SetError(console);
        Assert.Equal(1, result);
        Assert.Contains("duels", errors.ToString());
    }

    /// <summary>Applies the bonus of the star ten times, more than any hero has, so that a single fight shows it.</summary>
    [Fact]
    public void The_bonus_of_Embers_third_star_works_against_monsters_and_heroes()
    {
        foreach (var (stage, foe) in new[] { (StageIds.FirstStage, UnitIds.Drake), (StageIds.Bounty, HeroIds.Frost) })
            Assert.InRange(DamageTo(stage, foe, stars: 10) / (float)DamageTo(stage, foe, stars: 0), 1.5f, 4);

        static long DamageTo(int stage, int foe, int stars)
        {
            using var arena = new ArenaFixture();
            var player = PlayerFactory.Make(1, "", false, new Rand(1)).Player;
            var level = ArenaLevel.Open(stage, 1, [new Contender(HeroIds.Ember, 0, player)], [new Contender(foe, 0, player)]);
            level.Run(0.1f);
            foreach (var unit in EntityManager.Instance.Entities) unit.ChangeAttribute(EPA.Health, 1_000_000);
            var hero = EntityManager.Instance.Entities.OfType<PlayerUnit>().First(entity => entity.GetTeam() == ETeam.Blue);
            for (var i = 0; i < stars; i++) hero.BattleCards!.ApplyCard(CardIds.SharperEdge, false);
            return level.Run(20)[ETeam.Red, foe].Taken;
        }
    }

    private static IEnumerable<object> All<T>() where T : struct, Enum => Enum.GetValues<T>().Cast<object>();

    private static IEnumerable<object> KindsOf<T>() => typeof(ItemConfig).Assembly.GetTypes().Concat(typeof(SceneUnit).Assembly.GetTypes())
        .Where(type => type.IsSubclassOf(typeof(T)) && !type.IsAbstract);

    private void RecordUse(object piece)
    {
        used.Add(piece is Enum ? piece : piece.GetType());
        if (piece is not BulletConfig bullet) return;
        used.Add(bullet.HitFrame);
        used.Add(bullet.AttackDefType);
    }

    /// <summary>Simulates a fight in which as much as possible happens. Returns the report and the final positions.</summary>
    private static string Fight(int stage, int seed, float seconds, int[] heroes, int[] foes, bool hasEverything = true)
    {
        using var arena = new ArenaFixture();
        var player = PlayerFactory.Make(1, "", hasEverything, new Rand(1)).Player;
        int[] bystanders = [UnitIds.Villager, UnitIds.CrystalHeart];
        var level = ArenaLevel.Open(
            stage, seed, heroes.Concat(bystanders).Select(id => new Contender(id, 0, player)),
            foes.Select(id => new Contender(id, Second: 1, player)));
        level.Run(0.5f);

        // Enemies whose target is very far away are placed anew, which is one of the features to be seen.
        EntityManager.Instance.Entities.First(unit => unit.UnitConfig!.Id == UnitIds.CrystalHeart)
            .Teleport(new Vector3(-18, 0, -18), Quaternion.Identity);
        level.Run(0.7f);
        var hero = EntityManager.Instance.Entities.OfType<PlayerUnit>().Last(entity => entity.GetTeam() == ETeam.Blue);
        if (hasEverything) GiveEverything(hero);
        foreach (var boss in EntityManager.Instance.Entities.Where(unit => unit.IsBoss)) boss.ChangeAttribute(EPA.Health, 1_000_000);
        level.Run(seconds / 2);
        level.SetPaused(true);
        level.SetPaused(false);

        // The hero must fall once, so he loses the card that would save him.
        hero.Buffs!.EndBuff(CardIds.SavedByTheWind);
        CombatRules.ApplyDamage(hero.ServerIdent, hero.ServerIdent, int.MaxValue, ECombatResult.DAMAGE);
        var report = level.Run(seconds / 2);
        return $"{report}{string.Concat(EntityManager.Instance.Entities.Select(unit => $"{unit} {unit.Transform.Position}\n"))}";
    }

    /// <summary>Gives a hero everything that can be found, picked or worn.</summary>
    private static void GiveEverything(PlayerUnit hero)
    {
        foreach (var card in Cards.All) hero.BattleCards!.ApplyCard(card.Id, false);

        // Twice, because the second flask also finds the buff of the first one.
        foreach (var flask in new[] { BuffIds.FlaskOfFury, BuffIds.FlaskOfFury }) hero.GiveBuff(flask);
        foreach (var attribute in new[] { EPA.Dodge, EPA.AbsorbCoefficient }) hero.ChangeAttribute(attribute, 200);
    }
}
