namespace Server;

/// <summary>The battle pass, whose level rises with the points of tasks. A season ends with the month, or earlier if the player starts the next one.</summary>
internal static class BattlePass
{
    /// <summary>Adds experience. What a level does not need counts for the next one. The row of a level is that of its free reward.</summary>
    public static void AddExp(PassData pass, int exp)
    {
        pass.Exp += exp;
        while (PassConfigTable.Instance.Get(pass.Level, pass.SeasonId) is { NeedExp: > 0 and var needed } && pass.Exp >= needed)
        {
            if (PassConfigTable.Instance.Get(pass.Level + 1, pass.SeasonId) is null) break;
            pass.Exp -= needed;
            pass.Level++;
        }
    }

    /// <summary>Starts a season at level 1.</summary>
    public static void Start(Account account, int season)
    {
        account.Pass = new PassData { UserId = account.Id, StartTime = TimeHelper.LocalSecond, Level = 1, SeasonId = season };
        PassRules.ForgetEarlier(account.Player, account.Pass);
    }
}
