namespace Client;

/// <summary>One of the heroes who fight each other, also when he has left the field.</summary>
public sealed class RankInfo(PlayerData player, ETeam team, int serverIdent)
{
    /// <summary>The player's, or the hero's own where a player sends several.</summary>
    public string Name => LevelTraits.Now.IsSteered ? player.UserAttributes.Name : LanguageManager.Instance.GetValue(ItemConfigTable.Instance.Get(HeroId)?.Name);

    /// <summary>Whose figure and pictures he has: his own, or those of the outfit that he wears.</summary>
    public int Look => player.DevelopmentData.PackageData.GetLook(HeroId);

    public ETeam Team => team;

    /// <summary>Finds his unit, as long as it is there.</summary>
    public int ServerIdent => serverIdent;

    public bool IsOwn => PlayerManager.Instance.HasPlayer && player.UserId == PlayerManager.Instance.PlayerData.UserId;

    /// <summary>What the mode counts.</summary>
    public int Fraction { get; private set; }

    private int HeroId => player.UserAttributes.HeroId;

    public void Count(Func<TeamKillRecordComponent, int> score)
    {
        if (EntityManager.Instance.GetEntity(serverIdent)?.KillRecord is { } record) Fraction = score(record);
    }
}
