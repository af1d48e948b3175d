using Data;
using static Content.Goods;

namespace Content;

/// <summary>The guides that lead through the first hours, and the hints inside the first battles.</summary>
internal static class Guides
{
    private const string Above = "above", Level = "level", Below = "below", Foot = "foot";

    private const string Controls = "RootUI1/FightControlWnd/", BossBar = "RootUI2/BossHudWnd/RootBossHealth";

    private const int FirstRecipe = 100;

    public static void AddTo(TableBook book)
    {
        book.Add(GuideConfigTable.Instance,

            // To the next stage.
            Point(1, 1, "ShopBuildWnd", "ScrollRect/Viewport/Grid/6000", stage: StageIds.OnMap(1, 1), place: Below),
            Point(1, 2, "StageWnd", $"ScrollRect/Viewport/Grid/{StageIds.OnMap(1, 2)}"),
            Point(1, 3, "StageInfoWnd", "Root/Answers/ButtonChallenge", isLast: true),

            // Stronger equipment.
            Point(2, 1, "MenuWnd", "Tabs/Tab1/Toggle", after: 1, items: Gold(200)),
            Point(2, 2, "PackageWnd", "Equips/7", place: Below),
            Point(2, 3, "EquipUpgradeWnd", "Root/ButtonUpgrade", isLast: true),

            // The first building.
            Point(3, 1, "ShopBuildWnd", "ScrollRect/Viewport/Grid/1000", after: 2, stage: StageIds.OnMap(1, 2), place: Below, items: Gold(1000)),
            Point(3, 2, "ShopBuildInfoWnd", "Root/ButtonUnLock", isLast: true),

            // What the shop is for.
            Tell(4, 1, Above, click: 1, after: 3),
            Tell(4, 2, Level, click: 2, delay: 500),
            Tell(4, 3, Below, click: 1, isLast: true),

            // The workshop.
            Point(5, 1, "ShopMakeWnd", "Root/ButtonMake", townLevel: 1, place: Below, items: book.Rows<ShopGenConfig>()[FirstRecipe].Materials),
            Point(5, 2, "ShopGenWnd", $"Root/ScrollRect/Viewport/Grid/{FirstRecipe}", isLast: true),

            // To the chests, for somebody who still has his first keys. The shop explains itself.
            Point(6, 1, "MenuWnd", "Tabs/Tab0/Toggle", after: 3, stage: StageIds.OnMap(1, 4), isLast: true, items: Item(ItemIds.KeyA)));

        // In the first five stages: how they begin, their bosses and their swarms.
        book.Add(GuideConfigTable.Instance,
            Hint(HintIds.Walk, Above, Controls + "InputMove/Joystick"), Hint(HintIds.Heroes, Above, Controls + "GridCharacter"), Hint(HintIds.Boss, Foot, BossBar),
            Hint(HintIds.Dash, Above, Controls + "InputDash/Joystick"), Hint(HintIds.LastSwarm, Below, "RootUI1/FightPveSurvivalWnd/TextTime"),
            Hint(HintIds.Cards), Hint(HintIds.OtherElement, Above, Controls + "GridCharacter"), Hint(HintIds.Speed, Below, Controls + "SpeedToggle"),
            Hint(HintIds.Webs, Foot, BossBar),
            Hint(HintIds.MainSkill, Above, Controls + "GridCharacter"),
            Hint(HintIds.Chargers), Hint(HintIds.Magnet),
            Hint(HintIds.Callers), Hint(HintIds.Hearts),
            Hint(HintIds.Bombers), Hint(HintIds.Shields));
    }

    /// <summary>The hand points at a control, and the player has to press it.</summary>
    private static GuideConfig Point(
        int guide, int step, string window, string control, int after = 0, int stage = 0, int townLevel = 0, bool isLast = false,
        string place = Above, params List<GoodsEntry> items) => new()
        {
            GuideId = guide,
            Step = step,
            TextKey = $"guide.{guide}.{step}",
            PrerequisiteGuide = after,
            RequiredStage = stage,
            RequiredItems = items,
            RequiredTownLevel = townLevel,
            WindowName = window,
            ControlPath = control,
            CompleteHere = isLast ? 1 : 0,
            Side = "left",
            TextPlace = place,
            TriggerMode = 1,
        };

    private static GuideConfig Tell(int guide, int step, string place, int click, int after = 0, int delay = 0, bool isLast = false) => new()
    {
        GuideId = guide,
        Step = step,
        TextKey = $"guide.{guide}.{step}",
        PrerequisiteGuide = after,
        WindowName = "ShopWnd",
        CompleteHere = isLast ? 1 : 0,
        Side = "right",
        TextPlace = place,
        DelayMs = delay,
        HandMode = 1,
        TriggerMode = click,
        VoiceName = "snd/tip",
    };

    /// <summary>Levels show hints by themselves. No window has this name, else the hints would start on their own.</summary>
    private static GuideConfig Hint(int guide, string place = Level, string control = "") => new()
    {
        GuideId = guide,
        Step = 1,
        TextKey = $"guide.{guide}.1",
        WindowName = "InBattle",
        ControlPath = control,
        CompleteHere = 1,
        Side = "left",
        TextPlace = place,
        HandMode = 1,
        TriggerMode = 1,
    };
}
