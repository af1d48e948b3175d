using System.Globalization;

namespace Client;

/// <summary>Flags that are stored only on this device: what was shown, what is used up, and what is switched on.</summary>
public static class PromptFlags
{
    /// <summary>Highest number of a guide that the server remembers. Those above it are hints in battles, which only the device remembers.</summary>
    public const int LastServerGuide = 99;

    private const int SecondsOfDay = 24 * 60 * 60;

    // Shown only once.
    public static bool IsReviewPromptUnseen => !IsOn("review");

    public static bool IsOpeningSceneUnseen => !IsOn(OfPlayer("opening"));

    // The first use of each aid in battle is free, later ones require a video. AllRequired takes all offered cards, Reselect offers others.
    public static bool HasFreeReselect => !IsOn("used.reselect");

    public static bool HasFreeAllRequired => !IsOn("used.all");

    public static bool HasFreeBomb => !IsOn("used.bomb");

    public static bool HasFreeRage => !IsOn("used.rage");

    public static bool HasFreeMagnetic => !IsOn("used.magnetic");

    public static bool HasFreeHealth => !IsOn("used.health");

    // What the player has switched on.
    public static bool IsAutoMagicSelectOn => IsOn("auto.magic");

    public static bool IsAutoChestMagicOn => IsOn("auto.chest");

    public static bool IsSpeedUpOn => IsOn("speed");

    public static bool IsLuckySpinSkipOn => IsOn("skip.spin");

    // Shown once a day.
    public static bool IsFirstPayPromptDue => IsDue("day.first-pay");

    public static bool IsLegendPackagePromptDue => IsDue("day.legend");

    public static bool IsEquipPackagePromptDue => IsDue("day.equip");

    public static bool IsSellShopNewToday => IsDue("day.market");

    public static bool IsShopNewToday(GameEvent gameEvent) => IsDue($"day.{gameEvent.Name}");

    /// <summary>A bit for each guide that the player has completed on this device.</summary>
    public static int LocalGuideMask { get; private set; }

    public static void MarkReviewPromptShown() => SwitchOn("review");

    public static void MarkOpeningSceneSeen() => SwitchOn(OfPlayer("opening"));

    public static void MarkFreeReselectUsed() => SwitchOn("used.reselect");

    public static void MarkFreeAllRequiredUsed() => SwitchOn("used.all");

    public static void MarkFreeBombUsed() => SwitchOn("used.bomb");

    public static void MarkFreeRageUsed() => SwitchOn("used.rage");

    public static void MarkFreeMagneticUsed() => SwitchOn("used.magnetic");

    public static void MarkFreeHealthUsed() => SwitchOn("used.health");

    public static bool IsNewMagicShown(int stageId) => IsOn(OfPlayer($"{stageId}"));

    public static void MarkNewMagicShown(int stageId) => SwitchOn(OfPlayer($"{stageId}"));

    public static void SetAutoMagicSelect(bool isOn) => SwitchOn("auto.magic", isOn);

    public static void SetAutoChestMagic(bool isOn) => SwitchOn("auto.chest", isOn);

    public static void SetSpeedUp(bool isOn) => SwitchOn("speed", isOn);

    public static void SetLuckySpinSkip(bool isOn) => SwitchOn("skip.spin", isOn);

    /// <summary>Returns the map of stages that the player has opened last: <see cref="StageMapWnd.Normal"/> or <see cref="StageMapWnd.Difficult"/>.</summary>
    public static int GetStageMapMode() => LocalStore.Get(OfPlayer("map"), defaultValue: 0);

    public static void SetStageMapMode(int mode) => Save(OfPlayer("map"), mode);

    /// <param name="isShown">Whether the offer was shown today. False makes it due again.</param>
    public static void SetFirstPayPromptShown(bool isShown) => SetDay("day.first-pay", isShown);

    /// <inheritdoc cref="SetFirstPayPromptShown"/>
    public static void SetLegendPackagePromptShown(bool isShown) => SetDay("day.legend", isShown);

    /// <inheritdoc cref="SetFirstPayPromptShown"/>
    public static void SetEquipPackagePromptShown(bool isShown) => SetDay("day.equip", isShown);

    /// <param name="isSeen">False changes nothing: a shop that was seen stays seen until the next day.</param>
    public static void MarkSellShopSeen(bool isSeen) => MarkSeen("day.market", isSeen);

    /// <inheritdoc cref="MarkSellShopSeen"/>
    public static void MarkShopSeen(GameEvent gameEvent, bool isSeen) => MarkSeen($"day.{gameEvent.Name}", isSeen);

    /// <summary>Makes one of the hub's offers due again after a lost battle, even if it was shown today.</summary>
    public static void ResetRandomOfferPrompt()
    {
        Action<bool>[] offers = [SetFirstPayPromptShown, SetLegendPackagePromptShown, SetEquipPackagePromptShown];
        var setShown = RandomUtil.PickAny(offers);
        setShown(false);
    }

    /// <summary>Reads the guides that the player who has just logged in has completed on this device.</summary>
    public static void Init() => LocalGuideMask = LocalStore.Get(OfPlayer("guide"), defaultValue: 0);

    public static bool IsLocalGuideDone(int guideId) => RandomUtil.HasBit(LocalGuideMask, guideId - LastServerGuide);

    public static void MarkLocalGuideDone(int guideId)
    {
        LocalGuideMask = RandomUtil.SetBit(LocalGuideMask, guideId - LastServerGuide);
        Save(OfPlayer("guide"), LocalGuideMask);
    }

    /// <summary>Adds the player's number to a key, because several players may use the same device.</summary>
    private static string OfPlayer(string key) => key + PlayerManager.Instance.PlayerData.UserId;

    private static bool IsOn(string key) => LocalStore.Get(key, defaultValue: 0) == 1;

    private static void SwitchOn(string key, bool isOn = true) => Save(key, isOn ? 1 : 0);

    private static void Save(string key, int value)
    {
        LocalStore.Set(key, value);
        LocalStore.Save();
    }

    /// <summary>Whether a key was not set yet on this day of the game's calendar.</summary>
    private static bool IsDue(string key) =>
        !long.TryParse(LocalStore.Get(key, defaultValue: ""), CultureInfo.InvariantCulture, out var second)
        || second / SecondsOfDay != TimeHelper.LocalSecond / SecondsOfDay;

    private static void MarkSeen(string key, bool isSeen)
    {
        if (isSeen) SetDay(key, isToday: true);
    }

    private static void SetDay(string key, bool isToday)
    {
        LocalStore.Set(key, (isToday ? TimeHelper.LocalSecond : 0).ToString(CultureInfo.InvariantCulture));
        LocalStore.Save();
    }
}
