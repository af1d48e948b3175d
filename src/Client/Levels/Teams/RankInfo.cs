namespace Client;

/// <summary>A hero in the ranking of a team battle. He stays in it when his unit is gone.</summary>
public sealed class RankInfo(PlayerData player, ETeam team, int serverIdent)
{
    /// <summary>Name of the player, or that of the hero where one player sends several.</summary>
    public string Name => LevelTraits.Now.IsSteered
        ? player.UserAttributes.Name
        : LanguageManager.Instance.GetValue(ItemConfigTable.Instance.Get(HeroId)?.Name);

    /// <summary>Unit id whose model and pictures are shown: the hero's own, or that of the skin he wears.</summary>
    public int Look => player.DevelopmentData.PackageData.GetLook(HeroId);

    public ETeam Team => team;

    /// <summary>Id of the hero's unit, which may no longer exist.</summary>
    public int ServerIdent => serverIdent;

    public bool IsOwn => PlayerManager.Instance.HasPlayer && player.UserId == PlayerManager.Instance.PlayerData.UserId;

    /// <summary>Score of the hero, in whatever the mode counts.</summary>
    public int Fraction { get; private set; }

    private int HeroId => player.UserAttributes.HeroId;

    /// <summary>Reads the current score from the hero's unit. Without a unit, the last score stays.</summary>
    public void UpdateScore(Func<TeamKillRecordComponent, int> score)
    {
        if (EntityManager.Instance.GetEntity(serverIdent)?.KillRecord is { } record) Fraction = score(record);
    }
}
