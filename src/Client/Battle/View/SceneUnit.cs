namespace Client;

/// <summary>The body of one battle object in the scene: a hero, a monster, a pet, a model to look at, or a bullet.</summary>
public sealed class SceneUnit : PoolItemBase
{
    /// <summary>The body's parts, named in its template.</summary>
    public Collider CapsuleCollider = null!;
    public Body Rigidbody = null!;
    public NavigationAgent NavMeshAgent = null!;

    /// <summary>Where the model hangs.</summary>
    public Transform Root = null!;

    /// <summary>The logic of the object.</summary>
    [NotCopied] public BattleEntity? Entity { get; private set; }

    /// <summary>Its number in the fight; never used twice while the program runs.</summary>
    public int ServerIdent { get; set; }

    /// <summary>The row of the unit, or the definition of the bullet.</summary>
    public int EntityIdent { get; set; }

    /// <summary>Who fired or summoned it; 0 for nobody.</summary>
    public int ParanIdent { get; set; }

    public bool IsPreview { get; set; }

    public ETeam Team { get; set; }

    /// <summary>How far monsters had grown when it came; in team modes the seat of a hero.</summary>
    public int Index { get; set; }

    /// <summary>The owner of a hero or of a preview.</summary>
    public PlayerData? PlayerData { get; set; }

    /// <summary>Goes back to its pool in the next frame and no longer counts as there.</summary>
    public bool ShouldDespawn { get; set; }

    /// <summary>None for units; bullets have the kind of their shape.</summary>
    public EUnitType UnitType { get; set; }

    /// <summary>What a bullet was aimed at.</summary>
    public Vector3 TargetPos { get; set; }

    /// <summary>Its fields and its place are set: the logic begins.</summary>
    public void OnStart()
    {
        Entity = RentEntity();
        if (Entity is null) return;
        Entity.Bind(this);
        if (Entity is Bullet bullet) bullet.Init(BattleDataLoader.Instance.GetBulletConfig(EntityIdent), Transform.Position, Transform.Rotation, TargetPos);
    }

    public override void OnDespawned()
    {
        Entity?.Recycle();
        Entity = null;
        PlayerData = null;
        (ServerIdent, EntityIdent, ParanIdent, Index) = (0, 0, 0, 0);
        (IsPreview, ShouldDespawn, Team, UnitType) = (false, false, ETeam.None, EUnitType.NONE);
        Root.LocalPosition = Vector3.Zero;
        Transform.LocalScale = Vector3.One;
    }

    public override bool OnUpdate(float delta)
    {
        if (ShouldDespawn) return false;
        if (Entity is { IsPlayerUnit: false, NearView: false } far) far.TickFarAway(delta);
        else Entity?.Tick(Entity.UpdateSpeed * delta);
        return true;
    }

    public void OnFixedUpdate(float step) => Entity?.FixedTick(Entity.UpdateSpeed * step);

    /// <summary>It moves on fixed steps only; the player sees it on its way between them.</summary>
    protected override void WhenCreated() => Object.Smooth = true;

    private BattleEntity? RentEntity()
    {
        if (UnitType != EUnitType.NONE) return Bullet.Rent(UnitType);
        if (IsPreview) return ZObjectPool<PreviewEntity>.Shared.Rent();
        return (EUnitType?)UnitConfigTable.Instance.Get(EntityIdent)?.UnitType switch
        {
            EUnitType.PLAYER => ZObjectPool<PlayerUnit>.Shared.Rent(),
            EUnitType.MONSTER => ZObjectPool<MonsterUnit>.Shared.Rent(),
            EUnitType.PET => ZObjectPool<PetUnit>.Shared.Rent(),
            EUnitType.NPC => ZObjectPool<NpcEntity>.Shared.Rent(),
            _ => null,
        };
    }
}
