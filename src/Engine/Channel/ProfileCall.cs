namespace Engine;

/// <summary>Requests to the profile service of the game's server. Values are texts unless said otherwise.</summary>
public enum ProfileCode : byte
{
    /// <summary>Requests all profiles. Value 1 of the answer contains a line for each profile: id, tab, name.</summary>
    List = 1,

    /// <summary>
    /// Logs in with a profile. Value 1 is its id. For a new profile, value 1 is empty, value 2 is the name, and value 3 is a byte: 1 for an advanced start.
    /// In the answer, value 1 is the profile's id, and value 2 the token to log in with.
    /// </summary>
    Choose,

    /// <summary>Logs out. Value 1 is the profile's id, 2 the token of the login that ends.</summary>
    LogOut,

    /// <summary>Reports that an order was paid. Value 1 is the order's id.</summary>
    OrderPaid,
}

/// <summary>One request to the profile service, over a short connection of its own.</summary>
internal sealed class ProfileCall
{
    private static readonly List<ProfileCall> running = [];

    private readonly Connection connection;
    private readonly Action<string, NetMessage> answered;

    private ProfileCall(NetMessage request, Action<string, NetMessage> answered)
    {
        this.answered = answered;
        connection = RealtimeClient.Open(Connection.Profiles, []);
        connection.Opened = () => connection.Send(request);
        connection.Received = answer => End(answer.Text, answer);
        connection.Closed = _ => End(RealtimeClient.StartFault is "" ? "channel.unreachable" : RealtimeClient.StartFault, request);
    }

    /// <param name="code">Kind of request.</param>
    /// <param name="values">Its values, see <see cref="ProfileCode"/>.</param>
    /// <param name="answered">Receives the key of an error text, empty after a success, and the answer.</param>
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
