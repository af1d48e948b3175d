using Content;
using Engine;

namespace Tests;

/// <summary>Fonts, icons, styles, layouts and pools as the game reads them, packed into a folder of the tests' own.</summary>
internal static class TestContent
{
    private static readonly Lazy<string> Folder = new(Pack);

    /// <summary>After Host.Reset: the content store begins anew there.</summary>
    public static void Use() => ContentStore.Folder = Folder.Value;

    private static string Pack()
    {
        var folder = Project.Folder("artifacts/tests-content");
        var tree = Project.Folder("tests/Tests/Client/Battle/leave.json");
        var own = new PackFolder("OfTests", output => output.AddTree("tree/leave", tree), tree);
        // What it says about the other folders, which are not packed here, does not matter.
        _ = new Packer(Project.Folder("src"), folder, [.. Program.Folders.Where(one => one.Name is "Fonts" or "Icons" or "Layouts" or "Pools"), own]).Run();
        return folder;
    }
}
