namespace Data;

/// <summary>A chapter: a group of stages on the map.</summary>
[ProtoContract]
public sealed class ChapterConfig
{
    /// <summary>Values of <see cref="Kind"/>.</summary>
    public const int NormalMap = 1, DifficultMap = 2;

    [ProtoMember(1)] public int Id { get; init; }
    /// <summary>Number that the player sees.</summary>
    [ProtoMember(2)] public int Index { get; init; }
    /// <summary>Map of the chapter: <see cref="NormalMap"/> or <see cref="DifficultMap"/>.</summary>
    [ProtoMember(3)] public int Kind { get; init; }
    [ProtoMember(4)] public string Name { get; init; } = "";
    [ProtoMember(5)] public string Icon { get; init; } = "";
}

public sealed class ChapterConfigTable() : ConfigTable<ChapterConfig, ChapterConfigTable>(row => row.Id);
