using Engine;

namespace Core;

/// <summary>Paths of the game's files.</summary>
public static class ZPath
{
    private static string hotUpdatePath = "";

    /// <summary>The parent folder of the content.</summary>
    public static string ProjectPath => MakePathStandard(Path.GetFullPath(Path.Combine(ContentStore.Folder, "..")));

    public static string PackagePath => "packages";

    /// <summary>Folder of this user for the game's data.</summary>
    public static string PersistentDataPath { get; set; } =
        Path.Combine(Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData), "Fivefold");

    public static string LogPath => PersistentDataPath + "/logs";

    /// <summary>Returns the folder for content that is downloaded later, and creates it on the first call.</summary>
    public static string GetHotUpdatePath()
    {
        if (hotUpdatePath == "") ZDirectory.MakeDirectoryExist(hotUpdatePath = PersistentDataPath + "/update");
        return hotUpdatePath;
    }

    /// <summary>Returns the folder of the content that came with the game, as a path or as a URL.</summary>
    public static string GetStreamingAssetsPath(bool forWWW = false) => (forWWW ? "file://" : "") + ContentStore.Folder;

    public static string MakePathStandard(string path) => path.Trim().Replace('\\', '/');
}
