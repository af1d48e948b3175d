using Engine;
using Xunit;

namespace Tests;

/// <summary>A canvas for tests of the interface, with a mouse. Positions are canvas units from its centre.</summary>
internal sealed class TestScreen
{
    private const float Frame = 1 / 60f;

    public TestScreen(float width = 720, float height = 1280)
    {
        Host.Reset();
        TestContent.Use();
        TemplateReader.Register(typeof(TestScreen).Assembly);
        Device.ScreenSize = new Vector2(width, height);
        Canvas = UIElement.New("Canvas");
        Canvas.Object.Add(new UICanvas());
    }

    public UIElement Canvas { get; }

    /// <summary>Puts a layout on the canvas.</summary>
    public SceneObject Show(string layout, string file = "Test.xml")
    {
        var (template, faults) = TemplateReader.Read(file, layout);
        Assert.Empty(faults);
        return Templates.Copy(template!, Canvas);
    }

    public void Press(float x, float y, int id = Pointer.Mouse) => ReportPointer(x, y, id, true);

    public void Release(float x, float y, int id = Pointer.Mouse) => ReportPointer(x, y, id, false);

    public void Tap(float x, float y)
    {
        Press(x, y);
        Release(x, y);
    }

    public void Run(int frames = 1)
    {
        for (var i = 0; i < frames; i++) Host.Step(Frame);
    }

    /// <summary>Runs some frames and returns what the interface draws in the last one.</summary>
    public FrameView Draw(int frames = 1)
    {
        Host.Headless = false;
        Run(frames);
        Host.Headless = true;
        // The last view is for what lies above preview models, of which there are none here.
        return Host.Frame[Host.Frame.ViewCount - 2];
    }

    private void ReportPointer(float x, float y, int id, bool pressed)
    {
        Device.ReportPointer(id, Device.ScreenSize / 2 + new Vector2(x, y) * Device.ScreenSize.X / 1440, pressed);
        Run();
    }
}
