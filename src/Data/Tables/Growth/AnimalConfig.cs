namespace Data;

/// <summary>One level of a companion at the campfire, the fox or the cat. The row after it is the next level.</summary>
[ProtoContract(IgnoreUnknownSubTypes = true)]
public abstract class AnimalConfig
{
    [ProtoMember(1)] public int Id { get; init; }
    /// <summary>Level that the player sees.</summary>
    [ProtoMember(2)] public int Level { get; init; }
    [ProtoMember(3)] public string Name { get; init; } = "";
    [ProtoMember(4)] public string Icon { get; init; } = "";
    [ProtoMember(5)] public int NeedExp { get; init; }
    /// <summary>Price of the break-through to the next level.</summary>
    [ProtoMember(6)] public List<GoodsEntry> UpgradeCost { get; init; } = [];
    /// <summary>Chest in quick idle rewards. Only the fox's row is used for it.</summary>
    [ProtoMember(7)] public GoodsEntry? IdleReward { get; init; }
    /// <summary>Rewards that the companion's window shows. The player does not get them from here.</summary>
    [ProtoMember(8)] public List<GoodsEntry> ShownRewards { get; init; } = [];
    /// <summary>One of these comes by mail after the break-through. The window shows all of them.</summary>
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
