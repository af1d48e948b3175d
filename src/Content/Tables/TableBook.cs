using System.Collections;
using Data;

namespace Content;

/// <summary>Collects the rows of all tables, sorted by their keys.</summary>
internal sealed class TableBook(Texts texts, Action<string, string> fault)
{
    /// <summary>The byte with which table files are XORed. Any value would do: the game finds it at the end of each file.</summary>
    private const byte FileKey = 0x5A;

    private readonly Dictionary<Type, IDictionary> tables = [];
    private readonly SortedDictionary<string, Func<byte[]>> files = new(StringComparer.Ordinal);

    public Texts Texts => texts;

    /// <summary>The files of all tables with their content.</summary>
    public IEnumerable<(string Name, byte[] Bytes)> Files => files.Select(file => (file.Key, file.Value()));

    /// <summary>Tables of the game that have no rows yet.</summary>
    public IEnumerable<string> Missing => TableFiles.Names.Except(files.Keys);

    /// <summary>Every table with its rows, by key.</summary>
    public IEnumerable<(Type Row, IEnumerable<KeyValuePair<long, object>> Rows)> AllRows =>
        from table in tables
        let keys = table.Value.Keys.Cast<long>()
        select (table.Key, keys.Zip(table.Value.Values.Cast<object>(), KeyValuePair.Create));

    public void Add<TRow, TTable>(ConfigTable<TRow, TTable> table, params IEnumerable<TRow> rows)
        where TRow : class
        where TTable : class, new()
    {
        var all = Rows<TRow>();
        AddFile(table.FileName, all.Values);
        foreach (var row in rows)
            if (!all.TryAdd(table.KeyOf(row), row)) fault($"{table.FileName} {KeyText(table.KeyOf(row))}", "stands twice");
    }

    /// <summary>Adds a file with these rows: a whole table, or rows that the game needs apart from their table.</summary>
    public void AddFile<TRow>(string name, IEnumerable<TRow> rows) where TRow : class =>
        files.TryAdd(name, () => TableFiles.Pack(SerializeHelper.Serialize(new ConfigTableFile<TRow> { Rows = [.. rows] }), FileKey));

    public SortedDictionary<long, TRow> Rows<TRow>()
    {
        if (!tables.TryGetValue(typeof(TRow), out var rows)) tables[typeof(TRow)] = rows = new SortedDictionary<long, TRow>();
        return (SortedDictionary<long, TRow>)rows;
    }

    public bool Has<TRow>(int id) => Rows<TRow>().ContainsKey(id);

    public bool Has<TRow>(int first, int second) => Rows<TRow>().ContainsKey(KeyOf(first, second));

    public static long KeyOf(int first, int second) => first * (1L << 32) + second;

    public static string KeyText(long key) => key >> 32 == 0 ? $"{key}" : $"({key >> 32}, {(int)key})";
}
