using System.Collections.Concurrent;

namespace Engine;

/// <summary>Turns the names of animation states, parameters and shader values into numbers.</summary>
public static class NameHash
{
    private static readonly ConcurrentDictionary<int, string> Names = [];

    /// <summary>Returns the number of a name, its FNV-1a hash, which is the same in every run; 0 for an empty name.</summary>
    public static int Of(string? name)
    {
        if (string.IsNullOrEmpty(name)) return 0;
        var hash = 2166136261u;
        foreach (var letter in name) hash = (hash ^ letter) * 16777619u;
        Names.TryAdd((int)hash, name);
        return (int)hash;
    }

    /// <summary>Returns the name that belongs to a number. For an unknown one, returns the number as text.</summary>
    public static string NameOf(int hash) => Names.TryGetValue(hash, out var name) ? name : hash.ToString();
}
