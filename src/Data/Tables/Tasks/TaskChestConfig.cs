namespace Data;

/// <summary>A chest that the player can open with enough task points.</summary>
[ProtoContract(IgnoreUnknownSubTypes = true)]
public abstract class TaskChestConfig
{
    /// <summary>Also the bit that marks it as claimed.</summary>
    [ProtoMember(1)] public int Id { get; init; }
    [ProtoMember(2)] public int PointsNeeded { get; init; }
    [ProtoMember(3)] public List<GoodsEntry> Rewards { get; init; } = [];
}

[ProtoContract]
public sealed class DailyTaskChestConfig : TaskChestConfig;

public sealed class DailyTaskChestConfigTable() : ConfigTable<DailyTaskChestConfig, DailyTaskChestConfigTable>(row => row.Id);

[ProtoContract]
public sealed class WeekTaskChestConfig : TaskChestConfig;

public sealed class WeekTaskChestConfigTable() : ConfigTable<WeekTaskChestConfig, WeekTaskChestConfigTable>(row => row.Id);

[ProtoContract]
public sealed class SevenTaskChestConfig : TaskChestConfig;

public sealed class SevenTaskChestConfigTable() : ConfigTable<SevenTaskChestConfig, SevenTaskChestConfigTable>(row => row.Id);
