namespace Content;

/// <summary>Templates of what battles put into the scene; pools keep most of it.</summary>
public static class Pools
{
    public static void Pack(PackOutput output)
    {
        foreach (var file in Directory.EnumerateFiles(Project.Folder("src/Content/Pools"), "*.xml"))
            output.AddTemplate("pool/" + Path.GetFileNameWithoutExtension(file), file);
    }
}
