namespace Data;

/// <summary>A step of the chapter investment, which pays rewards for cleared stages.</summary>
[ProtoContract]
public sealed class ChapterInvestConfig
{
    [ProtoMember(1)] public int Id { get; init; }
    /// <summary>Stage that must be cleared.</summary>
    [ProtoMember(2)] public int UnlockStage { get; init; }
    [ProtoMember(3)] public List<GoodsEntry> FreeRewards { get; init; } = [];
    [ProtoMember(4)] public List<GoodsEntry> PaidRewards { get; init; } = [];
}

public sealed class ChapterInvestConfigTable() : ConfigTable<ChapterInvestConfig, ChapterInvestConfigTable>(row => row.Id);
