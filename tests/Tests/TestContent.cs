using Content;
using Engine;

namespace Tests;

/// <summary>Packs the game's content for the tests into a folder of its own, without the models, pictures and sounds that take long to make.</summary>
internal static class TestContent
{
    private static readonly string[] Folders = ["Fonts", "Icons", "Effects", "Tables", "Battle", "Trees", "Materials", "Layouts", "Words", "Pools", "Rigs"];

    private static readonly Lazy<string> Folder = new(Pack);

    /// <summary>Whether a message complains about content that is not packed for tests. Such messages are not shown.</summary>
    public static bool IsLeftOut(string message) =>
        message.EndsWith("in the content.") || message.StartsWith("Nothing at") || message.Contains("There is no cell 'snd/");

    /// <summary>Makes the content store read the tests' folder. Call it after Host.Reset, which also resets the store.</summary>
    public static void Use() => ContentStore.Folder = Folder.Value;

    /// <summary>Runs one frame of the game, then loads all files that it has asked for: so a test runs the same way however busy the machine is.</summary>
    public static void Step(float seconds)
    {
        Host.Step(seconds);
        while (ContentStore.IsBusy) Host.Step(0);
    }

    private static string Pack()
    {
        // The packer reads back the templates that it has made, and keeps them: the client's components must be known before.
        TemplateReader.Register(typeof(Client.SceneUnit).Assembly);
        var folder = Project.FullPath("artifacts/tests-content");
        var tree = Project.FullPath("tests/Tests/Client/Battle/leave.json");
        var page = Project.FullPath("tests/Tests/Client/Ui/TestPage.xml");
        var testFolder = new PackFolder("OfTests", output => PackOwn(output, tree, page),
            tree, page, Project.FullPath("tests/Tests/TestContent.cs"), "Content/Scenes", "Content/Models");
        // Its result lists faults in folders that are not packed here, so it is ignored.
        _ = new Packer(Project.FullPath("src"), folder, [.. Content.Program.Folders.Where(packed => Folders.Contains(packed.Name)), testFolder]).Run();
        return folder;
    }

    private static void PackOwn(PackOutput output, string tree, string page)
    {
        output.AddTree("tree/leave", tree);
        output.AddTemplate("TestPage", page);
        foreach (var scene in new[] { "login", "hub", "mini_knife", "mini_tower", "mini_runner", "mini_bounce", "mini_connect" })
            output.AddTemplate($"scene/{scene}", Project.FullPath($"src/Content/Scenes/{scene}.xml"));
        // The maps of battles, without the things that stand on them.
        foreach (var (name, arena) in AllScenes.Arenas([], [], [])) output.AddTemplate($"scene/{name}", arena.File.Root);
        output.Add("model/figure", "model", "glb", [.. AnimatorTests.ForeignFile()]);

        // Every figure has the same simple model: in battles without a display only the point from which it shoots matters.
        var standIn = new ModelWriter(new Sculpt(1).Use(Paint.Light("#FFFFFF")).Ball(new(0, 0.5f, 0), radius: 0.5f));
        standIn.AddEmptyNode("DummySlot_Fire", new Vector3(0, 0.7f, 0.6f));
        var bytes = standIn.Finish();
        foreach (var figure in Roster.Figures)
        {
            output.Add(figure.Address, "model", "glb", bytes);
            if (Models.ShowAddress(figure) is { } show) output.Add(show, "model", "glb", bytes);
        }
        output.Add("model/night/belfry", "model", "glb", bytes);
        foreach (var song in new[] { "music/mini", "music/hub" }) output.AddSound(song, "wav", [0], 60, SoundChannel.Music, loops: true);
        foreach (var sound in new[] { "snd/one", "snd/two", "music/one", "music/two", "music/three" })
            output.AddSound(sound, "wav", [0], 2, SoundChannel.Battle, loops: sound.StartsWith("music"));
    }
}
