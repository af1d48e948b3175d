using Engine;
using Xunit;

namespace Tests;

public sealed class DeviceTests
{
    public DeviceTests() => Host.Reset();

    [Fact]
    public void Two_taps_within_one_frame_are_two_presses_and_two_ends()
    {
        for (var tap = 0; tap < 2; tap++)
        {
            Device.HandPointer(0, new Vector2(10, 20), true);
            Device.HandPointer(0, new Vector2(11, 20), false);
        }

        for (var tap = 0; tap < 2; tap++)
        {
            Host.Step(0.02f);
            Assert.True(Device.ScenePointer is { Began: true, Place.X: 10 });
            Host.Step(0.02f);
            Assert.True(Device.ScenePointer is { Ended: true, Place.X: 11 });
        }
        Host.Step(0.02f);
        Assert.True(Device.Pointers.IsEmpty);
    }

    [Fact]
    public void A_press_that_the_interface_took_never_reaches_the_scene_but_the_next_one_does()
    {
        Device.HandPointer(Pointer.Mouse, default, true);
        Host.Step(0.02f);
        Device.TakePointer(Pointer.Mouse);
        Assert.Null(Device.ScenePointer);
        Device.HandPointer(Pointer.Mouse, default, false);
        Host.Step(0.02f);
        Assert.True(Device.Pointers[0].Ended);
        Assert.Null(Device.ScenePointer);

        Device.HandPointer(Pointer.Mouse, default, true);
        Host.Step(0.02f);
        Assert.NotNull(Device.ScenePointer);
    }

    [Fact]
    public void A_held_key_is_pressed_once_and_typed_again()
    {
        Device.HandKey(Key.Escape, true);
        Host.Step(0.02f);
        Assert.True(Device.IsPressed(Key.Escape) && Device.IsTyped(Key.Escape));
        Device.HandKey(Key.Escape, true);
        Host.Step(0.02f);
        Assert.True(!Device.IsPressed(Key.Escape) && Device.IsTyped(Key.Escape) && Device.IsHeld(Key.Escape));
    }
}
