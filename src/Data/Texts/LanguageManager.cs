using Core;
using Engine;

namespace Data;

/// <summary>Returns the texts of the game in the player's language.</summary>
public sealed class LanguageManager : Singleton<LanguageManager>
{
    /// <summary>The name of the file with the texts whose keys start with one of <see cref="FirstKeyPrefixes"/>.</summary>
    public const string FirstTextsFile = "first-texts";

    /// <summary>Beginnings of the keys whose texts are needed before the tables are loaded: for the update, and for leaving the game meanwhile.</summary>
    public static readonly string[] FirstKeyPrefixes = ["update.", "shell.leave", "ui.message", "ui.yes", "ui.no"];

    private static readonly PluralFormatter Plurals = new();

    private readonly Dictionary<string, LanguageConfig> rows = [];

    /// <summary>Raised after a change of the language, so that open windows show their texts again.</summary>
    public event Action? ActionUpdateLanguage;

    public EnLanguageType LanguageType { get; private set; } = GetDefaultLanguage();

    /// <summary>Whether there are spoken lines. They exist only in Chinese.</summary>
    public bool HasVoices => LanguageType is EnLanguageType.ZH or EnLanguageType.HK;

    /// <summary>The language of the device, or English if the game does not have that language.</summary>
    public static EnLanguageType GetDefaultLanguage() => Device.Language switch
    {
        ['z', 'h', .. var location] => location is "-TW" or "-HK" or "-MO" || location.StartsWith("-Hant") ? EnLanguageType.HK : EnLanguageType.ZH,
        ['k', 'o', ..] => EnLanguageType.KR,
        ['j', 'a', ..] => EnLanguageType.JP,
        _ => EnLanguageType.EN,
    };

    /// <summary>Loads all texts. The content must be complete by then.</summary>
    public void Init() => SetTexts(LanguageConfigTable.Instance.GetAll());

    /// <summary>Loads the few texts that are needed earlier, while an update may still replace the tables.</summary>
    public void InitFirst()
    {
        if (TableFiles.Read(FirstTextsFile) is { } file) SetTexts(SerializeHelper.Deserialize<ConfigTableFile<LanguageConfig>>(TableFiles.Unpack(file)).Rows);
    }

    public void ChangeLanguage(EnLanguageType language)
    {
        if (language == LanguageType) return;
        LanguageType = language;
        ActionUpdateLanguage?.Invoke();
    }

    /// <summary>Returns the text for a key, or the key itself when it has none.</summary>
    public string GetValue(string? key) => key is null ? "" : rows.TryGetValue(key, out var row) ? TextOf(row) : key;

    /// <summary>
    /// Returns the text for a key, with the arguments in place of {0}, {1} and so on. {0:day|days} gives the first word if the argument is 1,
    /// or else the second one, in which # stands for the argument. A text that needs more arguments than there are is returned unchanged.
    /// </summary>
    public string LanguageFormat(string? key, params ReadOnlySpan<object?> args)
    {
        var text = GetValue(key);
        try
        {
            return string.Format(Plurals, text, args);
        }
        catch (FormatException)
        {
            return text;
        }
    }

    private void SetTexts(List<LanguageConfig> texts)
    {
        rows.Clear();
        foreach (var row in texts)
        {
            if (row.Key != "") rows[row.Key] = row;
        }
    }

    private string TextOf(LanguageConfig row) => LanguageType switch
    {
        EnLanguageType.ZH => row.Text,
        EnLanguageType.HK => row.Text2,
        EnLanguageType.KR => row.Text4,
        EnLanguageType.JP => row.Text5,
        _ => row.Text3,
    };

    /// <summary>Chooses the word of {0:day|days} that fits the argument.</summary>
    private sealed class PluralFormatter : IFormatProvider, ICustomFormatter
    {
        public object? GetFormat(Type? type) => type == typeof(ICustomFormatter) ? this : null;

        public string Format(string? format, object? argument, IFormatProvider? provider) => format?.Split('|') switch
        {
            [var singular, var plural] => $"{argument}" == "1" ? singular : plural.Replace("#", $"{argument}"),
            _ when argument is IFormattable number => number.ToString(format, null),
            _ => $"{argument}",
        };
    }
}
