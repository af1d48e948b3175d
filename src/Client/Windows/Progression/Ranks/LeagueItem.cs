/*
 * Loads picture and name by the league's number; for an undefined value, whatever was shown before
 * stays.
 */
namespace Client;

/// <summary>A league: its badge and its name.</summary>
public sealed class LeagueItem : UIView
{
    public UIImage ImageRankLevel = null!;
    public UIText TextRank = null!;

    public void Show(RankLevelType league)
    {
        if (!Enum.IsDefined(league)) return;
        ImageRankLevel.Load($"icon/league/{(int)league}");
        TextRank.Key = $"rank.league.{(int)league}";
    }
}
