/*
 * Builds the account of a new player in memory, either with a small set of items or, when
 * isAdvanced is true, well into the game. Make fills in what both have in common, then adds the
 * small set itself or hands the account to Advance. Both ways add money and items with Give and
 * put equipment on with Wear. Steps that look something up in the bag come after those that fill
 * it.
 */
namespace Server;

/// <summary>What somebody begins with.</summary>
internal static class StartingPlayer
{
    /// <summary>
    /// Advance derives its spares from these ids: Shoes + 3 is item 5003.
    /// </summary>
    private const int Hat = 3000, Gloves = 4000, Shoes = 5000, MainWeapon = 16000;
    /// <summary>
    /// FirstArtifact and Statue can share a number because one is a node of TalentData, the other
    /// of TampleData.
    /// </summary>
    private const int MainBuilding = 1000, HatRecipe = 100, FirstArtifact = 6000, Statue = 6000;

    /// <summary>As many as open the tower.</summary>
    private const int ClearedStages = 7;

    /// <summary>
    /// Each pair is an item id and a count, so (2100, 20) adds 20 of item 2100. Equipment worn from
    /// the start is not listed, as Wear adds it.
    /// </summary>
    private static readonly (int Item, int Count)[]
        NewBag = [(1000, 1), (1010, 1), (1020, 1), (2100, 20), (2120, 20), (2300, 3), (2330, 1), (2500, 2)],
        AdvancedBag =
        [
            (1000, 1), (1010, 1), (1020, 1), (1030, 1), (1040, 1), (1050, 1), (1060, 1), (10000, 1), (10010, 1), (10020, 1),
            (2000, 500), (2010, 500), (2020, 500), (2100, 500), (2110, 200), (2120, 500), (2130, 100), (2140, 100), (2150, 200), (2160, 100),
            (2170, 100), (2180, 100), (2200, 500), (2300, 20), (2310, 20), (2320, 10), (2330, 10), (2340, 10), (2350, 10), (2360, 30), (2370, 30),
            (2400, 5), (2410, 1), (2420, 1), (2422, 1), (2500, 10), (2620, 500), (2630, 500), (2650, 500), (2660, 500), (2700, 500), (2710, 500),
            (2800, 500), (2820, 500), (2830, 500), (2840, 500), (2860, 500), (2870, 500), (2890, 500), (11000, 9), (11010, 3), (11020, 3),
            (21000, 60), (21070, 30), (1001, 1),
        ];

    /// <summary>
    /// Takes three seeds from chance, for RollSeed, Pool1Seed and Pool2Seed in this order; swapping
    /// them would change what a given sequence produces.
    /// </summary>
    public static Account Make(int id, string profileName, bool isAdvanced, Rand chance)
    {
        var account = new Account { ProfileName = profileName };
        var player = account.Player;
        player.UserId = id;
        player.UserAttributes = new UserAttributes
        {
            Name = $"Player{id}",
            Level = 1,
            HeroId = 1000,
            EnergyTime = TimeHelper.ServerTime,
            HookTime = TimeHelper.ServerTime,
            RollSeed = NewSeed(chance),
            AvatarId = 1,
            AvatarFrameId = 1,
            FoxId = 1,
            CatId = 1,
            RankSeasonId = 1,
        };
        player.UserAttributes.Energy = player.RechargeRecords.GetMaxEnergy();
        // StartTime is in seconds here and in the arena, whereas EnergyTime and HookTime above are
        // in milliseconds.
        account.SevenTasks = new SevenTaskData { UserId = id, StartTime = TimeHelper.LocalSecond };
        account.Achievements.UserId = account.Nobility.UserId = account.Bought.UserId = account.Mail.UserId = account.IdleBattle.UserId = id;
        // Whoever challenges at once does not meet three rivals alone.
        account.Arena = new PeakArenaData { UserId = id, StartTime = TimeHelper.LocalSecond, HeroIds = [1000, 1010, 1020] };
        account.Tower = new ChallengeMagicData { UserId = id, SweepFromLayer = 1, Pool1Seed = NewSeed(chance), Pool2Seed = NewSeed(chance) };
        if (NobilityConfigTable.Instance.GetAll() is [var first, ..]) account.Nobility.Level = first.Level;

        if (isAdvanced) Advance(account);
        else
        {
            Give(player, 5000, 500, NewBag);
            Wear(player, [Hat, Gloves, MainWeapon]);
        }
        return account;
    }

    /// <summary>For rolls that the client repeats.</summary>
    public static int NewSeed(Rand chance) => chance.Range(1, 1_000_000_001);

    /// <summary>Far enough to find something in every window.</summary>
    private static void Advance(Account account)
    {
        var player = account.Player;
        player.UserAttributes.Level = 20;
        // He knows his way: every guide is over.
        player.GuideProgress.Flags = ~0;
        Give(player, 500_000, 20_000, AdvancedBag);
        Wear(player, [3002, 4002, 5002, 6002, 7002, 8002, 16002, 17002]);
        var bag = player.DevelopmentData.PackageData;
        // Has to follow Give and Wear, so that the heroes from the bag and the pieces just put on
        // are there. The spares added next are not worn and miss this level.
        foreach (var grown in bag.GetHeroes().Concat(bag.GetEquippedEquipment())) grown.EquipExt.Level = 20;
        foreach (var spare in new[] { Hat, Hat + 1, Gloves + 1, Shoes + 3, MainWeapon + 1 }) ResourceRules.AddItem(player, spare, 1);
        foreach (var pet in bag.GetPets().Take(2)) pet.EquipExt.EquipState = 1;
        // TaskProgress takes a stage as cleared when its id is a key here, so a record with
        // nothing but the id is enough.
        foreach (var stage in StageIds.Map.Take(ClearedStages)) player.PveRecords.Stages[stage] = new StageRecord { StageId = stage };

        player.DevelopmentData.TalentData.AddNode(FirstArtifact).Level = 5;
        player.DevelopmentData.TampleData.AddNode(Statue).Level = 2;
        player.DevelopmentData.BindRows();
        foreach (var building in TownRules.ProducingBuildings)
        {
            var town = player.TownData.BuildTable;
            // The index is evaluated before the new object, so key and Id agree: a NextId of 4
            // becomes 5, and both are 5. CollectTime lies 3,600,000 ms, one hour, back.
            town.Items[++town.NextId] = new ShopBuildData
            {
                Id = town.NextId,
                ConfigId = building,
                Level = building == MainBuilding ? 2 : 1,
                CollectTime = TimeHelper.ServerTime - 3_600_000,
            };
        }
        player.TownData.BindRows();
        TownRules.AddJob(player, HatRecipe, Hat, TownRules.SpedUp, 1);

        PostOffice.Send(account, "mail.rank", "mail.rank.d", [Gems(100)], "1");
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
    /// Finds each piece by its config id right after adding it. An id for which the bag then has no
    /// entry ends in a NullReferenceException.
    /// </summary>
    private static void Wear(PlayerData player, int[] pieces)
    {
        foreach (var piece in pieces)
        {
            ResourceRules.AddItem(player, piece, 1);
            player.DevelopmentData.PackageData.GetItemByConfigId(piece)!.EquipExt.EquipState = 1;
        }
    }

    private static GoodsEntry Gems(int number) =>
        new() { MainType = (int)ERewardMainType.Money, SubType = (int)EMoneySubType.Gem, Number = number };
}
