namespace Content;

/// <summary>The cameras of the world and of the preview models.</summary>
public static class Rigs
{
    public static void Pack(PackOutput output)
    {
        foreach (var file in Directory.EnumerateFiles(output.Source, "*.xml")) output.AddTemplate($"rig/{Path.GetFileNameWithoutExtension(file)}", file);
    }
}
