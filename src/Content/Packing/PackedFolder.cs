using Engine;

namespace Content;

/// <summary>What came out of a folder of the sources when it was last packed; kept beside the manifest.</summary>
public sealed class PackedFolder
{
    public required string Name { get; init; }

    /// <summary>The state of its sources then; empty after a fault.</summary>
    public required string State { get; set; }

    public List<ContentEntry> Entries { get; init; } = [];

    /// <summary>For things that are slow to make: what each was made from.</summary>
    public Dictionary<string, string> MadeFrom { get; init; } = [];

    /// <summary>For messages: the source file of a template.</summary>
    public Dictionary<string, string> Sources { get; init; } = [];

    public List<Need> Needs { get; init; } = [];

    /// <summary>Its files are still as they were packed. A run that was interrupted leaves others, or half of one.</summary>
    public bool IsWhole(string content) => Entries.DistinctBy(entry => entry.File).AsParallel().All(entry => entry.IsWholeAt(Path.Combine(content, entry.File)));
}

/// <summary>An address that must exist, and the place that names it.</summary>
public sealed record Need(string Address, string Place);
