/*
 * Drives the controls as a player would: a layout is shown on a TestScreen, then fingers are
 * simulated at positions and keys or text are reported to Device. Positions use the same origin as
 * the 'at' attribute, so (0, 0) hits an element without one. Reported input is handled when the
 * screen runs a frame. Handlers write to events, which is new for every test.
 */
using Engine;
using Xunit;

namespace Tests;

public sealed class ControlTests
{
    private readonly List<string> events = [];

    [Fact]
    public void A_toggle_raises_clicks_only_for_taps_and_also_when_it_is_disabled()
    {
        var screen = new TestScreen();
        var toggle = screen.Show("<Toggle size='200,200'><Element name='On'/><Element name='Off'/></Toggle>").Get<UIToggle>()!;
        toggle.Click.Add(() => events.Add(toggle.IsOn ? "on" : "off"));

        // Setting the state in code must not raise a click, or handlers would react to their own
        // changes.
        toggle.IsOn = true;
        Assert.Empty(events);
        Assert.True(toggle.Transform.Find("On")!.Object.Active && !toggle.Transform.Find("Off")!.Object.Active);

        screen.Tap(0, 0);
        // The second tap still raises a click but no longer switches, so the handler sees "off"
        // both times. This lets a game explain why a toggle is locked.
        toggle.Interactable = false;
        screen.Tap(0, 0);
        Assert.Equal(["off", "off"], events);
    }

    [Fact]
    public void A_slider_stays_in_its_range_and_reports_only_real_changes()
    {
        var slider = new TestScreen().Show("<Slider style='bar' value='30' max='40'/>").Get<UISlider>()!;
        slider.Change.Add(() => events.Add($"{slider.Value}"));

        // Setting 30 again changes nothing. A maximum of 20 pulls the value down to 20, raising it
        // to 50 leaves it there, and 70 is cut to 50. A maximum of 0 brings it to 0.
        slider.Value = 30;
        slider.Max = 20;
        slider.Max = 50;
        slider.Value = 70;
        slider.Min = 0;
        slider.Max = 0;

        Assert.Equal(["20", "50", "0"], events);
        // The range is empty here, so the division by its length must be avoided.
        Assert.Equal(0, slider.NormalizedValue);
    }

    [Fact]
    public void The_knob_of_a_slider_follows_the_finger_and_a_progress_bar_ignores_it()
    {
        var screen = new TestScreen();
        var sliders = screen.Show("<Window><Slider style='slider' size='500,40'/><Slider style='bar' size='500,40' at='0,300'/></Window>").GetAll<UISlider>();
        sliders[0].End.Add(() => events.Add("end"));

        // The knob can also be grabbed a little beside it.
        screen.Press(-100, 55);
        // The slider is 500 wide around 0, so x = 125 lies at (125 + 250) / 500 = 0.75. The finger
        // is still down from the press before, so this moves the knob.
        screen.Press(125, 0);
        screen.Release(125, 0);
        screen.Tap(125, 300);

        Assert.Equal(0.75f, sliders[0].Value, 2);
        Assert.Equal(0, sliders[1].Value);
        Assert.Equal(["end"], events);
    }

    [Fact]
    public void Typed_text_goes_into_the_field_that_was_tapped()
    {
        var screen = new TestScreen();
        var window = screen.Show("<Window><Input name='Name' style='input' limit='8'/><Input name='Code' style='input' at='0,400'/></Window>");
        var name = window.GetAll<UIInput>()[0];
        var code = window.GetAll<UIInput>()[1];
        name.End.Add(() => events.Add(name.Text));
        code.Submit.Add(() => events.Add(code.Text));

        // No field has been tapped yet, so this text must go nowhere.
        Device.ReportText("lost");
        screen.Tap(0, 0);
        // Eight characters, exactly the limit. The tag stays plain text and the line break becomes
        // a space, which gives "<b>Mi re".
        Device.ReportText("<b>Mi\nre");
        screen.Run();
        Type(Key.Home);
        // The line is full, so the letter is ignored.
        Device.ReportText("x");
        screen.Run();
        // The caret is at the start: Delete removes "<", Right steps over "b" and Backspace
        // removes it, which leaves ">Mi re".
        Type(Key.Delete);
        Type(Key.Right);
        Type(Key.Backspace);
        // Tapping the other field ends the first one and raises its End event before the new text
        // arrives.
        screen.Tap(0, 400);
        Device.ReportText("42");
        screen.Run();
        Type(Key.Enter);

        Assert.Equal(">Mi re", name.Text);
        Assert.Equal("42", code.Text);
        Assert.Equal([">Mi re", "42"], events);

        void Type(Key key)
        {
            // Both reports come before the same frame, so a key pressed and released within one
            // frame must still count.
            Device.ReportKey(key, true);
            Device.ReportKey(key, false);
            screen.Run();
        }
    }

    [Fact]
    public void An_unfinished_Korean_syllable_goes_into_the_field_that_was_left()
    {
        var screen = new TestScreen();
        var input = screen.Show("<Window><Input style='input'/></Window>").GetAll<UIInput>()[0];
        screen.Tap(0, 0);
        Device.ReportText("민");
        screen.Run();
        // The tap beside the field ends typing while the last syllable is still being composed.
        // Finish then delivers it, and it must be added to the field that was left although no
        // field is active any more.
        screen.Tap(0, 900);
        UIInput.Finish("수");
        Assert.Equal((false, "민수"), (UIInput.IsTyping, input.Text));
    }

    [Fact]
    public void The_caret_is_right_behind_a_letter_of_two_UTF16_units()
    {
        var screen = new TestScreen();
        var input = screen.Show("<Window><Input style='input'/></Window>").GetAll<UIInput>()[0];
        screen.Tap(0, 0);
        // One character made of two UTF-16 units. The caret behind it is measured first, then
        // reached again with Home and Right after more letters were added. Moving by single units
        // would stop inside the character.
        input.Text = "\U00020BB7";
        screen.Run();
        var end = Caret();
        input.Text += "MMM";
        foreach (var key in new[] { Key.Home, Key.Right })
        {
            Device.ReportKey(key, true);
            Device.ReportKey(key, false);
            screen.Run();
        }
        Assert.Equal(end, Caret(), 8f);

        float Caret() => ((UIElement)input.Transform.Find("Caret")!).At.X;
    }

    [Fact]
    public void A_tween_of_the_layout_plays_when_its_element_appears_and_ends_in_its_usual_state()
    {
        var screen = new TestScreen();
        var box = (UIElement)screen.Show("""
            <Element at="0,100" size="200,200" hidden="true">
              <Tween kind="move" from="0,-400" time="0.5" auto="true"/><Tween kind="fade" from="0" time="0.5"/>
            </Element>
            """).Transform;

        box.Object.Active = true;
        // The values of a move are offsets from the place in the layout: 100 - 400 = -300. They
        // apply as soon as the element appears, before a frame has run.
        Assert.Equal(-300, box.At.Y);
        screen.Run(40);
        Assert.Equal(100, box.At.Y);

        // Also plays the fade, which does not start by itself, so the alpha is 0 as well.
        UITween.PlayAll(box.Object);
        Assert.Equal((-300f, 0f), (box.At.Y, box.Object.Get<UIGroup>()!.Alpha));
        // The tweens run under the instance id of their object, and hiding the object must end
        // them.
        Assert.True(Tweens.IsPlaying(box.Object.InstanceId));
        box.Object.Active = false;
        Assert.False(Tweens.IsPlaying(box.Object.InstanceId));
    }

    [Fact]
    public void An_endless_tween_keeps_its_range_after_it_was_hidden()
    {
        var screen = new TestScreen();
        var box = (UIElement)screen.Show("""
            <Element at="0,112" size="200,200"><Tween kind="move" to="0,12" time="0.5" loops="-1" back-and-forth="true" auto="true"/></Element>
            """).Transform;
        // Hides the box again and again in the middle of its way. If the tween took the current
        // position as its new start, the range would drift a little further each time.
        for (var i = 0; i < 5; i++)
        {
            screen.Run(20);
            box.Object.Active = false;
            box.Object.Active = true;
        }

        // The query must be turned into an array, because Min and Max would otherwise each run
        // another 60 frames.
        var positions = Enumerable.Range(0, 60).Select(_ =>
        {
            screen.Run();
            return box.At.Y;
        }).ToArray();
        Assert.Equal((112f, 124f), (MathF.Round(positions.Min()), MathF.Round(positions.Max())));
    }

    [Fact]
    public void A_group_that_is_not_interactable_disables_its_buttons()
    {
        var screen = new TestScreen();
        var group = screen.Show("<Group size='400,400'><Button size='200,200'/></Group>");
        var button = group.GetAll<UIButton>()[0];
        button.Click.Add(() => events.Add("click"));

        // Sounds are written to the same list, so their order relative to clicks can be compared.
        UI.PlaySound = events.Add;

        group.Get<UIGroup>()!.Interactable = false;
        screen.Tap(0, 0);
        // Only the tap plays the "locked" sound. A press from code on a disabled button does
        // nothing, so the list keeps its single entry.
        button.Press();
        Assert.Equal(["locked"], events);

        group.Get<UIGroup>()!.Interactable = true;
        button.Press();
        Assert.Equal(["locked", "click"], events);
    }
}
