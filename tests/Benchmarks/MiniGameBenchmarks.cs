/*
 * Plays five mini-games without a person and reports the worst median frame among them, in
 * triangles and in allocated bytes. Watch opens a stage, lets the action from Players act before
 * each frame, throws the warm-up frames away and takes medians over the rest. Both benchmarks read
 * the same Lazy, so the games are played once, and running a benchmark again returns the same
 * figure.
 */
using Client;
using Content;
using Data;
using Desktop;
using Engine;

namespace Benchmarks;

/// <summary>Measures the mini-games of the events. They are played by code that never loses.</summary>
public static class MiniGameBenchmarks
{
    /// <summary>
    /// In game time, the 2400 warm-up frames are 40 seconds and the 600 measured ones 10 seconds.
    /// </summary>
    private const float Frame = 1 / 60f;

    /// <summary>Number of frames until everything has appeared once, and of the frames after them that are measured.</summary>
    private const int WarmUpFrames = 2400, MeasuredFrames = 600;

    /// <summary>
    /// Each action runs before every frame, also during the warm-up, so it has to bear being
    /// repeated. An empty one means that the game is only watched.
    /// </summary>
    private static readonly Dictionary<int, Action> Players = new()
    {
        [StageIds.FireworkLines] = static () => { },
        [StageIds.CakeTower] = StackLayers,
        [StageIds.BladeToss] = static () => Level.Object.GetOrAdd<BladeTossBot>().Game = Level.Game<BladeTossGame>(),
        [StageIds.BlossomBounce] = FollowBlossoms,
        [StageIds.Runner] = static () => Scenes.First<Runner>()!.Health = int.MaxValue,
    };

    /// <summary>The highest values among all mini-games.</summary>
    private static readonly Lazy<(double Triangles, double Bytes)> Worst = new(() =>
    {
        // ToArray keeps the results. Without it, each Max would play all the games again. The two
        // maxima are taken apart and may come from different games.
        var results = Players.Select(player => Watch(player.Key, player.Value)).ToArray();
        return (results.Max(result => result.Triangles), results.Max(result => result.Bytes));
    });

    public static Benchmark[] All =>
    [
        new("Mini-games-triangles", "k", 240, static () => Worst.Value.Triangles / 1000),
        new("Mini-games-allocation", "B", 0, static () => Worst.Value.Bytes),
    ];

    private static MiniGameLevel Level => (MiniGameLevel)GameLevel.Instance!;

    /// <summary>Plays a mini-game and returns the medians over its frames.</summary>
    private static (double Triangles, double Bytes) Watch(int stage, Action play)
    {
        Open(stage);
        var triangles = new double[MeasuredFrames];
        var bytes = new double[MeasuredFrames];
        for (var frame = -WarmUpFrames; frame < MeasuredFrames; frame++)
        {
            // Runs before the bytes are read, so what the playing code allocates is not charged to
            // the game.
            play();
            var before = GC.GetAllocatedBytesForCurrentThread();
            Host.Step(Frame);
            if (frame < 0) continue;
            bytes[frame] = GC.GetAllocatedBytesForCurrentThread() - before;
            triangles[frame] = ViewBenchmarks.Triangles();
        }
        Array.Sort(triangles);
        Array.Sort(bytes);
        // Index 300 of 600 sorted values. Up to 299 frames may allocate and the result is still 0.
        return (triangles[MeasuredFrames / 2], bytes[MeasuredFrames / 2]);
    }

    private static void Open(int stage)
    {
        Device.ScreenSize = new Vector2(720, 1280);
        BattleBenchmarks.Prepare(null);
        Host.Headless = false;
        ContentStore.Folder = Project.FullPath("content");
        ContentStore.Open();
        Rand.Seed(1);
        AudioPoolManager.Instance.IsSoundMuted = true;
        PlayerManager.Instance.SetPlayerData(new PlayerData { UserId = 1, UserAttributes = new UserAttributes { HeroId = HeroIds.Ember, Level = 20 } });
        // Has to come before SetupConfig is read for the scene and for the kind of level.
        LevelContext.Open(stage, stage);
        ContentStore.LoadScene(LevelContext.SetupConfig!.SceneAddress).WaitNow();
        WindowManager.Init();
        CameraManager.Instance.Init();
        LevelKinds.Create((ELevelType)LevelContext.SetupConfig.LevelType);
        Host.Step(Frame);
        Level.StartGame();
    }

    /// <summary>
    /// Holds the key while the aim is within 0.3 of the middle and releases it otherwise: 0.2
    /// presses, 0.5 or no aim releases.
    /// </summary>
    private static void StackLayers() => Device.ReportKey(Key.Space, Level.Game<CakeTower>().Aim is { } aim && MathF.Abs(aim) < 0.3f);

    /// <summary>Moves the mouse towards the next blossom, a part of the distance in each frame.</summary>
    private static void FollowBlossoms()
    {
        var ball = Scenes.First<BounceBall>()!;
        var camera = SceneCamera.Main!;
        // Projects two points one unit apart. With 50 pixels per unit, a blossom 2 units to the
        // right moves the pointer by 2 * 0.3 * 50 = 30 pixels.
        var pixelsPerUnit = camera.WorldToScreen(ball.Position + Vector3.UnitX).X - camera.WorldToScreen(ball.Position).X;
        var pointer = Device.Pointers.Length > 0 ? Device.Pointers[0].Position : Device.ScreenSize / 2;
        var distance = Scenes.First<BlossomWay>()!.Next.X - ball.X;
        Device.ReportPointer(Pointer.Mouse, pointer with { X = pointer.X + distance * 0.3f * pixelsPerUnit }, true);
    }
}
