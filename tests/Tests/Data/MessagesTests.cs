/*
 * Checks the wire format of the messages that Protocol.Operations names. One test walks the
 * operations and runs ReadNothing on each record type through reflection, since the types are
 * known only at run time; the other pins the bytes of one finished battle.
 */
using System.Reflection;
using Data;
using Xunit;

namespace Tests;

public sealed class MessagesTests
{
    [Fact]
    public void Every_request_and_every_reply_can_be_serialised()
    {
        EOpCode[] withoutRequest =
        [
            EOpCode.RequestIdleBattleDataCmd, EOpCode.PushUserAttribCmd, EOpCode.PushBackPackageCmd, EOpCode.PushPveRecordsCmd, EOpCode.PushKicked, EOpCode.PushOrderCmd,
        ];
        foreach (var (code, message) in Protocol.Operations)
        {
            // The comparison works both ways: a listed code must have no request, and a code
            // outside the list must have one.
            Assert.Equal(withoutRequest.Contains(code), message.Request is null);
            foreach (var record in new[] { message.Request, message.Reply }.Where(record => record is not null && record != typeof(object)))
                typeof(MessagesTests).GetMethod(nameof(ReadNothing), BindingFlags.Static | BindingFlags.NonPublic)!.MakeGenericMethod(record!).Invoke(null, []);
        }
    }

    /// <summary>Reads a record from no bytes at all: its fields must have their defaults, and its lists must not be null.</summary>
    private static void ReadNothing<T>()
    {
        var empty = SerializeHelper.Serialize(SerializeHelper.Deserialize<T>(Array.Empty<byte>()));
        if (typeof(T).IsSubclassOf(typeof(RequestMessage))) Assert.Empty(empty);
        Assert.Equal(empty, SerializeHelper.Serialize(SerializeHelper.Deserialize<T>(empty)));
    }

    /// <summary>
    /// Zeros and the empty list write nothing, so fields 5 and 7 to 11 are absent. 7000 = 54 * 128
    /// + 88 becomes D8 36, low seven bits first.
    /// </summary>
    [Fact]
    public void A_finished_battle_has_its_exact_bytes() => Assert.Equal(
        "08D836100118" + "1E" + "2204" + "08011005" + "2205" + "08B4101002" + "3001" + "6001",
        Convert.ToHexString(SerializeHelper.Serialize(
            new FinishPveLevelRequest(7000, 1, 30, new() { [1] = 5, [2100] = 2 }, [], true, 0, 0, 0, 0, 0, 1))));
}
