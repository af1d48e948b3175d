namespace Data;

/// <summary>Today's offers of the market.</summary>
[ProtoContract]
public sealed class TownNpcTable
{
    [ProtoMember(1)] public OrderedDictionary<int, TownNpcData> Npcs { get; set; } = [];
    /// <summary>The id that was given to the newest offer.</summary>
    [ProtoMember(2)] public int NextId { get; set; }
    /// <summary>How often the player can still exchange the offers today by watching a video.</summary>
    [ProtoMember(3)] public int RefreshesLeft { get; set; }
    /// <summary>Not read by the game.</summary>
    [ProtoMember(4)] public long Spare4 { get; set; }

    public void BindRows()
    {
        foreach (var npc in Npcs.Values) npc.BindRow();
    }
}

[ProtoContract]
public sealed class TownNpcData
{
    [ProtoMember(1)] public int ConfigId { get; set; }
    [ProtoMember(2)] public int Count { get; set; }

    public TownNpcConfig? Config { get; private set; }

    public void BindRow() => Config = TownNpcConfigTable.Instance.Get(ConfigId);
}
