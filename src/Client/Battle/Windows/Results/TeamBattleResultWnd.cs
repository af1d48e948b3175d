namespace Client;

/// <summary>The result of a battle between heroes: scores, rewards, and how the player's total changes. All windows of this kind use one layout.</summary>
public abstract class TeamBattleResultWnd(EOpCode code) : BattleResultWnd(code)
{
    private const float CountTime = 3;

    public UIText TextResult = null!, TextNote = null!;

    /// <summary>The player's total in this mode, and the scores of the two teams in this battle. The data calls scores fractions.</summary>
    public UIText TextOwnerFraction = null!, TextBlueFraction = null!, TextRedFraction = null!;
    public UIElement RootFraction = null!, Total = null!, Sums = null!, ButtonContinue = null!, ButtonClose = null!;
    public UIElement[] Lights = null!;
    public UIImage ImageFirst = null!;
    public UIImage[] ImageOthers = null!;
    public TeamReportItem TeamReportItem = null!;

    private int total, change;

    protected static bool IsWon => LevelContext.Result == ELevelResult.Win;

    /// <summary>All heroes of the battle, the best first.</summary>
    protected List<RankInfo> Ranking { get; } = [];

    /// <summary>The player's rank, from 1; 0 if he has only watched.</summary>
    protected int Rank => Ranking.FindIndex(static hero => hero.IsOwn) + 1;

    protected int Score => Rank == 0 ? 0 : Ranking[Rank - 1].Fraction;

    protected virtual string Title => LanguageManager.Instance.GetValue(IsWon ? "result.win" : "result.lose");

    /// <summary>Text above the scores that explains how the player's own score is made up.</summary>
    protected virtual string Note => "";

    /// <summary>Heroes whose figures are shown.</summary>
    protected virtual IEnumerable<RankInfo> Best => Ranking.Where(static hero => hero.Team == ETeam.Blue);

    /// <summary>Heroes whose scores are listed, in two columns.</summary>
    protected virtual IEnumerable<RankInfo> ListedHeroes => Ranking;

    public override void Init()
    {
        if (GameTeamLevel.Instance is { } level) Ranking.AddRange(level.Rank());
        TextResult.Text = Title;
        TextNote.Text = Note;
        TextResult.Tone = IsWon ? "red" : "steel";
        foreach (var light in Lights) light.Tone = IsWon ? "gold" : "steel";
        foreach (var (image, hero) in new[] { ImageFirst }.Concat(ImageOthers).Zip(Best))
        {
            Show(image, hero.Look);
            if (!IsWon) image.Pixel *= SeatedScale;
        }
        TeamReportItem.Fill(ListedHeroes, (row, hero) => row.Bind(Ranking.IndexOf(hero) + 1, hero));
        Sums.SetActive(LevelTraits.Now.HasSides);
        TextBlueFraction.Text = ScoreOf(ETeam.Blue);
        TextRedFraction.Text = ScoreOf(ETeam.Red);
        base.Init();
        AudioPoolManager.Instance.PlaySound(IsWon ? "snd/victory" : "snd/defeat");
    }

    /// <summary>Returns by how much this battle has changed the player's total.</summary>
    protected virtual int GetScoreChange(FinishReply finish) => Score;

    protected sealed override List<Reward> RewardsOf(object reply)
    {
        var finish = (FinishReply)reply;
        total = finish.Fraction;
        change = GetScoreChange(finish);
        return finish.Rewards;
    }

    /// <summary>Does nothing: these battles were paid for when they started.</summary>
    protected override void ApplyOtherChanges(PlayerData player) { }

    /// <summary>Counts from the player's old total to the new one, and then offers to close the window.</summary>
    protected void CountTotal(UIText text)
    {
        Tweens.Value(change, 0, CountTime, left =>
        {
            var changeLeft = left switch { > 0 => " " + UIHelper.InGreen($"+{left}"), < 0 => " " + UIHelper.InRed($"{left}"), _ => "" };
            text.Text = UIHelper.FormatNumber(total - left) + changeLeft;
            AudioPoolManager.Instance.PlaySound("snd/count");
        }).On(TweenClock.Unscaled).Id(this).OnDone(() =>
        {
            ButtonContinue.SetActive(false);
            ButtonClose.SetActive(true);
            Buttons.SetActive(true);
        });
    }

    protected override void OnClickButtonClose() => GoHome();

    private static void Show(UIImage image, int look) => image.Load($"icon/{(IsWon ? "cheer" : "mourn")}/{look}");

    private string ScoreOf(ETeam team) => $"{Ranking.Where(hero => hero.Team == team).Sum(static hero => hero.Fraction)}";

    private void OnClickButtonContinue()
    {
        Buttons.SetActive(false);
        foreach (var other in ImageOthers) other.SetActive(false);
        Show(ImageFirst, Player.DevelopmentData.PackageData.GetLook(Player.UserAttributes.HeroId));
        RootFraction.SetActive(false);
        Total.SetActive(true);
        CountTotal(TextOwnerFraction);
    }
}
