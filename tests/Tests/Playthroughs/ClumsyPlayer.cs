/*
 * Supplies the input that brings a mini-game to its end with little skill. Play is called again
 * for each frame and chooses by the running level: it draws a line, or presses or releases the
 * space key. Other levels get no input. DrawLine also advances the game itself, so one call can
 * take longer than a frame.
 */
using Client;
using Engine;

namespace Tests;

/// <summary>Plays a mini-game as badly as possible, but to its end.</summary>
internal static class ClumsyPlayer
{
    /// <summary>Gives the input for one frame.</summary>
    public static void Play(GameRun game)
    {
        switch (GameLevel.Instance)
        {
            case GameMiniConnectLevel connect:
                DrawLine(game, connect.Game<ConnectGame>());
                break;
            case GameMiniStackTumbleLevel tower:
                // The first three layers are dropped near the middle, later ones far off it. An
                // aim of 0.4 presses the key with 2 layers but not with 3, where it takes more
                // than 2 to either side. Without an aim the key is released.
                Device.ReportKey(Key.Space, tower.Game<CakeTower>() is { Aim: { } aim } cake && (cake.Layers < 3 ? MathF.Abs(aim) < 0.5f : MathF.Abs(aim) > 2));
                break;
            case GameMiniBladeTossLevel or GameMiniSpringDayLevel:
                // Switching the key each time gives a new press every second call, where holding
                // it would count as one.
                Device.ReportKey(Key.Space, !Device.IsHeld(Key.Space));
                break;
        }
    }

    /// <summary>Draws a line through two neighbours of the same kind.</summary>
    private static void DrawLine(GameRun game, ConnectGame fireworks)
    {
        var grid = Scenes.First<GameGrid>()!;
        // While pieces are missing or moving their positions are not reliable, so this call does
        // nothing and a later one tries again.
        if (fireworks.MovesAvailable == 0 || grid.Elements.Any(element => !element.IsSpawned || element.IsMoving)) return;
        // A reach of 1.5 cells includes diagonal neighbours, at about 1.41, but not pieces two
        // cells apart. First throws if no such pair exists.
        var (from, to) = (from a in grid.Elements
                          from b in grid.Elements
                          where a != b && a.Kind == b.Kind && Vector2.Distance(a.Home, b.Home) < 1.5f * grid.CellSize
                          select (a, b)).First();
        // Press on the first piece, drag to the second, release there. Each step runs briefly so
        // that the game sees it.
        foreach (var (element, isPressed) in new[] { (from, true), (to, true), (to, false) })
        {
            Device.ReportPointer(Pointer.Mouse, SceneCamera.Main!.WorldToScreen(element.Position).AsVector2(), isPressed);
            game.Run(0.05f);
        }
    }
}
