using Client;
using Content;
using Data;
using Engine;
using Xunit;

namespace Tests;

public sealed class ConnectGameTests : IDisposable
{
    private const float Frame = 1 / 60f;

    private readonly TestTables tables = TestTables.OfTheGame();
    private readonly MiniGameLevel level;
    private readonly ConnectGame game;
    private readonly GameGrid grid;

    public ConnectGameTests()
    {
        StageRun.Clear();
        TestContent.Use();
        CameraManager.Instance.Init();
        Build("mini_connect");
        LevelContext.Open(StageIds.FireworkLines, StageIds.FireworkLines);
        LevelKinds.Create(ELevelType.MiniGameConnect);
        Host.Step(0);
        level = (MiniGameLevel)GameLevel.Instance!;
        level.StartGame();
        game = level.Game<ConnectGame>();
        grid = Scenes.First<GameGrid>()!;
        // The lowest row gets rockets. Above it no two neighbours are of the same kind.
        for (var i = 0; i < grid.Elements.Count; i++) grid.Elements[i].Spawn(i < 8 ? 0 : 1 + i % 2 + 2 * (i / 8 % 2), 0);
    }

    public void Dispose()
    {
        StageRun.Clear();
        tables.Dispose();
    }

    /// <param name="path">Position of the finger in each frame, as column and row.</param>
    /// <param name="length">Number of elements in the line that the finger has drawn.</param>
    [Theory]
    [InlineData("00", 1)]
    [InlineData("00 01", 1)] // of another kind
    [InlineData("00 30", 4)] // a fast finger skips no element
    [InlineData("00 30 20", 3)]
    [InlineData("00 30 00", 1)]
    [InlineData("00 20 22 40", 3)] // the last one is no neighbour of the line
    public void A_line_connects_neighbours_of_one_kind_along_the_finger(string path, int length)
    {
        var moves = game.MovesAvailable;
        foreach (var cell in path.Split(' ')) Point(cell[0] - '0', cell[1] - '0');
        Assert.Equal(length, game.Input.SelectedElements.Count);
        Release();
        Assert.Equal((length > 1 ? moves - 1 : moves, length * (length - 1)), (game.MovesAvailable, level.Score));
        Assert.All(grid.Elements, element => Assert.True(element is { IsSpawned: true, IsMoving: false, IsHeld: false }));
    }

    [Fact]
    public void A_line_that_ends_during_a_pause_costs_no_move()
    {
        var moves = game.MovesAvailable;
        Point(0, 0);
        Point(3, 0);
        level.SetPaused(true);
        Release();
        level.SetPaused(false);
        Run(1);
        Assert.Equal((moves, 0, 0), (game.MovesAvailable, level.Score, game.Input.SelectedElements.Count));
    }

    [Fact]
    public void Elements_above_a_gap_fall_down()
    {
        var above = grid.Elements[8];
        Point(0, 0);
        Point(1, 0);
        Release();
        Assert.Same(above, grid.Elements[0]);
        Assert.Equal(new Vector3(-2.8f, -5, 0), above.Position);
    }

    [Fact]
    public void The_game_is_won_after_its_last_line()
    {
        var lines = game.MovesAvailable;
        for (var moves = lines - 1; moves >= 0; moves--)
        {
            foreach (var element in grid.Elements.Take(2)) element.Spawn(0, 0);
            Point(0, 0);
            Point(1, 0);
            Release();
            Assert.Equal(moves, game.MovesAvailable);
        }
        // The fireworks at the end may change the light once, but must not make it flicker.
        Assert.InRange(CountFlashes(6), 0, 1);
        Assert.Equal((ELevelState.End, ELevelResult.Win, 2 * lines), (level.State, LevelContext.Result, level.Score));
    }

    /// <summary>Loads the scene without its models.</summary>
    private static void Build(string scene)
    {
        var findCell = TemplateReader.FindCell;
        TemplateReader.FindCell = name => TemplateReader.Read(name, "<Object><ModelRenderer/></Object>").Template;
        Scenes.Load(TemplateReader.Read(scene, File.ReadAllText(Project.FullPath($"src/Content/Scenes/{scene}.xml"))).Template);
        TemplateReader.FindCell = findCell;
    }

    /// <summary>Counts how often the light on the board changes its colour from one frame to the next.</summary>
    private static int CountFlashes(float seconds)
    {
        var light = Scenes.Named("Reflection")!.Get<DiscMark>()!;
        var flashes = 0;
        for (; seconds > 0; seconds -= Frame)
        {
            var before = light.Colour;
            Host.Step(Frame);
            if (Vector3.Distance(light.Colour.AsVector3(), before.AsVector3()) > 0.3f) flashes++;
        }
        return flashes;
    }

    private static void Run(float seconds)
    {
        for (; seconds > 0; seconds -= Frame) Host.Step(Frame);
    }

    private void Point(int column, int row, bool isPressed = true)
    {
        var position = grid.Elements[column + row * grid.ColumnCount].Position;
        Device.ReportPointer(Pointer.Mouse, SceneCamera.Main!.WorldToScreen(position).AsVector2(), isPressed);
        Run(Frame);
    }

    private void Release()
    {
        Point(7, 7, isPressed: false);
        Run(2.5f);
    }
}
