namespace Client;

/// <summary>The packages that the hub offers for real money. Each has a window of its own.</summary>
public static class HubOffers
{
    /// <param name="Window">Name of the package's window.</param>
    /// <param name="Offer">Number of the offer that is sold there.</param>
    /// <param name="Picture">Picture of the hero or the chest in the window.</param>
    /// <param name="IsBought">Whether the player has bought it. Each package is sold only once.</param>
    public sealed record Pack(string Window, int Offer, string Picture, Func<RechargeRecords, bool> IsBought);

    public static readonly Pack[] Legends =
    [
        new(nameof(CharacterLegendPackageIWnd), OfferIds.Legends[0], "icon/show/1040", bought => bought.HasLegendPackageI),
        new(nameof(CharacterLegendPackageIIWnd), OfferIds.Legends[1], "icon/show/1050", bought => bought.HasLegendPackageII),
        new(nameof(CharacterLegendPackageIIIWnd), OfferIds.Legends[2], "icon/show/1060", bought => bought.HasLegendPackageIII),
        new(nameof(CharacterLegendPackageIVWnd), OfferIds.Legends[3], "icon/show/1070", bought => bought.HasLegendPackageIV),
        new(nameof(CharacterLegendPackageVWnd), OfferIds.Legends[4], "icon/show/1100", bought => bought.HasLegendPackageV),
        new(nameof(CharacterLegendPackageVIWnd), OfferIds.Legends[5], "icon/show/1130", bought => bought.HasLegendPackageVI),
        new(nameof(CharacterLegendPackageVIIWnd), OfferIds.Legends[6], "icon/show/1140", bought => bought.HasLegendPackageVII),
    ];

    public static readonly Pack[] Equipment =
    [
        new(nameof(EquipPackageIWnd), OfferIds.Equipment[0], "icon/chest/1-open", bought => bought.HasEquipPackageI),
        new(nameof(EquipPackageIIWnd), OfferIds.Equipment[1], "icon/chest/2-open", bought => bought.HasEquipPackageII),
        new(nameof(EquipPackageIIIWnd), OfferIds.Equipment[2], "icon/chest/3-open", bought => bought.HasEquipPackageIII),
        new(nameof(EquipPackageIVWnd), OfferIds.Equipment[3], "icon/chest/5-open", bought => bought.HasEquipPackageIV),
        new(nameof(EquipPackageVWnd), OfferIds.Equipment[4], "icon/chest/6-open", bought => bought.HasEquipPackageV),
    ];

    /// <summary>The legends that the hub's banner can open: all but the last one, to which the arrows in their windows lead.</summary>
    public static readonly Pack[] BannerLegends = Legends[..^1];

    /// <summary>Returns the first package that is still for sale: searches from an index to the end, and then from the beginning.</summary>
    public static Pack? FindRound(Pack[] packs, int start, RechargeRecords bought) => Find([.. packs[start..], .. packs[..start]], bought);

    /// <summary>Returns the first package that is still for sale: searches from an index to the end, and then from that index back to the beginning.</summary>
    public static Pack? FindThereAndBack(Pack[] packs, int start, RechargeRecords bought) =>
        Find([.. packs[start..], .. packs[..start].Reverse()], bought);

    private static Pack? Find(Pack[] packs, RechargeRecords bought) => Array.Find(packs, pack => !pack.IsBought(bought));
}
