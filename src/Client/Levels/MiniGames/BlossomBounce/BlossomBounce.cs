namespace Client;

/// <summary>Rules of the game. On every beat the bud has to land on a blossom. A star makes the song faster, and a miss ends the run.</summary>
public sealed class BlossomBounce : MiniGame
{
    /// <summary>Greatest distance from a blossom's middle, in units: to land at all, and to hit its heart.</summary>
    private const float Reach = 1.35f, Heart = 0.45f;

    /// <summary>Units that are added to <see cref="Reach"/> for the first leap of a run, and beats in which this bonus shrinks to nothing.</summary>
    private const float FirstReachBonus = 0.5f, FirstReachBeats = 32;

    private const int Points = 2, HeartPoints = 10, StarPoints = 500;

    private const float StarSpeed = 0.2f;

    /// <summary>Seconds after a miss: until the song has faded out, and until the game ends or offers to go on.</summary>
    private const float SongEnd = 0.6f, EndDelay = 1.2f;

    /// <summary>Streaks of wind a second when the song plays at twice its speed.</summary>
    private const float Wind = 130;

    /// <summary>Height of a leap in units from which on the camera rises with the bud.</summary>
    private const float HighLeap = 2.6f;

    private enum GameState
    {
        Menu,
        Gameplay,
        Lost,
    }

    private GameState state;
    private Song song = null!;
    private BlossomWay way = null!;
    private BounceBall ball = null!;
    private BrookBanks banks = null!;
    private Transform view = null!;
    private ParticleEmitter wind = null!;
    private int start, hearts;
    private float lostFor;
    private bool isWet;

    /// <summary>Whether the game waits for the tap that starts the run.</summary>
    public bool IsWaiting => state == GameState.Menu;

    protected override void OnEnter()
    {
        var songs = Scenes.RootObjects.Select(sceneObject => sceneObject.Get<Song>()).OfType<Song>().ToArray();
        song = RandomUtil.PickAny(songs);
        way = Scenes.First<BlossomWay>()!;
        ball = Scenes.First<BounceBall>()!;
        banks = Scenes.First<BrookBanks>()!;
        view = Scenes.Named("View")!.Transform;
        wind = view.Find("Wind")!.Get<ParticleEmitter>()!;
        var air = view.Find("Air")!;
        air.Child(RandomUtil.Range(0, air.ChildCount)).Object.Active = true;
        way.Begin(song);
        CameraManager.Instance.SetSpringDayCameraTarget(view);
    }

    /// <summary>Puts everything in its place before the first frame is seen.</summary>
    public override void OnStart() => OnUpdate(0);

    public override void OnUpdate(float delta)
    {
        if (state == GameState.Menu) Wait();
        // Not "else if": in the frame in which a run starts the bud already leaps, and in that of a miss it already falls.
        if (state == GameState.Gameplay) Play();
        if (state == GameState.Lost) Sink(delta);
        way.Float();
        Look(delta);
        banks.Pass(view.Position.Z, song.Beat, MathF.Min(1, (float)hearts / Notes.Length));
    }

    public override void OnRevive()
    {
        state = GameState.Menu;
        hearts = 0;
        song.Seek(way.Last.Beat);
        way.Float();
        ball.Recover(way.Last);
    }

    private void Wait()
    {
        ball.Stand(way.Last);
        if (!BounceBall.IsCalled) return;
        state = GameState.Gameplay;
        start = way.Last.Beat;
        song.Play();
        Blow();
    }

    private void Play()
    {
        song.Advance();
        ball.Steer();
        // The bud lands in the frame that is nearest to the beat, so up to half a frame early.
        if (song.Beat + song.Step / 2 >= way.Next.Beat) Land(way.Next);
        if (state == GameState.Gameplay) ball.Leap(song.Beat, way.Last.Beat, way.Next.Beat);
    }

    private void Land(Blossom blossom)
    {
        var miss = MathF.Abs(ball.X - blossom.X);
        if (miss > Reach + FirstReachBonus * MathF.Max(0, 1 - (blossom.Beat - start) / FirstReachBeats))
        {
            Lose();
            return;
        }
        var isHeart = miss <= Heart;
        way.Pass();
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
        Blow();
        AudioPoolManager.Instance.PlaySound("snd/spring-star");
        Show("fx/brook/star", blossom.Transform.Position + Vector3.UnitY);
        Level.AddScore(StarPoints);
    }

    private void Lose()
    {
        state = GameState.Lost;
        lostFor = 0;
        isWet = false;
        wind.Rate = 0;
    }

    private void Blow()
    {
        wind.Rate = Wind * (song.Speed - 1);
        wind.Play();
    }

    private void Sink(float delta)
    {
        if (!ball.Fall(delta, song.Step) && !isWet)
        {
            isWet = true;
            AudioPoolManager.Instance.PlaySound("snd/splash");
            Show("fx/brook/splash", ball.Position with { Y = 0 });
        }
        if (lostFor >= EndDelay) return;
        lostFor += delta;
        song.FadeOut(Num.Clamp01(lostFor / SongEnd));
        if (lostFor >= EndDelay) Fail();
    }

    private void Look(float delta)
    {
        var ease = 1 - MathF.Exp(-6 * delta);
        var goal = new Vector3(ball.X * 0.3f, MathF.Max(0, ball.Position.Y - HighLeap) * 0.4f, ball.Position.Z);
        var next = Vector3.Lerp(view.Position, goal, ease);
        view.Position = state == GameState.Menu ? next : next with { Z = goal.Z };
    }

    private static void Show(string effect, Vector3 position) =>
        FxPoolManager.Instance.Despawn(FxPoolManager.Instance.Spawn(effect, position, Quaternion.Identity), 2);
}
