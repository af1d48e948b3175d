namespace Content;

/// <summary>Packs the materials, which change the look of pictures in windows and of units.</summary>
public static class MaterialFiles
{
    public static void Pack(PackOutput output)
    {
        foreach (var file in Directory.EnumerateFiles(output.Source, "*.xml"))
            output.AddTemplate($"material/{Path.GetFileNameWithoutExtension(file)}", file);
    }
}
