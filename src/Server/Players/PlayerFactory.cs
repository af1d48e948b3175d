/*
 * Builds a complete account in memory and returns it; storing it is left to the caller. Make fills
 * the attributes, puts the player's id into the separate data blocks, and then takes one of two
 * ways: a small bag with three white pieces of equipment, or Advance, which sets up progress,
 * buildings and mails. Both ways hand out goods through Give and Wear, so that money and items
 * pass through ResourceRules.
 */
using static Data.EItemEquipSub;
using static Data.EItemQuality;
using static Data.ItemIds;

namespace Server;

/// <summary>Creates new players.</summary>
internal static class PlayerFactory
{
    /// <summary>Number of stages that an advanced player has cleared, which is enough to unlock the tower.</summary>
    private const int ClearedStages = 7;

    /// <summary>
    /// Pairs of item id and count. Both bags must contain Ember, Frost and Volt, because Make names
    /// them as leading hero and arena team by id without adding them itself. Worn equipment is
    /// missing here since Wear adds its own pieces.
    /// </summary>
    private static readonly (int Item, int Count)[]
        NewBag = [(HeroIds.Ember, 1), (HeroIds.Frost, 1), (HeroIds.Volt, 1), (HeroStone, 20), (StrengtheningStone, 20), (OakKey, 3), (HeroKey, 1),
            (PhoenixFeather, 2)],
        AdvancedBag =
        [
            (HeroIds.Ember, 1), (HeroIds.Frost, 1), (HeroIds.Volt, 1), (HeroIds.Thistle, 1), (HeroIds.Zephyr, 1), (HeroIds.Blaze, 1), (HeroIds.Rime, 1),
            (PetIds.Kindle, 1), (PetIds.Chick, 1), (PetIds.Grumble, 1),
            (Iron, 500), (Fabric, 500), (Leather, 500), (HeroStone, 500), (StarStone, 200), (StrengtheningStone, 500), (BreakthroughStone, 100),
            (RefiningDust, 100), (PetFood, 200), (LeafOfLife, 100), (TempleShard, 100), (CompanionTreat, 100), (EndlessToken, 500),
            (OakKey, 20), (RoyalKey, 20), (DragonKey, 10), (HeroKey, 10), (PetKey, 10), (RuneKey, 10), (EventTicket, 30), (LoveLetter, 30),
            (SupplyChest, 5), (PetEgg, 1), (Portraits, 1), (Frames, 1), (PhoenixFeather, 10),
            (VaultToken, 500), (MoonToken, 500), (BossToken, 500), (TowerToken, 500), (TeamToken, 500), (ArenaToken, 500),
            (SummerToken, 500), (HalloweenToken, 500), (ChristmasToken, 500), (NewYearToken, 500), (SpringDayToken, 500), (AnniversaryToken, 500),
            (SpringFestivalToken, 500), (Rune(kind: 0, tier: 0), 9), (Rune(kind: 1, tier: 0), 3), (Rune(kind: 2, tier: 0), 3), (Fragment(HeroIds.Ember), 60),
            (Fragment(HeroIds.Coil), 30),
            (HeroIds.SkinOf(HeroIds.Ember), 1),
        ];

    /// <summary>
    /// Draws from the random source three times, in the order RollSeed, Pool1Seed, Pool2Seed. A
    /// draw added in between changes the later seeds for the same starting state.
    /// </summary>
    public static Account Make(int id, string name, bool isAdvanced, Rand random)
    {
        var account = new Account { ProfileName = name };
        var player = account.Player;
        player.UserId = id;
        player.UserAttributes = new UserAttributes
        {
            Name = name,
            Level = 1,
            HeroId = HeroIds.Ember,
            EnergyTime = TimeHelper.ServerTime,
            HookTime = TimeHelper.ServerTime,
            RollSeed = NewSeed(random),
            AvatarId = 1,
            AvatarFrameId = 1,
            FoxId = 1,
            CatId = 1,
            RankSeasonId = 1,
        };
        // Set after the initializer because the maximum comes from the purchase records, not from
        // the attributes. The player starts with full energy.
        player.UserAttributes.Energy = player.RechargeRecords.GetMaxEnergy();
        account.SevenTasks = new SevenTaskData { UserId = id, StartTime = TimeHelper.LocalSecond };
        // Each block carries its own copy of the id, so a new block with a UserId has to be filled
        // in Make as well.
        account.Achievements.UserId = account.Nobility.UserId = account.Bought.UserId = account.Mail.UserId = account.IdleBattle.UserId = id;
        // A full team from the start. Otherwise a player who goes to the arena at once would fight alone against three.
        account.Arena = new PeakArenaData { UserId = id, StartTime = TimeHelper.LocalSecond, HeroIds = [HeroIds.Ember, HeroIds.Frost, HeroIds.Volt] };
        account.Tower = new ChallengeMagicData { UserId = id, SweepFromLayer = 1, Pool1Seed = NewSeed(random), Pool2Seed = NewSeed(random) };
        // The pattern matches only a table with at least one row. With an empty table the level
        // keeps its default.
        if (NobilityConfigTable.Instance.GetAll() is [var first, ..]) account.Nobility.Level = first.Level;

        // Comes last because Advance changes attributes that must already exist.
        if (isAdvanced) Advance(account);
        else
        {
            Give(player, gold: 5000, gems: 500, NewBag);
            Wear(player, Gear(Hat, WHITE), Gear(Gloves, WHITE), Gear(MainWeapon, WHITE));
        }
        return account;
    }

    /// <summary>Returns a seed for random results that the client and the server both calculate.</summary>
    public static int NewSeed(Rand random) => random.Range(1, 1_000_000_001);

    /// <summary>Gives the player so much progress that there is something to see in every window.</summary>
    private static void Advance(Account account)
    {
        var player = account.Player;
        player.UserAttributes.Level = 20;
        // All guides are marked as completed.
        player.GuideProgress.Flags = ~0;
        Give(player, gold: 500_000, gems: 20_000, AdvancedBag);
        Wear(player, [.. GearSlots.Select(slot => Gear(slot, BLUE))]);
        var bag = player.DevelopmentData.PackageData;
        // Reaches the heroes from the bag and the blue pieces just put on, so it has to follow
        // Give and Wear. The spare pieces come later and are not raised to level 20.
        foreach (var item in bag.GetHeroes().Concat(bag.GetEquippedEquipment())) item.EquipExt.Level = 20;
        foreach (var spare in new[] { Gear(Hat, WHITE), Gear(Hat, GREEN), Gear(Gloves, GREEN), Gear(Shoes, PURPLE), Gear(MainWeapon, GREEN) })
            ResourceRules.AddItem(player, spare, 1);
        // The bag holds three pets, so one remains unequipped.
        foreach (var pet in bag.GetPets().Take(2)) pet.EquipExt.IsEquipped = true;
        player.PveRecords.MarkWon(StageIds.Map.Take(ClearedStages));

        player.DevelopmentData.TalentData.AddNode(NodeIds.FirstHourglass).Level = 5;
        player.DevelopmentData.TampleData.AddNode(NodeIds.Statue).Level = 2;
        // Runs after both nodes have been added; a node added later would miss this pass. The town
        // follows the same order below.
        player.DevelopmentData.BindRows();
        foreach (var building in TownRules.UpgradableBuildings)
        {
            var town = player.TownData.BuildTable;
            // The index is evaluated before the new object, so key and Id are equal: with NextId
            // at 0, the building gets key 1 and Id 1, and NextId stays at 1. It therefore holds
            // the last id used. CollectTime lies an hour back, as if the building had last been
            // emptied then.
            town.Items[++town.NextId] = new ShopBuildData
            {
                Id = town.NextId,
                ConfigId = building,
                Level = building == BuildingIds.TownHall ? 2 : 1,
                CollectTime = TimeHelper.ServerTime - TimeSpan.MillisecondsPerHour,
            };
        }
        player.TownData.BindRows();
        TownRules.AddJob(player, RecipeIds.Of(Hat, WHITE), Gear(Hat, WHITE), TownRules.SpedUp, count: 1);

        // Uses the same text key as the weekly ranking rewards, whose argument is the place, here
        // the first. The 100, 20 and 60 gems of the three mails are only attached, not added to
        // the 20,000 given above.
        PostOffice.Send(account, RankNames.Of(RankType.Power), "mail.rank.d", [Gems(100)], "1");
        PostOffice.Send(account, "mail.companion", "mail.companion.d", [Gems(20)]);
        PostOffice.Send(account, "mail.order", "mail.order.d", [Gems(60)]);
    }

    private static void Give(PlayerData player, int gold, int gems, (int Item, int Count)[] bag)
    {
        ResourceRules.AddMoney(player, (int)EMoneySubType.Gold, gold);
        ResourceRules.AddMoney(player, (int)EMoneySubType.Gem, gems);
        foreach (var (item, count) in bag) ResourceRules.AddItem(player, item, count);
    }

    /// <summary>
    /// Adds each piece and then looks it up by its id to mark it as worn. This relies on AddItem
    /// having put it into the bag; otherwise the lookup fails with an exception. Nothing is taken
    /// off, so callers pass at most one piece for each slot.
    /// </summary>
    private static void Wear(PlayerData player, params int[] pieces)
    {
        foreach (var piece in pieces)
        {
            ResourceRules.AddItem(player, piece, 1);
            player.DevelopmentData.PackageData.GetItemByConfigId(piece)!.EquipExt.IsEquipped = true;
        }
    }

    private static GoodsEntry Gems(int number) =>
        new() { MainType = (int)ERewardMainType.Money, SubType = (int)EMoneySubType.Gem, Number = number };
}
