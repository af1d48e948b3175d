namespace Data;

/// <summary>A figure on the battlefield.</summary>
[ProtoContract]
public sealed class UnitConfig
{
    /// <summary>Grades. Guarded is what the players defend.</summary>
    public const int Normal = 0, Elite = 1, Boss = 2, Guarded = 3;

    /// <summary>Heroes and pets: their item id.</summary>
    [ProtoMember(1)] public int Id { get; init; }
    [ProtoMember(2)] public string Name { get; init; } = "";
    [ProtoMember(3)] public string Desc { get; init; } = "";
    [ProtoMember(4)] public string Icon { get; init; } = "";
    [ProtoMember(5)] public string ModelAsset { get; init; } = "";
    [ProtoMember(6)] public string PreviewModelAsset { get; init; } = "";
    [ProtoMember(7)] public float Height { get; init; }
    [ProtoMember(8)] public float Radius { get; init; }
    /// <summary>Not used by the game.</summary>
    [ProtoMember(9)] public float UnitFloat { get; init; }
    [ProtoMember(10)] public float ModelScale { get; init; }
    /// <summary>Also the owner that skills name.</summary>
    [ProtoMember(11)] public int ActionSetId { get; init; }
    /// <summary>Outside team levels.</summary>
    [ProtoMember(12)] public int ActionGroup { get; init; }
    [ProtoMember(13)] public int TeamActionGroup { get; init; }
    /// <summary><see cref="EElementType"/>.</summary>
    [ProtoMember(14)] public int Element { get; init; }
    /// <summary><see cref="EUnitType"/>.</summary>
    [ProtoMember(15)] public int UnitType { get; init; }
    [ProtoMember(16)] public int Grade { get; init; }
    /// <summary>-1: takes no buff; -2: only those of the whitelist.</summary>
    [ProtoMember(17)] public int BuffImmunity { get; init; }
    [ProtoMember(18)] public List<int> BuffWhitelist { get; init; } = [];
    /// <summary>Seconds after a hit; 0 never, below 0 always.</summary>
    [ProtoMember(19)] public int NameBoxTime { get; init; }
    [ProtoMember(20)] public float NameBoxHeight { get; init; }
    /// <summary>What decides for the unit.</summary>
    [ProtoMember(21)] public string TreePath { get; init; } = "";
    /// <summary>Of a hero whom the player steers: <see cref="EAttackHabit"/>.</summary>
    [ProtoMember(22)] public int AttackHabit { get; init; }
    /// <summary>The legs go their own way while the arms attack.</summary>
    [ProtoMember(23)] public bool IsLayered { get; init; }
    /// <summary>Only comes along in stories: nobody owns or raises it.</summary>
    [ProtoMember(24)] public bool IsCompanion { get; init; }
    /// <summary>The place among the heroes, from 1 on; 0 for everybody else, and for their skins.</summary>
    [ProtoMember(25)] public int HeroNumber { get; init; }
}

public sealed class UnitConfigTable() : ConfigTable<UnitConfig, UnitConfigTable>(row => row.Id);
