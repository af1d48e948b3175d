/*
 * Turns the XML layouts embedded in the assembly into screenshots. Each page name leads through
 * Open to Show, which parses the layout with Read and copies the template onto a new canvas. Open
 * fills the list page afterwards, then waits half a second. IconGallery calls Show directly and
 * fills the layout itself.
 */
using Engine;

namespace Desktop;

/// <summary>Screenshots of every style and control of the user interface, on a few pages.</summary>
internal static class Gallery
{
    /// <summary>
    /// Each name serves twice: "Texts" is read from Gallery/Texts.xml and gives the screenshot
    /// gallery-texts.
    /// </summary>
    private static readonly string[] Pages = ["Texts", "Surfaces", "Controls", "Settings", "Dialog", "Tasks", "Battle", "List"];

    public static IEnumerable<Screenshot> Screens => Pages.Select(page => new Screenshot($"gallery-{page.ToLowerInvariant()}", () => Open(page)));

    /// <summary>Opens one of the layouts in this folder, and nothing else.</summary>
    public static SceneObject Show(string page)
    {
        Scenes.Load(null);
        // Unknown keys come back unchanged, so the layouts can hold their texts directly.
        UI.Localise = key => key switch { "ui.on" => "On", "ui.off" => "Off", _ => key };
        var canvas = UIElement.New("Gallery");
        canvas.Object.Add(new UICanvas { OverPreviews = true });
        return Templates.Copy(Read(page), canvas);
    }

    private static IEnumerator<WaitFor?> Open(string page)
    {
        var window = Show(page);
        if (page == "List") Fill(window);
        yield return WaitFor.Seconds(0.5f);
    }

    private static SceneObject Read(string page)
    {
        var file = $"Gallery/{page}.xml";
        using var text = new StreamReader(typeof(Gallery).Assembly.GetManifestResourceStream(file)!);
        var (template, faults) = TemplateReader.Read(file, text.ReadToEnd());
        foreach (var fault in faults) Log.Error(fault.ToString());
        return template!;
    }

    /// <summary>Fills the list with 1,000 items.</summary>
    private static void Fill(SceneObject window)
    {
        string[] tones = ["divine", "mythic", "legendary", "epic", "rare", "fine", "common"];
        string[] icons = ["thor-hammer:steel", "winged-sword:gold", "crystal-wand:ice", "gem-pendant:red", "katana:red", "round-shield:gold",
            "health-potion:red"];
        var grid = window.GetAll<UIFlow>()[0].Transform;
        for (var i = 0; i < 1000; i++)
        {
            var cell = Templates.Copy(grid.Child(0).Object, grid);
            cell.Active = true;
            ((UIElement)cell.Transform).Tone = tones[Math.Min(6, i / 7)];
            cell.GetAll<UIImage>()[0].Picture = icons[i % icons.Length];
            cell.GetAll<UIText>()[0].Text = $"x{i + 1}";
        }
    }
}
