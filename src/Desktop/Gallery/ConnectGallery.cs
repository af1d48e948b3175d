/*
 * Plays the line game by itself until a wanted moment, at which the pictures begin. Play opens the
 * level, then lets a Finger component run Draw, which searches the board with FindLine and traces
 * the result with the mouse pointer. Meanwhile Play only watches the game's state through
 * isReached.
 */
using Client;
using Data;
using Engine;

namespace Desktop;

/// <summary>Screenshots of the firework lines game, played by a component that draws the longest lines.</summary>
public static class ConnectGallery
{
    /// <summary>
    /// The page "connect-line" waits for 10 selected elements, so a limit below 10 would keep it
    /// waiting forever.
    /// </summary>
    private const int Stage = StageIds.FireworkLines, MaxLineLength = 12;

    public static IEnumerable<Screenshot> Pages =>
    [
        new("connect-start", () => Play(game => game.MovesAvailable == 20, goesOn: false)),
        new("connect-line", () => Play(game => game.Input.SelectedElements.Count == 10, goesOn: false)),
        new("connect-film", () => Play(game => game.MovesAvailable == 19, goesOn: true)) { Pictures = 60 },
        new("connect-midnight", () => Play(game => game.MovesAvailable == 0, goesOn: true)) { Pictures = 50 },
    ];

    /// <param name="isReached">Whether the moment for the picture has come.</param>
    /// <param name="goesOn">Whether the component goes on playing after this moment, as films need.</param>
    private static IEnumerator<WaitFor?> Play(Func<ConnectGame, bool> isReached, bool goesOn)
    {
        var steps = Open();
        while (steps.MoveNext()) yield return steps.Current;
        var game = GameLevel.Instance!.Get<GameMiniConnectLevel>()!.Game<ConnectGame>();
        // A moment that has already come, such as the untouched board with 20 moves, needs no
        // finger.
        if (isReached(game)) yield break;
        var finger = SceneObject.CreateWith<Finger>("Finger");
        finger.Start(Draw(game, Scenes.First<GameGrid>()!));
        yield return WaitFor.Until(() => isReached(game));
        // Destroying the finger in the middle of a line leaves the pointer pressed, as Draw
        // releases it only after the last element.
        if (!goesOn) finger.Object.Destroy();
    }

    private static IEnumerator<WaitFor?> Open()
    {
        WindowGallery.Prepare();
        yield return ContentStore.LoadScene("scene/mini_connect");
        // Seeded before the level is created, so that random choices made from here on can repeat.
        Rand.Seed(5);
        LevelContext.Open(Stage, Stage);
        LevelKinds.Create(ELevelType.MiniGameConnect);
        yield return null;
        GameLevel.Instance!.StartGame();
        yield return WaitFor.Seconds(1);
    }

    private static IEnumerator<WaitFor?> Draw(ConnectGame game, GameGrid grid)
    {
        while (game.MovesAvailable > 0)
        {
            var position = Vector2.Zero;
            foreach (var element in FindLine(grid))
            {
                position = SceneCamera.Main!.WorldToScreen(element.Position).AsVector2();
                Device.ReportPointer(Pointer.Mouse, position, pressed: true);
                yield return WaitFor.Seconds(0.09f);
            }
            Device.ReportPointer(Pointer.Mouse, position, pressed: false);
            var moves = game.MovesAvailable;
            // The next search must wait until this move is counted, since it reads the board
            // afresh.
            yield return WaitFor.Until(() => game.MovesAvailable < moves);
            yield return WaitFor.Seconds(1);
        }
    }

    /// <summary>Returns the longest line on the board, but stops searching at <see cref="MaxLineLength"/>.</summary>
    private static List<GameGridElement> FindLine(GameGrid grid)
    {
        List<GameGridElement> best = [], line = [];
        foreach (var element in grid.Elements) Extend(element);
        return best;

        // Depth-first search: line is the current path, and best is replaced only by a strictly
        // longer one, so the first of equal length wins.
        void Extend(GameGridElement next)
        {
            line.Add(next);
            if (line.Count > best.Count) best = [.. line];
            foreach (var other in grid.Elements)
            {
                if (best.Count >= MaxLineLength) break;
                // Diagonal neighbours are about 1.41 cells apart and count; elements two cells
                // apart do not.
                if (other.Kind == next.Kind && !line.Contains(other) && Vector2.Distance(other.Home, next.Home) < 1.5f * grid.CellSize) Extend(other);
            }
            // Undoes the step, so that the caller can try other ways from its own element.
            line.RemoveAt(line.Count - 1);
        }
    }

    private sealed class Finger : Component;
}
