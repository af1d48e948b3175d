using Core;
using Engine;

namespace Data;

/// <summary>Turns text keys into what the player reads.</summary>
public sealed class LanguageManager : Singleton<LanguageManager>
{
    /// <summary>The file with the texts whose keys begin as one of <see cref="First"/>.</summary>
    public const string FirstTexts = "first-texts";

    /// <summary>What is said before there are tables: the update, and the question of whoever wants to leave meanwhile.</summary>
    public static readonly string[] First = ["update.", "shell.leave", "ui.message", "ui.yes", "ui.no"];

    private static readonly OneOrMany Wording = new();

    private readonly Dictionary<string, LanguageConfig> rows = [];

    /// <summary>Texts that stay on screen write themselves anew.</summary>
    public event Action? ActionUpdateLanguage;

    public EnLanguageType LanguageType { get; private set; } = GetDefaultLanguage();

    /// <summary>Spoken lines exist in Chinese only.</summary>
    public bool HasVoices => LanguageType is EnLanguageType.ZH or EnLanguageType.HK;

    /// <summary>What the device speaks, or English.</summary>
    public static EnLanguageType GetDefaultLanguage() => Device.Language switch
    {
        ['z', 'h', .. var place] => place is "-TW" or "-HK" or "-MO" || place.StartsWith("-Hant") ? EnLanguageType.HK : EnLanguageType.ZH,
        ['k', 'o', ..] => EnLanguageType.KR,
        ['j', 'a', ..] => EnLanguageType.JP,
        _ => EnLanguageType.EN,
    };

    /// <summary>Reads the texts, once the content is there.</summary>
    public void Init() => Learn(LanguageConfigTable.Instance.GetAll());

    /// <summary>Reads the few that are needed before: tables may still be replaced.</summary>
    public void InitFirst()
    {
        if (TableFiles.Read(FirstTexts) is { } file) Learn(SerializeHelper.Deserialize<ConfigTableFile<LanguageConfig>>(TableFiles.Unpack(file)).Rows);
    }

    public void ChangeLanguage(EnLanguageType language)
    {
        if (language == LanguageType) return;
        LanguageType = language;
        ActionUpdateLanguage?.Invoke();
    }

    /// <summary>A key without a text is shown as it is.</summary>
    public string GetValue(string? key) => key is null ? "" : rows.TryGetValue(key, out var row) ? TextOf(row) : key;

    /// <summary>
    /// With the arguments in the places of {0}, {1} and so on; {0:time|times} stands for one of the two words, in which # is the number.
    /// A text that asks for more of them is shown as it is.
    /// </summary>
    public string LanguageFormat(string? key, params ReadOnlySpan<object?> args)
    {
        var text = GetValue(key);
        try
        {
            return string.Format(Wording, text, args);
        }
        catch (FormatException)
        {
            return text;
        }
    }

    private void Learn(List<LanguageConfig> texts)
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

    /// <summary>Chooses the word that fits a number.</summary>
    private sealed class OneOrMany : IFormatProvider, ICustomFormatter
    {
        public object? GetFormat(Type? type) => type == typeof(ICustomFormatter) ? this : null;

        public string Format(string? format, object? argument, IFormatProvider? provider) => format?.Split('|') switch
        {
            [var one, var many] => $"{argument}" == "1" ? one : many.Replace("#", $"{argument}"),
            _ when argument is IFormattable number => number.ToString(format, null),
            _ => $"{argument}",
        };
    }
}
