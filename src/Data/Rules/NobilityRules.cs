using Core;

namespace Data;

/// <summary>Rules of the nobility: what raises the rank of a player, and the free chest of each rank.</summary>
public static class NobilityRules
{
    public const int VideosPerDay = 5;

    /// <summary>Whether there is no higher rank, so that further experience brings nothing.</summary>
    public static bool IsHighest(NobilityData nobility) => NobilityConfigTable.Instance.Get(nobility.Level + 1) is null;

    /// <summary>Why the player cannot sign the nobility's book now, or <see cref="Refusal.None"/>. He can sign it once a day.</summary>
    public static string CheckSign(NobilityData nobility) =>
        NobilitySignConfigTable.Instance.Get(nobility.SignDay) is null ? Refusal.BadRequest
            : RandomUtil.HasBit(nobility.SignMask, nobility.SignDay) ? Refusal.Claimed : Refusal.None;

    public static string DoSign(NobilityData nobility)
    {
        if (CheckSign(nobility) is not Refusal.None and var refusal) return refusal;
        nobility.SignMask = RandomUtil.SetBit(nobility.SignMask, nobility.SignDay);
        return ResourceRules.AddNobilityExp(nobility, NobilitySignConfigTable.Instance.Get(nobility.SignDay)!.Exp);
    }

    public static string CheckWatch(NobilityData nobility) => nobility.AdSignsLeft > 0 ? Refusal.None : Refusal.Limit;

    public static string DoWatch(NobilityData nobility)
    {
        if (CheckWatch(nobility) is not Refusal.None and var refusal) return refusal;
        nobility.AdSignsLeft--;
        return ResourceRules.AddNobilityExp(nobility, GameConstants.AdNobilityExp);
    }

    /// <summary>Why the player cannot open the free chest of a rank, or <see cref="Refusal.None"/>.</summary>
    public static string CheckOpen(NobilityData nobility, int rank)
    {
        if (NobilityConfigTable.Instance.Get(rank) is null) return Refusal.BadRequest;
        return nobility.Level < rank ? Refusal.Locked : RandomUtil.HasBit(nobility.LevelRewardMask, rank) ? Refusal.Claimed : Refusal.None;
    }

    public static string DoOpen(PlayerData player, NobilityData nobility, int rank)
    {
        if (CheckOpen(nobility, rank) is not Refusal.None and var refusal) return refusal;
        nobility.LevelRewardMask = RandomUtil.SetBit(nobility.LevelRewardMask, rank);
        ResourceRules.ApplyRewards(player, NobilityConfigTable.Instance.Get(rank)!.LevelRewards);
        return Refusal.None;
    }
}
