namespace Content;

/// <summary>Plain texts that the game reads as a whole.</summary>
public static class Words
{
    public static void Pack(PackOutput output)
    {
        output.Add(Data.NameRules.WordsAddress, "data", "txt", File.ReadAllBytes(Path.Combine(output.Source, "blocked.txt")));

        // What the title page shows until a setting names a web address for it.
        output.Add("data/announcement", "data", "json", File.ReadAllBytes(Path.Combine(output.Source, "announcement.json")));
    }
}
