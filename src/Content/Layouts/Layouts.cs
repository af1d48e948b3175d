using System.Reflection;
using System.Text.RegularExpressions;
using Engine;

namespace Content;

/// <summary>Packs and checks the layouts of windows and cells, which are in src/Client beside their classes.</summary>
public static partial class Layouts
{
    private static readonly Type[] Classes = Assembly.Load("Client").GetTypes();
    private static readonly HashSet<string?> Names = [.. Files().Select(Path.GetFileNameWithoutExtension)];

    public static void Pack(PackOutput output)
    {
        foreach (var file in Files())
        {
            var name = Path.GetFileNameWithoutExtension(file);
            if (name == "styles") output.Add(name, "data", "xml", File.ReadAllBytes(file));
            else output.AddTemplate(name, file);
        }
    }

    /// <summary>
    /// Reads every layout as the game does and returns what is wrong: unknown names, missing texts, and handlers that the class does not have. Fields without
    /// an element are only printed, since some stay empty on purpose.
    /// </summary>
    public static List<string> Check()
    {
        TemplateReader.Register(Assembly.Load("Client"));
        var wrong = new List<string>();
        var texts = new Texts(Project.FullPath("src/Content/Texts"), static (_, _) => { });
        foreach (var file in Files().Where(file => Path.GetFileName(file) != "styles.xml"))
        {
            var layout = File.ReadAllText(file);
            var (template, faults) = TemplateReader.Read(file, layout, ClassOf(Path.GetFileNameWithoutExtension(file)));
            wrong.AddRange(faults.Select(fault => fault.ToString()));
            var missingTexts = TextKey.Matches(layout).Select(key => key.Value).Where(key => !texts.Has(key));
            wrong.AddRange(missingTexts.Select(key => $"{file}: there is no text '{key}'"));
            if (template is not null && TemplateReader.Unbound(template) is { Count: > 0 } fields)
                Console.WriteLine($"{file}: no element for {string.Join(", ", fields)}");
        }
        return wrong;
    }

    /// <summary>
    /// Returns the class for which a layout is checked. If several classes share the layout of an abstract one, this is one of them; null if the layout belongs
    /// to a single class.
    /// </summary>
    public static string? ClassOf(string name)
    {
        return Array.Find(Classes, type => type.Name == name) is { IsAbstract: true } family
            ? Array.Find(Classes, type => !type.IsAbstract && type.IsSubclassOf(family) && LayoutOf(type) == family)?.Name
            : null;

        static Type? LayoutOf(Type? type) => type is null || Names.Contains(type.Name) ? type : LayoutOf(type.BaseType);
    }

    /// <summary>Finds keys of texts, such as "shop.price", in the attributes named text.</summary>
    [GeneratedRegex("""(?<= text=")[a-z][\w-]*(\.[\w-]+)+(?=")""")]
    private static partial Regex TextKey { get; }

    private static IEnumerable<string> Files() =>
        Directory.EnumerateFiles(Project.FullPath("src/Client"), "*.xml", SearchOption.AllDirectories).Order(StringComparer.Ordinal);
}
