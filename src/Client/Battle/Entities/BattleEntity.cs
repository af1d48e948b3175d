namespace Client;

/// <summary>
/// Base class of everything that acts in a scene: heroes, monsters, pets, bullets, and models to look at. Entities are pooled, and bound to a
/// <see cref="SceneUnit"/> while they are in the scene. They consist of components, which each subclass adds once in its constructor.
/// </summary>
public abstract partial class BattleEntity : IObjPooled
{
    private readonly List<EntityComponent> components = [];
    private readonly Dictionary<Type, EntityComponent> componentsByType = [];
    private readonly List<FrameTickable> frameTicks = [];
    private readonly List<IUpdatable> fixedTicks = [];
    private readonly EntityEventHub ownHub = new();

    /// <summary>Null while the entity waits in its pool: then it raises no events, and nobody can subscribe.</summary>
    private EntityEventHub? hub;

    protected BattleEntity() => Reset();

    // The components that other classes use. Those that a subclass does not add are null.
    public ActionControl? ActionControl { get; protected init; }

    public NavigationComponent? Navigation { get; protected init; }

    public AnimatorComponent? Animator { get; protected init; }

    public BehaviorTreeComponent? BehaviorTree { get; protected init; }

    public BuffComponent? Buffs { get; protected init; }

    /// <summary>Null unless the player controls this unit.</summary>
    public PlayerControlViewComponent? ControlView { get; internal set; }

    public SprintComponent? Sprint { get; protected init; }

    public PickupComponent? Pickup { get; protected init; }

    public DummyPointComponent? DummyPoints { get; protected init; }

    public HeroSwitchComponent? HeroSwitch { get; protected init; }

    public NameBoxComponent? NameBox { get; protected init; }

    public ModelComponent? Model { get; protected init; }

    public TeamKillRecordComponent? KillRecord { get; protected init; }

    public PhysicsBodyComponent? PhysicsBody { get; protected init; }

    public ShadowComponent? Shadow { get; protected init; }

    public SkillSlotComponent? SkillSlots { get; protected init; }

    public MaterialTintComponent? MaterialTint { get; protected init; }

    public SideMarkComponent? SideMark { get; protected init; }

    public ActorStateComponent? ActorState { get; protected init; }

    public BattleCardComponent? BattleCards { get; protected init; }

    public PetFollowerComponent? PetFollower { get; protected init; }

    public CharacterMotorComponent? Motor { get; protected init; }

    public RotateComponent? Rotate { get; protected init; }

    public bool IsCombatUnit => this is CombatUnit;

    public bool IsPlayerUnit => this is PlayerUnit;

    public bool IsMonster => this is MonsterUnit;

    public bool IsPet => this is PetUnit;

    public bool IsPreview => this is PreviewEntity;

    public bool IsElite => IsMonster && UnitConfig?.Grade == UnitConfig.Elite;

    public bool IsBoss => IsMonster && UnitConfig?.Grade == UnitConfig.Boss;

    /// <summary>Whether the components are ticked. Those of a dead unit are ticked, too.</summary>
    public bool IsStarted { get; protected set; }

    public SceneUnit? SceneUnit { get; private set; }

    /// <summary>Position and rotation in the scene. Null while the entity is not bound.</summary>
    public Transform Transform { get; private set; } = null!;

    /// <summary>Parent transform of the model.</summary>
    public Transform Root { get; private set; } = null!;

    /// <summary>Position of the unit's upper body: for damage numbers, lightning, collected drops and lines of sight.</summary>
    public Vector3 Chest => (DummyPoints?.GetDummyPoint(EDummySlotType.Spine) ?? Root).Position;

    public UnitConfig? UnitConfig { get; private set; }

    /// <summary>Row whose model and actions replace those of <see cref="UnitConfig"/>: that of a worn skin or of another hero.</summary>
    public UnitConfig? ModelConfig { get; set; }

    public int Level { get; protected set; }

    public EUnitCamp Camp { get; protected set; }

    /// <summary>Whether the entity is on the screen, or counts as visible because of <see cref="GameLevel.SeesEverything"/>.</summary>
    public bool InView { get; private set; }

    /// <summary>Whether the entity is on the screen or close to its edge.</summary>
    public bool NearView { get; private set; }

    public bool IsDead { get; private set; }

    /// <summary>Whether the unit is not dead. Not to be confused with <see cref="IsAlive"/>.</summary>
    public bool IsLiving => !IsDead;

    /// <summary>Whether the entity is still in the scene. A dead unit can be, too: see <see cref="IsLiving"/>.</summary>
    public bool IsAlive => SceneUnit is { ShouldDespawn: false };

    /// <summary>Unique id in the fight, by which other objects find the entity; 0 while it is not in the scene.</summary>
    public int ServerIdent => SceneUnit?.ServerIdent ?? 0;

    /// <summary>Walking speed that the unit can reach now, divided by that of its kind at level 1.</summary>
    public float MoveSpeedRatio { get; protected set; }

    /// <summary>Factor for the speed of the unit's attacks.</summary>
    public float AttackSpeedRatio { get; protected set; }

    /// <summary>Distance from edge to edge, in units, from which the unit attacks.</summary>
    public float AttackRange => GetAttribute(EPA.AttackRange) * 0.01f;

    public virtual void OnRent() => hub = ownHub;

    /// <summary>Returns the entity to the pool of its class.</summary>
    public abstract void Recycle();

    public virtual void OnRecycle()
    {
        ownHub.Clear();
        hub = null;
        foreach (var component in components) component.Detach();
        Reset();
    }

    /// <summary>Connects the entity with its object in the scene and attaches its components.</summary>
    public virtual void Bind(SceneUnit unit)
    {
        SceneUnit = unit;
        Transform = unit.Transform;
        Root = unit.Root;
        UnitConfig = UnitConfigTable.Instance.Get(unit.EntityIdent);
        if (unit.ParanIdent != 0) parent = EntityManager.Instance.GetEntity(unit.ParanIdent);
        foreach (var component in components) component.Attach(this);
    }

    /// <summary>Brings the unit to life, for the first time or again.</summary>
    public virtual void Revive()
    {
        IsDead = false;
        IsStarted = true;
        ForgetAttackers();
        BaseLevel.Instance?.OnUnitRevived(this);
        Raise(EntityEvent.ActionOnRevive);
        Raise(EntityEvent.ActionOnTeleport);
    }

    public virtual void Die()
    {
        // A dead unit is still ticked, to play its death.
        IsStarted = true;
        if (IsDead) return;
        IsDead = true;
        BaseLevel.Instance?.OnUnitDead(this);
        Raise(EntityEvent.ActionOnDead);
    }

    public virtual void FixedTick(float step)
    {
        if (!IsStarted) return;
        for (var i = 0; i < fixedTicks.Count; i++) fixedTicks[i].Tick(step);
    }

    public virtual void Tick(float delta)
    {
        if (!IsStarted) return;
        for (var i = 0; i < frameTicks.Count; i++) frameTicks[i].Tick(delta);
    }

    /// <summary>
    /// Replaces <see cref="Tick"/> away from the screen, except for heroes. Buffs and the behaviour tree go on, and a model that a hit has thrown up falls;
    /// shadow and animation are ticked only to switch themselves off. <see cref="FixedTick"/> still moves the unit.
    /// </summary>
    public void TickFarAway(float delta)
    {
        Buffs?.Tick(delta);
        BehaviorTree?.Tick(delta);
        Model?.Tick(delta);
        Shadow?.Tick(delta);
        Animator?.Tick(delta);
    }

    public virtual string GetDisplayName() => "";

    public virtual int GetOwnerPlayerId() => 0;

    public virtual ETeam GetTeam() => ETeam.None;

    public virtual int GetAttribute(EPA attribute) => 0;

    public virtual UnitConfig? GetUnitConfig(int id) => UnitConfigTable.Instance.Get(id);

    /// <summary>Adds a component. Outside a constructor the caller must also attach it to the entity.</summary>
    public T AddComponent<T>() where T : EntityComponent, new()
    {
        var component = new T();
        if (!componentsByType.TryAdd(typeof(T), component)) throw new ArgumentException($"The unit has this component already: {typeof(T).Name}");
        components.Add(component);
        if (component is FrameTickable everyFrame) frameTicks.Add(everyFrame);
        if (component is IUpdatable everyStep) fixedTicks.Add(everyStep);
        return component;
    }

    public void RemoveComponent<T>() where T : EntityComponent
    {
        if (!componentsByType.Remove(typeof(T), out var component)) return;
        component.Detach();
        components.Remove(component);
        if (component is FrameTickable everyFrame) frameTicks.Remove(everyFrame);
        if (component is IUpdatable everyStep) fixedTicks.Remove(everyStep);
    }

    public T? GetComponent<T>() where T : EntityComponent => componentsByType.GetValueOrDefault(typeof(T)) as T;

    public void SetPosition(Vector3 position) => Transform.Position = position;

    public void SetRotation(Quaternion rotation) => Transform.Rotation = rotation;

    /// <summary>Moves the unit at once to another position.</summary>
    public void Teleport(Vector3 position, Quaternion rotation)
    {
        Transform.SetPose(position, rotation);
        RaiseTeleport();
        // InView and NearView still belong to the old position. The unit counts as visible until the next check.
        SetShown(true);
        SetVisible(true);
    }

    /// <summary>Turns the unit to look in a direction. It stays upright.</summary>
    public void FaceDirection(Vector3 direction) => Transform.Rotation = Transform.LookRotation(direction with { Y = 0 });

    /// <summary>Turns the unit to its target, even while its action does not let it rotate.</summary>
    public void FaceTarget()
    {
        if (GetTarget() is { IsDead: false } enemy) FaceDirection(enemy.Transform.Position - Transform.Position);
    }

    /// <summary>Sets <see cref="InView"/>.</summary>
    public virtual void SetShown(bool inView) => InView = inView;

    /// <summary>Sets <see cref="NearView"/>.</summary>
    public virtual void SetVisible(bool nearView) => NearView = nearView;

    public override string ToString() => $"{GetType().Name} {SceneUnit?.EntityIdent} #{ServerIdent}";

    private void Reset()
    {
        SceneUnit = null;
        UnitConfig = null;
        ModelConfig = null;
        Transform = null!;
        Root = null!;
        Level = 1;
        Camp = EUnitCamp.FRIEND;
        IsStarted = false;
        InView = false;
        NearView = true;
        IsDead = true;
        MoveSpeedRatio = 1;
        AttackSpeedRatio = 1;
        ResetSpeed();
        ForgetOthers();
    }
}
