using System.Diagnostics;

namespace Content;

/// <summary>Finds the files of the project and of its npm packages.</summary>
public static class Project
{
    private static readonly string Root = FindRoot();

    /// <summary>Returns the full path of a file or folder of the project.</summary>
    public static string FullPath(string path) => Path.Combine(Root, path);

    /// <summary>
    /// Returns the path of a file in an npm package, such as "@iconify-json/game-icons/icons.json". Installs the packages when they are missing.
    /// </summary>
    public static string PackageFile(string path)
    {
        var file = Path.Combine(Root, "node_modules", path);
        if (!File.Exists(file)) FetchPackages();
        return file;
    }

    private static void FetchPackages()
    {
        var npm = OperatingSystem.IsWindows() ? "npm.cmd" : "npm";
        using var process = Process.Start(new ProcessStartInfo(npm, "ci --ignore-scripts --no-audit --no-fund") { WorkingDirectory = Root })!;
        process.WaitForExit();
        if (process.ExitCode != 0) throw new InvalidOperationException($"'{npm} ci' failed: icons and fonts come from its packages.");
    }

    private static string FindRoot()
    {
        for (var folder = new DirectoryInfo(AppContext.BaseDirectory); folder is not null; folder = folder.Parent)
        {
            if (File.Exists(Path.Combine(folder.FullName, "Fivefold.slnx"))) return folder.FullName;
        }
        throw new DirectoryNotFoundException("The packer runs inside the project's folder only.");
    }
}
