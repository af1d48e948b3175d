namespace Data;

/// <summary>One level of a battle card.</summary>
[ProtoContract]
public sealed class MagicConfig
{
    /// <summary>Values of <see cref="Kind"/>: offered in battles, given by the player's development, given by the idle battle.</summary>
    public const int Offered = 1, Passive = 2, OfIdleBattle = 6;

    [ProtoMember(1)] public int Id { get; init; }
    [ProtoMember(2)] public int Level { get; init; }
    [ProtoMember(3)] public int Kind { get; init; }
    [ProtoMember(4)] public string Name { get; init; } = "";
    [ProtoMember(5)] public string Desc { get; init; } = "";
    [ProtoMember(6)] public string Icon { get; init; } = "";
    [ProtoMember(7)] public int Weight { get; init; }
    /// <summary>Heroes to whom the card is offered; empty: to all.</summary>
    [ProtoMember(8)] public List<int> HeroIds { get; init; } = [];
    /// <summary>Stage that must be cleared; 0: none.</summary>
    [ProtoMember(9)] public int UnlockStage { get; init; }
    /// <summary>Number of cards of this element that the hero needs first. Cards with a number above 0 are listed in the rules window.</summary>
    [ProtoMember(10)] public int RequiredElementCount { get; init; }
    /// <summary>Not used by the game.</summary>
    [ProtoMember(11)] public int Quality { get; init; }
    /// <summary><see cref="EElementType"/>.</summary>
    [ProtoMember(12)] public int Element { get; init; }
    [ProtoMember(13)] public List<int> BuffIds { get; init; } = [];

    public bool IsOffered => Kind == Offered;
}

public sealed class MagicConfigTable() : PairConfigTable<MagicConfig, MagicConfigTable>(row => (row.Id, row.Level));
