using Content;
using Engine;

namespace Tests;

/// <summary>Fonts, icons, effects, styles, layouts and pools as the game reads them, packed into a folder of the tests' own.</summary>
internal static class TestContent
{
    private static readonly Lazy<string> Folder = new(Pack);

    /// <summary>After Host.Reset: the content store begins anew there.</summary>
    public static void Use() => ContentStore.Folder = Folder.Value;

    private static string Pack()
    {
        var folder = Project.Folder("artifacts/tests-content");
        var tree = Project.Folder("tests/Tests/Client/Battle/leave.json");
        var own = new PackFolder("OfTests", output => PackOwn(output, tree), tree, Project.Folder("tests/Tests/TestContent.cs"));
        // What it says about the other folders, which are not packed here, does not matter.
        _ = new Packer(Project.Folder("src"), folder, [.. Program.Folders.Where(one => one.Name is "Fonts" or "Icons" or "Effects" or "Layouts" or "Pools"), own]).Run();
        return folder;
    }

    private static void PackOwn(PackOutput output, string tree)
    {
        output.AddTree("tree/leave", tree);
        output.Add("model/figure", "model", "glb", [.. AnimatorTests.ForeignFile()]);
        foreach (var sound in new[] { "snd/one", "snd/two", "music/one", "music/two", "music/three" })
            output.AddSound(sound, "wav", [0], 2, SoundChannel.Battle, loops: sound.StartsWith("music"));
    }
}
