namespace Data;

/// <summary>A kind of unit in battles: a hero, a pet or a monster.</summary>
[ProtoContract]
public sealed class UnitConfig
{
    /// <summary>Values of <see cref="Grade"/>. Guarded is the unit that the players defend.</summary>
    public const int Normal = 0, Elite = 1, Boss = 2, Guarded = 3;

    /// <summary>Values of <see cref="BuffImmunity"/>: immune to all buffs, or to all but those in <see cref="BuffWhitelist"/>.</summary>
    public const int ImmuneToAll = -1, ImmuneToOthers = -2;

    /// <summary>For heroes and pets the same as their item id.</summary>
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
    /// <summary>The unit's actions. <see cref="SkillConfig.OwnerId"/> refers to it as well.</summary>
    [ProtoMember(11)] public int ActionSetId { get; init; }
    /// <summary>Group of the action set that is used outside team levels.</summary>
    [ProtoMember(12)] public int ActionGroup { get; init; }
    [ProtoMember(13)] public int TeamActionGroup { get; init; }
    /// <summary><see cref="EElementType"/>.</summary>
    [ProtoMember(14)] public int Element { get; init; }
    /// <summary><see cref="EUnitType"/>.</summary>
    [ProtoMember(15)] public int UnitType { get; init; }
    [ProtoMember(16)] public int Grade { get; init; }
    /// <summary><see cref="ImmuneToAll"/>, <see cref="ImmuneToOthers"/>, or 0 for a unit that takes all buffs.</summary>
    [ProtoMember(17)] public int BuffImmunity { get; init; }
    [ProtoMember(18)] public List<int> BuffWhitelist { get; init; } = [];
    /// <summary>Seconds for which the name box is shown after a hit; below 0: always shown, 0: only over bosses in team modes.</summary>
    [ProtoMember(19)] public int NameBoxTime { get; init; }
    [ProtoMember(20)] public float NameBoxHeight { get; init; }
    /// <summary>Behaviour tree that controls the unit.</summary>
    [ProtoMember(21)] public string TreePath { get; init; } = "";
    /// <summary>How a hero attacks while the player steers him, see <see cref="EAttackHabit"/>.</summary>
    [ProtoMember(22)] public int AttackHabit { get; init; }
    /// <summary>Whether the legs can run on while the upper body attacks.</summary>
    [ProtoMember(23)] public bool IsLayered { get; init; }
    /// <summary>Whether the unit only accompanies the player, who can neither own nor upgrade it.</summary>
    [ProtoMember(24)] public bool IsStoryOnly { get; init; }
    /// <summary>Number of a hero, from 1 for the oldest one up to the newest; 0 for all other units and for skins.</summary>
    [ProtoMember(25)] public int HeroNumber { get; init; }
}

public sealed class UnitConfigTable() : ConfigTable<UnitConfig, UnitConfigTable>(row => row.Id);
