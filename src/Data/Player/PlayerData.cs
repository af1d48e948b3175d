namespace Data;

/// <summary>Everything that lasts about a player. Server and client each hold a copy and change it by the same rules.</summary>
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

    /// <summary>Money came or went. Only the client's own player has a listener, which refreshes the windows.</summary>
    public Action? Changed { get; set; }

    /// <summary>A level was reached, or several at once; told the last one.</summary>
    public Action<int>? LevelRaised { get; set; }

    /// <summary>Finds the table rows of everything: by itself when a player is read, and needed again when his things turn into others.</summary>
    [ProtoAfterDeserialization]
    public void ResolveRows()
    {
        DevelopmentData.BindRows();
        TownData.BindRows();
    }

    /// <summary>The skin that a hero wears, or none.</summary>
    public ItemConfig? GetWornSkin(ItemConfig hero) =>
        DevelopmentData.PackageData.GetWornSkin(hero.Id) is { } skin ? ItemConfigTable.Instance.Get(skin.SkinItemId) : null;

    public int GetMakeSlots() => GameConstants.BaseMakeSlots + (RechargeRecords.HasMonthOrVipCard ? 2 : 0);

    public int GetFreeMakeSlots() => GetMakeSlots() - TownData.MakeTable.Items.Count;

    /// <summary>A recipe waits for the main building, and for so many pieces of another recipe.</summary>
    public bool IsRecipeLocked(ShopGenConfig recipe) =>
        TownData.GetMainBuildingLevel() < recipe.NeedMainLevel
        || (recipe.Prerequisite is [var other, var count, ..]
            && (!TownData.MakeTable.CollectedCounts.TryGetValue(other, out var collected) || collected < count));

    /// <summary>A recipe shows itself once the one before it is open.</summary>
    public bool IsRecipeVisible(ShopGenConfig recipe) =>
        recipe.Prerequisite is not [var other, ..] || (ShopGenConfigTable.Instance.Get(other) is { } before && !IsRecipeLocked(before));
}
