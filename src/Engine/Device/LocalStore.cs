using System.Text.Json;
using System.Text.Json.Serialization;

namespace Engine;

/// <summary>Settings and other small values, saved in one file of the data folder. Without such a folder they last until the program ends.</summary>
public static partial class LocalStore
{
    /// <summary>Seconds after which a failed write is tried again while the game runs.</summary>
    private const double RetryInterval = 1;

    /// <summary>Seconds between two attempts to write when the program ends, and the maximum number of attempts.</summary>
    private const double LastRetryInterval = 0.05;
    private const int MaxLastAttempts = 5;

    private static Dictionary<string, Entry>? entries;
    private static bool needsSave;

    /// <summary>Number of failed attempts in a row to write the file.</summary>
    private static int failedWrites;

    /// <summary>Real time from which a failed write is tried again.</summary>
    private static double retryTime;

    /// <summary>Whether the settings file exists but could not be read. It is not overwritten then.</summary>
    private static bool isUnread;

    private static Dictionary<string, Entry> Entries => entries ??= Read();

    private static string? FilePath => Device.DataFolder is { } folder ? Path.Combine(folder, "settings.json") : null;

    /// <summary>Returns the whole number under this key, or <paramref name="defaultValue"/> when there is none.</summary>
    public static int Get(string key, int defaultValue) => Entries.GetValueOrDefault(key).Int ?? defaultValue;

    public static float Get(string key, float defaultValue) => Entries.GetValueOrDefault(key).Float ?? defaultValue;

    public static string Get(string key, string defaultValue) => Entries.GetValueOrDefault(key).Text ?? defaultValue;

    public static void Set(string key, int value) => Entries[key] = new Entry(value, Float: null, Text: null);

    public static void Set(string key, float value) => Entries[key] = new Entry(Int: null, value, Text: null);

    public static void Set(string key, string value) => Entries[key] = new Entry(Int: null, Float: null, value);

    /// <summary>Marks all values to be written to the file at the end of this frame, or when the program ends.</summary>
    public static void Save() => needsSave = true;

    internal static void WriteChanges()
    {
        if (needsSave && Clock.UnscaledExact >= retryTime) Write();
    }

    /// <summary>Writes the values when the program ends. If that fails, tries again a few times, because no later frame could do it.</summary>
    internal static void WriteLastChanges()
    {
        for (var attempts = 0; needsSave && attempts < MaxLastAttempts; attempts++)
        {
            if (attempts > 0) Thread.Sleep(TimeSpan.FromSeconds(LastRetryInterval));
            Write();
        }
    }

    /// <summary>Clears the values in memory; the file stays.</summary>
    internal static void Reset()
    {
        entries = null;
        needsSave = false;
        isUnread = false;
        failedWrites = 0;
        retryTime = 0;
    }

    private static void Write()
    {
        needsSave = false;
        if (FolderLock.IsUsedByOther || isUnread || FilePath is not { } file) return;
        try
        {
            SafeFile.Write(file, JsonSerializer.SerializeToUtf8Bytes(Entries, StoreJson.Default.DictionaryStringEntry));
            failedWrites = 0;
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            // The first failure may be another program that is reading the file. Only the second one in a row is logged, and none after it.
            if (++failedWrites == 2) Log.Error($"The settings cannot be saved: {exception.Message}");
            needsSave = true;
            retryTime = Clock.UnscaledExact + RetryInterval;
        }
    }

    private static Dictionary<string, Entry> Read()
    {
        if (FilePath is not { } file || !File.Exists(file)) return [];
        try
        {
            if (Parse(File.ReadAllBytes(file)) is { } stored) return stored;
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
