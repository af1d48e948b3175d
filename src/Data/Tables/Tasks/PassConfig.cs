namespace Data;

/// <summary>A reward of the battle pass.</summary>
[ProtoContract]
public sealed class PassConfig
{
    /// <summary>Values of <see cref="Kind"/>.</summary>
    public const int Free = 1, Premium = 2;

    /// <summary>For free rewards this is the level of the pass: their rows also say how much experience the level needs.</summary>
    [ProtoMember(1)] public int Id { get; init; }
    [ProtoMember(2)] public int Season { get; init; }
    [ProtoMember(3)] public int Kind { get; init; }
    /// <summary>Level that the pass must have.</summary>
    [ProtoMember(4)] public int RequiredLevel { get; init; }
    [ProtoMember(5)] public GoodsEntry? Reward { get; init; }
    /// <summary>Experience that leads to the next level.</summary>
    [ProtoMember(6)] public int NeedExp { get; init; }
}

public sealed class PassConfigTable() : PairConfigTable<PassConfig, PassConfigTable>(row => (row.Id, row.Season));
