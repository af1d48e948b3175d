namespace Data;

/// <summary>The saved data of a player that the client also has. Server and client each hold a copy and change it by the same rules.</summary>
[ProtoContract]
public sealed class PlayerData
{
    /// <summary>Not read by the game.</summary>
    [ProtoMember(1)] public string PlayerKey { get; set; } = "";
    [ProtoMember(2)] public int UserId { get; set; }
    [ProtoMember(3)] public UserAttributes UserAttributes { get; set; } = new();
    [ProtoMember(4)] public DevelopmentData DevelopmentData { get; set; } = new();
    [ProtoMember(5)] public PveRecords PveRecords { get; set; } = new();
    [ProtoMember(6)] public TownData TownData { get; set; } = new();
    [ProtoMember(7)] public GuideProgress GuideProgress { get; set; } = new();
    [ProtoMember(8)] public RechargeRecords RechargeRecords { get; set; } = new();

    /// <summary>Called when the player's money has changed. Only the client's own player has a listener, which refreshes the windows.</summary>
    public Action? Changed { get; set; }

    /// <summary>Called with the new level when the player has reached one, and with the number of levels that he has gained at once.</summary>
    public Action<int, int>? LevelRaised { get; set; }

    /// <summary>
    /// Finds the table rows of the player's items, talents and buildings. Runs by itself when a player is read,
    /// and has to be called when the id of something changes.
    /// </summary>
    [ProtoAfterDeserialization]
    public void ResolveRows()
    {
        DevelopmentData.BindRows();
        TownData.BindRows();
    }

    /// <summary>Returns the item of the skin that a hero wears, or null.</summary>
    public ItemConfig? GetWornSkin(ItemConfig hero) =>
        DevelopmentData.PackageData.GetWornSkin(hero.Id) is { } skin ? ItemConfigTable.Instance.Get(skin.SkinItemId) : null;

    /// <summary>Returns the number of orders that the workshop can have at once. A monthly or VIP card adds two.</summary>
    public int GetMakeSlots() => GameConstants.BaseMakeSlots + (RechargeRecords.HasMonthOrVipCard ? 2 : 0);

    public int GetFreeMakeSlots() => GetMakeSlots() - TownData.MakeTable.Items.Count;

    /// <summary>Whether the recipe still needs a higher main building, or more collected pieces of another recipe.</summary>
    public bool IsRecipeLocked(ShopGenConfig recipe) =>
        TownData.GetMainBuildingLevel() < recipe.NeedMainLevel
        || TownData.MakeTable.CollectedCounts.GetValueOrDefault(recipe.RecipeBefore) < recipe.NeededPieces;

    /// <summary>Whether the workshop lists the recipe: only if the one before it is unlocked.</summary>
    public bool IsRecipeVisible(ShopGenConfig recipe) =>
        recipe.RecipeBefore == 0 || (ShopGenConfigTable.Instance.Get(recipe.RecipeBefore) is { } before && !IsRecipeLocked(before));
}
