/*
 * Checks how XML layouts are tied to view classes and how faults in layouts and styles are
 * reported. The reader fills the fields of a view with the elements of the same name and connects
 * buttons to its OnClick methods. The views at the end write to the static Clicks list, as they
 * are created by the reader and do not know the test. Faults are compared as text with file name
 * and line.
 */
using Engine;
using Xunit;

namespace Tests;

public sealed class BindingTests
{
    private static readonly List<string> Clicks = [];

    public BindingTests() => Clicks.Clear();

    [Fact]
    public void Fields_and_buttons_of_a_window_find_each_other_by_name_also_in_copies()
    {
        var screen = new TestScreen();
        // FindCell is shared by all readers, so the old one is kept and put back before the first
        // assertion, where a failure could no longer leave the test's cell behind.
        var before = TemplateReader.FindCell;
        var (cell, _) = TemplateReader.Read("PriceCell.xml", "<Cell size='200,200'><Text name='TextName'/><Button name='ButtonBuy' size='100,100'/></Cell>");
        TemplateReader.FindCell = _ => cell;
        // The file name selects the class TradeWnd. The second cell is called "17", but its bind
        // attribute adds it to the Price array, which therefore has both cells in the order of the
        // layout.
        var window = screen.Show("""
            <Window>
              <Row name="Grid"><Use cell="PriceCell" name="Price"/><Use cell="PriceCell" name="17" bind="Price"/></Row>
              <Text name="TextName" text="Hello"/>
              <Button name="ButtonClose" size="10,10"/>
              <Button name="ButtonTab" size="10,10" click="OnClickTab(2)"/>
            </Window>
            """, "TradeWnd.xml").Get<TradeWnd>()!;
        TemplateReader.FindCell = before;

        Assert.Equal("Hello", window.TextName!.Text);
        Assert.Equal(["Price", "17"], window.Price.Select(price => price.Object.Name));
        // Both the window and the cell have a TextName, and each view must get the one from its
        // own part of the layout.
        Assert.NotSame(window.TextName, window.Price[0].TextName);
        Assert.Null(window.TextMissing);

        foreach (var button in window.Object.GetAll<UIButton>()) button.Press();
        // The copy is not read from XML, yet its button must find the handler of its cell.
        Templates.Copy(window.Price[1].Object, window.Price[1].Transform.Parent).GetAll<UIButton>()[0].Press();
        Assert.Equal(["buy Price", "buy 17", "close", "tab 2", "buy 17"], Clicks);
    }

    /// <summary>
    /// Without a click attribute a button looks for OnClick plus its own name. The argument in
    /// brackets must fit the parameter, so "two" finds no method that takes an int. A picture part
    /// without all three numbers behind the '@' is taken as a symbol name as a whole.
    /// </summary>
    [Theory]
    [InlineData("<Window>\n<Button name='ButtonX' click='OnClickNothing'/></Window>", "There is no method 'OnClickNothing' for 'click'")]
    [InlineData("<Window>\n<Button name='ButtonX'/></Window>", "There is no method 'OnClickButtonX' for 'click'")]
    [InlineData("<Window>\n<Button click='OnClickTab(two)'/></Window>", "There is no method 'OnClickTab(two)' for 'click'")]
    [InlineData("<Window>\n<Text style='titel'/></Window>", "There is no style 'titel'")]
    [InlineData("<Window>\n<Text colour='purpel'/></Window>", "'purpel' is no value for 'colour'")]
    [InlineData("<Window>\n<Image click='OnClickTab(1)'/></Window>", "'Image' has no 'click'")]
    [InlineData("<Window>\n<Image picture='shield:gold crwon:red@50,40,60'/></Window>", "There is no symbol 'crwon'")]
    [InlineData("<Window>\n<Image picture='shield:gold crown:purpel@50,40,60'/></Window>", "There is no tone 'purpel'")]
    [InlineData("<Window>\n<Image picture='shield:gold crown:red@50,40'/></Window>", "There is no symbol 'crown:red@50,40'")]
    public void Mistakes_in_a_layout_are_reported_with_their_line(string layout, string fault)
    {
        _ = new TestScreen();
        Assert.Equal([$"TradeWnd.xml(2): {fault}"], TemplateReader.Read("TradeWnd.xml", layout).Faults.Select(found => found.ToString()));
    }

    [Theory]
    [InlineData("<Styles>\n<Style name='a' sahdow='1'/></Styles>", "Nothing has a 'sahdow'")]
    [InlineData("<Styles>\n<Style name='a' style='b'/></Styles>", "There is no style 'b' before 'a'")]
    [InlineData("<Styles>\n<Tone name='a' value='#FFFFFF'/></Styles>", "'a' needs three colours: light, main, deep")]
    public void Mistakes_in_the_styles_are_reported_with_their_line(string styles, string fault)
    {
        Assert.Equal([$"styles.xml(2): {fault}"], Styles.Load("styles.xml", styles).Select(found => found.ToString()));
        // Loading replaces the styles that all tests share, so those of the game must be loaded
        // again for the tests that follow.
        Styles.Load("styles.xml", File.ReadAllText(Content.Project.FullPath("src/Client/Ui/styles.xml")));
    }

    [Fact]
    public void Every_style_and_layout_of_the_game_is_right()
    {
        _ = new TestScreen();
        var styles = Content.Project.FullPath("src/Client/Ui/styles.xml");
        Assert.Empty(Styles.Load(styles, File.ReadAllText(styles)));
        Assert.Empty(Content.Layouts.Check());
    }

    [Fact]
    public void A_class_without_a_layout_uses_that_of_its_base_class()
    {
        _ = new TestScreen();
        var handle = ContentStore.LoadNow<SceneObject>(nameof(GoldenSwitch));

        // The object bears the name that was asked for, not that of the base class whose layout it
        // uses.
        Assert.Equal(nameof(GoldenSwitch), handle.Result!.Name);
    }

    public class Switch : UIView;

    public sealed class GoldenSwitch : Switch;

    public sealed class TradeWnd : UIView
    {
        public UIText? TextName, TextMissing;
        public PriceCell[] Price = [];

        /// <summary>
        /// The handlers are private and called only through their names in the layout. Renaming one
        /// compiles, but the layout then reports a fault.
        /// </summary>
        private void OnClickButtonClose() => Clicks.Add("close");

        private void OnClickTab(int tab) => Clicks.Add($"tab {tab}");
    }

    public sealed class PriceCell : UIView
    {
        public UIText? TextName;

        /// <summary>
        /// A handler may take its own view as parameter and then receives the cell that holds the
        /// pressed button, which is how the two cells are told apart.
        /// </summary>
        private void OnClickButtonBuy(PriceCell cell) => Clicks.Add($"buy {cell.Object.Name}");
    }
}
