using System.Diagnostics;
using System.Text;

namespace Engine;

public enum Reachability
{
    None,
    MobileData,
    Wireless,
}

/// <summary>The machine that the game runs on: its window, input, data folder, clipboard and browser.</summary>
public static partial class Device
{
    /// <summary>Limits for a text from the web: its length in bytes, and the time in which it has to arrive.</summary>
    private const int MaxAnswerLength = 1 << 20;
    private static readonly TimeSpan MaxAnswerTime = TimeSpan.FromSeconds(10);

    private static readonly List<WebAnswer> Awaited = [];

    /// <summary>The value of <see cref="IsMinimised"/> in the last frame.</summary>
    private static bool wasMinimised;

    private static readonly Vector2 UsualSize = new(720, 1280);

    private static string? copied;

    /// <summary>Called with true when the window has been minimised, and with false when it is back.</summary>
    public static Action<bool>? WhenPaused { get; set; }

    /// <summary>Size of the window's content in pixels. A minimised window may report 0: the last size is kept then, or all layouts would break.</summary>
    public static Vector2 ScreenSize
    {
        get;
        set => field = value is { X: > 0, Y: > 0 } ? value : field;
    } = UsualSize;

    /// <summary>Whether the window is minimised. Set by the window; after a change the next frame calls <see cref="WhenPaused"/>.</summary>
    public static bool IsMinimised { get; set; }

    /// <summary>Whether the window has the focus, so that keys and mouse belong to it. Set by the window.</summary>
    public static bool IsFocused { get; set; } = true;

    /// <summary>Frames per second that the window aims at.</summary>
    public static int TargetFrameRate { get; set; } = 60;

    /// <summary>Kind of network connection. It is not detected: developers can set it to try out the others.</summary>
    public static Reachability Reachability { get; set; } = Reachability.Wireless;

    /// <summary>Folder with the settings and the server's players; null when nothing is to be saved, as in tests.</summary>
    public static string? DataFolder { get; set; }

    /// <summary>The usual <see cref="DataFolder"/> of a player.</summary>
    public static string UserFolder =>
        Path.Combine(Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.DoNotVerify), "Fivefold");

    public static string Version { get; } = typeof(Device).Assembly.GetName().Version!.ToString(3);

    /// <summary>Whether the program ends after this frame.</summary>
    public static bool IsQuitting { get; private set; }

    /// <summary>Ends the program after this frame.</summary>
    public static void Quit() => IsQuitting = true;

    /// <summary>Opens a web page in the player's browser. Returns false when that fails, or when this is no web address.</summary>
    public static bool OpenPage(string address)
    {
        if (!IsWebAddress(address, out var page))
        {
            Log.Warning($"'{address}' is no web address.");
            return false;
        }
        if (Host.Headless) return true;
        try
        {
            using var browser = Process.Start(new ProcessStartInfo(page.AbsoluteUri) { UseShellExecute = true });
            return true;
        }
        catch (Exception exception)
        {
            Log.Warning($"{address} cannot be shown: {exception.Message}");
            return false;
        }
    }

    /// <summary>Puts a text on the clipboard.</summary>
    public static void Copy(string text) => copied = text;

    /// <summary>Returns the text that was copied since the last call, or null. The window calls this to fill the system's clipboard.</summary>
    public static string? TakeCopied()
    {
        var text = copied;
        copied = null;
        return text;
    }

    /// <summary>Requests a text from the web or, if this is no web address, from the game's content.</summary>
    public static WebAnswer Get(string address)
    {
        var answer = new WebAnswer(address, IsWebAddress(address, out var page) ? GetFromWeb(page) : GetFromContent(address));
        Awaited.Add(answer);
        return answer;
    }

    /// <summary>Frees unused content and other memory that is no longer needed. Called between two levels.</summary>
    public static void FreeMemory()
    {
        ContentStore.Unload();
        Atlas.FreeLarge();
        // A game without a display has loaded little that could be freed.
        if (!Host.Headless) GC.Collect();
    }

    internal static void Update()
    {
        UpdateInput();
        if (wasMinimised == IsMinimised) return;
        wasMinimised = IsMinimised;
        Host.RunSafely(static () => WhenPaused?.Invoke(wasMinimised), "Pause notice");
    }

    internal static void DeliverAnswers()
    {
        if (Awaited.Count > 0) Awaited.RemoveAll(static answer => answer.Deliver());
    }

    internal static void Reset()
    {
        ResetInput();
        Awaited.Clear();
        wasMinimised = false;
        IsMinimised = false;
        IsQuitting = false;
        WhenPaused = null;
        copied = null;
        DataFolder = null;
        ScreenSize = UsualSize;
        IsFocused = true;
        TargetFrameRate = 60;
        Reachability = Reachability.Wireless;
    }

    private static bool IsWebAddress(string address, out Uri page) =>
        Uri.TryCreate(address, UriKind.Absolute, out page!) && (page.Scheme == Uri.UriSchemeHttp || page.Scheme == Uri.UriSchemeHttps);

    private static async Task<string> GetFromWeb(Uri page) => Encoding.UTF8.GetString(await Task.Run(() => Web.Get(page, MaxAnswerLength, MaxAnswerTime)));

    private static Task<string> GetFromContent(string address)
    {
        var file = ContentStore.LoadNow<byte[]>(address);
        return file.Result is { } bytes
            ? Task.FromResult(Encoding.UTF8.GetString(bytes))
            : Task.FromException<string>(new FileNotFoundException("It is not in the content."));
    }
}
