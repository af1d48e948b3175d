namespace Client;

/// <summary>A row of a ranking: the player with place and score, and the reward for the place.</summary>
public sealed class RankItem : RankPortrait
{
    public const int NotRanked = -1;

    private const string Nothing = "–";

    public UIElement Icon_MedalGold = null!, Icon_MedalSilver = null!, Icon_MedalBronze = null!;
    public UIText TextRank = null!, TextKillerCount = null!, TextEndlessTime = null!, TextFraction = null!, TextPower = null!, TextTotalDamage = null!;
    public RewardItem RewardItem = null!;

    /// <summary>The player's place, from 1 on, or <see cref="NotRanked"/>.</summary>
    public int Rank { get; set; }

    public RankType RankType { get; set; }

    public RankLevelType RankLevelType { get; set; }

    /// <summary>The formatted score.</summary>
    public string Score { get; private set; } = "";

    /// <summary>Shows a number of defeated foes. Like the methods below, it chooses the icon for this kind of score.</summary>
    public void KillerCount(long value) => ShowScore(TextKillerCount, UIHelper.FormatCount(value));

    /// <summary>Shows points, or a score without an icon of its own.</summary>
    public void Fraction(long value) => ShowScore(TextFraction, UIHelper.FormatCount(value));

    /// <summary>Shows the power of a hero.</summary>
    public void Power(long value) => ShowScore(TextPower, UIHelper.FormatCount(value));

    /// <summary>Shows an amount of damage.</summary>
    public void TotalDamage(long value) => ShowScore(TextTotalDamage, UIHelper.FormatCount(value));

    /// <param name="value">Highest floor that the player has cleared.</param>
    /// <param name="time">Seconds that the player needed to clear it.</param>
    public void EndlessTime(long value, int time) => ShowScore(TextEndlessTime, LanguageManager.Instance.LanguageFormat("rank.floor", value, time));

    public void WorldBossTime(long value, int time) =>
        ShowScore(TextTotalDamage, LanguageManager.Instance.LanguageFormat("rank.damage", UIHelper.FormatCount(value), time));

    public override void UpdateInfo()
    {
        base.UpdateInfo();
        Icon_MedalGold.SetActive(Rank == 1);
        Icon_MedalSilver.SetActive(Rank == 2);
        Icon_MedalBronze.SetActive(Rank == 3);
        TextRank.Text = Rank == NotRanked ? Nothing : $"{Rank}";
        var row = RankRewardConfigTable.Instance.Find(RankType, RankLevelType, Rank);
        RewardItem.Fill(row?.Rewards ?? []);
    }

    private void ShowScore(UIText shown, string score)
    {
        foreach (var text in (ReadOnlySpan<UIText>)[TextKillerCount, TextEndlessTime, TextFraction, TextPower, TextTotalDamage]) text.SetActive(text == shown);
        shown.Text = Score = Rank == NotRanked ? Nothing : score;
    }
}
