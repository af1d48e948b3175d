using Data;
using static Content.Goods;

namespace Content;

/// <summary>The player's levels, portraits and nobility, and the names of computer-controlled players.</summary>
internal static class PlayerGrowth
{
    private static readonly string[] BotNames =
    [
        "Alva", "Bruno", "Celia", "Dario", "Edda", "Fabio", "Greta", "Hugo", "Ilka", "Jonas",
        "Kira", "Levin", "Mira", "Nilo", "Orla", "Pavel", "Runa", "Silvan", "Tilda", "Yaro",
    ];

    /// <summary>The item that unlocks each frame for portraits, or 0 for the two that are free.</summary>
    private static readonly int[] Frames = [0, 0, ItemIds.Frames, ItemIds.Frames + 1];

    public static void AddTo(TableBook book)
    {
        // The rewards must not contain experience: one level-up would cause the next.
        book.Add(PlayerLevelConfigTable.Instance, Enumerable.Range(1, 60).Select(level => new PlayerLevelConfig
        {
            Level = level,
            Exp = 10 * level * (5 + level),
            Rewards = level % 5 == 0 ? [Gems(50), Item(ItemIds.OakKey)] : [Gems(10)],
        }));
        book.Add(AvatarConfigTable.Instance, Heroes.Portraits.Select((portrait, i) => Picture<AvatarConfig>(i + 1, "avatar", portrait.Item)));
        book.Add(AvatarFrameConfigTable.Instance, Frames.Select((item, i) => Picture<AvatarFrameConfig>(i + 1, "frame", item)));
        book.Add(BotNameConfigTable.Instance, BotNames.Select((name, i) => new BotNameConfig { Id = i + 1, Name = name }));

        int[] exp = [100, 300, 600, 1000];
        book.Add(NobilityConfigTable.Instance, exp.Select((needExp, level) =>
            new NobilityConfig
            {
                Level = level, NeedExp = needExp, LevelRewards = [Gems(50 * (level + 1)), Item(ItemIds.RoyalKey, level + 1), .. PictureOf(level)],
                RechargeId = OfferIds.Nobility[level]
            }));
        book.Add(NobilitySignConfigTable.Instance, Enumerable.Range(1, 7).Select(day => new NobilitySignConfig { Day = day, Exp = 10 }));
    }

    /// <summary>The portrait or frame that each of the two highest ranks of the nobility also gives.</summary>
    private static GoodsEntry[] PictureOf(int rank) => rank switch
    {
        2 => [Item(ItemIds.Portraits + 1)],
        3 => [Item(ItemIds.Frames + 1)],
        _ => [],
    };

    /// <param name="id">Its id, which the player's profile stores.</param>
    /// <param name="kind">Name of the folder of its icon.</param>
    /// <param name="item">The item that unlocks it, or 0 if it is free.</param>
    private static T Picture<T>(int id, string kind, int item) where T : AvatarPictureConfig, new() =>
        new() { Id = id, Icon = $"icon/{kind}/{id}", UnlockItemId = item };
}
