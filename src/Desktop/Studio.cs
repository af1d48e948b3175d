using Engine;
using Raylib_cs;

namespace Desktop;

/// <summary>Takes pictures of the open scene on a transparent background, in any size. Its window stays hidden.</summary>
public sealed class Studio : IDisposable
{
    private readonly FramePainter painter;

    public Studio()
    {
        if (!Display.Exists) throw new InvalidOperationException("There is no display to take pictures with.");
        Host.Headless = false;
        Raylib.SetTraceLogLevel(TraceLogLevel.Warning);
        Raylib.SetConfigFlags(ConfigFlags.HiddenWindow);
        Display.OpenWindow(64, 64, "Studio");
        painter = new FramePainter();
    }

    /// <summary>Whether figures have their ink lines.</summary>
    public bool HasInk { get; set; } = true;

    /// <summary>Takes a picture of what the first camera of the scene sees.</summary>
    public Picture Take(int width, int height)
    {
        Device.ScreenSize = new Vector2(width, height);
        Host.Step(realSeconds: 0);
        return painter.Take(Host.Frame[0], width, height, HasInk);
    }

    public void Dispose()
    {
        painter.Dispose();
        Raylib.CloseWindow();
        Host.Headless = true;
    }
}
