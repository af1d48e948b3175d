using Data;
using static Content.Goods;

namespace Content;

/// <summary>The guides that lead new players through the first hours, and the hints in their first battles.</summary>
internal static class Guides
{
    /// <summary>Values of <see cref="GuideConfig.TextPlace"/>: above, beside or below the control, or at the foot of the screen.</summary>
    private const string Above = "above", Beside = "level", Below = "below", Foot = "foot";

    /// <summary>Stands for the window of a hint that a level shows. No window has this name: a hint would start whenever its window opens.</summary>
    public const string InBattle = "InBattle";

    private const string Controls = "RootUI1/FightControlWnd/", BossBar = "RootUI2/BossHudWnd/RootBossHealth";

    private static readonly int FirstRecipe = RecipeIds.Of(EItemEquipSub.Hat, EItemQuality.WHITE);

    public static void AddTo(TableBook book)
    {
        book.Add(GuideConfigTable.Instance,
            Point(GuideIds.NextStage, 1, "ShopBuildWnd", $"ScrollRect/Viewport/Grid/{BuildingIds.Adventure}", stage: StageIds.OnMap(1, 1), location: Below),
            Point(GuideIds.NextStage, 2, "StageWnd", $"ScrollRect/Viewport/Grid/{StageIds.OnMap(1, 2)}"),
            Point(GuideIds.NextStage, 3, "StageInfoWnd", "Root/Answers/ButtonChallenge", isLast: true),

            Point(GuideIds.Equipment, 1, "MenuWnd", "Tabs/Tab1/Toggle", after: GuideIds.NextStage, items: Gold(200)),
            Point(GuideIds.Equipment, 2, "PackageWnd", $"Equips/{(int)EItemEquipSub.MainWeapon}", location: Below),
            Point(GuideIds.Equipment, 3, "EquipUpgradeWnd", "Root/ButtonUpgrade", isLast: true),

            Point(GuideIds.TownHall, 1, "ShopBuildWnd", $"ScrollRect/Viewport/Grid/{BuildingIds.TownHall}",
                after: GuideIds.Equipment, stage: StageIds.OnMap(1, 2), location: Below, items: Gold(1000)),
            Point(GuideIds.TownHall, 2, "ShopBuildInfoWnd", "Root/ButtonUnLock", isLast: true),

            // Explains the shop at the first visit.
            Tell(GuideIds.Shop, 1, Above, GuideConfig.Click, after: GuideIds.NextStage),
            Tell(GuideIds.Shop, 2, Beside, GuideConfig.Release, delay: 500),
            Tell(GuideIds.Shop, 3, Below, GuideConfig.Click, isLast: true),

            Point(GuideIds.Workshop, 1, "ShopMakeWnd", "Root/ButtonMake", townLevel: 1, location: Below,
                items: book.Rows<ShopGenConfig>()[FirstRecipe].Materials),
            Point(GuideIds.Workshop, 2, "ShopGenWnd", $"Root/ScrollRect/Viewport/Grid/{FirstRecipe}", isLast: true),

            // Leads to the chests, if the player still has one of his first keys. The shop itself needs no explanation.
            Point(GuideIds.Chests, 1, "MenuWnd", "Tabs/Tab0/Toggle", after: GuideIds.TownHall, stage: StageIds.OnMap(1, 4), isLast: true,
                items: Item(ItemIds.OakKey)));

        // Hints of the first five stages: at the beginning, about the boss, and about the final swarm.
        book.Add(GuideConfigTable.Instance,
            Hint(HintIds.Walk, Above, Controls + "InputMove/Joystick"), Hint(HintIds.Heroes, Above, Controls + "GridCharacter"),
            Hint(HintIds.Boss, Foot, BossBar),
            Hint(HintIds.Dash, Above, Controls + "InputDash/Joystick"), Hint(HintIds.LastSwarm, Below, "RootUI1/FightPveSurvivalWnd/TextTime"),
            Hint(HintIds.Cards), Hint(HintIds.OtherElement, Above, Controls + "GridCharacter"), Hint(HintIds.Speed, Below, Controls + "SpeedToggle"),
            Hint(HintIds.Webs, Foot, BossBar),
            Hint(HintIds.MainSkill, Above, Controls + "GridCharacter"),
            Hint(HintIds.Chargers), Hint(HintIds.Magnet),
            Hint(HintIds.Callers), Hint(HintIds.Hearts),
            Hint(HintIds.Bombers), Hint(HintIds.Shields));
    }

    /// <summary>A step in which a hand points at a control that the player has to press.</summary>
    private static GuideConfig Point(
        int guide, int step, string window, string control, int after = 0, int stage = 0, int townLevel = 0, bool isLast = false,
        string location = Above, params List<GoodsEntry> items) => new()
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
            TextPlace = location,
            TriggerMode = GuideConfig.Click,
        };

    /// <summary>A step that only shows a text. A click or the release of a press, wherever it is, leads to the next one.</summary>
    private static GuideConfig Tell(int guide, int step, string location, int trigger, int after = 0, int delay = 0, bool isLast = false) => new()
    {
        GuideId = guide,
        Step = step,
        TextKey = $"guide.{guide}.{step}",
        PrerequisiteGuide = after,
        WindowName = "ShopWnd",
        CompleteHere = isLast ? 1 : 0,
        Side = "right",
        TextPlace = location,
        DelayMs = delay,
        HandMode = GuideConfig.WithoutHand,
        TriggerMode = trigger,
        VoiceName = "snd/tip",
    };

    private static GuideConfig Hint(int guide, string location = Beside, string control = "") => new()
    {
        GuideId = guide,
        Step = 1,
        TextKey = $"guide.{guide}.1",
        WindowName = InBattle,
        ControlPath = control,
        CompleteHere = 1,
        Side = "left",
        TextPlace = location,
        HandMode = GuideConfig.WithoutHand,
        TriggerMode = GuideConfig.Click,
    };
}
