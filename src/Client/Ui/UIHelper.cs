using System.Globalization;

namespace Client;

/// <summary>Shared methods of all windows: questions, tips, blocked touches, rewards, requests, and texts for numbers and names.</summary>
public static partial class UIHelper
{
    /// <summary>Seconds for which touches are blocked when something new appears, so that a double tap does not close it unseen.</summary>
    public const float TouchBlockTime = 0.4f;

    /// <summary>Counts from here on are abbreviated: 12.3K.</summary>
    private const int MinShortened = 10_000;

    private static readonly (double Unit, string Sign)[] Units = [(1e9, "B"), (1e6, "M"), (1e3, "K")];

    /// <summary>Attributes that are never shown to players.</summary>
    public static readonly EPA[] HiddenAttributes =
        [EPA.DamageReductionCoefficient, EPA.BulletPassCount, EPA.BulletLaunchCount, EPA.RotationSpeed, EPA.AttackRange];

    /// <summary>Attributes that are listed when something makes a hero stronger: no masteries and no resistances.</summary>
    public static readonly EPA[] ListedAttributes =
        [.. Enumerable.Range((int)EPA.Health, EPA.WindDamage - EPA.Health + 1).Select(value => (EPA)value).Except(HiddenAttributes)];

    /// <summary>Blocks all touches until the answer of the server arrives, or until the time is over.</summary>
    public static void ShowRequestIndicator(float maxSeconds = 15)
    {
        Window<RequestWnd>.Instance?.DelayTime = maxSeconds;
        Window<RequestWnd>.Show();
    }

    public static void HideRequestIndicator() => Window<RequestWnd>.Hide();

    /// <summary>Blocks all touches for some seconds, so that the player does not tap away something that he should see.</summary>
    public static void BlockTouches(float seconds) => Window<RequestWnd>.Instance?.Pause(seconds);

    public static void ShowLoadIndicator() => Window<LoadWnd>.Show();

    public static void HideLoadIndicator() => Window<LoadWnd>.Hide();

    /// <summary>Shows a short message that floats over everything and disappears by itself.</summary>
    /// <param name="key">Language key of the text. A text that is no key is shown as it is.</param>
    /// <param name="args">Values for the placeholders in the text.</param>
    public static void Tip(string key, params ReadOnlySpan<object?> args) => ShowMessageTip(LanguageManager.Instance.LanguageFormat(key, args));

    /// <summary>Like <see cref="Tip"/>, for a text that is already in the player's language.</summary>
    public static void ShowMessageTip(string text)
    {
        if (Window<MessageTipWnd>.Instance is { } tip) tip.BindMessage(text);
        else Window<MessageTipWnd>.OpenAsync(opened => opened.BindMessage(text));
    }

    /// <summary>Like <see cref="ShowMessageTip"/>, but the dialogs of a battle cover it.</summary>
    public static void ShowFightTip(string text) => Window<FightTipWnd>.OpenAsync(tip => tip.SetMessage(text));

    public static void ShowMessageBox(string text, EMessageStyle style) => Window<MessageWnd>.OpenAsync(box => box.SetMessage(text, style));

    /// <summary>Asks the player to confirm something that cannot be undone.</summary>
    /// <param name="question">Language key of the question. A text that is no key is shown as it is.</param>
    /// <param name="whenConfirmed">Runs when the player says yes.</param>
    public static void Confirm(string question, Action whenConfirmed) => Window<MessageWnd>.OpenAsync(box =>
    {
        box.SetMessage(LanguageManager.Instance.GetValue(question));
        box.ActionConfirm = whenConfirmed;
    });

    /// <param name="key">Language key of the text.</param>
    /// <param name="onConfirm">Runs when the player closes the message.</param>
    public static void ShowError(string key, Action? onConfirm = null) => Window<ErrorWnd>.OpenAsync(box =>
    {
        box.SetMessage(key);
        // When the login is no longer valid, nothing else would work: the player goes back to the login screen.
        box.ActionConfirm = onConfirm ?? (key == Refusal.Login ? static () => LoadingHelper.LoadLevel(ELevelID.LOGIN) : null);
    });

    /// <summary>Whether the player can pay the whole price. If not, opens a window that says where to find what is missing.</summary>
    public static bool CanPay(IEnumerable<GoodsEntry> price)
    {
        var player = PlayerManager.Instance.PlayerData;
        var missing = price.FirstOrDefault(part => ResourceRules.CheckAfford(player, part.MainType, part.SubType, part.Number) != Refusal.None);
        if (missing is null) return true;
        Window<ItemAccessWnd>.OpenAsync(window => window.Bind(missing.ToReward()));
        return false;
    }

    /// <summary>Abbreviates a number: 1.2K, 45K, 3.4M. Rounds down, so that a player never reads more than he has.</summary>
    public static string FormatShortNumber(long value)
    {
        foreach (var (unit, sign) in Units)
        {
            if (value < unit) continue;
            var amount = value / unit;
            // One decimal, but none from 100 on.
            var precision = amount < 100 ? 10 : 1;
            return (Math.Floor(amount * precision) / precision).ToString("0.#", CultureInfo.InvariantCulture) + sign;
        }
        return value.ToString(CultureInfo.InvariantCulture);
    }

    public static string FormatNumber(long value) => value.ToString("N0", CultureInfo.InvariantCulture);

    /// <summary>Text for an amount that a player has, gets or pays: in full below 10,000, abbreviated from there on.</summary>
    public static string FormatCount(long value) => value < MinShortened ? FormatNumber(value) : FormatShortNumber(value);

    public static string TruncateText(string text, int maxChars) => maxChars >= 1 && maxChars < text.Length ? text[..maxChars] : text;

    /// <summary>Returns the name of a reward in the player's language, or an empty text when it has none.</summary>
    public static string GetRewardName(int mainType, int subType) => (ERewardMainType)mainType switch
    {
        ERewardMainType.Reward => Translate(RewardPackConfigTable.Instance.Get(subType)?.Name),
        _ => Translate(ResourceRules.ItemOf(mainType, subType)?.Name),
    };

    /// <summary>Address of the picture of one of the player's heroes, in the outfit that he wears.</summary>
    /// <param name="mood">"cheer", "mourn", or "show" for a neutral pose.</param>
    /// <param name="hero">Row of the hero's unit.</param>
    public static string GetFigure(string mood, int hero)
    {
        var look = PlayerManager.Instance.GetPackage().GetLook(hero);
        // Neutral pictures of outfits have a folder of their own, "skinshow". Those with a mood share a folder with the heroes.
        return $"icon/{(mood == "show" && look != hero ? "skinshow" : mood)}/{look}";
    }

    public static string GetQualityName(EItemQuality quality) =>
        quality is >= EItemQuality.WHITE and <= EItemQuality.PHANTOM ? Translate($"quality.{(int)quality}") : "";

    /// <summary>Names the first attribute that a rune improves: "Damage +2%".</summary>
    public static string GetAttributeText(AttributeBlock row)
    {
        foreach (var attribute in ListedAttributes)
        {
            if (row[attribute] > 0) return $"{Translate(GetAttributeKey(attribute, row))} +{FormatPercent(row[attribute])}";
        }
        return "";
    }

    /// <summary>Language key of an attribute's name. A row that adds to the damage of all elements is called "element damage" instead of fire damage.</summary>
    public static string GetAttributeKey(EPA attribute, AttributeBlock row)
    {
        var hasOtherElements = row is { IceDamage: > 0, LightningDamage: > 0, PoisonDamage: > 0, WindDamage: > 0 };
        return attribute == EPA.FireDamage && hasOtherElements ? "attr.ElementDamage" : $"attr.{attribute}";
    }

    /// <summary>Writes the value of an attribute, or a bonus to it, in the unit that players know: a number, a speed, a distance or a percentage.</summary>
    public static string FormatAttribute(EPA attribute, int value) => attribute switch
    {
        <= EPA.ElementShield or (>= EPA.FireDamage and <= EPA.WindDamage) => FormatNumber(value),
        EPA.MoveSpeed => LanguageManager.Instance.LanguageFormat("attr.speed", value * 0.001f),
        EPA.PickupRange => LanguageManager.Instance.LanguageFormat("attr.distance", value * 0.01f),
        _ => FormatPercent(value),
    };

    public static string FormatPercent(int perMille) => (perMille * 0.1).ToString("0.#", CultureInfo.InvariantCulture) + "%";

    /// <summary>Marks a part of a text as a gain.</summary>
    public static string InGreen(string text) => $"<color=#B6F06A>{text}</color>";

    /// <summary>Marks a part of a text as a loss, or as something that is missing.</summary>
    public static string InRed(string text) => $"<color=#FF8F75>{text}</color>";

    private static string Translate(string? key) => LanguageManager.Instance.GetValue(key);
}
