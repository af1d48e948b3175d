using Engine;

namespace Content;

/// <summary>The result of packing a folder. It is stored beside the manifest for the next run.</summary>
public sealed class PackedFolder
{
    public required string Name { get; init; }

    /// <summary>Hash of its sources when it was packed. Empty after a fault, so that it is packed again.</summary>
    public required string State { get; set; }

    public List<ContentEntry> Entries { get; init; } = [];

    /// <summary>Hashes of the sources of entries that are slow to make, by address.</summary>
    public Dictionary<string, string> MadeFrom { get; init; } = [];

    /// <summary>Source files of templates and behaviour trees by address, for error messages.</summary>
    public Dictionary<string, string> Sources { get; init; } = [];

    public List<Need> Needs { get; init; } = [];

    /// <summary>Whether all its files are still as they were packed. An interrupted run can leave newer or incomplete ones.</summary>
    public bool IsIntact(string content) =>
        Entries.DistinctBy(entry => entry.File).AsParallel().All(entry => entry.IsWholeAt(Path.Combine(content, entry.File)));
}

/// <summary>An address that must exist, and where it is named: a row of a table or a line of a file.</summary>
public sealed record Need(string Address, string Place);
