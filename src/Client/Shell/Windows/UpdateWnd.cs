namespace Client;

/// <summary>Downloads new content, prepares the game and opens the title page.</summary>
public sealed class UpdateWnd : WindowComponent
{
    /// <summary>Bytes in a megabyte, and the smallest download that is shown, in megabytes.</summary>
    private const float Megabyte = 1 << 20, MinShownSize = 0.01f;

    public UIText TextProgress = null!;
    public UISlider SliderProgress = null!;

    /// <summary>Keys of the content to download, and its size in bytes.</summary>
    private readonly List<string> keys = [];
    private float size;

    public override EWindowOrder OrderLayer => EWindowOrder.UI1;

    public override void Init()
    {
        base.Init();
        Start(CheckUpdate());
    }

    private IEnumerator<WaitFor?> CheckUpdate()
    {
        Say("update.check");
        var check = ContentStore.CheckForUpdates();
        yield return check;
        if (check is { Status: ContentStatus.Succeeded, Result: not { Length: > 0 } })
        {
            Start(Complete());
            yield break;
        }
        var update = check.Status == ContentStatus.Succeeded ? ContentStore.UpdateCatalogs(check.Result!) : null;
        if (update is not null) yield return update;
        if (update is not { Status: ContentStatus.Succeeded, Result: { } locators })
        {
            GiveUp("update.check.failed");
            yield break;
        }
        for (var i = 0; i < locators.Length; i++)
        {
            var missing = ContentStore.DownloadSize(locators[i].Keys);
            yield return missing;
            if (missing.Status == ContentStatus.Succeeded)
            {
                size += missing.Result;
                keys.AddRange(locators[i].Keys);
            }
            Say("update.check.at", (i + 1f) / locators.Length);
        }
        // Even if nothing is left to fetch, files may wait to be put in their place: the game was closed just before.
        if (size <= 0 || Device.Reachability == Reachability.Wireless) Start(Download());
        else if (Device.Reachability == Reachability.None) GiveUp("update.offline");
        else Ask(Text("update.mobile", MathF.Max(size / Megabyte, MinShownSize)), () => Start(Download()));
    }

    private IEnumerator<WaitFor?> Download()
    {
        var download = ContentStore.Download(keys);
        while (!download.IsDone)
        {
            Say("update.fetch", size * download.Progress / Megabyte, size / Megabyte);
            SliderProgress.Value = download.Progress;
            yield return null;
        }
        if (download.Status == ContentStatus.Failed) GiveUp("update.fetch.failed");
        else Start(Complete());
    }

    private IEnumerator<WaitFor?> Complete()
    {
        Say("update.start");
        SliderProgress.Value = 1;
        // Waits for one frame, so that the page shows this text before the slow steps begin.
        yield return null;
        foreach (var step in StartUp.Steps) step();
        yield return Window<RequestWnd>.OpenAsync(Window<RequestWnd>.Hide);
        yield return Window<LoadWnd>.OpenAsync(Window<LoadWnd>.Hide);
        LoadingHelper.LoadLevel(ELevelID.LOGIN);
    }

    private static void Ask(string message, Action answer, string button = "update.go") => Window<UpdateConfirmWnd>.OpenAsync(question =>
    {
        question.SetMessage(message);
        question.ButtonUpdate.Get<UIText>()!.Key = button;
        question.ActionConfirm = answer;
    });

    /// <summary>Tells why the game cannot start. The only button quits it.</summary>
    private static void GiveUp(string reason) => Ask(Text(reason), Device.Quit, "update.quit");

    private static string Text(string key, params ReadOnlySpan<object?> args) => LanguageManager.Instance.LanguageFormat(key, args);

    private void Say(string key, params ReadOnlySpan<object?> args) => TextProgress.Text = Text(key, args);
}
