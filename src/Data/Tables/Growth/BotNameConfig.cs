/*
 * Pairs a bot's name with the Id that the table uses as its key.
 */
namespace Data;

/// <summary>A name for a bot.</summary>
[ProtoContract]
public sealed class BotNameConfig
{
    [ProtoMember(1)] public int Id { get; init; }
    [ProtoMember(2)] public string Name { get; init; } = "";
}

public sealed class BotNameConfigTable() : ConfigTable<BotNameConfig, BotNameConfigTable>(row => row.Id);
