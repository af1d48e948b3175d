namespace Client;

/// <summary>
/// Heroes have fought heroes: who did how well, what it has brought, and then how the player's total has grown by it. All members share one
/// layout.
/// </summary>
public abstract class TeamReportWnd(EOpCode code) : ReportWnd(code)
{
    private const float CountTime = 3;

    public UIText TextResult = null!, TextNote = null!, TextOwnerFraction = null!, TextBlueFraction = null!, TextRedFraction = null!;
    public UIElement RootFraction = null!, Total = null!, Sums = null!, ButtonContinue = null!, ButtonClose = null!;
    public UIElement[] Lights = null!;
    public UIImage ImageFirst = null!;
    public UIImage[] ImageOthers = null!;
    public TeamReportItem TeamReportItem = null!;

    private int total, change;

    protected static bool IsWon => LevelContext.Result == ELevelResult.Win;

    /// <summary>All heroes, the best first.</summary>
    protected List<RankInfo> Ranking { get; } = [];

    /// <summary>From 1; 0 when the player has not fought himself.</summary>
    protected int Place => Ranking.FindIndex(static hero => hero.IsOwn) + 1;

    protected int Score => Place == 0 ? 0 : Ranking[Place - 1].Fraction;

    protected virtual string Title => LanguageManager.Instance.GetValue(IsWon ? "result.win" : "result.lose");

    /// <summary>Above all scores: where the player's comes from.</summary>
    protected virtual string Note => "";

    /// <summary>Who stands in the light.</summary>
    protected virtual IEnumerable<RankInfo> Best => Ranking.Where(static hero => hero.Team == ETeam.Blue);

    /// <summary>Whose scores are told, two beside each other.</summary>
    protected virtual IEnumerable<RankInfo> Told => Ranking;

    public override void Init()
    {
        if (GameTeamLevel.Instance is { } level) Ranking.AddRange(level.Rank());
        (TextResult.Text, TextNote.Text) = (Title, Note);
        TextResult.Tone = IsWon ? "red" : "steel";
        foreach (var light in Lights) light.Tone = IsWon ? "gold" : "steel";
        foreach (var (image, hero) in new[] { ImageFirst }.Concat(ImageOthers).Zip(Best))
        {
            Show(image, hero.Look);
            if (!IsWon) image.Pixel *= Seated;
        }
        TeamReportItem.Fill(Told, (row, hero) => row.Bind(Ranking.IndexOf(hero) + 1, hero));
        Sums.SetActive(LevelTraits.Now.HasSides);
        (TextBlueFraction.Text, TextRedFraction.Text) = (SumOf(ETeam.Blue), SumOf(ETeam.Red));
        base.Init();
        AudioPoolManager.Instance.PlaySound(IsWon ? "snd/victory" : "snd/defeat");
    }

    protected abstract FinishReply? Read(ResponseMessage reply);

    /// <summary>How much of the new total this battle has made.</summary>
    protected virtual int ChangeOf(FinishReply finish) => Score;

    protected sealed override List<Reward> RewardsOf(ResponseMessage reply)
    {
        if (Read(reply) is not { } finish) return [];
        (total, change) = (finish.Fraction, ChangeOf(finish));
        return finish.Rewards;
    }

    /// <summary>Such a battle was paid at its door.</summary>
    protected override void Settle() { }

    /// <summary>From what the player had to what he has now; then he may go.</summary>
    protected void CountTotal(UIText text)
    {
        Tweens.Value(change, 0, CountTime, left =>
        {
            var rest = left == 0 ? "" : $" <color={(left > 0 ? "#B6F06A" : "#FF8F75")}>{left:+0;-0}</color>";
            text.Text = UIHelper.FormatNumber(total - left) + rest;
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

    private string SumOf(ETeam team) => $"{Ranking.Where(hero => hero.Team == team).Sum(static hero => hero.Fraction)}";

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
