namespace Client;

/// <summary>A row of the ranking in a battle between heroes: rank, name of the player, and score.</summary>
public class UITeamRankItem : UIView
{
    private const int MinShortened = 10_000;

    private static readonly string[] Medals = ["gold", "steel", "leather"];

    public UIImage ImageHero = null!;
    public UIText TextRank = null!, TextName = null!;

    /// <summary>The score, which the data calls a fraction.</summary>
    public UIText TextFraction = null!;

    /// <param name="rank">Rank, from 1.</param>
    /// <param name="hero">The hero who has this rank.</param>
    public void Bind(int rank, RankInfo hero)
    {
        TextRank.Text = $"{rank}";
        TextRank.Tone = Medals.ElementAtOrDefault(rank - 1) ?? "night";
        ImageHero.Load(ItemConfigTable.Instance.Get(hero.Look)?.Portrait ?? "");
        TextName.Literal(hero.Name);
        TextFraction.Text = hero.Fraction < MinShortened ? $"{hero.Fraction}" : UIHelper.FormatShortNumber(hero.Fraction);
        // In battles that the player only watches, the score is the damage. Swords are the sign for it.
        TextFraction.Picture = LevelTraits.Now.IsSteered ? null : "crossed-swords:gold";
        this.Tone = hero.IsOwn ? "gold" : hero.Team == ETeam.Red && !LevelTraits.Now.IsFreeForAll ? "red" : "blue";
    }
}

/// <summary>A row of the ranking in the result after the battle. Its layout is larger.</summary>
public sealed class TeamReportItem : UITeamRankItem;
