namespace Content;

/// <summary>The shapes of all icons, and which of them stands for what.</summary>
public static class Icons
{
    public static void Pack(PackOutput output)
    {
        output.Add(PackOutput.Symbols, "data", "json", File.ReadAllBytes(Project.PackageFile("@iconify-json/game-icons/icons.json")));
    }
}
