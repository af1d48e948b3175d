/*
 * Checks how windows are requested, loaded, stacked, hidden and closed, and how they pay through
 * the server. OpenAsync only queues a request, and the window exists after some frames have run,
 * so the tests call Run between a request and its check. What is checked without a Run in between
 * must hold at once, such as the effect of Close. The window manager and the Window types are
 * reached through static members, so each test gets its own screen, which is disposed after it.
 */
using Client;
using Data;
using Engine;
using Xunit;

namespace Tests;

public sealed class WindowTests : IDisposable
{
    private readonly GameScreen game = new();

    public void Dispose() => game.Dispose();

    [Fact]
    public void Windows_open_in_the_order_of_the_requests_and_replace_their_own_kind()
    {
        var order = new List<string>();
        OtherPage? first = null;
        // The second request for the same type will replace this window, so the callback keeps the
        // first instance for the comparison below.
        Window<OtherPage>.OpenAsync(() =>
        {
            order.Add("first");
            first = Window<OtherPage>.Instance;
        });
        // There is no layout for this window. Its callback is not run, but the requests behind it
        // must still be served.
        Window<MissingPage>.OpenAsync(() => order.Add("never"));
        Window<TestPage>.OpenAsync(() => order.Add("page"));
        Window<OtherPage>.OpenAsync(() => order.Add("other"));
        // No frame has run yet, so even the first request is still open.
        Assert.False(Window<OtherPage>.Exist);
        game.Run(0.3f);

        Assert.Equal(["first", "page", "other"], order);
        Assert.False(Window<MissingPage>.Exist);
        Assert.NotNull(first);
        Assert.True(first.IsDestroyed);
        Assert.NotSame(first, Window<OtherPage>.Instance);
        Assert.Equal(2, WindowManager.OpenWindows.Count);
        Assert.Same(WindowManager.RootUI2, Window<OtherPage>.Instance!.Transform.Parent);
        Assert.Same(Window<TestPage>.Instance!.Transform, WindowManager.FindWindow("TestPage"));
    }

    [Fact]
    public void Closing_runs_the_action_once_and_leaves_what_still_loads()
    {
        var closed = 0;
        game.Open<TestPage>();
        Window<TestPage>.OnClose = () => closed++;
        Window<TestPage>.OpenAsync();
        // Closes the open page and runs its action. The second Close finds no page and does
        // nothing, and the request made before them still brings a new page.
        Window<TestPage>.Close();
        Window<TestPage>.Close();
        Assert.Equal(1, closed);
        Assert.False(Window<TestPage>.Exist);
        game.Run(0.1f);
        Assert.True(Window<TestPage>.Exist);

        Window<TestPage>.OpenAsync();
        Window<TestPage>.OnClose = () => closed++;
        // Unlike Close, this also drops the request that is still loading, and it does not run
        // OnClose: the count stays 1.
        WindowManager.CloseAll(0);
        game.Run(0.1f);
        Assert.Equal((1, false), (closed, Window<TestPage>.Exist));

        // A window that closes everything while it opens, and asks for another one.
        Window<TestPage>.OpenAsync(() =>
        {
            // Closes the very window whose callback is running. The request made after it must
            // survive.
            WindowManager.CloseAll(0);
            Window<OtherPage>.OpenAsync();
        });
        game.Run(0.2f);
        Assert.Equal((false, true), (Window<TestPage>.Exist, Window<OtherPage>.Exist));
    }

    /// <summary>The screen would flicker if the frames between two pages were shown.</summary>
    [Fact]
    public void No_frame_is_shown_between_two_pages()
    {
        game.Open<TestPage>();
        game.Run(0.1f);
        Assert.False(WindowManager.IsUnsettled);
        Window<TestPage>.Close();
        Window<OtherPage>.OpenAsync();
        // Steps of zero seconds let loading go on without game time, so every single frame between
        // the pages is checked. The screen is still unsettled when the new page appears and needs
        // a little longer to settle.
        for (; !Window<OtherPage>.Exist; TestContent.Step(0)) Assert.True(WindowManager.IsUnsettled);
        Assert.True(WindowManager.IsUnsettled);
        game.Run(0.1f);
        Assert.False(WindowManager.IsUnsettled);
    }

    [Fact]
    public void An_image_loads_its_picture_when_it_is_asked_for()
    {
        var image = UIElement.New("Image", WindowManager.RootUI1).Object.Add<UIImage>();
        // No frame runs between the call and the check, so the picture must be there when Load
        // returns.
        image.Load("icon/element/1");
        Assert.NotNull(image.Sprite);
    }

    /// <summary>Otherwise a level that waits for its loading window would never start, and get no messages from the server.</summary>
    [Fact]
    public void A_routine_that_waits_for_a_cancelled_window_goes_on()
    {
        var isWaiting = true;
        var loadingSign = game.Open<LoadWnd>();
        Window<TestPage>.OpenAsync();
        var second = Window<OtherPage>.OpenAsync();
        TaskManager.Instance.Start(Wait());
        // Cancels both requests. The wait that the routine holds must end all the same, and the
        // loading sign must go out.
        WindowManager.CloseAll(0);
        game.Run(0.1f);
        Assert.False(isWaiting || loadingSign.Root.Object.Active);

        IEnumerator<WaitFor?> Wait()
        {
            yield return second;
            isWaiting = false;
        }
    }

    [Fact]
    public void A_reply_refreshes_the_windows_once_however_much_it_brings()
    {
        var page = game.Open<TestPage>();
        var before = page.Refreshes;
        // Twenty changes of 5 gold make 100, but the page is refreshed only once, in a later
        // frame.
        for (var i = 0; i < 20; i++) ResourceRules.AddMoney(GameScreen.Player, (int)EMoneySubType.Gold, 5);
        game.Run(0.1f);
        Assert.Equal(("100", before + 1), (page.TextMoney.Text, page.Refreshes));
    }

    [Fact]
    public void A_price_is_paid_when_the_server_has_accepted_the_request()
    {
        var refusal = "srv.locked";
        using var server = new TestServer(new MemoryTransport());
        // The variable is read for each request, so the test can switch from refusing to accepting
        // later on.
        server.Answer = (client, request) => client.Send(new NetMessage(request.Code) { Text = refusal });
        ClientNetworkManager.Connect();
        ResourceRules.AddMoney(GameScreen.Player, (int)EMoneySubType.Gold, 100);
        var page = game.Open<TestPage>();
        // One more than the player has. The window that tells where to get gold opens, and nothing
        // is paid.
        page.Buy(101);
        game.Run(0.1f);
        Assert.Equal("Gold", Window<ItemAccessWnd>.Instance!.TextName.Text);

        page.Buy(70);
        // Buy only sends the request. The gold is taken when the reply accepts it, so it is still
        // complete here and also after the refusal.
        Assert.Equal(100, GameScreen.Player.UserAttributes.Gold);
        game.Run(0.2f);
        Assert.Equal((100, true), (GameScreen.Player.UserAttributes.Gold, Window<ErrorWnd>.Exist));

        // The answer is applied even if the window has been closed.
        refusal = Refusal.None;
        page.Buy(70);
        Window<TestPage>.Close();
        game.Run(0.2f);
        Assert.Equal(30, GameScreen.Player.UserAttributes.Gold);
    }

    [Fact]
    public void A_window_that_opened_another_in_its_place_comes_back_after_it()
    {
        var page = game.Open<TestPage>();
        page.OpenOtherInPlace();
        game.Run(0.1f);
        // The page is only made transparent and stays open, so the same instance can come back.
        Assert.Equal(0, page.Get<UIGroup>()!.Alpha);
        var before = page.Refreshes;
        Window<OtherPage>.Close();
        // The other window may have changed what this one shows, so it is refreshed.
        Assert.Equal((1, before + 1), (page.Get<UIGroup>()!.Alpha, page.Refreshes));

        // The player closes the page before the other one has loaded.
        page.OpenOtherInPlace();
        // Closing the page also cancels the window it has asked for, which would otherwise open
        // with nothing to return to.
        Window<TestPage>.Close();
        game.Run(0.1f);
        Assert.False(Window<OtherPage>.Exist);
    }

    [Fact]
    public void A_covered_window_is_inactive_until_the_upper_one_closes()
    {
        game.Open<TestPage>();
        game.Open<CoveringPage>();
        Assert.False(Window<TestPage>.Instance!.IsRunning);
        // Hide only makes the window transparent. The page below runs again after Close.
        Window<CoveringPage>.Hide();
        Assert.Equal(0, Window<CoveringPage>.Instance!.Get<UIGroup>()!.Alpha);
        Window<CoveringPage>.Close();
        Assert.True(Window<TestPage>.Instance!.IsRunning);
    }

    /// <summary>Windows with HasHalfScreen have backgrounds that lie below the hub's pages, so those must be hidden.</summary>
    [Fact]
    public void The_hub_is_inactive_as_long_as_any_window_covers_it()
    {
        game.Open<HalfCoveringPage>();
        game.Open<CoveringPage>();
        // The lower window still covers the hub, so closing the upper one must not bring it back.
        Window<CoveringPage>.Close();
        Assert.False(WindowManager.RootUI1.Object.Active);
        Window<HalfCoveringPage>.Close();
        Assert.True(WindowManager.RootUI1.Object.Active);
    }

    /// <summary>
    /// The switch lies between a width of 0.56 and 0.67 of the height: 1080 / 1920 still gives 0,
    /// while 1080 / 1620 gives 1.
    /// </summary>
    [Theory]
    [InlineData(1080, 1920, 0)]
    [InlineData(1536, 2048, 1)]
    [InlineData(1080, 1620, 1)]
    public void On_broad_screens_windows_keep_their_height(float width, float height, float match)
    {
        // Each case needs its own size, so it sets up a second screen besides the one of the
        // class.
        using var screen = new GameScreen(width, height);
        Assert.All(WindowManager.UIRoot.GetAll<UICanvas>(), canvas => Assert.Equal(match, canvas.Match));
    }
}
