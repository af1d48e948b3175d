using Data;
using Engine;
using Server;
using static Data.StageIds;

namespace Tests;

/// <summary>Makes players who are as strong as they usually are when they reach a stage of the map.</summary>
internal static class TypicalPlayer
{
    /// <summary>Number of stages at the beginning that players win before they have upgraded anything.</summary>
    private const int StagesOfBeginners = 2;

    /// <summary>Highest level to try with <see cref="MakeWithLevel"/>: more than players reach in the first months.</summary>
    public const int MaxLevels = 128;

    /// <summary>Usual combat power on the day when a stage is reached. Values for the stages in between are interpolated.</summary>
    private static readonly (int Stage, int Power)[]
        PowerOnMap =
        [
            (OnMap(1, 3), 1600), (OnMap(1, 5), 1700), (OnMap(1, 7), 2100), (OnMap(1, 10), 2200),
            (OnMap(2, 2), 2600), (OnMap(2, 4), 4100), (OnMap(2, 6), 5200), (OnMap(2, 8), 6600), (OnMap(2, 10), 9700),
        ],
        PowerOnDifficultMap =
        [
            (OnDifficultMap(1, 1), 2900), (OnDifficultMap(1, 5), 4700), (OnDifficultMap(1, 8), 5400), (OnDifficultMap(2, 1), 7200),
            (OnDifficultMap(2, 4), 9200), (OnDifficultMap(2, 7), 12_000), (OnDifficultMap(2, 10), 14_600),
        ];

    public static PlayerData Make(int stage)
    {
        if (Array.IndexOf(Map, stage) is >= 0 and < StagesOfBeginners) return MakeNew();
        var power = PowerAt(stage >= FirstDifficult ? PowerOnDifficultMap : PowerOnMap, stage);
        for (var level = 2; ; level++)
        {
            if (MakeWithLevel(level) is var player && HeroPower.Of(player) >= power) return player;
        }
    }

    private static PlayerData MakeNew() => PlayerFactory.Make(1, "", false, new Rand(1)).Player;

    private static float PowerAt((int Stage, int Power)[] steps, int stage)
    {
        var next = Math.Max(1, Array.FindIndex(steps, step => step.Stage >= stage));
        var ((from, low), (to, high)) = (steps[next - 1], steps[next]);
        return low + (high - low) * (stage - from) / (float)(to - from);
    }

    /// <summary>Makes a player with heroes of this level, or of 60 if it is higher. Equipment, stars and pet grow with it as they usually do.</summary>
    public static PlayerData MakeWithLevel(int level)
    {
        var player = MakeNew();
        var bag = player.DevelopmentData.PackageData;
        foreach (var piece in bag.GetEquippedEquipment()) piece.EquipExt.EquipState = 0;
        var quality = (EItemQuality)Math.Min((int)EItemQuality.PHANTOM, 1 + level / 8);
        foreach (var slot in ItemIds.GearSlots) Wear(ItemIds.Gear(slot, quality), Math.Max(1, level * 3 / 5));
        if (level > 15) Wear(PetIds.Kindle, level / 4);
        foreach (var hero in bag.GetHeroes())
        {
            hero.EquipExt.Level = Math.Min(60, level);
            hero.EquipExt.Star = Math.Max(0, level / 10 - 1);
        }
        player.ResolveRows();
        return player;

        void Wear(int item, int itemLevel)
        {
            ResourceRules.AddItem(player, item, 1);
            var piece = bag.GetItemByConfigId(item)!;
            piece.EquipExt.EquipState = 1;
            piece.EquipExt.Level = itemLevel;
        }
    }
}
