using Content;
using Engine;

namespace Tests;

/// <summary>Fonts, icons, effects, styles, layouts, pools and rigs as the game reads them, packed into a folder of the tests' own.</summary>
internal static class TestContent
{
    private static readonly Lazy<string> Folder = new(Pack);

    /// <summary>After Host.Reset: the content store begins anew there.</summary>
    public static void Use() => ContentStore.Folder = Folder.Value;

    private static string Pack()
    {
        var folder = Project.Folder("artifacts/tests-content");
        var tree = Project.Folder("tests/Tests/Client/Battle/leave.json");
        var page = Project.Folder("tests/Tests/Client/Ui/TestPage.xml");
        var own = new PackFolder("OfTests", output => PackOwn(output, tree, page), tree, page, Project.Folder("tests/Tests/TestContent.cs"));
        // What it says about the other folders, which are not packed here, does not matter.
        _ = new Packer(Project.Folder("src"), folder, [.. Program.Folders.Where(one => one.Name is "Fonts" or "Icons" or "Effects" or "Layouts" or "Pools" or "Rigs"), own]).Run();
        return folder;
    }

    private static void PackOwn(PackOutput output, string tree, string page)
    {
        output.AddTree("tree/leave", tree);
        output.AddTemplate("TestPage", page);
        output.Add("model/figure", "model", "glb", [.. AnimatorTests.ForeignFile()]);
        foreach (var sound in new[] { "snd/one", "snd/two", "music/one", "music/two", "music/three" })
            output.AddSound(sound, "wav", [0], 2, SoundChannel.Battle, loops: sound.StartsWith("music"));
    }
}
