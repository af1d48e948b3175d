using Data;
using Engine;
using Server;
using Xunit;

namespace Tests;

/// <summary>A server with the game's own tables, a clock that the test moves, and clients that talk to it.</summary>
internal sealed class ServerFixture : IDisposable
{
    private readonly TestTables tables = TestTables.OfTheGame();

    public readonly TestTime Time = new(new DateTime(2024, 5, 1, 12, 0, 0));

    /// <summary>Folder in which the players are stored. Without one they are gone when the server ends.</summary>
    public string? Folder { get; }

    public GameServer Server { get; private set; }

    public ServerFixture(Transport? transport = null, string? folder = null)
    {
        Host.Reset();
        Transport.Current = transport ?? new MemoryTransport();
        Log.Sink = (level, text) => LogLines.Add($"{level}: {text}");
        NameRules.BlockedWords = ["scoundrel"];
        Folder = folder;
        Server = Start();
    }

    public readonly List<string> LogLines = [];

    public void Dispose()
    {
        Server.Dispose();
        Time.Dispose();
        tables.Dispose();
    }

    public void Restart()
    {
        Server.Dispose();
        Server = Start();
    }

    /// <summary>Creates a player and logs him in.</summary>
    public TestClient Join(string name = "Ann", bool isAdvanced = false)
    {
        var client = new TestClient(this);
        client.Choose("", name, isAdvanced);
        client.LogIn();
        return client;
    }

    public void RunUntil(Func<bool> condition, string description, params ReadOnlySpan<Connection> connections)
    {
        var end = DateTime.UtcNow.AddSeconds(30);
        while (!condition())
        {
            Assert.True(DateTime.UtcNow < end, $"Waited in vain for: {description}. {string.Join('\n', LogLines.TakeLast(3))}");
            Server.Poll();
            foreach (var connection in connections) connection.Poll();
            if (Transport.Current is UdpTransport) Thread.Sleep(1);
        }
    }

    private GameServer Start() => GameServer.Start("127.0.0.1", 0, Folder)!;
}
