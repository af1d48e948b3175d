/*
 * Times requests to a real server over a local connection, and the rules that hand out rewards
 * without any server. For requests, a profile is made over one connection, and a second one logs
 * in with its id and token before the clock starts. Server and clients advance only when they are
 * polled, and the same thread does this in turns, so every wait here has to be a loop that polls.
 * Both measurements first load the game's tables, which are shared static state.
 */
using Content;
using Data;
using Engine;
using Server;

namespace Benchmarks;

/// <summary>Measures how long the server takes for a request, and how long many rewards take.</summary>
public static class ServerBenchmarks
{
    private const int FirstMaterial = 2100, Hat = 3000;

    /// <summary>
    /// The request figures are for one request, the reward figure is for all 200 rewards together.
    /// </summary>
    public static Benchmark[] All =>
    [
        new("Simple-request-there-and-back", "us", 200, () => RequestTime(EOpCode.RequestRedPointCmd, new RedPointRequest())),
        new("Storing-request-there-and-back", "us", 2000, () => RequestTime(EOpCode.RequestCompletedGuideCmd, new CompletedGuideRequest(1))),
        new("Rewards/200-for-a-bag-of-1000", "us", 1000, RewardTime),
    ];

    /// <summary>
    /// Returns the microseconds between a request and its answer, over the network. The player is an advanced one with much data,
    /// which the server stores on the disk.
    /// </summary>
    private static double RequestTime<TRequest>(EOpCode code, TRequest request) where TRequest : RequestMessage
    {
        UseGameTables();
        Log.Sink = (_, _) => { };
        var folder = Directory.CreateTempSubdirectory("fivefold").FullName;
        // Port 0 lets the system choose a free one, which server.Port then tells the clients.
        using var server = GameServer.Start("127.0.0.1", 0, folder)!;
        var profile = "";
        var token = "";
        var newProfile = new NetMessage((byte)ProfileCode.Choose) { Values = { [ProfileKey.Id] = "", [ProfileKey.Name] = "Ann", [ProfileKey.IsAdvanced] = (byte)1 } };
        // Returns only after the answer has filled in profile and token, which the login below
        // needs.
        CallService("profiles", newProfile, answer => (profile, token) = (answer.GetText(ProfileKey.Id), answer.GetText(ProfileKey.Token)));

        NetMessage? reply = null;
        var isOpen = false;
        var client = Transport.Current.Connect("127.0.0.1", server.Port, "game", []);
        client.Opened = () => isOpen = true;
        client.Received = message => reply = message;
        while (!isOpen) Poll();
        var login = new LoginRequest(profile, token, Protocol.Channel, Protocol.ClientStamp);
        Exchange(new NetMessage((byte)EOpCode.RequestLoginCmd) { Values = { [(byte)EOpCodeKey.UserID] = -1, [(byte)EOpCodeKey.Data] = SerializeHelper.Serialize(login) } });

        // One measured run sends 20 requests, each after the answer to the one before. A run of 4
        // ms thus gives 4 * 1000 / 20 = 200 microseconds.
        const int requests = 20;
        var milliseconds = Measure.Milliseconds(() =>
        {
            for (var i = 0; i < requests; i++)
                Exchange(new NetMessage((byte)code) { Values = { [(byte)EOpCodeKey.UserID] = 1, [(byte)EOpCodeKey.Data] = SerializeHelper.Serialize(request) } });
        });
        client.Close();
        // The server stores players in this folder, so it is shut down before the folder is
        // deleted.
        server.Dispose();
        Directory.Delete(folder, true);
        return milliseconds * 1000 / requests;

        void Poll()
        {
            server.Poll();
            client.Poll();
        }

        void Exchange(NetMessage message)
        {
            // Cleared before sending, or the answer to the request before would end the wait at
            // once.
            reply = null;
            client.Send(message);
            while (reply is null) Poll();
            if (reply.Text != "") throw new InvalidOperationException(reply.Text);
        }

        // Opens a connection for a single question. The message is sent from Opened, as there is
        // nothing to send it over earlier.
        void CallService(string service, NetMessage message, Action<NetMessage> onAnswer)
        {
            var isAnswered = false;
            var call = Transport.Current.Connect("127.0.0.1", server.Port, service, []);
            call.Opened = () => call.Send(message);
            call.Received = answer =>
            {
                onAnswer(answer);
                isAnswered = true;
            };
            while (!isAnswered)
            {
                server.Poll();
                call.Poll();
            }
            call.Close();
        }
    }

    /// <summary>Returns the microseconds in which a player gets 200 rewards. Half of them stack, the others are new pieces with random affixes.</summary>
    private static double RewardTime()
    {
        UseGameTables();
        var player = new PlayerData { UserId = 1, UserAttributes = new UserAttributes { Level = 1 } };
        ResourceRules.AddItem(player, Hat, 1000);
        // Keeps the player with the full bag as bytes. The second action below makes a new player
        // from them, so that rewards of one run do not swell the bag of the next.
        var full = SerializeHelper.Serialize(player);
        // Even numbers give one of nine materials, 2100 to 2180, and odd ones a hat. For example,
        // 10 gives 2100 + 10 * (10 % 9) = 2110.
        var items = Enumerable.Range(0, 200).Select(i => i % 2 == 0 ? FirstMaterial + 10 * (i % 9) : Hat);
        var rewards = items.Select(item => new Reward((int)ERewardMainType.Item, item, 1)).ToList();
        return Measure.Milliseconds(() => ResourceRules.ApplyRewards(player, rewards), () => player = SerializeHelper.Deserialize<PlayerData>(full)) * 1000;
    }

    /// <summary>
    /// Fills a book with the tables, then makes TableFiles read from its files instead of
    /// elsewhere. GameConstants.Load comes last, after the new source is in place.
    /// </summary>
    internal static TableBook UseGameTables()
    {
        var book = new TableBook(new Texts(Project.FullPath("src/Content/Texts"), Fail), Fail);
        Tables.AddAll(book);
        var files = book.Files.ToDictionary();
        TableFiles.Read = files.GetValueOrDefault;
        GameConstants.Load();
        return book;
    }

    /// <summary>
    /// Turns any complaint about texts or tables into an exception, so nothing is measured with
    /// broken data.
    /// </summary>
    private static void Fail(string location, string text) => throw new InvalidDataException($"{location}: {text}");
}
