using Client;
using Data;
using Engine;

namespace Desktop;

/// <summary>The game's windows as players meet them, in English and in Chinese.</summary>
public static class WindowGallery
{
    private static readonly EnLanguageType[] Languages = [EnLanguageType.EN, EnLanguageType.ZH];

    /// <summary>What a chest may bring.</summary>
    private static readonly Reward[] Loot =
    [
        new(3, 1000, 1), new(3, 10000, 1), new(1, 1, 25_000), new(1, 2, 120), new(2, 1, 850), new(1, 3, 60), new(3, 5, 3), new(3, 6, 12),
    ];

    public static IEnumerable<Shot> Pages =>
    [
        .. Of("message", () => UIHelper.Ask(LanguageManager.Instance.GetValue("ui.error.safe"), () => { })),
        .. Of("error", () => UIHelper.ShowError("net.lost")),
        .. Of("tip", () => UIHelper.ShowMessageTip(LanguageManager.Instance.GetValue(ResourceRules.NoGem))),
        .. Of("rules", () => Window<RuleWnd>.OpenAsync(window => window.BindRule("ui.error.safe"))),
        .. Of("reward", () => Window<RewardWnd>.OpenAsync(window => window.BindReward(Loot))),
        .. Of("wait", () => Window<RequestWnd>.OpenAsync(() => UIHelper.ShowRequestIndicator(15)), 4),
    ];

    /// <summary>A screen for each language.</summary>
    /// <param name="name">Of the picture; the language is added.</param>
    /// <param name="open">Opens the window.</param>
    /// <param name="seconds">After which everything in it stands.</param>
    public static IEnumerable<Shot> Of(string name, Action open, float seconds = 1) =>
        Languages.Select(language => new Shot($"{name}-{language}".ToLowerInvariant(), () => Show(language, open, seconds)));

    private static IEnumerator<WaitFor?> Show(EnLanguageType language, Action open, float seconds)
    {
        Begin();
        LanguageManager.Instance.ChangeLanguage(language);
        open();
        yield return WaitFor.Seconds(seconds);
    }

    /// <summary>A player who has a little of everything, and no window.</summary>
    private static void Begin()
    {
        Scenes.Load(null);
        if (WindowManager.UIRoot is null)
        {
            WindowManager.Init();
            UIMaterials.Init();
            LanguageManager.Instance.Init();
        }
        WindowManager.CloseAll(WindowManager.LeaveHub);
        Window<RequestWnd>.Close(false);
        var player = new PlayerData();
        (player.UserAttributes.Gold, player.UserAttributes.Gem) = (128_450, 2_350);
        PlayerManager.Instance.SetPlayerData(player);
    }
}
