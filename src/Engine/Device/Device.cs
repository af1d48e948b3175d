using System.Diagnostics;
using System.Text;

namespace Engine;

public enum Reachability
{
    None,
    MobileData,
    Wireless,
}

/// <summary>What the machine tells and can do.</summary>
public static partial class Device
{
    private const int LongestAnswer = 1 << 20;
    private static readonly TimeSpan LongestWait = TimeSpan.FromSeconds(10);

    private static readonly List<WebAnswer> Awaited = [];
    private static bool minimised;
    private static string? copied;

    /// <summary>Told true when the program goes into the background, false when it is back.</summary>
    public static Action<bool>? WhenPaused { get; set; }

    /// <summary>The window's inside, in pixels. A minimised one may have none: the game goes on with the last size, or nothing would find its place again.</summary>
    public static Vector2 ScreenSize
    {
        get;
        set => field = value is { X: > 0, Y: > 0 } ? value : field;
    } = new(720, 1280);

    /// <summary>In the background. Set by the window; the next frame tells it.</summary>
    public static bool IsMinimised { get; set; }

    /// <summary>Keys and mouse belong to this window. Set by it.</summary>
    public static bool IsFocused { get; set; } = true;

    /// <summary>Frames a second that the window aims at.</summary>
    public static int TargetFrameRate { get; set; } = 60;

    /// <summary>A developer can pretend to be somewhere else.</summary>
    public static Reachability Reachability { get; set; } = Reachability.Wireless;

    /// <summary>Settings and the server's players lie here; none when nothing is to outlive the program, as in tests.</summary>
    public static string? DataFolder { get; set; }

    /// <summary>Where a player's data lies as a rule.</summary>
    public static string UserFolder =>
        Path.Combine(Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.DoNotVerify), "Fivefold");

    public static string Version { get; } = typeof(Device).Assembly.GetName().Version!.ToString(3);

    /// <summary>The window ends its loop after this frame.</summary>
    public static bool IsQuitting { get; private set; }

    /// <summary>From a dialog, or because the player closed the window.</summary>
    public static void Quit() => IsQuitting = true;

    /// <summary>Shows a page in the player's browser. Only web addresses are opened.</summary>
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

    /// <summary>For the window: what was copied since it last asked.</summary>
    public static string? TakeCopied()
    {
        var text = copied;
        copied = null;
        return text;
    }

    /// <summary>Asks for a text: from the web, or from the content where the address is no web address.</summary>
    public static WebAnswer Get(string address)
    {
        var answer = new WebAnswer(address, IsWebAddress(address, out var page) ? GetFromWeb(page) : GetFromContent(address));
        Awaited.Add(answer);
        return answer;
    }

    /// <summary>Drops content that nobody holds, and everything else that is no longer needed: between two levels.</summary>
    public static void FreeMemory()
    {
        ContentStore.Unload();
        Atlas.FreeLarge();
        GC.Collect();
    }

    internal static void Update()
    {
        TakeUpInput();
        if (minimised == IsMinimised) return;
        minimised = IsMinimised;
        Host.Guard(static () => WhenPaused?.Invoke(minimised), "Pause notice");
    }

    internal static void DeliverAnswers()
    {
        if (Awaited.Count > 0) Awaited.RemoveAll(static answer => answer.Deliver());
    }

    internal static void Reset()
    {
        ResetInput();
        Awaited.Clear();
        (minimised, IsMinimised, IsQuitting, WhenPaused, copied, DataFolder) = (false, false, false, null, null, null);
        (ScreenSize, IsFocused, TargetFrameRate, Reachability) = (new Vector2(720, 1280), true, 60, Reachability.Wireless);
    }

    private static bool IsWebAddress(string address, out Uri page) =>
        Uri.TryCreate(address, UriKind.Absolute, out page!) && (page.Scheme == Uri.UriSchemeHttp || page.Scheme == Uri.UriSchemeHttps);

    private static async Task<string> GetFromWeb(Uri page) => Encoding.UTF8.GetString(await Task.Run(() => Web.Get(page, LongestAnswer, LongestWait)));

    private static Task<string> GetFromContent(string address)
    {
        var file = ContentStore.LoadNow<byte[]>(address);
        return file.Result is { } bytes
            ? Task.FromResult(Encoding.UTF8.GetString(bytes))
            : Task.FromException<string>(new FileNotFoundException("It is not in the content."));
    }
}
