namespace Data;

/// <summary>Nobility experience that a player gets for signing in on a day.</summary>
[ProtoContract]
public sealed class NobilitySignConfig
{
    [ProtoMember(1)] public int Day { get; init; }
    [ProtoMember(2)] public int Exp { get; init; }
}

public sealed class NobilitySignConfigTable() : ConfigTable<NobilitySignConfig, NobilitySignConfigTable>(row => row.Day);
