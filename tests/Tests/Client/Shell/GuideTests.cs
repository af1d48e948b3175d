using Client;
using Data;
using Engine;
using Xunit;

namespace Tests;

public sealed class GuideTests : IDisposable
{
    private readonly GameScreen game = new();

    public void Dispose() => game.Dispose();

    /// <summary>A guide that finds nothing to point at ends, and nobody would miss it.</summary>
    [Fact]
    public void Guides_point_at_what_is_there()
    {
        // His guides are over, so none opens here by itself.
        GameScreen.Player.GuideProgress.Flags = ~0;
        foreach (var step in GuideConfigTable.Instance.GetAll().Where(step => step.ControlPath != ""))
        {
            // Hints of battles begin their paths above the windows.
            var isHint = step.WindowName == "InBattle";
            var window = isHint ? step.ControlPath.Split('/')[1] : step.WindowName;
            if (!NamedWindow.Exists(window)) continue;
            if (!NamedWindow.IsOpen(window))
            {
                NamedWindow.Open(window);
                game.Run(0.5f);
            }
            var start = isHint ? WindowManager.UIRoot.Transform : WindowManager.FindWindow(window);
            Assert.True(start?.Find(step.ControlPath) is UIElement, $"Guide {step.GuideId}, step {step.Step}: {window} has no {step.ControlPath}");
        }
    }
}
