namespace Content;

/// <summary>Packs the cameras of the scene, of models in windows and of the interface.</summary>
public static class Rigs
{
    public static void Pack(PackOutput output)
    {
        foreach (var file in Directory.EnumerateFiles(output.Source, "*.xml")) output.AddTemplate($"rig/{Path.GetFileNameWithoutExtension(file)}", file);
    }
}
