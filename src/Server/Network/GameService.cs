using System.Diagnostics;

namespace Server;

/// <summary>Answers the players' requests, one after another. Every request gets an answer.</summary>
internal sealed class GameService(GameServer server)
{
    /// <summary>Milliseconds after a request in which <see cref="Tick()"/> pushes nothing, because the client may still be applying the answer.</summary>
    private const int QuietTime = 5000;

    /// <summary>Milliseconds between two pushes of attributes.</summary>
    private const long PushInterval = TimeSpan.MillisecondsPerMinute;

    private readonly OperationTable operations = AllOperations.CreateTable();
    private readonly List<Session> sessions = [];
    private long lastTick;

    public bool HasPlayers => sessions.Exists(session => session.PlayerId > 0);

    /// <summary>Adds a client that has connected. With the ticket of an earlier login, the client need not log in again.</summary>
    public void Accept(Connection connection)
    {
        var session = new Session(server, connection);
        sessions.Add(session);
        connection.Received = message => Handle(session, message);
        connection.Closed = _ => sessions.Remove(session);
        if (server.Keys.FindPlayer(connection.Ticket) is > 0 and var player) Bind(session, player, isReconnecting: true);
    }

    /// <summary>Called once a second. Applies what changes with time alone, such as energy and new days.</summary>
    public void Tick()
    {
        var now = TimeHelper.ServerTime;
        var isClockSetBack = now < lastTick - PushInterval;
        // Players are not connected during battles. A clock that is set back meanwhile is followed when they return.
        if (isClockSetBack && !HasPlayers) return;
        lastTick = now;
        foreach (var session in sessions.Where(session => session.PlayerId > 0).ToList())
        {
            try
            {
                if (isClockSetBack) FollowClock(session, now);
                Tick(session, now);
            }
            catch (Exception exception)
            {
                // The usual cause is a full disk. The next call tries again.
                Log.Fault(exception, $"Regular update of player {session.PlayerId}");
                server.Accounts.Unload(session.PlayerId);
            }
        }
    }

    /// <summary>Called when the clock was set back. What began before that would otherwise last hours longer.</summary>
    private void FollowClock(Session session, long now)
    {
        session.LastRequest = Math.Min(session.LastRequest, now);
        session.LastPush = Math.Min(session.LastPush, now);
        var account = session.Account;
        if (!StoredTimes.CorrectFutureTimes(account)) return;
        Save(account);
        session.HasWrongTimes = true;
    }

    private void Tick(Session session, long now)
    {
        var account = session.Account;
        BringUpToDate(session, account);
        if (now - session.LastRequest < QuietTime) return;
        // Looking for forgotten purchases reads the file, so it is done only once a minute.
        var isFullMinute = now / TimeSpan.MillisecondsPerSecond % TimeSpan.SecondsPerMinute == 0;
        var hasMail = isFullMinute && DeliverForgotten(account);
        if (hasMail || session.HasNewDay || session.HasWrongTimes) session.Push(EOpCode.PushOrderCmd); // the client then loads the player again
        session.HasNewDay = session.HasWrongTimes = false;
        if (!session.HasUnsentAttributes || now - session.LastPush < PushInterval) return;
        session.Push(EOpCode.PushUserAttribCmd, account.Player.UserAttributes);
        session.HasUnsentAttributes = false;
        session.LastPush = now;
    }

    private void Handle(Session session, NetMessage message)
    {
        var start = Stopwatch.GetTimestamp();
        session.LastRequest = TimeHelper.ServerTime;
        var code = (EOpCode)message.Code;
        var answer = AnswerTo(session, code, message);
        Debug.Assert(answer.Record is null || answer.Record.IsAssignableTo(Protocol.Operations[code].Reply), $"{code} promises another record.");

        var reply = new NetMessage(message.Code) { Text = answer.Refusal };
        if (answer.Body is not null) reply.Values[(byte)EOpCodeKey.Data] = answer.Body;
        if (answer.IsRepeated) reply.Values[(byte)EOpCodeKey.Again] = (byte)1;
        if (code is EOpCode.RequestLoginCmd or EOpCode.RequestReconnectionCmd && !answer.IsRefused)
            reply.Values[NetMessage.Ticket] = server.Keys.IssueTicket(session.PlayerId);
        session.Connection.Send(reply);
        if (code == EOpCode.RequestReconnectionCmd && !answer.IsRefused) PushLostChanges(session);
        var milliseconds = Stopwatch.GetElapsedTime(start).TotalMilliseconds;
        Log.Debug($"{code} of player {session.PlayerId}: {(answer.IsRefused ? answer.Refusal : "done")}, {milliseconds:0.0} ms");
    }

    /// <summary>Logging in and reconnecting are open to everybody, all other requests only to those who have logged in.</summary>
    private Answer AnswerTo(Session session, EOpCode code, NetMessage message)
    {
        var body = message.Values.GetValueOrDefault((byte)EOpCodeKey.Data) as byte[] ?? [];
        return code switch
        {
            EOpCode.RequestLoginCmd => OperationTable.Read<LoginRequest>(body) is { } request
                ? LogIn(session, request.Uid, request.Token, request.Channel, request.ClientStamp, isReconnecting: false)
                : Refusal.BadRequest,
            EOpCode.RequestReconnectionCmd => OperationTable.Read<ReconnectionRequest>(body) is { } request
                ? LogIn(session, request.Uid, request.Token, request.Channel, request.ClientStamp, isReconnecting: true)
                : Refusal.BadRequest,
            _ when session.PlayerId == 0 || message.Values.GetValueOrDefault((byte)EOpCodeKey.UserID) is not int id || id != session.PlayerId =>
                Refusal.Login,
            _ when !Protocol.Operations.TryGetValue(code, out var records) || records.Request is null => Refusal.BadRequest,
            _ => operations.Find(code) is { } operation ? Run(session, operation, body, message.Values) : Refusal.NotOpen,
        };
    }

    /// <summary>Sends bag and stage records after a reconnection: in the hub, the client takes only the attributes from the answer itself.</summary>
    private static void PushLostChanges(Session session)
    {
        session.Push(EOpCode.PushBackPackageCmd, session.Player.DevelopmentData.PackageData);
        session.Push(EOpCode.PushPveRecordsCmd, session.Player.PveRecords);
    }

    private Answer LogIn(Session session, string profile, string token, int channel, int stamp, bool isReconnecting)
    {
        if (profile == "" || channel != Protocol.Channel || !server.Keys.IsToken(profile, token)) return Refusal.Login;
        if (stamp != Protocol.ClientStamp) return Refusal.Version;
        Account? account = null;
        try
        {
            account = server.Accounts.Find(profile) ?? (isReconnecting ? null : server.Profiles.CreatePlayer(profile));
            if (account is null) return Refusal.Login;
            BringUpToDate(session, account);
            if (StoredTimes.CorrectFutureTimes(account))
            {
                Save(account);
                session.HasWrongTimes = true;
            }
            // After a reconnection the client takes only part of this answer. Tick then sends forgotten purchases, and notifies the client of the mail.
            if (!isReconnecting) DeliverForgotten(account);
            Bind(session, account.Id, isReconnecting);
            session.HasUnsentAttributes = session.HasNewDay = false;
            // The times of the town are in the part that the client does not take after a reconnection. Tick then lets it load the player again.
            session.HasWrongTimes &= isReconnecting;
            return Answer.With(account.Player);
        }
        catch (Exception exception)
        {
            Log.Fault(exception, "Login");
            if (account is not null) server.Accounts.Unload(account.Id);
            return StorageFault.RefusalOf(exception);
        }
    }

    /// <summary>Connects a session with its player and ends the player's older ones. Their client is notified, unless it has reconnected itself.</summary>
    private void Bind(Session session, int player, bool isReconnecting)
    {
        session.PlayerId = player;
        foreach (var other in sessions.Where(other => other.PlayerId == player && other != session).ToList())
        {
            sessions.Remove(other);
            other.Connection.Close(isReconnecting ? null : new NetMessage((byte)EOpCode.PushKicked));
        }
    }

    /// <summary>
    /// Runs an operation. Its changes are saved before the answer is sent, and dropped if it refuses or fails. The answer is saved with them, and returned when
    /// the client repeats the request.
    /// </summary>
    private Answer Run(Session session, Operation operation, byte[] body, IReadOnlyDictionary<byte, object> values)
    {
        try
        {
            var account = session.Account;
            BringUpToDate(session, account);
            if (!operation.IsChange) return operation.Run(session, body);

            var number = values.GetValueOrDefault((byte)EOpCodeKey.Number) as int?;
            if (number is not null && account.LastAnswer?.Number == number) return new Answer(Refusal.None, account.LastAnswer.Body, IsRepeated: true);
            // The client does not know whether the change was made, and only asks for its answer. There is none, so it was not made.
            if (values.ContainsKey((byte)EOpCodeKey.Again)) return Refusal.BadRequest;

            Answer answer = Refusal.Storage;
            var spent = Spent(account);
            server.File.RunInTransaction(() =>
            {
                answer = operation.Run(session, body);
                if (answer.IsRefused) return false;
                CountSpending(account, spent);
                if (number is not null) account.LastAnswer = new StoredAnswer { Number = number.Value, Body = answer.Body };
                server.Accounts.Save(account);
                return true;
            });
            if (answer.IsRefused) server.Accounts.Unload(session.PlayerId);
            return answer;
        }
        catch (Exception exception)
        {
            Log.Fault(exception, $"Request of player {session.PlayerId}");
            server.Accounts.Unload(session.PlayerId);
            return StorageFault.RefusalOf(exception);
        }
    }

    /// <summary>Applies new days and regained energy. A client whose clock is ahead gets the old day at first, and is notified of the new one.</summary>
    private void BringUpToDate(Session session, Account account)
    {
        session.HasUnsentAttributes |= ResourceRules.RegenerateEnergy(account.Player);
        if (!Rollover.IsDue(account)) return;
        Save(account, () => Rollover.BringUpToDate(account, server.Random));
        session.HasUnsentAttributes = session.HasNewDay = true;
    }

    /// <summary>Sends purchases by mail that were paid for but never collected. True when there were any.</summary>
    private bool DeliverForgotten(Account account)
    {
        if (OrderOperations.FindForgotten(server, account) is not { Count: > 0 } forgotten) return false;
        Save(account, () => OrderOperations.Send(server, account, forgotten));
        return true;
    }

    /// <summary>Saves a player. The change runs in the same transaction, so that what it writes to the file itself is kept only with the player.</summary>
    private void Save(Account account, Action? change = null) => server.File.RunInTransaction(() =>
    {
        change?.Invoke();
        server.Accounts.Save(account);
        return true;
    });

    private static (long Gold, long Gems) Spent(Account account)
    {
        var attributes = account.Player.UserAttributes;
        return ((long)attributes.GoldTotal - attributes.Gold, (long)attributes.GemTotal - attributes.Gem);
    }

    private static void CountSpending(Account account, (long Gold, long Gems) before)
    {
        var (gold, gems) = Spent(account);
        account.Count(TaskConditionType.TCT_Total_CostGold, gold - before.Gold);
        account.Count(TaskConditionType.TCT_Total_CostGem, gems - before.Gems);
    }
}
