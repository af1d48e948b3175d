namespace Server;

/// <summary>What the player has bought for money.</summary>
internal static class Offers
{
    public static RechargeRecord? Find(RechargeRecords bought, RechargeConfig offer) => bought.Records.Find(record => record.ProductId == offer.ProductId);

    /// <summary>1 on the day of the purchase, 2 on the next; 0 without one.</summary>
    public static int DayOf(RechargeRecords bought, RechargeConfig offer) => Find(bought, offer) is { } record
        ? (TimeHelper.ServerDateTime.Date - TimeHelper.UnixTimeStamp(record.PurchaseTime).Date).Days + 1
        : 0;

    /// <summary>Whether a gift was taken in its present day, week or month. One without a period counts for a day.</summary>
    public static bool IsTaken(RechargeRecords bought, RechargeConfig gift)
    {
        if (Find(bought, gift) is not { } record) return false;
        var (last, now) = (TimeHelper.UnixTimeStamp(record.PurchaseTime), TimeHelper.ServerDateTime);
        return gift.LimitPeriod switch
        {
            3 => TimeHelper.IsInSameWeek(last, now),
            4 => last.Year == now.Year && last.Month == now.Month,
            _ => last.Date == now.Date,
        };
    }
}
