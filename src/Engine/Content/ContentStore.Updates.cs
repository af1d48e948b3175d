using System.Security.Cryptography;

namespace Engine;

/// <summary>What one manifest offers.</summary>
public sealed record ContentLocator(string[] Keys);

// New content comes from a second folder or a web address with a manifest of its own. Files are taken over together,
// when all of them are there and whole: until then the old ones stay as they are.
public static partial class ContentStore
{
    private const long LargestManifest = 16 << 20;

    private static Dictionary<string, ContentEntry> offered = [];

    /// <summary>A folder, or an address that begins with "http"; none without updates.</summary>
    public static string? UpdateSource { get; set; }

    /// <summary>Names of the manifests that hold something new.</summary>
    public static ContentHandle<string[]> CheckForUpdates()
    {
        var (source, known) = (UpdateSource, Entries);
        return Report(new ContentWork<string[]>("Check for updates", Task.Run(async () =>
        {
            if (source is null) return [];
            var offer = await ReadOffer(source);
            return offer.Any(entry => !entry.IsSameAs(known.GetValueOrDefault(entry.Address))) ? new[] { source } : [];
        })));
    }

    /// <summary>Takes over the manifests. What has a new file keeps its old one until the download.</summary>
    public static ContentHandle<ContentLocator[]> UpdateCatalogs(string[] catalogs)
    {
        var manifest = ManifestPath;
        var merged = new Dictionary<string, ContentEntry>(Entries);
        return Report(new ContentWork<ContentLocator[]>("Update of the manifest", Task.Run(async () =>
        {
            var locators = new List<ContentLocator>();
            foreach (var catalog in catalogs)
            {
                var offer = await ReadOffer(catalog);
                var hashes = HashesOf(merged.Values);
                offered = offer.ToDictionary(entry => entry.Address);
                foreach (var entry in offer.Where(entry => IsStored(entry, hashes))) merged[entry.Address] = entry;
                locators.Add(new ContentLocator([.. offered.Keys]));
            }
            ContentManifest.Write(manifest, merged.Values.Where(entry => entry != MixerEntry));
            return locators.ToArray();
        }), _ => entries = merged));
    }

    /// <summary>Bytes that are still missing for these addresses.</summary>
    public static ContentHandle<long> DownloadSize(IEnumerable<string> keys)
    {
        var missing = Missing(keys);
        return Report(new ContentWork<long>("Size of the download", Task.Run(() => missing.Where(entry => !IsFetched(entry)).Sum(entry => entry.Size))));
    }

    /// <summary>Fetches what is missing. The result is the number of files.</summary>
    public static ContentHandle<int> Download(IEnumerable<string> keys)
    {
        var wanted = keys.Where(offered.ContainsKey).Distinct().ToArray();
        var missing = Missing(wanted);
        var merged = new Dictionary<string, ContentEntry>(Entries);
        var (source, manifest, total, done) = (UpdateSource ?? "", ManifestPath, Math.Max(1, missing.Sum(entry => entry.Size)), 0L);
        return Report(new ContentWork<int>("Download", Task.Run(async () =>
        {
            foreach (var entry in missing)
            {
                if (!IsFetched(entry)) await Fetch(source, entry);
                done += entry.Size;
            }
            foreach (var entry in missing) File.Move(BesideOf(entry), PathOf(entry.File), overwrite: true);
            foreach (var key in wanted) merged[key] = offered[key];
            ContentManifest.Write(manifest, merged.Values.Where(entry => entry != MixerEntry));
            return missing.Length;
        }), _ => entries = merged, () => (float)Interlocked.Read(ref done) / total));
    }

    private static string ManifestPath => Path.Combine(Folder, ContentManifest.FileName);

    /// <summary>One entry for each file that has to come.</summary>
    private static ContentEntry[] Missing(IEnumerable<string> keys)
    {
        var hashes = HashesOf(Entries.Values);
        var wanted = keys.Select(key => offered.GetValueOrDefault(key)).OfType<ContentEntry>();
        return [.. wanted.Where(entry => !IsStored(entry, hashes)).DistinctBy(entry => entry.File)];
    }

    private static Dictionary<string, string> HashesOf(IEnumerable<ContentEntry> known) =>
        known.DistinctBy(entry => entry.File).ToDictionary(entry => entry.File, entry => entry.Sha256);

    private static bool IsStored(ContentEntry entry, Dictionary<string, string> hashes) =>
        hashes.GetValueOrDefault(entry.File) == entry.Sha256 && File.Exists(PathOf(entry.File));

    /// <summary>It came with an earlier download that did not get to its end.</summary>
    private static bool IsFetched(ContentEntry entry) => entry.IsWholeAt(BesideOf(entry));

    private static string BesideOf(ContentEntry entry) => PathOf(entry.File) + ".update";

    private static bool IsWhole(ContentEntry entry, byte[] bytes) =>
        bytes.Length == entry.Size && Convert.ToHexStringLower(SHA256.HashData(bytes)) == entry.Sha256;

    private static async Task<ContentEntry[]> ReadOffer(string source)
    {
        var offer = ContentManifest.Parse(source, await Read(source, ContentManifest.FileName, LargestManifest));
        foreach (var entry in offer) PathOf(entry.File);
        return offer;
    }

    private static async Task Fetch(string source, ContentEntry entry)
    {
        var path = BesideOf(entry);
        var bytes = await Read(source, entry.File, entry.Size);
        if (!IsWhole(entry, bytes)) throw new InvalidDataException($"{entry.File} did not arrive whole.");
        SafeFile.Write(path, bytes);
    }

    private static Task<byte[]> Read(string source, string file, long limit)
    {
        if (!source.StartsWith("http")) return File.ReadAllBytesAsync(Path.Combine(source, file));
        var address = new Uri($"{source.TrimEnd('/')}/{Uri.EscapeDataString(file).Replace("%2F", "/")}");
        return Web.Get(address, limit, TimeSpan.FromSeconds(30 + limit / 20_000));
    }
}
