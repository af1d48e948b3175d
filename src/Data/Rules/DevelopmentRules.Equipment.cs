namespace Data;

// Equipment, runes and materials.
public static partial class DevelopmentRules
{
    public const int RunesPerMerge = 3, MaxLuck = 1000;

    /// <summary>Puts equipment on or takes it off. A new piece replaces the one in its slot.</summary>
    public static string Wear(PlayerData player, List<int> ids, bool isWorn)
    {
        if (FindAll(player, ids, EItemMain.EQUIP) is not { } pieces) return Refusal.NotOwned;
        foreach (var piece in pieces)
        {
            var worn = player.DevelopmentData.PackageData.GetEquippedInSlot((EItemEquipSub)piece.Config!.SubType);
            if (isWorn && worn is not null) SetWorn(worn, isWorn: false);
            SetWorn(piece, isWorn);
        }
        return Refusal.None;
    }

    /// <summary>Equipment that was put on or taken off no longer counts as new.</summary>
    private static void SetWorn(PackageItemData piece, bool isWorn)
    {
        piece.EquipExt.IsEquipped = isWorn;
        piece.EquipExt.IsNew = false;
    }

    /// <summary>Removes the mark of new items. Does nothing when the item has left the bag in the meantime.</summary>
    public static string MarkSeen(PlayerData player, int id)
    {
        if (player.DevelopmentData.PackageData.GetItem(id) is { } item) item.EquipExt.IsNew = false;
        return Refusal.None;
    }

    /// <summary>Locks or unlocks a piece. Locked pieces cannot be decomposed.</summary>
    public static string Lock(PlayerData player, int id, bool isLocked)
    {
        if (player.DevelopmentData.PackageData.GetItem(id) is not { } item) return Refusal.NotOwned;
        item.EquipExt.Locked = isLocked;
        return Refusal.None;
    }

    /// <summary>What the levels of a piece have cost so far.</summary>
    public static List<Reward> GetPaidLevels(PackageItemData piece)
    {
        var costs = new List<Reward>();
        for (var level = piece.EquipExt.Level - 1; level >= 1; level--)
            Add(costs, EquipAttribConfigTable.Instance.Get(piece.ConfigId, level)?.UpgradeCost);
        return costs;
    }

    /// <summary>What decomposing these pieces gives: the price of their levels, their materials and their runes.</summary>
    public static List<Reward> GetDecomposeRewards(IEnumerable<PackageItemData> pieces)
    {
        var rewards = new List<Reward>();
        foreach (var piece in pieces)
        {
            foreach (var cost in GetPaidLevels(piece)) ResourceRules.MergeInto(rewards, cost.MainType, cost.SubType, cost.Number);
            Add(rewards, EquipAttribConfigTable.Instance.GetFirst(piece.ConfigId)?.DecomposeReturns);
            foreach (var rune in piece.EquipExt.Runes) ResourceRules.MergeInto(rewards, (int)ERewardMainType.Item, rune, 1);
        }
        return rewards;
    }

    public static string Decompose(PlayerData player, List<int> ids)
    {
        if (FindAll(player, ids, EItemMain.EQUIP) is not { } pieces) return Refusal.NotOwned;
        if (pieces.Exists(piece => piece.EquipExt.IsEquipped || piece.EquipExt.Locked)) return Refusal.Locked;
        var rewards = GetDecomposeRewards(pieces);
        foreach (var piece in pieces) ResourceRules.RemoveItem(player, piece.Id);
        ResourceRules.ApplyRewards(player, rewards);
        return Refusal.None;
    }

    /// <summary>Percentage points that the player's cards add to the chance of a breakthrough. The high monthly card alone adds nothing.</summary>
    public static int GetCardBonus(RechargeRecords cards)
    {
        if (!cards.HasMonthOrVipCard && !cards.HasPermanentMonthCard) return 0;
        return (cards.HasMonthOrVipCard ? 2 : 0) + (cards.IsHighMonthCardActive ? 3 : 0) + (cards.HasPermanentMonthCard ? 3 : 0);
    }

    /// <summary>Chance of a breakthrough in per mille. Every failure raises it.</summary>
    public static int GetBreakChance(PlayerData player, PackageItemData piece) =>
        (piece.Config?.Break?.SuccessRate ?? 0) + Math.Min(piece.EquipExt.Luck, MaxLuck) + 10 * GetCardBonus(player.RechargeRecords);

    /// <summary>Tries to turn a piece into a better one. The server decides whether it succeeds.</summary>
    public static string BreakThrough(PlayerData player, int id, bool isSuccess)
    {
        if (Find(player, id, EItemMain.EQUIP) is not { Config: { Merge: { } price, Break: { } result } } piece) return Refusal.NotOwned;
        if (ResourceRules.ConsumeItem(player, price.ItemId, price.Count) is not Refusal.None and var missing) return missing;
        var state = piece.EquipExt;
        if (!isSuccess)
        {
            state.Luck += result.LuckGain;
            return Refusal.None;
        }
        // The better piece starts at level 1, so the player gets back what the levels have cost.
        ResourceRules.ApplyRewards(player, GetPaidLevels(piece));
        piece.ConfigId = result.ResultItemId;
        state.Luck = 0;
        state.Level = 1;
        piece.BindRow();
        var seed = unchecked(piece.Id + player.UserAttributes.RollSeed);
        ResourceRules.RollRefinement(piece, seed);
        ResourceRules.RollAffixes(piece, seed);
        return Refusal.None;
    }

    /// <summary>Replaces the affixes of a piece with those that the server has drawn. The price rises each time.</summary>
    public static string ReplaceAffixes(PlayerData player, int id, List<int> affixes)
    {
        if (Find(player, id, EItemMain.EQUIP) is not { } piece) return Refusal.NotOwned;
        if (TimeCostConfigTable.Instance.Get(piece.EquipExt.RefineCount) is not { } row) return Refusal.Limit;
        if (ResourceRules.Consume(player, row.RefineCost) is not Refusal.None and var missing) return missing;
        piece.EquipExt.Affixes = affixes;
        piece.EquipExt.RefineCount++;
        return Refusal.None;
    }

    /// <summary>Puts a rune into a piece of equipment, or takes it out.</summary>
    /// <param name="player">The owner of the bag.</param>
    /// <param name="id">The piece, by its id in the bag.</param>
    /// <param name="runeItem">The rune, by its item id.</param>
    /// <param name="isPutIn">True to put it in, false to take it out.</param>
    public static string Socket(PlayerData player, int id, int runeItem, bool isPutIn)
    {
        if (Find(player, id, EItemMain.EQUIP) is not { } piece || ItemConfigTable.Instance.Get(runeItem)?.MainType != (int)EItemMain.RUNE)
            return Refusal.NotOwned;
        if (!isPutIn) return piece.EquipExt.Runes.Remove(runeItem) ? ResourceRules.AddItem(player, runeItem, 1) : Refusal.NotOwned;
        if (piece.EquipExt.Runes.Count >= piece.Config!.SocketCount) return Refusal.Limit;
        if (ResourceRules.ConsumeItem(player, runeItem, 1) is not Refusal.None and var missing) return missing;
        piece.EquipExt.Runes.Add(runeItem);
        return Refusal.None;
    }

    /// <summary>Why a stack of runes cannot be merged, or <see cref="Refusal.None"/>.</summary>
    public static string CheckRuneMerge(PlayerData player, int id) => Find(player, id, EItemMain.RUNE) is { Config.Break: not null } rune
        ? ResourceRules.CheckItemCount(player, rune.ConfigId, RunesPerMerge)
        : Refusal.NotOwned;

    /// <summary>Applies the result that the server has drawn for a merge of runes.</summary>
    public static string MergeRunes(PlayerData player, int runeItem, ReturnBreakItem outcome)
    {
        if (ResourceRules.ConsumeItem(player, runeItem, outcome.UseItemCount) is not Refusal.None and var missing) return missing;
        ResourceRules.ApplyRewards(player, outcome.RewardItems);
        return Refusal.None;
    }

    /// <summary>Number of better materials that a merge gives: one, or with <paramref name="isAuto"/> as many as the stack is enough for.</summary>
    public static int CountMerges(PackageItemData stack, bool isAuto)
    {
        if (stack.Config?.Merge is not { Count: > 0 } rule) return 0;
        return isAuto ? stack.Count / rule.Count : 1;
    }

    public static string Merge(PlayerData player, int id, bool isAuto)
    {
        if (Find(player, id, EItemMain.MATERIAL) is not { Config.Merge: { } rule } stack) return Refusal.NotOwned;
        var merges = CountMerges(stack, isAuto);
        if (merges < 1) return ResourceRules.NoItem;
        if (ResourceRules.ConsumeItem(player, stack.ConfigId, (long)merges * rule.Count) is not Refusal.None and var missing) return missing;
        return ResourceRules.AddItem(player, rule.ItemId, merges);
    }

    /// <param name="player">The owner of the bag.</param>
    /// <param name="itemId">The material, by its item id.</param>
    /// <param name="count">Number to decompose, from all stacks together.</param>
    public static string DecomposeMaterial(PlayerData player, int itemId, int count)
    {
        if (count < 1 || ItemConfigTable.Instance.Get(itemId) is not { MainType: (int)EItemMain.MATERIAL, DecomposeReturns.Count: > 0 } row)
            return Refusal.BadRequest;
        if (ResourceRules.ConsumeItem(player, itemId, count) is not Refusal.None and var missing) return missing;
        foreach (var part in row.DecomposeReturns) ResourceRules.ApplyReward(player, new Reward(part, count));
        return Refusal.None;
    }

    public static string CheckOpen(PlayerData player, int id, int count)
    {
        if (player.DevelopmentData.PackageData.GetItem(id) is not { Config: { Contents.Count: > 0 } row }) return Refusal.NotOwned;
        if (count is < 1 or > MaxOpened) return Refusal.BadRequest;
        return player.UserAttributes.Level < row.UseLevel ? Refusal.Locked : ResourceRules.CheckItemCount(player, row.Id, count);
    }

    /// <summary>Opens chests and similar items, and gives what the server has drawn for them.</summary>
    public static string Open(PlayerData player, int id, int count, IEnumerable<Reward> rewards)
    {
        if (CheckOpen(player, id, count) is not Refusal.None and var refusal) return refusal;
        ResourceRules.ConsumeItem(player, player.DevelopmentData.PackageData.GetItem(id)!.ConfigId, count);
        ResourceRules.ApplyRewards(player, rewards);
        return Refusal.None;
    }

    /// <summary>Turns an item into the one that the player has picked from its list.</summary>
    public static string Choose(PlayerData player, int id, int index, out Reward? chosen)
    {
        chosen = null;
        if (Find(player, id, EItemMain.FREE) is not { } item) return Refusal.NotOwned;
        if (FreeItemConfigTable.Instance.Get(item.ConfigId) is not { } row || index < 0 || index >= row.ItemIds.Count) return Refusal.BadRequest;
        if (ResourceRules.ConsumeItem(player, item.ConfigId, 1) is not Refusal.None and var missing) return missing;
        chosen = new Reward((int)ERewardMainType.Item, row.ItemIds[index], row.Count);
        ResourceRules.ApplyReward(player, chosen);
        return Refusal.None;
    }

    private static void Add(List<Reward> rewards, List<GoodsEntry>? goods)
    {
        foreach (var part in goods ?? []) ResourceRules.MergeInto(rewards, part.MainType, part.SubType, part.Number);
    }
}
