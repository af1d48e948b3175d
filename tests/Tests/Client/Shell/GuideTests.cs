using Client;
using Data;
using Engine;
using Xunit;

namespace Tests;

public sealed class GuideTests : IDisposable
{
    private readonly GameScreen game = new();

    public void Dispose() => game.Dispose();

    /// <summary>A guide ends silently when the control that it points at is missing, so nobody would notice the mistake.</summary>
    [Fact]
    public void Guides_point_at_controls_that_exist()
    {
        // Marks all guides as done, so that none starts by itself.
        GameScreen.Player.GuideProgress.Flags = ~0;
        foreach (var step in GuideConfigTable.Instance.GetAll().Where(step => step.ControlPath != ""))
        {
            // The path to the control of a battle hint begins at the root of the interface, not at a window.
            var isHint = step.WindowName == "InBattle";
            var window = isHint ? step.ControlPath.Split('/')[1] : step.WindowName;
            Assert.True(NamedWindow.Exists(window), $"Guide {step.GuideId}, step {step.Step}: there is no {window}");
            if (!NamedWindow.IsOpen(window))
            {
                NamedWindow.Open(window);
                game.Run(0.5f);
            }
            var start = isHint ? WindowManager.UIRoot.Transform : WindowManager.FindWindow(window);
            Assert.True(start?.Find(step.ControlPath) is UIElement, $"Guide {step.GuideId}, step {step.Step}: {window} has no {step.ControlPath}");
        }
    }

    [Fact]
    public void The_darkness_closes_in_on_the_control_smoothly()
    {
        UIMaterials.Init();
        GuideManager.Instance.CurrentGuide = GuideConfigTable.Instance.GetFirst(GuideIds.TownHall);
        GuideManager.Instance.ShowGuide(game.Open<ShopBuildWnd>().Transform);
        var radii = new HashSet<float>();
        for (var i = 0; i < 20; i++)
        {
            game.Run(0.05f);
            radii.Add(Window<GuideWnd>.Instance!.GuideMask.Material!.Values[RenderValues.Radius].X);
        }
        Assert.True(radii.Count > 5, $"The hole had only these sizes: {string.Join(", ", radii)}");
    }

    /// <summary>An offer, a new level or a question may cover the window at any moment. The guide goes on when it is closed.</summary>
    [Fact]
    public void A_guide_waits_while_its_window_is_covered()
    {
        GuideManager.Instance.CurrentGuide = GuideConfigTable.Instance.GetFirst(GuideIds.TownHall);
        game.Open<MainWnd>();
        var town = game.Open<ShopBuildWnd>();
        GuideManager.Instance.ShowGuide(town.Transform);
        game.Run(1);
        Assert.True(IsSpeaking());
        foreach (var cover in new Action[] { () => UIHelper.Confirm("Leave?", () => { }), () => Window<LevelUpWnd>.OpenAsync(), () => Window<StageWnd>.OpenAsync() })
        {
            cover();
            game.Run(1);
            Assert.False(IsSpeaking());
            Window<MessageWnd>.Close();
            Window<LevelUpWnd>.Close();
            Window<StageWnd>.Close();
            game.Run(1);
            Assert.True(IsSpeaking());
        }
        Assert.Equal(GuideConfigTable.Instance.GetFirst(GuideIds.TownHall), GuideManager.Instance.CurrentGuide);

        static bool IsSpeaking() => Window<GuideWnd>.Instance!.Get<UIGroup>() is not { BlocksHits: false };
    }

    /// <summary>Players press keys all the time in a battle. A hint must ignore them until it can have been read.</summary>
    [Fact]
    public void A_key_closes_a_hint_only_after_there_was_time_to_read_it()
    {
        GuideManager.Instance.ShowHint(HintIds.Cards);
        game.Run(0.5f);
        while (Window<GuideWnd>.Instance!.TextGuide.IsTyping) Walk();
        Walk();
        Assert.True(Window<GuideWnd>.Exist);
        game.Run(1);
        Walk();
        Assert.False(Window<GuideWnd>.Exist);

        void Walk()
        {
            Device.ReportKey(Key.W, true);
            game.Run(0.05f);
            Device.ReportKey(Key.W, false);
            game.Run(0.05f);
        }
    }
}
