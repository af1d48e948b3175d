namespace Data;

/// <summary>What the player has bought with real money, and which advantages he has from it.</summary>
[ProtoContract]
public sealed class RechargeRecords
{
    [ProtoMember(1)] public List<RechargeRecord> Records { get; set; } = [];

    public bool HasMonthOrVipCard => HasBought(OfferIds.VipCard) || HasBought(OfferIds.MonthCard);

    public bool CanSweep => HasMonthOrVipCard;

    public bool HasPermanentMonthCard => GiftRules.OfferOf(ActivityType.PermanentMonthCard) is { } card && HasBought(card.ProductId);

    public bool IsHighMonthCardActive => HighMonthCardLeft > TimeSpan.Zero;

    /// <summary>Time until the card expires, 30 days after its purchase.</summary>
    public TimeSpan HighMonthCardLeft =>
        GiftRules.OfferOf(ActivityType.HighMonthCard) is { } card && Records.Find(record => record.ProductId == card.ProductId) is { } bought
            ? TimeHelper.UnixTimeStamp(bought.PurchaseTime).AddDays(30) - TimeHelper.ServerDateTime
            : TimeSpan.Zero;

    public bool HasLegendPackageI => HasBought(OfferIds.Legends[0]);
    public bool HasLegendPackageII => HasBought(OfferIds.Legends[1]);
    public bool HasLegendPackageIII => HasBought(OfferIds.Legends[2]);
    public bool HasLegendPackageIV => HasBought(OfferIds.Legends[3]);
    public bool HasLegendPackageV => HasBought(OfferIds.Legends[4]);
    public bool HasLegendPackageVI => HasBought(OfferIds.Legends[5]);
    public bool HasLegendPackageVII => HasBought(OfferIds.Legends[6]);

    public bool HasEquipPackageI => HasBought(OfferIds.Equipment[0]);
    public bool HasEquipPackageII => HasBought(OfferIds.Equipment[1]);
    public bool HasEquipPackageIII => HasBought(OfferIds.Equipment[2]);
    public bool HasEquipPackageIV => HasBought(OfferIds.Equipment[3]);
    public bool HasEquipPackageV => HasBought(OfferIds.Equipment[4]);

    public bool HasMysticPackI => HasBought(OfferIds.MysticPackI);
    public bool HasMysticPackII => HasBought(OfferIds.MysticPackII);
    public bool HasChapterInvest => HasBought(OfferIds.ChapterInvest);
    public bool HasLevelInvestII => HasBought(OfferIds.LevelInvestII);
    public bool HasLevelInvestIII => HasBought(OfferIds.LevelInvestIII);

    public bool HasBoughtPass(int season) => PassSeasonConfigTable.Instance.Get(season) is { } pass && HasBought(pass.ProductId);

    /// <summary>Returns the amount up to which energy recovers by itself.</summary>
    public int GetMaxEnergy() =>
        GameConstants.BaseMaxEnergy + (HasMonthOrVipCard ? 20 : 0) + (IsHighMonthCardActive ? 80 : 0) + (HasPermanentMonthCard ? 100 : 0);

    /// <summary>Returns 1 on the day on which the offer was bought, 2 on the next day and so on; 0 if it was not bought.</summary>
    public int DayOf(RechargeConfig offer) => Records.Find(record => record.ProductId == offer.ProductId) is { } record
        ? (TimeHelper.ServerDateTime.Date - TimeHelper.UnixTimeStamp(record.PurchaseTime).Date).Days + 1
        : 0;

    /// <summary>Whether the player has already taken the gift in this day, week or month. Gifts without a period are daily.</summary>
    public bool IsTaken(RechargeConfig gift)
    {
        if (Records.Find(record => record.ProductId == gift.ProductId) is not { } record) return false;
        var last = TimeHelper.UnixTimeStamp(record.PurchaseTime);
        var now = TimeHelper.ServerDateTime;
        return gift.LimitPeriod switch
        {
            RechargeConfig.Weekly => TimeHelper.IsInSameWeek(last, now),
            RechargeConfig.Monthly => last.Year == now.Year && last.Month == now.Month,
            _ => last.Date == now.Date,
        };
    }

    /// <summary>Whether an offer was ever bought.</summary>
    public bool HasBought(int rechargeId) => RechargeConfigTable.Instance.Get(rechargeId) is { } offer && HasBought(offer.ProductId);

    private bool HasBought(string productId) => Records.Exists(record => record.ProductId == productId);
}

[ProtoContract]
public sealed class RechargeRecord
{
    [ProtoMember(1)] public string ProductId { get; set; } = "";
    [ProtoMember(2)] public int RechargeId { get; set; }
    /// <summary>In seconds since 1970, see <see cref="TimeHelper.LocalSecond"/>.</summary>
    [ProtoMember(3)] public long PurchaseTime { get; set; }
}
