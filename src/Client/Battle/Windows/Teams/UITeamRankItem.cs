namespace Client;

/// <summary>One of the heroes of a battle: his place, whose he is, and his score.</summary>
public class UITeamRankItem : UIView
{
    private const int Long = 10_000;

    private static readonly string[] Medals = ["gold", "steel", "leather"];

    public UIImage ImageHero = null!;
    public UIText TextRank = null!, TextName = null!, TextFraction = null!;

    /// <param name="place">From 1.</param>
    /// <param name="hero">Who has it.</param>
    public void Bind(int place, RankInfo hero)
    {
        TextRank.Text = $"{place}";
        TextRank.Tone = Medals.ElementAtOrDefault(place - 1) ?? "night";
        ImageHero.Load(ItemConfigTable.Instance.Get(hero.Look)?.Portrait ?? "");
        TextName.Literal(hero.Name);
        TextFraction.Text = hero.Fraction < Long ? $"{hero.Fraction}" : UIHelper.FormatShortNumber(hero.Fraction);
        // Who fights by himself is told by his damage.
        TextFraction.Picture = LevelTraits.Now.IsSteered ? null : "crossed-swords:gold";
        this.Tone = hero.IsOwn ? "gold" : hero.Team == ETeam.Red && !LevelTraits.Now.IsFreeForAll ? "red" : "blue";
    }
}

/// <summary>The same after the battle, when there is time to read.</summary>
public sealed class TeamReportItem : UITeamRankItem;
