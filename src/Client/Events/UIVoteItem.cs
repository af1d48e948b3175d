namespace Client;

/// <summary>A hero and the love letters that he has got.</summary>
public class UIVoteItem : TapCell
{
    public UIText TextName = null!, TextCount = null!;
    public UIImage ImageIcon = null!;

    [NotCopied] public ItemConfig ItemConfig { get; private set; } = null!;

    public void Bind(ItemConfig hero, long letters)
    {
        ItemConfig = hero;
        this.Tone = QualityColors.GetTone((EItemQuality)hero.Quality);
        TextName.Key = hero.Name;
        TextCount.Text = UIHelper.FormatNumber(letters);
        ImageIcon.Load(PictureOf(hero));
    }

    protected virtual string PictureOf(ItemConfig hero) => hero.Icon;
}

/// <summary>One who can be sent another letter.</summary>
public sealed class VoteHeroItem : UIVoteItem
{
    public UIText TextVote = null!;

    /// <summary>Letters of the player himself.</summary>
    public int Vote
    {
        set
        {
            TextVote.SetActive(value > 0);
            TextVote.Text = $"{value}";
        }
    }
}

/// <summary>One of the three whom everybody loves, as large as life.</summary>
public sealed class VoteTopItem : UIVoteItem
{
    protected override string PictureOf(ItemConfig hero) => $"icon/show/{hero.Id}";
}
