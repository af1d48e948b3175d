/*
 * Turns gold, materials, keys, gems and tokens into strength by sending requests to the server.
 * Grow sets the order: town and chests first, then unlocking, gear, fragments and stars, then the
 * upgrades from Choices, and Shop with what is left. The methods read the server's state again as
 * they go, because each accepted request changes what can be afforded. Most refusals just end a
 * loop; only a refused upgrade from Choices counts as a fault.
 */
using Data;

namespace Tests;

// Spends what he has on growing stronger: the cheapest upgrade first, and those of his chosen hero before those of others.
internal sealed partial class SimulatedPlayer
{
    /// <summary>Amount of an item above which he buys no more of it at the market.</summary>
    private const int MaxStock = 100;

    /// <summary>Chests that he opens in turn with gems.</summary>
    private static readonly int[] ChestsForGems = [ShopIds.DragonChest, ShopIds.HeroChest, ShopIds.RuneChest, ShopIds.DragonChest, ShopIds.PetChest];

    /// <summary>
    /// Position in ChestsForGems, which also selects the option for a pet egg. It advances with
    /// each attempt to buy with gems, even a refused one.
    /// </summary>
    private int draws;

    /// <summary>
    /// The order matters: what the town and the chests yield is available to the upgrades, and the
    /// shop comes last so that upgrades have the first call on gold.
    /// </summary>
    private void Grow()
    {
        RunTown();
        OpenChests();
        foreach (var row in ItemConfigTable.Instance.GetAll().Where(row => (EItemMain)row.MainType is EItemMain.HERO or EItemMain.PET))
            if (Bag.GetItemByConfigId(row.Id) is null && DevelopmentRules.CanUnlock(ServerPlayer, row.Id)) Do(new UnlockItemRequest(row.Id));
        // The best quality goes first, and refusals are ignored.
        foreach (var pet in Bag.GetPets().OrderByDescending(pet => pet.Config!.Quality)) Do(new ItemEquipedPetRequest(pet.Id, true));
        WearBest();
        UseFragments();
        foreach (var hero in Bag.GetHeroes())
            while (DevelopmentRules.CanAddStar(ServerPlayer, hero) && Do(new RefineItemRequest(hero.Id))) { }
        // The choices are built again after each purchase, since it changes prices, stocks and
        // levels. Without any choice, FirstOrDefault gives a tuple whose Request is null, which
        // ends the loop. After a refusal the same step would be the cheapest again, so the loop
        // must break.
        while (Choices().OrderBy(step => step.Price).FirstOrDefault().Request is { } next)
        {
            if (Do(next)) continue;
            Faults.Add($"{next} looks possible and is refused.");
            break;
        }
        foreach (var request in new RequestMessage[] { new FoxFeedRequest(1), new FoxFeedRequest(2), new CatFeedRequest(1), new CatFeedRequest(2) })
            while (Do(request)) { }
        Do(new FoxBreakRequest());
        Do(new CatBreakRequest());
        Shop();
    }

    private void RunTown()
    {
        foreach (var building in TownRules.UpgradableBuildings)
        {
            Do(new GetBuildResourcesRequest(building));
            Do(new UpgradeBuildRequest(building));
        }
        // Iterates over a copy of the keys, because collecting a job may remove it from the table.
        foreach (var job in ServerPlayer.TownData.MakeTable.Items.Keys.ToArray()) Do(new GetMakeItemRequest(job));
        var madeCounts = ServerPlayer.TownData.MakeTable.MadeCounts;
        // Recipes made least often come first, and of equals the one with the highest id. With
        // counts of 0, 0 and 2 for the recipes 5, 8 and 9, the order is 8, 5, 9. A recipe missing
        // from the counts is taken as 0.
        foreach (var recipe in ShopGenConfigTable.Instance.GetAll().OrderBy(row => madeCounts.GetValueOrDefault(row.Id)).ThenByDescending(row => row.Id))
            Do(new MakeItemRequest(recipe.Id, 1));
    }

    /// <summary>Opens chests with all his keys, and with gems once he has saved more than 2000.</summary>
    private void OpenChests()
    {
        foreach (var chest in ShopConfigTable.Instance.GetAll().Where(row => row is { ShopType: ShopTypes.Chests, PropCost: not null }))
        {
            // One request uses at most Limits.Keys keys; any beyond that stay in the bag until the
            // next call.
            if (Bag.GetItemCount(chest.PropCost!.SubType) is > 0 and var keys
                && Do(new BuyItemRequest(chest.Id, ShopRules.WithItems, Math.Min(keys, Limits.Keys)))) milestones.Add($"chest {chest.Id}");
        }
        foreach (var shard in Bag.Items.Values.Where(item => item.Config is { MainType: (int)EItemMain.MATERIAL, Merge: not null }).ToArray())
            Do(new MergeItemRequest(shard.Id, true));
        foreach (var full in Bag.Items.Values.Where(item => item.Config is { Contents.Count: > 0 }).ToArray()) Do(new OpenItemRequest(full.Id, full.Count));
        if (Bag.GetItemByConfigId(ItemIds.PetEgg) is { } egg) Do(new FreeItemRequest(egg.Id, draws % 3));
        // The remainder starts the list again after its last entry: with five entries, draw 5
        // takes the first. The dragon chest is listed twice and so gets two turns of five.
        if (ServerPlayer.UserAttributes.Gem > 2000) Do(new BuyItemRequest(ChestsForGems[draws++ % ChestsForGems.Length], ShopRules.TenAtOnce, 10));
    }

    /// <summary>
    /// Decomposes fragments that are not needed: of heroes with all stars, of other heroes while his own lacks stones, and of pets with many while one lacks
    /// food.
    /// </summary>
    private void UseFragments()
    {
        // A missing row or an empty cost means that there is no further star.
        foreach (var hero in Bag.GetHeroes().Where(hero => RefineAttribConfigTable.Instance.Get(hero.ConfigId, hero.EquipExt.Star)?.UpgradeCost is not { Count: > 0 }))
            Decompose(hero, spare: 0);
        // The lack of stones is checked once before the loop, so the fragments of all other heroes
        // go, even if the first ones would do.
        if (NeedOf(Hero, ItemIds.HeroStone) > Bag.GetItemCount(ItemIds.HeroStone))
            foreach (var other in Bag.GetHeroes().Where(other => other != Hero)) Decompose(other, spare: 0);
        if (Bag.GetPets().Exists(pet => NeedOf(pet, ItemIds.PetFood) > Bag.GetItemCount(ItemIds.PetFood)))
            foreach (var pet in Bag.GetPets()) Decompose(pet, spare: 3);

        void Decompose(PackageItemData figure, int spare)
        {
            var fragment = ItemIds.Fragment(figure.ConfigId);
            // With 10 fragments and 3 to spare, 7 are decomposed; with 3 or fewer nothing is sent.
            if (Bag.GetItemCount(fragment) > spare) Do(new DecomposeItemRequest(fragment, Bag.GetItemCount(fragment) - spare));
        }
    }

    private void WearBest()
    {
        // Where is lazy, so each candidate is judged after the pieces before it have been put on.
        foreach (var better in DevelopmentRules.ChooseBestEquipment(Bag).Where(Strengthens)) Do(new ItemEquipedRequest([better], true));
        // Chosen again after the changes. A best piece that was not worth wearing yet is kept, and
        // only unworn pieces outside this choice are decomposed.
        var bestPieces = DevelopmentRules.ChooseBestEquipment(Bag);
        foreach (var spare in Bag.GetEquipment().Where(piece => !piece.EquipExt.IsEquipped && !bestPieces.Contains(piece.Id)).ToArray())
            Do(new DecomposeEquipItemRequest([spare.Id]));
        foreach (var piece in Bag.GetEquippedEquipment())
        {
            while (Do(new BreakItemRequest(piece.Id))) { }
            // From orange quality on the first affix can be a card. He refines until he gets one, and keeps it.
            while (piece.Config!.Quality >= (int)EItemQuality.ORANGE && piece.EquipExt.RefineCount < 12
                && EquipAffixConfigTable.Instance.Get(piece.EquipExt.Affixes[0])?.MagicId == 0 && Do(new RefinementItemRequest(piece.Id, [0]))) { }
            var runes = piece.EquipExt.Runes;
            // If all sockets are full and a free rune beats the weakest one, that one is taken off
            // and the loop below fills the gap with the best free rune. Of worn qualities 2 and 3
            // and a free 4, the 2 gives way. This swaps one rune per piece and call. The count is
            // tested first because Min throws on an empty list.
            if (runes.Count > 0 && runes.Count == piece.Config!.SocketCount && Bag.GetFreeRunes().Exists(rune => rune.Config!.Quality > runes.Min(QualityOf)))
                Do(new RuneEquipedRequest(piece.Id, runes.MinBy(QualityOf), false));
            while (piece.EquipExt.Runes.Count < piece.Config!.SocketCount && Bag.GetFreeRunes().MaxBy(rune => rune.Config!.Quality) is { } rune
                && Do(new RuneEquipedRequest(piece.Id, rune.ConfigId, true))) milestones.Add($"rune {rune.ConfigId}");
        }
        // Merges only after the sockets are filled, so that runes fit for wearing are not used up.
        foreach (var rune in Bag.GetFreeRunes().Where(rune => rune.Count >= 3).ToArray()) Do(new RuneMergeRequest(rune.Id, true));
    }

    /// <summary>Whether a new piece would make him stronger than the worn one, once that is decomposed and everything he has goes into the new one.</summary>
    private static bool Strengthens(int piece)
    {
        // The trial runs on a deep copy, so the server's player stays as he is.
        var copy = SerializeHelper.DeepCopy(ServerPlayer);
        var bag = copy.DevelopmentData.PackageData;
        // Must be looked up before the new piece is put on, since afterwards the search could find
        // the new one.
        var wornPiece = bag.GetEquippedEquipment().Find(other => other.Config!.SubType == bag.GetItem(piece)!.Config!.SubType);
        DevelopmentRules.Wear(copy, [piece], isWorn: true);
        if (wornPiece is not null) DevelopmentRules.Decompose(copy, [wornPiece.Id]);
        DevelopmentRules.Upgrade(copy, [piece], isAuto: true);
        return HeroPower.Of(copy) > HeroPower.Of(ServerPlayer);
    }

    /// <summary>
    /// Takes a config id, not the id of an item in the bag, and fails if the table has no such
    /// item.
    /// </summary>
    private static int QualityOf(int item) => ItemConfigTable.Instance.Get(item)!.Quality;

    /// <summary>
    /// Yields each upgrade that the rules allow now, with its price in gold for sorting. Materials
    /// do not count in the price, so an upgrade that costs no gold has price 0 and comes first.
    /// </summary>
    private static IEnumerable<(double Price, RequestMessage Request)> Choices()
    {
        foreach (var item in Bag.GetHeroes().Concat(Bag.GetEquippedEquipment()).Concat(Bag.GetPets()))
        {
            // Other heroes help his own only by their breakthroughs, so they get only stones that he does not need himself.
            var isOther = item.Config!.MainType == (int)EItemMain.HERO && item != Hero;
            // If his hero needs 30 stones and the other one 20, the bag must hold 50.
            if (isOther && NeedOf(Hero, ItemIds.HeroStone) + NeedOf(item, ItemIds.HeroStone) > Bag.GetItemCount(ItemIds.HeroStone)) continue;
            if (DevelopmentRules.CanUpgrade(ServerPlayer, item))
            {
                var price = GoldOf(EquipAttribConfigTable.Instance.Get(item.ConfigId, item.EquipExt.Level)!.UpgradeCost);
                // The factor affects only the order: 1000 gold for another hero ranks like 4000,
                // behind cheaper steps of his own.
                yield return ((isOther ? 4 : 1) * price, new UpgradeItemRequest([item.Id], false));
            }
        }
        var talents = ServerPlayer.DevelopmentData.TalentData;
        var temple = ServerPlayer.DevelopmentData.TampleData;
        var town = ServerPlayer.TownData;
        // The table can hold several rows for one id, one for each level, so ids are made
        // distinct.
        foreach (var id in TalentTreeLifeConfigTable.Instance.GetAll().Select(row => row.Id).Distinct())
        {
            if (FeatureUnlock.IsOpen(id < 1000 ? FeatureIds.TreeOfLife : FeatureIds.TimeArtifacts, ServerPlayer) && DevelopmentRules.CanUpgradeTalent(ServerPlayer, id))
                yield return (GoldOf(TalentTreeLifeConfigTable.Instance.Get(id, talents.GetLevel(id))!.UpgradeCost), new UnlockTalentRequest(id, false));
        }
        foreach (var id in TampleConfigTable.Instance.GetAll().Select(row => row.Id).Distinct().Where(_ => FeatureUnlock.IsOpen(FeatureIds.Temple, ServerPlayer)))
        {
            // The temple demands more than the price: GetTempleNeed must also report that nothing
            // is missing. The upgrade itself is sent as SpawnShopNPCRequest.
            if (DevelopmentRules.CanUpgradeTemple(ServerPlayer, id) && TampleConfigTable.Instance.Get(id, temple.GetLevel(id)) is { } row
                && DevelopmentRules.GetTempleNeed(ServerPlayer, row) == ETempleNeed.None)
                yield return (GoldOf(row.UpgradeCost), new SpawnShopNPCRequest(id));
        }
        foreach (var id in TownRules.UpgradableBuildings)
        {
            var building = town.BuildTable.Find(id);
            // A building that he does not have yet counts as level 0 and is unlocked instead of
            // upgraded. One with a start time is passed over, as is one whose row is missing or
            // has no cost.
            if (building is { StartTime: > 0 } || ShopBuildConfigTable.Instance.Get(id, building?.Level ?? 0) is not { UpgradeCost.Count: > 0 } row) continue;
            if (row.NeedMainLevel <= town.GetMainBuildingLevel() && (row.UnlockStage == 0 || IsWon(row.UnlockStage))
                && ResourceRules.CheckAfford(ServerPlayer, row.UpgradeCost) == "")
                yield return (GoldOf(row.UpgradeCost), building is null ? new UnLockBuildRequest(id) : new InvestBuildRequest(id));
        }
    }

    /// <summary>Amount of a material that the next level costs.</summary>
    private static int NeedOf(PackageItemData figure, int material) =>
        EquipAttribConfigTable.Instance.Get(figure.ConfigId, figure.EquipExt.Level)!.UpgradeCost.Where(part => part.SubType == material).Sum(part => part.Number);

    /// <summary>
    /// Counts only entries with main type 1 and subtype 1, and gives 0 if there are none.
    /// </summary>
    private static int GoldOf(List<GoodsEntry> price) => price.Where(part => part is { MainType: 1, SubType: 1 }).Sum(part => part.Number);

    /// <summary>
    /// Buys the most expensive goods that his tokens pay for, and spends money only beyond what the next upgrades cost. A keen player saves his tokens for
    /// treasures, which are sold once.
    /// </summary>
    private void Shop()
    {
        // This is 0 if no worn piece can be raised with the stones he has.
        var reserve = PriceOfNextGearLevel();
        // The two limits keep him from buying a chest whenever he is slightly above the reserve.
        // With a reserve of 5,000 he starts above 35,000 gold and stops at 25,000 or less, or when
        // refused.
        if (ServerPlayer.UserAttributes.Gold > reserve + 30_000)
            while (ServerPlayer.UserAttributes.Gold > reserve + 20_000 && Do(new BuyItemRequest(ShopIds.RoyalChest, ShopRules.InMoney, 1))) { }
        // Puts what the chests brought to use before tokens are spent.
        WearBest();
        var goods = ShopConfigTable.Instance.GetAll().FindAll(row => row is { PropCost: not null, ShopType: > ShopTypes.Chests });
        // Collects the kinds of tokens that pay for a treasure he does not own yet. For a player
        // who is not keen the set stays empty, so nothing is held back.
        var saved = goods.Where(row => habits.IsKeen && row.IsTreasure && Bag.GetItemByConfigId(row.Goods!.SubType) is null)
            .Select(row => row.PropCost!.SubType).ToHashSet();
        // Treasures may use saved tokens, other goods may not. Sorting compares the bare number of
        // tokens, whatever their kind.
        foreach (var row in goods.Where(row => row.IsTreasure || !saved.Contains(row.PropCost!.SubType)).OrderByDescending(row => row.PropCost!.Number))
            while (ShopRules.CheckBuy(ServerPlayer, Account.Bought, row, ShopRules.WithItems, 1) == "" && Do(new BuyItemRequest(row.Id, ShopRules.WithItems, 1))) { }
        Do(new ShopSellDataRequest(false));
        // Buys from the present offers first; each accepted request with true leads to another
        // round, and a refusal ends it.
        do BuyAtMarket();
        while (Do(new ShopSellDataRequest(true)));
    }

    /// <summary>Gold for the cheapest next level of a worn piece for which he has the stones.</summary>
    private static int PriceOfNextGearLevel() => Bag.GetEquippedEquipment()
        .Where(piece => NeedOf(piece, ItemIds.StrengtheningStone) is > 0 and var stones && stones <= Bag.GetItemCount(ItemIds.StrengtheningStone))
        .Select(piece => GoldOf(EquipAttribConfigTable.Instance.Get(piece.ConfigId, piece.EquipExt.Level)!.UpgradeCost)).DefaultIfEmpty().Min();

    private void BuyAtMarket()
    {
        // Works on a copy, because a purchase may change the table of offers.
        foreach (var (id, offer) in ServerPlayer.TownData.NpcTable.Npcs.ToArray())
        {
            if (offer is not { Count: > 0, Config.Price: { } price }) continue;
            // Only gold and gems count as money here. Offers priced in energy or items skip the
            // limits below and are left to the server to accept or refuse.
            var isMoney = price is { MainType: (int)ERewardMainType.Money, SubType: not (int)EMoneySubType.Energe };
            if (isMoney && Bag.GetItemCount(offer.Config.Goods!.SubType) > MaxStock) continue;
            // Spends less than a quarter of the balance on one offer: a price of 500 needs more
            // than 2,000. The balance is read again for each offer, so the limit shrinks as he
            // buys.
            if (!isMoney || 4 * price.Number < (price.SubType == 1 ? ServerPlayer.UserAttributes.Gold : ServerPlayer.UserAttributes.Gem)) Do(new ShopSellBuyRequest(id));
        }
    }
}
