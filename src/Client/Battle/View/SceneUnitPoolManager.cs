namespace Client;

/// <summary>Spawns units and bullets, updates them and removes them.</summary>
public sealed class SceneUnitPoolManager : ScenePool<SceneUnitPoolManager, SceneUnit>, IScenePool
{
    private const float VisibilityInterval = 0.1f;

    /// <summary>How far beyond the edges of the screen a unit still counts as near, in widths and heights of the screen.</summary>
    private const float NearMargin = 0.1f;

    /// <summary>Number of units and bullets at which <see cref="IsFull"/> becomes true; more than any battle needs.</summary>
    private const int MaxUnits = 1500;

    private readonly PoolBase<SceneUnit> pool = new("pool/scene-unit");
    private int lastIdent;
    private float lastVisibilityCheck;

    /// <summary>All units and bullets in the scene, the oldest first.</summary>
    public IReadOnlyList<SceneUnit> Units => Live;

    /// <summary>Whether there are so many units and bullets that nothing more should be summoned or fired.</summary>
    public bool IsFull => Live.Count >= MaxUnits;

    /// <summary>Spawns a hero, monster, pet or other unit.</summary>
    /// <param name="entityIdent">Id of the unit's row in the table of units.</param>
    /// <param name="parentIdent">Id of the unit that summons this one; 0 if the level spawns it.</param>
    /// <param name="position">Position in the scene.</param>
    /// <param name="yaw">Rotation around the vertical axis, in degrees.</param>
    /// <param name="team">Side on which the unit fights, not only in team modes: blue is the player's, red that of his enemies.</param>
    /// <param name="index">Level of a monster; in team modes the seat of a hero.</param>
    /// <param name="playerData">The player who owns the hero.</param>
    public SceneUnit? Spawn(
        int entityIdent, int parentIdent, Vector3 position, float yaw, ETeam team = ETeam.None, int index = 0, PlayerData? playerData = null)
    {
        if (Take(++lastIdent, entityIdent, parentIdent, position, Transform.ToRotation(new Vector3(0, yaw, 0))) is not { } unit) return null;
        unit.Team = team;
        unit.Index = index;
        unit.PlayerData = playerData;
        return Begin(unit);
    }

    /// <summary>Spawns a bullet; null if its definition has no hit shape.</summary>
    public SceneUnit? SpawnBulletEnt(int entityIdent, int parentIdent, BulletConfig definition, Vector3 position, Quaternion rotation, Vector3 target) =>
        definition.UnitType is EUnitType.NONE ? null : SpawnBulletEnt(entityIdent, parentIdent, definition.UnitType, position, rotation, target);

    public SceneUnit? SpawnBulletEnt(int entityIdent, int parentIdent, EUnitType unitType, Vector3 position, Quaternion rotation, Vector3 target)
    {
        if (Take(++lastIdent, entityIdent, parentIdent, position, rotation) is not { } unit) return null;
        unit.UnitType = unitType;
        unit.TargetPos = target;
        return Begin(unit);
    }

    /// <summary>Spawns a model that is only looked at. The caller chooses its id.</summary>
    public SceneUnit? SpawnPreviewEntity(int serverIdent, int entityIdent, Vector3 position, Quaternion rotation, Vector3 scale, PlayerData? playerData)
    {
        if (Take(serverIdent, entityIdent, parentIdent: 0, position, rotation) is not { } unit) return null;
        unit.IsPreview = true;
        unit.PlayerData = playerData;
        unit.Transform.LocalScale = scale;
        return Begin(unit);
    }

    /// <summary>Removes a unit from the scene with its next update.</summary>
    public void Despawn(int serverIdent)
    {
        foreach (var unit in Live)
        {
            if (unit.ServerIdent != serverIdent) continue;
            unit.ShouldDespawn = true;
            return;
        }
    }

    /// <summary>Removes all bullets of a caster.</summary>
    public void ClearBulletByParanIdent(int parentIdent)
    {
        foreach (var unit in Live)
        {
            if (unit.ParanIdent == parentIdent && unit.Entity is Bullet) unit.ShouldDespawn = true;
        }
    }

    /// <summary>Removes a caster's bullets of one kind.</summary>
    public void ClearParanBulletByBulletId(int parentIdent, int bulletId)
    {
        foreach (var unit in Live)
        {
            if (unit.ParanIdent == parentIdent && unit.EntityIdent == bulletId && unit.Entity is Bullet) unit.ShouldDespawn = true;
        }
    }

    public void Update(float delta)
    {
        if (Clock.Unscaled > lastVisibilityCheck + VisibilityInterval)
        {
            lastVisibilityCheck = Clock.Unscaled;
            UpdateVisible();
        }
        UpdateLive(delta);
    }

    public void FixedUpdate(float step)
    {
        // Units spawned in this step are appended and take part in it.
        for (var i = 0; i < Live.Count; i++)
        {
            if (!Live[i].ShouldDespawn) Live[i].OnFixedUpdate(step);
        }
    }

    /// <summary>Updates for each unit whether the player sees it, and whether it is near the screen.</summary>
    public void UpdateVisible()
    {
        if (GameLevel.Instance is not { } level) return;
        foreach (var unit in Live)
        {
            if (unit.ShouldDespawn || unit.Entity is not { } entity) continue;
            if (level.SeesEverything)
            {
                entity.SetShown(true);
                entity.SetVisible(true);
            }
            else if (SceneCamera.Main is { } camera)
            {
                var position = camera.WorldToViewport(unit.Transform.Position);
                entity.SetShown(IsInside(position, margin: 0));
                entity.SetVisible(IsInside(position, NearMargin));
            }
        }
    }

    protected override void ClearIdle()
    {
        lastVisibilityCheck = 0;
        pool.Clear(destroyRoot: false);
    }

    private static bool IsInside(Vector3 position, float margin) =>
        position.Z > 0 && position.X > -margin && position.X < 1 + margin && position.Y > -margin && position.Y < 1 + margin;

    protected override void ReturnToPool(SceneUnit unit) => pool.Despawn(unit, keepActive: true, setParent: false, park: true);

    private SceneUnit? Take(int serverIdent, int entityIdent, int parentIdent, Vector3 position, Quaternion rotation)
    {
        if (pool.Spawn() is not { } unit) return null;
        unit.ServerIdent = serverIdent;
        unit.EntityIdent = entityIdent;
        unit.ParanIdent = parentIdent;
        unit.SetPositionAndRotation(position, rotation);
        return unit;
    }

    private SceneUnit Begin(SceneUnit unit)
    {
        unit.OnStart();
        Live.Add(unit);
        return unit;
    }
}
