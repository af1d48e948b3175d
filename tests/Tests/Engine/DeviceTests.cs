/*
 * Feeds Device with made-up pointer and key reports and checks what a game sees of them in later
 * frames. Reports are queued or noted first and become visible with the next Host.Step, so each
 * check follows a step. The web test starts a local HTTP server that gives a single answer, and
 * steps the host until that answer has come in.
 */
using System.Net;
using System.Net.Sockets;
using System.Text;
using Engine;
using Xunit;

namespace Tests;

public sealed class DeviceTests
{
    public DeviceTests() => Host.Reset();

    [Fact]
    public void Two_taps_within_one_frame_are_two_presses_and_two_ends()
    {
        // Four reports before a single step, as from a fast finger or a slow frame.
        for (var tap = 0; tap < 2; tap++)
        {
            Device.ReportPointer(0, new Vector2(10, 20), true);
            Device.ReportPointer(0, new Vector2(11, 20), false);
        }

        for (var tap = 0; tap < 2; tap++)
        {
            // Each step hands on one report of the pointer, so neither press is lost: X is 10 at
            // the press and 11 at the end.
            Host.Step(0.02f);
            Assert.True(Device.ScenePointer is { Began: true, Position.X: 10 });
            Host.Step(0.02f);
            Assert.True(Device.ScenePointer is { Ended: true, Position.X: 11 });
        }
        Host.Step(0.02f);
        Assert.True(Device.Pointers.IsEmpty);
    }

    [Fact]
    public void A_press_that_the_interface_took_never_reaches_the_scene_but_the_next_one_does()
    {
        Device.ReportPointer(Pointer.Mouse, default, true);
        Host.Step(0.02f);
        Device.TakePointer(Pointer.Mouse);
        Assert.Null(Device.ScenePointer);
        Device.ReportPointer(Pointer.Mouse, default, false);
        Host.Step(0.02f);
        Assert.True(Device.Pointers[0].Ended);
        // The pointer stays taken up to and including its end, so the scene does not see a release
        // without a press. A new press starts afresh.
        Assert.Null(Device.ScenePointer);

        Device.ReportPointer(Pointer.Mouse, default, true);
        Host.Step(0.02f);
        Assert.NotNull(Device.ScenePointer);
    }

    [Fact]
    public void A_held_key_is_pressed_once_and_typed_again()
    {
        Device.ReportKey(Key.Escape, true);
        Host.Step(0.02f);
        Assert.True(Device.IsPressed(Key.Escape) && Device.IsTyped(Key.Escape));
        // Down again without a release in between, as when the keyboard repeats a held key.
        Device.ReportKey(Key.Escape, true);
        Host.Step(0.02f);
        Assert.True(!Device.IsPressed(Key.Escape) && Device.IsTyped(Key.Escape) && Device.IsHeld(Key.Escape));
    }

    [Fact]
    public void Only_web_addresses_are_opened()
    {
        Assert.True(Device.OpenPage("https://example.com/a?b=c"));
        foreach (var address in new[] { "calc.exe", "file:///etc/passwd", "javascript:alert(1)", "-h" }) Assert.False(Device.OpenPage(address));
    }

    /// <summary>
    /// In the first case Body is missing and keeps the default of its field. In the second the JSON
    /// breaks off, so Read gives null and both values are null, although the request itself
    /// succeeded.
    /// </summary>
    [Theory]
    [InlineData("{\"Title\": \"Hello\"}", "Hello", "")]
    [InlineData("{\"title\": ", null, null)]
    public void An_answer_comes_between_frames_and_is_read_by_field_names(string text, string? title, string? body)
    {
        var address = $"http://localhost:{FreePort()}/";
        using var server = new HttpListener();
        server.Prefixes.Add(address);
        server.Start();
        _ = AnswerOnce(server, text);
        var answer = Device.Get(address + "notice");
        // Not a full web address, so this request has to end without success instead of throwing.
        var missing = Device.Get("nowhere");
        // Gives up after 500 rounds of 10 ms, about 5 s, so a lost answer fails the test instead
        // of hanging it.
        for (var i = 0; !answer.IsDone && i < 500; i++)
        {
            Thread.Sleep(10);
            Host.Step(0.02f);
        }
        Assert.True(answer.Succeeded && missing is { IsDone: true, Succeeded: false });
        Assert.Equal((title, body), (answer.Read<Notice>()?.Title, answer.Read<Notice>()?.Body));
    }

    private static int FreePort()
    {
        // Port 0 lets the system pick a free one. The listener is closed on return, which frees
        // the port for the HTTP server.
        using var listener = new TcpListener(IPAddress.Loopback, 0);
        listener.Start();
        return ((IPEndPoint)listener.LocalEndpoint).Port;
    }

    /// <summary>
    /// Serves one request and is not awaited by the test, as it must run while the host is stepped.
    /// </summary>
    private static async Task AnswerOnce(HttpListener server, string text)
    {
        var request = await server.GetContextAsync();
        request.Response.Close(Encoding.UTF8.GetBytes(text), true);
    }

    private sealed class Notice
    {
        public string Title = "";
        public string Body = "";
    }
}
