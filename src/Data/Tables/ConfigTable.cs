using System.Runtime.InteropServices;
using Core;

namespace Data;

/// <summary>A table of the game's data. It is read from its file on first use. All callers share its rows, so nobody may change them.</summary>
public abstract class ConfigTable<TRow, TTable>(Func<TRow, long> keyOf) : Singleton<TTable>
    where TRow : class
    where TTable : class, new()
{
    private readonly Dictionary<long, int> index = [];
    private readonly Dictionary<int, (int Start, int Count)> groups = [];
    private List<TRow> rows = [];

    /// <summary>Whether the file has been read. If that fails, every further access tries again.</summary>
    public bool Loaded { get; private set; }

    public string FileName => typeof(TRow).Name;

    public long KeyOf(TRow row) => keyOf(row);

    /// <summary>Returns the table's own list, in the order of the file.</summary>
    public List<TRow> GetAll()
    {
        if (!Loaded) Load();
        return rows;
    }

    public TRow? Get(long key)
    {
        var all = GetAll();
        return index.TryGetValue(key, out var position) ? all[position] : null;
    }

    /// <summary>Returns the rows whose key begins with this number. In the file they follow each other.</summary>
    public ReadOnlySpan<TRow> GetGroup(int group)
    {
        var all = CollectionsMarshal.AsSpan(GetAll());
        if (!Loaded) return [];
        if (!groups.TryGetValue(group, out var range)) range = groups[group] = FindGroup(group);
        return all.Slice(range.Start, range.Count);
    }

    /// <summary>Calls the visitor for each row of a group until it returns false.</summary>
    public void ForEachInGroup(int group, RowVisitor visitor)
    {
        foreach (var row in GetGroup(group))
            if (!visitor(row)) return;
    }

    public delegate bool RowVisitor(TRow row);

    private (int Start, int Count) FindGroup(int group)
    {
        var first = PairKey((group, 0));
        var next = PairKey((group + 1, 0));
        var start = rows.FindIndex(row => keyOf(row) >= first);
        if (start < 0) return (rows.Count, 0);
        var end = rows.FindIndex(start, row => keyOf(row) >= next);
        return (start, (end < 0 ? rows.Count : end) - start);
    }

    private void Load()
    {
        if (TableFiles.Read(FileName) is not { Length: > 0 } file)
        {
            LogHelper.LogErrorFormat("The table {0} has no file.", FileName);
            return;
        }
        rows = SerializeHelper.Deserialize<ConfigTableFile<TRow>>(TableFiles.Unpack(file)).Rows;
        index.EnsureCapacity(rows.Count);
        for (var i = 0; i < rows.Count; i++)
        {
            ref var position = ref CollectionsMarshal.GetValueRefOrAddDefault(index, keyOf(rows[i]), out var isDuplicate);
            if (isDuplicate) LogHelper.LogErrorFormat("The table {0} has the key of row {1} twice.", FileName, i);
            position = i;
        }
        Loaded = true;
    }

    /// <summary>Combines two numbers, so that keys are in the order of the first number, and then of the second.</summary>
    protected static long PairKey((int First, int Second) key) => key.First * (1L << 32) + key.Second;
}
