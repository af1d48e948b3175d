/*
 * Checks which element receives a press, click, drag or turn of the wheel, and how lists move in
 * response. The tests drive a simulated mouse through TestScreen, where each Press or Release
 * reports one pointer state and runs one frame, so the distance between two calls is also a speed.
 * Handlers and the components Card and Stick write to the shared list Events, whose content and
 * order the tests compare. Coordinates are canvas units from the centre, two to a pixel, and a
 * list's normalized position falls from 1 at the top to 0 at the end.
 */
using Engine;
using Xunit;

namespace Tests;

public sealed class PointerTests
{
    private static readonly List<string> Events = [];

    /// <summary>
    /// xUnit creates a new instance for each test and each row of data, so every case begins with
    /// an empty list although the field is static.
    /// </summary>
    public PointerTests() => Events.Clear();

    [Fact]
    public void A_stick_receives_press_drag_and_release_in_this_order()
    {
        var screen = new TestScreen();
        screen.Show("<Image size='400,400' blocks='true'><Stick/><Image name='Knob' size='100,100'/></Image>");

        screen.Press(0, 0);
        screen.Press(10, 0);
        screen.Press(100, 0);
        screen.Release(100, 0);

        // The mouse has the id -1. Moving by 10 units alone reports no drag. The delta is in
        // pixels since the previous frame: (100 - 10) / 2 = 45, not the 50 since the press. The
        // release comes before the end of the drag.
        Assert.Equal(["press -1", "drag begins", "drag 45", "release", "drag ends"], Events);
        Assert.Null(Device.ScenePointer);
    }

    [Fact]
    public void A_drag_of_a_list_that_begins_on_a_button_cancels_its_click()
    {
        var screen = new TestScreen();
        var list = screen.Show("""
            <Scroll size="400,600"><Column><Button name="Button" size="400,300" text="Go"/><Element size="400,900"/></Column></Scroll>
            """);
        var button = list.GetAll<UIButton>()[0];
        button.Click.Add(() => Events.Add("click"));
        button.Release.Add(() => Events.Add("release"));
        var moves = 0;
        list.Get<UIScroll>()!.ValueChanged += _ => moves++;

        // The content is 300 + 900 = 1200 high in a view of 600 and starts at the top, so the
        // button covers y from 0 to 300.
        screen.Tap(0, 200);
        Assert.Equal(["release", "click"], Events);

        Events.Clear();
        screen.Press(0, 200);
        screen.Press(0, 260);
        // The button is let go as soon as the list takes over the drag, while the finger is still
        // down. No click may follow when the finger leaves.
        Assert.Equal(["release"], Events);
        screen.Release(0, 300);
        // Two seconds let the list glide on and come to rest, which also yields the many reports
        // of movement that are expected below.
        screen.Run(120);

        Assert.Equal(["release"], Events);
        Assert.InRange(list.Get<UIScroll>()!.NormalizedPosition.Y, 0, 0.9f);
        Assert.True(moves > 5);
    }

    [Fact]
    public void The_wheel_moves_a_list_which_then_stops()
    {
        var screen = new TestScreen();
        var scroll = screen.Show("""<Scroll size="400,600"><Element size="400,2600"/></Scroll>""").Get<UIScroll>()!;
        // Leaves the mouse above the list before the wheel turns.
        screen.Tap(0, 0);
        Device.ReportWheel(-2);
        screen.Run(30);
        var position = scroll.NormalizedPosition.Y;
        // There are 2600 - 600 = 2000 units to scroll, so this range means a movement of 400 to
        // 600 units within half a second.
        Assert.InRange(position, 0.7f, 0.8f);
        screen.Run(60);
        Assert.Equal(position, scroll.NormalizedPosition.Y, 0.001f);

        // The scroll bar is visible as long as there is more to see.
        var bar = scroll.Transform.Find("Bar")!.Object;
        Assert.True(bar.Active);
        // A content of 500 fits into the view of 600, so nothing is left to scroll.
        scroll.Content!.SizeDelta = new Vector2(400, 500);
        screen.Run(2);
        Assert.False(bar.Active);
    }

    [Theory]
    [InlineData(0, true)]
    [InlineData(30, false)]
    public void A_list_goes_on_scrolling_unless_the_finger_has_stopped_before(int pauseFrames, bool keepsScrolling)
    {
        var screen = new TestScreen();
        var scroll = screen.Show("<Scroll size='1000,1000'><Element size='1000,9000'/></Scroll>").Get<UIScroll>()!;
        // Eight frames with 100 units between them give the list its speed. The release below
        // repeats the last place, 300, so it adds no movement of its own.
        for (var y = -400; y < 400; y += 100) screen.Press(0, y);
        screen.Run(pauseFrames);
        var position = scroll.NormalizedPosition.Y;
        screen.Release(0, 300);
        screen.Run(60);

        // With 8000 units to scroll, 0.01 means that the list must glide at least 80 units further
        // to count as scrolling.
        Assert.Equal(keepsScrolling, scroll.NormalizedPosition.Y < position - 0.01f);
    }

    [Fact]
    public void A_list_keeps_its_speed_when_the_finger_leaves()
    {
        var screen = new TestScreen();
        var scroll = screen.Show("<Scroll size='1000,1000'><Element size='1000,9000'/></Scroll>").Get<UIScroll>()!;
        for (var y = -400; y < 300; y += 100) screen.Press(0, y);
        var before = scroll.NormalizedPosition.Y;
        screen.Press(0, 300);
        var position = scroll.NormalizedPosition.Y;
        screen.Release(0, 400);
        // Compares the movement in the frame of the release with that in the frame before. A ratio
        // of 1 means that the list neither jumps nor halts when the finger leaves.
        Assert.Equal(1, (scroll.NormalizedPosition.Y - position) / (position - before), 0.1f);
    }

    /// <summary>A press after turning the wheel counts; a touch on a list that moves fast only stops it.</summary>
    [Theory]
    [InlineData(true, 1)]
    [InlineData(false, 0)]
    public void A_list_stands_still_under_a_button_that_is_pressed(bool usesWheel, int clicks)
    {
        var screen = new TestScreen();
        var scroll = screen.Show("<Scroll size='1000,1000'><Column><Button name='Button' size='1000,9000' text='Go'/></Column></Scroll>").Get<UIScroll>()!;
        scroll.Object.GetAll<UIButton>()[0].Click.Add(() => Events.Add("click"));
        // Runs only without the wheel and throws the list at 100 units a frame. With the wheel,
        // the release below merely places the mouse over the list.
        for (var y = -400; !usesWheel && y < 400; y += 100) screen.Press(0, y);
        screen.Release(0, usesWheel ? 0 : 400);
        if (usesWheel) Device.ReportWheel(-3);
        // Few enough frames that the list is still moving when the press arrives.
        screen.Run(3);
        screen.Press(0, 0);
        var position = scroll.NormalizedPosition.Y;
        screen.Run(20);

        Assert.Equal(position, scroll.NormalizedPosition.Y);
        // Shows that the list had left the top and had not simply stopped at its end. The button
        // is 9000 high, so it lies under the mouse wherever the list stands.
        Assert.InRange(position, 0.5f, 0.99f);
        screen.Release(0, 0);
        Assert.Equal(clicks, Events.Count);
    }

    [Fact]
    public void A_list_that_is_dragged_by_a_card_in_it_does_not_open_the_card()
    {
        var screen = new TestScreen();
        screen.Show("<Scroll size='400,600'><Column><Image size='400,900' blocks='true'><Card/></Image></Column></Scroll>");

        screen.Tap(0, 200);
        Assert.Equal(["card"], Events);
        screen.Press(0, 200);
        // The 60 units turn the press into a drag of the list, although Card itself handles no
        // drags.
        screen.Press(0, 260);
        screen.Release(0, 300);

        Assert.Equal(["card"], Events);
    }

    /// <summary>
    /// The button "under" reaches 150 units from the centre. Only what blocks or handles touches
    /// can take a press from it: plain images, decoration outside a button and hidden, shrunken or
    /// clipped buttons let it through, while a blocking image swallows it. In the case at 145,50
    /// the small button begins at x = 190, yet it wins from 45 units away, so its touch area is
    /// larger than its picture.
    /// </summary>
    [Theory]
    [InlineData("", 0, 0, "under")]
    [InlineData("<Image size='500,500'/>", 0, 0, "under")]
    [InlineData("<Image size='500,500' blocks='true'/>", 0, 0, "")]
    [InlineData("<Group size='500,500' blocks-hits='false'><Image size='500,500' blocks='true'/></Group>", 0, 0, "under")]
    [InlineData("<Button name='Over' size='500,500'><Image size='40,40'/></Button>", 0, 0, "Over")]
    [InlineData("<Button name='Over' at='300,0' size='200,200'><Element shape='halo' size='900,900'/></Button>", 0, 0, "under")]
    [InlineData("<Button name='Over' size='500,500' scale='0'/>", 0, 0, "under")]
    [InlineData("<Button name='Over' size='500,500' hidden='true'/>", 0, 0, "under")]
    [InlineData("<Button name='Over' size='500,500' local-position='5000,5000,0'/>", 0, 0, "under")]
    [InlineData("<Element size='10,10' clips='true'><Button name='Over' size='500,500'/></Element>", 90, 0, "under")]
    [InlineData("<Button name='Over' at='200,0' size='20,20'/>", 145, 50, "Over")]
    [InlineData("<Object at='200,0,0'><Button name='Over' size='200,200'/></Object>", 110, 0, "Over")]
    public void A_press_goes_to_the_uppermost_element_that_receives_touches(string over, float x, float y, string expected)
    {
        var screen = new TestScreen();
        // Later children lie above earlier ones, so the tested element covers "under".
        var window = screen.Show($"<Window><Button name='under' size='300,300'/>{over}</Window>");
        foreach (var button in window.GetAll<UIButton>()) button.Click.Add(() => Events.Add(button.Object.Name));

        screen.Tap(x, y);

        Assert.Equal(expected == "" ? [] : [expected], Events);
    }

    /// <summary>The second half of a double click does not count for a new object, unless it looks the same, such as the arrow of the next page.</summary>
    [Theory]
    [InlineData("under", 300, 0, 5, "over")]
    [InlineData("under", 300, 0, 30, "over under")]
    [InlineData("under", 300, 80, 5, "over under")]
    [InlineData("over", 300, 0, 5, "over over")]
    [InlineData("over", 400, 0, 5, "over")]
    public void The_second_half_of_a_double_click_does_not_press_a_button_that_the_first_has_uncovered(string below, float size, float x, int pause, string expected)
    {
        var screen = new TestScreen();
        var window = screen.Show($"<Window><Button name='{below}' size='{size},300'/><Button name='over' size='300,300'/></Window>");
        foreach (var button in window.GetAll<UIButton>())
        {
            button.Click.Add(() => Events.Add(button.Object.Name));
            // Each button hides itself after recording its click, which uncovers the one below for
            // the second tap.
            button.Click.Add(() => button.Object.Active = false);
        }

        screen.Tap(0, 0);
        screen.Run(pause);
        screen.Tap(x, 0);

        Assert.Equal(expected, string.Join(' ', Events));
    }

    [Fact]
    public void A_double_click_does_not_move_a_slider_that_its_first_half_uncovers()
    {
        var screen = new TestScreen();
        var window = screen.Show("<Window><Slider style='slider' size='500,40'/><Button size='500,40'/></Window>");
        var (slider, button) = (window.GetAll<UISlider>()[0], window.GetAll<UIButton>()[0]);
        button.Click.Add(() => button.Object.Active = false);

        screen.Tap(100, 0);
        screen.Press(100, 0);
        screen.Press(150, 0);
        screen.Release(150, 0);
        // The whole second press is ignored, including its drag to 150, not just its first frame.
        Assert.Equal(0, slider.Value);

        screen.Run(30);
        screen.Tap(100, 0);
        // The slider reaches from -250 to 250, so 100 stands for (100 + 250) / 500 = 0.7.
        Assert.Equal(0.7f, slider.Value, 0.01f);
    }

    [Fact]
    public void Code_can_find_the_elements_at_a_point_and_click_one_of_them()
    {
        var screen = new TestScreen();
        var window = screen.Show("<Window blocks='true'><Button name='Go' size='300,300'><Image name='Icon' size='40,40'/></Button></Window>");
        window.GetAll<UIButton>()[0].Click.Add(() => Events.Add("go"));

        // Takes pixels, here the centre of the window, and lists the uppermost element first. The
        // icon appears although it does not block.
        var hits = UI.HitAll(new Vector2(360, 640));
        Assert.Equal(["Icon", "Go", "Test"], hits.Select(hit => hit.Object.Name));
        // Send reaches the given object alone. The icon has no handler and the click does not
        // climb to the button, so the caller has to choose the parent.
        UI.Send(hits[0].Object, PointerKind.Click, default);
        Assert.Empty(Events);
        UI.Send(hits[0].Parent!.Object, PointerKind.Click, default);

        Assert.Equal(["go"], Events);
    }

    /// <summary>A component that reacts to clicks alone.</summary>
    public sealed class Card : Component
    {
        protected override void WhenClicked(PointerEvent press) => Events.Add("card");
    }

    /// <summary>A component that records its pointer events.</summary>
    public sealed class Stick : Component
    {
        protected override void WhenPressed(PointerEvent press) => Events.Add($"press {press.Id}");

        protected override void WhenReleased(PointerEvent press) => Events.Add("release");

        protected override void WhenDragBegan(PointerEvent press) => Events.Add("drag begins");

        protected override void WhenDragged(PointerEvent press) => Events.Add($"drag {press.Delta.X:0}");

        protected override void WhenDragEnded(PointerEvent press) => Events.Add("drag ends");
    }
}
