namespace Data;

/// <summary>An item that the player exchanges for one of several others.</summary>
[ProtoContract]
public sealed class FreeItemConfig
{
    /// <summary>Id of the item that is exchanged.</summary>
    [ProtoMember(1)] public int Id { get; init; }
    [ProtoMember(2)] public string Name { get; init; } = "";
    [ProtoMember(3)] public string Desc { get; init; } = "";
    [ProtoMember(4)] public List<int> ItemIds { get; init; } = [];
    [ProtoMember(5)] public int Count { get; init; }
}

public sealed class FreeItemConfigTable() : ConfigTable<FreeItemConfig, FreeItemConfigTable>(row => row.Id);
