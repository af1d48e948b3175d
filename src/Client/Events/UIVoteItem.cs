namespace Client;

/// <summary>A hero and the number of love letters that he has got.</summary>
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

/// <summary>A hero in the list, to whom the player can send a letter.</summary>
public sealed class VoteHeroItem : UIVoteItem
{
    public UIText TextVote = null!;

    /// <summary>Number of letters from the player himself.</summary>
    public int Vote
    {
        set
        {
            TextVote.SetActive(value > 0);
            TextVote.Text = $"{value}";
        }
    }
}

/// <summary>One of the three heroes with the most letters, as a large figure.</summary>
public sealed class VoteTopItem : UIVoteItem
{
    protected override string PictureOf(ItemConfig hero) => $"icon/show/{hero.Id}";
}
