/*
 * Chooses the data folder, loads content and constants, starts the server and polls it until a
 * signal arrives. The log is set up before anything that may fail on files or the network. The
 * exit code is 0 after a stop by signal and 1 after wrong arguments or a failed start.
 */
using System.Runtime.InteropServices;

namespace Server;

/// <summary>Runs the server without a game until it is stopped. Several games can use it, also from other machines.</summary>
internal static class Program
{
    public static int Main(string[] args)
    {
        // Only no arguments at all, or --data with exactly one value, get past this; --data alone
        // does not.
        if (args is not ([] or ["--data", _]))
        {
            Console.Error.WriteLine("--data DIR    keeps players there; the server knows nothing else");
            return 1;
        }
        Device.DataFolder = args is [_, var folder] ? Path.GetFullPath(folder) : Device.UserFolder;
        LogFile.Use(Device.DataFolder);
        try
        {
            ContentStore.Open();
            GameConstants.Load();
            using var server = GameServer.Start(GameConstants.ServerHost, GameConstants.ServerPort, LocalServer.FolderOf(Device.DataFolder));
            if (server is not null) return Run(server);
            Console.Error.WriteLine(
                $"No server can start at {GameConstants.ServerHost}:{GameConstants.ServerPort}: another one runs there, or it is no address of this machine.");
        }
        catch (Exception exception) when (StorageFault.RefusalOf(exception) == Refusal.Running)
        {
            Console.Error.WriteLine($"A game or server that runs already keeps the players of {Device.DataFolder}.");
        }
        catch (Exception exception) when (exception is InvalidDataException or NewerPlayersException or IOException or UnauthorizedAccessException
            or Microsoft.Data.Sqlite.SqliteException)
        {
            Console.Error.WriteLine(exception.Message);
        }
        // Reached when Start returned null or a caught exception was reported.
        return 1;
    }

    private static int Run(GameServer server)
    {
        var isStopped = false;
        using var interrupt = PosixSignalRegistration.Create(PosixSignal.SIGINT, Stop);
        using var terminate = PosixSignalRegistration.Create(PosixSignal.SIGTERM, Stop);
        Console.WriteLine($"The server runs at {GameConstants.ServerHost}:{server.Port}. Ctrl+C ends it.");
        // The pause of at least a millisecond keeps an idle server from occupying a whole core.
        while (!isStopped)
        {
            server.Poll();
            Thread.Sleep(1);
        }
        return 0;

        // Cancel suppresses the default end of the process, so that the loop can finish and Main
        // disposes the server.
        void Stop(PosixSignalContext signal) => signal.Cancel = isStopped = true;
    }
}
