using System.Reflection;

namespace Data;

/// <summary>What client and server have agreed on.</summary>
public static class Protocol
{
    /// <summary>Changes with every change of the messages: an older client is told to update itself.</summary>
    public const int ClientStamp = 2;

    /// <summary>The one that the game is sold on.</summary>
    public const int Channel = 99;

    /// <summary>The status of a purchase whose goods went to the mailbox.</summary>
    public const string SentByMail = "mail";

    /// <summary>The records of every operation.</summary>
    public static readonly IReadOnlyDictionary<EOpCode, MessageAttribute> Operations =
        Enum.GetValues<EOpCode>().ToDictionary(code => code, code => typeof(EOpCode).GetField($"{code}")!.GetCustomAttribute<MessageAttribute>()!);

    /// <summary>The request that belongs to a code.</summary>
    /// <param name="code">Of an operation.</param>
    /// <param name="values">As the record has them.</param>
    public static RequestMessage Request(EOpCode code, params object[] values) =>
        (RequestMessage)Activator.CreateInstance(Operations[code].Request!, values)!;
}
