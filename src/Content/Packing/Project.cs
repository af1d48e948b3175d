namespace Content;

/// <summary>Where the sources lie.</summary>
public static class Project
{
    private static readonly string Root = FindRoot();

    /// <summary>A path below the top of the project.</summary>
    public static string Folder(string path) => Path.Combine(Root, path);

    /// <summary>A file of an npm package, such as "@iconify-json/game-icons/icons.json".</summary>
    public static string PackageFile(string path) => Path.Combine(Root, "node_modules", path);

    private static string FindRoot()
    {
        for (var place = new DirectoryInfo(AppContext.BaseDirectory); place is not null; place = place.Parent)
        {
            if (File.Exists(Path.Combine(place.FullName, "Fivefold.slnx"))) return place.FullName;
        }
        throw new DirectoryNotFoundException("The packer runs inside the project's folder only.");
    }
}
