using Data;
using Microsoft.Data.Sqlite;
using Server;
using Xunit;
using static Data.EOpCode;

namespace Tests;

public sealed class StorageTests : IDisposable
{
    private readonly string folder = Path.Combine(Directory.CreateTempSubdirectory("fivefold").FullName, "players");

    private string PlayersFile => Path.Combine(folder, "players.db");

    public void Dispose() => Directory.Delete(Path.GetDirectoryName(folder)!, true);

    [Fact]
    public void A_killed_server_has_kept_what_it_answered()
    {
        using var game = new ServedGame(folder: folder);
        var ann = game.Join();
        for (var lesson = 1; lesson < 20; lesson++) Assert.Equal("", ann.Try(RequestCompletedGuideCmd, new CompletedGuideRequest(lesson)));

        // The files as a killed process leaves them.
        var left = Directory.CreateDirectory(Path.Combine(folder, "left")).FullName;
        foreach (var file in new[] { "players.db", "players.db-wal" }) File.Copy(Path.Combine(folder, file), Path.Combine(left, file));
        using var players = PlayerFile.Open(left);
        Assert.Equal((1 << 20) - 2, new Accounts(players).Find(ann.Profile)!.Player.GuideProgress.Flags);

        // Nobody else writes to the file of a server that runs.
        Assert.Throws<SqliteException>(() => PlayerFile.Open(folder));
        if (!OperatingSystem.IsWindows()) Assert.Equal("rwx------", Mode(File.GetUnixFileMode(folder)));
    }

    [Fact]
    public void A_damaged_file_gives_way_to_its_copy()
    {
        using var game = new ServedGame(folder: folder);
        var ann = game.Join();
        game.Restart();
        game.Server.Dispose();
        File.WriteAllBytes(PlayersFile, new byte[5000]);
        game.Restart();
        Assert.Equal($"{ann.Profile}\tAnn", ann.AskProfiles(Engine.ProfileCode.List).GetText(1));
        Assert.Single(Directory.GetFiles(folder, "*.damaged-*"));

        // A single broken record comes from the copy, too.
        game.Server.File.Run("UPDATE players SET record = x'FFFF'");
        ann.Choose(ann.Profile);
        ann.Connect();
        ann.LogIn();
        Assert.Equal(5000, ann.Player.UserAttributes.Gold);
    }

    [Fact]
    public void A_full_disk_refuses_changes_and_nothing_else()
    {
        using var game = new ServedGame(folder: folder);
        var ann = game.Join();
        game.Server.File.Run("CREATE TRIGGER full BEFORE UPDATE ON players BEGIN SELECT RAISE(FAIL, 'disk full'); END");
        Assert.Equal(Refusal.Storage, ann.Try(RequestCompletedGuideCmd, new CompletedGuideRequest(1)));
        Assert.Equal("", ann.Try(RequestRedPointCmd, new RedPointRequest()));
        ann.Reconnect();
        Assert.Equal(0, ann.Player.GuideProgress.Flags);
        game.Server.File.Run("DROP TRIGGER full");
        Assert.Equal("", ann.Try(RequestCompletedGuideCmd, new CompletedGuideRequest(1)));
    }

    private static string Mode(UnixFileMode mode) =>
        string.Concat("rwxrwxrwx".Select((sign, i) => ((int)mode >> (8 - i) & 1) == 1 ? sign : '-'));
}
