using Data;
using static Content.Goods;

namespace Content;

/// <summary>The rewards that collect while nobody plays, the two companions at the campfire, and the idle battle.</summary>
internal static class IdleRewards
{
    /// <summary>Highest level of the companions.</summary>
    private const int MaxLevel = 10;

    /// <summary>Hours after which the campfire is full.</summary>
    private const int MaxHours = 8;

    /// <summary>Hours whose rewards a quick reward gives at once.</summary>
    private const int QuickHours = 2;

    public static void AddTo(TableBook book)
    {
        book.Texts.Fill("camp.full", MaxHours);
        book.Texts.Fill("camp.quick.d", QuickHours);
        book.Add(HookRewardConfigTable.Instance, Enumerable.Range(1, 10).Select(tier => new HookRewardConfig
        {
            Id = tier,
            GoldSeconds = 10f / (tier + 3),
            ExpSeconds = 120f / (tier + 1),
            PackSeconds = 1800,
            ChestSeconds = 3600,
            MaxSeconds = MaxHours * 3600,
            MinSeconds = 600,
            QuickSeconds = QuickHours * 3600,
        }));

        for (var level = 1; level <= MaxLevel; level++)
        {
            book.Add(AnimalFoxConfigTable.Instance, Companion<AnimalFoxConfig>("fox", level, health: 100 * level, damage: 5 * level, defense: level));

            // The cat raises attributes per mille, the fox by fixed numbers.
            book.Add(AnimalCatConfigTable.Instance, Companion<AnimalCatConfig>("cat", level, health: 5 * level, damage: 5 * level, defense: 5 * level));
        }

        // Groups of days. They are stored in the records of players, so the numbers must stay the same.
        const int battles = 900, gifts = 910, cards = 920;
        book.Add(IdleBattleTargetConfigTable.Instance,
            StageIds.IdleStages.Select((stage, i) => Day(battles, i + 1, IdleBattleTargetConfig.Battle, "idle.battle", stage, Gold(500 * (i + 1)))));
        book.Add(IdleBattleTargetConfigTable.Instance,
            Day(gifts, index: 1, IdleBattleTargetConfig.Gift, "idle.gift", stage: 0, Gems(20)),
            Day(gifts, index: 2, IdleBattleTargetConfig.Gift, "idle.gift", stage: 0, Gold(2000)),
            Day(cards, index: 1, IdleBattleTargetConfig.CardChoice, "idle.card", stage: 0));
    }

    private static T Companion<T>(string name, int level, int health, int damage, int defense) where T : AnimalConfig, new() => new()
    {
        Id = level,
        Level = level,
        Name = $"animal.{name}",
        Icon = $"icon/companion/{name}",
        NeedExp = 300 * level,
        UpgradeCost = level < MaxLevel ? [Item(ItemIds.CompanionTreat, 7 * level)] : [],
        IdleReward = Pack(Drops.IdleChest),
        ShownRewards = [Pack(Drops.IdleChest)],
        BreakRewards = level % 2 == 0 ? [Gems(20)] : [],
        Health = health,
        Damage = damage,
        Defense = defense,
    };

    /// <summary>Something that can happen on a day of the idle battle.</summary>
    private static IdleBattleTargetConfig Day(int group, int index, int kind, string text, int stage, params List<GoodsEntry> rewards) =>
        new()
        {
            GroupId = group, TargetIndex = index, Weight = 100, Kind = kind, Name = text, Desc = $"{text}.d", StageId = stage,
            Rewards = rewards
        };
}
