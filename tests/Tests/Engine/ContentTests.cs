/*
 * Runs ContentStore against small content folders written to a temporary directory. Pack writes
 * the files of a folder and a manifest with their sizes and hashes; the constructor packs "game",
 * which the store reads, and the update tests pack "update" as the source of new files.
 * CatalogKeys and WaitFor go through the steps of an update: check, fetch the catalogs, then
 * download by key. Log lines are caught in a list, so tests can look at what was reported. Dispose
 * puts the log sink back, resets the host and deletes the directory.
 */
using System.Security.Cryptography;
using System.Text;
using Engine;
using Xunit;

namespace Tests;

public sealed class ContentTests : IDisposable
{
    private readonly string root = Directory.CreateTempSubdirectory("content").FullName;
    private readonly List<string> log = [];
    /// <summary>
    /// The sink in use before the test, read before the constructor replaces it.
    /// </summary>
    private readonly Action<LogLevel, string> sink = Log.Sink;

    public ContentTests()
    {
        Host.Reset();
        Log.Sink = (_, text) => log.Add(text);
        // Row contains Star as a cell, so loading Row needs Star too. Several tests rely on this
        // link.
        Pack("game", ("table", "data", "12345"), ("scene/one", "scene", "<Scene><Object name='Tree'/></Scene>"),
            ("Star", "template", "<Object at='1,2,3'/>"), ("Row", "template", "<Object><Use cell='Star' name='First'/></Object>"));
        ContentStore.Folder = Path.Combine(root, "game");
    }

    public void Dispose()
    {
        Log.Sink = sink;
        Host.Reset();
        Directory.Delete(root, true);
    }

    [Fact]
    public void A_load_reports_a_frame_later_and_never_after_its_release()
    {
        // Row is already loaded when Load asks for it, yet the handle must not be done within the
        // same frame.
        ContentStore.LoadNow<SceneObject>("Row");
        var loaded = ContentStore.Load<SceneObject>("Row");
        var cancelled = ContentStore.Load<SceneObject>("Star");
        Assert.False(loaded.IsDone);
        // Released before the step that would finish it, so it ends with status None rather than
        // Succeeded.
        cancelled.Release();

        Host.Step(0.02f);

        Assert.Equal((ContentStatus.Succeeded, ContentStatus.None), (loaded.Status, cancelled.Status));
        // The child First was built from the cell Star and keeps the position given there.
        Assert.Equal(new Vector3(1, 2, 3), loaded.Result!.Transform.Find("First")!.LocalPosition);
        loaded.Release();
        Assert.False(loaded.IsValid);
        Assert.Null(loaded.Result);
    }

    [Fact]
    public void Every_caller_gets_his_own_copy_of_packed_bytes()
    {
        for (var time = 0; time < 2; time++)
        {
            var bytes = ContentStore.LoadNow<byte[]>("table").Result!;
            Assert.Equal("12345", Encoding.UTF8.GetString(bytes));
            // Wipes the caller's array. If the store handed out its own, the second round would
            // read zeros.
            Array.Clear(bytes);
        }
    }

    [Fact]
    public void A_template_stays_as_long_as_something_is_built_from_it()
    {
        var row = ContentStore.Instantiate("Row", null)!;
        var star = ContentStore.LoadNow<SceneObject>("Star");
        var first = star.Result;
        star.Release();
        // Star has no handle left, but the Row instance contains a copy of it, so Unload has to
        // keep the template.
        ContentStore.Unload();
        Assert.Same(first, ContentStore.LoadNow<SceneObject>("Star").Result);

        Host.Reset();
        ContentStore.Folder = Path.Combine(root, "game");
        row = ContentStore.Instantiate("Row", null)!;
        star = ContentStore.LoadNow<SceneObject>("Star");
        first = star.Result;
        star.Release();
        // This time the instance goes before Unload, nothing holds Star any more, and the next
        // load makes a new template.
        row.Destroy();
        ContentStore.Unload();
        Assert.NotSame(first, ContentStore.LoadNow<SceneObject>("Star").Result);
    }

    [Fact]
    public void Missing_or_damaged_content_is_reported_and_can_be_loaded_again()
    {
        var star = Path.Combine(root, "game", "Star.txt");
        var text = File.ReadAllText(star);
        File.WriteAllText(star, "<Obj");
        Assert.Null(ContentStore.Instantiate("Star", null));
        Assert.Contains(log, line => line.StartsWith(star) && line.Contains("damaged"));
        // With the file whole again the same address works, so a failure must not be remembered.
        File.WriteAllText(star, text);
        Assert.NotNull(ContentStore.Instantiate("Star", null));

        var tree = new SceneObject("Old");
        var scene = ContentStore.LoadScene("scene/two");
        Host.Step(0.02f);
        Assert.Equal(ContentStatus.Failed, scene.Status);
        // The old scene is cleared even though the new one cannot be loaded.
        Assert.True(tree.IsDestroyed && Scenes.RootObjects.Count == 0);
        Assert.Contains(log, line => line.Contains("scene/two"));

        var manifest = Path.Combine(root, "game", "manifest.json");
        File.WriteAllText(manifest, "[\n{\"address\":\"a\",\n");
        Assert.StartsWith($"{manifest}(3): ", Assert.Throws<InvalidDataException>(ContentStore.Open).Message);
    }

    [Fact]
    public void An_image_tries_to_load_a_missing_picture_once_and_not_in_every_frame()
    {
        var image = new UIImage { Picture = "bg/nowhere" };
        // Each reading of Sprite stands for a frame. The missing picture yields an empty sprite,
        // and the log holds one line rather than three.
        for (var frame = 0; frame < 3; frame++) Assert.Equal(default, image.Sprite!.Size);
        Assert.Single(log);
    }

    [Fact]
    public void An_update_fetches_what_is_new_and_then_nothing()
    {
        ContentStore.UpdateSource = Pack("update", ("table", "data", "new"), ("Star", "template", "<Object at='1,2,3'/>"), ("more", "data", "1234567"));

        var keys = CatalogKeys();
        // 3 bytes for the changed table and 7 for more. Star is the same in both packs and costs
        // nothing.
        Assert.Equal(10, WaitFor(ContentStore.DownloadSize(keys)).Result);
        // Knowing of an update does not change what is loaded; the old table stays until the
        // download is complete.
        Assert.Equal("12345", Encoding.UTF8.GetString(ContentStore.LoadNow<byte[]>("table").Result!));
        Assert.Equal(ContentStatus.Succeeded, WaitFor(ContentStore.Download(keys)).Status);
        Assert.Equal("new", Encoding.UTF8.GetString(ContentStore.LoadNow<byte[]>("table").Result!));

        ContentStore.Open();
        Assert.Equal([], WaitFor(ContentStore.CheckForUpdates()).Result!);
        Assert.Equal("1234567", Encoding.UTF8.GetString(ContentStore.LoadNow<byte[]>("more").Result!));
        // Row is not part of the update and must still work afterwards, together with the Star it
        // uses.
        Assert.NotNull(ContentStore.Instantiate("Row", null));
    }

    [Fact]
    public void An_update_that_is_not_whole_or_leaves_the_folder_changes_nothing()
    {
        ContentStore.UpdateSource = Pack("update", ("more", "data", "1234567"), ("table", "data", "new"));
        // As long as the announced "new" but with other content, so the size alone cannot give it
        // away; the hash has to.
        File.WriteAllText(Path.Combine(root, "update", "table.txt"), "old");
        var keys = CatalogKeys();
        Assert.Equal(ContentStatus.Failed, WaitFor(ContentStore.Download(keys)).Status);
        Assert.Equal("12345", Encoding.UTF8.GetString(ContentStore.LoadNow<byte[]>("table").Result!));
        // The file for more arrived intact, but the failed update as a whole must not take effect.
        Assert.Null(ContentStore.Find("more"));
        // Files that have arrived are not downloaded again.
        Assert.Equal(3, WaitFor(ContentStore.DownloadSize(keys)).Result);
        // Removes the source of the file that has already arrived. The second try can succeed only
        // with the copy kept from the first.
        File.Delete(Path.Combine(root, "update", "more.txt"));
        File.WriteAllText(Path.Combine(root, "update", "table.txt"), "new");
        Assert.Equal(ContentStatus.Succeeded, WaitFor(ContentStore.Download(keys)).Status);

        // The entry is valid except for its path, which leads out of the content folder. The
        // catalog must be refused for that.
        ContentManifest.Write(Path.Combine(root, "update", "manifest.json"), [Entry("evil", "data", "x") with { File = "../evil.txt" }]);
        Assert.Equal(ContentStatus.Failed, WaitFor(ContentStore.UpdateCatalogs([ContentStore.UpdateSource])).Status);

        ContentStore.UpdateSource = Path.Combine(root, "nowhere");
        // A source that does not exist shows up as a failed handle and not as an exception.
        Assert.Equal(ContentStatus.Failed, WaitFor(ContentStore.CheckForUpdates()).Status);
    }

    [Fact]
    public void An_update_that_was_interrupted_while_it_replaced_files_is_finished_at_the_next_start()
    {
        ContentStore.UpdateSource = Pack("update", ("table", "data", "new"), ("zoo", "data", "1234567"));
        // A folder in the place of the second file stops the update after the first.
        var obstacle = Directory.CreateDirectory(Path.Combine(root, "game", "zoo.txt"));
        Assert.Equal(ContentStatus.Failed, WaitFor(ContentStore.Download(CatalogKeys())).Status);
        // The folder is now half updated: table is new while zoo is missing.
        Assert.Equal("new", File.ReadAllText(Path.Combine(root, "game", "table.txt")));
        obstacle.Delete();

        // Opening the store finishes the replacement without another Download call. The obstacle
        // had to go first.
        ContentStore.Open();
        Assert.Equal("new", Encoding.UTF8.GetString(ContentStore.LoadNow<byte[]>("table").Result!));
        Assert.Equal("1234567", Encoding.UTF8.GetString(ContentStore.LoadNow<byte[]>("zoo").Result!));
        Assert.Equal([], WaitFor(ContentStore.CheckForUpdates()).Result!);
    }

    /// <summary>
    /// Needs UpdateSource to be set. Takes the catalogs that have changed, fetches them, and joins
    /// the keys of their locators into one list for DownloadSize and Download.
    /// </summary>
    private static string[] CatalogKeys()
    {
        var catalogs = WaitFor(ContentStore.CheckForUpdates()).Result!;
        return WaitFor(ContentStore.UpdateCatalogs(catalogs)).Result!.SelectMany(locator => locator.Keys).ToArray();
    }

    private static T WaitFor<T>(T handle) where T : ContentHandle
    {
        // No operation may be done as soon as it is started. WaitFor does not look at the status,
        // so callers check success themselves.
        Assert.False(handle.IsDone);
        handle.WaitNow();
        return handle;
    }

    /// <summary>
    /// Describes a file the way the manifest does. Size counts characters, which equals the number
    /// of bytes as long as the texts are ASCII: "12345" gives 5. Row is the one address with a
    /// dependency.
    /// </summary>
    private static ContentEntry Entry(string address, string kind, string text) => new()
    {
        Address = address,
        Kind = kind,
        File = $"{address}.txt",
        Size = text.Length,
        Sha256 = Convert.ToHexStringLower(SHA256.HashData(Encoding.UTF8.GetBytes(text))),
        Uses = address == "Row" ? ["Star"] : null,
    };

    private string Pack(string folder, params (string Address, string Kind, string Text)[] entries)
    {
        // An address with a slash, such as scene/one, ends up in a subfolder. Files already in the
        // folder stay there.
        foreach (var (address, kind, text) in entries) SafeFile.Write(Path.Combine(root, folder, $"{address}.txt"), text);
        ContentManifest.Write(Path.Combine(root, folder, "manifest.json"), entries.Select(entry => Entry(entry.Address, entry.Kind, entry.Text)));
        return Path.Combine(root, folder);
    }
}
