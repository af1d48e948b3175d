namespace Client;

/// <summary>Lies over a mini-game: shows the score, the player's best one and, at first, a hint on what to do.</summary>
/// <param name="hintScore">Score at which the hint disappears.</param>
public abstract class MiniGameWnd(int hintScore = 1) : WindowComponent
{
    /// <summary>Points that have to be won at once for the number to jump.</summary>
    private const int JumpPoints = 5;

    private const float JumpSize = 1.25f, JumpTime = 0.2f;

    public UIText TextScore = null!, TextBestScore = null!, TextStart = null!;

    public override EWindowOrder OrderLayer => EWindowOrder.UI1;

    private MiniGameLevel? level;
    private int score;

    public override void Init()
    {
        base.Init();
        level = GameLevel.Instance as MiniGameLevel;
        if (level is not null) ListenTo(level);
    }

    public override void UnInit()
    {
        level?.ScoreChanged -= CheckScore;
        base.UnInit();
    }

    /// <summary>Shows the score of a game, and every change of it from now on.</summary>
    protected virtual void ListenTo(MiniGameLevel played)
    {
        TextStart.Key = $"stage.{LevelContext.StageId}.start";
        TextBestScore.Text = UIHelper.FormatNumber(EventGame.Of(LevelContext.StageId)?.BestScore ?? 0);
        CheckScore(played.Score);
        played.ScoreChanged += CheckScore;
    }

    protected virtual void ShowScore(int before, int now) => Write(now);

    protected void Write(int points) => TextScore.Text = UIHelper.FormatNumber(points);

    /// <summary>Shows a new score. After a large gain the number jumps.</summary>
    private void CheckScore(int total)
    {
        if (total >= score + JumpPoints) Tweens.Scale(TextScore.Transform, 1, JumpTime).From(JumpSize).On(TweenClock.Unscaled);
        if (total >= hintScore) TextStart.SetActive(false);
        ShowScore(score, total);
        score = total;
    }

    /// <summary>Moves the hint to where it does not hide anything important of this game.</summary>
    protected void MoveHint(Anchor anchor, float y)
    {
        TextStart.Element.Anchor = anchor;
        TextStart.Element.At = new Vector2(0, y);
    }

    private void OnClickButtonPause() => Window<FightPauseWnd>.OpenAsync();
}
