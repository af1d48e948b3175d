namespace Data;

/// <summary>The affixes that a piece of equipment has now.</summary>
[ProtoContract]
public sealed class ReturnRefinementItem
{
    [ProtoMember(1)] public List<int> Result { get; set; } = [];
}
