namespace Engine;

/// <summary>Loads the game's content by its addresses. Files are read in the background, and requests are completed on the main thread.</summary>
public static partial class ContentStore
{
    private static readonly Dictionary<string, Asset> Loaded = [];
    private static readonly List<ContentHandle> Pending = [];

    /// <summary>Copies of templates, each with the request that keeps its template loaded.</summary>
    private static readonly Dictionary<SceneObject, ContentHandle> Instances = new(ReferenceEqualityComparer.Instance);

    // The mixer is loaded by its address like all content, but has no file.
    private static readonly ContentEntry MixerEntry = new() { Address = "mixer", Kind = "mixer", File = "", Sha256 = "" };

    private static Dictionary<string, ContentEntry>? entries;

    /// <summary>Folder with the content's files. Unless it is set, this is the folder "content" in the program's folder or in one above it.</summary>
    public static string Folder { get; set; } = FindFolder();

    private static Dictionary<string, ContentEntry> Entries => entries ??= OpenOrNone();

    /// <summary>Reads the manifest.</summary>
    /// <exception cref="InvalidDataException">The manifest is missing or damaged. The message can be shown to the player.</exception>
    public static void Open()
    {
        try
        {
            FinishUpdate();
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            Log.Error($"The update of the content cannot be finished: {exception.Message}");
        }
        var manifest = ManifestPath;
        if (!File.Exists(manifest)) throw new InvalidDataException($"{manifest} is missing: the game has no content. From its sources ./play makes it.");
        entries = ContentManifest.Read(manifest).Append(MixerEntry).ToDictionary(entry => entry.Address);
    }

    /// <summary>Returns the entry of the manifest for an address, or null.</summary>
    public static ContentEntry? Find(string address) => Entries.GetValueOrDefault(address);

    /// <summary>Whether a request is not finished yet.</summary>
    public static bool IsBusy => Pending.Count > 0;

    public static ContentHandle<T> Load<T>(string address) where T : class => AddPending(Request<T>(address));

    /// <summary>Loads something at once and waits for it: for small things that are needed in the same call.</summary>
    public static ContentHandle<T> LoadNow<T>(string address) where T : class
    {
        var handle = Request<T>(address);
        handle.WaitNow();
        return handle;
    }

    /// <summary>Reads a long file in the background while the game is still starting. The result is empty when that fails.</summary>
    internal static Task<byte[]> ReadEarly(string address)
    {
        var entry = Find(address);
        return Task.Run(() =>
        {
            try
            {
                return new ContentFile(entry!, PathOf(entry!.File)).Read();
            }
            catch (Exception exception)
            {
                Log.Fault(exception, address);
                return [];
            }
        });
    }

    /// <summary>Whether the content at this address is in memory already, so that loading it takes no time.</summary>
    public static bool IsLoaded(string address) => Loaded.GetValueOrDefault(address) is { IsDone: true, HasFailed: false };

    /// <summary>Loads everything with this label, in the order of the addresses. Once all is loaded, <paramref name="each"/> is called for each item.</summary>
    public static ContentHandle<List<T>> LoadAll<T>(string label, Action<T>? each = null) where T : class
    {
        var assets = Entries.Values.Where(entry => entry.Labels?.Contains(label) == true).Select(entry => Begin(entry.Address)!).ToArray();
        if (assets is []) Log.Error($"Nothing has the label '{label}'.");
        return AddPending(new ContentLoad<List<T>>(assets, () =>
        {
            var values = assets.Select(asset => asset.Value).OfType<T>().ToList();
            foreach (var value in values) Host.RunSafely(() => each?.Invoke(value), label);
            return assets is [] ? null : values;
        }));
    }

    /// <summary>Loads a scene, which then replaces the open one. If it cannot be loaded, the request fails and an empty scene is opened.</summary>
    public static ContentHandle<SceneObject> LoadScene(string address)
    {
        Asset[] assets = Begin(address) is { } asset ? [asset] : [];
        return AddPending(new ContentLoad<SceneObject>(assets, () =>
        {
            var scene = ValueOf<SceneObject>(assets);
            Scenes.Load(scene);
            return scene;
        }));
    }

    /// <summary>Adds a copy of a template below a parent, at the template's own position. The template stays loaded as long as the copy exists.</summary>
    public static SceneObject? Instantiate(string address, Transform? parent)
    {
        var template = LoadNow<SceneObject>(address);
        if (template.Result is null)
        {
            template.Release();
            return null;
        }
        var copy = Templates.Copy(template.Result, parent);
        Instances[copy] = template;
        return copy;
    }

    /// <summary>Destroys an object that <see cref="Instantiate"/> has made, and gives back its template.</summary>
    public static void ReleaseInstance(SceneObject instance)
    {
        instance.Destroy();
        if (Instances.Remove(instance, out var template)) template.Release();
    }

    /// <summary>Frees all content that is no longer used.</summary>
    public static void Unload()
    {
        foreach (var instance in Instances.Keys.Where(instance => instance.IsDestroyed).ToArray()) ReleaseInstance(instance);
        while (Loaded.Values.Where(asset => asset.ReferenceCount == 0).ToArray() is { Length: > 0 } unused)
        {
            foreach (var asset in unused)
            {
                Loaded.Remove(asset.Address);
                asset.Release();
            }
        }
    }

    internal static void Deliver()
    {
        // Finished requests may start new ones. These are added to the list and wait for the next frame.
        var count = Pending.Count;
        for (var i = 0; i < count; i++) Pending[i].Advance();
        Pending.RemoveAll(static handle => !handle.KeepsWaiting);
    }

    /// <summary>Returns the template of a cell, or null. For templates that contain cells.</summary>
    internal static SceneObject? CellOf(string address)
    {
        if (Loaded.GetValueOrDefault(address)?.Value is SceneObject cell) return cell;
        return Entries.ContainsKey(address) || LayoutOfBaseClass(address) is not null ? LoadNow<SceneObject>(address).Result : null;
    }

    internal static void Reset()
    {
        Pending.Clear();
        Instances.Clear();
        Loaded.Clear();
        entries = null;
        Folder = FindFolder();
        UpdateSource = null;
    }

    private static ContentLoad<T> Request<T>(string address) where T : class
    {
        Asset[] assets = Begin(address) is { } asset ? [asset] : [];
        return new ContentLoad<T>(assets, () => ValueOf<T>(assets));
    }

    /// <summary>Returns an asset for one more use. Starts to load it if necessary. Null if there is nothing at this address.</summary>
    private static Asset? Begin(string address)
    {
        if (Loaded.TryGetValue(address, out var asset))
        {
            asset.ReferenceCount++;
            if (!asset.HasFailed) return asset;
            // The last attempt to load this asset has failed: try again.
            Loaded.Remove(address);
            asset.Release();
        }
        var entry = Entries.GetValueOrDefault(address) ?? LayoutOfBaseClass(address);
        if (entry is null)
        {
            Log.Error($"There is no '{address}' in the content.");
            return null;
        }
        if (!ContentReader.ByKind.TryGetValue(entry.Kind, out var reader))
        {
            Log.Error($"'{address}' is of an unknown kind: {entry.Kind}.");
            return null;
        }
        var parts = entry.Uses is null ? [] : entry.Uses.Select(Begin).OfType<Asset>().ToArray();
        asset = new Asset(new ContentFile(entry, PathOf(entry.File)), reader, parts) { ReferenceCount = 1 };
        // Plain data may be changed by the code that reads it, so each request gets a copy of the bytes.
        if (entry.Kind != "data") Loaded[address] = asset;
        return asset;
    }

    /// <summary>Returns the layout of the nearest base class that has one, for windows and cells without a layout of their own.</summary>
    private static ContentEntry? LayoutOfBaseClass(string name)
    {
        for (var type = TemplateReader.TypeOf(name)?.BaseType; type is not null; type = type.BaseType)
        {
            if (Entries.TryGetValue(type.Name, out var entry)) return entry with { Address = name };
        }
        return null;
    }

    private static T? ValueOf<T>(Asset[] assets) where T : class
    {
        if (assets is not [{ Value: { } value } asset]) return null;
        if (value is T result) return result;
        Log.Error($"'{asset.Address}' is a {value.GetType().Name}, not a {typeof(T).Name}.");
        return null;
    }

    /// <summary>Adds a request to those that are completed in later frames, and returns it.</summary>
    private static ContentHandle<T> AddPending<T>(ContentHandle<T> handle)
    {
        Pending.Add(handle);
        return handle;
    }

    private static Dictionary<string, ContentEntry> OpenOrNone()
    {
        try
        {
            Open();
            return entries!;
        }
        catch (InvalidDataException exception)
        {
            Log.Error(exception.Message);
            return [];
        }
    }

    /// <exception cref="InvalidDataException">The file would lie outside the content folder.</exception>
    private static string PathOf(string file)
    {
        var top = Path.GetFullPath(Folder) + Path.DirectorySeparatorChar;
        var path = Path.GetFullPath(Path.Combine(top, file));
        return path.StartsWith(top, StringComparison.Ordinal) ? path : throw new InvalidDataException($"'{file}' leaves the content folder.");
    }

    private static string FindFolder()
    {
        for (var directory = new DirectoryInfo(AppContext.BaseDirectory); directory is not null; directory = directory.Parent)
        {
            var folder = Path.Combine(directory.FullName, "content");
            if (File.Exists(Path.Combine(folder, ContentManifest.FileName))) return folder;
        }
        return Path.Combine(AppContext.BaseDirectory, "content");
    }
}
