namespace Server;

/// <summary>The battle pass: a season a month, raised by the points of tasks.</summary>
internal static class BattlePass
{
    /// <summary>What is left over counts for the next level.</summary>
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

    /// <summary>Begins a season.</summary>
    public static void Start(Account account, int season)
    {
        account.Pass = new PassData { UserId = account.Id, StartTime = TimeHelper.LocalSecond, Level = 1, SeasonId = season };
        PassRules.ForgetEarlier(account.Player, account.Pass);
    }
}
