using System.Security.Cryptography;

namespace Engine;

/// <summary>The addresses in the manifest of an update.</summary>
public sealed record ContentLocator(string[] Keys);

// Updates come from a second folder or a web address, which has a manifest of its own. The new files replace the old ones all together, once all of
// them have arrived undamaged.
public static partial class ContentStore
{
    private const long MaxManifestSize = 16 << 20;

    private static Dictionary<string, ContentEntry> availableUpdates = [];

    /// <summary>Folder or web address (beginning with "http") that updates come from; null when there are none.</summary>
    public static string? UpdateSource { get; set; }

    /// <summary>Looks for updates. The result names the sources whose manifest holds something new.</summary>
    public static ContentHandle<string[]> CheckForUpdates()
    {
        // A game that runs already still reads the old files, and would take new ones for damaged.
        var source = FolderLock.IsUsedByOther ? null : UpdateSource;
        var currentEntries = Entries;
        return AddPending(new ContentWork<string[]>("Check for updates", Task.Run(async () =>
        {
            if (source is null) return [];
            var updates = await ReadUpdateManifest(source);
            return updates.Any(entry => !entry.IsSameAs(currentEntries.GetValueOrDefault(entry.Address))) ? new[] { source } : [];
        })));
    }

    /// <summary>Takes over the manifests of these sources. Where a file has changed, the old one stays in use until <see cref="Download"/>.</summary>
    public static ContentHandle<ContentLocator[]> UpdateCatalogs(string[] catalogs)
    {
        var manifest = ManifestPath;
        var merged = new Dictionary<string, ContentEntry>(Entries);
        return AddPending(new ContentWork<ContentLocator[]>("Update of the manifest", Task.Run(async () =>
        {
            var locators = new List<ContentLocator>();
            foreach (var catalog in catalogs)
            {
                var updates = await ReadUpdateManifest(catalog);
                var hashes = HashesOf(merged.Values);
                availableUpdates = updates.ToDictionary(entry => entry.Address);
                foreach (var entry in updates.Where(entry => IsStored(entry, hashes))) merged[entry.Address] = entry;
                locators.Add(new ContentLocator([.. availableUpdates.Keys]));
            }
            WriteManifest(manifest, merged.Values);
            return locators.ToArray();
        }), _ => entries = merged));
    }

    /// <summary>Finds out how many bytes have to be downloaded for these addresses.</summary>
    public static ContentHandle<long> DownloadSize(IEnumerable<string> keys)
    {
        var missing = Missing(keys);
        return AddPending(new ContentWork<long>("Size of the download", Task.Run(() => missing.Where(entry => !IsFetched(entry)).Sum(entry => entry.Size))));
    }

    /// <summary>Downloads the missing files for these addresses. The result is their number.</summary>
    public static ContentHandle<int> Download(IEnumerable<string> keys)
    {
        var wanted = keys.Where(availableUpdates.ContainsKey).Distinct().ToArray();
        var missing = Missing(wanted);
        var merged = new Dictionary<string, ContentEntry>(Entries);
        var source = UpdateSource ?? "";
        var total = Math.Max(1, missing.Sum(entry => entry.Size));
        var done = 0L;
        return AddPending(new ContentWork<int>("Download", Task.Run(async () =>
        {
            foreach (var entry in missing)
            {
                if (!IsFetched(entry)) await Fetch(source, entry);
                done += entry.Size;
            }
            foreach (var key in wanted) merged[key] = availableUpdates[key];
            WriteManifest(NewManifestPath, merged.Values);
            FinishUpdate();
            return missing.Length;
        }), _ => entries = merged, () => (float)Interlocked.Read(ref done) / total));
    }

    private static string ManifestPath => Path.Combine(Folder, ContentManifest.FileName);

    private static string NewManifestPath => Path.Combine(Folder, ContentManifest.UpdateFileName);

    /// <summary>
    /// Puts the files of an update in their place, and then its manifest. If the program ends meanwhile, the next start goes on here: with new files and the
    /// old manifest, the game could not start.
    /// </summary>
    private static void FinishUpdate()
    {
        if (!File.Exists(NewManifestPath)) return;
        foreach (var entry in ContentManifest.Read(NewManifestPath).Where(IsFetched)) File.Move(DownloadPathOf(entry), PathOf(entry.File), overwrite: true);
        File.Move(NewManifestPath, ManifestPath, overwrite: true);
    }

    /// <summary>Writes a manifest, without the mixer: it has no file.</summary>
    private static void WriteManifest(string path, IEnumerable<ContentEntry> content) =>
        ContentManifest.Write(path, content.Where(entry => entry != MixerEntry));

    /// <summary>Returns one entry for each file that has to be downloaded.</summary>
    private static ContentEntry[] Missing(IEnumerable<string> keys)
    {
        var hashes = HashesOf(Entries.Values);
        var wanted = keys.Select(key => availableUpdates.GetValueOrDefault(key)).OfType<ContentEntry>();
        return [.. wanted.Where(entry => !IsStored(entry, hashes)).DistinctBy(entry => entry.File)];
    }

    private static Dictionary<string, string> HashesOf(IEnumerable<ContentEntry> known) =>
        known.DistinctBy(entry => entry.File).ToDictionary(entry => entry.File, entry => entry.Sha256);

    private static bool IsStored(ContentEntry entry, Dictionary<string, string> hashes) =>
        hashes.GetValueOrDefault(entry.File) == entry.Sha256 && File.Exists(PathOf(entry.File));

    /// <summary>Whether an earlier download, which was interrupted, has already fetched the file.</summary>
    private static bool IsFetched(ContentEntry entry) => entry.IsWholeAt(DownloadPathOf(entry));

    private static string DownloadPathOf(ContentEntry entry) => PathOf(entry.File) + ".update";

    private static bool IsWhole(ContentEntry entry, byte[] bytes) =>
        bytes.Length == entry.Size && Convert.ToHexStringLower(SHA256.HashData(bytes)) == entry.Sha256;

    private static async Task<ContentEntry[]> ReadUpdateManifest(string source)
    {
        var updates = ContentManifest.Parse(source, await Read(source, ContentManifest.FileName, MaxManifestSize));
        // PathOf throws when a file would lie outside the content folder.
        foreach (var entry in updates) PathOf(entry.File);
        return updates;
    }

    private static async Task Fetch(string source, ContentEntry entry)
    {
        var path = DownloadPathOf(entry);
        var bytes = await Read(source, entry.File, entry.Size);
        if (!IsWhole(entry, bytes)) throw new InvalidDataException($"{entry.File} did not arrive whole.");
        SafeFile.Write(path, bytes);
    }

    private static Task<byte[]> Read(string source, string file, long limit)
    {
        if (!source.StartsWith("http")) return File.ReadAllBytesAsync(Path.Combine(source, file));
        var address = new Uri($"{source.TrimEnd('/')}/{Uri.EscapeDataString(file).Replace("%2F", "/")}");
        const int minBytesPerSecond = 20_000;
        return Web.Get(address, limit, TimeSpan.FromSeconds(30 + limit / minBytesPerSecond));
    }
}
