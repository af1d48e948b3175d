using System.Collections.Concurrent;

namespace Engine;

/// <summary>Numbers for the names of animation states, parameters and material properties.</summary>
public static class NameHash
{
    private static readonly ConcurrentDictionary<int, string> Names = [];

    /// <summary>The same number for the same name in every run; 0 for no name.</summary>
    public static int Of(string? name)
    {
        if (string.IsNullOrEmpty(name)) return 0;
        var hash = 2166136261u;
        foreach (var letter in name) hash = (hash ^ letter) * 16777619u;
        Names.TryAdd((int)hash, name);
        return (int)hash;
    }

    /// <summary>For messages.</summary>
    public static string NameOf(int hash) => Names.TryGetValue(hash, out var name) ? name : hash.ToString();
}
