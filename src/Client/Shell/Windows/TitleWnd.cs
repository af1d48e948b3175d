namespace Client;

/// <summary>The title page, on which the player logs in.</summary>
public sealed class TitleWnd : WindowComponent
{
    public override EWindowOrder OrderLayer => EWindowOrder.UI1;

    private void OnClickButtonLogin()
    {
        UIHelper.ShowRequestIndicator(maxSeconds: 3);
        // Without the waiting sign, since the dialog with the profiles darkens this page already.
        Window<RequestWnd>.Instance?.Animation.SetActive(false);
        SDKManager.Instance.Login();
    }

    private void OnClickButtonNotice() => Window<NoticeWnd>.OpenAsync();

    private void OnClickButtonAgeRating() => Window<RuleWnd>.OpenAsync(() =>
        Window<RuleWnd>.Instance!.BindMessage(LanguageManager.Instance.GetValue("title.age"), LanguageManager.Instance.GetValue("title.age.d")));
}
