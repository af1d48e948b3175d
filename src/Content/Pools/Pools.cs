namespace Content;

/// <summary>Templates of what the game keeps in pools.</summary>
public static class Pools
{
    public static void Pack(PackOutput output)
    {
        foreach (var file in Directory.EnumerateFiles(Project.Folder("src/Content/Pools"), "*.xml"))
            output.AddTemplate("pool/" + Path.GetFileNameWithoutExtension(file), file);
    }
}
