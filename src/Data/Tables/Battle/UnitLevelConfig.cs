namespace Data;

/// <summary>The attributes of a monster or a pet at a level.</summary>
[ProtoContract, AttributesFrom(9)]
public sealed class UnitLevelConfig : AttributeBlock
{
    [ProtoMember(1)] public int Id { get; init; }
    [ProtoMember(2)] public int Level { get; init; }
    /// <summary>What a kill is worth. It is multiplied by <see cref="LevelGenConfig.LevelScale"/>.</summary>
    [ProtoMember(3)] public int RewardValue { get; init; }
    /// <summary>The growth values are multiplied by the level at which the unit is spawned, and added to its attributes. Pets use the first three.</summary>
    [ProtoMember(4)] public float HealthGrowth { get; init; }
    [ProtoMember(5)] public float DamageGrowth { get; init; }
    [ProtoMember(6)] public float DefenseGrowth { get; init; }
    [ProtoMember(7)] public float FireDamageGrowth { get; init; }
    [ProtoMember(8)] public float ElementShieldGrowth { get; init; }
}

public sealed class UnitLevelTable() : PairConfigTable<UnitLevelConfig, UnitLevelTable>(row => (row.Id, row.Level));
