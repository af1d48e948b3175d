using Client;
using Data;
using Engine;

namespace Desktop;

/// <summary>The windows of a battle, without the battle.</summary>
internal static class FightGallery
{
    private const int Stage = 7030, Place = 7000;

    public static IEnumerable<Shot> Pages =>
    [
        .. Of("warning", () => Window<FightWarningWnd>.OpenAsync(window => window.Bind(1))),
        .. Of("magic-new", () => Window<FightNewMagicWnd>.OpenAsync(window => window.Bind(Some(6120, 6210, 6310)))),
        .. Of("magic-list", () => Window<InGameMagicDetailWnd>.OpenAsync(window => window.InitMagicItem([6120, 6210, 6210, 6310, 6410, 6500]))),
    ];

    private static IEnumerable<MagicConfig> Some(params int[] cards) => cards.Select(card => MagicConfigTable.Instance.Get(card, 1)).OfType<MagicConfig>();

    private static IEnumerable<Shot> Of(string name, Action open, float seconds = 1) => WindowGallery.Of($"fight-{name}", () =>
    {
        PlayerManager.Instance.GetUserAttributes().HeroId = 1010;
        LevelContext.Open(Stage, Place);
        open();
    }, seconds);
}
