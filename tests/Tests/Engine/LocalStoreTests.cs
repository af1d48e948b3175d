/*
 * Checks that saved settings survive restarts, damaged files, locked files and a second running
 * game. Every test works in its own temporary folder, and Start imitates a launch by resetting the
 * host and pointing it at that folder again. The store reads its file at the first access after
 * that, so a test can still prepare the file once the constructor has run. Streams opened with
 * FileShare.None play the part of another program that holds a file.
 */
using Engine;
using Xunit;

namespace Tests;

public sealed class LocalStoreTests : IDisposable
{
    private readonly string folder = Directory.CreateTempSubdirectory("store").FullName;

    public LocalStoreTests() => Start();

    public void Dispose()
    {
        // Comes before the deletion, because Windows refuses to delete a file that is still open.
        Host.Reset();
        Directory.Delete(folder, true);
    }

    [Fact]
    public void Saved_values_are_there_at_the_next_start()
    {
        LocalStore.Set("prompt.7", 1);
        LocalStore.Set("volume", 0.5f);
        LocalStore.Set("name", "Ånna\n\"x\"");
        LocalStore.Save();
        Host.Quit();

        Start();
        Assert.Equal((1, 0.5f, "Ånna\n\"x\""), (LocalStore.Get("prompt.7", 0), LocalStore.Get("volume", 1f), LocalStore.Get("name", "")));
        // A value read as another type counts as missing: the float volume asked for as an int
        // gives 3, and the int prompt.7 asked for as a float gives 9.
        Assert.Equal((3, 9f, ""), (LocalStore.Get("volume", 3), LocalStore.Get("prompt.7", 9f), LocalStore.Get("nobody", "")));
    }

    [Fact]
    public void A_damaged_file_is_put_aside_and_the_store_starts_empty()
    {
        File.WriteAllText(Path.Combine(folder, "settings.json"), "{\"volume\": ");
        Assert.Equal(1, LocalStore.Get("volume", 1));
        LocalStore.Set("volume", 2);
        LocalStore.Save();
        // One step is enough to write what Save asked for, as Start follows here without Quit.
        Host.Step(0.02f);
        Start();
        Assert.Equal(2, LocalStore.Get("volume", 1));
        Assert.True(File.Exists(Path.Combine(folder, "settings.json.damaged")));
    }

    [Fact]
    public void A_game_that_cannot_read_its_settings_starts_without_them_and_does_not_overwrite_them()
    {
        LocalStore.Set("volume", 2);
        LocalStore.Save();
        Host.Quit();
        Start();
        using (new FileStream(Path.Combine(folder, "settings.json"), FileMode.Open, FileAccess.ReadWrite, FileShare.None)) Assert.Equal(1, LocalStore.Get("volume", 1));
        // Saving after a failed read would replace the file with this value alone. The old volume
        // of 2 at the end shows that nothing was written.
        LocalStore.Set("window.left", 100);
        LocalStore.Save();
        Host.Quit();
        Start();
        Assert.Equal(2, LocalStore.Get("volume", 1));
    }

    [Fact]
    public void Settings_that_cannot_be_written_are_tried_again_and_reported_once()
    {
        var sink = Log.Sink;
        var warnings = 0;
        // Counts log calls, so the many failed tries within 6 s must add up to a single message.
        Log.Sink = (_, _) => warnings++;
        using (HoldNewFile())
        {
            Save(2);
            for (var frame = 0; frame < 300; frame++) Host.Step(0.02f);
        }
        Log.Sink = sink;
        // The file is free again, and one second must be long enough for the next try to happen.
        // There is no Quit, so the 2 can come just from that try.
        Host.Step(1);
        Start();
        Assert.Equal((2, 1), (LocalStore.Get("volume", 1), warnings));

        // Quitting saves at once and does not wait for the next try.
        using (HoldNewFile())
        {
            Save(3);
            Host.Step(0.02f);
        }
        Host.Quit();
        Start();
        Assert.Equal(3, LocalStore.Get("volume", 1));

        static void Save(int volume)
        {
            LocalStore.Set("volume", volume);
            LocalStore.Save();
        }

        // Holding this name makes a save fail, while settings.json itself stays readable.
        FileStream HoldNewFile() => new(Path.Combine(folder, "settings.json.new"), FileMode.Create, FileAccess.ReadWrite, FileShare.None);
    }

    [Fact]
    public void Only_one_game_writes_to_a_folder_and_a_killed_game_does_not_block_it()
    {
        // Damaged content on purpose: a game without the lock must neither overwrite the file nor
        // put it aside.
        File.WriteAllText(Path.Combine(folder, "settings.json"), "{");
        using (new FileStream(Path.Combine(folder, "in-use"), FileMode.Create, FileAccess.ReadWrite, FileShare.None))
        {
            Assert.False(FolderLock.Take());
            LocalStore.Set("volume", 2);
            LocalStore.Save();
            Host.Quit();
            Assert.Equal("{", File.ReadAllText(Path.Combine(folder, "settings.json")));
        }
        Start();
        // The in-use file still exists, as closing the stream does not delete it. What locks the
        // folder is the open handle, not the presence of the file.
        Assert.True(FolderLock.Take());
    }

    private void Start()
    {
        Host.Reset();
        Device.DataFolder = folder;
    }
}
