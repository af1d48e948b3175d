/*
 * Checks how texts are read, measured, broken into lines and drawn. The helper Text puts a single
 * text on a new TestScreen, and the tests then change it and read its character count, preferred
 * size or link without running a frame. Those about pixels, colours and atlas pages draw instead
 * and look at the vertices and items of the view. The expected widths and line counts depend on
 * the fonts and styles that the test content provides.
 */
using Engine;
using Xunit;

namespace Tests;

public sealed class TextTests
{
    /// <summary>Height of a line in the style "body".</summary>
    private const float LineHeight = 52;

    [Fact]
    public void Tags_do_not_count_as_letters_but_a_literal_text_shows_them()
    {
        var text = Text("<Text style='label'/>");
        text.Text = "a<color=#FF0000>bc</color> <size=80>d</size><b>";
        // Five letters, including the space, and the three of "<b>", which is not taken as a tag
        // and stays visible.
        Assert.Equal(8, text.CharacterCount);
        var plain = text.PreferredSize;

        text.Literal("<size=80>d</size>");
        // All of it is shown: 9 + 1 + 7 characters.
        Assert.Equal(17, text.CharacterCount);
        Assert.True(text.PreferredSize.X > plain.X);

        // Unlike a literal, a text set by key has its tags read, so only the "d" counts.
        text.Key = "<size=80>d</size>";
        Assert.Equal(1, text.CharacterCount);
        text.Text = "<size=1e30>d";
        // A size as extreme as 1e30 is refused, and the tag stays as text: 11 characters and the
        // "d".
        Assert.Equal(12, text.CharacterCount);
    }

    [Theory]
    [InlineData("One two three four", 300, 2)]
    [InlineData("等级提升后可以建造新的建筑物。", 340, 2)]
    [InlineData("ヒーローはダンジョンでゴールドを", 340, 3)]
    [InlineData("水晶クリスタル争奪戦", 240, 3)]
    [InlineData("영웅을 강화하여 더 강한", 300, 2)]
    [InlineData("Donaudampfschifffahrtsgesellschaft", 300, 3)]
    [InlineData("one\n\nthree", 300, 3)]
    // A full stop never begins a line.
    [InlineData("水晶水。晶水", 130, 3)]
    public void Lines_break_where_each_language_breaks_them(string words, float width, int lines)
    {
        var text = Text($"<Text style='body lines' size='{width},0'/>");
        text.Text = words;

        // The text has no height of its own to obey, so its preferred height tells the number of
        // lines. An empty line counts, as in "one\n\nthree", and a word without any space is split
        // when it is too wide.
        Assert.Equal(lines, MathF.Round(text.PreferredSize.Y / LineHeight));
        Assert.InRange(text.PreferredSize.X, 1, width + 1);
    }

    [Theory]
    [InlineData("さあお楽しみ", 220, "お楽しみ")]
    [InlineData("さくらさくら、花", 300, "さくらさくら、")]
    [InlineData("Strawberries or figs", 300, "Strawberries")]
    public void Lines_break_between_words_where_there_is_room(string words, float width, string longestLine)
    {
        var text = Text($"<Text style='body centred-lines' size='{width},0'/>");
        text.Text = words;
        var broken = text.PreferredSize.X;
        text.Text = longestLine;

        // A broken text is as wide as its longest line. Setting that line alone must give exactly
        // the same width, which shows where the break fell.
        Assert.Equal(text.PreferredSize.X, broken);
    }

    [Fact]
    public void A_ribbon_grows_with_its_text_up_to_a_largest_width()
    {
        var ribbon = Text("<Text style='ribbon'/>");
        ribbon.Text = "Bag";
        // Short texts get the smallest width, 640, and long ones stop at 1120. The text between
        // them must lie strictly inside these limits, so that it proves real growth.
        Assert.Equal(640, Width());
        ribbon.Text = "Duties of the day";
        Assert.InRange(Width(), 641, 1119);
        ribbon.Text = "Shards of the legendary kind";
        Assert.Equal(1120, Width());

        float Width() => ((UIElement)ribbon.Transform).Size.X;
    }

    [Fact]
    public void A_link_is_found_under_the_finger()
    {
        var text = Text("<Text style='body'/>");
        text.Text = "Read the <link=https://rules>rules</link>, please";
        var end = text.PreferredSize.X / 2;

        // Without the tags there are 22 letters, and "rules" takes the 10th to the 14th, around
        // the middle. A tenth of the way to the right end falls into it, while nine tenths to the
        // left falls into "Read".
        Assert.Equal("https://rules", text.LinkAt(ToPixels(end * 0.1f), UI.Camera));
        Assert.Null(text.LinkAt(ToPixels(-end * 0.9f), UI.Camera));

        // The text is in the middle of a window of 720 x 1280 pixels, each of which is two canvas units wide.
        static Vector2 ToPixels(float x) => new(360 + x / 2, 640);
    }

    [Theory]
    [InlineData(720, 1280)]
    [InlineData(1080, 1920)]
    public void Letters_icons_and_boxes_lie_on_whole_pixels_at_every_window_size(float width, float height)
    {
        var screen = new TestScreen(width, height);
        screen.Show("""
            <Window>
              <Text style="title" at="3.3,7.7" text="Sharp Wäh 42" picture="house:gold"/>
              <Element style="panel" at="11.1,-300.3" size="333,401"/>
            </Window>
            """);
        var view = screen.Draw();
        // Six vertices make one box, so between 30 and 60 boxes are expected. The lower limit
        // keeps the loop from passing because nothing was drawn.
        Assert.InRange(view.VertexCount, 6 * 30, 6 * 60);
        for (var i = 0; i < view.VertexCount; i += 6)
        {
            var corner = view.Vertices[i].Position;
            // The third vertex is the corner opposite the first, so the two together give one
            // vertical and one horizontal edge.
            var opposite = view.Vertices[i + 2].Position;
            Assert.True(MathF.Abs(corner.X - MathF.Round(corner.X)) < 0.01f && MathF.Abs(opposite.Y - MathF.Round(opposite.Y)) < 0.01f, $"{corner} {opposite}");
        }
    }

    [Fact]
    public void A_text_gets_the_size_that_its_new_style_needs()
    {
        var screen = new TestScreen();
        var text = (UIElement)screen.Show("<Text size='240,0' style='title' text='Unforgettable'/>").Transform;
        // Lets the title style settle first, so that the change has an old size to replace.
        screen.Draw(4);
        text.Style = "body";
        screen.Draw(4);
        var size = text.Size;

        Assert.Equal(((UIElement)screen.Show("<Text size='240,0' style='body' text='Unforgettable'/>").Transform).Size, size);
    }

    [Fact]
    public void A_text_takes_the_tone_of_the_element_around_it()
    {
        Assert.Equal(Colours("<Text tone='red' style='toned' text='Won'/>"), Colours("<Element tone='red'><Text style='toned' text='Won'/></Element>"));

        static IEnumerable<uint> Colours(string layout)
        {
            var screen = new TestScreen();
            screen.Show(layout);
            // The vertices are copied before the second call builds a new screen and resets the
            // host.
            return screen.Draw().Vertices.ToArray().Select(vertex => vertex.Colour);
        }
    }

    [Fact]
    public void A_shape_as_wide_as_an_atlas_page_gets_a_page_of_its_own()
    {
        var screen = new TestScreen(1134, 2016);
        screen.Show("<Window><Element style='beam' size='2600,1300'/><Text style='title' text='Won'/></Window>");
        var view = screen.Draw();
        // The window has 1134 / 1440 = 0.7875 pixels to a unit, so the shape needs 2600 * 0.7875 =
        // 2047.5, rounded up to 2048. Six vertices in the first item mean that the shape is drawn
        // alone, without the letters.
        Assert.Equal(2048, view.Items[0].Picture!.Width);
        Assert.Equal(6, view.Items[0].Count);
    }

    /// <summary>
    /// The backslash at the end has nothing to escape and is kept.
    /// </summary>
    [Fact]
    public void Escape_sequences_become_the_characters_that_they_stand_for() => Assert.Equal("a\nb\\c\\", UI.Unescape("a\\nb\\\\c\\"));

    private static UIText Text(string layout) => new TestScreen().Show(layout).Get<UIText>()!;
}
