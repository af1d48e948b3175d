namespace Client;

// Units and drops that enter and leave the fight, and the rewards for a death.
public static partial class CombatRules
{
    private const int Gold = ItemIds.Gold, Gem = ItemIds.Gem, Experience = ItemIds.Experience, Energy = ItemIds.Energy;

    /// <summary>Points of experience that one drop of experience gives.</summary>
    private const int DropExperience = 1000;

    /// <summary>Drops of the monster that has just died: their number by item id.</summary>
    private static readonly Dictionary<int, int> Loot = [];

    /// <param name="entityIdent">Id of the unit's row.</param>
    /// <param name="parentIdent">Unit that summons the new one; 0 if the level does.</param>
    /// <param name="position">Position on the ground.</param>
    /// <param name="yaw">Rotation about the vertical axis, in degrees.</param>
    /// <param name="team">Side on which the unit fights, not only in team modes: blue is the player's, red that of his enemies.</param>
    /// <param name="index">For monsters their level; for heroes in team modes their seat.</param>
    /// <param name="playerData">Player who owns the hero.</param>
    public static SceneUnit? SpawnUnit(
        int entityIdent, int parentIdent, Vector3 position, float yaw, ETeam team, int index, PlayerData? playerData = null) =>
        SceneUnitPoolManager.Instance.Spawn(entityIdent, parentIdent, position, yaw, team, index, playerData);

    /// <summary>Marks a unit, which then leaves the scene in the next frame. Lists of units do not change before.</summary>
    public static void DespawnUnit(int ident) => SceneUnitPoolManager.Instance.Despawn(ident);

    public static void SpawnDrop(int itemIdent, float amount, Vector3 position) => DropItemPoolManager.Instance.Spawn(itemIdent, amount, position);

    public static void DespawnDrop(DropItem drop) => drop.ShouldDespawn = true;

    /// <summary>Gives a unit what it has picked up: a buff, experience, or an item that counts for the result of the battle.</summary>
    public static void CollectDrop(BattleEntity collector, DropItem drop)
    {
        if (!collector.IsAlive) return;
        switch (drop.ItemConfig)
        {
            case { PickupBuff: [var buff, var level, ..] }:
                AddBuff(collector.ServerIdent, buff, level, collector.ServerIdent, skipDead: true);
                break;
            case { Id: Experience }:
                AddExp(collector.ServerIdent, (int)MathF.Floor(drop.Number) * DropExperience, skipDead: true);
                break;
            case { } item:
                collector.KillRecord?.AddStat(item.Id, drop.Number);
                break;
        }
        drop.ClientAckGoodDropItem(); // plays its sound and sparkle
        DespawnDrop(drop);
    }

    /// <summary>Gives out the rewards for a death: drops, and gold that the player gets at once. Further calls for the same death do nothing.</summary>
    public static void GrantDeathRewards(BattleEntity dead)
    {
        if (dead is not CombatUnit unit || !unit.ClaimRewards()) return;
        if (unit is MonsterUnit { SceneUnit.ParanIdent: 0 } monster) DropLoot(monster);
        else if (unit is PlayerUnit { InView: true } && LevelContext.Mode is { HeroPrize: > 0 and var prize })
            SpawnDrop(prize, amount: 1, unit.Transform.Position);
    }

    private static void DropLoot(MonsterUnit monster)
    {
        var position = monster.Transform.Position;
        var id = monster.UnitConfig?.Id ?? 0;
        if (id is UnitIds.GoldThief or UnitIds.GemThief)
        {
            SpawnDrop(id == UnitIds.GoldThief ? Gold : Gem, monster.RewardAmount, position);
            return;
        }

        Loot.Clear();
        DropRoller.RollUnitDrops(Loot, LevelContext.StageId, id, Rand.Shared);
        foreach (var (item, count) in Loot)
        {
            if (item is Gold or Gem or Energy) SpawnDrop(item, count, position);
            else for (var i = 0; i < count; i++) SpawnDrop(item, amount: 1, position);
        }
        if (LocalPlayerManager.Instance.LocalPlayer is { IsAlive: true } player) player.KillRecord?.AddStat(Gold, monster.RewardAmount);
    }
}
