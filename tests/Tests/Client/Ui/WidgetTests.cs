/*
 * Exercises single widgets on a simulated screen: the layered health bar, flying coins,
 * backgrounds, held and automatic buttons, growing lists, tabs and typed text. Most tests open a
 * page or create an element, let game time pass with Run and then read what the widget shows.
 * Times and expected values belong together, so a change to an animation's length needs new
 * numbers here. The tab test builds its own small screen from a layout text instead.
 */
using Client;
using Engine;
using Xunit;

namespace Tests;

public sealed class WidgetTests : IDisposable
{
    /// <summary>
    /// The test framework creates the class anew for each test, so each one starts with its own
    /// screen, which Dispose takes down before the next.
    /// </summary>
    private readonly GameScreen game = new();

    public void Dispose() => game.Dispose();

    /// <summary>
    /// The text counts the layers left, and the fill belongs to the top one. 25,000 in layers of
    /// 10,000 is two full ones and a half: x3, 0.5, third tone. Exactly 20,000 is a full second
    /// layer, not an empty third.
    /// </summary>
    [Theory]
    [InlineData(25_000, 100_000, 10_000, "x3", 0.5f, "gold")]
    [InlineData(20_000, 100_000, 10_000, "x2", 1, "green")]
    [InlineData(5_000, 8_000, 8_000, "x1", 0.625f, "red")]
    public void A_bosss_health_is_shown_in_layers(int health, int max, int layer, string text, float fill, string tone)
    {
        var bar = (SliderMultiLayerCtrl)ContentStore.Instantiate("SliderMultiLayerCtrl", WindowManager.RootUI1)!.Get<SliderMultiLayerCtrl>()!;
        bar.Tones = "red,green,gold";
        // A maximum of zero must neither fail nor spoil the values shown next.
        bar.ShowHPLayer(0, 0);
        bar.ShowHPLayer(health, max);
        Assert.Equal((layer, text, fill, tone), (bar.SingleLayerHP, bar.TextCurrentLayer.Text, bar.ImageForeground.FillAmount, ((UIElement)bar.ImageForeground.Transform).Tone));
        game.Run(0.5f);
        // The argument is the fill that remains, not the damage. The flash follows it slowly:
        // about halfway after 0.2 s, there after 0.5 s.
        bar.TakeDamage(fill - 0.2f);
        game.Run(0.2f);
        Assert.InRange(bar.ImageFlash.FillAmount, fill - 0.15f, fill - 0.05f);
        game.Run(0.3f);
        Assert.Equal(fill - 0.2f, bar.ImageFlash.FillAmount, 0.02f);
    }

    [Fact]
    public void At_most_ten_icons_spring_out_of_a_reward_and_reach_their_counter()
    {
        CoinsPoolManager.Instance.SpawnGold(new Vector3(-2, -3, 0), new Vector3(2, 4, 0), 25);
        game.Run(0.45f);
        var coins = WindowManager.RootLoading.Object.GetAll<CoinsItem>();
        Assert.Equal(10, coins.Count);
        game.Run(0.05f);
        Assert.InRange(Vector3.Distance(coins[0].Transform.Position, new Vector3(-2, -3, 0)), 0.2f, 0.76f);
        game.Run(2);
        Assert.All(coins, coin => Assert.False(coin.Object.Active));
    }

    [Fact]
    public void A_background_covers_windows_of_every_shape()
    {
        // The larger of the two ratios counts, so no edge stays bare: 2560 / 1024 = 2.5 in both
        // orientations.
        Assert.Equal(new Vector2(2.5f), AutoBackgroundScaler.Cover(new(1024, 1024), new(1440, 2560)));
        Assert.Equal(new Vector2(2.5f), AutoBackgroundScaler.Cover(new(1024, 1024), new(2560, 1440)));
        Assert.Equal(new Vector2(1440 / 1024f), AutoBackgroundScaler.Cover(new(1024, 1024), new(1440, 1080)));
        var window = game.Open<BackgroundWnd>(opened => opened.SetPetWnd());
        window.SetHeroWnd();
        Assert.Equal("RootHeroWnd", Assert.Single(window.Transform.Children, root => root.Object.Active).Object.Name);
        Assert.Equal(new Vector2(1440, 2560), window.RootHeroWnd.Size);
    }

    [Fact]
    public void A_held_button_repeats_its_click_and_an_ignored_one_clicks_by_itself()
    {
        var page = game.Open<TestPage>();
        var clicks = 0;
        var plus = UIElement.New("Plus", page.Transform).Object.Add<UILongPress>();
        ((UIElement)plus.Transform).Size = new Vector2(200);
        ((UIElement)plus.Transform).Blocks = true;
        plus.PointerClick.Add(() => clicks++);
        game.Run(0.05f);
        // The expected numbers are running totals: holding for 0.35 s clicks three times, a short
        // press once more. The pause after the release shows that the repeating has stopped.
        foreach (var (seconds, expected) in new[] { (0.35f, 3), (0.05f, 4) })
        {
            Device.ReportPointer(Pointer.Mouse, Device.ScreenSize / 2, true);
            game.Run(seconds);
            Device.ReportPointer(Pointer.Mouse, Device.ScreenSize / 2, false);
            game.Run(0.5f);
            Assert.Equal(expected, clicks);
        }

        var button = UIElement.New("Claim", page.Transform).Object.Add<UIButton>();
        button.Click.Add(() => clicks++);
        var auto = (UIAutoClick)UIElement.New("Auto", page.Transform).Object.Add(new UIAutoClick { ButtonAuto = button, TextAuto = page.TextMoney });
        // The countdown takes ten seconds: 6 are left after 4, and after 11 the button has been
        // clicked once, which raises the shared counter from 4 to 5.
        game.Run(4);
        Assert.Equal("In 6 s", page.TextMoney.Text);
        game.Run(7);
        Assert.Equal(5, clicks);
        Assert.True(auto.IsRunning);
    }

    [Fact]
    public void Lists_grow_and_shrink_with_what_they_show()
    {
        var cell = game.Open<RewardWnd>().RewardItem;
        foreach (var amounts in new int[][] { [1, 2, 3], [7], [4, 5] })
        {
            cell.Fill(amounts, (item, amount) => item.Count = amount);
            var shown = cell.Transform.Parent!.Children.Where(transform => transform.Object.Active).Select(transform => transform.Get<RewardItem>()!.TextCount.Text);
            Assert.Equal(amounts.Select(amount => $"x{amount}"), shown);
        }
        // Cells are reused and only switched off when a list shrinks: the template and the three
        // cells of the longest list remain.
        Assert.Equal(4, cell.Transform.Parent!.ChildCount);
    }

    [Fact]
    public void One_tab_is_always_on()
    {
        var screen = new TestScreen();
        var row = screen.Show("""
            <Row size="600,96"><TabBar/><Toggle size="200,96"/><Toggle size="200,96"/><Toggle size="200,96" interactable="false"/></Row>
            """);
        var bar = row.Get<TabBar>()!;
        var changes = 0;
        bar.Change.Add(() => changes++);
        screen.Run();
        // The tabs are centred at -200, 0 and 200. Tapping the selected tab again or the disabled
        // one changes nothing, so four taps make two changes.
        foreach (var (x, selected) in new[] { (0, 1), (0, 1), (200, 1), (-200, 0) })
        {
            screen.Tap(x, 0);
            Assert.Equal([selected], row.GetAll<UIToggle>().Index().Where(tab => tab.Item.IsOn).Select(tab => tab.Index));
        }
        Assert.Equal((0, 2), (bar.Selected, changes));
    }

    [Fact]
    public void Spoken_texts_appear_letter_by_letter()
    {
        var page = game.Open<TestPage>();
        var speech = page.TextMoney.Object.Add<TextAnim>();
        speech.OnStart("Hello");
        game.Run(0.13f);
        Assert.Equal((2, true), (page.TextMoney.VisibleCharacters, speech.IsTyping));
        speech.Stop();
        // Stopping shows the whole text at once, for which the limit is int.MaxValue.
        Assert.Equal((int.MaxValue, false), (page.TextMoney.VisibleCharacters, speech.IsTyping));
        speech.OnStart("");
        Assert.False(speech.IsTyping);
    }
}
