namespace Data;

/// <summary>The rows that a lucky draw has won, in the order in which they are shown.</summary>
public abstract class LuckySpinReply
{
    [ProtoMember(1)] public List<int> IDs { get; set; } = [];
}

[ProtoContract]
public sealed class ReturnChristmasLuckySpine : LuckySpinReply;

[ProtoContract]
public sealed class ReturnHalloweenLuckySpine : LuckySpinReply;

[ProtoContract]
public sealed class ReturnSummerJubileeLuckySpine : LuckySpinReply;

[ProtoContract]
public sealed class ReturnAnniversaryLuckySpine : LuckySpinReply;

[ProtoContract]
public sealed class ReturnValentinesDayLuckySpine : LuckySpinReply;

/// <summary>The reward under a turned card.</summary>
[ProtoContract]
public sealed class ReturnSpringFestivalLuckySpine
{
    [ProtoMember(1)] public Reward Reward { get; set; } = new();
}

/// <summary>The wheel's sector, and its gems.</summary>
[ProtoContract]
public sealed class ReturnLuckySpine
{
    [ProtoMember(1)] public int Index { get; set; }
    [ProtoMember(2)] public int Number { get; set; }
}

/// <summary>The letters that each hero got from all players.</summary>
[ProtoContract]
public sealed class ReturnValentinesDayLoveLetterData
{
    [ProtoMember(1)] public OrderedDictionary<long, long> ValentinesDayLoveLetter { get; set; } = [];
}
