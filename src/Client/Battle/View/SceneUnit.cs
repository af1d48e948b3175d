namespace Client;

/// <summary>The scene object of a hero, monster, pet, preview model or bullet. <see cref="Entity"/> holds its logic.</summary>
public sealed class SceneUnit : PoolItemBase
{
    /// <summary>Parts of the body. The template sets them by these names.</summary>
    public Collider CapsuleCollider = null!;
    public Body Rigidbody = null!;
    public NavigationAgent NavMeshAgent = null!;

    /// <summary>Parent of the model.</summary>
    public Transform Root = null!;

    /// <summary>Logic of the object; null while it is idle in its pool.</summary>
    [NotCopied] public BattleEntity? Entity { get; private set; }

    /// <summary>Id by which the battle finds the unit; never used twice while the program runs.</summary>
    public int ServerIdent { get; set; }

    /// <summary>Id of the unit's row in its table, or of the bullet's definition.</summary>
    public int EntityIdent { get; set; }

    /// <summary><see cref="ServerIdent"/> of the unit that fired or summoned this one; 0 for none.</summary>
    public int ParanIdent { get; set; }

    public bool IsPreview { get; set; }

    public ETeam Team { get; set; }

    /// <summary>Level of a monster; in team modes the seat of a hero.</summary>
    public int Index { get; set; }

    /// <summary>The owner of a hero or of a preview.</summary>
    public PlayerData? PlayerData { get; set; }

    /// <summary>Whether the object returns to its pool in the next frame. From now on it counts as gone.</summary>
    public bool ShouldDespawn { get; set; }

    /// <summary>Kind of hit shape of a bullet; NONE for units.</summary>
    public EUnitType UnitType { get; set; }

    /// <summary>Position at which a bullet was aimed.</summary>
    public Vector3 TargetPos { get; set; }

    /// <summary>Creates the logic. All fields and the position have to be set before.</summary>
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
        ServerIdent = 0;
        EntityIdent = 0;
        ParanIdent = 0;
        Index = 0;
        IsPreview = false;
        ShouldDespawn = false;
        Team = ETeam.None;
        UnitType = EUnitType.NONE;
        Root.LocalPosition = Vector3.Zero;
        Transform.LocalScale = Vector3.One;
    }

    public override bool OnUpdate(float delta)
    {
        if (ShouldDespawn) return false;
        if (Entity is { IsPlayerUnit: false, NearView: false } far) far.TickFarAway(far.UpdateSpeed * delta);
        else Entity?.Tick(Entity.UpdateSpeed * delta);
        return true;
    }

    public void OnFixedUpdate(float step) => Entity?.FixedTick(Entity.UpdateSpeed * step);

    /// <summary>The unit moves only in fixed steps. Smoothing shows it in between.</summary>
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
