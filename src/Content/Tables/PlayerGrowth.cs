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

    public static void AddTo(TableBook book)
    {
        // Never experience: a level-up would start the next one.
        book.Add(PlayerLevelConfigTable.Instance, Enumerable.Range(1, 60).Select(level => new PlayerLevelConfig
        {
            Level = level,
            Exp = 10 * level * (5 + level),
            Rewards = level % 5 == 0 ? [Gems(50), Item(ItemIds.KeyA)] : [Gems(10)],
        }));
        book.Add(AvatarConfigTable.Instance, Heroes.Portraits.Select((hero, i) => Picture<AvatarConfig>(i + 1, "avatar", i < 4 ? ItemIds.Portraits + i - 2 : hero)));
        book.Add(AvatarFrameConfigTable.Instance, Enumerable.Range(1, 4).Select(id => Picture<AvatarFrameConfig>(id, "frame", ItemIds.Frames + id - 3)));
        book.Add(BotNameConfigTable.Instance, BotNames.Select((name, i) => new BotNameConfig { Id = i + 1, Name = name }));

        int[] exp = [100, 300, 600, 1000];
        book.Add(NobilityConfigTable.Instance, exp.Select((needed, level) =>
            new NobilityConfig
            {
                Level = level, NeedExp = needed, LevelRewards = [Gems(50 * (level + 1)), Item(ItemIds.KeyB, level + 1)],
                RechargeId = 90 + level
            }));
        book.Add(NobilitySignConfigTable.Instance, Enumerable.Range(1, 7).Select(day => new NobilitySignConfig { Day = day, Exp = 10 }));
    }

    /// <summary>The first two are free, the others come with an item.</summary>
    private static T Picture<T>(int id, string kind, int item) where T : AvatarPictureConfig, new() =>
        new() { Id = id, Icon = $"icon/{kind}/{id}", UnlockItemId = id < 3 ? 0 : item };
}
