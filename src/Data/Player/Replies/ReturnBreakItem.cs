namespace Data;

/// <summary>The result of merging runes, or of an attempt to break equipment through.</summary>
[ProtoContract]
public sealed class ReturnBreakItem
{
    [ProtoMember(1)] public bool Result { get; set; }
    [ProtoMember(2)] public int UseItemCount { get; set; }
    [ProtoMember(3)] public List<Reward> RewardItems { get; set; } = [];
}
