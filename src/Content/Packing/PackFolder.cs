using System.Security.Cryptography;

namespace Content;

/// <summary>A folder of src/Content, the method that packs it, and the other sources that the result depends on.</summary>
public sealed record PackFolder(string Name, Action<PackOutput> Pack, params string[] OtherSources)
{
    /// <summary>Whether the folder reads nothing that other folders have made. It is then packed in parallel to them.</summary>
    public bool StandsAlone { get; init; }

    /// <summary>
    /// Further sources that decide what every entry is like, such as the code that paints all pictures. When one changes, <see cref="PackOutput.Keep"/> keeps
    /// no entry of the last run.
    /// </summary>
    public string[] Tools { get; init; } = [];

    /// <summary>A hash of the folder itself and its tools.</summary>
    public string OwnState(string src) => StateOf(src, [$"Content/{Name}", .. Tools]);

    /// <summary>A hash of all sources that decide what is packed.</summary>
    public string WholeState(string src) =>
        StateOf(src, [$"Content/{Name}", "Content/Packing/PackOutput.cs", "Content/Packing/TemplateSource.cs", .. Tools, .. OtherSources]);

    private static string StateOf(string src, string[] sources)
    {
        using var hash = IncrementalHash.CreateHash(HashAlgorithmName.SHA256);
        foreach (var file in sources.SelectMany(source => FilesOf(src, source)).Order(StringComparer.Ordinal))
        {
            hash.AppendData(System.Text.Encoding.UTF8.GetBytes(Path.GetRelativePath(src, file)));
            hash.AppendData(File.ReadAllBytes(file));
            // The file was changed after the build, so this program still packs the old version. The mark makes the hash change once more with the next build.
            if (IsNewerThanProgram(src, file)) hash.AppendData([1]);
        }
        return Convert.ToHexStringLower(hash.GetHashAndReset());
    }

    /// <summary>Whether a code file was changed after its project was built. The project has the name of the first folder in src, such as Data.</summary>
    private static bool IsNewerThanProgram(string src, string file)
    {
        var program = Path.Combine(AppContext.BaseDirectory, $"{Path.GetRelativePath(src, file).Split(Path.DirectorySeparatorChar)[0]}.dll");
        return file.EndsWith(".cs") && File.Exists(program) && File.GetLastWriteTimeUtc(file) > File.GetLastWriteTimeUtc(program);
    }

    /// <summary>A file, a whole folder without its guides, or all files of a pattern in a folder and below.</summary>
    private static IEnumerable<string> FilesOf(string src, string source)
    {
        var path = Path.Combine(src, source);
        if (File.Exists(path)) return [path];
        var (folder, pattern) = source.Contains('*') ? (Path.GetDirectoryName(path), Path.GetFileName(path)) : (path, "*");
        return Directory.Exists(folder) ? Directory.EnumerateFiles(folder, pattern, SearchOption.AllDirectories).Where(file => !file.EndsWith(".md")) : [];
    }
}
