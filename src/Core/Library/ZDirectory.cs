/*
 * Wraps the base library's file calls for whole folders. DirectoryCopy handles one folder per call
 * and recurses into those below, whereas MoveTo lists the files first and rebuilds their relative
 * paths under the target. The methods with Safely in their names treat a missing folder as an
 * empty one. An exception from a single file ends a copy or move, and the files done so far stay
 * where they are.
 */
namespace Core;

/// <summary>Searches, copies, moves and empties folders.</summary>
public static class ZDirectory
{
    private const string AllFiles = "*";

    /// <summary>Copies the files of a folder that match a pattern and the condition.</summary>
    public static void DirectoryCopy(
        string from, string to, bool copySubDirs, string[]? patterns = null, Func<FileInfo, bool>? condition = null, bool overrideFile = false)
    {
        var source = new DirectoryInfo(from);
        if (!source.Exists) throw new DirectoryNotFoundException($"There is no folder {from}.");
        // With a target such as a/b for the source a, the recursion would meet its own output. The
        // source itself counts as within, too.
        if (IsWithin(Path.GetFullPath(to), source.FullName)) throw new ArgumentException($"{from} cannot be copied into itself.", nameof(to));

        MakeDirectoryExist(to);
        foreach (var file in (patterns ?? [AllFiles]).SelectMany(source.GetFiles))
        {
            // Without a condition the result is null, which is not false, so the file is copied.
            // An existing target makes CopyTo throw unless overrideFile is set.
            if (condition?.Invoke(file) != false) file.CopyTo(Path.Combine(to, file.Name), overrideFile);
        }
        if (!copySubDirs) return;
        foreach (var below in source.GetDirectories())
        {
            // Patterns and condition only filter files, so a subfolder is created in the target
            // even when nothing in it matches.
            DirectoryCopy(below.FullName, Path.Combine(to, below.Name), copySubDirs: true, patterns, condition, overrideFile);
        }
    }

    /// <summary>Moves the files of a folder that match a pattern and the condition. Existing files are replaced, which is logged as an error.</summary>
    public static void MoveTo(string from, string to, bool subDirs, string[]? patterns = null, Func<FileInfo, bool>? condition = null)
    {
        if (!Directory.Exists(from))
        {
            LogHelper.LogErrorFormat("There is no folder {0} to be moved.", from);
            return;
        }
        var depth = subDirs ? SearchOption.AllDirectories : SearchOption.TopDirectoryOnly;
        // The list is complete before the first move, so files that land below the source are not
        // found again. Distinct drops those that several patterns match, since they would be gone
        // at their second turn.
        string[] files = [.. (patterns ?? [AllFiles]).SelectMany(pattern => Directory.GetFiles(from, pattern, depth)).Distinct()];
        foreach (var file in files)
        {
            // Keeps the place below the source: moving a to b takes a/x/y.txt to b/x/y.txt.
            var target = Path.GetFullPath(Path.Combine(to, Path.GetRelativePath(from, file)));
            // A file that is its own target would otherwise be reported below as replacing itself.
            if (target == Path.GetFullPath(file) || condition?.Invoke(new FileInfo(file)) == false) continue;
            // Done per file, so only folders that receive something are created. The source
            // folders stay behind, even when emptied.
            MakeDirectoryExist(Path.GetDirectoryName(target)!);
            if (File.Exists(target)) LogHelper.LogErrorFormat("{0} takes the place of {1}.", file, target);
            File.Move(file, target, overwrite: true);
        }
    }

    public static void MakeDirectoryExist(string path) => Directory.CreateDirectory(path);

    public static FileInfo? GetFile(DirectoryInfo folder, string fileName, SearchOption option) =>
        folder.EnumerateFiles(fileName, option).FirstOrDefault();

    public static bool ContainsFile(DirectoryInfo folder, string fileName, SearchOption option) => GetFile(folder, fileName, option) is not null;

    public static DirectoryInfo? GetDirectory(DirectoryInfo folder, string dirName, SearchOption option) =>
        folder.EnumerateDirectories(dirName, option).FirstOrDefault();

    public static bool ContainsDirectory(DirectoryInfo folder, string dirName, SearchOption option) =>
        GetDirectory(folder, dirName, option) is not null;

    public static FileInfo[] GetFilesSafely(string path, string searchPattern, SearchOption searchOption) =>
        Directory.Exists(path) ? new DirectoryInfo(path).GetFiles(searchPattern, searchOption) : [];

    public static string[] GetFilePathsSafely(string path, string searchPattern, SearchOption searchOption) =>
        Directory.Exists(path) ? Directory.GetFiles(path, searchPattern, searchOption) : [];

    /// <summary>Whether there is no file in the folder, nor in its subfolders.</summary>
    public static bool IsDirectoryEmpty(string path) => GetFilePathsSafely(path, AllFiles, SearchOption.AllDirectories) is [];

    public static void DeleteDirectorySafely(string path)
    {
        if (Directory.Exists(path)) Directory.Delete(path, recursive: true);
    }

    /// <summary>Deletes all files and keeps the folders.</summary>
    public static void ClearDirectorySafely(string path)
    {
        // The paths are in an array before the first deletion, so deleting does not disturb the
        // search.
        foreach (var file in GetFilePathsSafely(path, AllFiles, SearchOption.AllDirectories)) File.Delete(file);
    }

    public static string Combine(params string[] parts) => ZPath.MakePathStandard(Path.Combine(parts));

    /// <summary>
    /// A bare file name and a root give an empty string as well, because GetDirectoryName returns
    /// "" for the one and null for the other.
    /// </summary>
    public static string GetPathParentFolder(string? path) => string.IsNullOrEmpty(path) ? "" : Path.GetDirectoryName(path) ?? "";

    /// <summary>
    /// Judges by the way from the folder to the path: "." and "x/y" lie within, ".." and "../x" do
    /// not. The separator is part of the test because a folder named "..x" may lie within. A rooted
    /// way means that no relative one exists, as between two Windows drives.
    /// </summary>
    private static bool IsWithin(string path, string folder) =>
        Path.GetRelativePath(folder, path) is var way && way != ".." && !way.StartsWith(".." + Path.DirectorySeparatorChar) && !Path.IsPathRooted(way);
}
