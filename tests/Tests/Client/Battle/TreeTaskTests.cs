/*
 * Runs behavior tree tasks in a battle and checks what they return or where they lead the unit.
 * SpawnPair puts two monsters opposite each other, MakeTree builds a tree from JSON for one of
 * them, and the test ticks that tree by hand, in turn with steps of the battle where time has to
 * pass. The outcome is read from the tree variable Result, which starts as Running and is
 * overwritten by a SetInt further along the tree. The tests about how often trees run use
 * SpawnLeaving instead and leave the ticking to the battle.
 */
using Client;
using Data;
using Engine;
using Xunit;

namespace Tests;

public sealed class TreeTaskTests : IDisposable
{
    /// <summary>
    /// SpawnLeaving defines these kinds with grades 1 and 2, and BattleFixture.Monster with grade
    /// 0. The grade is what sets the three apart in the test of how often trees run.
    /// </summary>
    private const int Elite = 3000, Boss = 4000;

    /// <summary>A task for the end of a branch: <see cref="HasPassed"/> tells whether the tree has come so far.</summary>
    private const string Pass = "{ 'type': 'SetInt', 'TargetValue': { 'var': 'Result' }, 'Value': 9 }";

    /// <summary>
    /// xUnit creates a new instance of the class for each test case, so each row of a theory starts
    /// with its own battle.
    /// </summary>
    private readonly BattleFixture battle = new();

    public void Dispose() => battle.Dispose();

    // A unit faces an enemy 10 units away. Both have a radius of half a unit.
    [Theory]
    [InlineData("CheckTargetIsValid", TreeResult.Failure)]
    [InlineData("CheckAttackRange", TreeResult.Success)]
    [InlineData("CheckDistance", TreeResult.Success, "'CompareType': 'ECT_LESS', 'Distance': 9.1")]
    [InlineData("CheckDistance", TreeResult.Failure, "'CompareType': 'ECT_LESS', 'Distance': 8.9")]
    [InlineData("CheckDistance", TreeResult.Failure, "'CompareType': 9, 'Distance': 9")]
    [InlineData("CheckParentDistance", TreeResult.Failure, "'CompareType': 'ECT_GREATER'")]
    [InlineData("CheckAngle", TreeResult.Success, "'CompareType': 'ECT_LESS', 'Angle': 5")]
    [InlineData("CheckAngle", TreeResult.Running, "'CompareType': 'ECT_GREATER', 'Angle': 5")]
    [InlineData("CanSee", TreeResult.Success)]
    [InlineData("CheckDead", TreeResult.Failure)]
    [InlineData("CheckParentDead", TreeResult.Success)]
    [InlineData("CheckOwnerIsVisible", TreeResult.Failure)]
    [InlineData("CheckGround", TreeResult.Success)]
    [InlineData("CheckHealth", TreeResult.Success, "'CompareType': 'ECT_EQUAL', 'Percentage': 100")]
    [InlineData("CheckHealth", TreeResult.Failure, "'CompareType': 'ECT_LESS', 'Percentage': 50")]
    [InlineData("CheckHasPveMode", TreeResult.Failure)]
    [InlineData("CheckHasTeamMode", TreeResult.Failure)]
    [InlineData("CheckCanSlot", TreeResult.Success, "'SlotIndex': 1")]
    [InlineData("CheckCanSkill", TreeResult.Failure, "'Slot': 2")]
    [InlineData("OnSlot", TreeResult.Running, "'SlotIndex': 1")]
    [InlineData("OnSkill", TreeResult.Failure)]
    [InlineData("PlayAction", TreeResult.Failure, "'SkillIdent': 7")]
    [InlineData("OnFire", TreeResult.Running)]
    [InlineData("OnChangeHero", TreeResult.Failure)]
    [InlineData("OnChangeActionGroup", TreeResult.Success, "'Idx': 1")]
    [InlineData("OnDash", TreeResult.Failure)]
    [InlineData("OnResetPos", TreeResult.Failure)]
    [InlineData("OnResetRandomPos", TreeResult.Failure)]
    [InlineData("OnPauseSpawn", TreeResult.Failure)]
    [InlineData("OnParentAddBuff", TreeResult.Failure, "'BuffIdent': 1")]
    [InlineData("FindTarget", TreeResult.Success)]
    [InlineData("FindTarget", TreeResult.Failure, "'MinCheck': 5")]
    [InlineData("FindTarget", TreeResult.Failure, "'CheckVisible': true")]
    [InlineData("FindLocalTarget", TreeResult.Success)]
    [InlineData("FindLocalRandomTarget", TreeResult.Success)]
    [InlineData("RandomProbability", TreeResult.Failure, "'SuccessProbability': 0")]
    [InlineData("CheckTimestampByTickTime", TreeResult.Success, "'SkillCD': 5000")]
    [InlineData("CheckTimestampByTickTime", TreeResult.Failure, "'SkillID': 1, 'SkillCD': 5000")]
    [InlineData("CompareInt", TreeResult.Success, "'TargetValue': 3, 'Value': 2, 'CompareType': 'ECT_GREATER'")]
    [InlineData("Wait", TreeResult.Running)]
    public void Each_task_returns_its_result(string task, TreeResult expected, string fields = "")
    {
        var (unit, _) = SpawnPair();
        // The selector turns the task's result into a number. On Success the sequence goes on to
        // the first SetInt, on Failure the selector falls through to the second, and on Running
        // neither is reached and Result keeps its starting value. CheckDistance measures from edge
        // to edge: 10 - 0.5 - 0.5 = 9, so ECT_LESS holds for 9.1 and not for 8.9.
        var tree = MakeTree(unit, $$"""
            { 'type': 'Selector', 'children': [
              { 'type': 'Sequence', 'children': [
                { 'type': '{{task}}'{{(fields == "" ? "" : ", " + fields)}} },
                { 'type': 'SetInt', 'TargetValue': { 'var': 'Result' }, 'Value': {{(int)TreeResult.Success}} } ] },
              { 'type': 'SetInt', 'TargetValue': { 'var': 'Result' }, 'Value': {{(int)TreeResult.Failure}} } ] }
            """);
        // One tick gives the task's first answer. Running therefore only means that the task has
        // not finished at once.
        tree.Tick();
        Assert.Equal(expected, (TreeResult)tree.GetVariable<int>("Result"));
    }

    // Limits of the unit's distance from its enemy, and from where it started, after three seconds.
    [Theory]
    [InlineData("MoveToTarget", 0.9f, 1.6f, 8, 10)]
    [InlineData("MoveToTargetByPos", 5, 8, 3, 5, "'TargetPos': [0, 0, 4]")]
    [InlineData("MoveToPos", 5, 8, 3, 5, "'Offset': [0, 0, 4]")]
    [InlineData("MoveToDir", 0.9f, 1.6f, 8, 13)]
    [InlineData("Flee", 14, 16, 4, 6)]
    [InlineData("Wander", 4, 16, 1, 7)]
    [InlineData("WanderByPos", 4, 16, 1, 7)]
    [InlineData("OnResetTargetRandomPos", 0.9f, 4, 6, 14)]
    public void Tasks_for_movement_lead_the_unit_to_its_goal(string task, float minFromEnemy, float maxFromEnemy, float minFromStart, float maxFromStart, string fields = "")
    {
        var (unit, enemy) = SpawnPair();
        // The Wait holds the sequence after the movement has succeeded. Without it the tree could
        // start over and move the unit on from its goal.
        var tree = MakeTree(unit, $"{{ 'type': 'Sequence', 'children': [ {{ 'type': '{task}'{(fields == "" ? "" : ", " + fields)} }}, {{ 'type': 'Wait', 'WaitTime': 100 }} ] }}");
        for (var i = 0; i < 75; i++)
        {
            // The tree decides first and the battle then carries out one step. 75 steps make three
            // seconds, so a step lasts 0.04 seconds.
            tree.Tick();
            battle.Run(BattleFixture.Step);
        }
        Assert.InRange(Vector3.Distance(unit.Transform.Position, enemy.Transform.Position), minFromEnemy, maxFromEnemy);
        // The unit is spawned at the origin, so the length of its position is its distance from
        // the start.
        Assert.InRange(unit.Transform.Position.Length(), minFromStart, maxFromStart);
    }

    [Fact]
    public void A_unit_that_walks_straight_into_a_wall_gives_up()
    {
        var (unit, _) = SpawnPair();
        BattleFixture.AddBox(Layers.Wall, new Vector3(0, 1, 3), new Vector3(20, 4, 2));
        // The goal lies 6 units ahead and the middle of the wall 3 units ahead, so the unit can't
        // arrive. A sequence reaches Pass only after Success, which means that giving up has to
        // count as Success and not as Failure.
        var tree = MakeTree(unit, "{ 'type': 'Sequence', 'children': [ { 'type': 'MoveToPos', 'Offset': [0, 0, 6] }, " + Pass + " ] }");
        for (var i = 0; i < 50; i++)
        {
            tree.Tick();
            battle.Run(BattleFixture.Step);
        }
        Assert.True(HasPassed(tree));
    }

    [Fact]
    public void A_unit_that_dies_on_its_way_ends_the_task()
    {
        var (unit, _) = SpawnPair();
        // Here Pass stands behind a selector and is reached only when MoveToTarget fails. The
        // first tick must leave it Running, and the tick after the death must end it with Failure.
        var tree = MakeTree(unit, "{ 'type': 'Selector', 'children': [ { 'type': 'MoveToTarget' }, " + Pass + " ] }");
        tree.Tick();
        Assert.False(HasPassed(tree));
        unit.Die();
        tree.Tick();
        Assert.True(HasPassed(tree));
    }

    /// <summary>
    /// Units that are left behind are removed. Monsters on the screen must not vanish because they are far from their target, such as the crystal heart.
    /// </summary>
    [Theory]
    [InlineData(20, 20, false, true)]
    [InlineData(20, 5, false, false)]
    [InlineData(5, 20, false, false)]
    [InlineData(20, 20, true, false)]
    public void A_unit_is_left_behind_only_when_target_and_hero_are_far_away_and_nobody_sees_it(float toTarget, float toHero, bool isSeen, bool isLeftBehind)
    {
        battle.Define(BattleFixture.Hero, EUnitType.PLAYER);
        var (unit, enemy) = SpawnPair();
        // The unit stands at the origin, the target on the z axis and the hero on the x axis, so
        // both distances can be set independently. The first row meets all three conditions, and
        // each further row breaks exactly one of them.
        enemy.SetPosition(new Vector3(0, 0, toTarget));
        LocalPlayerManager.Instance.SetLocalPlayer(battle.Spawn(BattleFixture.Hero, new Vector3(toHero, 0, 0), EUnitCamp.FRIEND));
        var tree = MakeTree(unit, "{ 'type': 'Sequence', 'children': [ { 'type': 'CheckLeftBehind' }, " + Pass + " ] }");
        unit.SetShown(isSeen);
        tree.Tick();
        // CheckLeftBehind succeeds for a unit that is left behind, and only then does the sequence
        // go on to Pass.
        Assert.Equal(isLeftBehind, HasPassed(tree));
    }

    [Fact]
    public void The_tree_of_a_frozen_unit_does_not_run()
    {
        battle.DefineBuffs(BattleFixture.LastingBuff(BuffIds.Frozen, effect: EBuffEffectType.Freeze));
        var (unit, _) = SpawnPair();
        unit.GiveBuff(BuffIds.Frozen);
        // CheckDead fails for a living unit, so this tree gets to Pass within a single tick. If
        // Result is unchanged after a tick, the tree has not run at all, rather than being stuck
        // in a slow task.
        var tree = MakeTree(unit, "{ 'type': 'Selector', 'children': [ { 'type': 'CheckDead' }, " + Pass + " ] }");
        tree.Tick();
        Assert.False(HasPassed(tree));
        CombatRules.RemoveBuff(unit.ServerIdent, BuffIds.Frozen);
        tree.Tick();
        Assert.True(HasPassed(tree));
    }

    [Fact]
    public void A_charging_unit_turns_back_at_a_wall_once()
    {
        var (unit, enemy) = SpawnPair();
        BattleFixture.AddBox(Layers.Wall, new Vector3(0, 1, 4), new Vector3(20, 4, 2));
        // In a parallel node the unit keeps charging while OnReflect watches for the wall, which
        // stands between the unit and its enemy.
        var tree = MakeTree(unit, "{ 'type': 'Parallel', 'children': [ { 'type': 'MoveToDir' }, { 'type': 'OnReflect' } ] }");
        var turns = 0;
        for (var i = 0; i < 50; i++)
        {
            // The direction is taken right before the tick and compared right after it, so only
            // turns made by the tree count. A negative dot product means a turn of more than 90
            // degrees.
            var forward = unit.Transform.Forward;
            tree.Tick();
            if (Vector3.Dot(forward, unit.Transform.Forward) < 0) turns++;
            battle.Run(BattleFixture.Step);
        }
        // A unit that turned again while it is still close to the wall would give a higher count.
        Assert.Equal(1, turns);
        Assert.True(enemy.IsLiving);
    }

    [Theory]
    [InlineData(BattleFixture.Monster, EUnitCamp.ENEMY, 1)]
    [InlineData(BattleFixture.Monster, EUnitCamp.FRIEND, 0)]
    [InlineData(Elite, EUnitCamp.ENEMY, 0.5f)]
    [InlineData(Boss, EUnitCamp.ENEMY, 0)]
    public void Trees_of_ordinary_enemies_run_less_often(int kind, EUnitCamp camp, float seconds)
    {
        var ident = SpawnLeaving(kind, camp);
        var steps = 0;
        // The limit of 100 steps, about 4 seconds, ends the loop if the unit never leaves. The
        // range below then fails, instead of the test hanging.
        while (battle.Entities.GetEntity(ident) is not null && steps < 100)
        {
            battle.Run(BattleFixture.Step);
            steps++;
        }
        // The tolerance of 0.1 allows for whole steps of 0.04 seconds. An ordinary enemy may need
        // 25 to 27 steps (1 to 1.08 seconds), an elite at least 13 (0.52 seconds), and a boss at
        // most 2.
        Assert.InRange(steps * BattleFixture.Step, seconds, seconds + 0.1f);
    }

    /// <summary>Otherwise all enemies near the hero would begin their blows at the moment in which the player has chosen a card, or while he aims.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Enemies_do_not_decide_sooner_because_the_player_pauses_or_aims_a_dash(bool isPause)
    {
        battle.Define(BattleFixture.Hero, EUnitType.PLAYER);
        var ident = SpawnLeaving(BattleFixture.Monster, EUnitCamp.ENEMY);
        var hero = battle.Spawn(BattleFixture.Hero, camp: EUnitCamp.FRIEND);
        LocalPlayerManager.Instance.SetLocalPlayer(hero);
        hero.MakeDashReady();
        if (isPause) BaseLevel.Instance!.SetPaused(true);
        else BattleInputState.Instance.IsAiming = true;
        // Four seconds are several times the one second between two runs of this tree. If the wait
        // went on at full speed during a pause or while aiming, the tree would be due long before
        // the end.
        battle.Run(4);
        BaseLevel.Instance!.SetPaused(false);
        BattleInputState.Instance.IsAiming = false;
        // After 0.4 seconds the unit must still be there, so less than 0.6 seconds of its wait may
        // have passed before. After 0.8 more, 1.2 in all, the full second is over in any case.
        battle.Run(0.4f);
        Assert.NotNull(battle.Entities.GetEntity(ident));
        battle.Run(0.8f);
        Assert.Null(battle.Entities.GetEntity(ident));
    }

    /// <summary>Spawns a unit whose tree has just run. When it runs again, the unit leaves the battle.</summary>
    private int SpawnLeaving(int kind, EUnitCamp camp)
    {
        foreach (var (id, grade) in new[] { (BattleFixture.Monster, 0), (Elite, 1), (Boss, 2) })
        {
            battle.Define(new UnitConfig
            {
                Id = id, ActionSetId = id, ActionGroup = 1, UnitType = (int)EUnitType.MONSTER, Height = 2, Radius = 0.5f, Grade = grade, TreePath = "tree/leave",
            });
        }
        var unit = battle.Spawn(kind, camp: camp);
        // The tree has to run once before the event is sent. Otherwise its first run could already
        // react to the event, and the tests would not measure the wait between two runs.
        battle.Run(BattleFixture.Step);
        unit.BehaviorTree!.SendEvent("leave");
        // Callers get the ident and not the unit, because they look it up again to see whether the
        // unit has left.
        return unit.ServerIdent;
    }

    /// <summary>
    /// Makes the unit that the tree controls and its opponent. The names are meant from the unit's
    /// side: the enemy belongs to the camp FRIEND. The target is set by hand, so tasks that need
    /// one work without a FindTarget before them.
    /// </summary>
    private (BattleEntity Unit, BattleEntity Enemy) SpawnPair()
    {
        // Without this skill in slot group 1 the monster would have nothing for the tasks with a
        // SlotIndex of 1 to use.
        battle.Tables.With(new SkillConfig { Id = 1, Level = 1, OwnerId = BattleFixture.Monster, SlotGroup = 1, Cooldown = 100, ActionName = "Attack1" });
        battle.Define(BattleFixture.Monster, EUnitType.MONSTER, BattleFixture.FreeAction("Attack1", loop: false));
        var enemy = battle.Spawn(BattleFixture.Monster, new Vector3(0, 0, 10), EUnitCamp.FRIEND);
        var unit = battle.Spawn(BattleFixture.Monster);
        battle.Run(0.2f);
        unit.SetTarget(enemy);
        return (unit, enemy);
    }

    /// <summary>
    /// The 9 has to match the value in Pass and differ from the number of Running, with which
    /// MakeTree fills Result.
    /// </summary>
    private static bool HasPassed(BehaviorTree tree) => tree.GetVariable<int>("Result") == 9;

    private static BehaviorTree MakeTree(BattleEntity unit, string root)
    {
        TreeAsset.Register(typeof(UnitAction).Assembly);
        // Trees are written with single quotes so that they fit into C# strings, and become JSON
        // here. The replacement covers the whole text, so no name or value in a tree may contain
        // an apostrophe.
        var text = $"{{ 'variables': [ {{ 'name': 'Result', 'type': 'int', 'value': {(int)TreeResult.Running} }} ], 'root': {root} }}".Replace('\'', '"');
        var (asset, faults) = TreeAsset.Read("tree.json", text);
        // A misspelt task or field that the reader reports should stop the test here, and not show
        // up later as a wrong result.
        Assert.Empty(faults);
        var tree = SceneObject.CreateWith<BehaviorTree>("Tree");
        tree.Load(asset);
        // The tree stands on a scene object of its own, so this variable is its only link to the
        // unit.
        tree.SetVariable(TreeAsset.Owner, unit);
        return tree;
    }
}
