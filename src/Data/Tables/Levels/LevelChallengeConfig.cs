namespace Data;

/// <summary>A condition that can be drawn for a floor of the tower: one side gets a buff.</summary>
[ProtoContract]
public sealed class LevelChallengeConfig
{
    /// <summary>Values of <see cref="Side"/>.</summary>
    public const int Friends = 0, Enemies = 1;

    [ProtoMember(1)] public int Id { get; init; }
    /// <summary>Pool from which the condition is drawn, 1 or 2.</summary>
    [ProtoMember(2)] public int Pool { get; init; }
    /// <summary>Who gets the buff: <see cref="Friends"/> or <see cref="Enemies"/>.</summary>
    [ProtoMember(3)] public int Side { get; init; }
    [ProtoMember(4)] public string Name { get; init; } = "";
    [ProtoMember(5)] public string Desc { get; init; } = "";
    [ProtoMember(6)] public int Weight { get; init; }
    [ProtoMember(7)] public int BuffId { get; init; }
}

public sealed class LevelChallengeConfigTable() : ConfigTable<LevelChallengeConfig, LevelChallengeConfigTable>(row => row.Id);
