namespace Data;

/// <summary>One level of a buff.</summary>
[ProtoContract]
public sealed class BuffConfig
{
    /// <summary>Values of <see cref="StackMode"/>, for a unit that has the buff already: restart it at the sum of both levels, or add a second one.</summary>
    public const int Restart = 0, AddSecond = 1;

    /// <summary>
    /// First numbers of a <see cref="DamageBonusRule"/>, which decide what the others mean: a bonus of one kind of bullet, of normal attacks, or of skills.
    /// </summary>
    public const int OfBullet = 1, OfAttacks = 2, OfSkills = 3;

    /// <summary>What <see cref="Attributes"/> returns, once it was called.</summary>
    private EPA[]? parsedAttributes;

    [ProtoMember(1)] public int Id { get; init; }
    [ProtoMember(2)] public int Level { get; init; }
    [ProtoMember(3)] public string Name { get; init; } = "";
    [ProtoMember(4)] public string Desc { get; init; } = "";
    [ProtoMember(5)] public string Icon { get; init; } = "";
    /// <summary><see cref="EBuffType"/>.</summary>
    [ProtoMember(6)] public int BuffType { get; init; }
    /// <summary>Milliseconds between two ticks; 0: the buff does not tick.</summary>
    [ProtoMember(7)] public int Interval { get; init; }
    /// <summary>Milliseconds; 0: the buff lasts until it is removed.</summary>
    [ProtoMember(8)] public int Duration { get; init; }
    /// <summary>Not used by the game.</summary>
    [ProtoMember(9)] public int BuffValue { get; init; }
    /// <summary><see cref="EBuffEffectType"/>.</summary>
    [ProtoMember(10)] public int EffectType { get; init; }
    /// <summary>
    /// Bonus on the damage that the unit deals, per mille and flat: [<see cref="OfBullet"/>, bullet, ratio, extra],
    /// [<see cref="OfAttacks"/>, ratio, extra] or [<see cref="OfSkills"/>, ratio, extra].
    /// </summary>
    [ProtoMember(11)] public List<int> DamageBonusRule { get; init; } = [];
    /// <summary>Names of the <see cref="EPA"/> that the buff changes.</summary>
    [ProtoMember(12)] public List<string> AttributeNames { get; init; } = [];
    /// <summary>Change of each attribute, per mille.</summary>
    [ProtoMember(13)] public List<int> AttributeRatios { get; init; } = [];
    /// <summary>Change of each attribute as a fixed number. Buffs with a built-in rule take its parameters from here and from the ratios.</summary>
    [ProtoMember(14)] public List<int> AttributeValues { get; init; } = [];
    [ProtoMember(15)] public int StackMode { get; init; }
    /// <summary><see cref="ECombatResult"/>.</summary>
    [ProtoMember(16)] public int ResultType { get; init; }

    /// <summary><see cref="AttributeNames"/> as enum values; <see cref="EPA.MAX"/> for a name that does not exist.</summary>
    public ReadOnlySpan<EPA> Attributes =>
        parsedAttributes ??= [.. AttributeNames.Select(name => Enum.TryParse<EPA>(name, out var attribute) ? attribute : EPA.MAX)];

    /// <summary>Returns by how much the attribute at this index changes: per mille, and as a fixed number.</summary>
    public (int Ratio, int Value) ChangeAt(int index) =>
        (index < AttributeRatios.Count ? AttributeRatios[index] : 0, index < AttributeValues.Count ? AttributeValues[index] : 0);
}

public sealed class BuffConfigTable() : PairConfigTable<BuffConfig, BuffConfigTable>(row => (row.Id, row.Level));
