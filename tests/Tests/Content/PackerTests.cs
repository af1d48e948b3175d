/*
 * Runs the packer on a small source tree in a temporary directory, and checks what is packed,
 * kept, deleted and reported. Run always uses two folders: beasts copied from text files, and
 * portraits made from the packed beasts. Their callbacks write to a shared log, which tells the
 * tests what was really made. Each Run creates a new Packer, so what one run knows of the last
 * comes from the files on disk. Write puts sources in place with a fixed old date.
 */
using System.Security.Cryptography;
using Content;
using Engine;
using Xunit;

namespace Tests;

public sealed class PackerTests : IDisposable
{
    private readonly string root = Directory.CreateTempSubdirectory("pack").FullName;
    /// <summary>
    /// Log of the folders and portraits that were made, in the order of the work. Tests clear it
    /// between runs to see only what came after.
    /// </summary>
    private readonly List<string> packed = [];

    public void Dispose() => Directory.Delete(root, true);

    [Fact]
    public void Only_changed_content_is_packed_again_and_unused_files_are_deleted()
    {
        Write("src/Content/Beasts/fox.txt", "fox");
        Write("src/Content/Portraits/frame.txt", "gold");
        Write("src/Data/Rules.cs", "1");
        // Run returns the faults, so an empty list means success. The log shows that beasts come
        // before the portraits that read them.
        Assert.Empty(Run());
        Assert.Equal(["Beasts", "Portraits", "portrait/fox"], packed);

        packed.Clear();
        Run();
        Assert.Empty(packed);

        // A changed rule repacks the beasts. They come out the same, so the portrait made from them is kept.
        Write("src/Data/Rules.cs", "2");
        Run();
        Assert.Equal(["Beasts"], packed);

        packed.Clear();
        // A new beast changes the input of both folders, but the fox's portrait still matches its
        // beast and is kept, so only the owl's is made.
        Write("src/Content/Beasts/owl.txt", "owl");
        Run();
        Assert.Equal(["Beasts", "Portraits", "portrait/owl"], packed);

        // A changed tool remakes everything that was made with it.
        packed.Clear();
        // The brush is listed as a tool of the portraits. Although no beast has changed, neither
        // portrait may be kept.
        Write("src/Brush.cs", "broad");
        Run();
        Assert.Equal(["Portraits", "portrait/fox", "portrait/owl"], packed.Order());

        // A source that is newer than the program is packed once more after the next build, because only then its code is in use.
        packed.Clear();
        Write("src/Data/Rules.cs", "3");
        // A date of tomorrow makes the source newer than the running program. The first of the two
        // runs packs it and the second does not, so the log holds one entry.
        File.SetLastWriteTimeUtc(Path.Combine(root, "src/Data/Rules.cs"), DateTime.UtcNow.AddDays(1));
        Run();
        Run();
        Assert.Equal(["Beasts"], packed);
        // The old date plays the part of the next build: the program is now newer than the source.
        // The text is unchanged, yet the beasts are packed a second time.
        File.SetLastWriteTimeUtc(Path.Combine(root, "src/Data/Rules.cs"), DateTime.UnixEpoch);
        Run();
        Assert.Equal(["Beasts", "Beasts"], packed);

        // Without its source the fox must vanish from the manifest together with its portrait, and
        // its packed file from the disk.
        File.Delete(Path.Combine(root, "src/Content/Beasts/fox.txt"));
        Run();
        Assert.Equal(["beast/owl", "portrait/owl"], ContentManifest.Read(Path.Combine(root, "content/manifest.json")).Select(entry => entry.Address));
        Assert.False(File.Exists(Path.Combine(root, "content/beast/fox.txt")));
    }

    /// <summary>The content also holds names, numbers and shapes from the other projects, and battles are checked together with their behaviour trees.</summary>
    [Theory]
    [InlineData("Tables", "Client/Levels/LevelKinds.cs")]
    [InlineData("Tables", "Client/Events/EventPage.cs")]
    [InlineData("Battle", "Client/Battle/BattleDataLoader.cs")]
    [InlineData("Battle", "Engine/Physics/LayerMasks.cs")]
    [InlineData("Battle", "Content/Trees/boss.json")]
    [InlineData("Scenes", "Engine/Ui/Brush.cs")]
    [InlineData("Pictures", "Engine/Ui/Brush.cs")]
    [InlineData("Pictures", "Engine/Ui/Symbols.cs")]
    [InlineData("Pictures", "Engine/Ui/Tone.cs")]
    [InlineData("Layouts", "Content/Packing/TemplateSource.cs")]
    public void A_folder_is_packed_again_when_code_that_it_uses_changes(string folder, string source)
    {
        // Both states come from the same path with the same date, as Write sets it, so only the
        // text can make them differ.
        Assert.NotEqual(StateWith("old"), StateWith("new"));

        string StateWith(string text)
        {
            Write($"src/{source}", text);
            // These are the real folders of the content program, looked at in the temporary source
            // tree. Single fails if the name is missing or used twice.
            return Content.Program.Folders.Single(packed => packed.Name == folder).WholeState(Path.Combine(root, "src"));
        }
    }

    /// <summary>A running game plays its songs from these files.</summary>
    [Fact]
    public void Files_that_are_being_read_are_not_changed()
    {
        Write("src/Content/Beasts/fox.txt", "fox");
        Run();
        // Opened before the second run but read only after it. The reader must still get the old
        // text while the path already leads to the new one, so the packer has to put a new file in
        // place and not write into the old one.
        using var open = File.OpenText(Path.Combine(root, "content/beast/fox.txt"));
        Write("src/Content/Beasts/fox.txt", "red");
        Run();
        Assert.Equal(("fox", "red"), (open.ReadToEnd(), File.ReadAllText(Path.Combine(root, "content/beast/fox.txt"))));
    }

    /// <summary>An interrupted run can leave such files, even if the sources are the same again as before it.</summary>
    [Theory]
    [InlineData("beast/fox.txt", "dog", "Beasts")]
    [InlineData("beast/fox.txt", null, "Beasts")]
    [InlineData("portrait/fox.txt", "f", "Portraits", "portrait/fox")]
    [InlineData("manifest.json", null)]
    [InlineData("manifest.json", "[")]
    public void Damaged_and_missing_files_are_packed_again(string file, string? text, params string[] expected)
    {
        Write("src/Content/Beasts/fox.txt", "fox");
        Write("src/Content/Beasts/owl.txt", "owl");
        Run();
        var path = Path.Combine(root, "content", file);
        // The repaired file must equal this exactly, the manifest included.
        var original = File.ReadAllText(path);

        packed.Clear();
        // "dog" is as long as "fox", so the size alone does not give the damage away. A damaged
        // beast is packed again with the same result, which spares the portraits, and a damaged
        // portrait is made again without the owl's. A lost or unreadable manifest is restored
        // without packing anything.
        if (text is null) File.Delete(path);
        else File.WriteAllText(path, text);
        Assert.Empty(Run());
        Assert.Equal(expected, packed);
        Assert.Equal(original, File.ReadAllText(path));
    }

    /// <summary>Pictures are made from packed content. When the packer opens it for them, the files of an update must not come into their place.</summary>
    [Fact]
    public void An_interrupted_update_does_not_replace_packed_files()
    {
        Write("src/Content/Beasts/fox.txt", "fox");
        Run();
        var content = Path.Combine(root, "content");
        // Builds the manifest of an update that offers "dog" for each address, with the matching
        // hash, so the waiting file would pass as the fox's new content.
        var offered = ContentManifest.Read(Path.Combine(content, ContentManifest.FileName))
            .Select(entry => entry with { Sha256 = Convert.ToHexStringLower(SHA256.HashData("dog"u8)) });
        ContentManifest.Write(Path.Combine(content, ContentManifest.UpdateFileName), offered);
        Write("content/beast/fox.txt.update", "dog");

        // The additional folder opens the content store in the middle of packing, which is the
        // moment when the update could be taken over.
        Assert.Empty(Run(new PackFolder("Paintings", _ => ContentStore.Open())));
        Assert.Equal("fox", File.ReadAllText(Path.Combine(content, "beast/fox.txt")));
    }

    [Fact]
    public void After_an_exception_the_files_of_the_last_run_are_kept()
    {
        Write("src/Content/Beasts/fox.txt", "fox");
        var fails = false;
        // Nests depend on Moss, so a change there makes the packer call PackNests again.
        var nests = new PackFolder("Nests", PackNests, "Moss");
        Assert.Empty(Run(nests));

        fails = true;
        Write("src/Moss/green.txt", "");
        // The second run has no new change. It must report the fault again, so a failed folder may
        // not be recorded as packed.
        for (var run = 0; run < 2; run++)
        {
            Assert.Contains("The nest is torn", Assert.Single(Run(nests)));
            Assert.Equal("12", string.Concat(new[] { "one", "two" }.Select(name => File.ReadAllText(Path.Combine(root, $"content/nest/{name}.txt")))));
            // The failing run never gets to add nest/two, so its entry can only come from the last
            // successful run.
            Assert.Contains("nest/two", ContentManifest.Read(Path.Combine(root, "content/manifest.json")).Select(entry => entry.Address));
        }

        void PackNests(PackOutput output)
        {
            output.Add("nest/one", "data", "txt", "1"u8.ToArray());
            if (fails) throw new IOException("The nest is torn");
            output.Add("nest/two", "data", "txt", "2"u8.ToArray());
        }
    }

    [Fact]
    public void When_several_packers_run_at_once_only_the_first_one_packs()
    {
        Write("src/Content/Beasts/fox.txt", "fox");
        // Each packer writes to a place of its own in the array, so the results need no lock.
        var faults = new List<string>[4];
        Parallel.For(0, faults.Length, i => faults[i] = Run());
        Assert.All(faults, Assert.Empty);
        // A single set of entries shows that the other three found the work already done.
        Assert.Equal(["Beasts", "Portraits", "portrait/fox"], packed);
    }

    [Fact]
    public void Mistakes_are_reported_with_file_and_line_in_every_run()
    {
        Write("src/Content/Beasts/fox.txt", "fox");
        Write("src/Client/Zoo.cs", "\n  Load(\"model/beast/wolf\");\n  // Load(\"model/beast/bear\");");
        // Cage uses Fence and Fence uses Cage, so the circle is reported once for each of them.
        Write("src/Client/Cage.xml", "<Cell><Use cell='Fence'/></Cell>");
        Write("src/Client/Fence.xml", "<Cell>\n<Use cell='Cage'/></Cell>");
        Write("src/Client/Gate.xml", "<Cell>\n<Use></Cell>");
        Write("src/Content/Broken/any.txt", "");

        // Nothing changes between the two runs, but the faults must be listed again and not only
        // when they are first found.
        for (var run = 0; run < 2; run++)
        {
            var faults = Run(new PackFolder("Cells", PackCells, "Client/*.xml"), new PackFolder("Broken", _ => throw new IOException("The pen is empty")));
            // One for the gate's syntax, one for the exception, one for the doubled address, one
            // for the missing icon, one for the wolf and two for the circle.
            Assert.Equal(7, faults.Count);
            Assert.Contains(faults, fault => fault.StartsWith(Path.Combine(root, "src/Client/Gate.xml") + "(2): "));
            Assert.Contains(faults, fault => fault.Contains("The pen is empty"));
            Assert.Contains("cage: is packed twice", faults);
            Assert.Contains("Prices, row 7 Icon: There is no 'icon/coin'", faults);
            Assert.Contains(faults, fault => fault.EndsWith("Zoo.cs(2): There is no 'model/beast/wolf'"));
            Assert.Equal(2, faults.Count(fault => fault.EndsWith("is a cell of itself")));
        }
    }

    /// <summary>Folders that are packed in parallel do not know of each other.</summary>
    [Fact]
    public void A_template_in_two_folders_is_reported()
    {
        Write("src/Content/Beasts/fox.txt", "fox");
        Write("src/Client/Cage.xml", "<Cell><Use cell='Door'/></Cell>");
        Write("src/Client/Door.xml", "<Cell/>");
        var left = new PackFolder("Left", PackCage) { StandsAlone = true };
        // Alone the folder has no faults, so those of the next run come from the second folder
        // with the same templates.
        Assert.Empty(Run(left));
        Assert.Equal(["Cage: is packed twice", "Door: is packed twice"], Run(left, new PackFolder("Right", PackCage) { StandsAlone = true }).Order());

        void PackCage(PackOutput output)
        {
            foreach (var name in new[] { "Cage", "Door" }) output.AddTemplate(name, Path.Combine(root, $"src/Client/{name}.xml"));
        }
    }

    private void PackCells(PackOutput output)
    {
        foreach (var name in new[] { "Cage", "Fence", "Gate" }) output.AddTemplate(name, Path.Combine(root, $"src/Client/{name}.xml"));
        // Two entries with one address and different bytes, to be reported as packed twice.
        output.Add("cage", "data", "txt", [1]);
        output.Add("cage", "data", "txt", [2]);
        // Nothing packs this icon. The second argument is the place that the fault names.
        output.RequireAddress("icon/coin", "Prices, row 7 Icon");
    }

    /// <summary>
    /// Packs the two standard folders and any others given, and returns the faults. Beasts depend
    /// on Data and portraits on the beasts' sources, with the brush as a tool.
    /// </summary>
    private List<string> Run(params PackFolder[] more)
    {
        PackFolder[] folders = [new("Beasts", PackBeasts, "Data"), new("Portraits", PackPortraits, "Content/Beasts") { Tools = ["Brush.cs"] }, .. more];
        return new Packer(Path.Combine(root, "src"), Path.Combine(root, "content"), folders).Run();
    }

    private void PackBeasts(PackOutput output)
    {
        packed.Add("Beasts");
        foreach (var file in Directory.GetFiles(output.Source))
            output.Add($"beast/{Path.GetFileNameWithoutExtension(file)}", "data", "txt", File.ReadAllBytes(file));
    }

    private void PackPortraits(PackOutput output)
    {
        packed.Add("Portraits");
        foreach (var beast in Directory.GetFiles(Path.Combine(root, "src/Content/Beasts")).Select(Path.GetFileNameWithoutExtension))
        {
            // The portrait is kept if it was made from a beast with the same hash. It is logged
            // only after this check, so the log tells kept and new ones apart.
            if (output.Keep($"portrait/{beast}", output.HashOf($"beast/{beast}"))) continue;
            packed.Add($"portrait/{beast}");
            // A portrait is its beast's bytes and one more, so the fox's has four. It changes
            // whenever the beast does.
            output.Add($"portrait/{beast}", "data", "txt", [.. output.Read($"beast/{beast}"), 1]);
        }
    }

    /// <summary>
    /// Writes a source below the root and creates its directory if needed. The old date keeps it
    /// older than the program; otherwise it would be packed once more after the next build.
    /// </summary>
    private void Write(string file, string text)
    {
        var path = Path.Combine(root, file);
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        File.WriteAllText(path, text);
        File.SetLastWriteTimeUtc(path, DateTime.UnixEpoch);
    }
}
