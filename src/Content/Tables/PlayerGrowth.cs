using Data;
using static Content.Goods;

namespace Content;

/// <summary>The player's own levels, portraits and nobility, and the names of players that the game plays itself.</summary>
internal static class PlayerGrowth
{
    private static readonly string[] BotNames =
    [
        "Alva", "Bruno", "Celia", "Dario", "Edda", "Fabio", "Greta", "Hugo", "Ilka", "Jonas",
        "Kira", "Levin", "Mira", "Nilo", "Orla", "Pavel", "Runa", "Silvan", "Tilda", "Yaro",
    ];

    /// <summary>What brings each frame of portraits: two are everybody's.</summary>
    private static readonly int[] Frames = [0, 0, ItemIds.Frames, ItemIds.Frames + 1];

    public static void AddTo(TableBook book)
    {
        // Never experience: a level-up would start the next one.
        book.Add(PlayerLevelConfigTable.Instance, Enumerable.Range(1, 60).Select(level => new PlayerLevelConfig
        {
            Level = level,
            Exp = 10 * level * (5 + level),
            Rewards = level % 5 == 0 ? [Gems(50), Item(ItemIds.KeyA)] : [Gems(10)],
        }));
        book.Add(AvatarConfigTable.Instance, Heroes.Portraits.Select((portrait, i) => Picture<AvatarConfig>(i + 1, "avatar", portrait.Item)));
        book.Add(AvatarFrameConfigTable.Instance, Frames.Select((item, i) => Picture<AvatarFrameConfig>(i + 1, "frame", item)));
        book.Add(BotNameConfigTable.Instance, BotNames.Select((name, i) => new BotNameConfig { Id = i + 1, Name = name }));

        int[] exp = [100, 300, 600, 1000];
        book.Add(NobilityConfigTable.Instance, exp.Select((needed, level) =>
            new NobilityConfig
            {
                Level = level, NeedExp = needed, LevelRewards = [Gems(50 * (level + 1)), Item(ItemIds.KeyB, level + 1), .. SignOf(level)],
                RechargeId = OfferIds.Nobility[level]
            }));
        book.Add(NobilitySignConfigTable.Instance, Enumerable.Range(1, 7).Select(day => new NobilitySignConfig { Day = day, Exp = 10 }));
    }

    /// <summary>Who has risen far is a patron, and may show it.</summary>
    private static GoodsEntry[] SignOf(int rank) => rank switch
    {
        2 => [Item(ItemIds.Portraits + 1)],
        3 => [Item(ItemIds.Frames + 1)],
        _ => [],
    };

    /// <param name="id">Its number in the profile.</param>
    /// <param name="kind">Of picture.</param>
    /// <param name="item">What brings it; 0 where it is everybody's.</param>
    private static T Picture<T>(int id, string kind, int item) where T : AvatarPictureConfig, new() =>
        new() { Id = id, Icon = $"icon/{kind}/{id}", UnlockItemId = item };
}
