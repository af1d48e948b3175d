namespace Client;

/// <summary>The packages that the hub offers for money. Each has a window of its own.</summary>
public static class HubOffers
{
    public sealed record Pack(string Window, Func<RechargeRecords, bool> IsBought);

    public static readonly Pack[] Legends =
    [
        new("CharacterLegendPackageIWnd", bought => bought.HasLegendPackageI),
        new("CharacterLegendPackageIIWnd", bought => bought.HasLegendPackageII),
        new("CharacterLegendPackageIIIWnd", bought => bought.HasLegendPackageIII),
        new("CharacterLegendPackageIVWnd", bought => bought.HasLegendPackageIV),
        new("CharacterLegendPackageVWnd", bought => bought.HasLegendPackageV),
        new("CharacterLegendPackageVIWnd", bought => bought.HasLegendPackageVI),
        new("CharacterLegendPackageVIIWnd", bought => bought.HasLegendPackageVII),
    ];

    public static readonly Pack[] Equipment =
    [
        new("EquipPackageIWnd", bought => bought.HasEquipPackageI),
        new("EquipPackageIIWnd", bought => bought.HasEquipPackageII),
        new("EquipPackageIIIWnd", bought => bought.HasEquipPackageIII),
        new("EquipPackageIVWnd", bought => bought.HasEquipPackageIV),
        new("EquipPackageVWnd", bought => bought.HasEquipPackageV),
    ];

    /// <summary>The legends of the hub's banner: the last one is only offered when the player comes home.</summary>
    public static readonly Pack[] BannerLegends = Legends[..^1];

    /// <summary>The first that is still for sale, from a place on and round to it again.</summary>
    public static Pack? FindRound(Pack[] packs, int start, RechargeRecords bought) => Find([.. packs[start..], .. packs[..start]], bought);

    /// <summary>The first that is still for sale, from a place on to the end, then back from that place to the beginning.</summary>
    public static Pack? FindThereAndBack(Pack[] packs, int start, RechargeRecords bought) =>
        Find([.. packs[start..], .. packs[..start].Reverse()], bought);

    private static Pack? Find(Pack[] packs, RechargeRecords bought) => Array.Find(packs, pack => !pack.IsBought(bought));
}
