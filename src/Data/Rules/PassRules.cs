namespace Data;

/// <summary>What the season's pass gives.</summary>
public static class PassRules
{
    /// <summary>Why a reward cannot be claimed now.</summary>
    public static string CanClaim(PlayerData player, PassData pass, PassConfig? row)
    {
        if (row?.Reward is null) return Refusal.BadRequest;
        if (pass.ClaimedRewards.Contains(row.Id)) return Refusal.Claimed;
        var isOpen = row.RequiredLevel <= pass.Level && (row.Kind != PassConfig.Premium || player.RechargeRecords.HasBoughtPass(row.Season));
        return isOpen ? "" : Refusal.Locked;
    }

    /// <param name="player">Who gets them.</param>
    /// <param name="pass">Keeps what was claimed.</param>
    /// <param name="ids">Rows of its season.</param>
    /// <param name="rewards">All that they give.</param>
    public static string DoClaim(PlayerData player, PassData pass, IEnumerable<int> ids, out List<Reward> rewards)
    {
        rewards = [];
        foreach (var id in ids)
        {
            var row = PassConfigTable.Instance.Get(id, pass.SeasonId);
            if (CanClaim(player, pass, row) is not "" and var refusal) return refusal;
            pass.ClaimedRewards.Add(id);
            ResourceRules.Gather(rewards, row!.Reward!.MainType, row.Reward.SubType, row.Reward.Number);
        }
        ResourceRules.ApplyRewards(player, rewards);
        return "";
    }

    /// <summary>A season that comes round again has to be bought again.</summary>
    public static void ForgetEarlier(PlayerData player, PassData pass) => player.RechargeRecords.Records.RemoveAll(record =>
        record.ProductId == PassSeasonConfigTable.Instance.Get(pass.SeasonId)?.ProductId && record.PurchaseTime < pass.StartTime);

    /// <summary>Who has bought the season and claimed everything need not wait for the next month.</summary>
    public static bool CanStartNext(PlayerData player, PassData pass) =>
        player.RechargeRecords.HasBoughtPass(pass.SeasonId) && PassSeasonConfigTable.Instance.Get(pass.SeasonId + 1) is not null
        && PassConfigTable.Instance.GetAll().TrueForAll(row => row.Season != pass.SeasonId || row.Reward is null || pass.ClaimedRewards.Contains(row.Id));
}
