namespace Client;

/// <summary>What a small game shows while it is played: the points, the player's best run, and at first what there is to do.</summary>
/// <param name="learnt">From so many points on the player knows it.</param>
public abstract class MiniGameWnd(int learnt = 1) : WindowComponent
{
    /// <summary>What gives so much at once makes the number jump.</summary>
    private const int Jump = 5;

    private const float JumpSize = 1.25f, JumpTime = 0.2f;

    public UIText TextScore = null!, TextBestScore = null!, TextStart = null!;

    public override EWindowOrder OrderLayer => EWindowOrder.UI1;

    private MiniGameLevel? level;
    private int score;

    public override void Init()
    {
        base.Init();
        level = GameLevel.Instance as MiniGameLevel;
        if (level is not null) Follow(level);
    }

    public override void UnInit()
    {
        level?.ScoreChanged -= CheckScore;
        base.UnInit();
    }

    /// <summary>Shows how the game stands, and from now on all that changes.</summary>
    protected virtual void Follow(MiniGameLevel played)
    {
        TextStart.Key = $"stage.{LevelContext.StageId}.start";
        TextBestScore.Text = UIHelper.FormatNumber(EventGame.Of(LevelContext.StageId)?.BestScore ?? 0);
        CheckScore(played.Score);
        played.ScoreChanged += CheckScore;
    }

    protected virtual void ShowScore(int before, int now) => Write(now);

    protected void Write(int points) => TextScore.Text = UIHelper.FormatNumber(points);

    private void CheckScore(int total)
    {
        if (total >= score + Jump) Tweens.Scale(TextScore.Transform, 1, JumpTime).From(JumpSize).On(TweenClock.Unscaled);
        if (total >= learnt) TextStart.SetActive(false);
        ShowScore(score, total);
        score = total;
    }

    /// <summary>Away from what matters in this game.</summary>
    protected void MoveHint(Anchor anchor, float y) => (TextStart.Element.Anchor, TextStart.Element.At) = (anchor, new Vector2(0, y));

    private void OnClickButtonPause() => Window<FightPauseWnd>.OpenAsync();
}
