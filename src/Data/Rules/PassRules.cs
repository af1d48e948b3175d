namespace Data;

/// <summary>Rules of the battle pass, which has a new season every month.</summary>
public static class PassRules
{
    /// <summary>Why a reward cannot be claimed now, or <see cref="Refusal.None"/>.</summary>
    public static string CheckClaim(PlayerData player, PassData pass, PassConfig? row)
    {
        if (row?.Reward is null) return Refusal.BadRequest;
        if (pass.ClaimedRewards.Contains(row.Id)) return Refusal.Claimed;
        var isOpen = row.RequiredLevel <= pass.Level && (row.Kind != PassConfig.Premium || player.RechargeRecords.HasBoughtPass(row.Season));
        return isOpen ? Refusal.None : Refusal.Locked;
    }

    /// <param name="player">The player who gets the rewards.</param>
    /// <param name="pass">The player's pass, which remembers what was claimed.</param>
    /// <param name="ids">The rewards, by the ids of their rows in the current season.</param>
    /// <param name="rewards">All that was given, equal things added up.</param>
    public static string DoClaim(PlayerData player, PassData pass, IEnumerable<int> ids, out List<Reward> rewards)
    {
        rewards = [];
        foreach (var id in ids)
        {
            var row = PassConfigTable.Instance.Get(id, pass.SeasonId);
            if (CheckClaim(player, pass, row) is not Refusal.None and var refusal) return refusal;
            pass.ClaimedRewards.Add(id);
            ResourceRules.MergeInto(rewards, row!.Reward!.MainType, row.Reward.SubType, row.Reward.Number);
        }
        ResourceRules.ApplyRewards(player, rewards);
        return Refusal.None;
    }

    /// <summary>Removes earlier purchases of the same season: the seasons repeat, and each time the pass has to be bought again.</summary>
    public static void ForgetEarlier(PlayerData player, PassData pass) => player.RechargeRecords.Records.RemoveAll(record =>
        record.ProductId == PassSeasonConfigTable.Instance.Get(pass.SeasonId)?.ProductId && record.PurchaseTime < pass.StartTime);

    /// <summary>Whether the player can start the next season before the month ends: he has bought this one and claimed all its rewards.</summary>
    public static bool CanStartNext(PlayerData player, PassData pass) =>
        player.RechargeRecords.HasBoughtPass(pass.SeasonId) && PassSeasonConfigTable.Instance.Get(pass.SeasonId + 1) is not null
        && PassConfigTable.Instance.GetAll().TrueForAll(row => row.Season != pass.SeasonId || row.Reward is null || pass.ClaimedRewards.Contains(row.Id));
}
