using System.Reflection;
using Client;
using Content;
using Core;
using Data;

namespace Tests;

/// <summary>Gives a test tables of its own rows; all others are empty. Before and after it, all managers and tables are made anew.</summary>
internal sealed class TestTables : IDisposable
{
    private static readonly Lazy<List<(string Name, byte[] Bytes)>> GameFiles = new(PackGame);

    private readonly Dictionary<string, byte[]> files = [];
    private readonly Func<string, byte[]?> read = TableFiles.Read;

    public TestTables()
    {
        ForgetAll();
        TableFiles.Read = name => files.GetValueOrDefault(name, TableFiles.Pack([], 7));
    }

    /// <summary>The tables that players get.</summary>
    public static TestTables OfTheGame()
    {
        var tables = new TestTables();
        foreach (var (name, file) in GameFiles.Value) tables.files[name] = file;
        GameConstants.Load();
        return tables;
    }

    public TestTables With<TRow>(params List<TRow> rows)
    {
        files[typeof(TRow).Name] = TableFiles.Pack(SerializeHelper.Serialize(new ConfigTableFile<TRow> { Rows = rows }), 7);
        return this;
    }

    public void Dispose()
    {
        ForgetAll();
        TableFiles.Read = read;
    }

    private static List<(string Name, byte[] Bytes)> PackGame()
    {
        void Fail(string place, string text) => throw new InvalidDataException($"{place}: {text}");
        var book = new TableBook(new Texts(Project.Folder("src/Content/Texts"), Fail), Fail);
        Tables.AddAll(book);
        return [.. book.Files];
    }

    /// <summary>Battles are fought without windows: one that another test has connected would wait for its player.</summary>
    public static void ForgetScreens()
    {
        foreach (var screen in typeof(BattleScreens).GetProperties()) screen.SetValue(null, null);
    }

    private static void ForgetAll()
    {
        ForgetScreens();
        foreach (var type in typeof(ItemConfigTable).Assembly.GetTypes().Concat(typeof(EntityManager).Assembly.GetTypes()))
        {
            if (type.IsAbstract || type.GetConstructor([]) is null || !type.IsClass) continue;
            var single = typeof(Singleton<>).MakeGenericType(type);
            if (type.IsSubclassOf(single)) single.GetField("instance", BindingFlags.Static | BindingFlags.NonPublic)!.SetValue(null, null);
        }
    }
}

/// <summary>A clock that stands until it is moved.</summary>
internal sealed class TestTime : TimeProvider, IDisposable
{
    public TestTime(DateTime serverTime)
    {
        Now = serverTime;
        TimeHelper.Source = this;
    }

    /// <summary>As the game's calendar shows it.</summary>
    public DateTime Now { get; set; }

    public override DateTimeOffset GetUtcNow() => new(DateTime.SpecifyKind(Now.AddHours(-8), DateTimeKind.Utc));

    public void Dispose() => TimeHelper.Source = System;
}
