namespace Client;

/// <summary>Fetches what there is to announce. It can be closed whether that arrives or not.</summary>
public sealed class NoticeWnd : WindowComponent
{
    /// <summary>A setting that names a web address in place of the announcement of the content.</summary>
    private const string AddressSetting = "notice.address", OwnAddress = "data/announcement";

    public UIText TextTitle = null!, TextContent = null!;
    public UIScroll ScrollRect = null!;
    public UIElement Loading = null!;
    public UIButton ButtonConfirm = null!;

    public override void Init()
    {
        base.Init();
        ScrollRect.MoveOffscreen();
        ButtonConfirm.SetActive(false);
        Start(Fetch());
    }

    private IEnumerator<WaitFor?> Fetch()
    {
        var answer = Device.Get(LocalStore.Get(AddressSetting, OwnAddress));
        yield return answer;
        if (answer.Read<NoticeConfig>() is not { } notice) yield break;
        TextContent.Text = notice.GetContent(LanguageManager.Instance.LanguageType);
        yield return WaitFor.EndOfFrame;
        ScrollRect.MoveToOrigin();
        Loading.SetActive(false);
        ButtonConfirm.SetActive(true);
    }

    private void OnClickButtonConfirm() => OnClickButtonClose();
}
