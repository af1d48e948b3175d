using Client;
using Data;
using Engine;

namespace Tests;

/// <summary>
/// A battle on flat, empty ground. The test adds table rows and definitions, spawns units and runs time: each step is one frame of the whole program and one
/// physics step.
/// </summary>
internal sealed class BattleFixture : IDisposable
{
    public const int Hero = 1000, Monster = 2000;

    public const float Step = Clock.DefaultStep;

    private const int Stage = 1;

    private readonly List<UnitConfig> units = [];

    public BattleFixture()
    {
        Host.Reset();
        TestContent.Use();
        TemplateReader.Register(typeof(SceneUnit).Assembly);
        Tables = new TestTables()
            .With(new GlobalConfig { PoolCheckInterval = 10, PoolIdleTime = 60, HeroSwitchCooldown = 8000, SprintInterval = 1000 })
            .With(new LevelStageConfig { Id = Stage })
            .With(new LevelGenConfig { LevelGenId = Stage, MonsterLevel = 1, LevelScale = 1 });
        GameConstants.Load();
        Rand.Seed(1);
        AddBox(Layers.Ground, new Vector3(0, -1, 0), new Vector3(60, 2, 60)).Walkable = true;
        NavigationMap.Build();
    }

    /// <summary>The battle's tables. Further rows have to be added before the first unit is spawned.</summary>
    public TestTables Tables { get; }

    /// <summary>Attributes of the units, one row for each that was defined. Changes have to be made before the first one is spawned.</summary>
    public List<UnitLevelConfig> Levels { get; } = [];

    public EntityManager Entities => EntityManager.Instance;

    /// <summary>Adds a solid box. Units find their way round it after <see cref="NavigationMap.Build"/>.</summary>
    public static Collider AddBox(int layer, Vector3 position, Vector3 size)
    {
        var box = new SceneObject("Box") { Layer = layer };
        box.Transform.Position = position;
        return (Collider)box.Add(new Collider { Size = size });
    }

    /// <summary>Returns an action during which the unit may do everything.</summary>
    public static ActionDefinition FreeAction(string state, bool loop = true) => new()
    {
        StateName = state, Loop = loop, CanMove = true, CanRotate = true, CanHurt = true, CanAttack = true, CanDash = true,
    };

    /// <summary>Returns the transition that ends an action. Every attack needs it.</summary>
    public static ActionTransition AtEnd(int layer) =>
        new() { MatchAll = true, ConnectType = EConnectType.ECT_TIME, ConnectTime = 1, TargetState = "Empty", Layer = layer };

    public static ActionEventEntry Event(float time, ActionEventParams parameters) => new() { Time = time, Kind = parameters.EventKind, Params = parameters };

    /// <summary>
    /// Defines a kind of unit with its actions; standing and walking are always among them. It moves 5 units a second and attacks at normal speed.
    /// </summary>
    public UnitConfig Define(int id, EUnitType type, params ActionDefinition[] actions) => Define(
        new UnitConfig { Id = id, ActionSetId = id, ActionGroup = 1, TeamActionGroup = 1, UnitType = (int)type, Height = 2, Radius = 0.5f }, actions);

    public UnitConfig Define(UnitConfig unit, params ActionDefinition[] actions)
    {
        units.Add(unit);
        Levels.Add(new UnitLevelConfig { Id = unit.Id, Level = 1, Health = 1000, Damage = 100, MoveSpeed = 5000, RotationSpeed = 10_000, AttackSpeed = 1000 });
        var group = new ActionClipConfig { Ident = unit.ActionGroup, Actions = [FreeAction("Locomotion"), .. actions] };
        BattleDataLoader.Instance.AddActionSet(new ActionSetConfig { Ident = unit.ActionSetId, Clips = [group] });
        return unit;
    }

    /// <summary>Returns a buff that changes one attribute, or only has an effect. It lasts until the end of the battle if it has no time.</summary>
    /// <param name="ratio">Change of the attribute, per mille.</param>
    /// <param name="value">Change of the attribute as a fixed number.</param>
    public static BuffConfig LastingBuff(
        int id, string attribute = "", int ratio = 0, int value = 0, int level = 1, int stackMode = BuffConfig.Restart, float seconds = 0, EBuffEffectType effect = 0) => new()
        {
            Id = id, Level = level, BuffType = (int)EBuffType.Keep, Duration = (int)(seconds * 1000), StackMode = stackMode, EffectType = (int)effect,
            AttributeNames = attribute == "" ? [] : [attribute], AttributeRatios = [ratio], AttributeValues = [value],
        };

    /// <summary>Returns a buff that kills a unit whose health is not above this share of its maximum, per mille.</summary>
    public static BuffConfig FinishingBlow(int share) => new() { Id = BuffIds.FinishingBlow, Level = 1, AttributeNames = ["Kill"], AttributeValues = [share] };

    /// <summary>Fills the table of buffs. They have no rules, and nobody has them yet.</summary>
    public void DefineBuffs(params List<BuffConfig> buffs)
    {
        Tables.With(buffs);
        foreach (var buff in buffs) BattleDataLoader.Instance.AddLogicDefinition(new LogicDefinition { BuffIdent = buff.Id, Level = buff.Level });
    }

    /// <summary>Gives rules to a buff that was defined with <see cref="DefineBuffs"/>.</summary>
    public static void SetRules(int buff, params List<LogicGroup> rules) =>
        BattleDataLoader.Instance.AddLogicDefinition(new LogicDefinition { BuffIdent = buff, Groups = rules });

    /// <summary>Writes the tables of the units and starts the level.</summary>
    public TLevel Open<TLevel>() where TLevel : GameLevel, new()
    {
        Tables.With(units).With(Levels).With(Levels.ConvertAll(row => AttributeMath.Add(new AttributeSet { Id = row.Id, Level = 1 }, row)));
        LevelContext.Open(Stage, 0);
        var level = SceneObject.CreateWith<TLevel>("Level");
        level.StartGame();
        Clock.TimeScale = 1;
        return level;
    }

    public BattleEntity Spawn(int unit, Vector3 position = default, EUnitCamp camp = EUnitCamp.ENEMY, float yaw = 0)
    {
        if (BaseLevel.Instance is null) Open<TestLevel>();
        var entity = SceneUnitPoolManager.Instance.Spawn(unit, 0, position, yaw)!.Entity!;
        entity.SetCamp(camp);
        return entity;
    }

    public void Run(float seconds)
    {
        for (var steps = (int)MathF.Round(seconds / Step); steps > 0; steps--) Host.Step(Step);
    }

    public void Dispose()
    {
        ScenePools.Clear();
        Host.Reset();
        Tables.Dispose();
    }

    public sealed class TestLevel : GameLevel;
}
