using System.Text;
using System.Text.Json;
using System.Text.RegularExpressions;

namespace Content;

/// <summary>
/// Packs the shapes of all symbols, and the icons that are made of them. Icons are written as in layouts: symbol:tone@x,y,size, where position and size are
/// in percent.
/// </summary>
public static partial class Icons
{
    public static void Pack(PackOutput output)
    {
        output.Add(PackOutput.Symbols, "data", "txt", Shapes());
        foreach (var (address, icon) in ItemIcons.All.Concat(BattleIcons.All).Concat(SharedIcons.All)) output.AddIcon(address, icon);
    }

    /// <summary>Makes a text with one line for each symbol: its name and its path.</summary>
    private static byte[] Shapes()
    {
        using var package = JsonDocument.Parse(File.ReadAllBytes(Project.PackageFile("@iconify-json/game-icons/icons.json")));
        var lines = new StringBuilder();
        foreach (var icon in package.RootElement.GetProperty("icons").EnumerateObject())
            lines.Append($"{icon.Name} {PathData().Match(icon.Value.GetProperty("body").GetString()!).Groups[1].Value}\n");
        return Encoding.UTF8.GetBytes(lines.ToString());
    }

    [GeneratedRegex(" d=\"([^\"]+)\"")]
    private static partial Regex PathData();
}
