namespace Server;

/// <summary>Moves stored times out of the future, where a wrong clock has put them. The player would have to wait until then.</summary>
internal static class StoredTimes
{
    /// <returns>Whether there were any such times.</returns>
    public static bool CorrectFutureTimes(Account account)
    {
        var now = TimeHelper.ServerTime;
        var second = TimeHelper.LocalSecond;
        var isChanged = false;
        var player = account.Player;
        var attributes = account.Player.UserAttributes;
        attributes.EnergyTime = Milliseconds(attributes.EnergyTime);
        attributes.HookTime = Milliseconds(attributes.HookTime);
        foreach (var building in player.TownData.BuildTable.Items.Values)
        {
            building.StartTime = Milliseconds(building.StartTime);
            building.CollectTime = Milliseconds(building.CollectTime);
        }
        foreach (var order in player.TownData.MakeTable.Items.Values) order.StartTime = Milliseconds(order.StartTime);

        // The high monthly card, mails and the tasks of the first days keep their times. If it is the new clock that is wrong, they would otherwise be over as soon
        // as the clock is right again.
        foreach (var bought in player.RechargeRecords.Records.Where(bought => bought.RechargeId != OfferIds.HighMonthCard))
            bought.PurchaseTime = Seconds(bought.PurchaseTime);
        account.Pass.StartTime = Seconds(account.Pass.StartTime);
        account.LastPaidDay = Math.Min(account.LastPaidDay, Rollover.Today);
        return isChanged;

        long Milliseconds(long time) => Earlier(time, now);

        long Seconds(long time) => Earlier(time, second);

        long Earlier(long time, long limit)
        {
            isChanged |= time > limit;
            return Math.Min(time, limit);
        }
    }
}
