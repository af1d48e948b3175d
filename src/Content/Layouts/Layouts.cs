namespace Content;

/// <summary>Windows and cells: their layouts lie beside their classes.</summary>
public static class Layouts
{
    public static void Pack(PackOutput output)
    {
        foreach (var file in Directory.EnumerateFiles(Project.Folder("src/Client"), "*.xml", SearchOption.AllDirectories))
        {
            var name = Path.GetFileNameWithoutExtension(file);
            if (name == "styles") output.Add(name, "data", "xml", File.ReadAllBytes(file));
            else output.AddTemplate(name, file);
        }
    }
}
