namespace Data;

/// <summary>The mails that the player has received.</summary>
[ProtoContract]
public sealed class MailBox
{
    [ProtoMember(1)] public int UserId { get; set; }
    [ProtoMember(2)] public OrderedDictionary<int, MailData> Mails { get; set; } = [];
}

[ProtoContract]
public sealed class MailData
{
    [ProtoMember(1)] public int Id { get; set; }
    /// <summary>Not read by the game.</summary>
    [ProtoMember(2)] public string Spare2 { get; set; } = "";
    /// <summary>In seconds since 1970, see <see cref="TimeHelper.LocalSecond"/>.</summary>
    [ProtoMember(3)] public long SendTime { get; set; }
    /// <summary>Text key of the title. <see cref="Content"/> is a text key, too.</summary>
    [ProtoMember(4)] public string Title { get; set; } = "";
    [ProtoMember(5)] public string Content { get; set; } = "";
    [ProtoMember(6)] public List<GoodsEntry> Attachments { get; set; } = [];
    [ProtoMember(7)] public MailState State { get; set; }
    /// <summary>Values for the placeholders in the content.</summary>
    [ProtoMember(8)] public List<string> Params { get; set; } = [];
}
