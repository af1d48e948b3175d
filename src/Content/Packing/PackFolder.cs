using System.Security.Cryptography;

namespace Content;

/// <summary>A folder of the sources, what packs it, and the other sources that its result depends on.</summary>
public sealed record PackFolder(string Name, Action<PackOutput> Pack, params string[] OtherSources)
{
    /// <summary>Takes long and reads nothing that other folders made: it is packed beside them.</summary>
    public bool StandsAlone { get; init; }

    /// <summary>Further sources that slow things are made with: once these change, nothing is kept from the last run.</summary>
    public string[] Tools { get; init; } = [];

    /// <summary>The same as long as nothing changed in the folder itself and in its tools.</summary>
    public string OwnState(string src) => StateOf(src, [$"Content/{Name}", .. Tools]);

    /// <summary>The same as long as nothing changed that decides what comes out.</summary>
    public string WholeState(string src) => StateOf(src, [$"Content/{Name}", "Content/Packing/PackOutput.cs", .. Tools, .. OtherSources]);

    private static string StateOf(string src, string[] sources)
    {
        using var hash = IncrementalHash.CreateHash(HashAlgorithmName.SHA256);
        foreach (var file in sources.SelectMany(source => FilesOf(src, source)).Order(StringComparer.Ordinal))
        {
            hash.AppendData(System.Text.Encoding.UTF8.GetBytes(Path.GetRelativePath(src, file)));
            hash.AppendData(File.ReadAllBytes(file));
            // What this program packs is not yet what the file says: once it is built anew, that counts as a change.
            if (IsNewerThanProgram(src, file)) hash.AppendData([1]);
        }
        return Convert.ToHexStringLower(hash.GetHashAndReset());
    }

    /// <summary>Code that was changed after its project was built: "Data" for all in src/Data.</summary>
    private static bool IsNewerThanProgram(string src, string file)
    {
        var program = Path.Combine(AppContext.BaseDirectory, $"{Path.GetRelativePath(src, file).Split(Path.DirectorySeparatorChar)[0]}.dll");
        return file.EndsWith(".cs") && File.Exists(program) && File.GetLastWriteTimeUtc(file) > File.GetLastWriteTimeUtc(program);
    }

    /// <summary>A file, a whole folder, or all files of a pattern in a folder and below.</summary>
    private static IEnumerable<string> FilesOf(string src, string source)
    {
        var path = Path.Combine(src, source);
        if (File.Exists(path)) return [path];
        var (folder, pattern) = source.Contains('*') ? (Path.GetDirectoryName(path), Path.GetFileName(path)) : (path, "*");
        return Directory.Exists(folder) ? Directory.EnumerateFiles(folder, pattern, SearchOption.AllDirectories) : [];
    }
}
