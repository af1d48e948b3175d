/*
 * Checks where the interface puts its elements, how large it makes them and what it draws of them.
 * The tests build a canvas with TestScreen, load a layout from markup, change it in code and
 * compare the result in canvas units, world units or pixels. Several read a size or position
 * without running a frame in between, so the layout has to be current as soon as it is asked for.
 * The two list tests share Fill, which copies a hidden template row, and RowRecorder, which
 * reports to a static list when a copy is created.
 */
using Engine;
using Xunit;

namespace Tests;

public sealed class LayoutTests
{
    /// <summary>
    /// Static because the recorders are created from markup and hold no reference to the test. Fill
    /// empties it first, so it describes the last filling alone.
    /// </summary>
    private static readonly List<string> VisibleRows = [];

    /// <summary>
    /// A match of 0 keeps the width at 1440, a match of 1 the height at 2560. For 1024 x 1536 the
    /// first gives a height of 1440 * 1536 / 1024 = 2160, the second a width of 2560 * 1024 / 1536
    /// = 1706.67.
    /// </summary>
    [Theory]
    [InlineData(720, 1280, 0, 1440, 2560)]
    [InlineData(1024, 1536, 0, 1440, 2160)]
    [InlineData(1024, 1536, 1, 1706.67f, 2560)]
    public void A_canvas_keeps_its_width_or_its_height(float width, float height, float match, float canvasWidth, float canvasHeight)
    {
        var screen = new TestScreen(width, height);
        screen.Canvas.Object.Get<UICanvas>()!.Match = match;

        Assert.Equal(canvasWidth, screen.Canvas.Size.X, 1);
        Assert.Equal(canvasHeight, screen.Canvas.Size.Y, 1);
    }

    [Fact]
    public void Resizing_the_window_does_not_fill_the_memory()
    {
        var screen = new TestScreen(1080, 1920);
        screen.Show("<Window><Element shape='band' anchor='fill'/></Window>");
        // The set keeps hold of each picture, so the sum below counts what all 40 still store
        // after the last frame. With one entry for each pixel of the window they would need over
        // 40 * 1080 * 1920, about 83 million, and break the limit.
        var painted = new HashSet<Picture>();
        for (var i = 0; i < 40; i++)
        {
            Device.ScreenSize += new Vector2(1, 2);
            painted.Add(screen.Draw().Items[0].Picture!);
        }

        Assert.Equal(40, painted.Count);
        Assert.InRange(painted.Sum(picture => picture.Pixels.Length), 0, 50_000_000);
    }

    [Fact]
    public void Half_a_unit_of_the_interfaces_world_is_128_canvas_units_and_screen_points_come_back()
    {
        var screen = new TestScreen();
        var box = (UIElement)screen.Show("<Element at='100,200' size='300,100'/>").Transform;

        var position = box.Position;
        box.Position += new Vector3(0.5f, 0, 0);
        Assert.Equal(228, box.At.X, 2);

        // One canvas unit is half a pixel here, so 100,200 lies at 360 + 100 / 2 = 410 and 640 +
        // 200 / 2 = 740. The position was read before the box moved and still stands for its old
        // place.
        var screenPosition = UI.Camera.WorldToScreen(position);
        Assert.True(Vector2.Distance(new Vector2(410, 740), new Vector2(screenPosition.X, screenPosition.Y)) < 0.01f);
        Assert.True(UI.ScreenToWorld(box, new Vector2(410, 740), UI.Camera, out var back));
        Assert.True(Vector3.Distance(position, back) < 0.01f);
        Assert.True(UI.Contains(box, new Vector2(box.Position.X, box.Position.Y), null));
        // Half the width is 150 canvas units, which is 150 / 256 = 0.586 in the world, so 0.6 is
        // just outside.
        Assert.False(UI.Contains(box, new Vector2(box.Position.X + 0.6f, box.Position.Y), null));
    }

    /// <summary>
    /// Positions run from the centre of the 1440 x 2560 canvas to the centre of the element. In the
    /// first case the corner 720,-1280 moves by -32,48 and then by half the size inwards, which
    /// gives 588,-1182. Along a filled axis the size is added to that of the canvas: 1440 - 64 =
    /// 1376. In the last case the height is 1280 - 8 - 40 = 1232.
    /// </summary>
    [Theory]
    [InlineData("at='-32,48' anchor='bottom-right' size='200,100'", 588, -1182, 200, 100)]
    [InlineData("anchor='fill' size='-64,0'", 0, 0, 1376, 2560)]
    [InlineData("anchor='fill-top' at='0,-8' size='0,80'", 0, 1232, 1440, 80)]
    public void An_element_stays_at_its_corner_edge_or_centre(string location, float x, float y, float width, float height)
    {
        var box = (UIElement)new TestScreen().Show($"<Element {location}/>").Transform;

        Assert.Equal(new Vector3(x, y, 0), box.LocalPosition);
        Assert.Equal(new Vector2(width, height), box.Size);
    }

    [Fact]
    public void Rows_and_columns_grow_with_their_active_children_and_ignore_hidden_ones()
    {
        var column = (UIElement)new TestScreen().Show("""
            <Column gap="10" padding="5">
              <Element name="Template" size="500,500" hidden="true"/>
              <Element size="900,900" floats="true"/>
              <Row name="Row" gap="4"><Element size="30,20"/><Element name="Wide" size="60,40"/></Row>
              <Grid name="Grid" size="100,0" cell-size="45,30" gap="10"><Element/><Element/><Element/></Grid>
            </Column>
            """).Transform;

        // The width is the larger of the row (30 + 4 + 60 = 94) and the grid (100), plus padding
        // on both sides. Two cells of 45 and a gap fill the grid's 100, so the third begins a
        // second line: 30 + 10 + 30 = 70.
        Assert.Equal(new Vector2(110, 5 + 40 + 10 + 70 + 5), column.Size);
        ((UIElement)column.Find("Row/Wide")!).SizeDelta = new Vector2(200, 60);
        // The row is now 30 + 4 + 200 = 234 wide and 60 high.
        Assert.Equal(new Vector2(244, 150), column.Size);
        column.Find("Grid")!.Object.Active = false;
        // The gap disappears together with the grid: 5 + 60 + 5 = 70.
        Assert.Equal(new Vector2(244, 70), column.Size);
    }

    [Fact]
    public void A_close_button_stays_at_the_corner_of_its_dialog()
    {
        var window = new TestScreen().Show("""
            <Window><Column name="Root"><Element size="600,400"/><Element name="More" size="600,200" hidden="true"/></Column>
              <Button name="ButtonClose" beside="@Root" anchor="top-right" at="32,56" size="128,128"/></Window>
            """);
        var cross = window.Transform.Find("ButtonClose")!;
        Assert.Equal(new Vector3(300 + 32 - 64, 200 + 56 - 64, 0), cross.LocalPosition);

        window.Transform.Find("Root/More")!.Object.Active = true;
        // The column is now 600 high, so its upper edge is at 300 and the button at 300 + 56 - 64
        // = 292, without a frame having run.
        Assert.Equal(new Vector3(268, 292, 0), cross.LocalPosition);
    }

    [Fact]
    public void A_row_divides_its_width_among_its_children_only_when_it_shares()
    {
        var row = new TestScreen().Show("<Row size='500,100' shares='true'><Element name='One'/><Element/><Element/><Element/><Element/></Row>");
        var element = (UIElement)row.Transform.Find("One")!;
        Assert.Equal(100, element.Size.X);

        // While the row shares, each of the five children gets 500 / 5 = 100. Afterwards a child's
        // own width counts again, and the untouched ones keep the 100 they were given.
        row.Get<UIFlow>()!.Shares = false;
        element.SizeDelta = element.SizeDelta with { X = 180 };

        Assert.Equal(180, element.Size.X);
        Assert.Equal(100, ((UIElement)row.Transform.Child(4)).Size.X);
    }

    [Fact]
    public void Of_100_new_rows_only_the_visible_ones_are_reported_as_visible()
    {
        var list = new TestScreen().Show(List);
        Fill(list, 100);

        Assert.Equal(["0", "1", "2", "3", "4", "5"], VisibleRows);
    }

    [Fact]
    public void A_list_that_is_rebuilt_and_scrolled_in_one_call_shows_the_wanted_row_at_its_corner()
    {
        var list = new TestScreen().Show(List);
        Fill(list, 20);
        var scroll = list.Get<UIScroll>()!;
        var content = scroll.Content!;
        while (content.ChildCount > 1) content.Child(1).Object.Destroy();
        Fill(list, 50);

        // Child 0 is the template, so this is row 30, with 30 * 100 = 3000 units of rows above it.
        // The content is 5000 high and the view 600, which leaves 4400 to scroll; 1 stands for the
        // top.
        var row = (UIElement)content.Child(31);
        content.LocalPosition = -(scroll.Viewport.LocalPosition + row.LocalPosition);

        Span<Vector3> corners = stackalloc Vector3[4], view = stackalloc Vector3[4];
        row.GetCorners(corners);
        scroll.Viewport.GetCorners(view);
        Assert.True(Vector3.Distance(view[1], corners[1]) < 0.001f);
        Assert.Equal(1 - 3000 / 4400f, scroll.NormalizedPosition.Y, 3);
    }

    [Fact]
    public void A_new_size_is_reported_once_and_may_change_other_elements()
    {
        var screen = new TestScreen();
        var box = screen.Show("<Element size='100,100'><Follower target='@Target'/><Element name='Target' size='10,10'/></Element>");
        screen.Run();
        var follower = box.Get<Follower>()!;
        // The first frame may report the initial size, which must not be counted.
        follower.Calls = 0;

        ((UIElement)box.Transform).SizeDelta = new Vector2(300, 200);
        screen.Run(3);

        Assert.Equal(1, follower.Calls);
        Assert.Equal(new Vector2(300, 200), follower.Target!.Size);
    }

    [Fact]
    public void An_element_that_clips_inside_another_one_does_not_show_more_than_the_outer_one()
    {
        var screen = new TestScreen();
        screen.Show("<Element clips='true' size='400,400'><Element clips='true' size='200,900'><Element style='panel' size='900,900'/></Element></Element>");
        // The two areas share 200 x 400 canvas units, or 100 x 200 pixels around the window's
        // centre 360,640. Clip holds the least x and y, then the greatest.
        Assert.Equal(new Vector4(310, 540, 410, 740), screen.Draw().Items[0].Clip);
    }

    [Fact]
    public void A_canvas_can_stand_in_the_world()
    {
        var screen = new TestScreen();
        SceneObject.CreateWith<SceneCamera>("Camera").Transform.Position = new Vector3(0, 0, -10);
        var (label, _) = TemplateReader.Read("Label.xml",
            "<Canvas in-world='true' size='200,100' local-position='1,2,3' scale='0.01'><Element style='card' anchor='fill'/></Canvas>");
        Templates.Copy(label!, null);
        Host.Headless = false;
        screen.Run();
        Host.Headless = true;

        var positions = Host.Frame[0].Vertices.ToArray().Select(vertex => vertex.Position).ToArray();
        // At a scale of 0.01 the canvas measures 2 x 1 around 1,2,3.
        Assert.Equal(new Vector3(0, 1.5f, 3), positions.Aggregate(Vector3.Min));
        Assert.Equal(new Vector3(2, 2.5f, 3), positions.Aggregate(Vector3.Max));
    }

    private const string List = """
        <Scroll size="400,600">
          <Column name="Grid"><Element name="Row" size="400,100" hidden="true"><RowRecorder/></Element></Column>
        </Scroll>
        """;

    private static void Fill(SceneObject list, int count)
    {
        VisibleRows.Clear();
        var content = list.Get<UIScroll>()!.Content!;
        var template = content.Child(0).Object;
        for (var i = 0; i < count; i++)
        {
            var row = Templates.Copy(template, content);
            // Starting from zero, a row can get its place in WhenCreated only from the column.
            row.Transform.LocalPosition = Vector3.Zero;
            row.Name = $"{i}";
            row.Get<RowRecorder>()!.Scroll = list.Get<UIScroll>();
            // Activation comes last because WhenCreated reads the name and the scroll.
            row.Active = true;
        }
    }

    /// <summary>Records its row if it is created inside the visible part of the list.</summary>
    public sealed class RowRecorder : Component
    {
        public UIScroll? Scroll;

        protected override void WhenCreated()
        {
            if (Scroll is not null && UI.Contains(Scroll.Viewport, new Vector2(Transform.Position.X, Transform.Position.Y), null)) VisibleRows.Add(Object.Name);
        }
    }

    /// <summary>Copies its own size to another element.</summary>
    public sealed class Follower : Component
    {
        public UIElement? Target;

        public int Calls { get; set; }

        protected override void WhenSizeChanged()
        {
            Calls++;
            Target!.SizeDelta = ((UIElement)Transform).Size;
        }
    }
}
