using Engine;

namespace Core;

/// <summary>Where the game's files lie.</summary>
public static class ZPath
{
    private static string hotUpdatePath = "";

    /// <summary>The folder that holds the content.</summary>
    public static string ProjectPath => MakePathStandard(Path.GetFullPath(Path.Combine(ContentStore.Folder, "..")));

    public static string PackagePath => "packages";

    /// <summary>The user's own folder for this game.</summary>
    public static string PersistentDataPath { get; set; } =
        Path.Combine(Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData), "Fivefold");

    public static string LogPath => PersistentDataPath + "/logs";

    /// <summary>For content that came later; made when it is first asked for.</summary>
    public static string GetHotUpdatePath()
    {
        if (hotUpdatePath == "") ZDirectory.MakeDirectoryExist(hotUpdatePath = PersistentDataPath + "/update");
        return hotUpdatePath;
    }

    /// <summary>The content that came with the game, as a path or as a web address.</summary>
    public static string GetStreamingAssetsPath(bool forWWW = false) => (forWWW ? "file://" : "") + ContentStore.Folder;

    public static string MakePathStandard(string path) => path.Trim().Replace('\\', '/');
}
