namespace Client;

/// <summary>The packages that the hub offers for money. Each has a window of its own.</summary>
public static class HubOffers
{
    /// <param name="Window">Its page.</param>
    /// <param name="Offer">What is sold there.</param>
    /// <param name="Picture">Who or what stands on the page.</param>
    /// <param name="IsBought">Nobody gets it twice.</param>
    public sealed record Pack(string Window, int Offer, string Picture, Func<RechargeRecords, bool> IsBought);

    public static readonly Pack[] Legends =
    [
        new(nameof(CharacterLegendPackageIWnd), 41, "icon/show/1040", bought => bought.HasLegendPackageI),
        new(nameof(CharacterLegendPackageIIWnd), 42, "icon/show/1050", bought => bought.HasLegendPackageII),
        new(nameof(CharacterLegendPackageIIIWnd), 21, "icon/show/1060", bought => bought.HasLegendPackageIII),
        new(nameof(CharacterLegendPackageIVWnd), 80, "icon/show/1070", bought => bought.HasLegendPackageIV),
        new(nameof(CharacterLegendPackageVWnd), 111, "icon/show/1100", bought => bought.HasLegendPackageV),
        new(nameof(CharacterLegendPackageVIWnd), 151, "icon/show/1130", bought => bought.HasLegendPackageVI),
        new(nameof(CharacterLegendPackageVIIWnd), 165, "icon/show/1140", bought => bought.HasLegendPackageVII),
    ];

    public static readonly Pack[] Equipment =
    [
        new(nameof(EquipPackageIWnd), 47, "icon/chest/1-open", bought => bought.HasEquipPackageI),
        new(nameof(EquipPackageIIWnd), 48, "icon/chest/2-open", bought => bought.HasEquipPackageII),
        new(nameof(EquipPackageIIIWnd), 49, "icon/chest/3-open", bought => bought.HasEquipPackageIII),
        new(nameof(EquipPackageIVWnd), 50, "icon/chest/5-open", bought => bought.HasEquipPackageIV),
        new(nameof(EquipPackageVWnd), 55, "icon/chest/6-open", bought => bought.HasEquipPackageV),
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
