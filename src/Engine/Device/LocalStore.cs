using System.Text.Json;
using System.Text.Json.Serialization;

namespace Engine;

/// <summary>Settings and other small values, saved in one file of the data folder. Without such a folder they last until the program ends.</summary>
public static partial class LocalStore
{
    /// <summary>Seconds until settings that could not be written are tried again, in play and at the end.</summary>
    private const double RetryInterval = 1, LastRetryInterval = 0.05;

    private const int LastTries = 5;

    private static Dictionary<string, Entry>? entries;
    private static bool needsSave;

    /// <summary>Number of failed attempts in a row to write the file.</summary>
    private static int refusals;

    private static double nextTry;

    /// <summary>Whether the settings file exists but could not be read. It is not overwritten then.</summary>
    private static bool isUnread;

    private static Dictionary<string, Entry> Entries => entries ??= Read();

    private static string? FilePath => Device.DataFolder is { } folder ? Path.Combine(folder, "settings.json") : null;

    /// <summary>Returns the whole number under this key, or <paramref name="otherwise"/> when there is none.</summary>
    public static int Get(string key, int otherwise) => Entries.GetValueOrDefault(key).Int ?? otherwise;

    public static float Get(string key, float otherwise) => Entries.GetValueOrDefault(key).Float ?? otherwise;

    public static string Get(string key, string otherwise) => Entries.GetValueOrDefault(key).Text ?? otherwise;

    public static void Set(string key, int value) => Entries[key] = new Entry(value, null, null);

    public static void Set(string key, float value) => Entries[key] = new Entry(null, value, null);

    public static void Set(string key, string value) => Entries[key] = new Entry(null, null, value);

    /// <summary>Marks all values to be written to the file at the end of this frame, or when the program ends.</summary>
    public static void Save() => needsSave = true;

    internal static void WriteChanges()
    {
        if (needsSave && Clock.UnscaledExact >= nextTry) Write();
    }

    /// <summary>Writes the values when the program ends. If that fails, tries again a few times, because no later frame could do it.</summary>
    internal static void WriteLastChanges()
    {
        for (var tries = 0; needsSave && tries < LastTries; tries++)
        {
            if (tries > 0) Thread.Sleep(TimeSpan.FromSeconds(LastRetryInterval));
            Write();
        }
    }

    /// <summary>Forgets what is in memory; the file stays.</summary>
    internal static void Reset()
    {
        entries = null;
        needsSave = false;
        isUnread = false;
        refusals = 0;
        nextTry = 0;
    }

    private static void Write()
    {
        needsSave = false;
        if (FolderLock.IsUsedByOther || isUnread || FilePath is not { } file) return;
        try
        {
            SafeFile.Write(file, JsonSerializer.SerializeToUtf8Bytes(Entries, StoreJson.Default.DictionaryStringEntry));
            refusals = 0;
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            // The first failure may be another program that is reading the file. Only the second one in a row is logged, and none after it.
            if (++refusals == 2) Log.Error($"The settings cannot be saved: {exception.Message}");
            needsSave = true;
            nextTry = Clock.UnscaledExact + RetryInterval;
        }
    }

    private static Dictionary<string, Entry> Read()
    {
        if (FilePath is not { } file || !File.Exists(file)) return [];
        try
        {
            if (Parse(File.ReadAllBytes(file)) is { } found) return found;
            if (FolderLock.IsUsedByOther) return [];
            File.Move(file, file + ".damaged", overwrite: true);
            Log.Error($"{file} is damaged and was put aside.");
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            isUnread = true;
            Log.Error($"The settings cannot be read, and stay as they are: {exception.Message}");
        }
        return [];
    }

    private static Dictionary<string, Entry>? Parse(byte[] file)
    {
        try
        {
            return JsonSerializer.Deserialize(file, StoreJson.Default.DictionaryStringEntry);
        }
        catch (JsonException)
        {
            return null;
        }
    }

    /// <summary>Only one of the three is set. Whole numbers and fractions are kept apart, so a value set as one cannot be read as the other.</summary>
    internal readonly record struct Entry(int? Int, float? Float, string? Text);

    [JsonSourceGenerationOptions(WriteIndented = true, DefaultIgnoreCondition = JsonIgnoreCondition.WhenWritingNull,
        NumberHandling = JsonNumberHandling.AllowNamedFloatingPointLiterals)]
    [JsonSerializable(typeof(Dictionary<string, Entry>))]
    private sealed partial class StoreJson : JsonSerializerContext;
}
