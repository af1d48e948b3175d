using static Client.EventPage;

namespace Client;

public sealed class NewYearWnd() : EventTabsWnd(GameEvents.NewYear, firstPage: Game, pages: [Game, Shop, Sign]);

public sealed class NewYearBackgroundWnd() : EventBackdropWnd(GameEvents.NewYear);

public sealed class NewYearSignWnd() : EventSignWnd(GameEvents.NewYear);

public sealed class NewYearMiniGameWnd() : EventGameWnd(EventGame.FireworkLines);

public sealed class NewYearShopWnd() : EventShopWnd(GameEvents.NewYear);

/// <summary>Firework lines: also shows how many lines are left and, in large figures, the points for the line that is being drawn.</summary>
public sealed class FightMiniNewYearWnd : MiniGameWnd
{
    private const float ScoreTime = 1, PreviewTime = 0.5f;

    public UIText TextMoves = null!, TextPreview = null!;

    private int preview;

    protected override void ListenTo(MiniGameLevel played)
    {
        base.ListenTo(played);
        TextMoves.SetActive(true);
        MoveHint(Anchor.Top, y: -864);
        var game = played.Game<ConnectGame>();
        TextMoves.Text = $"{game.MovesAvailable}";
        game.MovesChanged += OnElementsDespawned;
        game.Input.SelectionChanged += OnSelectionChanged;
    }

    public override void UnInit()
    {
        Tweens.Kill(TextScore);
        Tweens.Kill(TextPreview);
        base.UnInit();
    }

    protected override void ShowScore(int before, int now)
    {
        Tweens.Kill(TextScore);
        Tweens.Value(before, now, ScoreTime, Write).Id(TextScore);
    }

    private void OnElementsDespawned(int movesLeft)
    {
        TextMoves.Text = $"{movesLeft}";
        ShowPreview(points: 0);
    }

    /// <summary>Counts to the points for the line, from the number that is shown. That is 0 again as soon as a line has burst.</summary>
    private void OnSelectionChanged(int count)
    {
        Tweens.Kill(TextPreview);
        TextPreview.SetActive(count > 1);
        if (count > 1) Tweens.Value(preview, ConnectGame.PointsFor(count), PreviewTime, ShowPreview).Id(TextPreview);
    }

    private void ShowPreview(int points)
    {
        preview = points;
        TextPreview.Text = $"+{points}";
    }
}

public sealed class FightMiniNewYearResultWnd() : MiniGameResultWnd(
    EOpCode.RequestFinishNewYearLevelCmd, static (stage, score) => new FinishNewYearLevelRequest(stage, score, Protocol.ClientStamp));
