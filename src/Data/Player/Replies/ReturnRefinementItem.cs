namespace Data;

/// <summary>The new affixes of a piece of equipment.</summary>
[ProtoContract]
public sealed class ReturnRefinementItem
{
    [ProtoMember(1)] public List<int> Result { get; set; } = [];
}
