namespace Content;

/// <summary>The minds of all units that no player steers.</summary>
public static class Trees
{
    public static void Pack(PackOutput output)
    {
        foreach (var file in Directory.EnumerateFiles(output.Source, "*.json")) output.AddTree($"tree/{Path.GetFileNameWithoutExtension(file)}", file);
    }
}
