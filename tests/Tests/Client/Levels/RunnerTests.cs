/*
 * Plays the runner's game frame by frame and checks score, speed, obstacles, edges, falls and
 * pauses. Each test sets up the scene with Open, or with Begin, which also starts the run, and
 * then moves time on with Host.Step. Run, FallOver and Play repeat that step until the level's
 * time or the runner's health reaches a limit. The runner moves towards -z, so progress shows as a
 * falling Z. Play steers by FindFreePath, which searches the obstacles ahead for the cheapest way.
 */
using Client;
using Content;
using Data;
using Engine;
using Server;
using Xunit;

namespace Tests;

/// <summary>The runner's game in the avenue, without a display.</summary>
public sealed class RunnerTests : IDisposable
{
    private const int Stage = StageIds.Runner;
    private const float Frame = 1 / 60f;

    private readonly TestTables tables = TestTables.OfTheGame();

    /// <summary>
    /// Looked up at every access, because a test may call Begin several times, and a stored
    /// reference would belong to the previous run.
    /// </summary>
    private static GameMiniValentinesDayLevel Level => Scenes.First<GameMiniValentinesDayLevel>()!;

    private static Runner Runner => Scenes.First<Runner>()!;

    public void Dispose()
    {
        StageRun.Clear();
        tables.Dispose();
    }

    [Fact]
    public void The_far_end_of_the_avenue_is_hidden_before_the_run()
    {
        Open(1);
        Assert.False(Scenes.First<EnvironmentController>()!.Rows.GetAll<ModelRenderer>()[^1].Object.Active);
    }

    [Fact]
    public void Each_tenth_of_a_second_gives_a_point_except_in_a_pause()
    {
        Begin(1);
        Runner.Health = int.MaxValue;
        Run(10);
        // Ten seconds are worth 100 points, but the last tenth may not have been counted yet when
        // Run stops.
        Assert.InRange(Level.Score, 99, 100);
        var before = Level.Score;
        Level.SetPaused(true);
        for (var i = 0; i < 60; i++) Host.Step(Frame);
        Assert.Equal(before, Level.Score);
    }

    [Fact]
    public void The_runner_keeps_his_speed_and_the_obstacles_reach_their_highest_density()
    {
        Begin(1);
        Runner.Health = int.MaxValue;
        Run(45);
        // The tolerance is the distance he covers in a tenth of a second, or six frames.
        Assert.Equal(-45 * Runner.VerticalSpeed, Runner.Position.Z, Runner.VerticalSpeed / 10);
        Assert.Equal(1, Scenes.First<Spawner>()!.Density);
    }

    /// <summary>Otherwise the game would be easier on a slow machine, and the best scores were not comparable.</summary>
    [Fact]
    public void There_are_as_many_obstacles_at_every_frame_rate()
    {
        int[] counts = [.. new[] { 10, 30, 60, 144 }.Select(CountObstacles)];
        Assert.InRange(counts.Max() - counts.Min(), 0, 3);

        static int CountObstacles(int framesPerSecond)
        {
            Begin(1);
            Runner.Health = int.MaxValue;
            // The pool uses its obstacles again, so one object can appear at several places.
            // Together with its Z it counts once per appearance, as long as it does not move along
            // the avenue.
            var obstacles = new HashSet<(Obstacle, float)>();
            while (Level.GetElapsedTime() < 40)
            {
                Host.Step(1f / framesPerSecond);
                foreach (var obstacle in Scenes.First<ObstacleSpawnSystem>()!.Pool.Where(obstacle => obstacle.Object.Active))
                    obstacles.Add((obstacle, obstacle.Transform.Position.Z));
            }
            return obstacles.Count;
        }
    }

    [Theory]
    [InlineData(1)]
    [InlineData(-1)]
    public void The_runner_cannot_leave_the_avenue(int side)
    {
        Begin(1);
        Runner.Health = int.MaxValue;
        BattleInputState.Instance.SetMove(new Vector2(side, 0));
        Run(3);
        // The camera looks towards -z, so its right is -x.
        Assert.Equal(-side * Runner.Lane, Runner.Position.X);
    }

    [Fact]
    public void A_fall_ends_the_run_once()
    {
        Begin(1);
        FallOver();
        var before = Level.Score;
        // FallOver returns while the state is still Gameing. These three seconds let the level
        // reach its end, and the score must not grow meanwhile.
        Run(Level.GetElapsedTime() + 3);
        Assert.Equal((ELevelState.End, ELevelResult.Lose, before), (Level.State, LevelContext.Result, Level.Score));
        Assert.Equal(1, SoundMixer.Main[SoundMixer.Speed]);
    }

    /// <summary>A new frame rate counts from the next battle on.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Camera_shake_can_be_switched_off_in_a_pause_and_a_new_frame_rate_counts_from_the_next_battle(bool shakes)
    {
        Begin(1);
        Level.SetPaused(true);
        GameSettings.SetFrameRateLevel(1);
        GameSettings.SetCameraShake(shakes);
        Level.SetPaused(false);
        FallOver();
        Host.Step(Frame);
        Assert.Equal((60, shakes), (Device.TargetFrameRate, Scenes.Named("Eye")!.Transform.Position.Y != 0));
        Level.Object.Destroy();
        Host.Step(Frame);
        Assert.Equal(30, Device.TargetFrameRate);
    }

    /// <summary>Until the player holds the stick again, the hero would run without being steered. A second pause in this moment begins it anew.</summary>
    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    public void After_a_pause_the_runner_waits_for_a_moment(int pauses)
    {
        Begin(1);
        var before = Runner.Position.Z;
        // The wait lasts between 30 and 60 frames. With two pauses, the second check comes 60
        // frames after the first Resume, so it holds only if the wait has begun anew.
        for (; pauses > 0; pauses--)
        {
            Level.SetPaused(true);
            Level.Resume();
            for (var i = 0; i < 30; i++) Host.Step(Frame);
            Assert.Equal(before, Runner.Position.Z);
        }
        for (var i = 0; i < 30; i++) Host.Step(Frame);
        Assert.True(Runner.Position.Z < before);
    }

    /// <summary>However dense the obstacles become, there is nearly always a way through.</summary>
    [Fact]
    public void A_player_who_looks_far_ahead_can_run_for_a_minute() => Assert.Contains(60, Enumerable.Range(1, 3).Select(seed => (int)Play(seed)));

    /// <summary>
    /// Returns the level time reached. A run without a fall stops at the first frame from 60
    /// seconds on, which the caller cuts to 60; a fall at 59.9 gives 59. One of the three seeds has
    /// to get through.
    /// </summary>
    private static float Play(int seed)
    {
        Begin(seed);
        for (var frame = 0; Level.GetElapsedTime() < 60 && Runner.Health > 0; frame++)
        {
            // A positive stick leads towards -x, hence position minus target: from X = 1 to a path
            // at 0.4 the stick is 0.6.
            if (frame % 3 == 0) BattleInputState.Instance.SetMove(new Vector2(Math.Clamp(Runner.Position.X - FindFreePath(), -1, 1), 0));
            Host.Step(Frame);
        }
        return Level.GetElapsedTime();
    }

    /// <summary>Searches the visible avenue for the path with the fewest obstacles. Returns where it leads in a few steps.</summary>
    private static float FindFreePath()
    {
        // The grid reaches 36 * 1.25 = 45 units ahead and 16 * 0.2 = 3.2 to either side. The row
        // behind the last slice stays zero and ends the summing below.
        const int slices = 36, cells = 33, steps = 3, reach = 2;
        const float depth = 1.25f, width = 0.2f;
        var costs = new float[slices + 2, cells];
        foreach (var obstacle in Scenes.First<ObstacleSpawnSystem>()!.Pool.Where(obstacle => !obstacle.IsPassed))
        {
            // Only slices close to the obstacle are charged: one that lies 10 units ahead has
            // nearest = 8 and affects slices 7 to 10.
            var nearest = (int)((Runner.Position.Z - obstacle.Transform.Position.Z) / depth);
            for (var slice = Math.Max(1, nearest - 1); slice <= Math.Min(slices, nearest + 2); slice++)
            {
                for (var cell = 0; cell < cells; cell++)
                {
                    var gap = obstacle.DistanceTo(new Vector3((cell - cells / 2) * width, 0, Runner.Position.Z - slice * depth), Runner.Radius);
                    // A hit costs 100. A narrow miss costs little, such as 0.4 for a gap of 0.3,
                    // so the path keeps its distance where it can but squeezes through rather than
                    // collide.
                    costs[slice, cell] += gap < 0.1f ? 100 : gap < 0.7f ? 0.7f - gap : 0;
                }
            }
        }
        // Must go from far to near: each cell adds the cheapest total it can reach in the next
        // slice, which has to be complete by then. Afterwards a cell holds the cost of the best
        // path from there to the far end.
        for (var slice = slices; slice > 0; slice--)
        {
            for (var cell = 0; cell < cells; cell++) costs[slice, cell] += costs[slice + 1, Next(slice + 1, cell)];
        }
        var targetCell = Math.Clamp((int)MathF.Round(Runner.Position.X / width) + cells / 2, 0, cells - 1);
        // Follows that path for three slices, so the target is at most 3 * 2 * 0.2 = 1.2 away from
        // the starting cell.
        for (var slice = 1; slice <= steps; slice++) targetCell = Next(slice, targetCell);
        return (targetCell - cells / 2) * width;

        int Next(int slice, int cell)
        {
            // Starting with the same cell and replacing it only by a cheaper one keeps the runner
            // straight when costs are equal.
            var best = cell;
            for (var neighbour = Math.Max(0, cell - reach); neighbour <= Math.Min(cells - 1, cell + reach); neighbour++)
            {
                if (costs[slice, neighbour] < costs[slice, best]) best = neighbour;
            }
            return best;
        }
    }

    /// <summary>
    /// The argument is a point in level time, not a duration. The loop ends only if the level's
    /// time moves on, so it is not for use in a pause.
    /// </summary>
    private static void Run(float levelTime)
    {
        while (Level.GetElapsedTime() < levelTime) Host.Step(Frame);
    }

    private static void FallOver()
    {
        // The next hit is now the last. If none comes within 60 seconds, the assertion below fails
        // instead of the loop running on.
        Runner.Health = 1;
        for (var end = Level.GetElapsedTime() + 60; Runner.Health > 0 && Level.GetElapsedTime() < end;) Host.Step(Frame);
        Assert.Equal((0, ELevelState.Gameing), (Runner.Health, Level.State));
    }

    private static void Begin(int seed)
    {
        Open(seed);
        Level.StartGame();
    }

    private static void Open(int seed)
    {
        StageRun.Clear();
        TestContent.Use();
        TemplateReader.Register(typeof(Runner).Assembly);
        CameraManager.Instance.Init();
        AudioPoolManager.Instance.IsSoundMuted = true;
        // Seeded before the scene and the level are made, so that what they draw at the start
        // depends on it too. The player has a generator of his own and does not vary with the
        // seed.
        Rand.Seed(seed);
        PlayerManager.Instance.SetPlayerData(PlayerFactory.Make(1, "", false, new Rand(1)).Player);
        LevelContext.Open(Stage, Stage);
        Build();
        LevelKinds.Create(ELevelType.MiniGameValentinesDay);
        Host.Step(Frame);
    }

    /// <summary>Loads the avenue without its decoration.</summary>
    private static void Build()
    {
        const string file = "mini_runner.xml";
        var findCell = TemplateReader.FindCell;
        // Every cell becomes a bare object. It keeps a ModelRenderer because the rows of the
        // avenue are examined through theirs. The reader is static, so the former function is put
        // back after loading.
        TemplateReader.FindCell = name => TemplateReader.Read(name, "<Object><ModelRenderer/></Object>").Template;
        Scenes.Load(TemplateReader.Read(file, File.ReadAllText(Project.FullPath($"src/Content/Scenes/{file}"))).Template);
        TemplateReader.FindCell = findCell;
    }
}
