namespace Content;

/// <summary>The looks that windows give to their pictures.</summary>
public static class MaterialFiles
{
    public static void Pack(PackOutput output)
    {
        foreach (var file in Directory.EnumerateFiles(output.Source, "*.xml"))
            output.AddTemplate($"material/{Path.GetFileNameWithoutExtension(file)}", file);
    }
}
