namespace Data;

/// <summary>A level of a companion at the idle fire. The next level is the next row.</summary>
[ProtoContract(IgnoreUnknownSubTypes = true)]
public abstract class AnimalConfig
{
    [ProtoMember(1)] public int Id { get; init; }
    /// <summary>As shown.</summary>
    [ProtoMember(2)] public int Level { get; init; }
    [ProtoMember(3)] public string Name { get; init; } = "";
    [ProtoMember(4)] public string Icon { get; init; } = "";
    [ProtoMember(5)] public int NeedExp { get; init; }
    /// <summary>To break through to the next level.</summary>
    [ProtoMember(6)] public List<GoodsEntry> UpgradeCost { get; init; } = [];
    /// <summary>Of a quick idle reward.</summary>
    [ProtoMember(7)] public GoodsEntry? IdleReward { get; init; }
    /// <summary>Only shown, never given from here.</summary>
    [ProtoMember(8)] public List<GoodsEntry> ShownRewards { get; init; } = [];
    /// <summary>Shown before a break-through.</summary>
    [ProtoMember(9)] public List<GoodsEntry> BreakRewards { get; init; } = [];
    [ProtoMember(10)] public int Health { get; init; }
    [ProtoMember(11)] public int Damage { get; init; }
    [ProtoMember(12)] public int Defense { get; init; }
}

[ProtoContract]
public sealed class AnimalFoxConfig : AnimalConfig;

public sealed class AnimalFoxConfigTable() : ConfigTable<AnimalFoxConfig, AnimalFoxConfigTable>(row => row.Id);

[ProtoContract]
public sealed class AnimalCatConfig : AnimalConfig;

public sealed class AnimalCatConfigTable() : ConfigTable<AnimalCatConfig, AnimalCatConfigTable>(row => row.Id);
