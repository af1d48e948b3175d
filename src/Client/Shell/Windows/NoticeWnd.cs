namespace Client;

/// <summary>Loads and shows the announcement. The window can be closed even if none arrives.</summary>
public sealed class NoticeWnd : WindowComponent
{
    /// <summary>Setting that can hold the web address of an announcement, and the address in the game's content that is used without it.</summary>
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
