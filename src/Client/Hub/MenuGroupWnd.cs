/*
 * Opens the settings, the mail or the community page, and closes itself after each choice; a
 * refresh updates the mail badge and the community button.
 */
namespace Client;

/// <summary>The small menu behind the hub's last button: settings, mail, community.</summary>
public sealed class MenuGroupWnd : WindowComponent
{
    public UIElement MailBoxRedPoint = null!;
    public UIButton ButtonAssociation = null!;

    public override void OnRefresh()
    {
        MailBoxRedPoint.SetActive(RedPointManager.Instance.Flags.MailBoxNotify);
        // The button shows only if an address is set, because its handler opens that address as it
        // is.
        ButtonAssociation.SetActive(GameConstants.CommunityUrl != "");
    }

    private void OnClickButtonSettings()
    {
        Window<SettingWnd>.OpenAsync();
        OnClickButtonClose();
    }

    private void OnClickButtonMailBox()
    {
        Window<MailBoxWnd>.OpenAsync();
        OnClickButtonClose();
    }

    private void OnClickButtonAssociation()
    {
        Device.OpenPage(GameConstants.CommunityUrl);
        OnClickButtonClose();
    }
}
