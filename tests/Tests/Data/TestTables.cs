using System.Reflection;
using Client;
using Content;
using Core;
using Data;

namespace Tests;

/// <summary>
/// Replaces the game's tables by rows that the test provides; all other tables are empty. Resets all managers and tables before and after the test.
/// </summary>
internal sealed class TestTables : IDisposable
{
    private static readonly Lazy<List<(string Name, byte[] Bytes)>> GameFiles = new(PackGame);

    private readonly Dictionary<string, byte[]> files = [];
    private readonly Func<string, byte[]?> read = TableFiles.Read;

    public TestTables()
    {
        ResetAll();
        TableFiles.Read = name => files.GetValueOrDefault(name, TableFiles.Pack([], key: 7));
    }

    /// <summary>All tables with the rows of the game.</summary>
    public static TestTables OfTheGame()
    {
        var tables = new TestTables();
        foreach (var (name, file) in GameFiles.Value) tables.files[name] = file;
        GameConstants.Load();
        return tables;
    }

    public TestTables With<TRow>(params List<TRow> rows)
    {
        files[typeof(TRow).Name] = TableFiles.Pack(SerializeHelper.Serialize(new ConfigTableFile<TRow> { Rows = rows }), key: 7);
        return this;
    }

    public void Dispose()
    {
        ResetAll();
        TableFiles.Read = read;
    }

    private static List<(string Name, byte[] Bytes)> PackGame()
    {
        void Fail(string location, string text) => throw new InvalidDataException($"{location}: {text}");
        var book = new TableBook(new Texts(Project.FullPath("src/Content/Texts"), Fail), Fail);
        Tables.AddAll(book);
        return [.. book.Files];
    }

    /// <summary>Removes the handlers that open the windows of battles. One that an earlier test has left would wait for its player.</summary>
    public static void ResetBattleUI()
    {
        foreach (var screen in typeof(BattleUI).GetProperties()) screen.SetValue(null, null);
    }

    private static void ResetAll()
    {
        ResetBattleUI();
        foreach (var type in typeof(ItemConfigTable).Assembly.GetTypes().Concat(typeof(EntityManager).Assembly.GetTypes()))
        {
            if (type.IsAbstract || type.GetConstructor([]) is null || !type.IsClass) continue;
            var single = typeof(Singleton<>).MakeGenericType(type);
            if (type.IsSubclassOf(single)) single.GetField("instance", BindingFlags.Static | BindingFlags.NonPublic)!.SetValue(null, null);
        }
    }
}

/// <summary>A clock that moves only when the test sets it.</summary>
internal sealed class TestTime : TimeProvider, IDisposable
{
    public TestTime(DateTime serverTime)
    {
        Now = serverTime;
        TimeHelper.Source = this;
    }

    /// <summary>Time of the game's calendar, which is 8 hours ahead of UTC.</summary>
    public DateTime Now { get; set; }

    public override DateTimeOffset GetUtcNow() => new(DateTime.SpecifyKind(Now - TimeHelper.Offset, DateTimeKind.Utc));

    public void Dispose() => TimeHelper.Source = System;
}
