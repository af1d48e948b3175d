namespace Client;

/// <summary>The result of a mini-game, which can be played again from here. Only a new best score is celebrated. Rewards are not shown.</summary>
/// <param name="code">Code of the request that reports the result.</param>
/// <param name="report">Makes that request from the number of the stage and the score.</param>
public abstract class MiniGameResultWnd(EOpCode code, Func<int, int, RequestMessage> report) : BattleResultWnd(code)
{
    public UIText TextTitle = null!, TextTime = null!, TextBestScore = null!;
    public UIElement Root = null!, NewBest = null!, Rays = null!, Confetti = null!, Stand = null!;
    public UIImage ImageHero = null!;

    private EventGame? game;
    private EventActivityData? record;
    private int score;

    public override void Init()
    {
        game = EventGame.Of(LevelContext.StageId);
        record = game?.Record;
        score = (GameLevel.Instance as MiniGameLevel)?.Score ?? 0;
        this.Tone = Stand.Tone = TextTitle.Tone = game?.Event.Tone;
        TextTitle.Key = LevelContext.StageConfig?.Name ?? "";
        ImageHero.Load(GetFigure("cheer", Player.UserAttributes.HeroId));
        Root.SetActive(false);
        var isBest = score > game?.BestScore;
        foreach (var effect in (ReadOnlySpan<UIElement>)[NewBest, Rays, Confetti]) effect.SetActive(isBest);
        base.Init();
        if (isBest) AudioPoolManager.Instance.PlaySound("snd/victory");
    }

    protected override RequestMessage MakeReport() => report(LevelContext.StageId, score);

    /// <summary>Counts the score. Mini-games cost nothing.</summary>
    protected override void ApplyOtherChanges(PlayerData player) => EventRules.CountScore(record!, game!.Stage, score);

    protected override void ShowInfo()
    {
        // In spite of its name, this text is for the score.
        TextTime.Text = UIHelper.FormatNumber(score);
        TextBestScore.Text = LanguageManager.Instance.LanguageFormat("event.best", UIHelper.FormatNumber(game!.BestScore));
        Root.SetActive(true);
    }

    private void OnClickButtonBack() => GoHome();

    private void OnClickButtonRestart()
    {
        if (game!.Event.IsOpen) BattleEntry.Start(LevelContext.StageId);
        else Tip(Refusal.Closed);
    }
}
