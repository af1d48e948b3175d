namespace Server;

/// <summary>The market of the town, with new offers every day.</summary>
internal static class Market
{
    public const int RefreshesPerDay = 3;

    private const int OfferCount = 6;

    /// <summary>Replaces all offers. The new ones are drawn by weight, and all are different.</summary>
    public static void Draw(PlayerData player, Rand random)
    {
        var table = player.TownData.NpcTable;
        table.Npcs.Clear();
        var offers = TownNpcConfigTable.Instance.GetAll().ToList();
        for (var i = 0; i < OfferCount && RandomUtil.Pick(random, offers, offer => offer.Weight) is { } offer; i++)
        {
            offers.Remove(offer);
            var npc = new TownNpcData { ConfigId = offer.Id, Count = 1 };
            npc.BindRow();
            table.Npcs[++table.NextId] = npc;
        }
    }
}
