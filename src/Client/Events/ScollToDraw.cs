namespace Client;

/// <summary>A reel of prizes. It turns slowly until the first draw, and then stops with the drawn prize in its middle.</summary>
public sealed class ScollToDraw : UIView
{
    /// <summary>Speed in cells a second, at the start of a draw and shortly before the reel stops.</summary>
    private const float FirstSpeed = 15, LastSpeed = 5;
    private const float SlowingTime = 3, TickTime = 0.2f, CellHeight = 200;

    /// <summary>Position in the middle of the reel, in cells from the top.</summary>
    private const int Middle = 6;

    public RewardItem RewardItem = null!;

    /// <summary>Current speed, in cells a second.</summary>
    public float AniMoveSpeed = 3;

    private readonly List<RewardItem> cells = [];

    /// <summary>Number of cells by which the reel has turned.</summary>
    private float turned;
    private int target;

    /// <summary>Whether the reel has its last speed, and stops as soon as the drawn prize reaches the middle.</summary>
    private bool mayStop;
    private bool hasStopped;
    private Action? whenStopped;

    public void Bind(IReadOnlyList<PrizeConfig> prizes)
    {
        cells.Clear();
        RewardItem.Fill(prizes, (cell, prize) =>
        {
            cell.Reward = new Reward(prize.Reward!);
            cells.Add(cell);
        });
        turned = RandomUtil.Range(0, cells.Count);
        PlaceCells();
    }

    /// <param name="cell">Index of the drawn prize.</param>
    /// <param name="whenStopped">Called when the reel has stopped.</param>
    public void DrawFun(int cell, Action whenStopped)
    {
        Tweens.Kill(this);
        target = cell;
        this.whenStopped = whenStopped;
        mayStop = false;
        hasStopped = false;
        Tweens.Value(FirstSpeed, LastSpeed, SlowingTime, speed => AniMoveSpeed = speed)
            .Ease(Ease.OutSine).On(TweenClock.Unscaled).Id(this).OnDone(() => mayStop = true);
        Tweens.Call(TickTime, static () => AudioPoolManager.Instance.PlaySound("snd/wheel"))
            .Loops((int)(SlowingTime / TickTime)).On(TweenClock.Unscaled).Id(this);
    }

    protected override void WhenFrame(float delta)
    {
        if (hasStopped || cells.Count == 0) return;
        var distance = AniMoveSpeed * Clock.UnscaledDelta;
        var distanceToTarget = (Middle - PositionOf(target) + cells.Count) % cells.Count;
        hasStopped = mayStop && distanceToTarget <= distance;
        turned = (turned + (hasStopped ? distanceToTarget : distance)) % cells.Count;
        PlaceCells();
        if (hasStopped) OneShot.Run(ref whenStopped);
    }

    protected override void WhenDestroyed() => Tweens.Kill(this);

    /// <summary>Position of a cell on the reel, in cells from the top.</summary>
    private float PositionOf(int cell) => (cell + turned) % cells.Count;

    private void PlaceCells()
    {
        for (var i = 0; i < cells.Count; i++) cells[i].Element.At = new Vector2(0, CellHeight * (Middle - PositionOf(i)));
    }
}
