using System.Globalization;

namespace Client;

/// <summary>What every window does in the same way: questions, tips, masks, numbers and names.</summary>
public static partial class UIHelper
{
    /// <summary>Seconds for which touches are blocked when something new appears, so that a double tap does not close it unseen.</summary>
    public const float Glance = 0.4f;

    /// <summary>From here on counts are abbreviated.</summary>
    private const int ShortFrom = 10_000;

    private static readonly (double Unit, string Sign)[] Units = [(1e9, "B"), (1e6, "M"), (1e3, "K")];

    /// <summary>Attributes that no player needs to know.</summary>
    public static readonly EPA[] Untold =
        [EPA.DamageReductionCoefficient, EPA.BulletPassCount, EPA.BulletLaunchCount, EPA.RotationSpeed, EPA.AttackRange];

    /// <summary>Those that growth tells of: neither mastery nor resistance.</summary>
    public static readonly EPA[] Told =
        [.. Enumerable.Range((int)EPA.Health, EPA.WindDamage - EPA.Health + 1).Select(one => (EPA)one).Except(Untold)];

    /// <summary>Nothing can be touched until the answer is there, or this time is over.</summary>
    public static void ShowRequestIndicator(float delaySeconds = LongestWait)
    {
        Window<RequestWnd>.Instance?.DelayTime = delaySeconds;
        Window<RequestWnd>.Show();
    }

    public static void HideRequestIndicator() => Window<RequestWnd>.Hide();

    /// <summary>Nothing can be touched while something is seen that must not be missed.</summary>
    public static void StopTouches(float seconds) => Window<RequestWnd>.Instance?.Pause(seconds);

    public static void ShowLoadIndicator() => Window<LoadWnd>.Show();

    public static void HideLoadIndicator() => Window<LoadWnd>.Hide();

    /// <summary>A line that floats over everything for a moment.</summary>
    /// <param name="key">Of its text. What is no key is shown as it is.</param>
    /// <param name="args">Take their places in the text.</param>
    public static void Tip(string key, params ReadOnlySpan<object?> args) => ShowMessageTip(LanguageManager.Instance.LanguageFormat(key, args));

    /// <summary>The same for a text that is ready to be read.</summary>
    public static void ShowMessageTip(string text)
    {
        if (Window<MessageTipWnd>.Instance is { } tip) tip.BindMessage(text);
        else Window<MessageTipWnd>.OpenAsync(opened => opened.BindMessage(text));
    }

    /// <summary>The same below the dialogs of a battle.</summary>
    public static void ShowFightTip(string text) => Window<FightTipWnd>.OpenAsync(tip => tip.SetMessage(text));

    public static void ShowMessageBox(string text, EMessageStyle style) => Window<MessageWnd>.OpenAsync(box => box.SetMessage(text, style));

    /// <summary>Asks before something that cannot be undone.</summary>
    /// <param name="question">A key. What is no key is shown as it is.</param>
    /// <param name="whenConfirmed">Does it.</param>
    public static void Confirm(string question, Action whenConfirmed) => Window<MessageWnd>.OpenAsync(box =>
    {
        box.SetMessage(LanguageManager.Instance.GetValue(question));
        box.ActionConfirm = whenConfirmed;
    });

    /// <param name="key">Of its text.</param>
    /// <param name="onConfirm">Runs when the player has read it.</param>
    public static void ShowError(string key, Action? onConfirm = null) => Window<ErrorWnd>.OpenAsync(box =>
    {
        box.SetMessage(key);
        // Without a login nothing else works.
        box.ActionConfirm = onConfirm ?? (key == Refusal.Login ? static () => LoadingHelper.LoadLevel(ELevelID.LOGIN) : null);
    });

    /// <summary>Whether the player has enough of everything. When he has not, he is shown where to find what is missing.</summary>
    public static bool CanPay(IEnumerable<GoodsEntry> price)
    {
        var player = PlayerManager.Instance.PlayerData;
        if (price.FirstOrDefault(part => ResourceRules.CheckAfford(player, part.MainType, part.SubType, part.Number) != "") is not { } missing) return true;
        Window<ItemAccessWnd>.OpenAsync(window => window.Bind(missing.ToReward()));
        return false;
    }

    /// <summary>1.2K, 45K, 3.4M: never more than there is.</summary>
    public static string FormatShortNumber(long value)
    {
        foreach (var (unit, sign) in Units)
        {
            if (value < unit) continue;
            var amount = value / unit;
            var digits = amount < 100 ? 10 : 1;
            return (Math.Floor(amount * digits) / digits).ToString("0.#", CultureInfo.InvariantCulture) + sign;
        }
        return value.ToString(CultureInfo.InvariantCulture);
    }

    public static string FormatNumber(long value) => value.ToString("N0", CultureInfo.InvariantCulture);

    /// <summary>What somebody has, gets or pays: to the last one, as long as there is room for it.</summary>
    public static string FormatCount(long value) => value < ShortFrom ? FormatNumber(value) : FormatShortNumber(value);

    public static string TruncateText(string text, int maxChars) => maxChars >= 1 && maxChars < text.Length ? text[..maxChars] : text;

    /// <summary>Empty for what has no name.</summary>
    public static string GetRewardName(int mainType, int subType) => (ERewardMainType)mainType switch
    {
        ERewardMainType.Reward => Named(RewardPackConfigTable.Instance.Get(subType)?.Name),
        _ => Named(ResourceRules.ItemOf(mainType, subType)?.Name),
    };

    /// <summary>The picture of a hero of the player, in the outfit that he wears.</summary>
    /// <param name="mood">"cheer", "mourn", or "show" for none.</param>
    /// <param name="hero">His unit.</param>
    public static string GetFigure(string mood, int hero)
    {
        var look = PlayerManager.Instance.GetPackage().GetLook(hero);
        // Heroes have both a face and a whole figure, and so have skins: each in a folder of its own.
        return $"icon/{(mood == "show" && look != hero ? "skinshow" : mood)}/{look}";
    }

    public static string GetQualityName(EItemQuality quality) =>
        quality is >= EItemQuality.WHITE and <= EItemQuality.PHANTOM ? Named($"quality.{(int)quality}") : "";

    /// <summary>The first thing that a rune is good for: "Damage +2%".</summary>
    public static string GetAttributeText(AttributeBlock row)
    {
        foreach (var attribute in Told)
        {
            if (row[attribute] > 0) return $"{Named(GetAttributeKey(attribute, row))} +{FormatShare(row[attribute])}";
        }
        return "";
    }

    /// <summary>Of the name of a value. What helps heroes of all elements is told as one.</summary>
    public static string GetAttributeKey(EPA attribute, AttributeBlock row) =>
        attribute == EPA.FireDamage && row is { IceDamage: > 0, LightningDamage: > 0, PoisonDamage: > 0, WindDamage: > 0 } ? "attr.ElementDamage" : $"attr.{attribute}";

    /// <summary>A value of a hero, or what adds to it, as players read it.</summary>
    public static string FormatAttribute(EPA attribute, int value) => attribute switch
    {
        <= EPA.ElementShield or (>= EPA.FireDamage and <= EPA.WindDamage) => FormatNumber(value),
        EPA.MoveSpeed => LanguageManager.Instance.LanguageFormat("attr.speed", value * 0.001f),
        EPA.PickupRange => LanguageManager.Instance.LanguageFormat("attr.distance", value * 0.01f),
        _ => FormatShare(value),
    };

    public static string FormatShare(int perMille) => (perMille * 0.1).ToString("0.#", CultureInfo.InvariantCulture) + "%";

    private static string Named(string? key) => LanguageManager.Instance.GetValue(key);
}
