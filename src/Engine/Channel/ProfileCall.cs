namespace Engine;

/// <summary>What the profile service of the game's server can be asked. Values are texts unless said otherwise.</summary>
public enum ProfileCode : byte
{
    /// <summary>Answer 1: one profile a line: id, tab, name.</summary>
    List = 1,

    /// <summary>1: the profile's id, or nothing for a new one with 2: its name and 3: a byte, 1 for an advanced start.
    /// Answer 1: the id, 2: the token to log in with.</summary>
    Choose,

    /// <summary>1: the profile's id, 2: the token of the login that ends.</summary>
    LogOut,

    /// <summary>1: the order's id.</summary>
    OrderPaid,
}

/// <summary>One question to the profile service, over a short connection of its own.</summary>
internal sealed class ProfileCall
{
    private static readonly List<ProfileCall> running = [];

    private readonly Connection connection;
    private readonly Action<string, NetMessage> answered;

    private ProfileCall(NetMessage question, Action<string, NetMessage> answered)
    {
        this.answered = answered;
        connection = RealtimeClient.Open(Connection.Profiles, []);
        connection.Opened = () => connection.Send(question);
        connection.Received = answer => End(answer.Text, answer);
        connection.Closed = _ => End(RealtimeClient.StartFault is "" ? "channel.unreachable" : RealtimeClient.StartFault, question);
    }

    /// <param name="code">The question.</param>
    /// <param name="values">What it takes.</param>
    /// <param name="answered">Gets the reason of a failure, or an empty text, and the answer.</param>
    internal static void Ask(ProfileCode code, Dictionary<byte, object> values, Action<string, NetMessage> answered) =>
        running.Add(new ProfileCall(new NetMessage((byte)code) { Values = values }, answered));

    internal static void PollAll()
    {
        for (var i = running.Count - 1; i >= 0; i--) running[i].connection.Poll();
    }

    internal static void ForgetAll()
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
