using Client;
using Content.Sounds;
using Engine;

namespace Content;

/// <summary>
/// Packs the content: makes the files that the game reads. Folders are packed again when they have changed; "--all" or the names of folders do so in any case.
/// </summary>
public static class Program
{
    /// <summary>
    /// The folders in the order in which they are packed: later ones can read what earlier ones have made. A folder is packed again when something changes in
    /// it, or in the other sources that are named here: the paths below src of all other files that decide what it makes.
    /// </summary>
    public static readonly PackFolder[] Folders =
    [
        new("Fonts", Fonts.Pack, "../package-lock.json"),
        new("Icons", Icons.Pack, "../package-lock.json", "Content/Tables/Skills.cs", "Data/Ids", "Client/Ui/QualityColors.cs"),
        new("Sounds", AllSounds.Pack) { StandsAlone = true },
        new("Models", Models.Pack),
        new("Effects", Effects.Pack, "Content/Models/Kit", "Content/Models/ModelWriter.cs"),
        new("Tables", Tables.Pack, "Content/Texts", "Content/Battle/Kit/ActionSetBuilder.cs", "Data", "Client/Events", "Client/Levels",
            "Client/Windows/Progression/Stages/StageMapWnd.xml"),
        new("Battle", BattleDefinitions.Pack, "Content/Models", "Content/Tables", "Content/Trees", "Data", "Client/Battle/BattleDataLoader.cs",
            "Engine/Physics/LayerMasks.cs"),
        new("Trees", Trees.Pack),
        new("Materials", MaterialFiles.Pack),
        new("Scenes", AllScenes.Pack, "Content/Models/Kit", "Content/Models/ModelWriter.cs", "Content/Models/Cast/Town", "Content/Models/Cast/Things",
            "Content/Pictures/Art/Sky.cs", "Content/Packing/Png.cs", "Engine/Drawing/Season.cs", "Engine/Ui/Brush.cs") { StandsAlone = true },
        new("Layouts", Layouts.Pack, "Client/*.xml"),
        new("Words", Words.Pack),
        new("Pools", Pools.Pack, "Client/Battle/View/BattlePreloader.cs"),
        new("Rigs", Rigs.Pack),
        new("Pictures", Pictures.Pack, "Content/Models", "Content/Tables/Heroes.cs", "Data/Ids", "Client/Ui/styles.xml")
        {
            Tools =
            [
                "../package-lock.json", "Content/Packing/Png.cs", "Data/Events/GameEvents.cs", "Data/Rules/LuckyWheel.cs", "Desktop/Drawing",
                "Desktop/Studio.cs", "Engine/Ui/Brush.cs", "Engine/Ui/Symbols.cs", "Engine/Ui/Tone.cs",
            ],
        },
    ];

    /// <summary>Exit code when the content has faults. The game can still be played; after any other error it cannot.</summary>
    private const int FaultsExitCode = 2;

    public static int Main(string[] arguments)
    {
        TemplateReader.Register(typeof(TaskManager).Assembly);
        TreeAsset.Register(typeof(TaskManager).Assembly);
        var packer = new Packer(Project.FullPath("src"), Project.FullPath("content"), Folders);
        var faults = packer.Run(arguments);
        faults.AddRange(Layouts.Check().Except(faults)); // the packer has already found some of them
        foreach (var fault in faults) Console.Error.WriteLine(fault.Replace(Project.FullPath("") + Path.DirectorySeparatorChar, ""));
        if (faults.Count > 0) Console.Error.WriteLine($"The content has {faults.Count} faults.");
        return faults.Count > 0 ? FaultsExitCode : 0;
    }
}
