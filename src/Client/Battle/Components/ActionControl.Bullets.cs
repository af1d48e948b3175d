namespace Client;

/// <summary>Fires the bullets of the unit's actions.</summary>
public sealed partial class ActionControl
{
    /// <summary>Fires a bullet, if its conditions hold.</summary>
    /// <param name="bulletIdent">Id of the bullet's definition.</param>
    /// <param name="positionOffset">Offset from the point at which the bullet leaves the unit, along the axes of the world.</param>
    /// <param name="rotationOffset">Rotation relative to that point, in degrees.</param>
    public bool EmitBullet(int bulletIdent, Vector3 positionOffset, Vector3 rotationOffset)
    {
        if (Owner is not { DummyPoints: { } points } owner || !CanEmitBullet(bulletIdent)) return false;
        var definition = BattleDataLoader.Instance.GetBulletConfig(bulletIdent)!;
        var muzzle = points.GetDummyPoint(definition.DummySlot);
        var aim = owner.GetTarget()?.Transform.Position ?? default;
        SceneUnitPoolManager.Instance.SpawnBulletEnt(
            bulletIdent, owner.ServerIdent, definition, muzzle.Position + positionOffset, muzzle.Rotation * Transform.ToRotation(rotationOffset), aim);
        return true;
    }

    public bool CanEmitBullet(int bulletIdent)
    {
        if (Owner is null || BattleDataLoader.Instance.GetBulletConfig(bulletIdent) is not { } definition) return false;
        foreach (var condition in definition.TriggerConditions)
        {
            BattleLogic.ReportToTests?.Invoke(condition);
            if (!IsMet(Owner, condition)) return false;
        }
        return true;
    }

    private static bool IsMet(BattleEntity owner, BulletTriggerCondition condition) => condition switch
    {
        TriggerBuffCondition { BuffIdent: > 0 } buff =>
            RandomUtil.Compare(BattleLogic.GetBuffLevel(owner, buff.BuffIdent), buff.Level, buff.CompareType),
        TriggerProbabilityCondition chance => BattleLogic.Roll(chance.Value),
        RefineCondition refined => (owner as PlayerUnit)?.PlayerData is { } player
            && player.DevelopmentData.PackageData.GetItemByConfigId(refined.ItemIdent)?.EquipExt.Star >= refined.MinRefine,
        _ => true,
    };
}
