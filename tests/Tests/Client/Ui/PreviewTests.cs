/*
 * Checks the model previews inside windows: when their shared camera runs, how dragging turns a
 * model, and that closing a window removes its figure. Tests create PreviewCtrl objects with Open
 * or go through PackageWnd, and watch IsSeen. The constructor initialises both camera managers
 * after GameScreen has set up the windows.
 */
using Client;
using Data;
using Engine;
using Xunit;

namespace Tests;

public sealed class PreviewTests : IDisposable
{
    private readonly GameScreen game = new();

    public PreviewTests()
    {
        CameraManager.Instance.Init();
        CameraPreviewManager.Instance.Init();
    }

    /// <summary>
    /// Two things must switch together: the back camera is on, and the main camera has no post
    /// effects.
    /// </summary>
    private static bool IsSeen => WindowManager.UIBackCamera.Object.Active && !CameraManager.Instance.MainCamera!.HasPostEffects;

    public void Dispose() => game.Dispose();

    [Fact]
    public void The_preview_camera_runs_only_while_a_model_is_shown()
    {
        PreviewCtrl first = Open(), second = Open();
        Assert.False(IsSeen);
        first.SpawnPreviewEntity(HeroIds.Ember, null);
        // Replaces the first hero before a frame has run.
        first.SpawnPreviewEntity(HeroIds.Frost, null);
        second.SpawnSceneObject("model/chest/1");
        first.OnUpdatePos();
        game.Run(0.1f);
        Assert.Equal(first.Root.Position, first.SceneUnit!.Transform.Position);
        first.Hide();
        Assert.True(Parking.Holds(first.SceneUnit.Transform.Position));

        first.UnInit();
        // The second preview still shows its chest, so the camera must stay on.
        Assert.Equal((0, false, true), (first.ConfigIdent, first.IsExist, IsSeen));
        // Destroyed without UnInit, which must release the camera too.
        second.Object.Destroy();
        game.Run(0.1f);
        Assert.False(IsSeen);
    }

    [Fact]
    public void A_drag_to_the_right_turns_the_model_to_the_right()
    {
        var preview = Open();
        preview.SpawnPreviewEntity(HeroIds.Ember, null);
        game.Run(0.1f);
        var before = preview.SceneUnit!.Transform.LocalEulerAngles.Y;
        UI.Send(preview.Object, PointerKind.Drag, new PointerEvent(0, default, new Vector2(10, 0), null));
        // Dragging 10 to the right lowers the Y angle by 1 to 10 degrees.
        Assert.InRange(Num.AngleBetween(before, preview.SceneUnit.Transform.LocalEulerAngles.Y), -10, -1);
    }

    [Fact]
    public void A_window_that_closes_takes_its_figure_along()
    {
        ResourceRules.AddItem(GameScreen.Player, HeroIds.Ember, 1);
        GameScreen.Player.UserAttributes.HeroId = HeroIds.Ember;
        game.Open<PackageWnd>();
        Assert.True(IsSeen);
        Window<PackageWnd>.Close(triggerAction: false);
        // No frame runs after closing, so the camera must be off at once.
        Assert.False(IsSeen);
    }

    private static PreviewCtrl Open() => ContentStore.Instantiate(nameof(PreviewCtrl), WindowManager.RootUI1)!.Get<PreviewCtrl>()!;
}
