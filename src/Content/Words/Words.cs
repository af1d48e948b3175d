namespace Content;

/// <summary>Packs text files that the game reads as a whole.</summary>
public static class Words
{
    public static void Pack(PackOutput output)
    {
        output.Add(Data.NameRules.WordsAddress, "data", "txt", File.ReadAllBytes(Path.Combine(output.Source, "blocked.txt")));

        // The announcement on the title page, unless a setting names a web address for it.
        output.Add("data/announcement", "data", "json", File.ReadAllBytes(Path.Combine(output.Source, "announcement.json")));
    }
}
