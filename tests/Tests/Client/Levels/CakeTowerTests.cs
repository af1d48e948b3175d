using Client;
using Content;
using Data;
using Engine;
using Xunit;

namespace Tests;

/// <summary>The cake tower, built by a player who drops each layer where the test wants it.</summary>
public sealed class CakeTowerTests : IDisposable
{
    private const int Stage = StageIds.CakeTower;
    private const float Frame = 1 / 60f, Accuracy = 0.1f;

    private readonly TestTables tables = TestTables.OfTheGame();
    private readonly List<int> lives = [];
    private GameMiniStackTumbleLevel level = null!;

    private CakeTower Game => level.Game<CakeTower>();

    public void Dispose()
    {
        AudioPoolManager.Instance.IsSoundMuted = false;
        ScenePools.Clear();
        Host.Reset();
        tables.Dispose();
    }

    [Fact]
    public void Perfect_layers_give_five_points_except_for_the_first_one()
    {
        Open();
        DropUntil(() => Game.Layers == 8, 0);
        Assert.Equal(35, level.Score);
        Assert.Empty(lives);
    }

    [Fact]
    public void A_lost_layer_takes_along_the_one_below_if_it_hangs_over()
    {
        Open();
        DropUntil(() => Game.Layers == 2, -0.9f);
        DropUntil(() => Game.Layers == 3, 1.25f);
        Assert.Equal(2, level.Score);
        DropUntil(() => lives is [2], 1.8f);
        Assert.Equal((2, 1), (Game.Layers, level.Score));
    }

    /// <summary>
    /// The lost layer must not stay on the tower as if it had landed. In a slow frame it is already deep in the tower when the collision is found.
    /// </summary>
    [Theory]
    [InlineData(1 / 60f)]
    [InlineData(1 / 8f)]
    public void A_lost_layer_falls_off_the_tower(float frame)
    {
        Open();
        DropUntil(() => Game.Layers == 2, -1.2f);
        DropUntil(() => Game.Layers == 3, 1.2f);
        while (Game.Aim is not { } aim || MathF.Abs(aim + 1.8f) > Accuracy) Host.Step(Frame);
        Device.ReportKey(Key.Space, true);
        while (lives.Count == 0) Host.Step(frame);
        var lostLayer = Scenes.First<Engine.Body>()!.Transform;
        for (var passed = 0f; passed < 1; passed += frame) Host.Step(frame);
        Assert.InRange(lostLayer.Position.Y, float.MinValue, CakeLayer.Height);
    }

    [Fact]
    public void The_third_lost_layer_ends_the_game_once()
    {
        Open();
        AudioPoolManager.Instance.PlayMusic("music/mini");
        DropUntil(() => lives.Count == 3, 2.6f);
        Assert.Equal([2, 1, 0], lives);
        Assert.Equal(ELevelState.Gameing, level.State);
        Assert.NotEmpty(SoundMixer.Main.Voices);
        DropUntil(() => level.State == ELevelState.End, 0);
        Assert.Equal((ELevelResult.Lose, 0, 1), (LevelContext.Result, level.Score, Game.Layers));
        Assert.Empty(SoundMixer.Main.Voices);
    }

    /// <summary>
    /// Prints the scores of players who tap inaccurately. Two environment variables choose the players: MISTAKES their usual errors in milliseconds,
    /// such as 50,100, and RUNS the number of games of each.
    /// </summary>
    [Fact(Explicit = true)]
    public void Measure()
    {
        foreach (var error in Setting("MISTAKES", "35,50,70,100,130").Split(',').Select(int.Parse))
        {
            var runs = Enumerable.Range(1, int.Parse(Setting("RUNS", "20"))).Select(seed => Play(seed, error / 1000f)).OrderBy(run => run.Score).ToArray();
            Console.WriteLine($"{error} ms: {runs[runs.Length / 10].Score} to {runs[runs.Length * 9 / 10].Score} points, usually "
                + $"{runs[runs.Length / 2].Score}; {runs.Average(run => run.Layers):0} layers in {runs.Average(run => run.Seconds):0} s");
        }

        static string Setting(string name, string defaultValue) => Environment.GetEnvironmentVariable(name) ?? defaultValue;
    }

    /// <summary>Plays one game. The player aims at the middle of the tower, but does not foresee how it sways.</summary>
    private (int Score, int Layers, float Seconds) Play(int seed, float error)
    {
        const float longest = 600;
        var random = new Rand(seed);
        var delay = 0f;
        var lastAim = (float?)null;
        var seconds = 0f;
        for (Open(); level.State == ELevelState.Gameing && seconds < longest; seconds += Frame)
        {
            var aim = Game.Aim;
            if (lastAim is null) delay = error * Gauss();
            // The distance that the layer moves between the perfect moment and the player's tap.
            var overshoot = delay / Frame * (aim - lastAim);
            Device.ReportKey(Key.Space, Game.Layers == 0 ? aim is not null : (lastAim - overshoot) * (aim - overshoot) <= 0);
            lastAim = aim;
            Host.Step(Frame);
        }
        return (level.Score, Game.Layers, seconds);

        float Gauss() => MathF.Sqrt(-2 * MathF.Log(random.Range(0.0001f, 1))) * MathF.Cos(random.Range(0, MathF.Tau));
    }

    /// <summary>Drops each layer at this distance from the top of the tower. The first one always lies in the middle.</summary>
    private void DropUntil(Func<bool> condition, float offset)
    {
        const float timeout = 60;
        for (var passed = 0f; !condition(); passed += Frame)
        {
            Assert.True(passed < timeout);
            Device.ReportKey(Key.Space, Game.Aim is { } aim && (Game.Layers == 0 || MathF.Abs(aim - offset) < Accuracy));
            Host.Step(Frame);
        }
    }

    private void Open()
    {
        ScenePools.Clear();
        Host.Reset();
        TestContent.Use();
        TemplateReader.Register(typeof(CakeTower).Assembly);
        AudioPoolManager.Instance.IsSoundMuted = true;
        CameraManager.Instance.Init();
        LevelContext.Open(Stage, Stage);
        Scenes.Load(ReadScene());
        LevelKinds.Create(ELevelType.MiniGameStackTumble);
        Host.Step(0);
        level = (GameMiniStackTumbleLevel)GameLevel.Instance!;
        level.Game<CakeTower>().LivesChanged += lives.Add;
        level.StartGame();
    }

    /// <summary>Reads the scene without its decoration.</summary>
    private static SceneObject? ReadScene()
    {
        var findCell = TemplateReader.FindCell;
        TemplateReader.FindCell = name => TemplateReader.Read(name, "<Object/>").Template;
        var scene = TemplateReader.Read("mini_tower", File.ReadAllText(Project.FullPath("src/Content/Scenes/mini_tower.xml"))).Template;
        TemplateReader.FindCell = findCell;
        return scene;
    }
}
