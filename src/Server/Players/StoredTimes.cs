namespace Server;

/// <summary>
/// Moves stored times out of the future, where a wrong clock has put them. The player would have to wait until then. If it is the new clock that is wrong,
/// cards, mails and tasks would end early: their times are restored when the clock is right again.
/// </summary>
internal static class StoredTimes
{
    /// <summary>Seconds by which the clock must jump ahead to show that it was wrong before. Shorter jumps are normal: the player comes back the next day.</summary>
    private const long MinJump = 2 * TimeSpan.SecondsPerDay;

    /// <returns>Whether a time was changed.</returns>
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

        var lastVisit = account.Day * TimeSpan.SecondsPerDay;
        var originals = account.FutureTimes;
        account.FutureTimes = [];
        foreach (var bought in player.RechargeRecords.Records) bought.PurchaseTime = Seconds(bought.PurchaseTime, bought.ProductId);
        foreach (var mail in account.Mail.Mails.Values) mail.SendTime = Seconds(mail.SendTime, $"mail {mail.Id}");
        account.SevenTasks.StartTime = Seconds(account.SevenTasks.StartTime, "tasks");
        account.Pass.StartTime = Seconds(account.Pass.StartTime, $"pass {account.Pass.SeasonId}");
        account.LastPaidDay = Math.Min(account.LastPaidDay, Rollover.Today);
        return isChanged;

        long Milliseconds(long time) => Changed(time, Math.Min(time, now));

        long Seconds(long time, string name)
        {
            var original = Math.Max(time, originals.GetValueOrDefault(name));
            if (original > second) account.FutureTimes[name] = original;
            else if (original - lastVisit > MinJump) return Changed(time, original);
            return Changed(time, Math.Min(time, second));
        }

        long Changed(long time, long corrected)
        {
            isChanged |= corrected != time;
            return corrected;
        }
    }
}
