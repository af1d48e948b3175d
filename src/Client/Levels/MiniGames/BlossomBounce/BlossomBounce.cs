namespace Client;

/// <summary>Rules of the game. On every beat the bud has to land on a blossom. A star makes the song faster, and a miss ends the run.</summary>
public sealed class BlossomBounce : MiniGame
{
    /// <summary>Greatest distance from a blossom's middle, in units, at which the bud lands at all.</summary>
    public const float Reach = 1.35f;

    /// <summary>Greatest distance from a blossom's middle, in units, at which the bud hits its heart.</summary>
    private const float HeartRadius = 0.45f;

    /// <summary>Units that are added to <see cref="Reach"/> for the first leap of a run, and beats in which this bonus shrinks to nothing.</summary>
    private const float FirstReachBonus = 0.5f, FirstReachBeats = 32;

    private const int Points = 2, HeartPoints = 10, StarPoints = 500;

    /// <summary>Speed of the song that each star adds; 1 is its own tempo.</summary>
    private const float StarSpeed = 0.2f;

    /// <summary>Seconds after a miss: until the song has faded out, and until the game ends or offers to go on.</summary>
    private const float SongEnd = 0.6f, EndDelay = 1.2f;

    /// <summary>Streaks of wind a second when the song plays at twice its speed.</summary>
    private const float Wind = 130;

    /// <summary>Height of a leap in units above which the camera rises with the bud.</summary>
    private const float HighLeap = 2.6f;

    private enum GameState
    {
        Menu,
        Gameplay,
        Lost,
    }

    private GameState state;
    private Song song = null!;
    private BlossomWay path = null!;
    private BounceBall ball = null!;
    private BrookBanks banks = null!;
    private Transform cameraTarget = null!;
    private ParticleEmitter wind = null!;

    /// <summary>Beat on which the run began, and number of hits in the heart of a blossom in a row.</summary>
    private int startBeat, hearts;
    private float timeSinceMiss;
    private bool hasSplashed;

    /// <summary>Whether the game waits for the tap that starts the run.</summary>
    public bool IsWaiting => state == GameState.Menu;

    protected override void OnEnter()
    {
        var songs = Scenes.RootObjects.Select(sceneObject => sceneObject.Get<Song>()).OfType<Song>().ToArray();
        song = RandomUtil.PickAny(songs);
        path = Scenes.First<BlossomWay>()!;
        ball = Scenes.First<BounceBall>()!;
        banks = Scenes.First<BrookBanks>()!;
        cameraTarget = Scenes.Named("View")!.Transform;
        wind = cameraTarget.Find("Wind")!.Get<ParticleEmitter>()!;
        var air = cameraTarget.Find("Air")!;
        air.Child(RandomUtil.Range(0, air.ChildCount)).Object.Active = true;
        path.Begin(song);
        CameraManager.Instance.SetSpringDayCameraTarget(cameraTarget);
    }

    /// <summary>Puts everything in its place before the first frame is seen.</summary>
    public override void OnStart() => OnUpdate(delta: 0);

    public override void OnUpdate(float delta)
    {
        if (state == GameState.Menu) Wait();
        // Not "else if": in the frame in which a run starts the bud already leaps, and in that of a miss it already falls.
        if (state == GameState.Gameplay) Play();
        if (state == GameState.Lost) Sink(delta);
        path.Float();
        MoveCamera(delta);
        banks.Pass(cameraTarget.Position.Z, song.Beat, MathF.Min(1, (float)hearts / Notes.Length));
    }

    public override void OnRevive()
    {
        state = GameState.Menu;
        hearts = 0;
        song.Seek(path.Last.Beat);
        path.Float();
        ball.Recover(path.Last);
    }

    private void Wait()
    {
        ball.Stand(path.Last);
        if (!BounceBall.IsTapped) return;
        state = GameState.Gameplay;
        startBeat = path.Last.Beat;
        song.Play();
        UpdateWind();
    }

    private void Play()
    {
        song.Advance();
        ball.Steer();
        // The bud lands in the frame that is nearest to the beat, so up to half a frame early.
        if (song.Beat + song.Step / 2 >= path.Next.Beat) Land(path.Next);
        if (state == GameState.Gameplay) ball.Leap(song.Beat, path.Last.Beat, path.Next.Beat);
    }

    private void Land(Blossom blossom)
    {
        var distance = MathF.Abs(ball.X - blossom.X);
        if (distance > Reach + FirstReachBonus * MathF.Max(0, 1 - (blossom.Beat - startBeat) / FirstReachBeats))
        {
            Lose();
            return;
        }
        var isHeart = distance <= HeartRadius;
        path.Pass();
        if (blossom.HasStar) TakeStar(blossom);
        blossom.Open();
        hearts = isHeart ? hearts + 1 : 0;
        ball.Land(hearts);
        AudioPoolManager.Instance.PlaySound(isHeart ? Notes[Math.Min(hearts, Notes.Length) - 1] : "snd/bounce");
        Show(isHeart ? "fx/brook/heart" : "fx/brook/land", blossom.Transform.Position);
        Level.AddScore(isHeart ? HeartPoints : Points);
    }

    private void TakeStar(Blossom blossom)
    {
        song.Speed += StarSpeed;
        UpdateWind();
        AudioPoolManager.Instance.PlaySound("snd/spring-star");
        Show("fx/brook/star", blossom.Transform.Position + Vector3.UnitY);
        Level.AddScore(StarPoints);
    }

    private void Lose()
    {
        state = GameState.Lost;
        timeSinceMiss = 0;
        hasSplashed = false;
        wind.Rate = 0;
    }

    private void UpdateWind()
    {
        wind.Rate = Wind * (song.Speed - 1);
        wind.Play();
    }

    private void Sink(float delta)
    {
        if (!ball.Fall(delta, song.Step) && !hasSplashed)
        {
            hasSplashed = true;
            AudioPoolManager.Instance.PlaySound("snd/splash");
            Show("fx/brook/splash", ball.Position with { Y = 0 });
        }
        if (timeSinceMiss >= EndDelay) return;
        timeSinceMiss += delta;
        song.FadeOut(Num.Clamp01(timeSinceMiss / SongEnd));
        if (timeSinceMiss >= EndDelay) Fail();
    }

    private void MoveCamera(float delta)
    {
        var share = 1 - MathF.Exp(-6 * delta);
        var goal = new Vector3(ball.X * 0.3f, MathF.Max(0, ball.Position.Y - HighLeap) * 0.4f, ball.Position.Z);
        var next = Vector3.Lerp(cameraTarget.Position, goal, share);
        cameraTarget.Position = state == GameState.Menu ? next : next with { Z = goal.Z };
    }

    private static void Show(string effect, Vector3 position) =>
        FxPoolManager.Instance.Despawn(FxPoolManager.Instance.Spawn(effect, position, Quaternion.Identity), delay: 2);
}
