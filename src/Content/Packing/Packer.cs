using System.Diagnostics;
using System.Text.Json;
using Engine;

namespace Content;

/// <summary>Brings the content folder up to date with the sources and checks it.</summary>
public sealed class Packer(string src, string content, PackFolder[] folders)
{
    private readonly string recordFile = Path.Combine(content, "packed.json"), manifestFile = Path.Combine(content, ContentManifest.FileName);

    /// <summary>
    /// Packs what has changed and returns all faults. Of several programs that pack into the same folder, one does the work while the others wait for it.
    /// </summary>
    /// <param name="anew">Folders to pack although nothing changed; "--all" for all.</param>
    public List<string> Run(params string[] anew)
    {
        using var mutex = OpenMutex();
        try
        {
            mutex.WaitOne();
        }
        catch (AbandonedMutexException)
        {
            // Another program was interrupted while packing. What it left incomplete is found and packed again.
        }
        try
        {
            return PackAndCheck(anew);
        }
        finally
        {
            mutex.ReleaseMutex();
        }
    }

    /// <summary>Opens the lock that all programs share. Where this user may not write to /tmp there is none, and programs do not wait for each other.</summary>
    private Mutex OpenMutex()
    {
        try
        {
            return new Mutex(initiallyOwned: false, $@"Global\fivefold-{NameHash.Of(Path.GetFullPath(content))}");
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            return new Mutex();
        }
    }

    private List<string> PackAndCheck(string[] anew)
    {
        // Some folders open the content to read from it. That would finish an interrupted update, which replaces packed files.
        var update = Path.Combine(content, ContentManifest.UpdateFileName);
        if (File.Exists(update)) File.Delete(update);

        var faults = new List<string>();
        var last = ReadRecord();
        var packed = folders.Select(folder => last.Find(earlier => earlier.Name == folder.Name)).ToArray();
        var tasks = new List<Task>();
        for (var i = 0; i < folders.Length; i++)
        {
            var index = i;
            if (folders[i].StandsAlone) tasks.Add(Task.Run(() => Update(index)));
            else Update(index);
        }
        Task.WaitAll(tasks);
        if (last.Count != folders.Length || !IsManifestIntact(packed)) Save(packed);
        Clean(packed!);
        faults.AddRange(new ContentChecks(src, content, packed!).FindFaults());
        return faults;

        void Update(int i)
        {
            var state = folders[i].WholeState(src);
            var isRequested = anew.Contains("--all") || anew.Contains(folders[i].Name);
            if (!isRequested && packed[i] is { } previous && previous.State == state && previous.IsIntact(content)) return;
            var earlier = folders[i].StandsAlone ? [] : packed.Where((_, k) => k < i && !folders[k].StandsAlone);
            var (made, newFaults) = Pack(folders[i], state, isRequested ? null : packed[i], earlier);
            lock (faults)
            {
                packed[i] = made;
                faults.AddRange(newFaults);
                Save(packed);
            }
        }
    }

    private (PackedFolder Made, IReadOnlyList<string> Faults) Pack(PackFolder folder, string state, PackedFolder? previous, IEnumerable<PackedFolder?> earlier)
    {
        var watch = Stopwatch.StartNew();
        var made = new PackedFolder { Name = folder.Name, State = state };
        var output = new PackOutput(Path.Combine(src, "Content", folder.Name), content, folder.OwnState(src), made, previous, EntriesOf(earlier));
        try
        {
            folder.Pack(output);
        }
        catch (Exception exception)
        {
            output.Fault(folder.Name, exception.ToString());
            output.KeepRest();
        }
        Console.WriteLine($"{folder.Name}: {made.Entries.Count} packed in {watch.Elapsed.TotalSeconds:0.0} s");

        // Without a state the folder is packed again next time, and its faults are reported again.
        if (output.Faults.Count > 0) made.State = "";
        return (made, output.Faults);
    }

    /// <summary>
    /// Returns the entries of all folders. An address that has moved to another folder is in both until the old one is packed again, so only one is taken.
    /// </summary>
    private static IEnumerable<ContentEntry> EntriesOf(IEnumerable<PackedFolder?> packed) =>
        packed.OfType<PackedFolder>().SelectMany(folder => folder.Entries).DistinctBy(entry => entry.Address);

    private List<PackedFolder> ReadRecord()
    {
        try
        {
            return File.Exists(recordFile) ? JsonSerializer.Deserialize<List<PackedFolder>>(File.ReadAllBytes(recordFile)) ?? [] : [];
        }
        catch (JsonException)
        {
            return [];
        }
    }

    private bool IsManifestIntact(PackedFolder?[] packed) =>
        File.Exists(manifestFile) && File.ReadAllText(manifestFile) == ContentManifest.TextOf(EntriesOf(packed));

    private void Save(PackedFolder?[] packed)
    {
        ContentManifest.Write(manifestFile, EntriesOf(packed));
        SafeFile.Write(recordFile, JsonSerializer.SerializeToUtf8Bytes(packed.OfType<PackedFolder>()));
    }

    /// <summary>Removes files that nothing in the manifest names any more.</summary>
    private void Clean(PackedFolder[] packed)
    {
        var named = EntriesOf(packed).Select(entry => Path.GetFullPath(Path.Combine(content, entry.File))).ToHashSet();
        named.Add(Path.GetFullPath(recordFile));
        named.Add(Path.GetFullPath(manifestFile));
        foreach (var file in Directory.GetFiles(content, "*", SearchOption.AllDirectories))
        {
            if (!named.Contains(Path.GetFullPath(file))) File.Delete(file);
        }
    }
}
