namespace Content;

/// <summary>Packs the behaviour trees of all units that no player controls.</summary>
public static class Trees
{
    public static void Pack(PackOutput output)
    {
        foreach (var file in Directory.EnumerateFiles(output.Source, "*.json")) output.AddTree($"tree/{Path.GetFileNameWithoutExtension(file)}", file);
    }
}
