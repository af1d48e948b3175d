using Client;
using Data;
using Engine;
using Server;
using Xunit;

namespace Tests;

/// <summary>
/// Makes each change of the player four times: undisturbed, with a connection that breaks before the server gets the request or after it has stored the change,
/// and with a server that ends before its answer arrives. The player must always have the same in the end, and have seen all that he has won.
/// </summary>
public abstract class ChangeTests
{
    /// <summary>Seconds for which the game goes on after the change. The slowest window, the wheel of fortune, shows its prize after 8.</summary>
    private const float ShowTime = 10;

    private enum Trouble
    {
        None,
        RequestIsLost,
        AnswerIsLost,
        ServerEnds,
    }

    /// <summary>Throws if two cases have the same name: only the first of them would be tried.</summary>
    private protected static TheoryData<string> NamesOf(ChangeCase[] cases) => [.. cases.ToDictionary(static change => change.Name).Keys];

    private protected static void Check(ChangeCase[] cases, string name)
    {
        var change = cases.Single(change => change.Name == name);
        var expected = Play(change, Trouble.None);
        foreach (var trouble in new[] { Trouble.RequestIsLost, Trouble.AnswerIsLost, Trouble.ServerEnds })
        {
            var outcome = Play(change, trouble);
            Assert.True(expected.Shown == outcome.Shown, $"{outcome.Circumstances}: the player saw '{outcome.Shown}' instead of '{expected.Shown}'.");
            Assert.True(expected.Account == outcome.Account, $"{outcome.Circumstances}:\n{StoredText.FindDifference(expected.Account, outcome.Account)}");
        }
    }

    /// <returns>The player as the server has stored him, everything that the windows have shown him, and what has happened to the request.</returns>
    private static (string Account, string Shown, string Circumstances) Play(ChangeCase change, Trouble trouble)
    {
        var folder = trouble == Trouble.ServerEnds ? Directory.CreateTempSubdirectory("fivefold").FullName : null;
        using var time = new TestTime(new DateTime(2024, 10, 30, 12, 0, 0));
        Rand.Seed(1);
        try
        {
            using var game = new GameRun(folder);
            game.LogIn("Ann", isNew: true);
            BattleWindows.Init();
            MainScript.Instance!.OpenGuide = false;
            GameRun.ChangeBoth(static player => player.UserAttributes.RollSeed = 1);
            change.Prepare(game);
            game.Run(1);
            var shown = new SortedSet<string>();
            Rand.Seed(1);
            LocalServer.Running!.Random = new Rand(1);
            var circumstances = $"{change.Name}, {trouble}";
            var isCaused = Cause(trouble, change.Code, whenQueried: () =>
                circumstances = $"{change.Name}, {trouble}, sent as a query (which may be carried out twice: use {nameof(UIHelper.ChangePlayer)})");
            change.Press(game);
            game.RunUntil(isCaused, $"{change.Name}, {trouble}", 60);
            if (trouble == Trouble.ServerEnds) LogInAgain(game);
            for (var passed = 0f; passed < ShowTime; passed += 0.1f)
            {
                game.Run(0.1f);
                NoteShown(shown);
            }
            Assert.False(Window<ErrorWnd>.Exist, $"{change.Name}, {trouble}: {Window<ErrorWnd>.Instance?.TextContent.Text}");
            // During a battle, new requests wait for its end.
            Assert.False(ClientNetworkManager.Instance.IsWaiting && !NetworkFacade.IsOfflineMode(), $"{change.Name}, {trouble}: a request was never answered.");
            GameRun.AssertAgreement(circumstances);
            AssertSameRecords();
            return (Describe(GameRun.Account), string.Join("; ", shown), circumstances);
        }
        finally
        {
            if (folder is not null) Directory.Delete(folder, true);
        }
    }

    /// <summary>Lets the trouble happen when the request or its answer is sent. Returns whether it has happened.</summary>
    private static Func<bool> Cause(Trouble trouble, EOpCode code, Action whenQueried)
    {
        var net = (MemoryTransport)Transport.Current;
        var isCaused = false;
        net.Sent = message =>
        {
            // Only requests say which player sends them.
            var isRequest = message.Values.ContainsKey((byte)EOpCodeKey.UserID);
            // Changes have a number, by which the server recognises them when they are repeated.
            if (isRequest && message.Code == (byte)code && !message.Values.ContainsKey((byte)EOpCodeKey.Number)) whenQueried();
            if (isCaused || message.Code != (byte)code || isRequest != (trouble == Trouble.RequestIsLost)) return;
            isCaused = true;
            if (trouble != Trouble.None) net.Drop();
        };
        var poll = Host.BeforeMessages!;
        Host.BeforeMessages = () =>
        {
            poll();
            if (!isCaused || trouble != Trouble.ServerEnds) return;
            LocalServer.Stop();
            Host.BeforeMessages = poll;
        };
        return () => isCaused;
    }

    /// <summary>The new server does not know the player's login, so the game leads him to the title page.</summary>
    private static void LogInAgain(GameRun game)
    {
        game.RunUntil(() => Window<ErrorWnd>.Exist, "the reason to log in");
        game.Click("ButtonConfirm");
        game.RunUntil(() => BaseLevel.Instance is LoginLevel, "the title page");
        game.LogIn("Ann", isNew: false);
    }

    /// <summary>Asserts that client and server have the same records beside the player: those of gifts and attempts, and of events whose entrances are open.</summary>
    private static void AssertSameRecords()
    {
        var records = ActivityDataManager.Instance;
        if (records.ActivityStates.States.Count > 0) Assert.Equal(StoredText.Write(GameRun.Account.Activities), StoredText.Write(records.ActivityStates));
        foreach (var gameEvent in GameEvents.All.Where(static gameEvent => gameEvent.RecordOf is not null && NamedWindow.IsOpen(gameEvent.Window)))
            Assert.Equal(StoredText.Write(gameEvent.RecordOf!(GameRun.Account.Events)), StoredText.Write(records.RecordOf(gameEvent)!));
    }

    private static void NoteShown(SortedSet<string> shown)
    {
        if (Window<RewardWnd>.Instance is { } rewards) shown.Add($"rewards {Describe(rewards.RewardItem)}");
        if (Window<ChestWnd>.Instance is { } chest) shown.Add($"chest {Describe(chest.RewardItem)}");
        // After a new login, the rewards of a battle are shown without its result.
        if (WindowManager.OpenWindows.OfType<BattleResultWnd>().SingleOrDefault()?.RewardItem is { } won && won.ShownCells().Any())
            shown.Add($"rewards {Describe(won)}");
    }

    private static string Describe(RewardItem cells) => string.Join(", ", cells.ShownCells().Select(cell => $"{cell.Reward}"));

    private static string Describe(Account account)
    {
        var copy = SerializeHelper.DeepCopy(account);
        copy.LastAnswer = null;
        return StoredText.Write(copy);
    }
}
