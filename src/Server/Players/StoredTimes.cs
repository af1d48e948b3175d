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

        foreach (var bought in player.RechargeRecords.Records) bought.PurchaseTime = Seconds(bought.PurchaseTime);
        foreach (var mail in account.Mail.Mails.Values) mail.SendTime = Seconds(mail.SendTime);
        account.SevenTasks.StartTime = Seconds(account.SevenTasks.StartTime);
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
