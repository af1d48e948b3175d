namespace Client;

/// <summary>
/// The last twenty minutes of the old year. Each line through fireworks of one kind sends them up and takes a minute; at midnight all others
/// follow. It cannot be lost.
/// </summary>
public sealed class ConnectGame : MiniGame
{
    /// <summary>
    /// Seconds from one firework of a line to the next: long lines hurry. Three are heard one by one, of more every second one; at a pace between,
    /// now this one and now that would be silent.
    /// </summary>
    private const float Fuse = 0.06f, SharedFuse = 0.48f;

    private const float Breath = 0.12f, Midnight = 0.7f, Volley = 0.03f, LastLook = 1.1f;

    private GameGrid grid = null!;
    private FireworkShow show = null!;
    private TownClock clock = null!;
    private IEnumerator<float> round = null!;
    private float rest;

    /// <summary>Lines that are left, a minute each.</summary>
    public int MovesAvailable { get; private set; } = 20;

    public GameGridInput Input { get; private set; } = null!;

    /// <summary>Told with the moves that are left.</summary>
    public event Action<int>? MovesChanged;

    protected override void OnEnter()
    {
        grid = Scenes.First<GameGrid>()!;
        grid.SetUpGrid();
        (Input, show, clock) = (new GameGridInput(grid), new FireworkShow(grid), new TownClock(MovesAvailable));
        show.Prepare();
        round = Play();
    }

    public override void OnUpdate(float delta)
    {
        grid.OnUpdate(delta);
        show.OnUpdate(delta);
        clock.OnUpdate(delta);
        rest -= delta;
        if (rest <= 0 && round.MoveNext()) rest = round.Current;
    }

    /// <summary>Gives the seconds until it goes on, 0 for the next frame.</summary>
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
            yield return Breath;
            yield return grid.Fall();
            if (MovesAvailable > 0) yield return grid.Refill();
        }
        yield return Midnight;
        AudioPoolManager.Instance.PlaySound("snd/midnight");
        foreach (var element in grid.Elements)
        {
            if (!element.IsSpawned) continue;
            show.Launch(element);
            grid.Despawn(element);
            yield return Volley;
        }
        yield return LastLook;
        Level.Win();
    }

    private void Score(int count)
    {
        MovesAvailable--;
        Level.AddScore(count * (count - 1));
        MovesChanged?.Invoke(MovesAvailable);
        clock.Show(MovesAvailable);
    }
}
