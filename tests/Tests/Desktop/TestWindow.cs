using System.Collections.Concurrent;
using Desktop;
using Engine;
using Raylib_cs;
using Xunit;

namespace Tests;

/// <summary>
/// The game's window, for tests that check what is drawn. It has a thread of its own, because the graphics card can be used from one thread only. Without a
/// display these tests are skipped; ./check provides one.
/// </summary>
public sealed class TestWindow : IDisposable
{
    private readonly BlockingCollection<Action> work = [];
    private readonly Thread? thread;

    public TestWindow()
    {
        if (!Display.Exists) return;
        thread = new Thread(() =>
        {
            foreach (var action in work.GetConsumingEnumerable()) action();
        });
        thread.Start();
    }

    private GameWindow? Window { get; set; }

    /// <summary>Draws one frame of a scene. Returns a function that gives the colour of a pixel, counted from the bottom left.</summary>
    public Func<int, int, Color> Render(Action prepare)
    {
        Assert.SkipWhen(thread is null, "There is no display");
        return Run(() =>
        {
            Host.Reset();
            Window ??= new GameWindow("Tests", isSilent: true);
            prepare();
            Window.Step(1 / 60f);
            var image = Window.TakePicture();
            var pixels = new Color[image.Width * image.Height];
            for (var i = 0; i < pixels.Length; i++) pixels[i] = Raylib.GetImageColor(image, i % image.Width, i / image.Width);
            var width = image.Width;
            var height = image.Height;
            Raylib.UnloadImage(image);
            return new Func<int, int, Color>((x, y) => pixels[(height - 1 - y) * width + x]);
        });
    }

    public void Dispose()
    {
        if (thread is null) return;
        work.Add(() => Window?.Dispose());
        work.CompleteAdding();
        thread.Join();
        Host.Headless = true;
    }

    private T Run<T>(Func<T> action)
    {
        var done = new TaskCompletionSource<T>();
        work.Add(() =>
        {
            try
            {
                done.SetResult(action());
            }
            catch (Exception exception)
            {
                done.SetException(exception);
            }
        });
        return done.Task.GetAwaiter().GetResult();
    }
}
