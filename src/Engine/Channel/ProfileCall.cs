namespace Engine;

/// <summary>Requests to the profile service of the game's server.</summary>
public enum ProfileCode : byte
{
    /// <summary>Requests all profiles. The answer contains <see cref="ProfileKey.List"/>.</summary>
    List = 1,

    /// <summary>
    /// Logs in with the profile of an <see cref="ProfileKey.Id"/>. If that is empty, creates one from <see cref="ProfileKey.Name"/> and
    /// <see cref="ProfileKey.IsAdvanced"/>. The answer contains the id and a <see cref="ProfileKey.Token"/>.
    /// </summary>
    Choose,

    /// <summary>Ends the login with this <see cref="ProfileKey.Id"/> and <see cref="ProfileKey.Token"/>.</summary>
    LogOut,

    /// <summary>Reports that the <see cref="ProfileKey.Order"/> was paid.</summary>
    OrderPaid,
}

/// <summary>Keys of the values in these requests and their answers. Keys with the same number never meet in one message. The values are texts, with one exception.</summary>
public static class ProfileKey
{
    public const byte Id = 1, Name = 2, Token = 2;

    /// <summary>A byte: 1 for a profile that begins with some progress.</summary>
    public const byte IsAdvanced = 3;

    /// <summary>A line for each profile: id, tab, name.</summary>
    public const byte List = 1;

    /// <summary>Id of an order.</summary>
    public const byte Order = 1;
}

/// <summary>One request to the profile service, over a short connection of its own.</summary>
internal sealed class ProfileCall
{
    /// <summary>The error when the connection breaks before the answer arrives, or cannot be made.</summary>
    internal const string Unreachable = "channel.unreachable";

    private static readonly List<ProfileCall> running = [];

    private readonly Connection connection;
    private readonly Action<string, NetMessage> answered;

    private ProfileCall(NetMessage request, Action<string, NetMessage> answered)
    {
        this.answered = answered;
        connection = RealtimeClient.Open(Connection.Profiles, []);
        connection.Opened = () => connection.Send(request);
        connection.Received = answer => End(answer.Text, answer);
        connection.Closed = _ => End(RealtimeClient.StartFault is "" ? Unreachable : RealtimeClient.StartFault, new NetMessage(request.Code));
    }

    /// <param name="code">Kind of request.</param>
    /// <param name="values">Its values, see <see cref="ProfileCode"/>.</param>
    /// <param name="answered">Receives the key of an error text, empty after a success, and the answer, which has no values if none has arrived.</param>
    internal static void Send(ProfileCode code, Dictionary<byte, object> values, Action<string, NetMessage> answered) =>
        running.Add(new ProfileCall(new NetMessage((byte)code) { Values = values }, answered));

    internal static void PollAll()
    {
        for (var i = running.Count - 1; i >= 0; i--) running[i].connection.Poll();
    }

    internal static void CancelAll()
    {
        foreach (var call in running) call.connection.Close();
        running.Clear();
    }

    private void End(string error, NetMessage answer)
    {
        running.Remove(this);
        connection.Close();
        answered(error, answer);
    }
}
