namespace Client;

/// <summary>Tells the player that he has moved to another league.</summary>
public sealed class LevelSeasonWnd : WindowComponent
{
    public LeagueItem Now = null!, Before = null!;

    public override EWindowOrder OrderLayer => EWindowOrder.Message;

    /// <param name="season">The player's leagues. The class of this answer has a misleading name.</param>
    public void Bind(ReturnNPCSpeedUpItem season)
    {
        Now.Show(season.RankLevel);
        Before.Show(season.LastRankLevel);
        if (season.RankLevel > season.LastRankLevel) AudioPoolManager.Instance.PlaySound("snd/level-up");
    }
}
