using System.Reflection;

namespace Data;

/// <summary>What client and server must agree on.</summary>
public static class Protocol
{
    /// <summary>The version of the messages. Change it whenever they change: clients with another version are asked to update.</summary>
    public const int ClientStamp = 3;

    /// <summary>The number of the channel through which the game is sold.</summary>
    public const int Channel = 99;

    /// <summary>The status of a purchase whose goods went to the mailbox.</summary>
    public const string SentByMail = "mail";

    /// <summary>The types of request and reply of every operation.</summary>
    public static readonly IReadOnlyDictionary<EOpCode, MessageAttribute> Operations =
        Enum.GetValues<EOpCode>().ToDictionary(code => code, code => typeof(EOpCode).GetField($"{code}")!.GetCustomAttribute<MessageAttribute>()
            ?? throw new InvalidOperationException($"{code} has no [Message] in {nameof(EOpCode)}."));

    /// <summary>Creates the request of an operation.</summary>
    /// <param name="code">The operation.</param>
    /// <param name="values">The arguments of the record's constructor.</param>
    public static RequestMessage Request(EOpCode code, params object[] values) =>
        (RequestMessage)Activator.CreateInstance(Operations[code].Request!, values)!;
}
