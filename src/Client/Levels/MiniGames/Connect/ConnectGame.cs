namespace Client;

/// <summary>
/// Rules of the game, which is set in the last twenty minutes of the year. The player draws lines through fireworks of one kind and so sets them off. Each
/// line takes a minute, and at midnight all remaining fireworks go off. The game cannot be lost.
/// </summary>
public sealed class ConnectGame : MiniGame
{
    /// <summary>
    /// Each firework of a line follows the previous one after Fuse + SharedFuse / length² seconds. Since the same sound cannot start again at once, these
    /// values let every firework of three be heard, and every second one of a longer line; other values would leave irregular gaps.
    /// </summary>
    private const float Fuse = 0.06f, SharedFuse = 0.48f;

    /// <summary>Seconds: after a line, from the last line to midnight, between two fireworks at midnight, and after the last one.</summary>
    private const float LinePause = 0.12f, MidnightPause = 0.7f, VolleyInterval = 0.03f, EndPause = 1.1f;

    private GameGrid grid = null!;
    private FireworkShow show = null!;
    private TownClock clock = null!;
    private IEnumerator<float> steps = null!;
    private float waitTime;

    /// <summary>Number of lines that the player can still draw, one for each minute.</summary>
    public int MovesAvailable { get; private set; } = 20;

    public GameGridInput Input { get; private set; } = null!;

    /// <summary>Raised with the number of moves that are left.</summary>
    public event Action<int>? MovesChanged;

    /// <summary>Points for a line with this number of fireworks.</summary>
    public static int PointsFor(int count) => count * (count - 1);

    protected override void OnEnter()
    {
        grid = Scenes.First<GameGrid>()!;
        grid.SetUpGrid();
        Input = new GameGridInput(grid);
        show = new FireworkShow(grid);
        clock = new TownClock(MovesAvailable);
        show.Prepare();
        steps = Play();
    }

    public override void OnUpdate(float delta)
    {
        grid.OnUpdate(delta);
        show.OnUpdate(delta);
        clock.OnUpdate(delta);
        waitTime -= delta;
        if (waitTime <= 0 && steps.MoveNext()) waitTime = steps.Current;
    }

    /// <summary>Plays the whole game, one step at a time. Each step returns the seconds until the next one, 0 for the next frame.</summary>
    private IEnumerator<float> Play()
    {
        while (MovesAvailable > 0)
        {
            while (!Input.Choose()) yield return 0;
            var line = Input.SelectedElements;
            for (var i = 0; i < line.Count; i++)
            {
                show.Launch(line[i], i, line.Count);
                grid.Despawn(line[i]);
                yield return Fuse + SharedFuse / (line.Count * line.Count);
            }
            Score(line.Count);
            Input.Clear();
            yield return LinePause;
            yield return grid.Fall();
            if (MovesAvailable > 0) yield return grid.Refill();
        }
        yield return MidnightPause;
        AudioPoolManager.Instance.PlaySound("snd/midnight");
        foreach (var element in grid.Elements)
        {
            if (!element.IsSpawned) continue;
            show.Launch(element);
            grid.Despawn(element);
            yield return VolleyInterval;
        }
        yield return EndPause;
        Level.Win();
    }

    private void Score(int count)
    {
        MovesAvailable--;
        Level.AddScore(PointsFor(count));
        MovesChanged?.Invoke(MovesAvailable);
        clock.Show(MovesAvailable);
    }
}
