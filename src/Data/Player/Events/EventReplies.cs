namespace Data;

/// <summary>The prizes of a draw. "Spine" in the names of its classes means "spin".</summary>
public abstract class LuckySpinReply
{
    /// <summary>Ids of rows in the event's table of prizes, in the order in which the prizes are shown.</summary>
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

/// <summary>The reward under a card that was flipped.</summary>
[ProtoContract]
public sealed class ReturnSpringFestivalLuckySpine
{
    [ProtoMember(1)] public Reward Reward { get; set; } = new();
}

/// <summary>Where the lucky wheel stops: the index of the sector, and the number of gems on it.</summary>
[ProtoContract]
public sealed class ReturnLuckySpine
{
    [ProtoMember(1)] public int Index { get; set; }
    [ProtoMember(2)] public int Number { get; set; }
}

/// <summary>The number of love letters that each hero has received from all players.</summary>
[ProtoContract]
public sealed class ReturnValentinesDayLoveLetterData
{
    [ProtoMember(1)] public OrderedDictionary<long, long> ValentinesDayLoveLetter { get; set; } = [];
}
