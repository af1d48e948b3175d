namespace Data;

// Items of the bag.
public static partial class ResourceRules
{
    public static string CheckItemCount(PlayerData player, int configId, long count) =>
        player.DevelopmentData.PackageData.GetItemCount(configId) >= count ? Refusal.None : NoItem;

    /// <summary>Takes items from their stacks, in the order of the bag.</summary>
    public static string ConsumeItem(PlayerData player, int configId, long count)
    {
        if (CheckItemCount(player, configId, count) is not Refusal.None and var missing) return missing;
        var bag = player.DevelopmentData.PackageData.Items;
        foreach (var stack in bag.Values.Where(item => item.ConfigId == configId && item.Config is not null).ToList())
        {
            if (stack.Count > count)
            {
                stack.Count -= (int)count;
                break;
            }
            bag.Remove(stack.Id);
            count -= stack.Count;
            if (count == 0) break;
        }
        return Refusal.None;
    }

    /// <summary>Whether the item is a hero, pet, portrait, frame or skin: a player never has two of the same.</summary>
    public static bool IsUnique(int configId) =>
        (EItemMain?)ItemConfigTable.Instance.Get(configId)?.MainType is EItemMain.HERO or EItemMain.PET or EItemMain.AVATAR_FRAME or EItemMain.SKIN;

    /// <summary>Whether the item is unique, see <see cref="IsUnique"/>, and the player has it already.</summary>
    public static bool HasUnique(PlayerData player, int configId) =>
        IsUnique(configId) && player.DevelopmentData.PackageData.GetItemByConfigId(configId) is not null;

    /// <summary>While the bag is full, chests with equipment cannot be opened and finished orders stay in the workshop.</summary>
    public static bool IsBagFull(PlayerData player) => player.DevelopmentData.PackageData.Items.Count > Limits.Bag;

    /// <summary>Fills up existing stacks, then adds new ones. Does nothing for a unique item that the player has already.</summary>
    public static string AddItem(PlayerData player, int configId, int count, bool isEquipped = false)
    {
        if (ItemConfigTable.Instance.Get(configId) is not { } row) return UnknownItem;
        if (HasUnique(player, configId)) return Refusal.None;
        var bag = player.DevelopmentData.PackageData;
        var limit = row.StackLimit > 0 ? row.StackLimit : int.MaxValue;
        foreach (var stack in bag.Items.Values)
        {
            if (count <= 0) break;
            if (stack.ConfigId != configId || stack.Config is null || stack.Count >= limit) continue;
            var more = Math.Min(count, limit - stack.Count);
            stack.Count += more;
            count -= more;
        }
        while (count > 0)
        {
            var item = new PackageItemData { Id = ++bag.NextId, ConfigId = configId, Count = Math.Min(count, limit) };
            item.EquipExt = new EquipExtData { IsEquipped = isEquipped, Level = 1, IsNew = true };
            item.BindRow();
            if (row.MainType == (int)EItemMain.EQUIP)
            {
                // Client and server roll separately, so the seeds consist of numbers that both know.
                RollRefinement(item, player.UserId + bag.NextId);
                RollAffixes(item, player.UserId + bag.NextId + 1);
            }
            bag.Items[item.Id] = item;
            count -= item.Count;
        }
        return Refusal.None;
    }

    /// <param name="player">The owner of the bag.</param>
    /// <param name="id">The item, by its id in the bag.</param>
    public static string RemoveItem(PlayerData player, int id) => player.DevelopmentData.PackageData.Items.Remove(id) ? Refusal.None : MissingItem;
}
