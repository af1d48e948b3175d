namespace Client;

/// <summary>A small game is over: its points count, and the player may play once more. What it gives lies in the bag without a word.</summary>
public abstract class MiniGameResultWnd(EOpCode code, Func<int, int, RequestMessage> report) : ReportWnd(code)
{
    public UIText TextTitle = null!, TextTime = null!, TextBestScore = null!;
    public UIElement Root = null!, NewBest = null!, Stand = null!;
    public UIImage ImageHero = null!;

    private EventGame? game;
    private int score;

    public override void Init()
    {
        (game, score) = (EventGame.Of(LevelContext.StageId), (GameLevel.Instance as MiniGameLevel)?.Score ?? 0);
        this.Tone = Stand.Tone = TextTitle.Tone = game?.Event.Tone;
        TextTitle.Key = LevelContext.StageConfig?.Name ?? "";
        ImageHero.Load(GetFigure("cheer", Player.UserAttributes.HeroId));
        Root.SetActive(false);
        base.Init();
        AudioPoolManager.Instance.PlaySound("snd/victory");
    }

    protected override RequestMessage MakeReport() => report(LevelContext.StageId, score);

    protected override void Settle()
    {
        NewBest.SetActive(score > game!.BestScore);
        EventRules.CountScore(game.Record, game.Stage, score);
    }

    protected override void ShowInfo()
    {
        TextTime.Text = UIHelper.FormatNumber(score);
        TextBestScore.Text = LanguageManager.Instance.LanguageFormat("event.best", UIHelper.FormatNumber(game!.BestScore));
        Root.SetActive(true);
    }

    private void OnClickButtonBack() => GoHome();

    private void OnClickButtonRestart() => BattleEntry.Start(LevelContext.StageId);
}
