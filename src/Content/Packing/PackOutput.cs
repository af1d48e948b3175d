using System.Security.Cryptography;
using System.Text;
using System.Xml.Linq;
using Engine;
using SkiaSharp;

namespace Content;

/// <summary>
/// Receives what a folder makes, and writes it to the content folder. The game loads each entry by its address. Several threads can add at once.
/// </summary>
public sealed class PackOutput
{
    /// <summary>Address of the file with the shapes of all icons.</summary>
    public const string Symbols = "icon/symbols";

    private readonly Lock gate = new();
    private readonly string content, ownState;
    private readonly PackedFolder? last;
    private readonly PackedFolder made;
    private readonly Dictionary<string, ContentEntry> entries;
    private readonly List<string> faults = [];

    /// <param name="source">The folder that is packed.</param>
    /// <param name="content">The content folder, to which files are written.</param>
    /// <param name="ownState">Hash of the folder's own files and its tools.</param>
    /// <param name="made">Receives the result.</param>
    /// <param name="last">The result of the last run.</param>
    /// <param name="earlier">What the folders before this one made.</param>
    internal PackOutput(string source, string content, string ownState, PackedFolder made, PackedFolder? last, IEnumerable<ContentEntry> earlier)
    {
        Source = source;
        this.content = content;
        this.ownState = ownState;
        this.made = made;
        this.last = last;
        entries = earlier.ToDictionary(entry => entry.Address);
    }

    /// <summary>The folder that is packed.</summary>
    public string Source { get; }

    internal IReadOnlyList<string> Faults => faults;

    /// <param name="address">Such as "model/hero/1000".</param>
    /// <param name="kind">One of the manifest's kinds: template, scene, model, sprite, texture, sound, data, tree, curve, material, font.</param>
    /// <param name="extension">Of the file: "glb", "png".</param>
    /// <param name="bytes">Content of the file.</param>
    /// <param name="labels">Sets that the game loads as a whole.</param>
    public void Add(string address, string kind, string extension, byte[] bytes, params string[] labels) =>
        Write(Entry(address, kind, extension) with { Labels = labels is [] ? null : labels }, bytes);

    /// <summary>Adds a model in the format glTF.</summary>
    public void AddModel(string address, byte[] bytes) => Add(address, "model", "glb", bytes);

    /// <summary>Adds a PNG.</summary>
    public void AddPicture(string address, byte[] bytes, string kind = "sprite")
    {
        using var codec = SKCodec.Create(new MemoryStream(bytes));
        if (codec is null) Fault(address, "is no picture that can be read");
        else Write(Entry(address, kind, "png") with { Width = codec.Info.Width, Height = codec.Info.Height }, bytes);
    }

    /// <param name="address">Such as "snd/click".</param>
    /// <param name="extension">Of the file: "wav", "ogg".</param>
    /// <param name="bytes">Content of the file.</param>
    /// <param name="seconds">Length of the sound, from which the game knows when it has ended.</param>
    /// <param name="channel">The channel whose volume it has.</param>
    /// <param name="loops">Whether it starts again at its end.</param>
    public void AddSound(string address, string extension, byte[] bytes, float seconds, SoundChannel channel, bool loops = false) =>
        Write(Entry(address, "sound", extension) with { Seconds = seconds, Channel = channel, Loops = loops }, bytes);

    /// <summary>Adds an icon made of the <see cref="Symbols"/>, which were added before: "house:gold".</summary>
    public void AddIcon(string address, string icon)
    {
        if (Find(Symbols) is { } file) Register(file with { Address = address, Kind = "icon", Icon = icon });
        else Fault(address, $"needs '{Symbols}' first");
    }

    /// <summary>Adds an XML file. The game loads everything that it uses along with it.</summary>
    public void AddTemplate(string address, string file, params string[] labels) => AddTemplate(address, file, File.ReadAllBytes(file), labels);

    /// <summary>Adds XML that was made from a file.</summary>
    public void AddTemplate(string address, string file, byte[] bytes, params string[] labels)
    {
        var root = TemplateSource.Read(file, bytes, Fault);
        if (root is null) return;
        lock (gate) made.Sources[address] = file;
        Write(
            Entry(address, TemplateSource.KindOf(root), "xml") with { Uses = TemplateSource.UsesOf(root), Labels = labels is [] ? null : labels }, bytes);
    }

    /// <summary>Adds a behaviour tree, a JSON file.</summary>
    public void AddTree(string address, string file)
    {
        lock (gate) made.Sources[address] = file;
        Add(address, "tree", "json", File.ReadAllBytes(file));
    }

    /// <summary>Adds XML that code has made.</summary>
    public void AddTemplate(string address, XElement root) =>
        Write(Entry(address, TemplateSource.KindOf(root), "xml") with { Uses = TemplateSource.UsesOf(root) }, Encoding.UTF8.GetBytes(root.ToString()));

    /// <summary>
    /// Keeps an entry of the last run that was made from the same sources, such as a model with the same <see cref="HashOf"/>. False when it has to be made and
    /// added again. This saves time for things that are slow to make.
    /// </summary>
    public bool Keep(string address, string madeFrom)
    {
        madeFrom = $"{ownState} {madeFrom}";
        lock (gate) made.MadeFrom[address] = madeFrom;
        if (last?.MadeFrom.GetValueOrDefault(address) != madeFrom) return false;
        if (last.Entries.Find(entry => entry.Address == address) is not { } entry || !entry.IsWholeAt(PathOf(entry))) return false;
        Register(entry);
        return true;
    }

    /// <summary>After an exception: keeps the entries of the last run that this one has not made yet, so that the game still has them.</summary>
    internal void KeepRest()
    {
        foreach (var entry in last?.Entries ?? [])
        {
            if (Find(entry.Address) is not null || !entry.IsWholeAt(PathOf(entry))) continue;
            Register(entry);
            if (last!.Sources.TryGetValue(entry.Address, out var source)) made.Sources[entry.Address] = source;
            if (last.MadeFrom.TryGetValue(entry.Address, out var madeFrom)) made.MadeFrom[entry.Address] = madeFrom;
        }
    }

    /// <summary>Returns the content of an entry that this folder or an earlier one has packed.</summary>
    public byte[] Read(string address) => File.ReadAllBytes(PathOf(FindOrThrow(address)));

    public string HashOf(string address) => FindOrThrow(address).Sha256;

    /// <summary>
    /// Demands that something is packed at an address, by this folder or another. The location is for the error message: a table with row and column, or a file
    /// with its line.
    /// </summary>
    public void RequireAddress(string address, string location)
    {
        lock (gate) made.Needs.Add(new Need(address, location));
    }

    /// <summary>Reports a fault. The packer goes on to find others, and fails at its end.</summary>
    public void Fault(string location, string text)
    {
        lock (gate) faults.Add($"{location}: {text}");
    }

    private static ContentEntry Entry(string address, string kind, string extension) =>
        new() { Address = address, Kind = kind, File = $"{address}.{extension}", Sha256 = "" };

    private string PathOf(ContentEntry entry) => Path.Combine(content, entry.File);

    private ContentEntry? Find(string address)
    {
        lock (gate) return entries.GetValueOrDefault(address);
    }

    private ContentEntry FindOrThrow(string address) =>
        Find(address) ?? throw new InvalidOperationException($"'{address}' was not packed before {made.Name}.");

    private void Write(ContentEntry entry, byte[] bytes)
    {
        if (!Register(entry with { Size = bytes.Length, Sha256 = Convert.ToHexStringLower(SHA256.HashData(bytes)) })) return;
        // Replaces the file instead of writing into it: a running game may still be reading the old one.
        SafeFile.Write(PathOf(entry), bytes);
    }

    private bool Register(ContentEntry entry)
    {
        lock (gate)
        {
            if (entries.TryAdd(entry.Address, entry))
            {
                made.Entries.Add(entry);
                return true;
            }
        }
        Fault(entry.Address, "is packed twice");
        return false;
    }
}
