namespace Data;

/// <summary>All affixes of a piece of equipment after some were replaced.</summary>
[ProtoContract]
public sealed class ReturnRefinementItem
{
    [ProtoMember(1)] public List<int> Result { get; set; } = [];
}
