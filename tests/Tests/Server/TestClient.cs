using Data;
using Engine;
using Xunit;

namespace Tests;

/// <summary>A client of the server, with its connection and its own copy of the player.</summary>
internal sealed class TestClient(ServerFixture game)
{
    private const byte UserId = (byte)EOpCodeKey.UserID, Record = (byte)EOpCodeKey.Data;

    public readonly Queue<NetMessage> Received = new();

    public string Profile = "", Token = "";
    public byte[] Ticket = [];
    public string? ClosedWith;
    public Connection? Connection;
    public PlayerData Player = new() { UserId = -1 };

    /// <summary>Sends a request to the profile service, as the title page does.</summary>
    public NetMessage AskProfiles(ProfileCode code, Dictionary<byte, object>? values = null)
    {
        NetMessage? answer = null;
        var call = Transport.Current.Connect("127.0.0.1", game.Server.Port, "profiles", []);
        call.Opened = () => call.Send(new NetMessage((byte)code) { Values = values ?? [] });
        call.Received = message => answer = message;
        game.RunUntil(() => answer is not null, $"{code}", call);
        call.Close();
        return answer!;
    }

    public string Choose(string profile, string name = "", bool isAdvanced = false)
    {
        var answer = AskProfiles(ProfileCode.Choose, new() { [ProfileKey.Id] = profile, [ProfileKey.Name] = name, [ProfileKey.IsAdvanced] = (byte)(isAdvanced ? 1 : 0) });
        Profile = answer.GetText(ProfileKey.Id);
        Token = answer.GetText(ProfileKey.Token);
        return answer.Text;
    }

    /// <summary>Opens a new connection with the ticket of the last one. The old one is not closed, as if it had been lost.</summary>
    public void Connect()
    {
        var isOpen = false;
        ClosedWith = null;
        Received.Clear();
        Connection = Transport.Current.Connect("127.0.0.1", game.Server.Port, "game", Ticket);
        Connection.Opened = () => isOpen = true;
        Connection.Received = Received.Enqueue;
        Connection.Closed = cause => ClosedWith = cause;
        game.RunUntil(() => isOpen, "the connection", Connection);
    }

    public void LogIn()
    {
        if (Connection is null) Connect();
        Player = Ask<PlayerData>(EOpCode.RequestLoginCmd, new LoginRequest(Profile, Token, Protocol.Channel, Protocol.ClientStamp));
    }

    /// <summary>Connects again and fetches the player, as the game does after a battle.</summary>
    public void Reconnect()
    {
        Connect();
        Player = Ask<PlayerData>(EOpCode.RequestReconnectionCmd, new ReconnectionRequest(Profile, Token, Protocol.Channel, Protocol.ClientStamp));
    }

    /// <summary>Sends a request that must be granted, and returns the answer's record.</summary>
    public T Ask<T>(EOpCode code, RequestMessage request)
    {
        var answer = Send(code, request);
        Assert.True(answer.Text == "", $"{code}: {answer.Text} {string.Join('\n', game.LogLines.TakeLast(2))}");
        return SerializeHelper.Deserialize<T>((byte[])answer.Values[Record]);
    }

    /// <summary>Sends a request. Returns the reason of the refusal, or an empty text.</summary>
    public string Try(EOpCode code, RequestMessage request) => Send(code, request).Text;

    /// <param name="code">Operation code of the request.</param>
    /// <param name="request">Content of the request.</param>
    /// <param name="number">Number of a request that must be carried out only once, else null.</param>
    public NetMessage Send(EOpCode code, RequestMessage request, int? number = null)
    {
        var message = new NetMessage((byte)code) { Values = { [UserId] = Player.UserId, [Record] = SerializeHelper.Serialize(request) } };
        if (number is { } id) message.Values[(byte)EOpCodeKey.Number] = id;
        return Send(message);
    }

    public NetMessage Send(NetMessage message)
    {
        Received.Clear();
        Connection!.Send(message);
        game.RunUntil(() => Received.Count > 0, $"the answer to {(EOpCode)message.Code}", Connection);
        var answer = Received.Dequeue();
        Assert.Equal(message.Code, answer.Code);
        if (answer.Values.Remove(NetMessage.Ticket, out var ticket)) Ticket = (byte[])ticket;
        return answer;
    }
}
