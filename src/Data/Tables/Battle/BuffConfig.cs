namespace Data;

/// <summary>A buff at a level.</summary>
[ProtoContract]
public sealed class BuffConfig
{
    private EPA[]? attributes;

    [ProtoMember(1)] public int Id { get; init; }
    [ProtoMember(2)] public int Level { get; init; }
    [ProtoMember(3)] public string Name { get; init; } = "";
    [ProtoMember(4)] public string Desc { get; init; } = "";
    [ProtoMember(5)] public string Icon { get; init; } = "";
    /// <summary><see cref="EBuffType"/>.</summary>
    [ProtoMember(6)] public int BuffType { get; init; }
    /// <summary>Milliseconds; 0: no ticks.</summary>
    [ProtoMember(7)] public int Interval { get; init; }
    /// <summary>Milliseconds.</summary>
    [ProtoMember(8)] public int Duration { get; init; }
    /// <summary>Not used by the game.</summary>
    [ProtoMember(9)] public int BuffValue { get; init; }
    /// <summary><see cref="EBuffEffectType"/>.</summary>
    [ProtoMember(10)] public int EffectType { get; init; }
    [ProtoMember(11)] public List<int> DamageBonusRule { get; init; } = [];
    /// <summary>Names of <see cref="EPA"/>.</summary>
    [ProtoMember(12)] public List<string> AttributeNames { get; init; } = [];
    /// <summary>Per mille, one for each name.</summary>
    [ProtoMember(13)] public List<int> AttributeRatios { get; init; } = [];
    /// <summary>Flat, one for each name; or the parameters of a built-in rule.</summary>
    [ProtoMember(14)] public List<int> AttributeValues { get; init; } = [];
    /// <summary>0: a running one starts again at the sum of both levels; 1: always a new one.</summary>
    [ProtoMember(15)] public int StackMode { get; init; }
    /// <summary><see cref="ECombatResult"/>.</summary>
    [ProtoMember(16)] public int ResultType { get; init; }

    /// <summary>What the names mean; <see cref="EPA.MAX"/> for a name that means nothing.</summary>
    public ReadOnlySpan<EPA> Attributes =>
        attributes ??= [.. AttributeNames.Select(name => Enum.TryParse<EPA>(name, out var attribute) ? attribute : EPA.MAX)];

    /// <summary>What it does to the attribute at that place: per mille, and flat.</summary>
    public (int Ratio, int Value) ChangeAt(int place) =>
        (place < AttributeRatios.Count ? AttributeRatios[place] : 0, place < AttributeValues.Count ? AttributeValues[place] : 0);
}

public sealed class BuffConfigTable() : PairConfigTable<BuffConfig, BuffConfigTable>(row => (row.Id, row.Level));
